/** The event loop. Each pass enters a child event, fires a stage, runs a step or closes the event. */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'
import { closeChoiceControls } from '../choices/bars.ts'
import { closeQuestion } from '../choices/prompt.ts'
import { closeAbandonedDialogs } from '../effects/dialogs.ts'
import { InfiniteLoopError } from './errors.ts'
import { EventFields } from './fields.ts'
import { watchPause } from './stalled.ts'
import { hasListeners } from './triggers.ts'

declare global {
  interface Status {
    /** The running event. */
    event: GameEvent
    /** Whether the event loop waits for a choice, a delay or a guest. */
    paused: boolean
    /** Whether the player has paused the game. Independent of `paused`. */
    paused2: boolean
    over: boolean
    imchoosing?: boolean
    timeout?: ReturnType<typeof setTimeout>
    noclearcountdown?: boolean
    /** The flying card that the loop waits for. The loop resumes when it lands. */
    waitingForTransition?: unknown
    /** The open dialogs that show cards to all players. */
    dieClose: Dialog[]
    /** The seat whose turn begins a round, or `true` if the mode counts the rounds itself. */
    roundStart?: Player | true
    roundSkipped?: boolean
  }
}

/** Enters a queued event, unless its seat must skip it. */
const enterEvent = (event: GameEvent, child: GameEvent): void => {
  // Ignores damage to a seat that has died in the meantime, so that no skill reacts to it.
  if (child.name === 'damage' && child.player?.isDead()) return
  if (child.player?.skipList?.includes(child.name)) {
    event.trigger(child.name + 'Skipped')
    child.player.skipList.remove(child.name)
    return
  }
  child.parent = event
  _status.event = child
}

/** The stages of an event, as indices of `STAGE_SUFFIXES` and `PROGRESS_AFTER_STAGE`. */
const BEFORE_STAGE = 0
const BEGIN_STAGE = 1
const END_STAGE = 2
const AFTER_STAGE = 3
const OMITTED_STAGE = 4
/** The suffixes of trigger names. For example, `damageEnd` is the trigger at the end of `damage`. */
const STAGE_SUFFIXES = ['Before', 'Begin', 'End', 'After', 'Omitted']
/** The values of `_triggered` after each stage has fired. */
const PROGRESS_AFTER_STAGE = [1, 2, 3, 4, 4]

const getStageTriggers = memoize((event) => STAGE_SUFFIXES.map((suffix) => event + suffix))
const cardStageTriggers = getStageTriggers('useCardTo')

/** Fires a stage. Returns false if no skill listens to it, which is the usual case. */
const fireStage = (event: GameEvent, stage: number): boolean => {
  event._triggered = PROGRESS_AFTER_STAGE[stage]
  const name = getStageTriggers(event.name)[stage]
  const isCard = event.type === 'card'
  if (!hasListeners(event, name) && !(isCard && hasListeners(event, cardStageTriggers[stage]))) return false
  if (isCard) event.trigger(cardStageTriggers[stage])
  event.trigger(name)
  return true
}

/** Closes a finished event and continues with its parent. Returns false if there is no parent. */
const closeEvent = (event: GameEvent): boolean => {
  const { _triggered: progress, parent } = event
  if (progress === 1 && fireStage(event, OMITTED_STAGE)) return true
  if (progress === 2 && fireStage(event, END_STAGE)) return true
  if ((progress === 2 || progress === 3) && fireStage(event, AFTER_STAGE)) return true
  if (event.after.length) enterEvent(event, event.after.shift()!)
  else if (parent) {
    if (event.result) parent._result = event.result
    _status.event = parent
  } else return false
  return true
}

/** Ends an event whose player has died, and closes its dialogs. */
const abandonEvent = (event: GameEvent): void => {
  closeAbandonedDialogs()
  if (event.step) closeQuestion(event)
  event._oncancel?.()
  event.finish()
}

let stepsSincePause = 0
/** After this many steps without a pause, the game must be in an infinite loop. A whole game has fewer steps. */
const MAX_STEPS_SINCE_PAUSE = 100_000

