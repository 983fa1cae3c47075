export const boss_jileibaihu: Character = {
  entry: ['male', 'shu', 4, ['boss_jiguan', 'boss_zhenwei', 'boss_benlei'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_zhenwei: { locked: true, global: 'boss_zhenwei2', ai: { threaten: 1.5 } },
    boss_zhenwei2: {
      mod: {
        globalTo: (from, to, distance) => {
          if (to.isEnemyOf(from) && game.hasPlayer((seat) => seat !== to && seat.isFriendOf(to) && seat.hasSkill('boss_zhenwei')))
            return distance + 1
        },
      },
    },
    boss_benlei: {
      mode: ['versus'],
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !!lib.skill.boss_benlei.$findEnemyMech(player),
      content: [
        ({ player }) => {
          const target: Player = lib.skill.boss_benlei.$findEnemyMech(player)
          player.line(target, 'thunder')
          target.damage(2, 'thunder')
        },
      ],
      $findEnemyMech: (player: Player) => game.findPlayer((seat) => seat.type === 'mech' && seat.isEnemyOf(player)),
      ai: { threaten: (_player, target) => (lib.skill.boss_benlei.$findEnemyMech(target) ? 2 : 1) },
    },
  },
  texts: {
    boss_jileibaihu: '机雷白虎',
    boss_zhenwei: '镇卫',
    boss_zhenwei_info: '锁定技，其他己方角色的防御距离+1',
    boss_benlei: '奔雷',
    boss_benlei_info: '锁定技，准备阶段，对敌方攻城器械造成2点雷电伤害',
  },
}
