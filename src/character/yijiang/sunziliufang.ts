export const sunziliufang: Character = {
  entry: ['male', 'wei', 3, ['guizao', 'jiyu']],
  intro:
    '孙资字彦龙，太原人；刘放字子弃，涿郡人，擅长书檄。二人同掌曹魏机要数十年，善于承顺上意。明帝病危时，他们力荐曹爽与司马懿辅政，魏室的命运由此改变。',
  skills: {
    guizao: {
      trigger: { player: 'phaseDiscardEnd' },
      direct: true,
      filter: ({ cards = [] }) => cards.length >= 2 && new Set(cards.map((card) => get.suit(card))).size === cards.length,
      content: [({ player }) => player.chooseDrawRecover(get.prompt('guizao')).set('logSkill', 'guizao')],
    },
    jiyu: {
      enable: 'phaseUse',
      locked: false,
      filter: (event, player) => player.hasCard((card) => event.accepts(card)),
      filterTarget: (_card, player, target) => target.countCards('h') > 0 && !player.storage.jiyu?.includes(target),
      content: [
        ({ player, target }) => {
          ;(player.storage.jiyu ??= []).push(target)
          target
            .chooseToDiscard(true, '讥谀：弃置一张手牌', `若为黑桃，${get.translation(player)}翻面，你失去1点体力`)
            .set('$spites', !player.isTurnedOver() && get.attitude(target, player) <= 0 && target.hp > 2)
            .set('$barred', player.storage.jiyu2 ?? [])
            .set('ai', (card) => {
              const { $spites, $barred } = _status.event
              if (get.suit(card) === 'spade') return ($spites ? 10 : -10) - get.value(card)
              return ($barred.includes(get.suit(card)) ? -3 : 0) - get.value(card)
            })
            .orEnd()
        },
        ({ player, target, result }) => {
          const suit = get.suit(result.cards[0])
          ;(player.storage.jiyu2 ??= []).add(suit)
          if (suit !== 'spade') return
          player.turnOver()
          target.loseHp()
        },
      ],
      mod: { cardEnabled: (card, player) => (player.storage.jiyu2?.includes(get.suit(card)) ? false : undefined) },
      group: 'jiyu2',
      ai: { order: 9, result: { target: (player, target) => (player.isTurnedOver() || target.countCards('h') <= 3 ? -1 : 0) } },
    },
    jiyu2: {
      trigger: { player: ['phaseUseBegin', 'phaseAfter'] },
      silent: true,
      content: [({ player }) => Object.assign(player.storage, { jiyu: [], jiyu2: [] })],
    },
  },
  texts: {
    sunziliufang: '孙资刘放',
    guizao: '瑰藻',
    guizao_info: '弃牌阶段结束时，若你于此阶段弃置了至少两张牌且花色各不相同，你可以摸一张牌或回复1点体力。',
    jiyu: '讥谀',
    jiyu_info:
      '出牌阶段每名角色限一次，若你有可以使用的手牌，你可以令一名角色弃置一张手牌，然后本回合你不能使用该花色的牌；若此牌为黑桃，你翻面，其失去1点体力。',
  },
}
