export const boss_huatuo: Character = {
  entry: ['male', 'shen', 6, ['chulao', 'mazui', 'boss_shengshou', 'guizhen', 'wuqin'], ['qun', 'boss', 'bossallowed'], 'wu'],
  skills: {
    mazui: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h', { color: 'black' }) > 0,
      filterCard: { color: 'black' },
      discard: false,
      lose: false,
      check: (card) => 6 - get.value(card),
      filterTarget: (_card, _player, target) => !target.hasSkill('mazui2'),
      content: [
        ({ player, target, cards }) => {
          player.$give(cards, target, false)
          target.addSkill('mazui2')
          target.stash('mazui2', cards)
        },
      ],
      ai: { order: 4, threaten: 1.2, result: { target: (_player, target) => -target.hp } },
    },
    mazui2: {
      temp: true,
      nopop: true,
      group: 'mazui3',
      intro: { content: 'cards' },
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ trigger }) => {
          trigger.num--
          trigger.$numbed = true
        },
      ],
    },
    mazui3: {
      trigger: { source: ['damageAfter', 'damageZero'] },
      silent: true,
      filter: (event) => event.$numbed,
      content: [
        ({ player }) => {
          player.gain(player.unstash('mazui2'), 'gain2')
          player.removeSkill('mazui2')
        },
      ],
    },
    boss_shengshou: { inherit: 'boss_danshu', trigger: { player: 'useCard' }, filter: (_event, player) => player.isDamaged(), ai: {} },
    guizhen: {
      trigger: { player: 'loseEnd' },
      frequent: true,
      filter: ({ cards }, player) => !player.countCards('h') && cards.some(({ original }) => original === 'h'),
      content: [
        ({ player }) =>
          player.oneByOne(
            game.filterPlayer((seat) => seat !== player),
            (seat) => {
              const hand = seat.getCards('h')
              if (hand.length) {
                seat.lose(hand, ui.discardPile).quiet()
                seat.$throw(hand)
              } else seat.loseHp()
              game.delay(0.5)
            },
          ),
      ],
    },
    wuqin: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => !player.countCards('h'),
      content: [({ player }) => player.draw(3)],
    },
  },
  texts: {
    boss_huatuo: '药坛圣手',
    mazui: '麻醉',
    mazui_info: '出牌阶段限一次，你可以将一张黑色手牌置于一名角色的武将牌上，其下一次造成的伤害-1，然后其获得此牌。',
    mazui2: '麻醉',
    boss_shengshou: '圣手',
    boss_shengshou_info: '每当你使用一张牌，若你已受伤，可以进行判定，若结果为红色，你回复1点体力。',
    guizhen: '归真',
    guizhen_info: '你失去最后的手牌后，可以令所有其他角色失去全部手牌（不触发技能），没有手牌的角色改为失去1点体力。',
    wuqin: '五禽戏',
    wuqin_info: '结束阶段，若你没有手牌，你可以摸三张牌。',
  },
}
