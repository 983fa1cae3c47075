// Simulates online games with a real relay, a host and guests: npm run rooms -- 20 --mode identity --seats 5
// Compares each guest's table with the host's at every turn. The same seed gives the same characters, but not always the same game, as
// messages can arrive in another order.
//
//   20               number of games (default: 10)
//   --seed 17        the first seed
//   --mode identity  the mode
//   --seats 5        number of seats
//   --guests 2       number of guests; AI players have the other seats
//   --pack standard  use only the characters of this pack (default: all that online rooms offer)
//   --set double_character=true
//                    an option of the room, without "connect_"; can be repeated
//   --server         use a dedicated host
//   --drop           disconnect a guest in the middle of each game, and let it reconnect
//   --lanes 2        number of games that run in parallel
import { resolve } from 'node:path'
import { setTimeout as sleep } from 'node:timers/promises'
import { pathToFileURL } from 'node:url'
import { parseArgs } from 'node:util'
import { build } from 'esbuild'
import { createBuild } from './build.mjs'
import { launchChromium } from './run/chromium.mjs'
import { loadServers } from './run/servers.mjs'
import { mapStack } from './build/sourcemap.mjs'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    seed: { type: 'string', default: '1' },
    mode: { type: 'string', default: 'identity' },
    seats: { type: 'string', default: '5' },
    guests: { type: 'string', default: '2' },
    pack: { type: 'string' },
    set: { type: 'string', multiple: true, default: [] },
    server: { type: 'boolean' },
    drop: { type: 'boolean' },
    lanes: { type: 'string', default: '2' },
  },
})
const { mode, pack } = values
const games = Number(positionals[0] ?? 10)
/** Maximum time to wait for a single step, such as a turn. */
const TIMEOUT_MS = 120_000
const MAX_TURNS = 1000
const dist = resolve(process.env.DIST ?? 'dist')

const problems = await createBuild({ dist, media: false })()
if (problems.length) {
  console.error(problems.join('\n'))
  process.exit(1)
}

const options = { player_number: values.seats, ban_weak: false, choose_timeout: '90' }
for (const pair of values.set) {
  const [name, value] = pair.split('=')
  options[name.replace(/^connect_/, '')] = value === 'true' || (value !== 'false' && value)
}
const settings = {
  mode: 'connect',
  connect_mode: mode,
  ...Object.fromEntries(Object.entries(options).map(([name, value]) => [`connect_${name}_mode_config_${mode}`, value])),
  background_music: 'music_off',
  volumn_audio: 0,
  show_splash: 'off',
}

const harness = (await build({ entryPoints: ['test/room.ts'], bundle: true, write: false })).outputFiles[0].text
const { startRelay } = await loadServers()
const browser = await launchChromium()
const warnings = new Map()
/** Milliseconds between one guest playing a card and another guest seeing the card. */
const latencies = []
let turns = 0
let errors = 0

/** Waits until an expression is true in the page. Ignores errors, because the page may be reloading. */
const waitUntil = async (page, expression) => {
  for (const end = Date.now() + TIMEOUT_MS; Date.now() < end; await sleep(50))
    if (await page.evaluate(expression).catch(() => false)) return
  throw new Error(`Timeout waiting for ${expression}`)
}

/** Runs in the page. Lists the current event and its ancestors, with their steps. */
const EVENT_STACK = `(() => {
  const names = []
  for (let { event } = _status; event?.name; event = event.parent) names.push(event.name + ':' + event.step)
  return names.join(' < ')
})()`

/** Runs in the page. Opens the first room, with the settings from the command line. */
const OPEN_ROOM = `(() => {
  const { config, connectCharacterPack: characters } = lib
  const pack = ${JSON.stringify(pack)}
  if (!lib.mode[config.connect_mode]?.connect) throw new Error('This mode has no online rooms')
  if (pack && ![...characters, ...lib.connectCardPack].includes(pack)) throw new Error('Online rooms do not offer this pack')
  if (characters.includes(pack)) config.connect_characters = characters.filter((other) => other !== pack)
  ui.rooms[0].click()
  ui.connectMenuContainer.querySelector('.menubutton.round').click()
})()`

