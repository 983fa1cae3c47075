// Takes a screenshot of the game: npm run screenshot -- out.png --mode versus
// Build the game first. --mode, --pack, --all, --play, --seats, --set, --config and --save work as in `npm run games`.
//
//   --character caocao       character of the local player
//   --auto                   start auto-play
//   --wait 3                 seconds until the screenshot (default: 2)
//   --size 844x390           size of the page (default: 1280x720)
//   --run 'game.me.draw(2)'  run this code before the screenshot
//
// Your own scripts can import `openGame`: `const { page, close } = await openGame({ mode: 'boss', saved: { current: 'boss_dongzhuo' } })`.
// The shared objects (lib, game, ui, get, ai, _status) are global variables in this page.
import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { parseArgs } from 'node:util'
import { bundleCode } from './run/simulation.mjs'
import { launchChromium } from './run/chromium.mjs'
import { readSetup, SETUP_FLAGS } from './run/flags.mjs'
import { mapStack } from './build/sourcemap.mjs'

/** Returns a script that applies a setup (test/setup.ts) to a page, and skips the tutorial and the changelog. */
export const createSetupScript = (setup) =>
  bundleCode(`
    import { exposeSharedObjects } from './harness.ts'
    import { setUp } from './setup.ts'
    setUp({ settings: { new_tutorial: true } }, ${JSON.stringify(setup)})
    exposeSharedObjects(() => (lib.config.version = lib.version))`)

/** Opens the game with a setup, and waits for its first event. Errors in the page are printed. */
export const openGame = async (setup = {}, device = {}) => {
  const dist = resolve(process.env.DIST ?? 'dist')
  const browser = await launchChromium()
  const page = await browser.newPage(device)
  page.on('pageerror', ({ stack }) => console.error(mapStack(stack, dist)))
  page.on('console', (message) => message.type() === 'error' && console.error(message.text(), message.location().url))
  await page.addInitScript(await createSetupScript(setup))
  await page.goto(pathToFileURL(`${dist}/index.html`).href)
  await page.waitForFunction('window._status?.event.name')
  return { page, close: () => browser.close() }
}

if (process.argv[1] === import.meta.filename) {
  const createTextOption = (value) => ({ type: 'string', default: value })
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      ...SETUP_FLAGS,
      auto: { type: 'boolean' },
      wait: createTextOption('2'),
      size: createTextOption('1280x720'),
      run: createTextOption(''),
    },
  })
  const { setup } = readSetup(values)
  if (values.character.length) setup.settings.continue_name = values.character
  const [width, height] = values.size.split('x').map(Number)
  const { page, close } = await openGame(setup, { viewport: { width, height } })
  if (values.auto) await page.evaluate('ui.click.auto("forced")')
  await page.waitForTimeout(1000 * Number(values.wait))
  if (values.run) await page.evaluate(`{ ${values.run} }; new Promise((resolve) => setTimeout(resolve, 1000))`)
  await page.screenshot({ path: positionals[0] ?? 'look.png' })
  await close()
}
