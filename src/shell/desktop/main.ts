/** The desktop app: shows the game in its own window. Must be in the game's folder. Passes its arguments to Chromium. */
import { on } from 'node:events'
import { accessSync, constants, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { Staging } from '../staging.ts'
import { Chromium } from './chromium.ts'
import { createLocalFiles } from './files.ts'
import { createGuestServer } from './websocket.ts'
import { handleCall, createFileServices, type Services } from './services.ts'

const appFolder = import.meta.dirname
/** The page that the window shows first, so that the shell can be set up before the game loads. */
const BLANK_PAGE = 'data:text/html,<title>Velkar</title><body bgcolor=1d1712>'

const profileFolder = join(appFolder, '.profile')
try {
  // With a new profile, Chromium would offer to translate the game.
  if (mkdirSync(join(profileFolder, 'Default'), { recursive: true }))
    writeFileSync(join(profileFolder, 'Default/Preferences'), JSON.stringify({ translate: { enabled: false } }))
  accessSync(profileFolder, constants.W_OK)
} catch {
  console.error(`The game cannot save to its folder ${appFolder}. Move it to a folder of your own.`)
  process.exit(1)
}

const files = createLocalFiles(appFolder)
for (const name of ['install', 'update']) await new Staging(files, name).finish().catch(console.error)

const browser = new Chromium([
  `--app=${BLANK_PAGE}`,
  '--window-size=960,660',
  `--user-data-dir=${profileFolder}`,
  '--autoplay-policy=no-user-gesture-required',
  // Keeps a room running while the host's window is hidden.
  '--disable-background-timer-throttling',
  ...process.argv.slice(2),
])
browser.on('exit', (error?: Error) => {
  if (error) console.error(`${error.message}\nInstall Chromium, or set CHROMIUM to its path.`)
  process.exit(error ? 1 : 0)
})

const findWindow = async (): Promise<string | void> => {
  const targets = on(browser, 'Target.targetCreated')
  void browser.send('Target.setDiscoverTargets', { discover: true })
  for await (const [{ targetInfo }] of targets) if (targetInfo.type === 'page') return targetInfo.targetId
}

const targetId = await findWindow()
const { sessionId } = await browser.send('Target.attachToTarget', { targetId, flatten: true })
const send = (method: string, params?: object): Promise<any> => browser.send(method, params, sessionId)

// A second start of the app opens another blank window in this browser. Close it, and bring the game to the front.
browser.on('Target.targetInfoChanged', ({ targetInfo: { targetId: other, type, url } }) => {
  if (other === targetId || type !== 'page' || !url.startsWith('data:')) return
  browser.send('Target.closeTarget', { targetId: other }).catch(() => {})
  void send('Page.bringToFront')
})

const toggleTools = async (): Promise<void> => {
  const { targetInfos } = await browser.send('Target.getTargets')
  const tools = targetInfos.find(({ url }: { url: string }) => url.startsWith('devtools:'))
  await browser.send(tools ? 'Target.closeTarget' : 'Target.openDevTools', { targetId: tools?.targetId ?? targetId })
}

const guestServer = createGuestServer()
const services: Services = {
  ...createFileServices(files),
  ...guestServer.services,
  debug: toggleTools,
  exit: () => browser.send('Browser.close'),
}

/** The id of the game's own page. Only this page may use the services, not frames or other sites. */
let gamePage: number | undefined
browser.on('Runtime.executionContextCreated', ({ context: { id, origin, auxData } }) => {
  if (auxData.frameId !== targetId || !auxData.isDefault) return
  guestServer.close()
  gamePage = origin === 'file://' ? id : undefined
})
browser.on('Runtime.bindingCalled', ({ payload, executionContextId }) => {
  if (executionContextId !== gamePage) return
  const functionDeclaration = '(message) => window.shellMessage(message)'
  handleCall(services, payload, (value) => {
    // Ignore errors: the call fails if the page has been left, and then nobody needs the reply.
    send('Runtime.callFunctionOn', { functionDeclaration, arguments: [{ value }], executionContextId }).catch(() => {})
  }).catch(console.error)
})

const shellScript = readFileSync(join(appFolder, 'app/desktop.js'), 'utf8')
await send('Page.enable')
await send('Runtime.enable')
await send('Runtime.addBinding', { name: 'shellCall' })
await send('Page.addScriptToEvaluateOnNewDocument', { source: `{ const shellFolder = ${JSON.stringify(appFolder)};\n${shellScript}\n}` })
const page = existsSync(join(appFolder, 'game/game.js')) ? 'index.html' : 'start.html'
await send('Page.navigate', { url: pathToFileURL(join(appFolder, page)).href })
// Removes the blank page from the history.
browser.on('Page.loadEventFired', () => void send('Page.resetNavigationHistory').catch(() => {}))
