/** Opens the built game as a player does: from a server, in a browser with storage. */
import { mkdtemp, readFile, rm } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { extname, join } from 'node:path'
import { type BrowserContextOptions, type Page, chromium } from 'playwright'
import { afterAll, onTestFinished } from 'vitest'
import { createLocalFiles } from '../../src/shell/desktop/files.ts'
import { findChromium } from '../../tools/run/chromium.mjs'

const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
}

/** Starts a web server for the built game. Files in the folder `installed` replace those of the build. */
const startServer = async (installed?: string): Promise<{ address: string; close(): void }> => {
  const folders = [installed, process.env.DIST ?? 'dist'].filter((folder) => folder !== undefined)
  const server = createServer(async ({ url = '' }, response) => {
    const path = decodeURIComponent(url.split('?')[0]).replace(/\/$/, '/index.html')
    response.setHeader('Content-Type', CONTENT_TYPES[extname(path)] ?? 'application/octet-stream')
    for (const folder of folders) {
      const data = await readFile(join(folder, path)).catch(() => undefined)
      if (data) return response.end(data)
    }
    response.writeHead(404).end()
  })
  await new Promise<void>((resolve) => server.listen(0, 'localhost', resolve))
  return { address: `http://localhost:${(server.address() as AddressInfo).port}/index.html`, close: () => server.close() }
}

/** Stores the shared objects in `window.shared` before the first pack loads. */
const exposeSharedObjects = (): void => {
  let published: any
  Object.defineProperty(window, 'game', {
    configurable: true,
    get: () => published,
    set: (value) => {
      published = value
      value.import('test', (lib: unknown, game: unknown, ui: unknown, get: unknown, _ai: unknown, _status: unknown) => {
        Object.assign(window, { shared: { lib, game, ui, get, _status } })
        return {}
      })
    },
  })
}

type SharedObjects = { lib: Lib; game: Game; ui: Ui; get: Get; _status: Status }
declare global {
  interface Window {
    shared: SharedObjects
  }
}

const browser = await chromium.launch({ executablePath: findChromium() })
afterAll(() => browser.close())

export interface OpenedGame {
  page: Page
  /** Errors in the page so far. */
  problems: string[]
  /** The texts of all browser dialogs so far. The tests accept each dialog. */
  dialogs: string[]
  /** Runs a function in the page, with the shared objects as its first argument. */
  run<Result, Argument>(work: (shared: SharedObjects, argument: Argument) => Result, argument?: Argument): Promise<Awaited<Result>>
  /** Waits until the first event of a game runs. */
  waitForGame(): Promise<void>
  /** Reloads the page, by default with `game.reload()`, and waits until a game has started again. */
  restart(leave?: () => unknown): Promise<void>
}

interface OpenGameOptions {
  /** Called before the first page opens, for example to add scripts that run before the game's own. */
  prepare?(page: Page): unknown
  /** Called once after the first page has opened, for example to install the game. */
  afterOpen?(page: Page): unknown
  installed?: string
  device?: BrowserContextOptions
}

export const openGame = async ({ prepare, afterOpen, installed, device }: OpenGameOptions = {}): Promise<OpenedGame> => {
  const server = await startServer(installed)
  const context = await browser.newContext(device)
  onTestFinished(async () => {
    await context.close()
    server.close()
  })
  // Allow a minute for each action, because the machine may be busy.
  context.setDefaultTimeout(60_000)
  const page = await context.newPage()
  const problems: string[] = []
  const dialogs: string[] = []
  page.on('pageerror', (error) => problems.push(error.stack ?? error.message))
  page.on('dialog', (dialog) => {
    dialogs.push(dialog.message())
    void dialog.accept()
  })
  await page.addInitScript(exposeSharedObjects)
  await prepare?.(page)
  const waitForGame = async (): Promise<void> => void (await page.waitForFunction(() => window.shared?._status.event?.name))
  const run: OpenedGame['run'] = (work, argument) => page.evaluate(`(${work})(window.shared, ${JSON.stringify(argument)})`) as never
  await page.goto(server.address, { waitUntil: 'commit' })
  await afterOpen?.(page)
  await waitForGame()
  return {
    page,
    problems,
    dialogs,
    run,
    waitForGame,
    restart: async (leave = () => run(({ game }) => game.reload())) => {
      await Promise.all([page.waitForEvent('framenavigated'), leave()])
      await waitForGame()
    },
  }
}

/** Makes all new pages start a fast game for two with these settings. */
export const setTable = (page: Page, settings: Record<string, unknown> = {}): Promise<unknown> =>
  page.addInitScript(
    (settings) => {
      let config: Window['config']
      const applySettings = (value: NonNullable<typeof config>): void => {
        config = Object.assign(value, settings)
        Object.assign(value.mode_config.identity, { player_number: '2' })
      }
      Object.defineProperty(window, 'config', { configurable: true, get: () => config, set: applySettings })
    },
    { show_splash: 'off', game_speed: 'vvfast', new_tutorial: true, version: '0.1', ...settings },
  )

export const openTable = (settings?: Record<string, unknown>, device?: BrowserContextOptions): Promise<OpenedGame> =>
  openGame({ device, prepare: (page) => setTable(page, settings) })

/** Opens the game in a mock desktop app, whose files are in a temporary folder. */
export const openOnDesktop = async (): Promise<OpenedGame & { folder: string }> => {
  const folder = await mkdtemp(join(tmpdir(), 'velkar-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  const files = createLocalFiles(folder)
  const connectFiles = async (page: Page): Promise<void> => {
    await page.exposeFunction('callFiles', async (name: keyof typeof files, path: string, data?: any) => {
      const result = await (files[name] as (...args: unknown[]) => Promise<unknown>)(
        path,
        Array.isArray(data) ? Uint8Array.from(data) : data,
      )
      return result instanceof Uint8Array ? [...result] : result
    })
    await page.addInitScript(() => {
      const callFileFunction = (name: string) => async (path: string, data?: unknown) => {
        const result = await (window as any).callFiles(name, path, data instanceof Uint8Array ? [...data] : data)
        return name === 'read' ? Uint8Array.from(result) : result
      }
      const names = ['read', 'write', 'move', 'remove', 'list', 'makeFolder', 'download']
      window.shell = { folder: '/home/user/app', files: Object.fromEntries(names.map((name) => [name, callFileFunction(name)])) as never }
    })
  }
  return Object.assign(await openGame({ installed: folder, prepare: connectFiles }), { folder })
}
