import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, type Page, chromium } from 'playwright'
import { expect, onTestFinished, test, vi } from 'vitest'
import { startHosts } from '../../src/server/hosts.ts'
import { findChromium } from '../../tools/run/chromium.mjs'

test('the server replaces dedicated hosts that crash or hang', async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  const root = mkdtempSync(join(tmpdir(), 'velkar-hosts-'))
  writeFileSync(join(root, 'index.html'), '')
  const browsers: Browser[] = []
  const launch = async (): Promise<Browser> => {
    browsers.push(await chromium.launch({ executablePath: findChromium() }))
    return browsers.at(-1)!
  }
  const hosts = await startHosts({ launch, root, lobby: '', times: { refresh: 4000, healthCheck: 1000, cooldown: 10 } })
  onTestFinished(async () => {
    await hosts.close()
    rmSync(root, { recursive: true })
  })
  const listPages = (): Page[] =>
    browsers
      .at(-1)!
      .contexts()
      .flatMap((context) => context.pages())
  const waitForPages = (): Promise<void> =>
    expect.poll(() => listPages().filter((page) => page.url().includes('?server=')).length, { timeout: 20_000 }).toBe(3)

  await waitForPages()
  const [busy, crashing, hanging] = listPages()
  await busy.evaluate('window.lib = { host: { clients: [1] } }')
  crashing.goto('chrome://crash').catch(() => {})
  hanging.evaluate('for (;;);').catch(() => {})
  await expect.poll(() => [crashing, hanging].every((page) => page.isClosed()), { timeout: 20_000 }).toBe(true)
  await waitForPages()
  await new Promise((resolve) => setTimeout(resolve, 5000))
  expect(busy.isClosed()).toBe(false)

  await browsers[0].close()
  await expect.poll(() => browsers.length, { timeout: 20_000 }).toBe(2)
  await waitForPages()
})
