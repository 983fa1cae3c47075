// Whole games in the real page: npm run games -- 50 [flags]. A seed gives the same game again, with the same flags.
//
//   --seed 17           the first seed
//   --mode versus       played as test/integration/mode/versus/simulation.ts says (test/plan.ts), its variants in turn; --variant two takes one
//   --pack swd          a character pack fills the seats, and what of it never fired is listed; --counts tells how often each did.
//                       Also card/swd, mode/boss, play/coin and packs that stand in no list, as many as you like
//   --all               every pack of cards and characters is in, not only those of a first start
//   --older             the older versions of the packs' skills, or of all packs when none is named
//   --play coin         a play pack is switched on
//   --seats 5  --set double_character=true  --config game_speed=fast  --save current=boss_zhuoguiquxie
//                       options of the mode, settings, and the mode's saved data; lists and records as JSON
//   --character caocao  for the page's own seat, in modes that can play the last character again
//   --replay            each game's replay must end on the same table
//   --person            the page's own seat is a person who presses at random, with each character of the pack in turn;
//                       --prompts prints the questions
//   --deaths            counts who wins, and deaths by 毒, by a friend's volley and beside a friend with 桃
//   --lend              every seat also holds some skills of the packs, others in each game: a few games go through them all
//   --pages 3  --fresh  how many pages share the games; a new page for every game
//   --profile           in one page, which says where the time goes
//   --built             plays what is in dist/ without building
//
// The fingerprint tells whether a change has left the games as they were: the same seeds give the same one.
import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { chromium } from 'playwright'
import { openPage, readPlans } from './run/simulation.mjs'
import { createBuild, recordOf } from './build.mjs'
import { findChromium } from './run/chromium.mjs'
import { foldersOf, readSetup, SETUP_FLAGS } from './run/flags.mjs'
import { startProfile } from './run/profile.mjs'
import { CONTENT } from './build/scripts.mjs'
import { mapStack } from './build/sourcemap.mjs'

/** So many broken games say enough. */
const MAX_BROKEN = 20
const STACK_LINES = 8
const PROMPTS_EACH = 4

const SWITCHES = ['older', 'counts', 'replay', 'person', 'prompts', 'lend', 'deaths', 'fresh', 'profile', 'built']
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ...SETUP_FLAGS,
    ...Object.fromEntries(SWITCHES.map((flag) => [flag, { type: 'boolean' }])),
    seed: { type: 'string', default: '1' },
    variant: { type: 'string' },
    pages: { type: 'string' },
  },
})
const dist = resolve(process.env.DIST ?? 'dist')
const person = values.person || values.prompts

const problems = values.built ? [] : await createBuild({ dist, media: false })()
if (problems.length) {
  console.error(problems.join('\n'))
  process.exit(1)
}

const { named, setup } = readSetup(values)
const { mode } = setup
const { plans, script } = await readPlans([`mode/${mode}`, ...['character', 'card', 'play'].flatMap(foldersOf)])
const plan = plans[`mode/${mode}`] ?? {}

const recordsOf = (folders) =>
  folders.map((folder) => {
    const [type, id] = folder.split('/')
    const path = `${dist}/${CONTENT[type](id)}`
    return recordOf(readFileSync(path, 'utf8'), path)
  })
const skillsOf = (records) =>
  records
    .flatMap(({ skill = {} }) => Object.entries(skill))
    .flatMap(([id, { subSkill = {} }]) => [id, ...Object.keys(subSkill).map((key) => `${id}_${key}`)])
const records = recordsOf(named)
const skills = skillsOf(records)
/** Those that are played in their older version: of the named packs, or of all. */
const vintageSkills = named.length ? skills : skillsOf(recordsOf(foldersOf('character')))
const cards = records.flatMap(({ card = {} }) => Object.keys(card))
const counted = [...new Set([...skills, ...cards])]
const held = records
  .flatMap(({ character = {}, characterPack = {} }) => [character, ...Object.values(characterPack)].flatMap(Object.values))
  .flatMap((entry) => entry[3])

/** Whether a skill, or a companion named after it, has a question for a person. */
const asks = (id) =>
  records.some(({ skill = {} }) =>
    Object.entries(skill).some(([each, { trigger, forced, direct, silent, frequent, content, ...rest }]) => {
      const offers = trigger && !forced && !direct && !silent && !frequent
      const selects = ['filterCard', 'filterTarget', 'viewAs', 'chooseButton'].some((key) => rest[key])
      return each.startsWith(id) && (offers || selects || /\.(ask|choose|discardPlayer|gainPlayer|moveCard|offer)/.test(content))
    }),
  )

/** The variants that fit the command line. Packs are tried in the first one. */
const chooseVariants = () => {
  const { variants = {} } = plan
  if (values.variant && !variants[values.variant]) throw new Error(`The variants of ${mode} are: ${Object.keys(variants).join(' ')}`)
  if (values.variant) return [values.variant]
  const set = Object.entries(setup.options)
  const fitting = Object.keys(variants).filter((name) => set.every(([key, value]) => (variants[name].options?.[key] ?? value) === value))
  const meant = fitting.filter((name) => set.some(([key]) => key in (variants[name].options ?? {})))
  if (meant.length) return meant
  return fitting.length && !values.profile && named.every((folder) => folder.startsWith('mode/')) ? fitting : [fitting[0]]
}
const variants = chooseVariants()

