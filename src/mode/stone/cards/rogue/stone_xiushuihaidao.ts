export const stone_xiushuihaidao: Character = {
  entry: ['male', 'qun', 1, ['rogue_jielue'], ['minskin', 'stone'], [1, 2, 'rogue']],
  skills: {
    rogue_jielue: {
      unique: true,
      trigger: { global: 'equipEnd' },
      forced: true,
      filter: (event, player) => event.player.side === player.side && get.subtype(event.card) === 'equip1',
      content: [({ player }) => player.draw(2)],
      ai: { threaten: 1.3 },
    },
  },
  texts: { stone_xiushuihaidao: '锈水海盗', rogue_jielue: '劫掠', rogue_jielue_info: '每当己方主将装备一把武器，你摸两张牌' },
}
