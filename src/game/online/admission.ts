/** Whoever asks to come in is given their seat back, a free one, leave to look on, or a reason why not. */
import { define } from '../base/define.ts'
import { type Settings, getOwn, isRecord, nicknameOf, readText } from '../base/protocol.ts'
import { sendCardDialogs } from '../engine/effects/dialogs.ts'
import { label, seatOf, transmit } from './connections.ts'
import { buildHash } from './security.ts'
import { message } from './messages.ts'
import { markReconnected } from './grace.ts'
import { avatarOf, isFree } from './waiting.ts'

/** Milliseconds in which a guest must have built the table. */
const TIMEOUT = 60_000
const MAX_SECRET_LENGTH = 100

export const refuse = (guest: Connection, reason: string): void => void guest.send('denied', reason).close()

/** Only the seat of a guest can be had. */
const formerSeat = ({ id }: Settings): Player | undefined => {
  const seat = game.connectPlayers?.find(({ playerid }) => playerid && playerid === id) ?? getOwn(lib.playerOL!, id)
  return seat?.ws && seat
}

/** Whoever has shown no secret is believed while the seat is offline. */
const isProven = ({ secret }: Settings, { ws: former }: Player): boolean => (former.secret ? former.secret === secret : former.closed)

type Marks = [seat: Player, id: string, info: any, character?: string][]

const marksOf = (seat: Player): Marks => Object.entries(seat.marks).map(([id, { info, _name }]) => [seat, id, info, _name])

/** What a table's picture leaves out, and is otherwise told only when it changes. */
const sendDetails = (guest: Connection): void => {
  guest.send(
    (skills: SkillState, marks: Marks, current: Player | undefined, counts: object, pile: number, tags: Status['cardtag']) => {
      game.me.applySkills(skills)
      for (const [seat, id, info, character] of marks)
        seat.marks[id] ??= character ? seat.markCharacter(character, info) : seat.mark(id, info)
      if (lib.config.glow_phase) current?.classList.add('glow_phase')
      Object.assign(_status, { currentPhase: current, cardtag: tags })
      Object.assign(game, counts)
      ui.updatePile(pile)
      // The cards on the table were made before their tags were known.
      for (const id of Object.values(tags ?? {}).flat()) {
        const card = lib.cardOL![id]
        card?.init([card.suit, card.number, card.name, card.nature])
      }
    },
    get.skillState(),
    Object.values(lib.playerOL!).flatMap(marksOf),
    _status.currentPhase,
    { phaseNumber: game.phaseNumber, roundNumber: game.roundNumber },
    ui.cardPile.childElementCount,
    _status.cardtag,
  )
}

/** The game goes on while the guest builds the table: what happens meanwhile is kept for it. */
const sendTable = (guest: Connection, watched?: Player): void => {
  const action = watched ? null : _status.onreconnect
  guest.send('reinit', lib.configOL, get.arenaState(), game.getState?.() ?? {}, game.ip, watched?.playerid, action)
  Object.assign(guest, { admitted: true, backlog: [] })
  sendDetails(guest)
  sendCardDialogs(guest)
  setTimeout(() => guest.inited || guest.close(), TIMEOUT)
}

const giveBack = (guest: Connection, seat: Player): void => {
  const former: Connection = seat.ws
  // It may not have noticed yet that its page is gone. A page that is still there must not take the seat back by itself.
  refuse(former, 'moved')
  Object.assign(guest, { id: seat.playerid, secret: former.secret })
  Object.assign(seat, { ws: guest, isAuto: false })
  label(seat)
  sendTable(guest)
  if (seat.mayGiveUp) seat.showGiveup()
}

const sendSpectatorsAway = (): void => {
  lib.configOL.observe = false
  game.publishRoom()
  for (const spectator of lib.host!.observing.slice()) spectator.close()
}

const letWatch = (guest: Connection): void => {
  lib.host!.observing.push(guest)
  ui.removeObserve ??= ui.create.system('移除旁观', sendSpectatorsAway, true)
  sendTable(guest, game.players[0])
}

/** A guest whose old line died unnoticed still sits there, and gets no second seat. */
const giveSeat = (guest: Connection, { nickname, avatar, secret }: Settings, former?: Player): void => {
  const seat = former ?? game.connectPlayers!.find(isFree)
  if (!seat) return refuse(guest, 'number')
  const { ws: ghost, playerid = guest.id } = seat
  guest.id = playerid
  Object.assign(guest, {
    admitted: true,
    nickname: nicknameOf(nickname),
    avatar: avatarOf(avatar),
    secret: readText(secret, MAX_SECRET_LENGTH),
  })
  Object.assign(seat, { playerid: guest.id, ws: guest }).initOL(guest.nickname!, guest.avatar!)
  if (ghost) refuse(ghost, 'moved')
  guest.send('init', guest.id, lib.configOL, game.ip, window.isTavrikServer, game.roomId)
}

define(message.server, {
  init(version, request, token) {
    const who = isRecord(request) ? request : {}
    const former = formerSeat(who)
    const seat = former && isProven(who, former) ? former : undefined
    if (lib.host!.banned.includes(token)) refuse(this, 'banned')
    else if (seat && !_status.waitingForPlayer) giveBack(this, seat)
    // Its old line may have died unnoticed: its page comes again until that has ended.
    else if (former && !former.ws.secret && !_status.waitingForPlayer) this.close()
    else if (version !== lib.versionOL || (who.build && who.build !== buildHash())) refuse(this, 'version')
    else if (_status.waitingForPlayer) giveSeat(this, who, seat)
    else if (game.phaseNumber > 0 && lib.configOL.observe && game.players.length) letWatch(this)
    else refuse(this, 'gaming')
  },
  inited() {
    if (this.inited || this.backlog) return
    this.inited = true
    if (_status.waitingForPlayer) game.updateWaiting()
    markReconnected(seatOf(this))
  },
  reinited() {
    const { backlog } = this
    if (!backlog) return
    Object.assign(this, { inited: true, backlog: undefined })
    for (const text of backlog) transmit(this, text)
    markReconnected(seatOf(this))
  },
} satisfies Lib['message']['server'])
