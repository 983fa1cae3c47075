// What the moving table costs: node tools/frames.mjs
// Eight seats, ten cards in flight and a burst of sparks: the script, style and layout of the slowest frame; then the longest task of a game at its usual pace.
// The game is built before, into `dist/` or $DIST. Times are those of the processor, and the calmest of some runs counts: other programs disturb.
import { pathToFileURL } from 'node:url'
import { build } from 'esbuild'
import { chromium } from 'playwright'
import { findChromium } from './chromium.mjs'

const FRAME = 8
const TASK = 50
const RUNS = 8
const dist = process.env.DIST ?? 'dist'
const WORK = new Set(['FunctionCall', 'EvaluateScript', 'FireAnimationFrame', 'TimerFire', 'RunMicrotasks', 'UpdateLayoutTree', 'Layout'])

/** Tests use the same code to take over the page. */
const harness = await build({
  stdin: {
    contents: `
      import { opening, takeOver } from './open.ts'
      import { clearTable, sit } from './table.ts'
      window.nodb = true
      localStorage.setItem('tavrik_0.9_config', '{"mode":"identity","show_splash":"off","background_music":"music_off"}')
      window.ready = takeOver()
      const cards = ['sha', 'shan', 'tao', 'wuzhong', 'juedou']
      const characters = ['guanyu', 'guojia', 'zhenji', 'zhouyu', 'lvbu', 'sunshangxiang', 'simayi', 'huangyueying']
      const fly = (round) => {
        const [giver, taker] = [game.players[round % 8], game.players[(round + 3) % 8]]
        giver.$throw(giver.getCards('h'), 400)
        taker.$draw(5)
        giver.line(taker)
        taker.$damage(giver)
        taker.$damagepop(-1)
        taker.$legend()
      }
      /** Half a second a round. */
      window.flyCards = (rounds) =>
        new Promise((resolve) => {
          sit(...characters.map((character) => [character, ...cards]))
          let round = 0
          const timer = setInterval(() => {
            fly(round++)
            if (round < rounds) return
            clearInterval(timer)
            setTimeout(resolve, 1000)
          }, 500)
        })
      window.playOn = (time) => {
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

const browser = await chromium.launch({ executablePath: findChromium() })
const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
await page.addInitScript(harness.outputFiles[0].text)
await page.goto(pathToFileURL(`${dist}/index.html`).href)
await page.evaluate(() => window.ready)

/** What the page's main thread did meanwhile, in order. */
const record = async (work) => {
  await browser.startTracing(page, { categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'toplevel'] })
  await work()
  const { traceEvents } = JSON.parse(await browser.stopTracing())
  const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame' || name === 'TimerFire')
  return traceEvents.filter((event) => event.pid === pid && event.tid === tid).sort((a, b) => a.ts - b.ts)
}

/** Milliseconds of every frame. Work inside other work is counted with it. */
const measureFrames = (events) => {
  const frames = [0]
  let end = 0
  for (const { name, ts, dur = 0, tdur = dur } of events) {
    if (name === 'Commit') frames.push(0)
    if (!WORK.has(name) || ts < end) continue
    frames[frames.length - 1] += tdur / 1000
    end = ts + dur
  }
  return frames
}

const report = (what, slowest, most) => {
  console.log(`${what}: ${slowest.toFixed(1)} ms at most, ${most} are allowed`)
  return slowest <= most
}

// The first flights compile the code and read the pictures.
await page.evaluate(() => window.flyCards(6))
const slowest = []
for (let run = 0; run < RUNS; run++) slowest.push(Math.max(...measureFrames(await record(() => page.evaluate(() => window.flyCards(2))))))
const tasks = (await record(() => page.evaluate(() => window.playOn(10_000)))).filter(({ name }) => name.endsWith('RunTask'))
await browser.close()

const passed = [
  report('Script, style and layout of a frame with ten cards and a burst in flight', Math.min(...slowest), FRAME),
  report('A task of a game', Math.max(...tasks.map(({ dur = 0, tdur = dur }) => tdur / 1000)), TASK),
]
process.exitCode = passed.includes(false) ? 1 : 0
