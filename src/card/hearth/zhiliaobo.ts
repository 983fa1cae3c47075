export const zhiliaobo: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => target.isDamaged(),
    content: [
      ({ target }) => target.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
      ({ target, result }) => (result.bool ? target.recover() : target.changeHujia()),
    ],
    ai: {
      order: 4,
      value: [7, 3],
      useful: [6, 3],
      result: {
        target: (player, target) => {
          const missing = target.maxHp - target.hp
          if (!missing || get.recoverEffect(target, player, target) <= 0) return 0
          if (missing === 1) return 1
          return target.hp === 1 ? 2.5 : 2
        },
      },
      tag: { recover: 1 },
    },
  },
  texts: {
    zhiliaobo: '治疗波',
    zhiliaobo_info: '出牌阶段，对一名已受伤的角色使用。其进行判定，若结果为红色，其回复1点体力，否则获得1点护甲。',
  },
}
