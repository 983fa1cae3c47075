export const gw_aokeweisite: Character = {
  entry: ['male', 'qun', 4, ['yunhuo']],
  skills: {
    yunhuo: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: ({ skill }) => game.roundNumber % 4 === 0 && skill !== 'yunhuo',
      content: [
        ({ player }) => {
          player.insertPhase()
          player.oneByOne(player.getEnemies(), (enemy) => {
            player.line(enemy, 'fire')
            if (enemy.countCards('h')) enemy.randomDiscard('h', false)
            else enemy.damage('fire')
          })
        },
        () => game.delayx(),
      ],
    },
  },
  texts: {
    gw_aokeweisite: '奥克维斯特',
    yunhuo: '陨火',
    yunhuo_info:
      '锁定技，准备阶段，若游戏轮数为4的倍数，所有敌方角色各随机弃置一张手牌，没有手牌的改为受到1点火焰伤害；此回合结束后，你进行一个不触发此技能的额外回合。',
  },
}
