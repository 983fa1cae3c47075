/** What a host does for its guests: the same calls on every page, and waiting for their answers. Offline it costs nothing. */
import { isHosting } from '../base/hosting.ts'
import { define } from '../base/define.ts'

declare global {
  /** A function that travels to the guests as its text, with its arguments. */
  type Call<Args extends any[]> = (...args: Args) => unknown
  /** Takes a seat's answer. `false` keeps the game waiting; a function runs in place of going on. */
  type Answered = (answer: any, seat: Player) => unknown

  interface Game {
    getState?(): unknown
    updateState?(state: any): void
  }
  interface Player {
    /** Every seat's countdown runs while this one chooses: nobody shall see whose skill it is. */
    _hide_all_timer?: boolean
    getModeState?(): unknown
  }
}

/** How long an answer may be late, in milliseconds. */
const GRACE = 5000

const host = {
  /** Runs a function on every guest's page. */
  broadcast<Args extends any[]>(call: string | Call<Args>, ...args: Args): void {
    if (!isHosting()) return
    for (const guest of lib.host?.clients ?? []) if (guest.inited || guest.backlog) guest.send(call, ...args)
  },
  /** The same, and here too. A text names a guest's handler. On a guest's page nothing happens: its host calls. */
  broadcastAll<Args extends any[]>(call: string | Call<Args>, ...args: Args): void {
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

const WAITING = '_tavrik_waiting'
const isAwaited = (entry: any): boolean => entry === WAITING || (typeof entry === 'function' && entry[WAITING])

const seats = {
  /** Runs a function on the page of the guest who plays this seat. */
  send<Args extends any[]>(this: Player, call: string | Call<Args>, ...args: Args): Player {
    if (this.ws && !this.ws.closed) this.ws.send(call, ...args)
    return this
  },
  /** The host waits for this seat's answer. A guest who is late is answered for by the computer, and leaves. */
  wait(this: Player, answered?: Answered): void {
    const record = lib.host
    if (!record) return
    const { torespond, torespondtimeout } = record
    torespond[this.playerid] = answered ? Object.assign(answered, { [WAITING]: true }) : WAITING
    clearTimeout(torespondtimeout[this.playerid])
    if (!this.ws || this.ws.closed) return
    const limit = lib.configOL.choose_timeout * 1000
    const { event } = _status
    if (event.getParent().skillHidden) {
      this._hide_all_timer = true
      for (const seat of game.players) seat.showTimer(limit)
    } else if (!event._global_waiting) this.showTimer(limit)
    torespondtimeout[this.playerid] = setTimeout(() => {
      const { ws } = this
      // Before the game goes on, which may ask this seat again.
      ws.close()
      if (torespond === record.torespond && isAwaited(torespond[this.playerid])) this.unwait('ai')
    }, limit + GRACE)
  },
  /** This seat has answered. With the last answer the game goes on. */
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
    if (!isAwaited(answered)) return
    const then = typeof answered === 'function' ? answered(answer, this) : undefined
    torespond[this.playerid] = answer
    if (Object.values(torespond).some(isAwaited)) return
    event.result = answer
    event.resultOL = torespond
    record.torespond = {}
    if (typeof then === 'function') then(event.resultOL)
    else if (_status.paused && then !== false) game.resume()
  },
  /** A guest's page takes over what its host knows of the skills. */
  applySkills(this: Player, snapshot: SkillState): void {
    for (const [key, value] of Object.entries(snapshot) as [string, any][]) {
      if (key === 'global') lib.skill.global = value
      else if (key === 'skillinfo') for (const id in value) (lib.skill[id] ??= {}).chooseButton = value[id]
      else if (key === 'stat') this.stat = [value]
      else if (lib.playerOL?.[key]) Object.assign(lib.playerOL[key], value)
    }
  },
  /** What a guest who comes back must know of this seat. */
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
define(game, host)
define(lib.element.player, seats)

declare global {
  interface Game extends Of<typeof host> {}
  interface Player extends Of<typeof seats> {}
}
