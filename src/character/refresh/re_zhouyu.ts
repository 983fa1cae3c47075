export const re_zhouyu: Character = {
  entry: ['male', 'wu', 3, ['reyingzi', 'refanjian']],
  skills: {
    reyingzi: {
      audio: 2,
      audioname: ['sunce'],
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ trigger }) => void trigger.num++],
      mod: {
        maxHandcard: (player, limit) => {
          if (player.isDamaged()) return limit + player.maxHp - player.hp
        },
      },
      ai: { threaten: 1.5 },
    },
    refanjian: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player,
      discard: false,
      prepare: 'give',
      check: (card) => 8 - get.value(card),
      content: [
        ({ player, target, cards: [card] }) => {
          target.storage.refanjian = card
          target.gain(card, player)
        },
        ({ target, cards: [card] }) => {
          const question = `反间：弃置所有${get.translation(get.suit(card))}牌，或失去1点体力`
          target
            .chooseControl('refanjian_card', 'refanjian_hp')
            .set('prompt', question)
            .set('ai', () => {
              const { player } = _status.event
              const cards = player.getCards('he', { suit: get.suit(player.storage.refanjian) })
              const { length } = cards
              if (length === 1) return 'refanjian_card'
              if (length >= 2 && cards.some((card) => get.tag(card, 'save'))) return 'refanjian_hp'
              if (player.hp === 1) return 'refanjian_card'
              const isCostly = cards.some((card) => get.value(card) >= 8) || (length > 2 && player.hp > 2) || length > 3
              return isCostly ? 'refanjian_hp' : 'refanjian_card'
            })
        },
        ({ event, target, result: { control } }) => {
          if (control === 'refanjian_card') return void target.showHandcards()
          target.loseHp()
          event.finish()
        },
        ({ player, target }) => {
          target.discard(target.getDiscardableCards(player, 'he', { suit: get.suit(target.storage.refanjian) }))
          delete target.storage.refanjian
        },
      ],
      ai: {
        order: 9,
        threaten: 2,
        result: { target: (player, target) => -target.countCards('he') - (player.countCards('h', 'du') ? 1 : 0) },
      },
    },
  },
  texts: {
    re_zhouyu: '界周瑜',
    reyingzi: '英姿',
    reyingzi_info: '锁定技，摸牌阶段，你多摸一张牌；你的手牌上限等于你的体力上限。',
    refanjian: '反间',
    refanjian_info:
      '出牌阶段限一次，你可以将一张手牌交给一名其他角色，然后其选择一项：展示手牌，并弃置与此牌花色相同的所有牌；或失去1点体力。',
    refanjian_card: '弃牌',
    refanjian_hp: '流失体力',
  },
}
