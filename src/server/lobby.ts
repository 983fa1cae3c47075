/** The lobby: six rooms, who is there, and the matches that they have announced. It passes on what hosts and guests say, unread. */
import { randomInt } from 'node:crypto'
import type { ClientEntry, Handlers, RoomEntry, Settings } from '../game/base/protocol.ts'
import { AVATAR, NICKNAME, ROOMS, getOwn, isBetween, isRecord, nicknameOf, parseMessage, readText } from '../game/base/protocol.ts'
import { createKeys } from './keys.ts'
import { createMatches } from './matches.ts'

/** The way to a page. */
interface ClientConnection {
  address?: string
  send(text: string): void
  /** Sends what a guest says, and tells when that has gone out. */
  pass(text: string, done: () => void): void
  /** How many bytes of its guests may still wait for it. */
  space(): number
  close(): void
  /** Says why before it closes. */
  refuse(reason: string): void
  /** The page has said who it is. False when that is somebody who may not come. */
  identify(key: string): boolean
}

/** Whoever runs the lobby can turn them away by these. */
export interface Visitor {
  key: string
  nickname: string
  address?: string
}

interface Room {
  owner: Client
  config?: Settings
  /** A page that only hosts waits here for a guest to set the room up. */
  servermode?: boolean
  /** That guest, until the room is open. */
  configurer?: Client
  /** Known to the owner only. */
  secret?: string
  /** Ends the room of an owner who was cut off, or who never sets it up. */
  ending?: NodeJS.Timeout
  /** The keys of those who came last: only they wait for an owner who was cut off. */
  known: (string | undefined)[]
}

interface Client extends ClientConnection {
  wsid: string
  nickname: string
  avatar: string
  key?: string
  status?: string
  room?: Room
  /** Of a guest: all that it says goes there. */
  owner?: Client
  /** Letters of it that have not gone there yet. */
  waiting: number
  /** It only hosts, and is no person. */
  servermode?: boolean
}

/** Milliseconds that a list takes up of everybody's line, and letters that take up one more. Lists for so many go out at once. */
const LISTS = { each: 200, letters: 100, atOnce: 2000 }
/** Milliseconds after which a page that has come has also told its name. */
const GREETING = 1000
const MAX_KNOWN = 50
/** What every guest may have waiting for the host, also when the others have filled its connection. */
const MIN_SPACE = 8192
const MAX_LENGTH = { id: 64, text: 200, settings: 32_768 }

/** The beginning of what a host tells a guest. The rest is one text. */
export const TO_GUEST = /^\s*\[\s*"server"\s*,\s*"send"\s*,\s*"([^"]*)"\s*,\s*(?=")/

const newId = (): string => String(randomInt(1e9, 1e10))
const tell = (client: Client, ...frame: unknown[]): void => client.send(JSON.stringify(frame))

/** Sends a list, which answers its length, at once. When there are many, or long ones, they are merged. */
const seldom = (show: () => number): (() => void) => {
  let busy = 0
  let due = false
  const run = (): void => {
    due = false
    busy = Math.max(busy, performance.now()) + LISTS.each + show() / LISTS.letters
  }
  return () => {
    const wait = busy - LISTS.atOnce - performance.now()
    if (due) return
    if (wait <= 0) return run()
    due = true
    setTimeout(run, wait).unref()
  }
}

const isPlain = (value: unknown): boolean => typeof value !== 'object' || value === null

/** Everybody in the lobby is sent them: plain values and lists of such, and not too many. */
const settingsOf = (value: unknown): Settings | undefined => {
  if (!isRecord(value)) return undefined
  const entries = Object.entries(value).filter(([, item]) => (Array.isArray(item) ? item.every(isPlain) : isPlain(item)))
  return JSON.stringify(entries).length > MAX_LENGTH.settings ? undefined : Object.fromEntries(entries)
}

const lookOf = (nickname: unknown, avatar: unknown) => ({
  nickname: nicknameOf(nickname),
  avatar: readText(avatar, MAX_LENGTH.id) ?? AVATAR,
})

interface LobbyOptions {
  /** Milliseconds for which a room waits for an owner who was cut off, and for the settings of one who has taken it. */
  times: { owner: number; settings: number }
  /** Somebody has come. */
  greet?(visitor: Visitor): void
}

