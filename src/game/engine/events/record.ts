/** Events: everything that happens in a game is an event object with these fields and methods. */
import { define } from '../../base/define.ts'
import { findAncestor } from './ancestors.ts'
import { InfiniteLoopError } from './errors.ts'
import { EventFields } from './fields.ts'

declare global {
  interface GameEvent extends Omit<Of<typeof eventMethods>, 'set'> {
    name: string
    step: number
    finished: boolean
    /** Queued child events. */
    next: GameEvent[]
    /** Events that run after this event. */
    after: GameEvent[]
    parent?: GameEvent
    content: StepRunner
    /** The result for the parent event: an object or a string. */
    get result(): Result | undefined
    set result(result: object | string | undefined)
    type?: string
    player: Player
    source: Player
    target: Player
    targets: Player[]
    card: CardLike
    cards: Card[]
    skill?: string
    forced?: boolean
    num: number
    /** The name of the trigger that a skill reacts to. */
    triggername?: string
    /** The event continues even if its player is dead. */
    forceDie?: boolean
    /** The event continues even if its player is temporarily out of the game. */
    includeOut?: boolean
    /** The last stage that has fired: 0 none, 1 Before, 2 Begin, 3 End, 4 After, 5 cancelled. Undefined: the event has no stages. */
    _triggered?: number
    /** The event that triggered this event. */
    _trigger: GameEvent
    /** The result of the last child event that had one. */
    _result: Result
    /** The fields set with `set()`. If an online guest makes the choice, these fields are sent along. */
    _set: [key: string, value: unknown][]
    /** The arguments of the method that created a choice. A guest's page calls the method with the same arguments. */
    _args?: unknown[]
    _modparent?: GameEvent
    _notrigger: Player[]
    _aiexclude: Card[]
    _oncancel?: () => void
    _begun?: boolean
    /** The asynchronous step that the game has paused for. */
    awaited?: Promise<unknown>
    _rand?: number
    logvid?: string
    /** Fields that only one skill uses. */
    [privateValue: `$${string}`]: any
  }
}

/** An event with more queued children than this is in an infinite loop. */
const MAX_CHILDREN = 10_000

const gameMethods = {
  /** Queues a new event. If `trigger` is false, the event triggers no skills. */
  createEvent(name: string, trigger?: boolean, owner: GameEvent = _status.event): GameEvent {
    const event = new EventFields(name) as unknown as GameEvent
    if (trigger !== false && !game.online) event._triggered = 0
    if (owner.next.push(event) > MAX_CHILDREN) throw new InfiniteLoopError()
    return event
  },
}

const queueContent = (event: GameEvent, content: Content, fields: object = {}): GameEvent => {
  const next = game.createEvent(event.name + 'Inserted', false, event).setContent(content)
  return next.set(Object.entries(fields))
}

