// Simulates complete games in the real page, and prints errors and a fingerprint: npm run games -- 50 --all
// The same seed and options give the same game, so a refactoring must not change the fingerprint.
//
// Games
//   50                  number of games (default: 50)
//   --seed 17           the first seed
//   --mode versus       the mode. test/integration/mode/versus/simulation.ts defines how it is simulated (see test/plan.ts)
//   --variant two       only this variant of the mode (default: all in turn)
//   --seats 5           number of seats
//   --character caocao  character of the local player, in modes that can reuse the last character
//   --set double_character=true   --config game_speed=fast   --save current=boss_zhuoguiquxie
//                       an option of the mode, a setting, and saved data of the mode. Write arrays and objects as JSON
//
// Packs
//   --all               enable all character and card packs, not only the default ones
//   --pack swd          use the characters of this pack, and list its skills that never triggered. Also works for card/swd, mode/boss,
//                       play/coin, and packs that are not in the menu. Can be repeated
//   --play coin         enable a play pack
//   --lend              give each seat additional skills from the packs, so that a few games test all of them
//   --older             use the older versions of the skills in --pack, or of all skills
//
// Tests
//   --person            simulate a human player who clicks at random, with each character of the pack in turn
//   --prompts           like --person, and print the questions
//   --replay            check that each replay ends with the same table
//   --counts            print how often each skill triggered
//   --deaths            count the winners, and the deaths that could have been avoided
//
// Performance
//   --profile           print the slowest functions; uses a single page
//   --pages 3           number of pages that run in parallel
//   --fresh             open a new page for each game
//   --built             use the existing build in dist/ (or $DIST)
import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { openSimulationPage, readPlans } from './run/simulation.mjs'
import { createBuild, loadRecord } from './build.mjs'
import { launchChromium } from './run/chromium.mjs'
import { listPackFolders, readSetup, SETUP_FLAGS } from './run/flags.mjs'
import { startProfile } from './run/profile.mjs'
import { PACK_SCRIPTS } from './build/scripts.mjs'
import { mapStack } from './build/sourcemap.mjs'

/** The simulation stops after this number of crashed games. */
const MAX_BROKEN_GAMES = 20
const MAX_STACK_LINES = 8
const MAX_PROMPTS_PER_SKILL = 4

const BOOLEAN_FLAGS = ['older', 'counts', 'replay', 'person', 'prompts', 'lend', 'deaths', 'fresh', 'profile', 'built']
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ...SETUP_FLAGS,
    ...Object.fromEntries(BOOLEAN_FLAGS.map((flag) => [flag, { type: 'boolean' }])),
    seed: { type: 'string', default: '1' },
    variant: { type: 'string' },
    pages: { type: 'string' },
  },
})
const dist = resolve(process.env.DIST ?? 'dist')
const simulatesPerson = values.person || values.prompts

const problems = values.built ? [] : await createBuild({ dist, media: false })()
if (problems.length) {
  console.error(problems.join('\n'))
  process.exit(1)
}

const { named, setup } = readSetup(values)
const { mode } = setup
const { plans, script } = await readPlans([`mode/${mode}`, ...['character', 'card', 'play'].flatMap(listPackFolders)])
const plan = plans[`mode/${mode}`] ?? {}

const loadRecords = (folders) =>
  folders.map((folder) => {
    const [type, id] = folder.split('/')
    const path = `${dist}/${PACK_SCRIPTS[type](id)}`
    return loadRecord(readFileSync(path, 'utf8'), path)
  })
const listSkills = (records) =>
  records
    .flatMap(({ skill = {} }) => Object.entries(skill))
    .flatMap(([id, { subSkill = {} }]) => [id, ...Object.keys(subSkill).map((key) => `${id}_${key}`)])
