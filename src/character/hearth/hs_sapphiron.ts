export const hs_sapphiron: Character = {
  entry: ['male', 'wei', 4, ['bingdong', 'stuxi']],
  skills: {
    bingdong: {
      trigger: { source: 'damageEnd' },
      forced: true,
      usable: 1,
      filter: () => !!lib.card.hslingjian_jinjilengdong,
      content: [({ player }) => player.gainNew('hslingjian_jinjilengdong')],
    },
    stuxi: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.getEnemies((seat) => !seat.hasSkill('stuxi2')).length > 0,
      content: [({ player }) => player.pickEnemies(1, { filter: (seat) => !seat.hasSkill('stuxi2'), expose: 0.2 })[0].addSkill('stuxi2')],
      ai: { expose: 0.2 },
    },
    stuxi2: {
      mark: true,
      marktext: '息',
      intro: { content: '下个摸牌阶段摸牌数-1' },
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ player, trigger }) => {
          trigger.num--
          player.removeSkill('stuxi2')
        },
      ],
    },
  },
  texts: {
    hs_sapphiron: '萨菲隆',
    bingdong: '冰冻',
    bingdong_info: '锁定技，当你于一回合内首次造成伤害后，你获得一张冷冻零件。',
    stuxi: '吐息',
    stuxi_info: '锁定技，结束阶段，你令一名随机敌人在下个摸牌阶段少摸一张牌。',
    stuxi2: '吐息',
  },
}
