/** The story: an adventure from scene to scene. It is unfinished, not listed and never loaded. */
export default {
  sheets: ['chess', 'scenes', 'story'],
  forcehide: ['wuxie', 'cardPileButton', 'pause', 'auto', 'replay'],
  start: [() => game.loadChess(), () => game.loadScene()],
} satisfies Partial<ModeModule>