const records = loadRecords(named)
const skills = listSkills(records)
/** With --older, the game uses the older versions of these skills. */
const olderSkills = named.length ? skills : listSkills(loadRecords(listPackFolders('character')))
const cards = records.flatMap(({ card = {} }) => Object.keys(card))
const countedIds = [...new Set([...skills, ...cards])]
const listCharacterSkills = (records) =>
  records
    .flatMap(({ character = {}, characterPack = {} }) => [character, ...Object.values(characterPack)].flatMap(Object.values))
    .flatMap((entry) => entry[3])
const characterSkills = listCharacterSkills(records)
const listLentSkills = () => (characterSkills.length ? characterSkills : listCharacterSkills(loadRecords(listPackFolders('character'))))

/** Returns whether a skill asks the player something. Also checks related skills, such as `wushuang1` for `wushuang`. */
const asksPlayer = (id) =>
  records.some(({ skill = {} }) =>
    Object.entries(skill).some(([each, { trigger, forced, direct, silent, frequent, content, ...rest }]) => {
      const isOptional = trigger && !forced && !direct && !silent && !frequent
      const needsSelection = ['filterCard', 'filterTarget', 'viewAs', 'chooseButton'].some((key) => rest[key])
      return each.startsWith(id) && (isOptional || needsSelection || /\.(ask|choose|discardPlayer|gainPlayer|moveCard|offer)/.test(content))
    }),
  )

/** Returns the variants of the mode that match the options. To test packs, a single variant is enough. */
const chooseVariants = () => {
  const { variants = {} } = plan
  if (values.variant && !variants[values.variant]) throw new Error(`The variants of ${mode} are: ${Object.keys(variants).join(' ')}`)
  if (values.variant) return [values.variant]
  const set = Object.entries(setup.options)
  const compatible = Object.keys(variants).filter((name) => set.every(([key, value]) => (variants[name].options?.[key] ?? value) === value))
  const explicitMatches = compatible.filter((name) => set.some(([key]) => key in (variants[name].options ?? {})))
  if (explicitMatches.length) return explicitMatches
  return compatible.length && !values.profile && named.every((folder) => folder.startsWith('mode/')) ? compatible : [compatible[0]]
}
const variants = chooseVariants()

const config = {
  mode,
  named,
  setup,
  base: {
    // Enable weak characters, to test their skills, too.
    options: { ban_weak: false, ...(simulatesPerson && { free_choose: false, change_identity: false }) },
    settings: { volumn_audio: 0, new_tutorial: true, ...(values.older && { vintageSkills: olderSkills }) },
  },
  order: {
    featured: named.flatMap((folder) => folder.match(/^character\/(.*)/)?.[1] ?? []),
    own: values.character,
    counted: countedIds,
    lent: values.lend ? [...new Set(listLentSkills())] : [],
    person: simulatesPerson,
    replay: values.replay,
    deaths: values.deaths,
  },
}

const total = { games: 0, errors: 0, broken: 0, givenUp: 0, turns: 0, events: 0, time: 0, fingerprint: 0, memory: 0 }
const triggerCounts = Object.fromEntries(countedIds.map((id) => [id, 0]))
const questions = {}
const deathCounts = {}
/** For each error, the seeds of the games in which it occurred. */
const errorSeeds = new Map()

const printError = (seed, variant, error, log = []) => {
  const lines = mapStack(error, dist)
    .split('\n')
    .filter((line) => !/^ +at .*<anonymous>:\d/.test(line))
  const key = `${lines[0].replace(/\d+/g, 'N')} ${lines[1]?.match(/src\/[^)]*/)?.[0] ?? ''}`.trim()
  if (!errorSeeds.has(key))
    console.error(`Seed ${seed}${variant ? ` (${variant})` : ''}: ${[...lines.slice(0, MAX_STACK_LINES), ...log].join('\n')}\n`)
  errorSeeds.set(key, [...(errorSeeds.get(key) ?? []), seed])
}

