// Whole games between computer seats, in the real page: npm run games -- 50 [--seed 17] [--mode identity] [--seats 8] [--set double_character=true]
// One page plays half of them alone, and is timed once it has warmed up; then many share the rest.
// Their fingerprint tells whether a change has left the games as they were: the same seeds give the same one.
// With --all every pack of cards and characters is in, not only those of a first start.
// With --profile they run in one page, and it says where the time goes.
// With --pack NAME only its characters play, and in the end it says how often each skill of the pack did something; --older takes the older versions.
import { readFileSync, readdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { basename, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { parseArgs } from 'node:util'
import { build } from 'esbuild'
import { chromium } from 'playwright'
import { createBuild, recordOf } from './build.mjs'
import { findChromium } from './chromium.mjs'
import { startProfile } from './profile.mjs'
import { readStack } from './source.mjs'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    seed: { type: 'string', default: '1' },
    mode: { type: 'string', default: 'identity' },
    seats: { type: 'string', default: '8' },
    all: { type: 'boolean' },
    pack: { type: 'string' },
    older: { type: 'boolean' },
    /** An option of the mode, as often as you like. */
    set: { type: 'string', multiple: true, default: [] },
    profile: { type: 'boolean' },
  },
})
const games = Number(positionals[0] ?? 50)
const first = Number(values.seed)
/** Milliseconds for a game: what takes longer never ends. */
const LONGEST = 60_000
const dist = resolve(process.env.DIST ?? 'dist')

const problems = await createBuild({ dist, media: false })()
if (problems.length) {
  console.error(problems.join('\n'))
  process.exit(1)
}

/** The skills that a pack defines, sub-skills too. */
const skillsOf = (pack) => {
  const path = `${dist}/character/${pack}.js`
  const { skill = {} } = recordOf(readFileSync(path, 'utf8'), path)
  return Object.entries(skill).flatMap(([id, { subSkill = {} }]) => [id, ...Object.keys(subSkill).map((key) => `${id}_${key}`)])
}
const skills = values.pack ? skillsOf(values.pack) : []

/** Weak characters play too: their skills are tried like all others. */
const options = { player_number: values.seats, ban_weak: false }
for (const pair of values.set) {
  const [name, value] = pair.split('=')
  options[name] = value === 'true' || (value !== 'false' && value)
}

const packsOf = (type) => readdirSync(`${dist}/${type}`).flatMap((file) => (file.endsWith('.js') ? basename(file, '.js') : []))

const settings = {
  mode: values.mode,
  ...Object.fromEntries(Object.entries(options).map(([name, value]) => [`${name}_mode_config_${values.mode}`, value])),
  background_music: 'music_off',
  volumn_audio: 0,
  show_splash: 'off',
  ...(values.all && { cards: packsOf('card'), characters: packsOf('character') }),
  ...(values.pack && { characters: [values.pack] }),
  ...(values.older && { vintageSkills: skills }),
}

/** Tests use the same code to take over the page. */
const harness = await build({
  stdin: {
    contents: `
      import './clock.ts'
      import { countSkills } from './fired.ts'
      import { fingerprint, playGame } from './game.ts'
      import { takeOver } from './open.ts'
      import { seeded } from './table.ts'
      window.nodb = true
      localStorage.setItem('tavrik_0.9_config', ${JSON.stringify(JSON.stringify(settings))})
      let events = 0
      let fired = {}
      const countEvents = () => {
        const { createEvent } = game
        game.createEvent = (...args) => (events++, createEvent(...args))
        if (${skills.length}) fired = countSkills()
      }
      window.ready = takeOver().then(() => {
        countEvents()
        // Nobody looks: the game makes nothing that is only seen, and the browser need not keep the table's styles while it changes.
        Object.defineProperty(document, 'hidden', { get: () => true })
        document.documentElement.style.display = 'none'
      })
      window.playGame = (seed) => {
        Math.random = seeded(seed)
        events = 0
        for (const skill in fired) fired[skill] = 0
        const begin = performance.now()
        playGame()
        return { turns: game.phaseNumber, events, time: performance.now() - begin, fingerprint: fingerprint(), ...fired }
      }`,
    resolveDir: 'test',
  },
  bundle: true,
  write: false,
})

