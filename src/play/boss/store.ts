/** Stores the characters and texts of the boss modes, because the pack needs them before these modes are loaded. */

const STORE_KEY = 'boss_storage_playpackconfig'

export type Characters = Record<string, CharacterEntry>
export type BossMode = Omit<ModeModule, 'name'>

export interface BossStore {
  boss?: Characters
  versus?: Characters
  translate?: Record<string, string>
}

export const readBossStore = (): BossStore => {
  try {
    const store: unknown = JSON.parse(localStorage.getItem(STORE_KEY) ?? '')
    if (get.is.object(store)) return store
  } catch {}
  return {}
}

export const clearBossStore = (): void => localStorage.removeItem(STORE_KEY)

const filterAllowed = (characters: Characters): Characters =>
  Object.fromEntries(Object.entries(characters).filter(([, [, , , , tags]]) => tags?.includes('bossallowed')))

/** Loads the modes one after the other, passes each module to `onLoad`, and stores the characters. */
export const fillBossStore = (store: BossStore, [mode, ...rest]: ('boss' | 'versus')[], onLoad?: (mode: BossMode) => void): void => {
  if (mode)
    return game.loadModeAsync(mode, (module) => {
      onLoad?.(module)
      const lent = filterAllowed(mode === 'boss' ? module.characterPack!.mode_boss : module.jiangeboss)
      fillBossStore({ ...store, [mode]: lent, translate: { ...store.translate, ...module.translate } }, rest, onLoad)
    })
  // The pack may have been disabled in the meantime.
  if (!lib.config.plays.includes('boss')) return
  try {
    localStorage.setItem(STORE_KEY, JSON.stringify(store))
  } catch (error) {
    console.warn(error)
  }
}
