export const qinmi: Character = {
  entry: ['male', 'shu', 3, ['jianzheng', 'zhuandui', 'tianbian']],
  skills: {
    jianzheng: {
      trigger: { global: 'useCard' },
      direct: true,
      filter: ({ player: user, card, targets, finished }, player) =>
        card.name === 'sha' &&
        !finished &&
        user !== player &&
        !targets.includes(player) &&
        player.countCards('h') > 0 &&
        get.distance(user, player, 'attack') <= 1,
      /** Returns the highest card value that the AI pays to cancel the attack. Negative if the AI wants the attack. */
      $getMaxPaidValue: ({ player: user, card, targets }: GameEvent, player: Player) => {
        const harm = -targets.reduce((sum, target) => sum + get.effect(target, card, user, player), 0)
        if (harm <= 0) return harm
        let price = Number(get.color(card) === 'black')
        if (targets.length === 1) {
          if (targets[0].hp === 1) price++
          if (price && targets[0].countCards('h') < player.countCards('h')) price++
        }
        return price && price + 6
      },
      content: [
        ({ player, trigger }) =>
          player
            .chooseCard(get.prompt2('jianzheng', trigger.player))
            .set('$price', lib.skill.jianzheng.$getMaxPaidValue(trigger, player))
            .set('ai', (card) => {
              const { $price } = _status.event
              const value = get.value(card)
              return $price < 0 ? 0 : (value < 0 ? 10 : $price) - value
            })
            .orEnd(),
        ({ event, trigger }) => {
          trigger.targets.length = 0
          trigger.dropReactions()
          if (!event.isMine()) game.delayx()
        },
        ({ player, trigger, result }) => {
          player.logSkill('jianzheng', trigger.player)
          player.$throw(1, 1000)
          game.putOnPile(result.cards)
        },
        ({ player, trigger }) => {
          if (get.color(trigger.card) === 'black') return
          trigger.addTargets(player)
          trigger.player.line(player)
          trigger.refire()
          game.delay()
        },
      ],
    },
    zhuandui: {
      group: ['zhuandui_use', 'zhuandui_respond'],
      $canCompare: ({ player, target }: GameEvent) => player !== target && player.countCards('h') > 0 && target.countCards('h') > 0,
      subSkill: {
        use: {
          trigger: { player: 'shaBegin' },
          logTarget: 'target',
          filter: (event) => lib.skill.zhuandui.$canCompare(event),
          check: ({ target }, player) => get.attitude(player, target) < 0,
          content: [
            ({ player, trigger }) => player.chooseToCompare(trigger.target).orEnd(),
            ({ trigger }) => void (trigger.directHit = true),
          ],
        },
        respond: {
          trigger: { target: 'shaBegin' },
          logTarget: 'player',
          filter: (event) => lib.skill.zhuandui.$canCompare(event),
          check: ({ player: user, card }, player) => get.effect(player, card, user, player) < 0,
          content: [
            ({ player, trigger }) => player.chooseToCompare(trigger.player).orEnd(),
            ({ trigger }) => void (trigger.skipShan = true),
          ],
        },
      },
      ai: { effect: { target: (card, _player, _target, current) => (card.name === 'sha' && current < 0 ? 0.7 : undefined) } },
    },
    tianbian: {
      trigger: { player: 'chooseCardBegin' },
      filter: ({ type, directresult }) => type === 'compare' && !directresult,
      check: (_event, player) => player.hasCard((card) => get.value(card) < 0 || (get.value(card) <= 4 && get.number(card) >= 11)),
      content: [
        ({ trigger }) => {
          trigger.directresult = get.cards()
          for (const card of trigger.directresult) card.discard()
          trigger.untrigger()
        },
      ],
      group: 'tianbian_number',
      subSkill: {
        number: {
          trigger: { player: 'compare', target: 'compare' },
          silent: true,
          filter: ({ player: starter, card1, card2, iwhile }, player) =>
            !iwhile && get.suit(starter === player ? card1! : card2!) === 'heart',
          content: [
            ({ player, trigger }) => {
              game.log(player, '拼点牌点数视为', '#y13')
              trigger[trigger.player === player ? 'num1' : 'num2'] = 13
            },
          ],
        },
      },
    },
  },
  texts: {
    qinmi: '秦宓',
    jianzheng: '谏征',
    jianzheng_info:
      '当其他角色使用【杀】时，若你在其攻击范围内且不是目标，你可以将一张手牌置于牌堆顶，取消所有目标；然后若此【杀】不为黑色，你成为目标。',
    zhuandui: '专对',
    zhuandui_info:
      '当你使用【杀】指定目标后，你可以与其拼点，若你赢，其不能响应此【杀】；当你成为【杀】的目标后，你可以与使用者拼点，若你赢，视为你抵消了此【杀】。',
    zhuandui_use_info: '当你使用【杀】指定目标后，你可以与其拼点，若你赢，其不能响应此【杀】。',
    zhuandui_respond_info: '当你成为【杀】的目标后，你可以与使用者拼点，若你赢，视为你抵消了此【杀】。',
    tianbian: '天辩',
    tianbian_info: '你拼点时，可以改用牌堆顶的一张牌；你的红桃拼点牌的点数视为13。',
  },
}
