export const gw_shanhu: Character = {
  entry: ['female', 'qun', 3, ['shuijian']],
  skills: {
    shuijian: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) => {
          const hits = player
            .getEnemies()
            .reduce((sum, enemy) => sum + Math.sign(get.effect(enemy, { name: 'wanjian' }, player, player)), 0)
          player.askDiscard({ worth: [7, 9, 10][Math.min(hits, 3) - 1] ?? 0 })
        },
        ({ player }) => {
          const enemies = player.pickEnemies(game.players.length, { line: false, expose: 0.1 })
          if (enemies.length) player.useCard({ name: 'wanjian' }, enemies)
        },
      ],
      ai: { threaten: 1.6 },
    },
  },
  texts: { gw_shanhu: '珊瑚', shuijian: '水箭', shuijian_info: '准备阶段，你可以弃置一张手牌，视为对所有敌方角色使用一张【万箭齐发】。' },
}
