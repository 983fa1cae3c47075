/** The lobby: six rooms, who is there, and the matches that they have announced. It passes on what hosts and guests say, unread. */
import { randomInt } from 'node:crypto'
import type { ClientEntry, Handlers, Match, RoomEntry, Settings } from '../game/base/frames.ts'
import { AVATAR, NICKNAME, ROOMS, handlerOf, isBetween, isRecord, nicknameOf, readFrame, textOf } from '../game/base/frames.ts'

/** The way to a page. */
interface Line {
  send(text: string): void
  close(): void
  /** The page has said who it is. False when that is somebody who may not come. */
  identify(key: string): boolean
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
  /** Ends the room of an owner who was cut off. */
  ending?: NodeJS.Timeout
  /** The keys of all who have been in there: only they wait for such an owner. */
  known: Set<string | undefined>
}

interface Client extends Line {
  wsid: string
  nickname: string
  avatar: string
  key?: string
  status?: string
  room?: Room
  /** Of a guest: all that it says goes there. */
  owner?: Client
  /** It only hosts, and is no person. */
  servermode?: boolean
}

const MOST_MATCHES = 20
/** Milliseconds from one list that everybody in the lobby is sent to the next of its kind. */
const REST = 200
const LONGEST = { id: 64, text: 200, settings: 32_768 }

const newId = (): string => String(randomInt(1e9, 1e10))
const tell = (client: Client, ...frame: unknown[]): void => client.send(JSON.stringify(frame))

/** Does it at once; when it is asked for again and again, only every so often. */
const seldom = (work: () => void): (() => void) => {
  let resting = false
  let due = false
  const run = (): void => {
    due = resting
    if (resting) return
    resting = true
    work()
    setTimeout(() => {
      resting = false
      if (due) run()
    }, REST)
  }
  return run
}

const isPlain = (value: unknown): boolean => typeof value !== 'object' || value === null

/** Everybody in the lobby is sent them: plain values and lists of such, and not too many. */
const settingsOf = (value: unknown): Settings | undefined => {
  if (!isRecord(value)) return undefined
  const entries = Object.entries(value).filter(([, item]) => (Array.isArray(item) ? item.every(isPlain) : isPlain(item)))
  return JSON.stringify(entries).length > LONGEST.settings ? undefined : Object.fromEntries(entries)
}

const lookOf = (nickname: unknown, avatar: unknown) => ({ nickname: nicknameOf(nickname), avatar: textOf(avatar, LONGEST.id) ?? AVATAR })

