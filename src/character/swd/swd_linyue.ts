export const swd_linyue: Character = {
  entry: ['male', 'wei', 3, ['zhenjiu', 'lmazui']],
  intro: '悬壶四方的年轻医者，一手银针出神入化，又配得一剂好麻药。他救人不问来历，治起恶人来也毫不手软。',
  skills: {
    zhenjiu: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: { color: 'red' },
      check: (card) => 8 - get.value(card),
      lose: false,
      prepare: 'give',
      filterTarget: (_card, _player, target) => !target.hasSkill('zhenjiu2'),
      content: [
        ({ target, cards }) => {
          target.stash('zhenjiu2', cards)
          target.addSkill('zhenjiu2')
        },
      ],
      ai: {
        order: 9,
        threaten: 1.7,
        result: {
          target: (player, target) => {
            if (target.isDamaged()) return target === player ? 1 : 1.5
            return player.countCards('h') > player.hp ? 0.5 : 0
          },
        },
      },
    },
    zhenjiu2: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      mark: 'card',
      intro: { content: 'cards' },
      content: [
        ({ player }) => {
          player.recover()
          player.gain(player.unstash('zhenjiu2'), 'gain2')
          player.removeSkill('zhenjiu2')
        },
      ],
    },
    lmazui: {
      audio: 'mazui',
      enable: 'phaseUse',
      usable: 1,
      filterCard: { color: 'black' },
      check: (card) => 6 - get.value(card),
      lose: false,
      prepare: 'give',
      filterTarget: (_card, _player, target) => !target.hasSkill('lmazui2'),
      content: [
        ({ target, cards }) => {
          target.stash('lmazui2', cards)
          target.addSkill('lmazui2')
        },
      ],
      ai: { order: 4, expose: 0.2, threaten: 1.2, result: { target: (_player, target) => -target.hp } },
    },
    lmazui2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      mark: 'card',
      intro: { content: 'cards' },
      filter: ({ num }) => num > 0,
      content: [
        ({ player, trigger }) => {
          trigger.num--
          player.stash('lmazui3', player.unstash('lmazui2'))
          player.addSkill('lmazui3')
          player.removeSkill('lmazui2')
        },
      ],
    },
    lmazui3: {
      trigger: { source: ['damageEnd', 'damageZero'] },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          player.gain(player.unstash('lmazui3'), 'gain2')
          player.removeSkill('lmazui3')
        },
      ],
    },
  },
  texts: {
    swd_linyue: '临月',
    zhenjiu: '针灸',
    zhenjiu_info: '出牌阶段限一次，你可以将一张红色手牌置于一名角色的武将牌上；其下个准备阶段回复1点体力并获得此牌。',
    zhenjiu2: '针灸',
    lmazui: '麻醉',
    lmazui_info: '出牌阶段限一次，你可以将一张黑色手牌置于一名角色的武将牌上；其下一次造成的伤害-1，然后其获得此牌。',
    lmazui2: '麻醉',
  },
}
