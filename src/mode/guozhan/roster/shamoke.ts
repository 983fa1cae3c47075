export const gz_shamoke: Character = {
  entry: ['male', 'shu', 4, ['gzjili']],
  skills: {
    gzjili: {
      trigger: { player: ['useCard', 'respond'] },
      frequent: true,
      filter: (_event, player) => player.storage.gzjili === player.getAttackRange(),
      content: [({ player }) => player.draw(player.getAttackRange())],
      group: ['gzjili_count', 'gzjili_reset'],
      subSkill: {
        count: {
          trigger: { player: ['useCard', 'respond'] },
          silent: true,
          priority: 1,
          filter: (_event, player) => 'gzjili' in player.storage,
          content: [({ player }) => void player.storage.gzjili++],
        },
        reset: {
          trigger: { global: 'phaseBeginStart' },
          silent: true,
          priority: 20,
          content: [({ player }) => void (player.storage.gzjili = 0)],
        },
      },
      ai: { threaten: 1.8 },
    },
  },
  texts: {
    gz_shamoke: '沙摩柯',
    gzjili: '蒺藜',
    gzjili_info: '当你于一回合内使用或打出第X张牌时，你可以摸X张牌（X为你的攻击范围）。',
  },
}