const eventMethods = {
  finish(this: GameEvent): void {
    this.finished = true
  },
  /** Ends this event without firing its last stages, and cleans up. For example, cards that a seat was going to gain are discarded. */
  cancel(this: GameEvent): void {
    if (!this.finished) this._oncancel?.()
    this._oncancel = undefined
    this.untrigger(true)
    this.finish()
    this.trigger(this.name + 'Cancelled')
  },
  /** Continues with the given step. */
  goto(this: GameEvent, step: number): void {
    // The loop adds 1 after each step. In an asynchronous step, it has already done so after the first `await`.
    this.step = this.awaited ? step : step - 1
  },
  /** Repeats the current step. */
  redo(this: GameEvent): void {
    this.step--
  },
  /** Sets a field, or several fields if called with an array of pairs. `send()` passes the fields on to an online guest. */
  set(this: GameEvent, ...pair: [pairs: unknown[]] | [key: string, value: any]): GameEvent {
    if (pair.length === 1) {
      for (const entry of pair[0]) if (Array.isArray(entry)) this.set(entry[0], entry[1])
      return this
    }
    const [key, value] = pair
    if (typeof key !== 'string') {
      console.log('warning: using non-string object as event key')
      console.log(key, value)
      console.log(_status.event)
    }
    ;(this as Record<string, any>)[key] = value
    this._set.push([key, value])
    return this
  },
  /**
   * Sets the content: an array of steps, a function with `'step 0'` markers, or a name in `lib.element.content`. If the content is invalid,
   * reports this and ends the event.
   */
  setContent(this: GameEvent, content: string | Content): GameEvent {
    try {
      this.content = lib.init.parse(typeof content === 'string' ? lib.element.content[content] : content)
    } catch (error) {
      game.reportError(error, { id: this.name })
      this.content = ({ event }) => event.finish()
    }
    return this
  },
  /** Returns the id of the entry in the history bar for the use that this event belongs to. */
  getLogv(this: GameEvent): string | undefined {
    for (let level = 1; level <= 3; level++) {
      const { logvid } = this.getParent(level)
      if (logvid) return logvid
    }
  },
  /** Sends the choice to the online guest who plays the seat, and waits for the answer. */
  send(this: GameEvent): void {
    this.player.send(
      function (name: string, args: unknown[], set: unknown[], parent: unknown, skills: SkillState) {
        game.me.applySkills(skills)
        const next: GameEvent = (game.me as any)[name](...args)
        next.set(set)
        if (next._backupevent) next.backup(next._backupevent)
        next._modparent = parent as GameEvent
        game.resume()
      },
      this.name,
      this._args ?? [],
      this._set,
      get.stringifiedResult(this.parent, 3),
      get.skillState(this.player),
    )
    this.player.wait()
    game.pause()
  },
  /** Clears the cached lists of what can be selected. */
  resume(this: GameEvent): void {
    this._cardChoice = this._targetChoice = this._skillChoice = undefined
  },
  /**
   * Returns an ancestor by level (1 is the parent) or by name. If there is none, returns `{}`. With `forced`, a search by name returns
   * `null` instead.
   */
  getParent(this: GameEvent, level?: number | string, forced?: boolean): GameEvent {
    const none = (typeof level === 'string' && forced === true ? null : {}) as GameEvent
    let event = game.online && this._modparent ? this._modparent : this.parent
    if (typeof level === 'number') for (; event && level > 1; level--) event = event.parent
    else if (level) event = event && findAncestor(({ name }) => name === level, event, 20)
    return event ?? none
  },
  /** For a choice in a skill: returns the event that the skill reacts to. */
  getTrigger(this: GameEvent): GameEvent {
    return this.getParent()._trigger
  },
  /** Returns the same random number for the whole event, so that repeated checks agree. */
  getRand(this: GameEvent): number {
    return (this._rand ??= Math.random())
  },
  /** Runs content before the next step of this event. */
  insert(this: GameEvent, content: Content, fields?: object): GameEvent {
    return queueContent(this, content, fields)
  },
  /** Runs content when this event has closed. */
  insertAfter(this: GameEvent, content: Content, fields?: object): GameEvent {
    const next = queueContent(this, content, fields)
    this.next.remove(next)
    this.after.push(next)
    return next
  },
  /** Whether the local player makes the decisions in this event. False during auto-play. */
  isMine(this: GameEvent): boolean {
    return !!this.player && this.player === game.me && !_status.auto && !this.player.isMad()
  },
  isOnline(this: GameEvent): boolean {
    return !!this.player && this.player.isOnline()
  },
  /** False for damage that an iron chain has passed on. */
  notLink(this: GameEvent): boolean {
    const { name } = this.getParent()
    return name !== '_lianhuan' && name !== '_lianhuan2'
  },
  /** Drops the queued skills that react to this event, or only those of `seat`. With `all`, drops all queued events. */
  untrigger(this: GameEvent, all?: boolean, seat?: Player): void {
    if (all) {
      this.next.length = 0
      this._triggered = 5
    } else if (seat) {
      this._notrigger.add(seat)
      this.next = this.next.filter((child) => child.player !== seat)
    } else this.next = this.next.filter((child) => child._trigger !== this)
  },
}

define(game, gameMethods)
define(lib.element.event, eventMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
