/** Keeps three pages open that only host, so that the lobby always has rooms which depend on nobody's browser. */
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Browser, Page } from 'playwright'

interface HostsOptions {
  browser: Browser
  /** The built game. */
  root: string
  /** The relay's address. */
  lobby: string
  /** Milliseconds after which a page without guests gives way to a new one. */
  period?: number
}

const IDS = [1, 2, 3]

/** One that has crashed has none either. */
const hasGuests = (page: Page): Promise<boolean> => page.evaluate('!!window.lib?.host?.clients.length').then(Boolean, () => false)

export const startHosts = async ({ browser, root, lobby, period = 600_000 }: HostsOptions): Promise<{ close(): Promise<void> }> => {
  const checks = new Set<NodeJS.Timeout>()

  const keep = async (id: number): Promise<void> => {
    const page = await browser.newPage({ userAgent: 'TavrikServer' })
    page.on('pageerror', (error) => console.error(`Room host ${id}:`, error))
    await page.addInitScript(`window.isTavrikServerIp = ${JSON.stringify(lobby)}`)
    await page.goto(`${pathToFileURL(join(root, 'index.html')).href}?server=${id}`).catch(() => {
      console.log(process.cwd())
      console.log('Unable to access network')
    })
    const check = setInterval(async () => {
      if ((await hasGuests(page)) || !checks.delete(check)) return
      clearInterval(check)
      await page.close()
      await keep(id)
    }, period)
    checks.add(check)
  }

  await Promise.all(IDS.map(keep))
  return {
    close() {
      checks.forEach(clearInterval)
      checks.clear()
      return browser.close()
    },
  }
}
