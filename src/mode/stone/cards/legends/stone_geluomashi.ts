export const stone_geluomashi: Character = {
  entry: ['male', 'qun', 4, ['stone_chongfeng', 'stone_jinu'], ['minskin', 'stone', 'stonehidden', 'stonelegend_warrior'], [6, 4]],
  skills: {
    stone_jinu: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ trigger }) => {
          trigger.num += 2
        },
      ],
      ai: {
        maixie: true,
        threaten: (_player, target) => (target.isDamaged() ? 2 : 0.5),
        effect: {
          target: (card, player, target) => {
            if (target.maxHp <= 3) return
            if (get.tag(card, 'damage') && !target.isDamaged()) return [0, 1]
            if (get.healsInVain(card, player, target)) return [0, 0]
          },
        },
      },
    },
  },
  texts: { stone_geluomashi: '格罗玛什', stone_jinu: '激怒', stone_jinu_info: '摸牌阶段，若你已受伤，多摸两张牌' },
}
