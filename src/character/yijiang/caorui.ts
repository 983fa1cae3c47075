export const caorui: Character = {
  entry: ['male', 'wei', 3, ['huituo', 'mingjian', 'xingshuai'], ['zhu']],
  intro:
    '字元仲，曹丕与甄夫人之子，即魏明帝。沉毅明断，任用曹真、司马懿抵御吴蜀，平定辽东。后期大兴土木，耗竭民力；临终托孤不当，魏室由盛转衰。',
  skills: {
    huituo: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => (get.attitude(player, target) > 0 ? get.recoverEffect(target, player, player) + 1 : 0),
          }),
        ({ target }) => target.judge((card) => (get.color(card) !== 'red' ? 0 : target.isHealthy() ? -1 : 1)),
        ({ trigger, target, result }) => {
          if (result.color !== 'red') target.draw(trigger.num)
          else if (target.isDamaged()) target.recover()
        },
      ],
      ai: { maixie: true, maixie_hp: true },
    },
    mingjian: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      selectCard: -1,
      filterTarget: (_card, player, target) => target !== player,
      discard: false,
      prepare: 'give2',
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          target.addTempSkill('mingjian2', { player: 'phaseAfter' })
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (player, target) => {
            const hand = player.countCards('h')
            if (target.hasSkillTag('nogain')) return 0
            if (hand === 1 && player.countCards('h', 'du')) return -1
            if ((player.hp <= 2 && player.countCards('h', 'shan')) || target.countCards('h') + hand > target.hp + 2) return 0
            return Number(get.attitude(player, target) > 3)
          },
        },
      },
    },
    mingjian2: {
      mark: true,
      intro: { content: '手牌上限+1，出杀次数+1' },
      mod: {
        maxHandcard: (_player, limit) => limit + 1,
        cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses + 1 : undefined),
      },
    },
    xingshuai: {
      audio: 2,
      unique: true,
      zhuSkill: true,
      skillAnimation: true,
      trigger: { player: 'dying' },
      priority: 6,
      intro: { content: 'limited' },
      init: (player) => {
        if (player.hasZhuSkill('xingshuai') && !player.storage.xingshuai) player.markSkill('xingshuai')
      },
      // Replays start after the choice of characters, so the mark is added again when the game starts.
      group: 'xingshuai_mark',
      subSkill: {
        mark: { trigger: { global: 'gameStart' }, silent: true, content: [({ player }) => lib.skill.xingshuai.init!(player, 'xingshuai')] },
      },
      filter: (_event, player) =>
        !player.storage.xingshuai &&
        player.hp <= 0 &&
        player.hasZhuSkill('xingshuai') &&
        game.hasPlayer((seat) => seat !== player && seat.group === 'wei'),
      content: [
        ({ event, player }) => {
          player.storage.xingshuai = true
          player.awakenSkill('xingshuai')
          event.$left = game.filterPlayer((seat) => seat !== player && seat.group === 'wei')
          event.targets = []
        },
        ({ event, player }) => {
          const seat: Player = (event.target = event.$left.shift())
          seat
            .chooseBool(`是否令${get.translation(player)}回复一点体力？`)
            .set('prompt2', '兴衰：若如此做，你随后受到1点伤害')
            .set('choice', get.attitude(seat, player) > 2)
        },
        ({ event, player, target, targets, result }) => {
          if (result.bool) {
            targets.push(target)
            target.line(player, 'green')
            game.log(target, '令', player, '回复一点体力')
          }
          if (event.$left.length) event.goto(1)
        },
        ({ player, targets }) => {
          if (targets.length) player.recover(targets.length)
          for (const seat of targets) seat.damage('nosource')
        },
      ],
    },
  },
  texts: {
    caorui: '曹叡',
    huituo: '恢拓',
    huituo_info: '当你受到伤害后，你可以令一名角色判定：若为红色，其回复1点体力；否则其摸X张牌（X为伤害值）。',
    mingjian: '明鉴',
    mingjian_info: '出牌阶段限一次，你可以将所有手牌交给一名其他角色；直到其下个回合结束，其手牌上限+1，使用【杀】的次数上限+1。',
    mingjian2: '明鉴',
    xingshuai: '兴衰',
    xingshuai_info:
      '主公技，限定技，当你进入濒死状态时，你可以令其他魏势力角色依次选择是否令你回复1点体力，然后这样做的角色各受到1点无来源的伤害。',
  },
}
