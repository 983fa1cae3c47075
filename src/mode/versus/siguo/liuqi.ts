export const liuqi: Character = {
  // When the mode is loaded, the kingdom is randomly set to `shu` or `qun`.
  entry: ['male', 'qun', 3, ['wenji', 'tunjiang'], []],
  intro:
    '山阳高平人，荆州牧刘表的长子。受继母蔡氏排挤，登楼去梯向诸葛亮问计，自请出守江夏。后来接应败退的刘备，赤壁之战后被表为荆州刺史，不久病逝。',
  skills: {
    wenji: {
      trigger: { global: 'phaseUseBegin' },
      filter: ({ player: mate }, player) => mate !== player && mate.side === player.side && mate.countCards('h') > 0,
      logTarget: 'player',
      check: ({ player: mate }, player) =>
        mate.needsToDiscard(1) > 0 || mate.countCards('h') >= player.countCards('h') + 2 || player.hp === 1,
      content: [
        ({ player, trigger }) =>
          trigger.player
            .chooseCard('将一张手牌交给' + get.translation(player), true)
            .set('ai', (card) => (get.type(card) === 'trick' ? 8 : 6) - get.value(card))
            .orEnd(),
        ({ player, trigger, result: { cards } }) => {
          player.gain(cards, trigger.player, 'give')
          if (get.type(cards[0]) === 'trick') player.addTempSkill('wenji2', { player: 'phaseBegin' })
        },
      ],
    },
    wenji2: {
      mark: true,
      intro: { content: '非队友角色计算与你的距离+1' },
      mod: { globalTo: (from, to, distance) => (from.side === to.side ? distance : distance + 1) },
    },
    tunjiang: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) =>
        !player.getStat('damage') && Object.values<number>(player.getStat('card')).reduce((a, b) => a + b, 0) >= 2,
      content: [
        ({ event, player }) => {
          const [mate] = player.getFriends()
          event.targets = [player, mate]
          if (!mate) return player.chooseBool(get.prompt('tunjiang')).orEnd()
          player
            .chooseControlList(get.prompt('tunjiang'), ['摸两张牌', `令${get.translation(mate)}摸两张牌`])
            .set('choice', mate.countCards('h') >= player.countCards('h') ? 1 : 0)
            .orEnd()
        },
        ({ player, targets, result }) => {
          const drawer = targets[result.index ?? 0]
          player.logSkill('tunjiang', drawer === player ? undefined : drawer)
          drawer.draw(2)
        },
      ],
    },
  },
  texts: {
    liuqi: '刘琦',
    wenji: '问计',
    wenji_info: '队友的出牌阶段开始时，你可令其交给你一张手牌，若此牌为锦囊牌，则非队友角色计算与你的距离+1直到你的下个回合开始',
    wenji2: '问计',
    tunjiang: '屯江',
    tunjiang_info: '结束阶段开始时，若你于本回合的出牌阶段使用过至少两张牌且未造成过伤害，你可以选择一项：1.你摸两张牌；2.队友摸两张牌',
  },
}
