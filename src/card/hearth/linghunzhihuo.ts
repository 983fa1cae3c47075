export const linghunzhihuo: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: true,
    content: [({ target }) => target.damage('fire'), ({ player }) => player.randomDiscard('h')],
    ai: {
      order: 1.8,
      value: [6, 1],
      useful: [4, 1],
      result: {
        player: (player, target) => {
          const hand = player.countCards('h')
          if (target === player) return -1
          if (hand >= player.hp) return -0.1
          return hand > 1 ? -0.5 : 0
        },
        target: -1,
      },
      tag: { damage: 1, fireDamage: 1, natureDamage: 1 },
    },
  },
  texts: { linghunzhihuo: '灵魂之火', linghunzhihuo_info: '出牌阶段，对一名角色使用。对其造成1点火焰伤害，然后你随机弃置一张手牌。' },
}