const runContent = (event: GameEvent): void => {
  const step: Step = {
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
    if (++stepsSincePause > MAX_STEPS_SINCE_PAUSE) {
      stepsSincePause = 0
      throw new InfiniteLoopError()
    }
    event.content(step)
  } catch (error) {
    if (game.handleStepError(event, error)) return
    game.reportCrash(event, error, () => event.step++)
    throw error
  }
}

const runStep = (event: GameEvent): void => {
  const { player, name } = event
  if (!player || name === 'phaseLoop') runContent(event)
  else if (player.isDead() && !event.forceDie) abandonEvent(event)
  else if (player.removed) event.finish()
  else if (player.isOut() && !event.includeOut) {
    if (name === 'phase' && player === _status.roundStart && !event.skill) _status.roundSkipped = true
    event.finish()
  } else runContent(event)
  event.step++
}

const queueTurnOpening = (turn: GameEvent): void => {
  const opening = game.createEvent('phasing', false, turn)
  opening.player = turn.player
  opening.setContent('phasing')
  turn._begun = true
}

/** Fires the stages before the first step of an event. Returns false if the step must wait, because skills react to a stage. */
const fireOpeningStages = (event: GameEvent): boolean => {
  const { _triggered: progress } = event
  if (progress !== 0 && progress !== 1) return true
  if (progress === 0 && fireStage(event, BEFORE_STAGE)) return false
  if (event.name === 'phase' && !event._begun) {
    queueTurnOpening(event)
    return false
  }
  return !fireStage(event, BEGIN_STAGE)
}

/** Runs one pass of the event loop. Returns false when no events are left. */
const runLoopPass = (): boolean => {
  const { event } = _status
  if (event.next.length) enterEvent(event, event.next.shift()!)
  else if (event.finished) return closeEvent(event)
  else if (fireOpeningStages(event)) runStep(event)
  return true
}

/** Stops the game clock while the local player chooses or has paused the game. */
const stopGameClock = (): void => {
  if (_status.paused2 || _status.imchoosing) lib.status.dateDelaying ??= Date.now()
}
const isLoopStopped = (): boolean => _status.paused || _status.paused2 || _status.over
const startGameClock = (): void => {
  const { status } = lib
  if (status.dateDelaying === undefined) return
  status.dateDelayed += Date.now() - status.dateDelaying
  status.dateDelaying = undefined
}

let isLoopRunning = false

const gameMethods = {
  /** Runs events until the game pauses. Does nothing if the loop is already running. */
  loop(): void {
    if (isLoopRunning) return
    isLoopRunning = true
    stepsSincePause = 0
    try {
      if (!isLoopStopped()) startGameClock()
      while (!isLoopStopped()) if (!runLoopPass()) return
      stopGameClock()
      watchPause()
    } catch (error) {
      game.reportCrash(_status.event, error)
      throw error
    } finally {
      isLoopRunning = false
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
    const { event } = _status
    if (!_status.paused) return
    if (!_status.noclearcountdown) game.stopCountChoose()
    closeChoiceControls(event)
    if (event.awaited) event.awaited = undefined
    _status.paused = false
    _status.waitingForTransition = undefined
    game.loop()
  },
  resume2(): void {
    if (_status.connectMode || !_status.paused2) return
    _status.paused2 = false
    game.loop()
  },
  /** Pauses for `count` half seconds plus `extra` milliseconds. */
  delay(count?: number, extra?: number): void {
    if (_status.paused) return
    game.pause()
    if (typeof count !== 'number') count = 1
    if (typeof extra !== 'number') extra = 0
    _status.timeout = setTimeout(game.resume, count * lib.config.duration + extra)
  },
  /** Like `delay()`, but adapted to the game speed that the player has chosen. */
  delayx(count?: number, extra?: number): void {
    game.delay(get.delayx(typeof count === 'number' ? count : 1), extra)
  },
}
define(game, gameMethods)

/** Creates the root event: the value of `_status.event` while no other event runs. Input handlers can read its fields. */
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
  interface Game extends Of<typeof gameMethods> {}
}
