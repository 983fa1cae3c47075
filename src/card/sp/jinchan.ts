export const jinchan: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    notarget: true,
    global: ['g_jinchan', 'g_jinchan2'],
    content: [
      ({ event, player }) => {
        const answered = event.getParent(3)._trigger
        if (answered?.jinchan && ['basic', 'trick'].includes(get.type2(answered.card)!)) answered.cancel()
        player.draw(2)
      },
    ],
    ai: {
      value: 5,
      /** The AI keeps 金蝉脱壳 if the hand limit leaves no room for other cards. */
      useful: () => {
        const { player } = _status.event
        const room = player.getHandcardLimit() - player.countCards('h', 'jinchan')
        if (room <= 0) return 10
        return room === 1 ? 6 : 1
      },
      result: { player: 1 },
    },
  },
  skills: {
    g_jinchan: {
      trigger: { target: 'useCardToBefore' },
      forced: true,
      popup: false,
      filter: (event, player) => {
        const hand = player.getCards('h')
        return !event.finished && event.player !== player && hand.length > 0 && hand.every((card) => card.name === 'jinchan')
      },
      content: [
        ({ player, trigger }) => {
          trigger.jinchan = true
          const choice = player.chooseToUse(`是否对${get.translation(trigger.card)}使用【金蝉脱壳】？`, { name: 'jinchan' })
          choice.set('respondTo', [trigger.player, trigger.card]).set('ai1', () => {
            const { player, respondTo } = _status.event
            const [user, card] = respondTo!
            return -get.effect(player, card, user, player)
          })
        },
        ({ trigger }) => void (trigger.jinchan = false),
      ],
    },
    g_jinchan2: {
      trigger: { player: 'discardAfter' },
      forced: true,
      filter: ({ cards }) => cards.some((card) => card.name === 'jinchan'),
      content: [({ player, trigger }) => player.draw(trigger.cards.filter((card) => card.name === 'jinchan').length)],
    },
  },
  texts: {
    jinchan: '金蝉脱壳',
    jinchan_info:
      '当你成为其他角色使用牌的目标时，若你的手牌里只有【金蝉脱壳】，使目标锦囊牌或基本牌对你无效，你摸两张牌。当你因弃置而失去【金蝉脱壳】时，你摸一张牌。',
    g_jinchan2: '金蝉脱壳',
    g_jinchan2_info: '当你因弃置而失去【金蝉脱壳】时，你摸一张牌',
  },
}

declare global {
  interface GameEvent {
    /** Whether the target is being asked to use 金蝉脱壳. */
    jinchan?: boolean
  }
}
