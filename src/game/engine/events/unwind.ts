/** Interrupts the normal course of events: drops running events, or fires a stage again. */
import { define } from '../../base/define.ts'
import { closeAbandonedDialogs } from '../effects/dialogs.ts'
import { findAncestor } from './ancestors.ts'

const findAncestorByName = (name: string): GameEvent | undefined => findAncestor((event) => event.name === name)

/** Finds the event that fires the skills reacting to `trigger`. */
const findTriggerQueue = (trigger: GameEvent): GameEvent | undefined =>
  findAncestor((event) => event.name === 'arrangeTrigger' && event._trigger === trigger)

const dropQueuedEvents = ({ next, after }: GameEvent): void => {
  for (const event of [...next.splice(0), ...after.splice(0)]) dropEventAndQueue(event)
}

/** Ends an event and everything queued on it, and cleans up their cards and dialogs. */
const dropEventAndQueue = (event: GameEvent): void => {
  dropQueuedEvents(event)
  if (!event.finished) event._oncancel?.()
  if (event.name === 'dying' && event.step > 0 && _status.dying.remove(event.player))
    game.broadcast((seats: Player[]) => (_status.dying = seats), _status.dying)
  event.untrigger(true)
  event.finish()
}

const eventMethods = {
  /** Makes this event fire no stages, so that no skill reacts to it. */
  quiet(this: GameEvent): GameEvent {
    this._triggered = undefined
    return this
  },
  /** Called by a skill that reacts to this event. Drops the skills that would react next. The event itself continues. */
  dropReactions(this: GameEvent): void {
    this.untrigger()
    findTriggerQueue(this)?.list.splice(0)
  },
  /**
   * Called by a skill that has redirected this event to another seat. Drops the skills that would react next, and fires the current stage
   * again.
   */
  refire(this: GameEvent): void {
    const name = findTriggerQueue(this)!.triggername!
    this.dropReactions()
    // The event of a card fires two triggers at each stage, for example `useCardToBefore` and `shaBefore`.
    const stage = this.type === 'card' && /(Before|Begin|End|After)$/.exec(name)?.[0]
    for (const each of stage ? ['useCardTo' + stage, this.name + stage] : [name]) this.trigger(each)
  },
}

const gameMethods = {
  /**
   * Drops all events below an ancestor, so that the game continues with the ancestor. `ancestor` is an event or its name. Also drops what
   * the calling step has queued before. What it queues later still runs.
   */
  unwindTo(ancestor: GameEvent | string): GameEvent | undefined {
    const ancestorEvent = findAncestor((event) => event === ancestor || event.name === ancestor)
    if (!ancestorEvent) return undefined
    for (let event = _status.event; event !== ancestorEvent; event = event.parent!) dropEventAndQueue(event)
    closeAbandonedDialogs()
    game.closeTempControl()
    return (_status.event = ancestorEvent)
  },
  /** Ends the current turn immediately, without `phaseEnd` and `phaseAfter`. Temporary skills end, too. Extra turns still follow. */
  endTurn(): void {
    const turn = game.unwindTo('phase')
    if (!turn) return
    dropEventAndQueue(turn)
    game.resetSkills()
  },
  /** Drops the current turn and all extra turns, and continues with a turn of `first`. Temporary skills stay: see `resetSkills()`. */
  restartTurns(first: Player): void {
    const loop = game.unwindTo('phaseLoop')
    if (!loop) return
    dropQueuedEvents(loop)
    loop.player = first
    loop.step = 0
    game.restartRescues()
  },
  /** Asks again to rescue seats without hit points, after `unwindTo()` has dropped a running rescue. */
  restartRescues(): void {
    for (const seat of game.players) seat.dying({})
  },
  /** Ends the current play phase after the current use. */
  endPlayPhase(): void {
    const phase = findAncestorByName('phaseUse')
    if (phase) phase.skipped = true
  },
}
define(lib.element.event, eventMethods)
define(game, gameMethods)

declare global {
  interface GameEvent extends Of<typeof eventMethods> {}
  interface Game extends Of<typeof gameMethods> {}
}