export const createLobby = ({ times, greet }: LobbyOptions) => {
  const rooms = Array.from<Room | undefined>({ length: ROOMS })
  const clients = new Map<unknown, Client>()
  const matches = createMatches()
  const keys = createKeys(matches.names)

  const inRoom = (room: Room): Client[] => [...clients.values()].filter((client) => client.room === room)

  const roomEntry = (room?: Room): RoomEntry => {
    if (room?.servermode) return 'server'
    if (!room?.config) return null
    const people = inRoom(room).filter(({ servermode }) => !servermode).length
    if (!people) tell(room.owner, 'reloadroom')
    return [room.owner.nickname, room.owner.avatar, room.config, people]
  }
  const clientList = (): ClientEntry[] =>
    [...clients.values()]
      .filter(({ servermode }) => !servermode)
      .map(({ nickname, avatar, room, status, wsid }) => [nickname, avatar, !room, status, wsid])

  const tellLobby = (...frame: unknown[]): number => {
    const text = JSON.stringify(frame)
    for (const client of clients.values()) if (!client.room) client.send(text)
    return text.length
  }
  const showRooms = seldom(() => tellLobby('updaterooms', rooms.map(roomEntry), clientList()))
  const showClients = seldom(() => tellLobby('updateclients', clientList()))
  const showMatches = seldom(() => tellLobby('updateevents', matches.coming()))

  const attach = (guest: Client, room: Room): void => {
    Object.assign(guest, { room, owner: room.owner })
    room.known = [guest.key, ...room.known].slice(0, MAX_KNOWN)
    tell(room.owner, 'onconnection', guest.wsid)
  }
  /** Nothing counts that it still says. Its page begins anew, and comes back by itself if it was cut off. */
  const dismiss = (client: Client): void => {
    clients.delete(client.wsid)
    if (client.owner) tell(client.owner, 'onclose', client.wsid)
    client.close()
  }

  const end = (room: Room): void => {
    clearTimeout(room.ending)
    rooms[rooms.indexOf(room)] = undefined
    for (const guest of inRoom(room)) tell(guest, 'selfclose')
  }
  /** What the guests were told last may be lost. They wait in the room for the owner, who tells them all. */
  const hold = (room: Room): void => {
    inRoom(room).forEach(dismiss)
    room.ending = setTimeout(() => {
      end(room)
      showRooms()
    }, times.owner).unref()
  }
  const leave = (client: Client, onPurpose: boolean): void => {
    if (!clients.has(client.wsid)) return
    dismiss(client)
    const { room } = client
    if (room?.owner === client) (onPurpose || !room.secret ? end : hold)(room)
    if (room) showRooms()
    else showClients()
  }

  /** A room that is taken and never set up would be lost to everybody. */
  const awaitSettings = (room: Room): void => {
    room.ending = setTimeout(() => leave(room.owner, true), times.settings).unref()
  }
  const take = (owner: Client, index: number): void => {
    owner.room = rooms[index] = { owner, known: [] }
    awaitSettings(owner.room)
  }

  const guestOf = (owner: Client, id: unknown): Client | undefined => {
    const guest = clients.get(id)
    return guest?.owner === owner ? guest : undefined
  }

  const announce = (client: Client, creator: string, { utc, day, hour, content, nickname, avatar }: Settings): void => {
    const title = readText(content, MAX_LENGTH.text)
    if (!Number.isFinite(utc) || !isBetween(day, 1, 7) || !isBetween(hour, 0, 23) || !title) return
    const match = { utc, day, hour, content: title, ...lookOf(nickname, avatar), creator, id: newId(), members: [creator] }
    const objection = matches.announce(match, client.address)
    if (objection) return tell(client, 'eventsdenied', objection)
    keys.list(creator)
    showMatches()
  }

  const messages: Handlers<Client> = {
    key(value, secret) {
      const key = readText(value, MAX_LENGTH.id)
      if (!key || this.key) return
      if (!keys.accepts(key, readText(secret, MAX_LENGTH.id))) return this.refuse('taken')
      if (!this.identify(key)) return
      this.key = key
      setTimeout(() => this.servermode || greet?.({ key, nickname: this.nickname, address: this.address }), GREETING).unref()
    },
    changeAvatar(nickname, avatar) {
      Object.assign(this, lookOf(nickname, avatar))
      showClients()
    },
    status(text) {
      this.status = readText(text, MAX_LENGTH.text)
      showClients()
    },
    enter(wanted, nickname, avatar, config, mode) {
      if (this.room) return
      const look = lookOf(nickname, avatar)
      Object.assign(this, look, { status: undefined, servermode: false })
      const index = isBetween(wanted, 0, ROOMS - 1) ? wanted : 0
      const room = rooms[index]
      if (!room) {
        take(this, index)
        return tell(this, 'createroom', index)
      }
      const settings = settingsOf(config)
      if (room.servermode && !room.configurer && settings && readText(mode, MAX_LENGTH.id)) {
        this.room = room
        room.configurer = this
        awaitSettings(room)
        Object.assign(room.owner, look)
        tell(room.owner, 'createroom', index, settings, mode)
      } else if (room.config && (clients.has(room.owner.wsid) || room.known.includes(this.key))) attach(this, room)
      else tell(this, 'enterroomfailed')
      showRooms()
    },
    /** A page that only hosts takes the first free room, or the one that it had. */
    server(former) {
      if (this.room) return
      this.servermode = true
      if (Array.isArray(former)) {
        const [index, nickname, avatar] = former
        if (!isBetween(index, 0, ROOMS - 1) || rooms[index]) return tell(this, 'reloadroom', true)
        take(Object.assign(this, lookOf(nickname, avatar)), index)
        return tell(this, 'createroom', index, {}, 'auto')
      }
      const free = rooms.indexOf(undefined)
      if (free >= 0) this.room = rooms[free] = { owner: this, servermode: true, known: [] }
      showRooms()
    },
    config(config, secret) {
      const { room } = this
      const settings = settingsOf(config)
      if (room?.owner === this && settings) {
        const { configurer } = room
        clearTimeout(room.ending)
        Object.assign(room, { config: settings, servermode: false, configurer: undefined, secret: readText(secret, MAX_LENGTH.id) })
        if (configurer && clients.has(configurer.wsid)) attach(configurer, room)
      }
      showRooms()
    },
    /** An owner who was cut off takes its room back, also from a relay that has begun anew. */
    regain(index, secret, nickname, avatar, servermode) {
      if (this.room || !isBetween(index, 0, ROOMS - 1)) return
      const room = rooms[index]
      if (room && (!room.secret || room.secret !== secret)) return tell(this, 'regained', false)
      Object.assign(this, lookOf(nickname, avatar), { servermode: servermode === true })
      tell(this, 'regained', true)
      if (!room) return void take(this, index)
      // The relay may not have noticed that the old line is dead.
      leave(room.owner, false)
      clearTimeout(room.ending)
      const guests = inRoom(room)
      this.room = room
      room.owner = this
      for (const guest of guests) attach(guest, room)
    },
    /** Announces a match, or joins or leaves the one of this id. */
    events(what, key, kind) {
      if (!this.key || key !== this.key) return
      if (isRecord(what)) return announce(this, key, what)
      if (!matches.answer(what, key, kind)) return
      keys.list(key)
      showMatches()
    },
    close(id) {
      const guest = guestOf(this, id)
      if (!guest) return
      dismiss(guest)
      showRooms()
    },
  }

  const owns = (client: Client): boolean => client.room?.owner === client

  /** Whoever fills the owner's line loses their own: nobody may have more waiting there than is left for the others. */
  const tellOwner = (guest: Client, owner: Client, text: string): void => {
    const frame = JSON.stringify(['onmessage', guest.wsid, text])
    guest.waiting += frame.length
    if (guest.waiting > Math.max(owner.space(), MIN_SPACE)) return leave(guest, true)
    owner.pass(frame, () => void (guest.waiting -= frame.length))
  }
  /** False for a frame that says something else. One to a guest may be long, and is read as nothing but a text. */
  const tellGuest = (owner: Client, frame: string): boolean => {
    const [start, id] = TO_GUEST.exec(frame) ?? []
    if (start) guestOf(owner, id)?.send(JSON.parse(frame.slice(start.length, frame.lastIndexOf(']'))))
    return !!start
  }

  const hear = (client: Client, text: string): void => {
    if (!clients.has(client.wsid)) return
    if (client.owner) return tellOwner(client, client.owner, text)
    let frame: unknown[]
    try {
      if (owns(client) && tellGuest(client, text)) return
      frame = parseMessage(text)
    } catch {
      return tell(client, 'denied', 'banned')
    }
    if (frame[0] === 'server') getOwn(messages, frame[1])?.apply(client, frame.slice(2, 7))
  }

  /** A page has come. The lobby must be told what it says, and when it is gone. */
  return (line: ClientConnection) => {
    const client: Client = { ...line, wsid: newId(), nickname: NICKNAME, avatar: AVATAR, waiting: 0 }
    while (clients.has(client.wsid)) client.wsid = newId()
    clients.set(client.wsid, client)
    tell(client, 'roomlist', rooms.map(roomEntry), matches.coming(), clientList(), client.wsid)
    return {
      hosts: () => owns(client),
      hear: (text: string) => hear(client, text),
      leave: (onPurpose: boolean) => leave(client, onPurpose),
    }
  }
}