const wishes = {
  mode,
  named,
  setup,
  base: {
    // Weak characters play too: their skills are tried like all others.
    options: { ban_weak: false, ...(person && { free_choose: false, change_identity: false }) },
    settings: { volumn_audio: 0, new_tutorial: true, ...(values.older && { vintageSkills }) },
  },
  order: {
    featured: named.flatMap((folder) => folder.match(/^character\/(.*)/)?.[1] ?? []),
    own: values.character,
    counted,
    lent: values.lend ? [...new Set(held)] : [],
    person,
    replay: values.replay,
    deaths: values.deaths,
  },
}

const total = { games: 0, errors: 0, broken: 0, givenUp: 0, turns: 0, events: 0, time: 0, fingerprint: 0, memory: 0 }
const fired = Object.fromEntries(counted.map((id) => [id, 0]))
const asked = {}
const deaths = {}
/** The seeds of each fault: it is told once. */
const faults = new Map()

const report = (seed, variant, fault, log = []) => {
  const lines = mapStack(fault, dist)
    .split('\n')
    .filter((line) => !/^ +at .*<anonymous>:\d/.test(line))
  const key = `${lines[0].replace(/\d+/g, 'N')} ${lines[1]?.match(/src\/[^)]*/)?.[0] ?? ''}`.trim()
  if (!faults.has(key))
    console.error(`Seed ${seed}${variant ? ` (${variant})` : ''}: ${[...lines.slice(0, STACK_LINES), ...log].join('\n')}\n`)
  faults.set(key, [...(faults.get(key) ?? []), seed])
}

const take = (seed, variant, { course = {}, faults, log, ...result }) => {
  const figures = { ...result, ...course, games: 1, errors: faults.length }
  for (const key in total) total[key] += Number(figures[key] ?? 0)
  for (const id in result.fired) fired[id] += result.fired[id]
  for (const id in result.asked) asked[id] = new Set([...(asked[id] ?? []), ...result.asked[id]])
  for (const what in result.deaths) deaths[what] = (deaths[what] ?? 0) + result.deaths[what]
  for (const fault of faults) report(seed, variant, fault, log)
}

const seeds = Array.from({ length: Number(positionals[0] ?? 50) }, (_, i) => Number(values.seed) + i)
const queue = variants.flatMap((variant, i) => seeds.filter((seed) => seed % variants.length === i).map((seed) => [seed, variant])).values()
const browser = await chromium.launch({ executablePath: findChromium() })

/** Plays seeds until none are left. A page holds one variant, and no game after a broken one. */
const work = async () => {
  let page, endProfile
  for (const [seed, variant] of queue) {
    if (total.broken >= MAX_BROKEN) break
    if (!page || page.spent || page.variant !== variant) {
      await page?.close()
      page = await openPage(browser, dist, script, { ...wishes, variant })
      if (values.profile) endProfile = await startProfile(page.debug, dist)
    }
    const result = await page.play(seed)
    page.spent = result.broken || values.fresh || plan.fresh
    take(seed, variant, result)
  }
  if (page) total.memory = Math.max(total.memory, await page.weigh())
  if (!endProfile) return
  const { text, seconds } = await endProfile()
  console.log(`${text}\n\n${((1000 * seconds) / total.turns).toFixed(2)} ms of its own time a turn`)
}
const pages = values.profile ? 1 : Number(values.pages ?? Math.min(3, Math.ceil(seeds.length / 10)))
await Promise.all(Array.from({ length: pages }, work))
await browser.close()

const list = (title, items) => items.length && console.log(`${title} (${items.length}): ${items.join(' ')}`)
const never = counted.filter((id) => !fired[id])
const askers = Object.keys(asked)
  .filter((id) => !counted.length || id in fired)
  .sort()
if (values.prompts) for (const id of askers) for (const text of [...asked[id]].slice(0, PROMPTS_EACH)) console.log(`${id}: ${text}`)
list('Asked the person', askers)
if (person)
  list(
    'Held, and never asked the person',
    [...new Set(held)].filter((id) => asks(id) && !Object.keys(asked).some((asker) => asker.startsWith(id))),
  )
if (values.counts)
  list(
    'Fired',
    counted
      .filter((id) => fired[id])
      .sort((a, b) => fired[a] - fired[b])
      .map((id) => `${id}:${fired[id]}`),
  )
list(
  'Never fired, held by a character',
  never.filter((id) => held.includes(id)),
)
list(
  'Never fired, other skills',
  never.filter((id) => !held.includes(id) && !cards.includes(id)),
)
list(
  'Never used, cards',
  never.filter((id) => cards.includes(id)),
)
for (const what of Object.keys(deaths).sort()) console.log(`${deaths[what]} ${what}`)
for (const [fault, seeds] of faults) console.log(`${seeds.length} × ${fault} (seeds ${seeds.slice(0, 6).join(' ')})`)
const { games, errors, givenUp, turns, events, time, fingerprint, memory } = total
console.log(`${Math.round(turns / games)} turns and ${Math.round(events / games)} events a game, fingerprint ${fingerprint.toString(36)}`)
console.log(
  `${games} games, ${errors} errors, ${givenUp ? `${givenUp} given up as endless, ` : ''}${Math.round(time / games)} ms a game, ${Math.round(memory / 1e6)} MB in use after the last one`,
)
process.exitCode = errors ? 1 : 0
