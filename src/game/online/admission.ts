/** Admits guests: each gets their former seat, a free seat, a place as a spectator, or a refusal. */
import { define } from '../base/define.ts'
import { type Settings, getOwn, isRecord, readNickname, readText } from '../base/protocol.ts'
import { sendCardDialogs } from '../engine/effects/dialogs.ts'
import { showNickname, findGuestSeat, sendText } from './connections.ts'
import { getBuildHash } from './security.ts'
import { message } from './messages.ts'
import { markReconnected } from './grace.ts'
import { getValidAvatar, isFreeSeat } from './waiting.ts'

/** How long a guest may take to build the table before being disconnected. */
const TABLE_TIMEOUT_MS = 60_000
const MAX_SECRET_LENGTH = 100

export const refuseGuest = (guest: Connection, reason: string): void => void guest.send('denied', reason).close()

/** Returns the seat that a guest had before a reconnect. Only seats of guests can be claimed. */
const findFormerSeat = ({ id }: Settings): Player | undefined => {
  const seat = game.connectPlayers?.find(({ playerid }) => playerid && playerid === id) ?? getOwn(lib.playerOL!, id)
  return seat?.ws && seat
}

/** Returns whether the guest knows the seat's secret. A seat without a secret can be claimed after its old connection has closed. */
const hasValidSecret = ({ secret }: Settings, { ws: former }: Player): boolean => (former.secret ? former.secret === secret : former.closed)

type MarkStates = [seat: Player, id: string, info: any, character?: string][]

const listMarkStates = (seat: Player): MarkStates => Object.entries(seat.marks).map(([id, { info, _name }]) => [seat, id, info, _name])

/** Sends a guest the skills, marks and other state that the message `reinit` does not contain. */
const sendExtraState = (guest: Connection): void => {
  guest.send(
    (skills: SkillState, marks: MarkStates, current: Player | undefined, counts: object, pile: number, tags: Status['cardtag']) => {
      game.me.applySkills(skills)
      for (const [seat, id, info, character] of marks)
        seat.marks[id] ??= character ? seat.markCharacter(character, info) : seat.mark(id, info)
      if (lib.config.glow_phase) current?.classList.add('glow_phase')
      Object.assign(_status, { currentPhase: current, cardtag: tags })
      Object.assign(game, counts)
      ui.updatePile(pile)
      // Update the faces of the tagged cards: their tags were not known when the cards were created.
      for (const id of Object.values(tags ?? {}).flat()) {
        const card = lib.cardOL![id]
        card?.init([card.suit, card.number, card.name, card.nature])
      }
    },
    get.skillState(),
    Object.values(lib.playerOL!).flatMap(listMarkStates),
    _status.currentPhase,
    { phaseNumber: game.phaseNumber, roundNumber: game.roundNumber },
    ui.cardPile.childElementCount,
    _status.cardtag,
  )
}

/** Sends the table to a guest. The game continues while the guest builds the table, and later messages are queued. */
const sendTable = (guest: Connection, watched?: Player): void => {
  const action = watched ? null : _status.onreconnect
  guest.send('reinit', lib.configOL, get.arenaState(), game.getState?.() ?? {}, game.ip, watched?.playerid, action)
  Object.assign(guest, { admitted: true, backlog: [] })
  sendExtraState(guest)
  // The state of the seats does not contain the cards that are stored under 木牛流马.
  for (const seat of game.players) {
    const muniu = seat.getEquip('muniu')
    if (muniu) lib.skill.muniu_skill.sync!(muniu)
  }
  sendCardDialogs(guest)
  setTimeout(() => guest.inited || guest.close(), TABLE_TIMEOUT_MS)
}

const giveBackSeat = (guest: Connection, seat: Player): void => {
  const oldConnection: Connection = seat.ws
  // The guest's old connection may still look open. "moved" keeps the old page from reconnecting.
  refuseGuest(oldConnection, 'moved')
  Object.assign(guest, { id: seat.playerid, secret: oldConnection.secret })
  Object.assign(seat, { ws: guest, isAuto: false })
  showNickname(seat)
  sendTable(guest)
  if (seat.mayGiveUp && seat.isAlive() && !_status.over) seat.showGiveup()
}

const removeSpectators = (): void => {
  lib.configOL.observe = false
  game.publishRoom()
  for (const spectator of lib.host!.observing.slice()) spectator.close()
}

const addSpectator = (guest: Connection): void => {
  lib.host!.observing.push(guest)
  ui.removeObserve ??= ui.create.system('移除旁观', removeSpectators, true)
  sendTable(guest, game.players[0])
}

/** Gives a guest in the waiting room their former seat, or else a free one. */
const assignSeat = (guest: Connection, { nickname, avatar, secret }: Settings, former?: Player): void => {
  const seat = former ?? game.connectPlayers!.find(isFreeSeat)
  if (!seat) return refuseGuest(guest, 'number')
  const { ws: oldConnection, playerid = guest.id } = seat
  guest.id = playerid
  Object.assign(guest, {
    admitted: true,
    nickname: readNickname(nickname),
    avatar: getValidAvatar(avatar),
    secret: readText(secret, MAX_SECRET_LENGTH),
  })
  Object.assign(seat, { playerid: guest.id, ws: guest }).initOL(guest.nickname!, guest.avatar!)
  if (oldConnection) refuseGuest(oldConnection, 'moved')
  guest.send('init', guest.id, lib.configOL, game.ip, window.isTavrikServer, game.roomId)
}

define(message.server, {
  init(version, request, token) {
    const profile = isRecord(request) ? request : {}
    const former = findFormerSeat(profile)
    const seat = former && hasValidSecret(profile, former) ? former : undefined
    if (lib.host!.banned.includes(token)) refuseGuest(this, 'banned')
    else if (seat && !_status.waitingForPlayer) giveBackSeat(this, seat)
    // The guest's old connection may still look open. Close the new one; the guest will retry.
    else if (former && !former.ws.secret && !_status.waitingForPlayer) this.close()
    else if (version !== lib.versionOL || (profile.build && profile.build !== getBuildHash())) refuseGuest(this, 'version')
    else if (_status.waitingForPlayer) assignSeat(this, profile, seat)
    else if (game.phaseNumber > 0 && lib.configOL.observe && game.players.length) addSpectator(this)
    else refuseGuest(this, 'gaming')
  },
  inited() {
    if (this.inited || this.backlog) return
    this.inited = true
    if (_status.waitingForPlayer) game.updateWaiting()
    markReconnected(findGuestSeat(this))
  },
  reinited() {
    const { backlog } = this
    if (!backlog) return
    Object.assign(this, { inited: true, backlog: undefined })
    for (const text of backlog) sendText(this, text)
    markReconnected(findGuestSeat(this))
  },
} satisfies Lib['message']['server'])