/** For so many milliseconds a room waits for an owner who was cut off. */
export const createLobby = (patience: number) => {
  const rooms = Array.from<Room | undefined>({ length: ROOMS })
  const clients = new Map<unknown, Client>()
  let matches: Match[] = []

  const inRoom = (room: Room): Client[] => [...clients.values()].filter((client) => client.room === room)

  const roomEntry = (room?: Room): RoomEntry => {
    if (room?.servermode) return 'server'
    if (!room?.config) return null
    const people = inRoom(room).filter(({ servermode }) => !servermode).length
    if (!people) tell(room.owner, 'reloadroom')
    return [room.owner.nickname, room.owner.avatar, room.config, people]
  }
  const clientList = (): ClientEntry[] =>
    Array.from(clients.values(), ({ nickname, avatar, room, status, wsid }) => [nickname, avatar, !room, status, wsid])
  const comingMatches = (): Match[] => (matches = matches.filter(({ utc }) => utc > Date.now()))
  /** Each page recognises its own key among them. Those of the others are secret. */
  const matchesFor = ({ key }: Client): Match[] => {
    const own = (known: string): string => (known === key ? known : '')
    return comingMatches().map((match) => ({ ...match, creator: own(match.creator), members: match.members.map(own) }))
  }

  const tellLobby = (...frame: unknown[]): void => {
    const text = JSON.stringify(frame)
    for (const client of clients.values()) if (!client.room) client.send(text)
  }
  const showRooms = seldom(() => tellLobby('updaterooms', rooms.map(roomEntry), clientList()))
  const showClients = seldom(() => tellLobby('updateclients', clientList()))
  const showMatches = seldom(() => {
    for (const client of clients.values()) if (!client.room) tell(client, 'updateevents', matchesFor(client))
  })

  const take = (owner: Client, index: number): Room => (owner.room = rooms[index] = { owner, known: new Set() })

  const attach = (guest: Client, room: Room): void => {
    Object.assign(guest, { room, owner: room.owner })
    room.known.add(guest.key)
    tell(room.owner, 'onconnection', guest.wsid)
  }
  /** Its page begins anew, and comes back by itself if it was cut off. */
  const dismiss = (client: Client): void => {
    client.room = client.owner = undefined
    client.close()
  }

  const end = (room: Room): void => {
    rooms[rooms.indexOf(room)] = undefined
    for (const guest of inRoom(room)) tell(guest, 'selfclose')
  }
  /** What the guests were told last may be lost. They wait in the room for the owner, who tells them all. */
  const hold = (room: Room): void => {
    inRoom(room).forEach(dismiss)
    room.ending = setTimeout(() => {
      end(room)
      showRooms()
    }, patience).unref()
  }

  const guestOf = (owner: Client, id: unknown): Client | undefined => {
    const guest = clients.get(id)
    return guest?.owner === owner ? guest : undefined
  }

  const announce = (client: Client, creator: string, { utc, day, hour, content, nickname, avatar }: Settings): void => {
    const title = textOf(content, LONGEST.text)
    if (!Number.isFinite(utc) || !isBetween(day, 1, 7) || !isBetween(hour, 0, 23) || !title) return
    if (comingMatches().length >= MOST_MATCHES) return tell(client, 'eventsdenied', 'total')
    if (utc <= Date.now()) return tell(client, 'eventsdenied', 'time')
    matches.unshift({ utc, day, hour, content: title, ...lookOf(nickname, avatar), creator, id: newId(), members: [creator] })
    showMatches()
  }

  const messages: Handlers<Client> = {
    key(value) {
      const key = textOf(value, LONGEST.id)
      if (!key || this.key || !this.identify(key)) return
      this.key = key
      if (comingMatches().length) tell(this, 'updateevents', matchesFor(this))
    },
    changeAvatar(nickname, avatar) {
      Object.assign(this, lookOf(nickname, avatar))
      showClients()
    },
    status(text) {
      this.status = textOf(text, LONGEST.text)
      showClients()
    },
    enter(wanted, nickname, avatar, config, mode) {
      if (this.room) return
      const look = lookOf(nickname, avatar)
      Object.assign(this, look, { status: undefined })
      const index = isBetween(wanted, 0, ROOMS - 1) ? wanted : 0
      const room = rooms[index]
      if (!room) {
        take(this, index)
        return tell(this, 'createroom', index)
      }
      const settings = settingsOf(config)
      if (room.servermode && !room.configurer && settings && textOf(mode, LONGEST.id)) {
        this.room = room
        room.configurer = this
        Object.assign(room.owner, look)
        tell(room.owner, 'createroom', index, settings, mode)
      } else if (room.config && (!room.ending || room.known.has(this.key))) attach(this, room)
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
      if (free >= 0) take(this, free).servermode = true
      showRooms()
    },
    config(config, secret) {
      const { room } = this
      const settings = settingsOf(config)
      if (room?.owner === this && settings) {
        const { configurer } = room
        Object.assign(room, { config: settings, servermode: false, configurer: undefined, secret: textOf(secret, LONGEST.id) })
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
      if (clients.has(room.owner.wsid)) hold(room)
      clearTimeout(room.ending)
      room.ending = undefined
      const guests = inRoom(room)
      this.room = room
      room.owner = this
      for (const guest of guests) attach(guest, room)
    },
    /** Announces a match, or joins or leaves the one of this id. */
    events(what, key, kind) {
      if (!this.key || key !== this.key) return
      if (isRecord(what)) return announce(this, key, what)
      const match = matches.find(({ id }) => id === what)
      if (!match) return
      if (kind === 'join' && !match.members.includes(key)) match.members.push(key)
      if (kind === 'leave') match.members = match.members.filter((member) => member !== key)
      matches = matches.filter(({ members }) => members.length)
      showMatches()
    },
    send(id, text) {
      if (typeof text === 'string') guestOf(this, id)?.send(text)
    },
    close(id) {
      const guest = guestOf(this, id)
      if (!guest) return
      dismiss(guest)
      showRooms()
    },
  }

  const hear = (client: Client, text: string): void => {
    if (client.owner) return tell(client.owner, 'onmessage', client.wsid, text)
    let frame: unknown[]
    try {
      frame = readFrame(text)
    } catch {
      return tell(client, 'denied', 'banned')
    }
    if (frame[0] === 'server') handlerOf(messages, frame[1])?.apply(client, frame.slice(2, 7))
  }

  const leave = (client: Client, onPurpose: boolean): void => {
    const { room, owner, wsid } = client
    clients.delete(wsid)
    if (room?.owner === client) (onPurpose || !room.secret ? end : hold)(room)
    if (owner) tell(owner, 'onclose', wsid)
    if (room) showRooms()
    else showClients()
  }

  /** A page has come. The lobby must be told what it says, and when it is gone. */
  return (line: Line) => {
    const client: Client = { ...line, wsid: newId(), nickname: NICKNAME, avatar: AVATAR }
    while (clients.has(client.wsid)) client.wsid = newId()
    clients.set(client.wsid, client)
    tell(client, 'roomlist', rooms.map(roomEntry), matchesFor(client), clientList(), client.wsid)
    return { hear: (text: string) => hear(client, text), leave: (onPurpose: boolean) => leave(client, onPurpose) }
  }
}
