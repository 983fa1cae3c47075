/** The loop that runs events: one pass enters a child, fires a stage, runs a step or closes the event. */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'
import { closeBars } from '../choices/bars.ts'
import { closeQuestion } from '../choices/prompt.ts'
import { closeAbandonedDialogs } from '../effects/dialogs.ts'
import { InfiniteLoopError } from './errors.ts'
import { EventFields } from './fields.ts'
import { hasListeners } from './triggers.ts'

declare global {
  interface Status {
    /** The event that runs now. */
    event: GameEvent
    /** The loop waits for a choice, a delay or a guest. */
    paused: boolean
    /** The player's own pause. */
    paused2: boolean
    over: boolean
    imchoosing?: boolean
    timeout?: ReturnType<typeof setTimeout>
    noclearcountdown?: boolean
    /** The flight that the pause waits for: only its landing resumes the loop. */
    waitingForTransition?: unknown
    /** Dialogs to close when the seat that chooses in them dies. */
    dieClose: Dialog[]
    /** The seat whose turn begins a round; `true` where a mode counts the rounds itself. */
    roundStart?: Player | true
    roundSkipped?: boolean
  }
}

/** Enters a queued event, unless its seat must skip it. */
const enter = (event: GameEvent, child: GameEvent): void => {
  if (child.player?.skipList?.includes(child.name)) {
    event.trigger(child.name + 'Skipped')
    child.player.skipList.remove(child.name)
    return
  }
  child.parent = event
  _status.event = child
}

/** The stages of an event, with what follows its name, and its progress when they fire. */
const BEFORE = 0
const BEGIN = 1
const END = 2
const AFTER = 3
const OMITTED = 4
const SUFFIXES = ['Before', 'Begin', 'End', 'After', 'Omitted']
const PROGRESS = [1, 2, 3, 4, 4]

const stagesOf = memoize((event) => SUFFIXES.map((suffix) => event + suffix))
const aimed = stagesOf('useCardTo')

/** Fires a stage. Most are heard by nobody: false, and the event goes on at once. */
const fire = (event: GameEvent, stage: number): boolean => {
  event._triggered = PROGRESS[stage]
  const name = stagesOf(event.name)[stage]
  const aims = event.type === 'card'
  if (!hasListeners(event, name) && !(aims && hasListeners(event, aimed[stage]))) return false
  if (aims) event.trigger(aimed[stage])
  event.trigger(name)
  return true
}

/** Closes a finished event, and goes back to its parent; false when there is none above it. */
const close = (event: GameEvent): boolean => {
  const { _triggered: progress, parent } = event
  if (progress === 1 && fire(event, OMITTED)) return true
  if (progress === 2 && fire(event, END)) return true
  if ((progress === 2 || progress === 3) && fire(event, AFTER)) return true
  if (event.after.length) enter(event, event.after.shift()!)
  else if (parent) {
    if (event.result) parent._result = event.result
    _status.event = parent
  } else return false
  return true
}

/** Ends an event whose player has died, closing what they were choosing in. */
const abandon = (event: GameEvent): void => {
  closeAbandonedDialogs()
  if (event.step) closeQuestion(event)
  event._oncancel?.()
  event.finish()
}

/** Steps since the loop last stood. More than several games have never end. */
let unbroken = 0
const MAX_STEPS = 100_000

const runContent = (event: GameEvent): void => {
  const record: Step = {
    event,
    step: event.step,
    source: event.source,
    player: event.player,
    target: event.target,
    targets: event.targets,
    card: event.card,
    cards: event.cards,
    skill: event.skill!,
    forced: event.forced!,
    num: event.num,
    trigger: event._trigger,
    result: event._result,
  }
  try {
    if (++unbroken > MAX_STEPS) {
      unbroken = 0
      throw new InfiniteLoopError()
    }
    event.content(record)
  } catch (error) {
    if (game.handleStepError(event, error)) return
    game.reportCrash(event, error, () => event.step++)
    throw error
  }
}

