// Whole games in any browser, without a driver for it. Build first; every browser must print the same fingerprint.
//   node tools/browsers.mjs -- firefox-esr --headless --profile $(mktemp -d)
//   node tools/browsers.mjs --mode chess --games 5 -- xvfb-run -a /usr/lib/x86_64-linux-gnu/webkit2gtk-4.1/MiniBrowser
// Debian has these in `firefox-esr`, and in `webkit2gtk-driver` and `xvfb`. Without a command it waits until somebody opens one of the
// addresses that it prints, also on a phone.
import { spawn } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { preview } from 'vite'
import { simulationScript, readPlans } from './run/simulation.mjs'

const {
  values: { mode, games },
  positionals: [command, ...args],
} = parseArgs({
  allowPositionals: true,
  options: { mode: { type: 'string', default: 'identity' }, games: { type: 'string', default: '3' } },
})
const outDir = process.env.DIST ?? 'dist'

/** Runs in the page. */
const play = async (games) => {
  const tell = (news) => fetch('/news', { method: 'POST', body: JSON.stringify(news) })
  const playSeed = await window.ready
  for (let seed = 1; seed <= games; seed++) await tell(await playSeed(seed))
  // The page is zoomed: a pointer must find a node where the game says that it lies.
  document.documentElement.style.display = ''
  const { ui, get } = window
  const node = ui.create.div(ui.window, { position: 'absolute', inset: '60px auto auto 60px', width: '9px', height: '9px', zoom: 0.5 })
  const { left, top, width, height } = get.area(node)
  const isThere = document.elementFromPoint(left + width / 2, top + height / 2) === node
  await tell({ last: true, faults: isThere ? [] : [`A node does not lie at ${left}, ${top}`] })
}

const { script } = await readPlans([`mode/${mode}`])
const wishes = {
  mode,
  named: [],
  setup: { mode },
  base: { settings: { volumn_audio: 0, new_tutorial: true, ui_zoom: 'ebig' } },
  order: { featured: [], own: [], counted: [], lent: [] },
}
const opening = `<body><script>${simulationScript(script, wishes)}\n;(${play})(${games})</script>`

let errors = 0
let total = 0
const hear = ({ last, faults, course, time, fingerprint }) => {
  for (const fault of faults) console.error(fault)
  errors += faults.length
  if (!last) {
    total += fingerprint ?? 0
    return console.log(`${course?.turns} turns in ${Math.round(time)} ms`)
  }
  console.log(`${games} games, ${errors} errors, fingerprint ${total.toString(36)}`)
  process.exit(errors ? 1 : 0)
}

const bench = {
  name: 'bench',
  configurePreviewServer: ({ middlewares }) =>
    void middlewares.use(async (request, response, next) => {
      if (request.url === '/') return response.end(readFileSync(`${outDir}/index.html`, 'utf8').replace('<body>', () => opening))
      if (request.url !== '/news') return next()
      response.end()
      hear(JSON.parse((await request.toArray()).join('')))
    }),
}
const server = await preview({ configFile: false, plugins: [bench], build: { outDir }, preview: { host: !command } })
if (command) {
  const browser = spawn(command, [...args, server.resolvedUrls.local[0]], { stdio: 'ignore', detached: true })
  // It may have started others.
  process.on('exit', () => browser.pid && process.kill(-browser.pid))
  process.on('SIGINT', () => process.exit(1))
} else server.printUrls()
