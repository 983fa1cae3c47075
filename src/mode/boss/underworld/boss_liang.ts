export const boss_liang: Character = {
  entry: ['female', 'shen', 5, ['boss_guimei', 'boss_guihuo', 'boss_minbao', 'boss_bianshen2'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_guihuo: { inherit: 'boss_luolei', trigger: { player: 'phaseEnd' }, $nature: 'fire' },
    boss_minbao: { locked: true, global: 'boss_minbao2' },
    boss_minbao2: {
      trigger: { global: 'dieAfter' },
      silent: true,
      filter: ({ player: dead }) => dead.hasSkill('boss_minbao'),
      $skill: 'boss_minbao',
      $damage: 1,
      content: [
        ({ event, player, trigger }) => {
          const { $skill, $damage } = lib.skill[event.name]
          if (!trigger.$told) game.logv(trigger.player, $skill, game.players.slice(), event)
          trigger.$told = true
          trigger.player.line(player, 'fire')
          player.damage($damage, 'fire', 'nosource')
        },
      ],
    },
  },
  texts: {
    boss_liang: '魉',
    boss_guihuo: '鬼火',
    boss_guihuo_info: '结束阶段，你可以对一名其他角色造成1点火焰伤害。',
    boss_minbao: '冥爆',
    boss_minbao_info: '锁定技，你死亡后，所有其他角色各受到1点火焰伤害。',
  },
}
