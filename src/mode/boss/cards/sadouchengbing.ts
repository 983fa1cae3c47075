export const sadouchengbing: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    modeimage: 'boss',
    cardcolor: 'red',
    enable: true,
    toself: true,
    modTarget: true,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player,
    content: [
      ({ target }) => {
        const count = Math.min(5, target.maxHp) - (target.group === 'shen' ? 0 : target.countCards('h'))
        if (count > 0) target.draw(count)
      },
    ],
    ai: {
      basic: { order: 7.2, useful: 4.5, value: 9.2 },
      result: {
        target: (player, target) => {
          const held = target.countCards('h') - (target === player && target.countCards('h', 'sadouchengbing') ? 1 : 0)
          return Math.sqrt(Math.max(0, Math.min(5, target.maxHp) - (target.group === 'shen' ? 0 : held)))
        },
      },
      tag: { draw: 2 },
    },
  },
  texts: {
    sadouchengbing: '撒豆成兵',
    sadouchengbing_info: '出牌阶段对自己使用。若你的势力为神，摸X张牌，否则将手牌补至X张（X为你的体力上限且至多为5）。',
  },
}
