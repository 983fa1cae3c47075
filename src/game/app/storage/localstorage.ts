/** Records in key-value storage: small, read at once, and there when no database is. */
import { reportSaveFailure } from './errors.ts'

let lasting = true
/** Whether the next start finds what key-value storage holds. */
export const isStoragePersistent = (): boolean => lasting

/** From now on key-value storage lasts as long as the page. `onset` hears what is written there. */
export const useMemoryStorage = (onset?: (key: string, text: string) => void): void => {
  const value: Record<string, string> = Object.create({
    getItem: (key: string) => (Object.hasOwn(value, key) ? value[key] : null),
    setItem(key: string, text: unknown) {
      value[key] = String(text)
      onset?.(key, value[key])
    },
    removeItem: (key: string) => void delete value[key],
    clear: () => Object.keys(value).forEach((key) => delete value[key]),
  })
  Object.defineProperty(window, 'localStorage', { value, configurable: true })
  lasting = false
}

/** For browsers that forbid key-value storage. */
export const ensureLocalStorage = (): void => {
  try {
    localStorage.getItem('')
  } catch {
    useMemoryStorage()
  }
}

/** Leaves a text for the next start. False when the storage is full: the game goes on without. */
export const trySetItem = (name: string, text = 'true'): boolean => {
  try {
    localStorage.setItem(name, text)
    return true
  } catch (error) {
    console.warn(error)
    return false
  }
}

/** What cannot be read stays under a key of its own before an empty record takes its place. */
export const readLocal = (key: string): Record<string, any> => {
  const name = lib.configprefix + key
  const text = localStorage.getItem(name)
  try {
    const record: unknown = JSON.parse(text ?? '')
    if (get.is.object(record)) return record
  } catch {}
  if (!text || trySetItem(name + '_backup', text)) trySetItem(name, '{}')
  return {}
}

/** Stores records by their keys, all or none. False, and the player is told, when there is no room for them. */
export const writeAllLocal = (records: Record<string, object>): boolean => {
  const before = Object.keys(records).map((key) => [lib.configprefix + key, localStorage.getItem(lib.configprefix + key)] as const)
  const stored = Object.entries(records).every(([key, record]) => trySetItem(lib.configprefix + key, JSON.stringify(record)))
  if (stored) return true
  for (const [name] of before) localStorage.removeItem(name)
  for (const [name, text] of before) if (text !== null) trySetItem(name, text)
  reportSaveFailure()
  return false
}

export const writeLocal = (key: string, record: object): boolean => writeAllLocal({ [key]: record })
