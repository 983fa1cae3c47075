/** A mock phone app around the real `shell.js`, and a server that publishes versions of the game. */
import { appendFileSync, cpSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright'
import { onTestFinished } from 'vitest'
import { createLocalFiles } from '../../src/shell/desktop/files.ts'
import { handleCall, createFileServices, type Services } from '../../src/shell/desktop/services.ts'
import { writeChecksums, writeUpdate } from '../../tools/build/manifests.mjs'
import { type OpenedGame, openGame, setTable } from './browser.ts'

export const createTemporaryFolder = (): string => {
  const folder = mkdtempSync(join(tmpdir(), 'velkar-'))
  onTestFinished(() => rmSync(folder, { recursive: true, maxRetries: 5 }))
  return folder
}

export const copyGame = (to: string): string => {
  cpSync(process.env.DIST!, to, { recursive: true, filter: (path) => !path.endsWith('.map') })
  return to
}

export interface UpdateServer {
  /** The folder that the server publishes. Its subfolder `tavrik/master` is a copy of the build. */
  root: string
  master: string
  address: string
  /** The server cuts off a file halfway if its path ends with this text. */
  cut?: string
  /** Publishes a version with changes in these files. */
  release(record: { version: string; update: string; changeLog?: string[]; files: string[] }): void
}

export const startUpdateServer = async (): Promise<UpdateServer> => {
  const root = createTemporaryFolder()
  const master = copyGame(join(root, 'tavrik/master'))
  const server = createServer(({ url = '' }, response) => {
    const path = decodeURIComponent(url.split('?')[0])
    try {
      const data = readFileSync(join(root, path))
      response.writeHead(200, { 'Content-Length': data.length, 'Access-Control-Allow-Origin': '*' })
      if (source.cut && path.endsWith(source.cut)) response.write(data.subarray(0, data.length / 2), () => response.destroy())
      else response.end(data)
    } catch {
      response.writeHead(404).end()
    }
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => void server.close())
  const source: UpdateServer = {
    root,
    master,
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/tavrik/`,
    release(record) {
      for (const file of record.files) appendFileSync(join(master, file), `\n/* ${record.version} */`)
      writeUpdate(master, record)
      writeChecksums(master)
    },
  }
  return source
}

export interface Phone extends OpenedGame {
  /** The folder of the installed game. */
  folder: string
  /** Calls of the app's functions `confirm` and `open`, with their arguments. `confirm` selects the first button. */
  calls: unknown[][]
}

/** Opens the mock app. The game is already installed in it, unless the test passes a function that installs it. */
export const openPhone = async ({ address }: UpdateServer, install?: (page: Page, folder: string) => unknown): Promise<Phone> => {
  const app = createTemporaryFolder()
  const folder = join(app, 'data')
  cpSync(join(process.env.DIST!, 'start.html'), join(app, 'index.html'))
  if (!install) copyGame(folder)
  const calls: unknown[][] = []
  const createCallRecorder = (name: string) => (args: unknown[]) => (calls.push([name, ...args]), 0)
  const connectApp = async (page: Page): Promise<void> => {
    const services: Services = {
      ...createFileServices(createLocalFiles(app)),
      ...Object.fromEntries(['confirm', 'open'].map((name) => [name, createCallRecorder(name)])),
      folders: () => ({ external: '/data/' }),
      hideStatusBar() {},
    }
    await page.exposeFunction('callApp', (text: string) =>
      handleCall(services, text, (message) => void page.evaluate((message) => window.shellMessage!(message), message).catch(() => {})),
    )
    await page.addInitScript(`window.shellHost = { postMessage: (text) => callApp(text) }`)
    if (!install) await page.addInitScript(`localStorage.tavrik_inited = '/data/'`)
    await setTable(page, { updateURL: address, asset_version: '无' })
  }
  const device = { userAgent: 'Mozilla/5.0 (Linux; Android 14) Chrome/140' }
  return {
    ...(await openGame({ installed: app, device, prepare: connectApp, afterOpen: (page) => install?.(page, folder) })),
    folder,
    calls,
  }
}

export const openMenu = async ({ page, run }: OpenedGame, tab: string, entry: string): Promise<void> => {
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  await run(({ ui }) => ui.menuContainer!.classList.contains('hidden') && ui.click.config())
  await page.locator('.menu > .tabs').getByText(tab).click()
  await page.locator('.page > .left').getByText(entry, { exact: true }).click()
}
