// How long the page takes until the player can choose something: node tools/startup.mjs [runs] [--all]
// It takes --pack, --play and --config as `npm run games` does; with --config show_splash=always the first choice is that of a mode.
// The game is built before, into `dist/` or $DIST. Files come from this machine, and the first run only fills the caches. The calmest of the
// others counts: other programs disturb.
import { createReadStream, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join } from 'node:path'
import { parseArgs } from 'node:util'
import { chromium } from 'playwright'
import { findChromium } from './run/chromium.mjs'
import { setUpScript } from './screenshot.mjs'
import { readSetup, SETUP_FLAGS } from './run/flags.mjs'

const LIMIT = 1000
const dist = process.env.DIST ?? 'dist'
const { values, positionals } = parseArgs({ allowPositionals: true, options: SETUP_FLAGS })
const runs = Number(positionals[0] ?? 5)

const types = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' }
const sizes = []
const server = createServer(({ url }, response) => {
  const path = join(dist, decodeURIComponent(url.split('?')[0]))
  response.setHeader('Content-Type', types[extname(path)] ?? 'application/octet-stream')
  response.setHeader('Cache-Control', 'max-age=3600')
  sizes.push(statSync(path, { throwIfNoEntry: false })?.size ?? 0)
  createReadStream(path)
    .on('error', () => response.writeHead(404).end())
    .pipe(response)
})
await new Promise((resolve) => server.listen(0, 'localhost', resolve))

/** Notes when the splash or the first question is on the page. */
const watch = () => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('#splash > div, #arena .dialog .button')) return
    observer.disconnect()
    requestAnimationFrame(() => setTimeout(() => (window.shownAfter = performance.now())))
  })
  observer.observe(document, { childList: true, subtree: true })
}

const browser = await chromium.launch({ executablePath: findChromium() })
const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
await page.addInitScript(watch)
await page.addInitScript(await setUpScript(readSetup(values).setup))
const debug = await page.context().newCDPSession(page)
await debug.send('Performance.enable', { timeDomain: 'threadTicks' })
/** Milliseconds that the page itself was busy. */
const ownTime = async () => 1000 * (await debug.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value

const times = []
const own = []
for (let run = 0; run <= runs; run++) {
  await page.goto(`http://localhost:${server.address().port}/index.html`)
  const time = await (await page.waitForFunction(() => window.shownAfter)).jsonValue()
  if (run) {
    own.push(Math.round(await ownTime()))
    times.push(Math.round(time))
  } else console.log(`${sizes.length} files with ${(sizes.reduce((sum, size) => sum + size) / 1e6).toFixed(1)} MB until then`)
}
await browser.close()
server.close()

console.log(`${times.join(' ')} ms from opening the page to the first choice; ${LIMIT} are allowed`)
console.log(`${own.join(' ')} ms of these it was busy itself`)
process.exitCode = Math.min(...times) > LIMIT ? 1 : 0
