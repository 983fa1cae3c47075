export const wuzhong: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    cardcolor: 'red',
    enable: true,
    toself: true,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player,
    modTarget: true,
    content: [
      ({ target }) => {
        if (!get.is.versus()) return target.draw(2)
        // A target on the smaller side draws an extra card.
        const [own, other] = game.friend!.includes(target) ? [game.friend, game.enemy] : [game.enemy, game.friend]
        target.draw(own!.length < other!.length ? 3 : 2)
      },
    ],
    ai: {
      basic: { order: 7.2, useful: 4.5, value: 9.2 },
      result: { target: 2 },
      tag: { draw: 2 },
    },
  },
  texts: {
    wuzhong: '无中生有',
    wuzhong_bg: '生',
    wuzhong_info: '出牌阶段，对自己使用。你摸两张牌。',
  },
}

declare global {
  interface Game {
    /** Set by the versus mode: the seats of the local player's side and of the other side. */
    friend?: Player[]
    enemy?: Player[]
  }
}
