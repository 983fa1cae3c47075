export const stone_zhihuiguan: Character = {
  entry: ['female', 'qun', 2, ['warrior_tongling'], ['minskin', 'stone'], [3, 2, 'warrior']],
  skills: {
    warrior_tongling: {
      unique: true,
      trigger: { global: 'fellow' },
      forced: true,
      logTarget: 'source',
      filter: (event, player) => player.getMates().includes(event.source) && event.source.countCards('h') <= 2,
      content: [({ trigger }) => trigger.source.lieDown(false)],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    stone_zhihuiguan: '指挥官',
    warrior_tongling: '统领',
    warrior_tongling_info: '每当一名手牌数不大于2的其他友方随从出场，立即将其翻至正面',
  },
}
