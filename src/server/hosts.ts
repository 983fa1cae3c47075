/** Keeps three dedicated hosts running, so that the lobby always has rooms that do not depend on a player's browser. */
import { join } from 'node:path'
import { setTimeout as sleep } from 'node:timers/promises'
import { pathToFileURL } from 'node:url'
import type { Browser, Page } from 'playwright'

interface HostsOptions {
  /** Starts a browser. Called again whenever the browser has closed. */
  launch(): Promise<Browser>
  /** Folder of the built game. */
  root: string
  /** The address of the relay that runs the lobby. */
  lobby: string
  times?: Partial<typeof TIMES>
}

const HOST_IDS = [1, 2, 3]
/** Times for replacing and checking the pages of dedicated hosts, in milliseconds. */
const TIMES = {
  /** A page is replaced after this time if it has no guests. */
  refresh: 600_000,
  /** Interval and timeout of the health checks. */
  healthCheck: 60_000,
  /** Pause after an error, before the next try. */
  cooldown: 5000,
}

/** Returns whether a page has no guests. A page that is reloading cannot answer, and counts as in use. */
const isIdle = (page: Page): Promise<boolean> =>
  page.evaluate('!window.lib?.host?.clients.length && !window._status?.protectingroom').then(Boolean, () => false)

/** Resolves when the page is due for a refresh and has no guests. Rejects when the page crashes or hangs. */
const waitForRefresh = async (page: Page, { refresh, healthCheck }: typeof TIMES): Promise<void> => {
  const crash = new Promise<never>((_, reject) => {
    const fail = (): void => reject(new Error('page crashed'))
    page.once('crash', fail).once('close', fail)
  })
  const wait = (): Promise<void> => sleep(healthCheck, undefined, { ref: false })
  const rejectAfterTimeout = (): Promise<never> => wait().then(() => Promise.reject(new Error('page does not respond')))
  for (let refreshAt = Date.now() + refresh; ;) {
    await Promise.race([crash, wait()])
    const idle = await Promise.race([crash, rejectAfterTimeout(), isIdle(page)])
    if (Date.now() < refreshAt) continue
    if (idle) return
    refreshAt = Date.now() + refresh
  }
}

/** Starts the dedicated hosts, and restarts them when they fail. Rejects if the first browser does not start. */
export const startHosts = async ({ launch, root, lobby, times: own }: HostsOptions): Promise<{ close(): Promise<void> }> => {
  const times = { ...TIMES, ...own }
  let browser = await launch()
  let closed = false

  const runHost = async (id: number): Promise<void> => {
    const page = await browser.newPage({ userAgent: 'TavrikServer' })
    try {
      page.on('pageerror', (error) => console.error(`Room host ${id}:`, error))
      await page.addInitScript(`window.isTavrikServerIp = ${JSON.stringify(lobby)}`)
      const load = page.goto(`${pathToFileURL(join(root, 'index.html')).href}?server=${id}`).catch(() => {
        console.log(process.cwd())
        console.log('Unable to access network')
      })
      await Promise.all([load, waitForRefresh(page, times)])
    } finally {
      // Do not wait for the page to close, because a page that hangs may take long.
      void page.close().catch(() => {})
    }
  }
  const keepHosting = async (id: number): Promise<void> => {
    while (browser.isConnected())
      await runHost(id).catch(async (error) => {
        await sleep(times.cooldown)
        if (browser.isConnected()) console.log(`Restarting room host ${id}: ${error.message}`)
      })
  }
  const keepBrowserRunning = async (): Promise<void> => {
    for (;;) {
      await Promise.all(HOST_IDS.map(keepHosting))
      if (closed) return
      console.log('The browser of the room hosts has closed. Starting another one.')
      browser = await launch().catch((error) => {
        console.log(error.message)
        return sleep(times.cooldown, browser)
      })
    }
  }

  void keepBrowserRunning()
  return {
    close() {
      closed = true
      return browser.close()
    },
  }
}
