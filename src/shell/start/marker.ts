/** The stored entry that says where the game is installed. */
export const INSTALLED_KEY = 'tavrik_inited'

/** Stored while an update is moved in. A phone, whose page starts without its shell, finds by it what is left to move. */
export const UPDATING_KEY = 'tavrik_moving'

/** Stands where an app keeps the address of its installed files: the window of a desktop finds them beside the page. */
export const DESKTOP = 'desktop'

export const addScript = (address: string): Promise<unknown> =>
  new Promise((onload, onerror) => document.head.append(Object.assign(document.createElement('script'), { src: address, onload, onerror })))

/** How long a start waits for the shell of a phone. */
const TIMEOUT = 3000

export const shellReady = (): Promise<void> =>
  new Promise((resolve) => {
    document.addEventListener('shellready', () => resolve(), { once: true })
    setTimeout(resolve, TIMEOUT)
  })
