/** Joins a running game, as a reconnecting guest or as a spectator: rebuilds the table from the host's state. */
import { define } from '../base/define.ts'
import { showDelayedTrick } from '../engine/effects/delayed.ts'
import { joinRoom } from './guest.ts'
import { message } from './messages.ts'

declare global {
  interface Player {
    /** Supplied by modes: restores a seat's characters and role badge from the result of `getState`. */
    setModeState?(state: Record<string, any>): void
  }
  interface Status {
    /** Set by a mode on the host: a function that guests run after a reconnect, with its arguments. */
    onreconnect?: [call: RemoteFunction<any[]>, ...args: unknown[]]
  }
}

type HostState = Record<string, any>

const hidesRolesFromSpectators = (): boolean => !lib.configOL.observe_handcard && ['identity', 'guozhan'].includes(get.mode())

const showRole = (seat: Player, { identityNode }: HostState, watching: boolean): void => {
  const { identity: badge } = seat.node
  if (!game.getIdentityList && identityNode) {
    ;[badge.innerHTML, badge.dataset.color] = identityNode
    return
  }
  const known = !!seat.identity && (!!seat.identityShown || (watching ? !hidesRolesFromSpectators() : seat === game.me))
  seat.setIdentity(known ? seat.identity : 'cai')
  badge.classList.toggle('guessing', !known)
  seat.forceShown = known
}

const restoreSeat = (seat: Player, state: HostState, watching: boolean): void => {
  const { name, name2, nickname, identity, identityShown, hp, maxHp, hujia, sex, side, views } = state
  if (seat.setModeState) seat.setModeState(state)
  else if (name) seat.init(name, name2)
  Object.assign(seat, { nickname, identity, identityShown, hp, maxHp, hujia, sex, side })
  seat.setNickname(state.nameLine)
  if (state.linked) seat.addLink()
  seat.classList.toggle('turnedover', state.turnedover)
  seat.directgain(state.handcards.toReversed())
  for (const card of state.equips) seat.$equip(card)
  for (let i = views.length; i--;) showDelayedTrick(seat, state.judges[i], views[i] ?? undefined)
  if (!seat.setModeState) showRole(seat, state, watching)
  if (name) seat.update()
  if (!state.dead) return
  seat.classList.add('dead')
  for (const part of ['hp', 'equips', 'count']) seat.node[part].hide()
  if (lib.config.die_move !== 'off') seat.$dieflip(lib.config.die_move)
  seat.$dieAfter?.()
}

/** Creates the seats, with the seat `own` at the bottom, and returns the decoded state. */
const buildTable = (encoded: HostState, own: string): HostState => {
  const count = Number(encoded.number)
  const states = Object.entries<HostState>(encoded.players)
  ui.arena.setNumber(count)
  for (const [id, { position, dead }] of states) {
    const seat = (lib.playerOL![id] = ui.create.player(ui.arena))
    seat.playerid = id
    seat.animate('start').dataset.position = String((position - encoded.players[own].position + count) % count)
    game[dead ? 'dead' : 'players'].push(seat)
  }
  game.me = lib.playerOL![own]
  game.arrangePlayers()
  ui.create.me(true)
  // Decode the state last, because it refers to the seats.
  return get.parsedResult(encoded)
}

/** When a spectator presses a living seat, shows the table from the perspective of this seat. */
const watchSeat = (seat: Player): void => {
  const { me: previous } = game
  const kingdoms = get.mode() === 'guozhan'
  if (seat === previous || !seat.isAlive() || (kingdoms && hidesRolesFromSpectators())) return
  game.swapPlayer(seat)
  if (!kingdoms) return
  if (!previous.identityShown) {
    previous.node.identity.firstChild!.textContent = '猜'
    previous.node.identity.dataset.color = 'unknown'
  }
  if (!seat.identityShown) seat.node.identity.firstChild!.textContent = ''
}

const startSpectating = (): void => {
  const stopSpectating = (): void => {
    game.saveConfig('reconnect_info')
    game.reload()
  }
  ui.exitroom ??= ui.create.system('退出旁观', stopSpectating, true)
  ui.window.classList.add('spectating')
  ui.arena.classList.toggle('observe', !lib.configOL.observe_handcard)
  _status.event.custom = { add: {}, replace: { target: watchSeat } }
}

const resumePlaying = (action?: Status['onreconnect']): void => {
  ui.create.chat()
  ui.exitroom?.remove()
  delete ui.exitroom
  if (action) action[0](...action.slice(1))
  if (game.me.isDead() || _status.over) ui.create.exit()
}

define(message.client, {
  reinit(settings: HostState, named: HostState, modeState: unknown, ip: string, watched?: string, action?: Status['onreconnect']) {
    if (watched) delete game.onlineID
    joinRoom({ settings, ip, servermode: named.servermode, roomId: watched ? undefined : named.roomId }, (mode) => {
      mode.onreinit?.()
      Object.assign(_status, { mode: named.mode, gameStarted: true })
      game.finishCards()
      const { players, dying, over, inpile } = buildTable(named, watched ?? game.onlineID!)
      for (const id in players) restoreSeat(lib.playerOL![id], players[id], !!watched)
      Object.assign(_status, { dying: dying ?? [], over: !!over })
      lib.inpile = inpile
      game.updateState?.(get.parsedResult(modeState))
      ui.auto.show()
      ui.showSystemButtons()
      game.showHistory()
      if (watched) startSpectating()
      else resumePlaying(get.parsedResult(action))
      ui.updatehl()
      game.send('reinited')
    })
  },
})