const browser = await chromium.launch({ executablePath: findChromium() })
const seeds = Array.from({ length: games }, (_, i) => first + i)
const played = { turns: 0, events: 0, time: 0, fingerprint: 0 }
let errors = 0

const report = (place, error) => {
  errors++
  console.error(`${place}: ${readStack(error, dist)}\n`)
}

const openPage = async () => {
  const page = await browser.newPage()
  page.on('pageerror', (error) => report('The page', error.stack))
  const debug = await page.context().newCDPSession(page)
  const scripts = new Map()
  debug.on('Debugger.scriptParsed', ({ scriptId, url }) => scripts.set(scriptId, url))
  await debug.send('Debugger.enable')
  await page.addInitScript(harness.outputFiles[0].text)
  await page.goto(pathToFileURL(`${dist}/index.html`).href)
  const late = setTimeout(() => {
    console.error('The page never came to its first game.')
    process.exit(1)
  }, LONGEST)
  await page.evaluate(() => window.ready)
  clearTimeout(late)

  /** Where the page is busy. It stands still afterwards. */
  const interrupt = async () => {
    const paused = new Promise((resolve) => debug.once('Debugger.paused', resolve))
    await debug.send('Debugger.pause')
    const { callFrames } = await paused
    return callFrames
      .map(
        ({ functionName, location: { scriptId, lineNumber, columnNumber } }) =>
          `\n    at ${functionName} (${scripts.get(scriptId)}:${lineNumber + 1}:${columnNumber + 1})`,
      )
      .join('')
  }
  return { page, debug, interrupt }
}

const play = (seed) => {
  try {
    return window.playGame(seed)
  } catch (error) {
    return { error: error.stack ?? String(error) }
  }
}

/** Plays seeds until none are left. Answers the page, which is a new one after an error. */
const playOn = async (opened, seeds) => {
  for (const seed of seeds) {
    const { page, interrupt } = opened
    let alarm
    const endless = new Promise((resolve) => {
      alarm = setTimeout(async () => resolve({ error: `No end after ${LONGEST / 1000} s, busy here:${await interrupt()}` }), LONGEST)
    })
    const { error, ...result } = await Promise.race([page.evaluate(play, seed), endless])
    clearTimeout(alarm)
    if (error) {
      report(`Seed ${seed}`, error)
      await page.close()
      opened = await openPage()
    }
    for (const key in result) played[key] = (played[key] ?? 0) + result[key]
  }
  return opened
}

/** These pages share the seeds. Answers how many games a second they play, by their own clocks: to be asked for one takes time, too. */
const race = async (pages, seeds) => {
  const before = played.time
  const rest = seeds.values()
  pages.splice(0, Infinity, ...(await Promise.all(pages.map((page) => playOn(page, rest)))))
  return `${((1000 * seeds.length * pages.length) / (played.time - before)).toFixed(1)} games/s`
}

const pages = [await openPage()]
const endProfile = values.profile && (await startProfile(pages[0].debug, dist))
await race(pages, seeds.splice(0, games / 4))
const alone = await race(pages, values.profile ? seeds.splice(0) : seeds.splice(0, Math.ceil(games / 4)))
const profile = endProfile && (await endProfile())
const others = Math.min(seeds.length, availableParallelism()) - 1
if (others > 0) pages.push(...(await Promise.all(Array.from({ length: others }, openPage))))
const together = await race(pages, seeds)
await browser.close()

const counts = skills.map((skill) => [played[skill] ?? 0, skill]).sort(([a], [b]) => a - b)
for (const [count, skill] of counts) console.log(`${String(count).padStart(6)} ${skill}`)
console.log(
  `${Math.round(played.turns / games)} turns and ${Math.round(played.events / games)} events a game, fingerprint ${played.fingerprint.toString(36)}`,
)
if (profile) console.log(`${profile.text}\n\n${((1000 * profile.seconds) / played.turns).toFixed(2)} ms of its own time a turn`)
if (others > 0) console.log(`${together} in ${pages.length} pages together`)
console.log(`${games} games, ${errors} errors, ${alone} in one page`)
process.exitCode = errors ? 1 : 0
