export const ow_dva: Character = {
  entry: ['female', 'shu', 2, ['jijia', 'tuijin', 'zihui', 'chongzhuang']],
  intro:
    '年少成名的电竞冠军，凭着无人能及的反应被选为机甲驾驶员。她把每一场战斗都当成必须赢下的比赛，机甲被打坏了就引爆它，再掏出手枪撑到下一台送来。',
  skills: {
    jijia: {
      unique: true,
      init: ({ storage }) => {
        storage.jijia = 4
        storage.jijia2 = 0
      },
      mark: true,
      intro: { content: '机甲体力值：#' },
      mod: { maxHandcard: (player, limit) => limit + Math.max(0, player.storage.jijia) },
      $setPoints: (player: Player, points: number): void => {
        player.storage.jijia = points
        if (points > 0) player.markSkill('jijia', true)
        else player.unmarkSkill('jijia')
      },
      trigger: { player: 'changeHp' },
      silent: true,
      filter: (event, player) => player.storage.jijia > 0 && event.num < 0 && event.getParent().name === 'damage',
      content: [
        ({ player, trigger }) => {
          player.hp -= trigger.num
          player.update()
          lib.skill.jijia.$setPoints(player, player.storage.jijia + trigger.num)
        },
      ],
      ai: { threaten: (_player, target) => (target.storage.jijia > 0 ? 1 : 2) },
    },
    tuijin: {
      unique: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.storage.jijia > 0 && game.hasPlayer((seat) => get.distance(player, seat) > 1),
      filterTarget: (_card, player, target) => get.distance(player, target) > 1,
      content: [
        ({ player, target }) => {
          player.storage.tuijin2 = target
          player.addTempSkill('tuijin2')
        },
      ],
      ai: {
        order: 11,
        result: { target: (player, target) => (get.attitude(player, target) >= 0 ? 0.3 : get.distance(player, target) > 2 ? -1.5 : -1) },
      },
    },
    tuijin2: {
      inherit: 'feitiao2',
      mod: { globalFrom: (from, to) => (to === from.storage.tuijin2 ? -Infinity : undefined) },
    },
    zihui: {
      unique: true,
      alter: true,
      skillAnimation: true,
      animationColor: 'fire',
      line: 'fire',
      enable: 'phaseUse',
      filter: (_event, player) => player.storage.jijia > 0,
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target) <= 2,
      selectTarget: -1,
      /** Destroys the mech only once. A second call must not destroy a new mech. */
      $destroyMech: (player: Player, use: GameEvent): void => {
        if (!use.$wrecked) lib.skill.jijia.$setPoints(player, 0)
        use.$wrecked = true
      },
      content: [
        ({ event, player, target }) => {
          if (!target) return event.finish()
          // An earlier target may have struck back and destroyed the mech.
          const points = Math.max(1, player.storage.jijia)
          const count = get.is.altered('zihui') ? Math.max(1, Math.min(points, target.countCards('he'))) : points
          event.$canPay = target.countCards('he') >= count
          if (!event.$canPay) return
          const endures = target.hp > 4 || (target.hp >= 3 && count >= 7 - target.hp)
          target
            .chooseToDiscard('he', count, `弃置${get.cnNumber(count)}张牌，或受到2点火焰伤害`)
            .set('$basic', endures ? 7 : count > 1 ? 8 : 10)
            .set('ai', (card) => {
              const { player, $basic } = _status.event
              return player.hasSkillTag('nofire') ? 0 : (get.type(card) === 'basic' ? $basic : 11) - get.value(card)
            })
        },
        ({ event, player, target, targets, result }) => {
          if (!event.$canPay || !result.bool) target.damage(2, 'fire', player)
          if (target === targets.at(-1)) lib.skill.zihui.$destroyMech(player, event.getParent())
        },
      ],
      contentAfter: [({ event, player }) => lib.skill.zihui.$destroyMech(player, event.getParent())],
      ai: {
        order: 2,
        result: {
          player: (player) => {
            let sum = 0
            for (const seat of game.filterPlayer(
              (seat) => seat !== player && !seat.hasSkillTag('nofire') && get.distance(player, seat) <= 2,
            )) {
              const spare = seat.countCards('h') - player.storage.jijia
              const harm = spare > 0 ? 0 : spare === 0 ? 0.5 : seat.hp <= 2 ? 2 : 1.5
              sum -= Math.sign(get.attitude(player, seat)) * harm
            }
            return Number(sum >= 2)
          },
        },
      },
    },
    chongzhuang: {
      unique: true,
      skillAnimation: true,
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: ({ num }, player) => num > 0 && player.storage.jijia <= 0,
      content: [
        ({ player, trigger }) => {
          player.storage.jijia2 += trigger.num
          if (player.storage.jijia2 < 4) return
          player.storage.jijia2 = 0
          lib.skill.jijia.$setPoints(player, 4)
          player.logSkill('chongzhuang')
        },
      ],
    },
  },
  texts: {
    ow_dva: 'DVA',
    jijia: '机甲',
    jijia_info: '锁定技，游戏开始时，你获得一台有4点体力的机甲。机甲代替你承受伤害，且你的手牌上限+X（X为机甲的体力值）。',
    tuijin: '推进',
    tuijin_info: '出牌阶段限一次，若你有机甲，你可以选择一名距离大于1的角色，本回合你与其的距离视为1。',
    tuijin2: '推进',
    zihui: '自毁',
    zihui_info: '出牌阶段，你可以摧毁机甲，令距离2以内的其他角色各选择一项：1.弃置X张牌（X为机甲的体力值）；2.受到2点火焰伤害。',
    zihui_info_alter:
      '出牌阶段，你可以摧毁机甲，令距离2以内的其他角色各选择一项：1.弃置X张牌（X为机甲的体力值，不足则全弃，至少一张）；2.受到2点火焰伤害。',
    chongzhuang: '重装',
    chongzhuang_info: '锁定技，失去机甲后，当你累计造成4点伤害时，你获得一台新的机甲。',
  },
}
