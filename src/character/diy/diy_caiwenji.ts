export const diy_caiwenji: Character = {
  entry: ['female', 'qun', 3, ['beige', 'guihan']],
  skills: {
    guihan: {
      unique: true,
      limited: true,
      skillAnimation: 'epic',
      enable: 'chooseToUse',
      filter: ({ type, dying }, player) => !player.storage.guihan && type === 'dying' && dying === player,
      filterTarget: (_card, player, target) => target !== player && target.sex === 'male',
      content: [
        ({ player, target }) => {
          player.awakenSkill('guihan')
          for (const seat of [player, target]) {
            seat.recover()
            seat.draw(2)
          }
        },
      ],
      ai: {
        save: true,
        skillTagFilter: (player) => !player.storage.guihan && player.hp <= 0,
        result: { player: 4, target: (_player, target) => (target.isHealthy() ? 2 : 4) },
        threaten: (_player, target) => (target.storage.guihan ? 1 : 0.8),
      },
    },
  },
  texts: {
    diy_caiwenji: '蔡昭姬',
    guihan: '归汉',
    guihan_info: '限定技，当你处于濒死状态时，你可以与一名其他男性角色各回复1点体力并摸两张牌。',
  },
}
