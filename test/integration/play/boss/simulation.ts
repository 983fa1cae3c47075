import type { Plan } from '../../../plan.ts'

/** A first page finds the store empty: it is filled by now. */
const stored = (): Record<string, CharacterEntry> => {
  const { boss, versus } = JSON.parse(localStorage.getItem('boss_storage_playpackconfig')!)
  const lent: Record<string, CharacterEntry> = { ...boss, ...versus }
  for (const entry of Object.values(lent)) entry[2] ??= Infinity
  return lent
}

export default {
  // Half of the table comes out of the store.
  prepare() {
    const lent = stored()
    if (get.mode() === 'identity') lib.config.banned = Object.keys(lib.character).randomSort().slice(Object.keys(lent).length)
    Object.assign(lib.character, lent)
  },
  prepareReplay: () => void Object.assign(lib.character, stored()),
  // Bosses who heal faster than they are hurt need not ever fall.
  allows: { endless: (turns) => turns > 300 && game.players.some(({ name }) => name.startsWith('boss_')) },
} satisfies Plan
