export const gjqt_xiayize: Character = {
  entry: ['male', 'qun', 3, ['xuanning', 'liuguang', 'yangming']],
  intro:
    '太华山的俗家弟子，剑术与道法兼修，待人有礼而疏淡。他本是皇子，又有一半鲛人血脉，因此不容于宫廷，在一路追杀之中学会了直面自己的出身。',
  skills: {
    xuanning: {
      group: ['xuanning1', 'xuanning2'],
      intro: { content: 'mark' },
      ai: { threaten: 0.9 },
    },
    xuanning1: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.storage.xuanning !== 3 && player.countCards('h', { type: 'basic' }) > 0,
      filterCard: { type: 'basic' },
      prompt: '弃置一张基本牌，将“玄凝”标记补至三枚',
      check: (card) => 7 - get.useful(card),
      content: [
        ({ player }) => {
          player.storage.xuanning = 3
          player.markSkill('xuanning', true)
        },
      ],
      ai: {
        order: 5,
        result: {
          player: (player) => {
            const spare = player.countCards('h') - player.hp
            const marks: number = player.storage.xuanning ?? 0
            return !marks || spare > marks - 1 ? 1 : 0
          },
        },
      },
    },
    xuanning2: {
      trigger: { player: 'damageEnd' },
      forced: true,
      logTarget: 'source',
      filter: ({ source }, player) => player.storage.xuanning > 0 && source?.countCards('he') > 0,
      content: [
        ({ player, trigger }) => {
          trigger.source.randomDiscard()
          player.changeMarks('xuanning', -1)
        },
      ],
      ai: { maixie_defend: true },
    },
    liuguang: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.storage.xuanning > 0,
      content: [
        ({ player }) =>
          player.askTarget({ count: [1, 3], filter: lib.filter.notMe, ai: (target, player) => get.damageEffect(target, player, player) }),
        ({ player, targets }) => {
          player.changeMarks('xuanning', -1)
          player.oneByOne(targets, [
            ({ player, target }) => {
              if (!target.countCards('he')) return
              target
                .chooseToDiscard('he', '流光：弃置一张牌或受到一点伤害')
                .set('$hurts', get.damageEffect(target, player, target) < 0)
                .set('ai', (card) => (_status.event.$hurts ? (_status.event.player.hp === 1 ? 9 : 8) - get.value(card) : -1))
            },
            // The first seat that does not discard takes damage, which ends the skill.
            ({ event, target, result }) => {
              if (result.bool) return
              target.damage()
              event.getParent().finish()
            },
          ])
        },
      ],
      ai: { expose: 0.2, threaten: 1.3 },
    },
    yangming: {
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.yangming2 && player.countCards('h', { color: 'red' }) > 0,
      filterCard: { color: 'red' },
      check: (card) => 6 - get.value(card),
      content: [
        ({ player }) => {
          player.storage.yangming2 = 2
          player.addSkill('yangming2')
          player.syncStorage('yangming2')
        },
      ],
      ai: { order: 6, threaten: 1.3, result: { player: (player) => (player.countCards('h') <= player.hp && player.isHealthy() ? 0 : 1) } },
    },
    yangming2: {
      mark: true,
      intro: { content: 'turn' },
      onremove: true,
      trigger: { player: 'phaseUseEnd' },
      direct: true,
      content: [
        ({ event, player }) => {
          if (player.countDown('yangming2')) return event.finish()
          const among = game.filterPlayer((seat) => seat.isDamaged() && get.distance(player, seat) <= 1)
          player.askTarget({ among, count: [1, among.length], prompt: '请选择目标回复体力', skill: 'yangming' })
        },
        ({ targets }) => {
          for (const seat of targets) seat.recover()
        },
      ],
    },
  },
  texts: {
    gjqt_xiayize: '夏夷则',
    xuanning: '玄凝',
    xuanning_info:
      '出牌阶段限一次，你可以弃置一张基本牌，将“玄凝”标记补至三枚。当你受到伤害后，若伤害来源有牌，你移去一枚标记，令其随机弃置一张牌。',
    xuanning1: '玄凝',
    xuanning2: '玄凝',
    liuguang: '流光',
    liuguang_info:
      '准备阶段，你可以移去一枚“玄凝”标记并选择至多三名其他角色，他们依次可以弃置一张牌；第一名不弃牌的角色受到你造成的1点伤害，然后结算终止。',
    yangming: '养命',
    yangming_info:
      '出牌阶段，你可以弃置一张红色手牌；你的下个出牌阶段结束时，你可以令距离1以内的任意名角色各回复1点体力。在此之前不能再次发动。',
    yangming2: '养命',
  },
}
