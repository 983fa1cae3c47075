const info = '你可以将两张手牌当【杀】使用或打出。'

export const zhangba: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -2 },
    skills: ['zhangba_skill'],
    ai: {
      basic: { equipValue: 3.5 },
      equipValue: (_card, player) => Math.min(4, 2.5 + player.countCards('h') / 3),
    },
  },
  skills: {
    zhangba_skill: {
      audio: true,
      enable: ['chooseToUse', 'chooseToRespond'],
      filterCard: true,
      selectCard: 2,
      position: 'h',
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('h') > 1,
      prompt: '将两张手牌当杀使用或打出',
      check: (card) => (card.name === 'sha' ? 0 : 6 - get.useful(card)),
      ai: { respondSha: true, skillTagFilter: (player) => player.countCards('h') > 1 },
    },
  },
  texts: {
    zhangba: '丈八蛇矛',
    zhangba_bg: '蛇',
    zhangba_info: info,
    zhangba_skill: '丈八蛇矛',
    zhangba_skill_info: info,
  },
}
