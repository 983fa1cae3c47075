/** The story: an adventure from scene to scene. It is unfinished, stands in no list, and nobody loads it. */
export default {
  sheets: ['chess', 'scenes', 'story'],
  forcehide: ['wuxie', 'cardPileButton', 'pause', 'auto', 'replay'],
  start: [() => game.loadChess(), () => game.loadScene()],
} satisfies Partial<ModeModule>
