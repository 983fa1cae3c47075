// Measures the time from opening the page to the player's first choice: node tools/startup.mjs 5 --all
// Build the game first. "5" is the number of measured runs. The fastest run counts, because other programs disturb the measurement.
// --pack, --play, --config and --set work as in `npm run games`. With --config show_splash=always, the first choice is the mode.
import { createReadStream, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join } from 'node:path'
import { parseArgs } from 'node:util'
import { launchChromium } from './run/chromium.mjs'
import { createSetupScript } from './screenshot.mjs'
import { readSetup, SETUP_FLAGS } from './run/flags.mjs'

const MAX_TIME_MS = 1000
const dist = process.env.DIST ?? 'dist'
const { values, positionals } = parseArgs({ allowPositionals: true, options: SETUP_FLAGS })
const runs = Number(positionals[0] ?? 5)

const CONTENT_TYPES = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' }
const fileSizes = []
const server = createServer(({ url }, response) => {
  const path = join(dist, decodeURIComponent(url.split('?')[0]))
  response.setHeader('Content-Type', CONTENT_TYPES[extname(path)] ?? 'application/octet-stream')
  response.setHeader('Cache-Control', 'max-age=3600')
  fileSizes.push(statSync(path, { throwIfNoEntry: false })?.size ?? 0)
  createReadStream(path)
    .on('error', () => response.writeHead(404).end())
    .pipe(response)
})
await new Promise((resolve) => server.listen(0, 'localhost', resolve))

/** Runs in the page. Measures the time until the player has the first choice, in the game or on the start screen. */
const recordFirstChoice = () => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('#splash > div, #arena .dialog .button')) return
    observer.disconnect()
    requestAnimationFrame(() => setTimeout(() => (window.shownAfter = performance.now())))
  })
  observer.observe(document, { childList: true, subtree: true })
}

const browser = await launchChromium()
const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
await page.addInitScript(recordFirstChoice)
await page.addInitScript(await createSetupScript(readSetup(values).setup))
const debug = await page.context().newCDPSession(page)
await debug.send('Performance.enable', { timeDomain: 'threadTicks' })
const getCpuTime = async () => 1000 * (await debug.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value

const times = []
const cpuTimes = []
for (let run = 0; run <= runs; run++) {
  await page.goto(`http://localhost:${server.address().port}/index.html`)
  const time = await (await page.waitForFunction(() => window.shownAfter)).jsonValue()
  if (run) {
    cpuTimes.push(Math.round(await getCpuTime()))
    times.push(Math.round(time))
  } else console.log(`Loaded ${fileSizes.length} files with ${(fileSizes.reduce((sum, size) => sum + size) / 1e6).toFixed(1)} MB`)
}
await browser.close()
server.close()

console.log(`Time to the first choice: ${times.join(' ')} ms (limit: ${MAX_TIME_MS} ms)`)
console.log(`CPU time of the page: ${cpuTimes.join(' ')} ms`)
process.exitCode = Math.min(...times) > MAX_TIME_MS ? 1 : 0