const playRoom = async (seed, pages, reportProblem) => {
  const relay = await startRelay({ port: 0, host: '127.0.0.1', times: { key: TIMEOUT_MS } })
  const lobby = `127.0.0.1:${relay.port}`
  const openPlayerPage = async (name, place, query = '') => {
    const page = Object.assign(await browser.newPage(), { name })
    pages.push(page)
    page.on('pageerror', (error) => reportProblem(`${name}: ${error.stack}`))
    page.on('dialog', (dialog) => (reportProblem(`${name} shows an alert: ${dialog.message()}`), dialog.dismiss()))
    page.on('console', (line) => {
      const text = line.text()
      if (text.startsWith('invalid message') || (line.type() === 'error' && !/^Failed to load|^WebSocket/.test(text)))
        reportProblem(`${name}: ${text.slice(0, 1200)}`)
    })
    await page.exposeFunction('reportProblem', (text) => reportProblem(`${name}: ${text}`))
    await page.exposeFunction('reportWarning', (text) => void warnings.set(text, [...(warnings.get(text) ?? []), seed]))
    const playerSettings = JSON.stringify({ ...settings, connect_nickname: name, reconnect_info: [lobby] })
    // The last argument of `prepareRoom` hides the host's page, to test that hosting works in a hidden tab.
    await page.addInitScript(
      `${harness}; prepareRoom(${playerSettings}, ${seed * 10 + place}, ${!place}); window.isTavrikServerIp = '${lobby}'`,
    )
    await page.goto(pathToFileURL(`${dist}/index.html`).href + query, { waitUntil: 'commit' })
    await waitUntil(page, 'ui.rooms')
    return page
  }
  try {
    const [host, ...others] = await Promise.all([
      openPlayerPage('host', 0, values.server ? '?server=1' : ''),
      ...Array.from({ length: Number(values.guests) }, (_, i) => openPlayerPage(`guest ${i + 1}`, i + 1)),
    ])
    const owner = values.server ? others[0] : host
    if (values.server) await waitUntil(owner, 'ui.rooms[0].serving')
    await owner.evaluate(OPEN_ROOM)
    await waitUntil(owner, '_status.waitingForPlayer')
    const guests = others.slice(0, (await host.evaluate('lib.configOL.number')) - (values.server ? 0 : 1))
    for (const guest of guests.filter((page) => page !== owner)) {
      await waitUntil(guest, '!ui.rooms[0].roomempty')
      await guest.evaluate('ui.rooms[0].click()')
      await waitUntil(guest, '_status.waitingForPlayer')
    }
    // Prevent a dedicated host from reloading its page as soon as the game is over.
    await host.evaluate('_status.auto = true; game.reload = () => {}')
    await owner.evaluate('ui.connectStartButton.click()')

    let turn = 0
    let disconnectTurn = values.drop ? 1 + (seed % 6) : Infinity
    while (!(await host.evaluate('_status.over'))) {
      await waitUntil(host, `_status.over || game.phaseNumber > ${turn}`)
      turn = await host.evaluate('game.phaseNumber')
      if (turn > MAX_TURNS) throw new Error(`No end after ${MAX_TURNS} turns`)
      if (turn < disconnectTurn) continue
      disconnectTurn = Infinity
      // Pause the game, so that it does not end before the guest has reconnected.
      await host.evaluate('_status.paused2 = true')
      await guests[0].evaluate('window.gone = !_status.over; game.ws.close()')
      await waitUntil(guests[0], '!window.gone && game.me')
      await host.evaluate('_status.paused2 = false; game.loop()')
    }
    turns += turn
    for (const guest of guests) await waitUntil(guest, '_status.over')
    const [{ played }, ...watchers] = await Promise.all(guests.map((guest) => guest.evaluate('cardTimes')))
    for (const { shown } of watchers) for (const card in played) if (shown[card] >= played[card]) latencies.push(shown[card] - played[card])
  } catch (error) {
    const eventStacks = await Promise.all(pages.map(async (page) => `\n  ${page.name}: ${await page.evaluate(EVENT_STACK).catch(String)}`))
    reportProblem(error.message + eventStacks.join(''))
  } finally {
    await Promise.all(pages.map((page) => page.close()))
    relay.close()
  }
}

const seeds = Array.from({ length: games }, (_, i) => Number(values.seed) + i).values()
const playRooms = async () => {
  for (const seed of seeds) {
    const roomErrors = new Set()
    await playRoom(seed, [], (text) => void roomErrors.add(text))
    if (!roomErrors.size) continue
    errors++
    console.error(`Seed ${seed}: ${mapStack([...roomErrors].slice(0, 6).join('\n'), dist)}\n`)
  }
}
await Promise.all(Array.from({ length: Number(values.lanes) }, playRooms))
await browser.close()

for (const [text, seeds] of warnings) console.log(`${text} (seeds ${[...new Set(seeds)].join(', ')})`)
const median = latencies.sort((a, b) => a - b)[latencies.length >> 1]
console.log(`${Math.round(turns / games)} turns per game${latencies.length ? `, median latency between guests: ${median} ms` : ''}`)
console.log(`${games} games, ${errors} errors`)
process.exitCode = errors ? 1 : 0
