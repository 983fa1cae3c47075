/** Puts spells on top of the pile, so that each seat draws one gold and two silver spells in about sixteen draw phases. */
const addSpellsToPile: Skill = {
  trigger: { player: 'drawBegin' },
  silent: true,
  // Runs after all skills that change the number of drawn cards.
  priority: -11,
  filter: (event, player) =>
    event.getParent().name === 'phaseDraw' &&
    event.num > 0 &&
    !_status.connectMode &&
    lib.config.cards.includes('gwent') &&
    !player.isMin() &&
    !game.fixedPile,
  content: [
    ({ player: { storage } }) => {
      if (storage.spell_gain?.some((left: number) => left >= 0)) return
      const phases = [...Array(16).keys()].randomGets(3)
      storage.spell_gain = phases.map((phase) => phase + (storage.spell_gain2 ?? 0))
      // Delays the next three spells if these three come early.
      storage.spell_gain2 = Math.floor((15 - Math.max(...phases)) / 2)
    },
    ({ player: { storage } }) => {
      const unsuitable = get.mode() === 'stone' ? ['gw_aerdeyin', 'gw_niuquzhijing', 'gw_butianshu'] : []
      for (const [i, tier] of ['spell_gold', 'spell_silver', 'spell_silver'].entries()) {
        if (storage.spell_gain[i]-- !== 0) continue
        const names = get.libCard(({ subtype }, name) => subtype === tier && !unsuitable.includes(name))
        if (names.length) game.putOnPile(game.createCard(names.randomGet()))
      }
    },
  ],
}

export default { skill: { _gainspell: addSpellsToPile } } satisfies Partial<CardPack>
