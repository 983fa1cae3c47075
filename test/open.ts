/** Takes over the page's game for tests. Runs before the page's own scripts, under a clock that only tests move. */

/** Moves time. Whoever replaces the page's clock fills it in. */
export const clock = {
  /** Goes on to the next timer and runs it; false when there is none. */
  tick: (): boolean => false,
  pass: (_ms: number): void => {},
}

/** What the mode begins its games with. */
export let opening: Content

/** Passes of the event loop while no time goes by; a whole game has about ten thousand. */
const MOST_PASSES = 1_000_000
const MINUTE = 60_000
let passes = 0

/** A game that goes round in circles would hold the page for ever. The loop looks at the player's pause before each pass. */
const stopCircles = (): void => {
  let { paused2 } = _status
  Object.defineProperty(_status, 'paused2', {
    get() {
      if (++passes > MOST_PASSES) throw new Error(`"${_status.event.name}" goes round in circles`)
      return paused2
    },
    set(value) {
      paused2 = value
    },
  })
}

const isList = (value: unknown): value is unknown[] => Array.isArray(value)
/** Neither a node nor an event: they have methods, and are not for keeping. */
const isRecord = (value: any): value is Record<string, unknown> => !!value && Object.getPrototypeOf(value) === Object.prototype

/** Remembers what these tables hold, and all lists and records in them. Answers the way back to it. */
export const remember = (tables: object[], counts = (_value: unknown): boolean => true): (() => void) => {
  const copies = new Map<unknown, Record<string, unknown> | unknown[]>()
  const copy = (value: unknown): void => {
    if (copies.has(value) || !(isList(value) || isRecord(value))) return
    copies.set(value, isList(value) ? value.slice() : { ...value })
    for (const item of Object.values(value)) copy(item)
  }
  tables.forEach(copy)
  return () => {
    for (const [table, copy] of copies)
      if (isList(table)) table.splice(0, Infinity, ...(copy as unknown[]))
      else if (isRecord(table) && !isList(copy)) {
        for (const key in table) if (!(key in copy) && counts(table[key])) delete table[key]
        for (const key in copy) if (table[key] !== copy[key] && counts(copy[key])) table[key] = copy[key]
      }
  }
}

/** Forgets all that games have left behind. What tests put in place of members stays. */
export let forget: () => void

/** Lets time pass until the game waits for nothing more. */
export const run = (): void => {
  let { event } = _status
  let since = Date.now()
  while (_status.paused && !_status.over) {
    if (_status.event !== event) {
      event = _status.event
      since = Date.now()
    }
    passes = 0
    if (!clock.tick() || Date.now() - since > MINUTE) throw new Error(`"${event.name}" waits and no timer will wake it`)
  }
}

/**
 * Waits for the table screen, and keeps the first game from beginning. The engine hands the shared objects to every content script while packs are loaded: tests
 * find them as globals.
 */
export const takeOver = (): Promise<void> =>
  new Promise((resolve) =>
    Object.defineProperty(window, 'game', {
      configurable: true,
      set: (engine: Game) => {
        delete window.game
        window.game = engine
        engine.import('test', (lib: Lib, game: Game, ui: Ui, get: Get, ai: Ai, _status: Status) => {
          lib.arenaReady!.push(() => {
            Object.assign(globalThis, { lib, game, ui, get, ai, _status })
            opening = lib.init.start!
            lib.init.start = []
            const { list } = lib.card
            const restore = remember([_status, game, list], (value) => typeof value !== 'function')
            forget = () => {
              restore()
              lib.card.list = list
            }
            stopCircles()
            queueMicrotask(() => {
              game.finishCards()
              lib.init.onfree()
              resolve()
            })
          })
          return {}
        })
      },
    }),
  )
