export const gw_sanhanya: Character = {
  entry: ['male', 'shu', 3, ['gwjinyan']],
  skills: {
    gwjinyan: {
      trigger: { player: 'damageBefore' },
      forced: true,
      group: 'gwjinyan_gain',
      filter: () => game.roundNumber % 3 !== 0,
      content: [({ trigger }) => trigger.cancel()],
      subSkill: {
        gain: {
          trigger: { player: 'phaseBegin' },
          frequent: true,
          filter: () => game.roundNumber % 3 === 0,
          content: [({ player }) => player.gainNew(get.typeCard('spell_gold').randomGet())],
        },
      },
      ai: {
        nofire: true,
        nothunder: true,
        nodamage: true,
        skillTagFilter: () => game.roundNumber % 3 !== 0,
        threaten: () => (game.roundNumber % 3 ? 0.8 : 1.6),
        effect: { target: (card) => (game.roundNumber % 3 && get.tag(card, 'damage') ? [0, 0] : undefined) },
      },
    },
  },
  texts: {
    gw_sanhanya: '三寒鸦',
    gwjinyan: '金焰',
    gwjinyan_info: '锁定技，游戏轮数不是3的倍数时，防止你受到的伤害；是3的倍数时，准备阶段，你可以获得一张随机金卡法术。',
  },
}
