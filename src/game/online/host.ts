/** How a host runs functions on its guests' pages and waits for their answers. */
import { isHosting } from '../base/hosting.ts'
import { define } from '../base/define.ts'
import { receivePendingMessages } from './ping.ts'

declare global {
  /** A remote function: its source is sent to the guests, with its arguments. */
  type RemoteFunction<Args extends any[]> = (...args: Args) => unknown
  /** Receives a seat's answer. The last answer resumes the game, unless this returns `false` or a function to call instead. */
  type AnswerHandler = (answer: any, seat: Player) => unknown

  interface Game {
    getState?(): unknown
    updateState?(state: any): void
  }
  interface Player {
    /** All seats show a countdown, so that players cannot see that this seat is choosing. */
    _hide_all_timer?: boolean
    getModeState?(): unknown
  }
}

/** Time that guests on slow connections get in addition to the time limit of a choice. */
const EXTRA_TIME_MS = 5000

const broadcastFunctions = {
  /** Runs a function on every guest's page. */
  broadcast<Args extends any[]>(call: string | RemoteFunction<Args>, ...args: Args): void {
    if (!isHosting()) return
    for (const guest of lib.host?.clients ?? []) if (guest.inited || guest.backlog) guest.send(call, ...args)
  },
  /** Runs a function on every page, including this one. A string names a message handler. Does nothing on a guest's page. */
  broadcastAll<Args extends any[]>(call: string | RemoteFunction<Args>, ...args: Args): void {
    if (game.online) return
    if (_status.connectMode) game.broadcast(call, ...args)
    if (typeof call === 'string') lib.message.client[call](...args)
    else call(...args)
  },
  syncState(): void {
    if (!_status.connectMode) return
    game.broadcast(
      (state: unknown, seat: Player | undefined, turn: number) => {
        game.updateState?.(state)
        _status.currentPhase = seat
        game.phaseNumber = turn
      },
      game.getState?.(),
      _status.currentPhase,
      game.phaseNumber,
    )
  },
}

const PENDING_ANSWER = '_tavrik_waiting'
const isAnswerPending = (entry: any): boolean => entry === PENDING_ANSWER || (typeof entry === 'function' && entry[PENDING_ANSWER])

const remoteSeatMethods = {
  /** Runs a function on the page of the guest who plays this seat. */
  send<Args extends any[]>(this: Player, call: string | RemoteFunction<Args>, ...args: Args): Player {
    if (this.ws && !this.ws.closed) this.ws.send(call, ...args)
    return this
  },
  /** Waits for this seat's answer. After the timeout the guest is disconnected, and the AI answers. */
  wait(this: Player, answered?: AnswerHandler): void {
    const record = lib.host
    if (!record) return
    const { torespond, torespondtimeout } = record
    torespond[this.playerid] = answered ? Object.assign(answered, { [PENDING_ANSWER]: true }) : PENDING_ANSWER
    clearTimeout(torespondtimeout[this.playerid])
    if (!this.ws || this.ws.closed) return
    const limit = lib.configOL.choose_timeout * 1000
    const { event } = _status
    if (event.getParent().skillHidden) {
      this._hide_all_timer = true
      for (const seat of game.players) seat.showTimer(limit)
    } else if (!event._global_waiting) this.showTimer(limit)
    const awaitAnswer = (): void => {
      const deadline = Date.now() + limit + EXTRA_TIME_MS
      const timer = setTimeout(async () => {
        await receivePendingMessages()
        if (torespondtimeout[this.playerid] !== timer) return
        // The host was asleep or offline. Wait again, because the guest may have received the question late.
        if (Date.now() > deadline + EXTRA_TIME_MS) awaitAnswer()
        else this.ws.close()
      }, limit + EXTRA_TIME_MS)
      torespondtimeout[this.playerid] = timer
    }
    awaitAnswer()
  },
  /** Stores this seat's answer. After the last answer the game resumes. */
  unwait(this: Player, answer: any): void {
    const record = lib.host
    if (!record) return
    const { torespond, torespondtimeout } = record
    const { event } = _status
    if (this._hide_all_timer) {
      delete this._hide_all_timer
      for (const seat of game.players) seat.hideTimer()
    } else if (!event._global_waiting) this.hideTimer()
    clearTimeout(torespondtimeout[this.playerid])
    delete torespondtimeout[this.playerid]
    const answered = torespond[this.playerid]
    if (!isAnswerPending(answered)) return
    const then = typeof answered === 'function' ? answered(answer, this) : undefined
    torespond[this.playerid] = answer
    if (Object.values(torespond).some(isAnswerPending)) return
    event.result = answer
    event.resultOL = torespond
    record.torespond = {}
    if (typeof then === 'function') then(event.resultOL)
    else if (_status.paused && then !== false) game.resume()
  },
  /** Copies the host's skill state to this guest's page. */
  applySkills(this: Player, snapshot: SkillState): void {
    for (const [key, value] of Object.entries(snapshot) as [string, any][]) {
      if (key === 'global') lib.skill.global = value
      else if (key === 'skillinfo') for (const id in value) (lib.skill[id] ??= {}).chooseButton = value[id]
      else if (key === 'stat') this.stat = [value]
      else if (lib.playerOL?.[key]) Object.assign(lib.playerOL[key], value)
    }
  },
  /** Returns the state of this seat, for a guest who joins the running game. */
  getState(this: Player): Record<string, any> {
    const judges = this.getCards('j')
    const { hp, maxHp, nickname, sex, name, name1, name2, hujia, side, identityShown, identity, node } = this
    return {
      ...{ hp, maxHp, nickname, sex, name, name1, name2, hujia, side, identityShown, identity },
      handcards: this.getCards('h'),
      equips: this.getCards('e'),
      judges,
      views: judges.map((card) => card.viewAs),
      position: Number.parseInt(this.dataset.position!),
      identityNode: [node.identity.innerHTML, node.identity.dataset.color],
      nameLine: node.nameol.textContent,
      dead: this.isDead(),
      linked: this.isLinked(),
      turnedover: this.isTurnedOver(),
      ...(this.getModeState && { mode: this.getModeState() }),
    }
  },
}
define(game, broadcastFunctions)
define(lib.element.player, remoteSeatMethods)

declare global {
  interface Game extends Of<typeof broadcastFunctions> {}
  interface Player extends Of<typeof remoteSeatMethods> {}
}
