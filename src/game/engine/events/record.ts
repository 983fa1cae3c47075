/** The event record: everything that happens in a game is one, and every event carries these operations. */
import { define } from '../../base/define.ts'
import { findAncestor } from './ancestors.ts'
import { InfiniteLoopError } from './errors.ts'
import { EventFields } from './fields.ts'

declare global {
  interface GameEvent extends Omit<Of<typeof methods>, 'set'> {
    name: string
    step: number
    finished: boolean
    /** Children that wait, and events that run after this one has closed. */
    next: GameEvent[]
    after: GameEvent[]
    parent?: GameEvent
    content: Run
    /** What this event hands to its parent: any record, or a word. */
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
    /** The trigger name under which a skill runs. */
    triggername?: string
    /** Goes on although its player is dead, or out of the game. */
    forceDie?: boolean
    includeOut?: boolean
    /** 0 nothing fired, 1 Before, 2 Begin, 3 End, 4 all, 5 stopped; absent: no stages at all. */
    _triggered?: number
    /** The event that made this one happen. */
    _trigger: GameEvent
    /** The result of the last child that gave one. */
    _result: Result
    /** What `set` was given: an online guest's copy of a choice gets it too. */
    _set: [key: string, value: unknown][]
    /** The arguments of a choice builder: a guest's page calls it with the same. */
    _args?: unknown[]
    _modparent?: GameEvent
    _notrigger: Player[]
    _aiexclude: Card[]
    _oncancel?: () => void
    _begun?: boolean
    _rand?: number
    logvid?: string
    /** A skill's private values. */
    [privateValue: `$${string}`]: any
  }
}

/** What queues more on one event does so for ever. */
const MAX_CHILDREN = 10_000

const events = {
  /** Queues a new event on the running one. Only `false` leaves its trigger stages out. */
  createEvent(name: string, trigger?: boolean, owner: GameEvent = _status.event): GameEvent {
    const event = new EventFields(name) as unknown as GameEvent
    if (trigger !== false && !game.online) event._triggered = 0
    if (owner.next.push(event) > MAX_CHILDREN) throw new InfiniteLoopError()
    return event
  },
}

/** An event that runs a body beside the given one. */
const inserted = (event: GameEvent, content: Content, fields: object = {}): GameEvent => {
  const next = game.createEvent(event.name + 'Inserted', false, event).setContent(content)
  return next.set(Object.entries(fields))
}

const methods = {
  finish(this: GameEvent): void {
    this.finished = true
  },
  /** Ends the event without its closing stages. What it has begun is tidied up at once: cards on their way to a seat are discarded. */
  cancel(this: GameEvent): void {
    if (!this.finished) this._oncancel?.()
    this._oncancel = undefined
    this.untrigger(true)
    this.finish()
    this.trigger(this.name + 'Cancelled')
  },
  /** The loop counts on after every step, so this makes `step` the next one. */
  goto(this: GameEvent, step: number): void {
    this.step = step - 1
  },
  redo(this: GameEvent): void {
    this.step--
  },
  /** Sets a field that an online guest's copy of a choice gets too; also a list of [key, value] pairs. */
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
  /** The content: a list of steps, a text body, or the name of an engine body. Of one that cannot be read nothing happens. */
  setContent(this: GameEvent, content: string | Content): GameEvent {
    try {
      this.content = lib.init.parse(typeof content === 'string' ? lib.element.content[content] : content)
    } catch (error) {
      game.reportError(error, { id: this.name })
      this.content = ({ event }) => event.finish()
    }
    return this
  },
  /** The entry of the history bar that this event belongs to. */
  getLogv(this: GameEvent): string | undefined {
    for (let level = 1; level <= 3; level++) {
      const { logvid } = this.getParent(level)
      if (logvid) return logvid
    }
  },
  /** Hands the choice to the guest who plays its seat, and waits. */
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
  /** Forgets what was selectable: the choice bodies call it in their last step. */
  resume(this: GameEvent): void {
    this._cardChoice = this._targetChoice = this._skillChoice = undefined
  },
  /** An ancestor by level (1 is the parent) or by name, 20 levels up at most; an empty record when there is none. */
  getParent(this: GameEvent, level?: number | string, forced?: boolean): GameEvent {
    const none = (typeof level === 'string' && forced === true ? null : {}) as GameEvent
    let event = game.online && this._modparent ? this._modparent : this.parent
    if (typeof level === 'number') for (; event && level > 1; level--) event = event.parent
    else if (level) event = event && findAncestor(({ name }) => name === level, event, 20)
    return event ?? none
  },
  /** In a choice that a skill's body makes: the event that made the skill fire. */
  getTrigger(this: GameEvent): GameEvent {
    return this.getParent()._trigger
  },
  /** One random number for the whole event, so that repeated judgements of a choice agree. */
  getRand(this: GameEvent): number {
    return (this._rand ??= Math.random())
  },
  /** Runs a body before the event's next step. */
  insert(this: GameEvent, content: Content, fields?: object): GameEvent {
    return inserted(this, content, fields)
  },
  /** Runs a body when the event has closed. */
  insertAfter(this: GameEvent, content: Content, fields?: object): GameEvent {
    const next = inserted(this, content, fields)
    this.next.remove(next)
    this.after.push(next)
    return next
  },
  /** The person at this page decides. */
  isMine(this: GameEvent): boolean {
    return !!this.player && this.player === game.me && !_status.auto && !this.player.isMad()
  },
  isOnline(this: GameEvent): boolean {
    return !!this.player && this.player.isOnline()
  },
  /** Not passed along an iron chain. */
  notLink(this: GameEvent): boolean {
    const { name } = this.getParent()
    return name !== '_lianhuan' && name !== '_lianhuan2'
  },
  /** Calls off what waits: everything, what a seat wanted, or all reactions to this event. */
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

define(game, events)
define(lib.element.event, methods)

declare global {
  interface Game extends Of<typeof events> {}
}
