export const hs_aiqinvyao: Character = {
  entry: ['female', 'qun', 4, ['nsaiqi', 'nsbeiming']],
  skills: {
    nsaiqi: {
      trigger: { player: 'useCard' },
      forced: true,
      intro: { content: 'cards' },
      init: (player) => void (player.storage.nsaiqi ??= []),
      filter: () => !(ui.cardPile.firstChild as Card | null)?.vanishtag.includes('nsaiqi'),
      content: [
        ({ player }) => {
          const cards = get.topCards(3)
          for (const card of cards) card.vanishtag.add('nsaiqi')
          player.stash('nsaiqi', cards)
        },
      ],
      mod: { maxHandcard: (_player, limit) => limit + 1 },
    },
    nsbeiming: {
      trigger: { player: 'nsaiqiAfter' },
      forced: true,
      filter: (_event, player) => player.stashed('nsaiqi').length >= 9,
      content: [
        ({ player }) => player.draw(),
        ({ event, player }) => {
          const cards = player.stashed('nsaiqi')
          // The draw can trigger skills that use cards, so 悲鸣 may already have run again and returned these cards.
          if (!cards.length) return event.finish()
          player.chooseCardButton(cards, true, cards.length, '将顺序将牌置于牌堆顶（先选择的在上）').set('inOrder', true)
        },
        ({ player, result }) => game.putOnPile(player.unstash('nsaiqi', result.links)),
      ],
      ai: { combo: 'nsaiqi' },
    },
  },
  texts: {
    hs_aiqinvyao: '哀泣女妖',
    nsaiqi: '哀泣',
    nsaiqi_info: '锁定技，当你使用牌时，你将牌堆顶的三张牌移出游戏（牌堆顶是以此法移出过的牌时除外）；你的手牌上限+1。',
    nsbeiming: '悲鸣',
    nsbeiming_info: '锁定技，当你以【哀泣】移出的牌达到九张时，你摸一张牌，然后将这些牌以任意顺序置于牌堆顶。',
  },
}
