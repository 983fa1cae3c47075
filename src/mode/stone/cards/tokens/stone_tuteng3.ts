export const stone_tuteng3: Character = {
  entry: ['none', 'qun', 2, ['shaman_tuteng', 'shaman_fali'], ['minskin', 'stone', 'stonehidden'], [2, 0]],
  skills: {
    shaman_fali: {
      trigger: { global: 'damageBegin' },
      forced: true,
      filter: (event, player) =>
        event.source === player.getLeader() && event.card && get.type(event.card) === 'stonecard' && event.notLink(),
      content: [({ trigger }) => trigger.num++],
      ai: { threaten: 1.3 },
    },
  },
  texts: { stone_tuteng3: '空气图腾', shaman_fali: '空气', shaman_fali_info: '己方主将的法术牌造成的伤害+1' },
}
