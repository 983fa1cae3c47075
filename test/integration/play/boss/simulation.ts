import type { Plan } from '../../../plan.ts'

/** The pack has filled its store by now, but only uses it from the next page load on. */
const stored = (): Record<string, CharacterEntry> => {
  const { boss, versus } = JSON.parse(localStorage.getItem('boss_storage_playpackconfig')!)
  const lent: Record<string, CharacterEntry> = { ...boss, ...versus }
  for (const entry of Object.values(lent)) entry[2] ??= Infinity
  return lent
}

export default {
  // Leaves as many other characters as there are stored ones.
  prepare() {
    const lent = stored()
    if (get.mode() === 'identity') lib.config.banned = Object.keys(lib.character).randomSort().slice(Object.keys(lent).length)
    Object.assign(lib.character, lent)
  },
  prepareReplay: () => void Object.assign(lib.character, stored()),
  // Bosses can heal faster than they are damaged. Such games never end.
  allows: { endless: (turns) => turns > 300 && game.players.some(({ name }) => name.startsWith('boss_')) },
} satisfies Plan
