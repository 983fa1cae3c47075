import type { Plan, Variant } from '../../../plan.ts'

const createVariant = (asBoss: boolean): Variant => ({
  prepare(seed) {
    const roster = lib.characterPack.mode_boss
    const bosses = Object.keys(roster).filter((id) => roster[id][4]!.includes('boss'))
    // Consecutive seeds play different variants. Halve the seed, so that each variant plays every boss.
    lib.storage.current = bosses[Math.floor(seed / 2) % bosses.length]
    if (!asBoss) return
    const challengers = Object.keys(lib.character).filter((id) => !(id in roster) && !lib.filter.characterDisabled(id))
    lib.config.continue_name_boss = { boss: true, links: challengers.randomGets(3) }
  },
})

export default {
  variants: { challengers: createVariant(false), boss: createVariant(true) },
  // A fight may never end, because challengers can revive faster than the boss kills them. 雄才 can give the boss skills that double its hand
  // every turn.
  allows: { endless: (turns) => (turns > 400 && game.bossinfo.chongzheng) || game.boss.countCards('h') > 1000 },
} satisfies Plan
