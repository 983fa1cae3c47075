export const hs_lreno: Character = {
  entry: ['male', 'shu', 4, ['tanmi']],
  intro: '自称考古学家的寻宝人。他踩中过每一个陷阱，却总能在两手空空的时候时来运转。',
  skills: {
    tanmi: {
      trigger: { global: 'phaseEnd' },
      frequent: true,
      filter: (event, player) => event.player !== player && !player.countCards('h'),
      content: [
        ({ player }) => player.draw(2),
        ({ player }) => player.chooseToUse('探秘：你可以使用一张牌').orEnd(),
        ({ player }) => player.chooseToUse('探秘：你可以再使用一张牌'),
      ],
      ai: { noh: true, skillTagFilter: (player) => player.countCards('h') === 1 },
    },
  },
  texts: {
    hs_lreno: '雷诺',
    tanmi: '探秘',
    tanmi_info: '其他角色的结束阶段，若你没有手牌，你可以摸两张牌，然后可以使用至多两张牌。',
  },
}
