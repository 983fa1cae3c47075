export const stone_fuhuokaijia: Character = {
  entry: ['male', 'qun', 3, ['mage_gushou'], ['minskin', 'stone'], [3, 3, 'mage']],
  skills: {
    mage_gushou: {
      trigger: { global: 'damageBegin' },
      forced: true,
      priority: -11,
      filter: (event, player) => event.player === player.getLeader() && event.num > 1,
      content: [
        ({ trigger }) => {
          trigger.num = 1
        },
      ],
    },
  },
  texts: { stone_fuhuokaijia: '复活铠甲', mage_gushou: '固守', mage_gushou_info: '己方主将每次至多受到一点伤害' },
}
