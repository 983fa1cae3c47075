export const stone_duyanhaidao: Character = {
  entry: ['male', 'qun', 2, ['rogue_duxing'], ['minskin', 'stone'], [3, 4, 'rogue']],
  skills: {
    rogue_duxing: {
      unique: true,
      trigger: { global: 'fellow' },
      forced: true,
      filter: (event, player) => event.source.side !== player.side && !player.hasSkill('qianxing'),
      content: [({ player }) => player.addTempSkill('qianxing', { player: 'phaseBegin' })],
    },
  },
  texts: { stone_duyanhaidao: '独眼海盗', rogue_duxing: '独行', rogue_duxing_info: '每当一名敌方随从出场，你获得潜行直到你的下个回合开始' },
}
