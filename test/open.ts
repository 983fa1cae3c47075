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

/** Not an event: a copy of one would lose its methods. */
const isPlain = (value: any): boolean => !!value && Object.getPrototypeOf(value) === Object.prototype

/** What the shared objects hold besides their members: lists and records are copies, so that no game changes the next. */
const stateOf = (table: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(table)
      .filter(([, value]) => typeof value !== 'function' && !(value instanceof Node))
      .map(([key, value]) => [key, Array.isArray(value) ? value.slice() : isPlain(value) ? { ...value } : value]),
  )

let fresh: [table: Record<string, unknown>, state: Record<string, unknown>][]
let pile: PileRow[]

/** Forgets all that games have left behind. */
export const forget = (): void => {
  for (const [table, state] of fresh) {
    for (const key in table) if (typeof table[key] !== 'function' && !(key in state)) delete table[key]
    Object.assign(table, stateOf(state))
  }
  // Each game shuffles the rows themselves.
  lib.card.list = pile.slice()
}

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
            fresh = [_status, game].map((table) => [table as unknown as Record<string, unknown>, stateOf(table)])
            pile = lib.card.list.slice()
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
