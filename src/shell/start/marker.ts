/** The `localStorage` key that says where the game is installed. */
export const INSTALLED_KEY = 'tavrik_inited'

/** The `localStorage` key of the desktop app's key prefix. */
export const PREFIX_KEY = 'tavrik_prefix'

/** Stored while an update is being installed. If the app closes before the end, the next start finishes the update. */
export const UPDATING_KEY = 'tavrik_moving'

/** The value of `INSTALLED_KEY` in the desktop app. Phone apps store a URL instead. */
export const DESKTOP_MARKER = 'desktop'

export const addScript = (address: string): Promise<unknown> =>
  new Promise((onload, onerror) => document.head.append(Object.assign(document.createElement('script'), { src: address, onload, onerror })))

const SHELL_TIMEOUT_MS = 3000

export const waitForShell = (): Promise<void> =>
  new Promise((resolve) => {
    document.addEventListener('shellready', () => resolve(), { once: true })
    setTimeout(resolve, SHELL_TIMEOUT_MS)
  })
