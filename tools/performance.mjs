// Measures delays that a player would notice: node tools/performance.mjs --all
//   - the slowest frame, with eight seats, ten moving cards and particles
//   - the longest task of a game at normal speed
//   - the longest task when the player opens the character picker and each page of the menu
// Build the game first. --pack, --play and --config work as in `npm run games`. The results are CPU times. The best of several runs counts,
// because other programs disturb the measurement.
import { pathToFileURL } from 'node:url'
import { parseArgs } from 'node:util'
import { build } from 'esbuild'
import { launchChromium } from './run/chromium.mjs'
import { openGame } from './screenshot.mjs'
import { readSetup, SETUP_FLAGS } from './run/flags.mjs'

const MAX_FRAME_MS = 8
const MAX_TASK_MS = 50
const MAX_MENU_TASK_MS = 100
const FRAME_RUNS = 8
const MENU_RUNS = 3
const dist = process.env.DIST ?? 'dist'
/** The trace events that count as the CPU time of a frame. */
const CPU_EVENTS = new Set([
  'FunctionCall',
  'EvaluateScript',
  'FireAnimationFrame',
  'TimerFire',
  'RunMicrotasks',
  'UpdateLayoutTree',
  'Layout',
])
const { setup } = readSetup(parseArgs({ options: SETUP_FLAGS }).values)

/** Controls the page with the same code as the tests. */
const harness = await build({
  stdin: {
    contents: `
      import { opening, attachToPage } from './harness.ts'
      import { setUp } from './setup.ts'
      import { clearTable, sit } from './table.ts'
      window.nodb = true
      setUp(${JSON.stringify(setup)})
      window.ready = attachToPage()
      const cards = ['sha', 'shan', 'tao', 'wuzhong', 'juedou']
      const characters = ['guanyu', 'guojia', 'zhenji', 'zhouyu', 'lvbu', 'sunshangxiang', 'simayi', 'huangyueying']
      const animateRound = (round) => {
        const [giver, taker] = [game.players[round % 8], game.players[(round + 3) % 8]]
        giver.$throw(giver.getCards('h'), 400)
        taker.$draw(5)
        giver.line(taker)
        taker.$damage(giver)
        taker.$damagepop(-1)
        taker.$legend()
      }
      /** Animates moving cards. Each round takes half a second. */
      window.flyCards = (rounds) =>
        new Promise((resolve) => {
          sit(...characters.map((character) => [character, ...cards]))
          let round = 0
          const timer = setInterval(() => {
            animateRound(round++)
            if (round < rounds) return
            clearInterval(timer)
            setTimeout(resolve, 1000)
          }, 500)
        })
      window.playFor = (time) => {
        clearTable()
        game.createEvent('game', false).setContent(opening)
        game.loop()
        return new Promise((resolve) => setTimeout(resolve, time))
      }`,
    resolveDir: 'test',
  },
  bundle: true,
  write: false,
})

const browser = await launchChromium()
const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
await page.addInitScript(harness.outputFiles[0].text)
await page.goto(pathToFileURL(`${dist}/index.html`).href)
await page.evaluate(() => window.ready)

/** Runs `action`. Returns the trace events of the page's main thread, sorted by time. */
const recordTrace = async (page, action) => {
  const browser = page.context().browser()
  await browser.startTracing(page, {
    categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'toplevel', 'blink.user_timing'],
  })
  await action()
  const { traceEvents } = JSON.parse(await browser.stopTracing())
  const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame' || name === 'TimerFire')
  return traceEvents.filter((event) => event.pid === pid && event.tid === tid).sort((a, b) => a.ts - b.ts)
}

/** Returns the CPU time of each animation frame in milliseconds. */
const measureFrames = (events) => {
  const frameTimes = [0]
  let end = 0
  for (const { name, ts, dur = 0, tdur = dur } of events) {
    if (name === 'Commit') frameTimes.push(0)
    if (!CPU_EVENTS.has(name) || ts < end) continue
    frameTimes[frameTimes.length - 1] += tdur / 1000
    end = ts + dur
  }
  return frameTimes
}

const getTaskTime = ({ name, dur = 0, tdur = dur }) => (name.endsWith('RunTask') ? tdur / 1000 : 0)

/** Runs in the page. Opens the character picker and each page of the menu, and adds a performance mark before each. */
const openMenuPages = async () => {
  const press = async (node, name = node.textContent) => {
    performance.mark(`opens ${name}`)
    node.click()
    await new Promise((resolve) => setTimeout(resolve, 200))
  }
  await press(ui.cheat2.firstChild)
  ui.click.configMenu()
  for (const tab of ui.menuContainer.querySelectorAll('.tabs > div')) {
    await press(tab)
    for (const entry of ui.menuContainer.querySelectorAll('.left > .menubutton'))
      await press(entry, `${tab.textContent} ${entry.textContent}`)
  }
}

/** Opens each page of the menu, and returns the CPU time of its longest task. */
const measureMenuPages = async () => {
  const { page, close } = await openGame(setup, { viewport: { width: 1280, height: 720 } })
  await page.waitForFunction('ui.click.configMenu && ui.cheat2?.matches(":not(.disabled)")')
  const tasks = {}
  let opened
  for (const event of await recordTrace(page, () => page.evaluate(openMenuPages))) {
    if (event.name.startsWith('opens ')) opened = event.name
    if (opened) tasks[opened] = Math.max(tasks[opened] ?? 0, getTaskTime(event))
  }
  await close()
  return tasks
}

const printResult = (name, slowest, limit) => {
  console.log(`${name}: ${slowest.toFixed(1)} ms (limit: ${limit} ms)`)
  return slowest <= limit
}

// Warm up: compile the code and load the pictures.
await page.evaluate(() => window.flyCards(6))
const slowestFrames = []
for (let run = 0; run < FRAME_RUNS; run++)
  slowestFrames.push(Math.max(...measureFrames(await recordTrace(page, () => page.evaluate(() => window.flyCards(2))))))
const taskTimes = (await recordTrace(page, () => page.evaluate(() => window.playFor(10_000)))).map(getTaskTime)
await browser.close()

const menuRuns = []
for (let run = 0; run < MENU_RUNS; run++) menuRuns.push(await measureMenuPages())
const menuTaskTimes = Object.keys(menuRuns[0]).map((name) => [name, Math.min(...menuRuns.map((tasks) => tasks[name]))])
const [longest, time] = menuTaskTimes.reduce((a, b) => (b[1] > a[1] ? b : a))

const passed = [
  printResult('Slowest frame with moving cards and particles', Math.min(...slowestFrames), MAX_FRAME_MS),
  printResult('Longest task of a game', Math.max(...taskTimes), MAX_TASK_MS),
  printResult(`Longest task when the player ${longest}`, time, MAX_MENU_TASK_MS),
]
process.exitCode = passed.includes(false) ? 1 : 0
