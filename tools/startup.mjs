// How long the page takes until the player can choose something: node tools/startup.mjs [runs]
// The game is built before, into `dist/` or $DIST; files come from this machine, and the first run only fills the caches.
import { createReadStream } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join } from 'node:path'
import { chromium } from 'playwright'
import { findChromium } from './chromium.mjs'

const LIMIT = 1000
const dist = process.env.DIST ?? 'dist'
const runs = Number(process.argv[2] ?? 5)

const types = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' }
const server = createServer(({ url }, response) => {
  const path = decodeURI(url.split('?')[0])
  response.setHeader('Content-Type', types[extname(path)] ?? 'application/octet-stream')
  response.setHeader('Cache-Control', 'max-age=3600')
  createReadStream(join(dist, path))
    .on('error', () => response.writeHead(404).end())
    .pipe(response)
})
await new Promise((resolve) => server.listen(0, 'localhost', resolve))

/** Notes when the splash or the first seats are on the page. */
const watch = () => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('#splash > div, #arena .player')) return
    observer.disconnect()
    requestAnimationFrame(() => setTimeout(() => (window.shownAfter = performance.now())))
  })
  observer.observe(document, { childList: true, subtree: true })
}

const browser = await chromium.launch({ executablePath: findChromium() })
const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
await page.addInitScript(watch)
const times = []
for (let run = 0; run <= runs; run++) {
  await page.goto(`http://localhost:${server.address().port}/index.html`)
  const time = await (await page.waitForFunction(() => window.shownAfter)).jsonValue()
  if (run) times.push(Math.round(time))
}
await browser.close()
server.close()

const slowest = Math.max(...times)
console.log(`${times.join(' ')} ms from opening the page to the first choice; ${LIMIT} are allowed`)
process.exitCode = slowest > LIMIT ? 1 : 0
