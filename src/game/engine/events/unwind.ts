/** Leaving the ordinary course of events: a stage that is fired again, and events that are dropped half done. */
import { define } from '../../base/define.ts'
import { closeAbandonedDialogs } from '../effects/dialogs.ts'
import { findAncestor } from './ancestors.ts'

const named = (name: string): GameEvent | undefined => findAncestor((event) => event.name === name)

/** What is firing the skills that react to an event. */
const arrangementOf = (trigger: GameEvent): GameEvent | undefined =>
  findAncestor((event) => event.name === 'arrangeTrigger' && event._trigger === trigger)

const dropQueued = ({ next, after }: GameEvent): void => {
  for (const event of [...next.splice(0), ...after.splice(0)]) drop(event)
}

/** An event never goes on: it puts back the cards and dialogs that it holds, and so do those that wait in it. */
const drop = (event: GameEvent): void => {
  dropQueued(event)
  if (!event.finished) event._oncancel?.()
  if (event.name === 'dying' && event.step > 0 && _status.dying.remove(event.player))
    game.broadcast((seats: Player[]) => (_status.dying = seats), _status.dying)
  event.untrigger(true)
  event.finish()
}

const stages = {
  /** Leaves the event's stages out: no skill hears of this loss, gain or death. */
  quiet(this: GameEvent): GameEvent {
    this._triggered = undefined
    return this
  },
  /** In a skill that reacts to this event: the skills that wait behind it do not fire. The event itself goes on. */
  dropReactions(this: GameEvent): void {
    this.untrigger()
    arrangementOf(this)?.list.splice(0)
  },
  /** In a skill that has turned this event on another seat: the stage that it heard is fired anew, in place of the skills that waited. */
  refire(this: GameEvent): void {
    const name = arrangementOf(this)!.triggername!
    this.dropReactions()
    // What a card does to one target has each stage under two names.
    const stage = this.type === 'card' && /(Before|Begin|End|After)$/.exec(name)?.[0]
    for (const each of stage ? ['useCardTo' + stage, this.name + stage] : [name]) this.trigger(each)
  },
}

const jumps = {
  /**
   * Drops all that happens below an event, or below the nearest one of a name, and answers that event: it goes on with what it has
   * queued and its next step. What the calling step has queued so far is dropped too; what it queues afterwards happens.
   */
  unwindTo(ancestor: GameEvent | string): GameEvent | undefined {
    const goal = findAncestor((event) => event === ancestor || event.name === ancestor)
    if (!goal) return undefined
    for (let event = _status.event; event !== goal; event = event.parent!) drop(event)
    closeAbandonedDialogs()
    game.closeTempControl()
    return (_status.event = goal)
  },
  /** Ends the running turn at once, without `phaseEnd` and `phaseAfter`, and with it the temporary skills. Extra turns still come. */
  endTurn(): void {
    const turn = game.unwindTo('phase')
    if (!turn) return
    drop(turn)
    game.resetSkills()
  },
  /** Drops the running turn and the extra turns that wait; the turns begin anew with this seat. Skills stay: see `resetSkills`. */
  restartTurns(first: Player): void {
    const loop = game.unwindTo('phaseLoop')
    if (!loop) return
    dropQueued(loop)
    loop.player = first
    loop.step = 0
  },
  /** The running play phase ends when what is being used has resolved. */
  endPlayPhase(): void {
    const phase = named('phaseUse')
    if (phase) phase.skipped = true
  },
}
define(lib.element.event, stages)
define(game, jumps)

declare global {
  interface GameEvent extends Of<typeof stages> {}
  interface Game extends Of<typeof jumps> {}
}
