import type { Plan } from '../../../plan.ts'

/** Returns the bosses that the pack has stored for the next page load. */
const readStoredBosses = (): Record<string, CharacterEntry> => {
  const { boss, versus } = JSON.parse(localStorage.getItem('boss_storage_playpackconfig')!)
  const bosses: Record<string, CharacterEntry> = { ...boss, ...versus }
  for (const entry of Object.values(bosses)) entry[2] ??= Infinity
  return bosses
}

export default {
  // Bans random characters, so that half of the characters in the game are bosses.
  prepare() {
    const bosses = readStoredBosses()
    if (get.mode() === 'identity') lib.config.banned = Object.keys(lib.character).randomSort().slice(Object.keys(bosses).length)
    Object.assign(lib.character, bosses)
  },
  prepareReplay: () => void Object.assign(lib.character, readStoredBosses()),
  // A game may never end, because bosses can heal faster than they are damaged.
  allows: { endless: (turns) => turns > 300 && game.players.some(({ name }) => name.startsWith('boss_')) },
} satisfies Plan
