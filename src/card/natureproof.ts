/** Returns an armour skill that prevents fire and thunder damage. */
export const createNatureProtection = (): Skill => ({
  trigger: { player: 'damageBefore' },
  forced: true,
  filter: ({ nature, source, card }, player) => !!nature && !source?.ignoresArmour(player, card),
  content: [({ trigger }) => trigger.cancel()],
  ai: {
    nofire: true,
    nothunder: true,
    effect: {
      target: (card, player, target) => {
        if (player.ignoresArmour(target, card)) return
        if (card.name === 'tiesuo') return [0, 0]
        if (get.tag(card, 'natureDamage')) return 'zerotarget'
      },
    },
  },
})