const runStep = (event: GameEvent): void => {
  const { player, name } = event
  if (!player || name === 'phaseLoop') runContent(event)
  else if (player.isDead() && !event.forceDie) abandon(event)
  else if (player.removed) event.finish()
  else if (player.isOut() && !event.includeOut) {
    if (name === 'phase' && player === _status.roundStart && !event.skill) _status.roundSkipped = true
    event.finish()
  } else runContent(event)
  event.step++
}

const openTurn = (turn: GameEvent): void => {
  const opening = game.createEvent('phasing', false, turn)
  opening.player = turn.player
  opening.setContent('phasing')
  turn._begun = true
}

/** Whether an event comes to its next step: not while one of the stages before it is heard. */
const isReady = (event: GameEvent): boolean => {
  const { _triggered: progress } = event
  if (progress !== 0 && progress !== 1) return true
  if (progress === 0 && fire(event, BEFORE)) return false
  if (event.name === 'phase' && !event._begun) {
    openTurn(event)
    return false
  }
  return !fire(event, BEGIN)
}

/** One pass; false when the root has nothing left to do. */
const pass = (): boolean => {
  const { event } = _status
  if (event.next.length) enter(event, event.next.shift()!)
  else if (event.finished) return close(event)
  else if (isReady(event)) runStep(event)
  return true
}

/** While the person chooses or pauses, the game clock stands. */
const stopClock = (): void => {
  if (_status.paused2 || _status.imchoosing) lib.status.dateDelaying ??= Date.now()
}
const stands = (): boolean => _status.paused || _status.paused2 || _status.over
const startClock = (): void => {
  const { status } = lib
  if (status.dateDelaying === undefined) return
  status.dateDelayed += Date.now() - status.dateDelaying
  status.dateDelaying = undefined
}

let running = false

const loop = {
  /** Runs events until something pauses. Called from inside a step it does nothing: the run that is under way goes on. */
  loop(): void {
    if (running) return
    running = true
    unbroken = 0
    try {
      if (!stands()) startClock()
      while (!stands()) if (!pass()) return
      stopClock()
    } catch (error) {
      game.reportCrash(_status.event, error)
      throw error
    } finally {
      running = false
    }
  },
  pause(): void {
    clearTimeout(_status.timeout)
    _status.paused = true
  },
  pause2(): void {
    if (!_status.connectMode) _status.paused2 = true
  },
  resume(): void {
    if (!_status.paused) return
    if (!_status.noclearcountdown) game.stopCountChoose()
    closeBars(_status.event)
    _status.paused = false
    _status.waitingForTransition = undefined
    game.loop()
  },
  resume2(): void {
    if (_status.connectMode || !_status.paused2) return
    _status.paused2 = false
    game.loop()
  },
  /** Pauses for `count` units of half a second and some milliseconds. */
  delay(count?: number, extra?: number): void {
    if (_status.paused) return
    game.pause()
    if (typeof count !== 'number') count = 1
    if (typeof extra !== 'number') extra = 0
    _status.timeout = setTimeout(game.resume, count * lib.config.duration + extra)
  },
  /** The same at the pace that the player has set. */
  delayx(count?: number, extra?: number): void {
    game.delay(get.delayx(typeof count === 'number' ? count : 1), extra)
  },
}
define(game, loop)

/** The event above all others. It has no body; input handlers ask it like any other. */
export const createRoot = (): GameEvent => Object.assign(new EventFields('') as unknown as GameEvent, { finished: true })

Object.assign(_status, {
  paused: false,
  paused2: false,
  over: false,
  clicked: false,
  auto: false,
  event: createRoot(),
  ai: {},
  lastdragchange: [],
  skillaudio: [],
  dieClose: [],
  dragline: [],
  dying: [],
})

declare global {
  interface Game extends Of<typeof loop> {}
}
