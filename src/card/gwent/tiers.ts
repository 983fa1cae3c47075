/** Spells are not tricks, so they cannot be nullified. */

const createSpell = (tier: string): CardKind => ({ type: 'spell', subtype: 'spell_' + tier, fullborder: tier, enable: true })

export const bronzeSpell = createSpell('bronze')
export const silverSpell = createSpell('silver')

export const showBanner: Steps = [
  ({ player, card }) => {
    player.$skill(get.translation(card.name), 'legend', 'metal')
    game.delay(2)
  },
]

/** The first steps of a gold spell that affects all seats. */
export const drawLinesToAll: Steps = [({ player }) => player.line(game.filterPlayer()), ...showBanner]

/** Gold spells choose their own targets and end the play phase. */
export const createGoldSpell = (kind: CardKind): CardKind => ({
  ...createSpell('gold'),
  vanish: true,
  notarget: true,
  contentBefore: showBanner,
  contentAfter: [() => game.endPlayPhase()],
  ...kind,
  ai: { value: 8, useful: [6, 1], result: { player: 1 }, ...kind.ai },
})
