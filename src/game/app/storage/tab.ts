/** The mode of this tab. It survives reloads, even if another tab stores another mode in the settings. */
import { isStoragePersistent } from './localstorage.ts'

const getKey = (): string => lib.configprefix + 'mode'

export const readTabMode = (): string | null => {
  try {
    return sessionStorage.getItem(getKey())
  } catch {
    return null
  }
}

/** Without a mode, the next start uses the stored setting. */
export const storeTabMode = (mode?: unknown): void => {
  // An online guest's page has no storage.
  if (!isStoragePersistent()) return
  try {
    if (mode) sessionStorage.setItem(getKey(), String(mode))
    else sessionStorage.removeItem(getKey())
  } catch {
    // The browser blocks storage, or it is full.
  }
}
