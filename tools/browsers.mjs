// Simulates games in any browser. Build the game first. The printed fingerprint must be the same in all browsers.
//   node tools/browsers.mjs -- firefox-esr --headless --profile $(mktemp -d)
//   node tools/browsers.mjs --mode chess --games 5 -- xvfb-run -a /usr/lib/x86_64-linux-gnu/webkit2gtk-4.1/MiniBrowser
// On Debian, these browsers are in the packages `firefox-esr`, and `webkit2gtk-driver` with `xvfb`.
// Without a command, it prints URLs and waits until you open one of them, for example on a phone.
import { spawn } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { preview } from 'vite'
import { createSimulationScript, readPlans } from './run/simulation.mjs'

const {
  values: { mode, games },
  positionals: [command, ...args],
} = parseArgs({
  allowPositionals: true,
  options: { mode: { type: 'string', default: 'identity' }, games: { type: 'string', default: '3' } },
})
const outDir = process.env.DIST ?? 'dist'

/** Simulates games in the page, and sends their results to this tool. */
const playInPage = async (games) => {
  const sendResult = (result) => fetch('/results', { method: 'POST', body: JSON.stringify(result) })
  const playSeed = await window.ready
  for (let seed = 1; seed <= games; seed++) await sendResult(await playSeed(seed))
  // Test that `get.area` returns the correct position of a zoomed node on a zoomed page.
  document.documentElement.style.display = ''
  const { ui, get } = window
  const node = ui.create.div(ui.window, { position: 'absolute', inset: '60px auto auto 60px', width: '9px', height: '9px', zoom: 0.5 })
  const { left, top, width, height } = get.area(node)
  const isFound = document.elementFromPoint(left + width / 2, top + height / 2) === node
  await sendResult({ last: true, faults: isFound ? [] : [`get.area returned ${left}, ${top}, but the node is not there`] })
}

const { script } = await readPlans([`mode/${mode}`])
const config = {
  mode,
  named: [],
  setup: { mode },
  base: { settings: { volumn_audio: 0, new_tutorial: true, ui_zoom: 'ebig' } },
  order: { featured: [], own: [], counted: [], lent: [] },
}
const body = `<body><script>${createSimulationScript(script, config)}\n;(${playInPage})(${games})</script>`

let errors = 0
let total = 0
const printResult = ({ last, faults, stats, time, fingerprint }) => {
  for (const fault of faults) console.error(fault)
  errors += faults.length
  if (!last) {
    total += fingerprint ?? 0
    return console.log(`${stats?.turns} turns in ${Math.round(time)} ms`)
  }
  console.log(`${games} games, ${errors} errors, fingerprint ${total.toString(36)}`)
  process.exit(errors ? 1 : 0)
}

const simulation = {
  name: 'simulation',
  configurePreviewServer: ({ middlewares }) =>
    void middlewares.use(async (request, response, next) => {
      if (request.url === '/') return response.end(readFileSync(`${outDir}/index.html`, 'utf8').replace('<body>', () => body))
      if (request.url !== '/results') return next()
      response.end()
      printResult(JSON.parse((await request.toArray()).join('')))
    }),
}
const server = await preview({ configFile: false, plugins: [simulation], build: { outDir }, preview: { host: !command } })
if (command) {
  const browser = spawn(command, [...args, server.resolvedUrls.local[0]], { stdio: 'ignore', detached: true })
  // Stop the whole process group, because the command may have started other processes.
  process.on('exit', () => browser.pid && process.kill(-browser.pid))
  process.on('SIGINT', () => process.exit(1))
} else server.printUrls()
