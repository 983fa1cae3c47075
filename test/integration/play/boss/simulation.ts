import type { Plan } from '../../../plan.ts'

/** Returns the bosses that the pack has stored. The pack itself would only use them after the next page load. */
const readStoredCharacters = (): Record<string, CharacterEntry> => {
  const { boss, versus } = JSON.parse(localStorage.getItem('boss_storage_playpackconfig')!)
  const lent: Record<string, CharacterEntry> = { ...boss, ...versus }
  for (const entry of Object.values(lent)) entry[2] ??= Infinity
  return lent
}

export default {
  // Bans random characters, so that half of the characters in the game are bosses.
  prepare() {
    const lent = readStoredCharacters()
    if (get.mode() === 'identity') lib.config.banned = Object.keys(lib.character).randomSort().slice(Object.keys(lent).length)
    Object.assign(lib.character, lent)
  },
  prepareReplay: () => void Object.assign(lib.character, readStoredCharacters()),
  // Bosses can heal faster than they are damaged. Such games never end.
  allows: { endless: (turns) => turns > 300 && game.players.some(({ name }) => name.startsWith('boss_')) },
} satisfies Plan
