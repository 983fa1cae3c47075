export const boss_jinshenrushou: Character = {
  entry: ['male', 'shen', 5, ['boss_shenyi', 'boss_xingqiu', 'boss_baimang3'], ['qun', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_xingqiu: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      popup: false,
      content: [
        ({ event, player }) => {
          player.storage.boss_xingqiu = !player.storage.boss_xingqiu
          if (player.storage.boss_xingqiu) return event.finish()
          const targets = get.players(player).filter((seat) => seat.isEnemyOf(player) && !seat.isLinked())
          player.logSkill('boss_xingqiu', targets, 'green')
          for (const target of targets) target.link()
          game.delay()
        },
        () => {
          for (const seat of game.players) if (seat.name === 'boss_mingxingzhu') seat.addSkill('boss_jiding')
        },
      ],
    },
  },
  texts: {
    boss_jinshenrushou: '金神蓐收',
    boss_xingqiu: '刑秋',
    boss_xingqiu_info: '锁定技，你的每第二个摸牌阶段开始时，横置所有敌方角色，然后明刑柱获得【殛顶】。',
  },
}