const addResult = (seed, variant, { stats = {}, faults, log, ...result }) => {
  const figures = { ...result, ...stats, games: 1, errors: faults.length }
  for (const key in total) total[key] += Number(figures[key] ?? 0)
  for (const id in result.fired) triggerCounts[id] += result.fired[id]
  for (const id in result.asked) questions[id] = new Set([...(questions[id] ?? []), ...result.asked[id]])
  for (const what in result.deaths) deathCounts[what] = (deathCounts[what] ?? 0) + result.deaths[what]
  for (const fault of faults) printError(seed, variant, fault, log)
}

const seeds = Array.from({ length: Number(positionals[0] ?? 50) }, (_, i) => Number(values.seed) + i)
const queue = variants.flatMap((variant, i) => seeds.filter((seed) => seed % variants.length === i).map((seed) => [seed, variant])).values()
const browser = await launchChromium()

/** Plays until the queue is empty. Opens a new page for each variant, and after a crash. */
const playQueue = async () => {
  let page, endProfile
  for (const [seed, variant] of queue) {
    if (total.broken >= MAX_BROKEN_GAMES) break
    if (!page || page.spent || page.variant !== variant) {
      await page?.close()
      page = await openSimulationPage(browser, dist, script, { ...config, variant })
      if (values.profile) endProfile = await startProfile(page.debug, dist)
    }
    const result = await page.play(seed)
    page.broken = result.broken
    page.spent = page.broken || values.fresh || plan.fresh
    addResult(seed, variant, result)
  }
  // A page whose game was interrupted does not respond.
  if (page && !page.broken) total.memory = Math.max(total.memory, await page.measureMemory())
  if (!endProfile) return
  const { text, seconds } = await endProfile()
  console.log(`${text}\n\nCPU time per turn: ${((1000 * seconds) / total.turns).toFixed(2)} ms`)
}
const pages = values.profile ? 1 : Number(values.pages ?? Math.min(3, Math.ceil(seeds.length / 10)))
await Promise.all(Array.from({ length: pages }, playQueue))
await browser.close()

const printList = (title, items) => items.length && console.log(`${title} (${items.length}): ${items.join(' ')}`)
const unusedIds = countedIds.filter((id) => !triggerCounts[id])
const askingSkills = Object.keys(questions)
  .filter((id) => !countedIds.length || id in triggerCounts)
  .sort()
if (values.prompts)
  for (const id of askingSkills) for (const text of [...questions[id]].slice(0, MAX_PROMPTS_PER_SKILL)) console.log(`${id}: ${text}`)
printList('Asked the player', askingSkills)
if (simulatesPerson)
  printList(
    'Never asked the player',
    [...new Set(characterSkills)].filter((id) => asksPlayer(id) && !Object.keys(questions).some((asker) => asker.startsWith(id))),
  )
if (values.counts)
  printList(
    'Triggered',
    countedIds
      .filter((id) => triggerCounts[id])
      .sort((a, b) => triggerCounts[a] - triggerCounts[b])
      .map((id) => `${id}:${triggerCounts[id]}`),
  )
printList(
  'Never triggered, skills of characters',
  unusedIds.filter((id) => characterSkills.includes(id)),
)
printList(
  'Never triggered, other skills',
  unusedIds.filter((id) => !characterSkills.includes(id) && !cards.includes(id)),
)
printList(
  'Never used, cards',
  unusedIds.filter((id) => cards.includes(id)),
)
for (const what of Object.keys(deathCounts).sort()) console.log(`${deathCounts[what]} ${what}`)
for (const [error, seeds] of errorSeeds) console.log(`${seeds.length} × ${error} (seeds ${seeds.slice(0, 6).join(' ')})`)
const { games, errors, givenUp, turns, events, time, fingerprint, memory } = total
console.log(`${Math.round(turns / games)} turns and ${Math.round(events / games)} events a game, fingerprint ${fingerprint.toString(36)}`)
console.log(
  `${games} games, ${errors} errors, ${givenUp ? `${givenUp} given up as endless, ` : ''}${Math.round(time / games)} ms a game, ${Math.round(memory / 1e6)} MB in use after the last one`,
)
process.exitCode = errors ? 1 : 0
