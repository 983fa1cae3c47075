export const guotufengji: Character = {
  entry: ['male', 'qun', 3, ['jigong', 'shifei']],
  intro:
    '郭图字公则，逢纪字元图，都是袁绍的谋士。官渡之战，郭图力主急攻曹营，失败后诿过于张郃；逢纪则进谗害死田丰。袁绍死后二人各拥一子，使袁氏自相残杀。',
  skills: {
    jigong: {
      audio: 2,
      trigger: { player: 'phaseUseBegin' },
      filter: ({ finished }) => !finished,
      check: (_event, player) => {
        if (player.countCards('h', 'du') >= player.hp) return false
        const keptCount = player.countCards('h', (card) => get.type(card) !== 'equip')
        return keptCount <= 1 || (!player.countCards('h', 'tao') && Math.random() < (keptCount === 2 ? 0.7 : keptCount === 3 ? 0.4 : 0))
      },
      content: [
        ({ player }) => {
          player.draw(2)
          player.addTempSkill('jigong2')
        },
      ],
    },
    jigong2: {
      mod: {
        maxHandcard: (player, limit) => {
          const damage = player.getStat('damage')
          return typeof damage === 'number' ? limit - player.hp + damage : 0
        },
      },
    },
    shifei: {
      audio: 2,
      trigger: { player: 'chooseToRespondBegin' },
      logTarget: () => _status.currentPhase,
      filter: (event) => !event.responded && _status.currentPhase?.isIn() && event.accepts({ name: 'shan' }),
      check: (_event, player) => {
        const acting = _status.currentPhase!
        const hasMoreCards = (seat: Player): boolean =>
          seat.countCards('h') > acting.countCards('h') + 1 && (!player.hasShan() || get.attitude(player, seat) <= 0)
        return get.attitude(player, acting) > 0 || game.hasPlayer(hasMoreCards)
      },
      content: [
        () => _status.currentPhase!.draw(),
        ({ event, player }) => {
          if (_status.currentPhase!.isMaxHandcard()) return event.finish()
          const among = game.filterPlayer((seat) => seat.isMaxHandcard())
          if (among.length === 1) event.target = among[0]
          else
            player.askTarget({
              among,
              forced: true,
              skill: false,
              prompt: '选择一名角色弃置其一张牌',
              ai: (target, player) => -get.attitude(player, target),
            })
        },
        ({ player, trigger, target }) => {
          player.line(target, 'green')
          player.discardPlayerCard(target, 'he', true)
          trigger.untrigger()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: 'shan' } }
        },
      ],
      ai: {
        effect: {
          target: (card, player, _target, current) =>
            current < 0 && get.tag(card, 'respondShan') && !player.isMaxHandcard() ? 0.4 : undefined,
        },
      },
    },
  },
  texts: {
    guotufengji: '郭图逢纪',
    jigong: '急攻',
    jigong_info: '出牌阶段开始时，你可以摸两张牌，若如此做，你本回合的手牌上限改为你本回合造成的伤害值。',
    shifei: '饰非',
    shifei_info:
      '当你需要打出【闪】时，你可以令当前回合角色摸一张牌；然后若其手牌数不是全场最多，你弃置手牌最多的一名角色的一张牌，视为打出一张【闪】。',
  },
}
