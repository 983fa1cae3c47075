import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, type Page, chromium } from 'playwright'
import { expect, onTestFinished, test, vi } from 'vitest'
import { startHosts } from '../../src/server/hosts.ts'
import { findChromium } from '../../tools/run/chromium.mjs'

test('a page that crashes or hangs is replaced, one with guests stays, and a browser that ends is started again', async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  const root = mkdtempSync(join(tmpdir(), 'velkar-hosts-'))
  writeFileSync(join(root, 'index.html'), '')
  const browsers: Browser[] = []
  const launch = async (): Promise<Browser> => {
    browsers.push(await chromium.launch({ executablePath: findChromium() }))
    return browsers.at(-1)!
  }
  const hosts = await startHosts({ launch, root, lobby: '', times: { period: 4000, patience: 1000, rest: 10 } })
  onTestFinished(async () => {
    await hosts.close()
    rmSync(root, { recursive: true })
  })
  const pages = (): Page[] =>
    browsers
      .at(-1)!
      .contexts()
      .flatMap((context) => context.pages())
  const stand = (): Promise<void> =>
    expect.poll(() => pages().filter((page) => page.url().includes('?server=')).length, { timeout: 20_000 }).toBe(3)

  await stand()
  const [busy, crashing, hanging] = pages()
  await busy.evaluate('window.lib = { host: { clients: [1] } }')
  crashing.goto('chrome://crash').catch(() => {})
  hanging.evaluate('for (;;);').catch(() => {})
  await expect.poll(() => [crashing, hanging].every((page) => page.isClosed()), { timeout: 20_000 }).toBe(true)
  await stand()
  await new Promise((resolve) => setTimeout(resolve, 5000))
  expect(busy.isClosed()).toBe(false)

  await browsers[0].close()
  await expect.poll(() => browsers.length, { timeout: 20_000 }).toBe(2)
  await stand()
})
