export const hs_mojinbaozi: Character = {
  entry: ['male', 'wei', 3, ['jingcu', 'shengzhang']],
  skills: {
    jingcu: {
      enable: 'phaseUse',
      filter: (_event, player) => player.maxHp > 1,
      content: [({ player }) => player.loseMaxHp(true), ({ player }) => player.draw(2)],
      ai: {
        order: 1.5,
        threaten: 1.4,
        result: { player: (player) => Number(player.isDamaged() || (player.hp >= 3 && !player.needsToDiscard(2))) },
      },
    },
    shengzhang: {
      trigger: { player: 'phaseDiscardEnd' },
      forced: true,
      filter: ({ cards }) => cards?.length > 0,
      content: [({ player }) => player.gainMaxHp(true)],
    },
  },
  texts: {
    hs_mojinbaozi: '魔晶孢子',
    jingcu: '晶簇',
    jingcu_info: '出牌阶段，若你的体力上限大于1，你可以减1点体力上限，摸两张牌。',
    shengzhang: '生长',
    shengzhang_info: '锁定技，弃牌阶段结束时，若你于此阶段弃置了牌，你加1点体力上限。',
  },
}
