export const gz_liubei: Character = {
  entry: ['male', 'shu', 4, ['gzrende']],
  skills: {
    gzrende: {
      inherit: 'rende',
      group: 'gzrende1',
      /** Whether giving cards can still heal the owner in this phase. */
      $canStillHeal: (player: Player) => {
        const given = player.storage.gzrende ?? 0
        return player.isDamaged() && given >= 0 && player.countCards('h') + given > 2
      },
      check: (card) => {
        const { player } = _status.event
        const { cards } = ui.selected
        if (cards.length > 2 || cards[0]?.name === 'du') return 0
        if (!cards.length && card.name === 'du') return 20
        if (lib.skill.gzrende.$canStillHeal(player)) return 10 - get.value(card)
        return cards.length ? -1 : lib.skill.rende.$getGiftValue(card, player)
      },
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          const { storage } = player
          storage.gzrende ??= 0
          if (storage.gzrende < 0) return
          storage.gzrende += cards.length
          if (storage.gzrende < 3) return
          player.recover()
          storage.gzrende = -1
        },
      ],
      ai: {
        order: (_skill, player) => (lib.skill.gzrende.$canStillHeal(player) ? 10 : 1),
        threaten: 0.8,
        result: { target: (player, target) => lib.skill.rende.$getRecipientValue(player, target, lib.skill.gzrende.$canStillHeal(player)) },
        effect: { target: (card, player, target) => lib.skill.rende.$getEquipEffect(card, player, target) },
      },
    },
    gzrende1: { trigger: { player: 'phaseUseBegin' }, silent: true, content: [({ player }) => void (player.storage.gzrende = 0)] },
  },
  texts: {
    gz_liubei: '刘备',
    gzrende: '仁德',
    gzrende_info: '出牌阶段，你可以将任意张手牌交给其他角色；当你于此阶段内以此法给出第三张牌时，你回复1点体力。',
  },
}
