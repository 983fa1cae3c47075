/** The saved data of the running mode. */
declare global {
  interface Lib {
    storage: Record<string, any>
  }
}
lib.storage = {}

/** What cannot be read stays under a key of its own before an empty record takes its place. */
const readKey = (key: string): Record<string, any> => {
  const text = localStorage.getItem(key)
  try {
    const saved: unknown = JSON.parse(text ?? '')
    if (saved && typeof saved === 'object') return saved
  } catch {}
  if (text) localStorage.setItem(key + '_backup', text)
  localStorage.setItem(key, '{}')
  return {}
}

/** Reads the running mode's record into `lib.storage`, and goes on. */
export const readSavedData = (then: () => void): void => {
  const { mode } = lib.config
  if (lib.db)
    game.getDB('data', mode, (saved: Record<string, any> | undefined) => {
      lib.storage = saved ?? {}
      then()
    })
  else {
    lib.storage = readKey(lib.configprefix + mode)
    then()
  }
}
