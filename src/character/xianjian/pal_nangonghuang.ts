export const pal_nangonghuang: Character = {
  entry: ['male', 'wei', 3, ['zhaoyao', 'sheling', 'zhangmu']],
  intro: '在蜀山长大的少年，爱说大话，常以“大仙”自居。身负狼妖血脉与摄灵法阵，奉命下山打通地脉，一路上揭开了自己的身世。',
  skills: {
    zhaoyao: {
      trigger: { global: 'phaseDrawBegin' },
      logTarget: 'player',
      filter: ({ player: rival }, player) => rival !== player && rival.countCards('h') > 0 && player.countCards('h') > 0,
      check: ({ player: rival }, player) =>
        !player.isUnseen() &&
        get.attitude(player, rival) < 0 &&
        player.countCards('h') >= rival.countCards('h') &&
        player.hasCard((card) => get.number(card) >= 8 && get.value(card) <= (get.number(card) >= 10 ? 6 : 3)),
      content: [
        ({ player, trigger }) => player.chooseToCompare(trigger.player),
        ({ event, player, result }) => (result.bool ? player.draw(2) : event.finish()),
        ({ player }) => player.chooseCard('he', 2, true, '将两张牌置于牌堆顶（先选择的在上）').set('inOrder', true).orEnd(),
        ({ player, result: { cards } }) => {
          game.putOnPile(cards)
          player.$throw(cards.length, 700)
          game.log(player, `将${get.cnNumber(cards.length)}张牌置于牌堆顶`)
          game.delay()
        },
      ],
      ai: { mingzhi: false, expose: 0.2 },
    },
    sheling: {
      trigger: { global: ['useCardAfter', 'respondAfter', 'discardAfter'] },
      usable: 3,
      frequent: 'check',
      filter: (event, player) => _status.currentPhase === player && event.player !== player && get.spent(event.cards).length > 0,
      check: (event) => !get.spent(event.cards).some((card) => card.name === 'du'),
      content: [({ player, trigger }) => player.gain(get.spent(trigger.cards), 'gain2')],
    },
    zhangmu: {
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      usable: 1,
      filter: (event, player) => !event.responded && event.accepts({ name: 'shan' }) && player.countCards('h', 'shan') > 0,
      content: [
        ({ player }) =>
          player
            .chooseCard(get.prompt('zhangmu'), { name: 'shan' })
            .set('$willing', get.damageEffect(player, player, player) <= 0)
            .set('ai', () => Number(_status.event.$willing)),
        ({ player, trigger, result }) => {
          if (!result.bool) return player.refundSkill('zhangmu')
          player.logSkill('zhangmu')
          player.showCards(result.cards)
          player.addSkill('zhangmu_ai')
          trigger.untrigger()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: 'shan' } } as Result
        },
      ],
      ai: {
        effect: {
          target: (card, _player, target, current) => {
            if (!get.tag(card, 'respondShan') || current >= 0) return
            if (target.hasSkill('zhangmu_ai')) return 0
            if (target.countCards('h') >= 2) return 0.5
          },
        },
      },
    },
    /** The AI knows that this seat holds a dodge. */
    zhangmu_ai: {
      trigger: { player: 'loseAfter' },
      silent: true,
      filter: (_event, player) => !player.hasCard('shan'),
      content: [({ player }) => player.removeSkill('zhangmu_ai')],
    },
  },
  texts: {
    pal_nangonghuang: '南宫煌',
    zhaoyao: '招摇',
    zhaoyao_info: '其他角色的摸牌阶段开始时，你可以与其拼点，若你赢，你摸两张牌，然后将两张牌置于牌堆顶。',
    sheling: '摄灵',
    sheling_info: '每回合限三次，当其他角色于你的回合内使用、打出或弃置的牌进入弃牌堆后，你可以获得之。',
    zhangmu: '障目',
    zhangmu_info: '每回合限一次，当你需要打出【闪】时，你可以展示一张【闪】，视为打出了一张【闪】。',
  },
}
