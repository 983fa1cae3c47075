/** Keeps three pages open that only host, so that the lobby always has rooms which depend on nobody's browser. */
import { join } from 'node:path'
import { setTimeout as sleep } from 'node:timers/promises'
import { pathToFileURL } from 'node:url'
import type { Browser, Page } from 'playwright'

interface HostsOptions {
  /** Starts a browser: at first, and whenever the last one has ended. */
  launch(): Promise<Browser>
  /** The built game. */
  root: string
  /** The relay's address. */
  lobby: string
  times?: Partial<typeof TIMES>
}

const IDS = [1, 2, 3]
/**
 * Milliseconds. After a `period` a page without guests gives way to a new one. Every `patience` each is asked whether it is well,
 * and may take as long to answer. What has broken down has a `rest` before its successor begins.
 */
const TIMES = { period: 600_000, patience: 60_000, rest: 5000 }

/** One that is just loading anew cannot say, and is in use. */
const isIdle = (page: Page): Promise<boolean> =>
  page.evaluate('!window.lib?.host?.clients.length && !window._status?.protectingroom').then(Boolean, () => false)

/** Returns when nobody has come for a whole period. Rejects when the page has broken down. */
const watch = async (page: Page, { period, patience }: typeof TIMES): Promise<void> => {
  const crash = new Promise<never>((_, reject) => {
    const end = (): void => reject(new Error('it has crashed'))
    page.once('crash', end).once('close', end)
  })
  const wait = (): Promise<void> => sleep(patience, undefined, { ref: false })
  const hang = (): Promise<never> => wait().then(() => Promise.reject(new Error('it has stopped answering')))
  for (let end = Date.now() + period; ;) {
    await Promise.race([crash, wait()])
    const idle = await Promise.race([crash, hang(), isIdle(page)])
    if (Date.now() < end) continue
    if (idle) return
    end = Date.now() + period
  }
}

/** Rejects when there is no browser to begin with. */
export const startHosts = async ({ launch, root, lobby, times: own }: HostsOptions): Promise<{ close(): Promise<void> }> => {
  const times = { ...TIMES, ...own }
  let browser = await launch()
  let closed = false

  const host = async (id: number): Promise<void> => {
    const page = await browser.newPage({ userAgent: 'TavrikServer' })
    try {
      page.on('pageerror', (error) => console.error(`Room host ${id}:`, error))
      await page.addInitScript(`window.isTavrikServerIp = ${JSON.stringify(lobby)}`)
      const load = page.goto(`${pathToFileURL(join(root, 'index.html')).href}?server=${id}`).catch(() => {
        console.log(process.cwd())
        console.log('Unable to access network')
      })
      await Promise.all([load, watch(page, times)])
    } finally {
      // One that hangs may take its time.
      void page.close().catch(() => {})
    }
  }
  const keep = async (id: number): Promise<void> => {
    while (browser.isConnected())
      await host(id).catch(async (error) => {
        await sleep(times.rest)
        if (browser.isConnected()) console.log(`Another page takes the place of room host ${id}: ${error.message}`)
      })
  }
  const run = async (): Promise<void> => {
    for (;;) {
      await Promise.all(IDS.map(keep))
      if (closed) return
      console.log('The browser of the hosted rooms has ended: another one starts.')
      browser = await launch().catch((error) => {
        console.log(error.message)
        return sleep(times.rest, browser)
      })
    }
  }

  void run()
  return {
    close() {
      closed = true
      return browser.close()
    },
  }
}
