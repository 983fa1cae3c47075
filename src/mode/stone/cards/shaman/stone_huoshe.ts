export const stone_huoshe: Character = {
  entry: ['male', 'shu', 3, ['shaman_tuteng', 'shaman_huoshe'], ['minskin', 'stone'], [3, 0, 'shaman']],
  skills: {
    shaman_huoshe: {
      trigger: { global: 'damageBegin' },
      forced: true,
      filter: (event, player) => player.getMates().includes(event.source) && event.notLink(),
      content: [({ trigger }) => trigger.num++],
      ai: { threaten: 1.8 },
    },
  },
  texts: { stone_huoshe: '火舌图腾', shaman_huoshe: '火舌', shaman_huoshe_info: '其他友方随从造成的伤害+1' },
}
