/** Takes over the page's game for tests. Runs before the page's own scripts, under a clock that only tests move. */

/** Moves time. Whoever replaces the page's clock fills it in. */
export const clock = {
  /** Goes on to the next timer and runs it; false when there is none. */
  tick: (): boolean => false,
  pass: (_ms: number): void => {},
  /** Forgets the timers that a game has left running. */
  drop: (): void => {},
}

/** What the mode begins its games with. */
export let opening: Content

/** Passes of the event loop while no time goes by; a whole game has about ten thousand. */
const MAX_PASSES = 1_000_000
const MINUTE = 60_000
let passes = 0

/** Time goes by: the loop does not go round in circles. */
export const resetLoopCount = (): void => void (passes = 0)

/** A game that goes round in circles would hold the page for ever. The loop looks at the player's pause before each pass. */
const stopCircles = (): void => {
  let { paused2 } = _status
  Object.defineProperty(_status, 'paused2', {
    get() {
      if (++passes > MAX_PASSES) throw new Error(`"${_status.event.name}" goes round in circles`)
      return paused2
    },
    set(value) {
      paused2 = value
    },
  })
}

/** Scripts that are under way: they come in real time. */
export const loading = new Set<Promise<void>>()

const noticeScripts = (): void => {
  const { js } = lib.init
  lib.init.js = (...args) => {
    // This pack ships only as a copy for replays, where no start looks for it.
    if (args[0].endsWith('extension/strategy')) args.splice(0, 2, lib.assetURL + 'play', 'strategy')
    const script = js(...args)
    if (!script) return
    const arrival: Promise<void> = new Promise((resolve) => ['load', 'error'].forEach((end) => script.addEventListener(end, resolve))).then(
      () => void loading.delete(arrival),
    )
    loading.add(arrival)
    return script
  }
}

const isList = (value: unknown): value is unknown[] => Array.isArray(value)
/** Neither a node nor an event: they have methods, and are not for keeping. */
const isRecord = (value: any): value is Record<string, unknown> => !!value && Object.getPrototypeOf(value) === Object.prototype

/** What a record holds itself, without what it works out when asked. */
const fieldsOf = (table: object): Map<string, unknown> =>
  new Map(Object.entries(Object.getOwnPropertyDescriptors(table)).flatMap(([key, field]) => ('value' in field ? [[key, field.value]] : [])))

/** Remembers what these tables hold, and all lists and records in them. Answers the way back to it. */
export const takeSnapshot = (tables: object[], counts = (_value: unknown): boolean => true): (() => void) => {
  const lists = new Map<unknown[], unknown[]>()
  const records = new Map<any, [keys: Set<string>, fields: Map<string, unknown>]>()
  const copy = (table: any): void => {
    if (lists.has(table) || records.has(table)) return
    const fields = isList(table) ? table.slice() : fieldsOf(table)
    if (isList(fields)) lists.set(table, fields)
    else records.set(table, [new Set(Object.keys(table)), fields])
    for (const item of fields.values()) if (isList(item) || isRecord(item)) copy(item)
  }
  tables.forEach(copy)
  return () => {
    for (const [list, items] of lists)
      if (list.length !== items.length || items.some((item, i) => item !== list[i])) list.splice(0, Infinity, ...items)
    for (const [table, [keys, fields]] of records) {
      for (const key of Object.keys(table)) if (!keys.has(key) && counts(table[key])) delete table[key]
      // What was deleted comes back at its old place: the order of a table decides what a seed draws from it.
      let moves = false
      for (const [key, value] of fields) {
        moves ||= !Object.hasOwn(table, key)
        if (!counts(value)) continue
        if (moves) delete table[key]
        if (moves || table[key] !== value) table[key] = value
      }
    }
  }
}

/** Forgets all that games have left behind. What tests put in place of members stays. */
export let restoreState: () => void

/** Lets time pass until the game waits for nothing more. */
export const run = (): void => {
  let { event } = _status
  let since = Date.now()
  while (_status.paused && !_status.over) {
    if (_status.event !== event) {
      event = _status.event
      since = Date.now()
    }
    resetLoopCount()
    if (!clock.tick() || Date.now() - since > MINUTE) throw new Error(`"${event.name}" waits and no timer will wake it`)
  }
}

/** The engine hands the shared objects to every content script while packs are loaded: from then on they are globals, and `then` runs. */
export const share = (then: () => void): void =>
  void Object.defineProperty(window, 'game', {
    configurable: true,
    set: (engine: Game) => {
      delete window.game
      window.game = engine
      engine.import('test', (lib: Lib, game: Game, ui: Ui, get: Get, ai: Ai, _status: Status) => {
        // Behind the page's own globals: the engine takes `game` off those after every script.
        Object.assign(Object.getPrototypeOf(window), { lib, game, ui, get, ai, _status })
        then()
        return {}
      })
    },
  })

/** Waits for the table screen, and keeps the first game from beginning. */
export const attachToPage = async (): Promise<void> => {
  await new Promise<void>((resolve) =>
    share(() => {
      noticeScripts()
      lib.arenaReady!.push(() => {
        opening = lib.init.start!
        lib.init.start = []
        stopCircles()
        resolve()
      })
    }),
  )
  const { list } = lib.card
  const restore = takeSnapshot([_status, game, list], (value) => typeof value !== 'function')
  restoreState = () => {
    restore()
    lib.card.list = list
  }
}
