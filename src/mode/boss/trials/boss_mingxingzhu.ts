export const boss_mingxingzhu: Character = {
  entry: ['male', 'shen', 3, ['boss_qingzhu', 'boss_jiazu', 'boss_jiding'], ['qun', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_qingzhu: {
      trigger: { player: 'phaseDiscardBefore' },
      forced: true,
      content: [({ trigger }) => trigger.cancel()],
      mod: {
        cardEnabled: (card, player) => {
          if (card.name === 'sha' && !player.hasSkill('boss_jiding') && _status.event.getParent('phaseUse').player === player) return false
        },
      },
    },
    boss_jiazu: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      $listHorses: (seat: Player, player: Player) => seat.getDiscardableCards(player, 'e', { subtype: ['equip3', 'equip4'] }),
      $findRiders: (player: Player) =>
        player.getNeighbours().filter((seat) => seat.isEnemyOf(player) && lib.skill.boss_jiazu.$listHorses(seat, player).length),
      filter: (_event, player) => lib.skill.boss_jiazu.$findRiders(player).length > 0,
      logTarget: (_event, player) => lib.skill.boss_jiazu.$findRiders(player),
      content: [
        ({ player }) => {
          const { $findRiders, $listHorses } = lib.skill.boss_jiazu
          for (const seat of $findRiders(player)) seat.discard($listHorses(seat, player))
        },
      ],
    },
    boss_jiding: {
      group: 'boss_jiding_recover',
      mark: true,
      intro: { content: () => lib.translate.boss_jiding_info },
      trigger: { global: 'damageAfter' },
      forced: true,
      logTarget: 'source',
      filter: ({ player: hurt, source }, player) =>
        hurt !== player && hurt.isFriendOf(player) && source?.isIn() && source.isEnemyOf(player),
      content: [
        ({ player, trigger }) => player.useCard({ name: 'sha', nature: 'thunder' }, trigger.source, false),
        ({ player }) => player.removeSkill('boss_jiding'),
      ],
      subSkill: {
        recover: {
          trigger: { source: 'damageEnd' },
          silent: true,
          filter: (event) => event.getParent(3).name === 'boss_jiding',
          content: [
            ({ player }) => {
              const gods = game.filterPlayer(({ name }) => name === 'boss_jinshenrushou')
              player.line(gods, 'green')
              for (const god of gods) god.recover()
            },
          ],
        },
      },
    },
  },
  texts: {
    boss_mingxingzhu: '明刑柱',
    boss_qingzhu: '擎柱',
    boss_qingzhu_info: '锁定技，你跳过弃牌阶段；若你没有【殛顶】，你于出牌阶段不能使用【杀】。',
    boss_jiazu: '枷足',
    boss_jiazu_info: '锁定技，回合开始时，与你相邻的敌方角色弃置其装备区里的坐骑牌。',
    boss_jiding: '殛顶',
    boss_jiding_info:
      '锁定技，其他己方角色受到敌方角色造成的伤害后，你视为对伤害来源使用一张雷【杀】，若此【杀】造成伤害，金神蓐收回复1点体力；然后你失去此技能。',
  },
}
