/** Reads and writes `localStorage`, or a replacement in memory if the browser blocks it. */
import { reportSaveFailure } from './errors.ts'

let isPersistent = true
/** Whether the content of `localStorage` is kept when the tab is closed. */
export const isStoragePersistent = (): boolean => isPersistent

/** Replaces `localStorage` with a storage in memory, which lasts as long as the page. `onset` is called when something is written to it. */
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
  isPersistent = false
}

/**
 * Replaces `localStorage` in browsers that block it. The content survives reloads, because every change of the mode reloads the page.
 * Do not keep it in `window.name`: another site could put an extension there, and the game would run it.
 */
export const ensureLocalStorage = (): void => {
  try {
    localStorage.getItem('')
    return
  } catch {
    useMemoryStorage()
  }
  const { localStorage: storage, history } = window
  const { storage: kept, ...seat } = history.state ?? {}
  if (kept) {
    Object.assign(storage, kept)
    // Keep the marker of a tab whose seat was taken over by another tab.
    history.replaceState('lobby' in seat ? seat : null, '')
  }
  // Some browsers only fire one of these events.
  for (const end of ['beforeunload', 'pagehide'])
    window.addEventListener(end, () => history.replaceState({ ...history.state, storage: { ...storage } }, ''))
}

/** Stores a text. Returns false if the storage is full. */
export const trySetItem = (name: string, text = 'true'): boolean => {
  try {
    localStorage.setItem(name, text)
    return true
  } catch (error) {
    console.warn(error)
    return false
  }
}

/** Reads an object. Text that cannot be parsed is backed up before an empty object replaces it. */
export const readLocalObject = (key: string): Record<string, any> => {
  const name = lib.configprefix + key
  const text = localStorage.getItem(name)
  try {
    const record: unknown = JSON.parse(text ?? '')
    if (get.is.object(record)) return record
  } catch {}
  if (!text || trySetItem(name + '_backup', text)) trySetItem(name, '{}')
  return {}
}

/** Stores all objects by their keys. If there is not enough room, stores none and returns false. */
export const writeLocalObjects = (records: Record<string, object>, shouldReport = true): boolean => {
  const replaced: [name: string, text: string | null][] = []
  for (const [key, record] of Object.entries(records)) {
    const name = lib.configprefix + key
    const before = localStorage.getItem(name)
    if (trySetItem(name, JSON.stringify(record))) {
      // Put the latest change first. Changes are undone in reverse order, so that there is always enough room.
      replaced.unshift([name, before])
      continue
    }
    for (const [changed, text] of replaced)
      if (text === null) localStorage.removeItem(changed)
      else localStorage.setItem(changed, text)
    if (shouldReport) reportSaveFailure()
    return false
  }
  return true
}

export const writeLocalObject = (key: string, record: object): boolean => writeLocalObjects({ [key]: record })
