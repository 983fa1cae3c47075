/** Controls the page's game in tests. Runs before the page's own scripts, with a clock that only tests advance. */

/** Controls the page's time. `clock.ts` implements these functions. */
export const clock = {
  /** Advances to the next timer and runs it. Returns false if no timer is left. */
  tick: (): boolean => false,
  /** Advances by this number of milliseconds, and runs all timers in between. */
  pass: (_ms: number): void => {},
  /** Removes the timers that a game has left running. */
  drop: (): void => {},
}

/** The steps of the event that starts a game of the current mode. */
export let opening: Content

/** Maximum passes of the event loop while the clock stands still. A whole game has about ten thousand. */
const MAX_PASSES = 1_000_000
const MINUTE_MS = 60_000
let passes = 0

/** Restarts the count that detects endless loops. Call this whenever the time changes. */
export const resetLoopCount = (): void => void (passes = 0)

/** Stops endless loops with an error. The event loop reads `paused2` before each pass, so the getter counts passes. */
const stopEndlessLoops = (): void => {
  let { paused2 } = _status
  Object.defineProperty(_status, 'paused2', {
    get() {
      if (++passes > MAX_PASSES) throw new Error(`"${_status.event.name}" runs in an endless loop`)
      return paused2
    },
    set(value) {
      paused2 = value
    },
  })
}

/** The scripts that the page is loading. Loading takes real time, even with a replaced clock. */
export const loadingScripts = new Set<Promise<void>>()

const trackScripts = (): void => {
  const { js } = lib.init
  lib.init.js = (...args) => {
    // The script of `strategy` is in the folder `play`, not in `extension`.
    if (args[0].endsWith('extension/strategy')) args.splice(0, 2, lib.assetURL + 'play', 'strategy')
    const script = js(...args)
    if (!script) return
    const loaded: Promise<void> = new Promise((resolve) => ['load', 'error'].forEach((end) => script.addEventListener(end, resolve))).then(
      () => void loadingScripts.delete(loaded),
    )
    loadingScripts.add(loaded)
    return script
  }
}

const isArray = (value: unknown): value is unknown[] => Array.isArray(value)
/** Returns whether a value is a plain object, not a node or an event. */
const isPlainObject = (value: any): value is Record<string, unknown> => !!value && Object.getPrototypeOf(value) === Object.prototype

/** Returns the fields of an object, without accessors. */
const getFields = (table: object): Map<string, unknown> =>
  new Map(Object.entries(Object.getOwnPropertyDescriptors(table)).flatMap(([key, field]) => ('value' in field ? [[key, field.value]] : [])))

/** Copies these objects, and all arrays and plain objects in them. Returns a function that restores the values for which `isRestored` is true. */
export const takeSnapshot = (tables: object[], isRestored = (_value: unknown): boolean => true): (() => void) => {
  const arrays = new Map<unknown[], unknown[]>()
  const objects = new Map<any, [keys: Set<string>, fields: Map<string, unknown>]>()
  const copyContents = (table: any): void => {
    if (arrays.has(table) || objects.has(table)) return
    const fields = isArray(table) ? table.slice() : getFields(table)
    if (isArray(fields)) arrays.set(table, fields)
    else objects.set(table, [new Set(Object.keys(table)), fields])
    for (const item of fields.values()) if (isArray(item) || isPlainObject(item)) copyContents(item)
  }
  tables.forEach(copyContents)
  return () => {
    for (const [array, items] of arrays)
      if (array.length !== items.length || items.some((item, i) => item !== array[i])) array.splice(0, Infinity, ...items)
    for (const [table, [keys, fields]] of objects) {
      for (const key of Object.keys(table)) if (!keys.has(key) && isRestored(table[key])) delete table[key]
      // Restore deleted keys in their old order. Otherwise, random choices would differ although the seed is the same.
      let mustReorder = false
      for (const [key, value] of fields) {
        mustReorder ||= !Object.hasOwn(table, key)
        if (!isRestored(value)) continue
        if (mustReorder) delete table[key]
        if (mustReorder || table[key] !== value) table[key] = value
      }
    }
  }
}

/** Restores the state from before the first game. Functions that a test has replaced stay replaced. */
export let restoreState: () => void

/** Advances the clock until the game is no longer paused. */
export const run = (): void => {
  let { event } = _status
  let since = Date.now()
  while (_status.paused && !_status.over) {
    if (_status.event !== event) {
      event = _status.event
      since = Date.now()
    }
    resetLoopCount()
    if (!clock.tick() || Date.now() - since > MINUTE_MS) throw new Error(`"${event.name}" waits and no timer will wake it`)
  }
}

/** Makes `lib`, `game`, `ui`, `get`, `ai` and `_status` global before the first pack loads, then calls `then`. */
export const exposeSharedObjects = (then: () => void): void =>
  void Object.defineProperty(window, 'game', {
    configurable: true,
    set: (engine: Game) => {
      delete window.game
      window.game = engine
      engine.import('test', (lib: Lib, game: Game, ui: Ui, get: Get, ai: Ai, _status: Status) => {
        // Define these variables on the prototype, because the game deletes `window.game` after every script.
        Object.assign(Object.getPrototypeOf(window), { lib, game, ui, get, ai, _status })
        then()
        return {}
      })
    },
  })

/** Waits until the table is ready, and prevents the first game from starting. */
export const attachToPage = async (): Promise<void> => {
  await new Promise<void>((resolve) =>
    exposeSharedObjects(() => {
      trackScripts()
      lib.arenaReady!.push(() => {
        opening = lib.init.start!
        lib.init.start = []
        stopEndlessLoops()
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
