/** The part of `npm run games` that runs in the page, before the page's own scripts. Plays one game for each seed. */
import './clock.ts'
import { countDeaths } from './deaths.ts'
import { countEffects } from './fired.ts'
import { beginGame, beginReplay, fingerprint, playToEnd, takePageSnapshot, describeTable } from './game.ts'
import { createMonkey, trackListeners } from './monkey.ts'
import { clock, loadingScripts, attachToPage } from './harness.ts'
import type { CheckExemptions, Plan } from './plan.ts'
import { callAfter, checkInvariants, type GameStats } from './invariants.ts'
import { setUp } from './setup.ts'
import { createRandom } from './table.ts'

export interface SimulationOptions {
  /** Packs whose characters play in all seats. */
  featured: string[]
  /** Characters for the local player's seat. */
  own: string[]
  /** Skills and cards to count. */
  counted: string[]
  /** Additional skills for the seats. */
  lent: string[]
  /** Simulates a player who presses controls. Otherwise the AI plays all seats. */
  person?: boolean
  replay?: boolean
  deaths?: boolean
}

const SKILLS_PER_SEAT = 6
/** Maximum events in a turn of a game with lent skills. A whole game usually has fewer than ten thousand. */
const MAX_EVENTS_PER_TURN = 50_000

/** Gives up long games while enemies are alive, because AI players can be unable to defeat each other. */
const allowLongGames: CheckExemptions = {
  endless: (turns) => turns > 900 && game.players.some((seat) => seat.getEnemies().length > 0),
}

/** Gives every seat of the next game additional skills. Consecutive seeds use consecutive skills, so that a few games test all of them. */
const lendSkills = (skills: string[], seed: number): void => {
  let started = !skills.length
  callAfter(game, 'createEvent', (_, name) => {
    if (started || name !== 'phasing') return
    started = true
    game.players.forEach((seat, i) => {
      const first = (seed * game.players.length + i) * SKILLS_PER_SEAT
      seat.addSkill(Array.from({ length: SKILLS_PER_SEAT }, (_, j) => skills[(first + j) % skills.length]))
    })
  })
}

/** Stops the game if a turn does not end, because lent skills of several characters can form an endless loop. */
const stopEndlessTurns = (stats: GameStats): void => {
  let eventsBeforeTurn = 0
  callAfter(game, 'createEvent', (_, name) => {
    if (name === 'phasing') eventsBeforeTurn = stats.events
    else if (stats.events - eventsBeforeTurn > MAX_EVENTS_PER_TURN) stats.givenUp = _status.over = true
  })
}

/** Returns the characters of these packs. Bans the others, but leaves at least `needed` characters in the game. */
const selectCharacters = (packs: string[], needed: number): string[] => {
  const ids = packs.flatMap((pack) => Object.keys(lib.characterPack[pack] ?? {})).filter((id) => lib.character[id])
  const isOffered = (id: string): boolean => !lib.filter.characterDisabled(id)
  const isStandard = (id: string): boolean => id in lib.characterPack.standard
  const others = Object.keys(lib.character).filter((id) => !ids.includes(id) && isOffered(id))
  others.randomSort().sort((a, b) => Number(isStandard(b)) - Number(isStandard(a)))
  lib.config.banned = others.slice(Math.max(0, needed - ids.filter(isOffered).length))
  return ids.filter((id) => !lib.character[id][4]?.some((tag) => tag === 'unseen' || tag === 'minskin'))
}

/** Returns the first difference between two tables. */
const findDifference = (played: any, shown: any, path = ''): string | undefined => {
  if (JSON.stringify(played) === JSON.stringify(shown)) return
  if (!(played instanceof Object && shown instanceof Object) || (Array.isArray(played) && typeof played[0] !== 'object'))
    return `${path}: ${JSON.stringify(played)} in the game, ${JSON.stringify(shown)} in the replay`
  return Object.keys({ ...played, ...shown })
    .map((key) => findDifference(played[key], shown[key], `${path} ${played[key]?.name ?? key}`))
    .find(Boolean)
}

/** Returns the end of the game's log, to show what happened before an error. */
export const readLastLogLines = (): string[] =>
  lib.video
    .flatMap((record) => (record.type === 'log' && 'content' in record ? String(record.content).replace(/<[^>]*>/g, '') : []))
    .slice(-12)

/** Opens the game with these plans. Returns a function that simulates the game with a given seed. */
export const createSimulation = async (
  plans: Plan[],
  exemptions: CheckExemptions[],
  { featured, own, counted, lent, person, replay, deaths }: SimulationOptions,
) => {
  const { characters = 40, table = describeTable } = Object.assign({}, ...plans) as Plan
  let faults: string[] = []
  const reportError = (fault: unknown): void => void faults.push(fault instanceof Error ? fault.stack! : String(fault))
  // Errors in event listeners do not reach the caller, so collect them here.
  let thrown: unknown
  window.addEventListener('error', ({ error }) => (thrown ??= error))
  console.error = (...args) => reportError(args.find((arg) => arg instanceof Error) ?? args.join(' '))

  window.nodb = true
  Math.random = createRandom(0)
  setUp(...plans)
  if (person) trackListeners()
  await attachToPage()
  lib.init.onfree()
  lib.config.version = lib.version
  do {
    await Promise.all(loadingScripts)
    clock.pass(5000)
  } while (loadingScripts.size)
  // Games without a simulated player run in a hidden page, which is faster: the game skips animations there.
  let isVisible = false
  Object.defineProperty(document, 'hidden', { get: () => !isVisible })
  if (!person) document.documentElement.style.display = 'none'
  game.reload = () => {
    throw new Error('The game asks for a new page')
  }
  const restorePage = takePageSnapshot()

  const compareReplay = async (describe: () => unknown): Promise<void> => {
    const played = describe()
    const video = JSON.parse(JSON.stringify(lib.video))
    restorePage()
    for (const plan of plans) plan.prepareReplay?.()
    beginReplay(video)
    await playToEnd()
    const differs = findDifference(played, describe())
    if (differs) reportError(`The replay ends on another table\n${differs.trim()}`)
  }

  return async (seed: number) => {
    const result = {}
    const begin = performance.now()
    try {
      Math.random = createRandom(seed)
      const ids = featured.length ? selectCharacters(featured, characters) : []
      const mine = own.length || !person ? own : ids
      if (mine.length) lib.config.continue_name = [mine[seed % mine.length]]
      _status.auto = !person
      isVisible = !!person
      for (const plan of plans) plan.prepare?.(seed)
      const stats = checkInvariants([allowLongGames, ...exemptions, ...plans.flatMap(({ allows }) => allows ?? [])])
      lendSkills(lent, seed)
      if (lent.length) stopEndlessTurns(stats)
      const monkey = person ? createMonkey(reportError) : undefined
      Object.assign(result, {
        stats,
        fired: counted.length ? countEffects(counted) : {},
        asked: monkey?.asked,
        deaths: deaths && countDeaths(),
      })
      beginGame()
      await playToEnd(() => {
        if (thrown) throw thrown
        return plans.some((plan) => plan.answer?.()) || (!_status.auto && monkey?.press())
      })
      if (thrown) throw thrown
      Object.assign(result, { fingerprint: fingerprint() })
      if (replay && table && !stats.givenUp) await compareReplay(table)
      restorePage()
    } catch (error) {
      reportError(thrown ?? error)
      Object.assign(result, { broken: true, log: readLastLogLines() })
    }
    const found = [...new Set(faults)]
    faults = []
    return { ...result, faults: found, time: performance.now() - begin }
  }
}
