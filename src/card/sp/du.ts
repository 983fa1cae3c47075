export const du: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    toself: true,
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player,
    modTarget: true,
    global: 'g_du',
    ai: {
      basic: {
        order: 7.5,
        useful: (card) => (lib.skill.g_du.$isTooCostly(card) ? 15 : 6),
        value: (card, player) => (get.owner(card) === player && lib.skill.g_du.$isTooCostly(card) ? 15 : -5),
      },
      result: { player: (player) => (player.hasSkillTag('usedu') ? 5 : -1) },
    },
  },
  skills: {
    g_du: {
      trigger: { player: ['useCardAfter', 'respondAfter', 'discardAfter'] },
      forced: true,
      popup: false,
      filter: ({ name, animate, cards }, player) => {
        // With skills such as 护驾, the lord responds with a card that a vassal has played and lost.
        if (name === 'respond' && animate === false) return false
        return lib.skill.g_du.$countLostPoison(cards) > 0 && !player.hasSkillTag('nodu')
      },
      content: [
        ({ player, trigger }) => {
          player.popup('毒', 'wood')
          player.loseHp(lib.skill.g_du.$countLostPoison(trigger.cards))
        },
      ],
      ai: {
        effect: {
          /** The AI does not pay a hit point only because another skill rewards the use of a card. */
          player: (card, player) => (card.name === 'du' && !player.hasSkillTag('usedu') ? 'zeroplayertarget' : undefined),
        },
      },
      /** Returns whether the holder would die from discarding this 毒 and all selected 毒, or lose the hit point that a response saves. */
      $isTooCostly: (card: CardLike): boolean => {
        const { name, skill, $keepsCards = name === 'chooseCard' } = _status.event
        const { discard, lose } = lib.skill[skill!] ?? {}
        // These choices discard nothing.
        if ($keepsCards || discard === false || lose === false) return false
        const holder = get.owner(card)
        if (!holder || holder.hasSkillTag('nodu')) return false
        if (name === 'chooseToRespond') return true
        const selected = [...ui.selected.cards, ...ui.selected.buttons.map(({ link }) => link)]
        const others = selected.filter((chosen) => chosen !== card && chosen?.name === 'du')
        return holder.hp <= 1 + others.length
      },
      /** Counts the 毒 among the lost cards. 毒 from the judgement zone is not counted. */
      $countLostPoison: (cards: Card[] = []): number => cards.filter(({ name, original }) => name === 'du' && original !== 'j').length,
    },
  },
  texts: {
    du: '毒',
    du_info: '当你因使用、打出或弃置而失去此牌时，你失去一点体力',
  },
}
