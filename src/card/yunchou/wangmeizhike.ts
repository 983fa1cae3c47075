export const wangmeizhike: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => (target.isMinHp() && target.isDamaged()) || target.isMinHandcard(),
    content: [
      ({ event, target }) => {
        event.$recovers = target.isMinHp() && target.isDamaged()
        if (event.$recovers) target.recover()
      },
      ({ event, target }) => {
        if (target.isMinHandcard()) target.draw(event.$recovers ? 1 : 2)
      },
    ],
    ai: {
      basic: { order: 2.5, value: 7 },
      result: {
        target: (_player, target) => {
          const recovery = target.isMinHp() && get.recoverEffect(target) > 0 ? (target.hp === 1 ? 3 : 2) : 0
          return recovery + (target.isMinHandcard() ? 2 : 0)
        },
      },
    },
  },
  texts: {
    wangmeizhike: '望梅止渴',
    wangmeizhike_info:
      '出牌阶段对一名角色使用，若没有角色体力比目标少，目标回复一点体力；若没有角色手牌比目标少，目标摸两张牌（若因此牌回复了体力则改为摸一张）',
  },
}
