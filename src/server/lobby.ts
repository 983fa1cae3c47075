/** The lobby: six rooms, the connected players and their announced matches. Forwards messages between hosts and guests. */
import { randomInt } from 'node:crypto'
import type { ClientEntry, MessageHandlers, RoomEntry, Settings } from '../game/base/protocol.ts'
import {
  DEFAULT_AVATAR,
  DEFAULT_NICKNAME,
  ROOM_COUNT,
  getOwn,
  isBetween,
  isRecord,
  readNickname,
  parseMessage,
  readText,
} from '../game/base/protocol.ts'
import { createAddressLimit } from './address-limit.ts'
import { createKeys } from './keys.ts'
import { createMatches } from './matches.ts'

interface ClientConnection {
  address?: string
  send(text: string): void
  /** Sends a guest's message to this host, and calls `done` when it has been sent. */
  forward(text: string, done: () => void): void
  close(): void
  /** Sends the reason why the client is refused, then closes the connection. */
  refuse(reason: string): void
  /** Returns false if the player with this key is banned. */
  identify(key: string): boolean
}

/** A player who has connected. Shown to the operator of the server, who can ban the player's key. */
export interface Visitor {
  key: string
  nickname: string
  address?: string
}

interface Room {
  owner: Client
  config?: Settings
  /** Whether the room's dedicated host is waiting for a player to choose the settings. */
  servermode?: boolean
  /** The player who chooses the settings, until the room opens. */
  configurer?: Client
  /** Proves that a reconnecting page owns the room. */
  secret?: string
  /** Closes the room of an owner who does not reconnect, or never sends settings. */
  closeTimer?: NodeJS.Timeout
  /** Keys of recent guests. While the owner is disconnected, only these guests may enter. */
  guestKeys: (string | undefined)[]
  /** Counts a new guest of the room by IP address. Returns undefined if the address has too many guests. */
  countGuest: ReturnType<typeof createAddressLimit>
}

interface Client extends ClientConnection {
  wsid: string
  nickname: string
  avatar: string
  key?: string
  status?: string
  room?: Room
  /** Only for guests: the owner of their room, who receives their messages. */
  owner?: Client
  /** Total size of this guest's messages that are still being sent to the host, or were sent within `GUEST_LIMIT.windowMs`. */
  recentBytes: number
  /** Frees the guest's place in the room. */
  release?: () => void
  /** Whether this is a dedicated host, which is not listed as a player. */
  servermode?: boolean
}

/**
 * Limits how often the lists of rooms, clients and matches are sent. Longer lists cause longer pauses. `burstMs` allows a few lists without
 * a pause.
 */
const LIST_THROTTLE = { baseMs: 200, charactersPerMs: 100, burstMs: 2000 }
/** Delays the call of `onVisitor`, because a page sends its nickname soon after its key. */
const VISITOR_DELAY_MS = 1000
const MAX_GUEST_KEYS = 50
/**
 * All guests share the connection of their host, so a guest who sends more than this is disconnected. Guests of real games send less than
 * 2 KB per second, and up to 4 KB when they change the settings of the room.
 */
const GUEST_LIMIT = { bytes: 16_384, windowMs: 2000 }
/**
 * Limits how many guests with the same IP address can be in a room. Friends may share an address: seven guests, and seven old connections
 * that still look open. The cooldown limits how often they can join, because the host sends the whole table to every new guest.
 */
const ADDRESS_LIMIT = { guests: 16, cooldownMs: 5000 }
const MAX_LENGTH = { id: 64, text: 200, settings: 32_768 }

/** The start of a message from a host to a guest. The rest is one JSON string. */
export const TO_GUEST = /^\s*\[\s*"server"\s*,\s*"send"\s*,\s*"([^"]*)"\s*,\s*(?=")/

const createId = (): string => String(randomInt(1e9, 1e10))
const sendMessage = (client: Client, ...message: unknown[]): void => client.send(JSON.stringify(message))

/** Throttles a function that sends a list and returns its length. Long lists are sent less often. */
const throttleList = (send: () => number): (() => void) => {
  let busyUntil = 0
  let isScheduled = false
  const sendNow = (): void => {
    isScheduled = false
    busyUntil = Math.max(busyUntil, performance.now()) + LIST_THROTTLE.baseMs + send() / LIST_THROTTLE.charactersPerMs
  }
  return () => {
    const wait = busyUntil - LIST_THROTTLE.burstMs - performance.now()
    if (isScheduled) return
    if (wait <= 0) return sendNow()
    isScheduled = true
    setTimeout(sendNow, wait).unref()
  }
}

const createRoom = (owner: Client): Room => ({
  owner,
  guestKeys: [],
  countGuest: createAddressLimit(ADDRESS_LIMIT.guests, ADDRESS_LIMIT.cooldownMs),
})

const isPrimitive = (value: unknown): boolean => typeof value !== 'object' || value === null

/** Keeps primitives and arrays of primitives. Rejects long settings, because they are sent to everybody in the lobby. */
const readSettings = (value: unknown): Settings | undefined => {
  if (!isRecord(value)) return undefined
  const entries = Object.entries(value).filter(([, item]) => (Array.isArray(item) ? item.every(isPrimitive) : isPrimitive(item)))
  return JSON.stringify(entries).length > MAX_LENGTH.settings ? undefined : Object.fromEntries(entries)
}

const readProfile = (nickname: unknown, avatar: unknown) => ({
  nickname: readNickname(nickname),
  avatar: readText(avatar, MAX_LENGTH.id) ?? DEFAULT_AVATAR,
})

interface LobbyOptions {
  /** How many milliseconds a room waits for its disconnected owner, and for its settings. */
  times: { owner: number; settings: number }
  /** Called when a player has connected. */
  onVisitor?(visitor: Visitor): void
}

export const createLobby = ({ times, onVisitor }: LobbyOptions) => {
  const rooms = Array.from<Room | undefined>({ length: ROOM_COUNT })
  const clients = new Map<unknown, Client>()
  const matches = createMatches()
  const keys = createKeys(matches.hasPlayer)

  const listRoomClients = (room: Room): Client[] => [...clients.values()].filter((client) => client.room === room)

  const describeRoom = (room?: Room): RoomEntry => {
    if (room?.servermode) return 'server'
    if (!room?.config) return null
    const peopleCount = listRoomClients(room).filter(({ servermode }) => !servermode).length
    // Tell a dedicated host that its room is empty.
    if (!peopleCount) sendMessage(room.owner, 'reloadroom')
    return [room.owner.nickname, room.owner.avatar, room.config, peopleCount]
  }
  const listClients = (): ClientEntry[] =>
    [...clients.values()]
      .filter(({ servermode }) => !servermode)
      .map(({ nickname, avatar, room, status, wsid }) => [nickname, avatar, !room, status, wsid])

  const sendToLobby = (...message: unknown[]): number => {
    const text = JSON.stringify(message)
    for (const client of clients.values()) if (!client.room) client.send(text)
    return text.length
  }
  const sendRooms = throttleList(() => sendToLobby('updaterooms', rooms.map(describeRoom), listClients()))
  const sendClients = throttleList(() => sendToLobby('updateclients', listClients()))
  const sendMatches = throttleList(() => sendToLobby('updateevents', matches.listUpcoming()))

  const addGuestToRoom = (guest: Client, room: Room): void => {
    Object.assign(guest, { room, owner: room.owner })
    room.guestKeys = [guest.key, ...room.guestKeys].slice(0, MAX_GUEST_KEYS)
    sendMessage(room.owner, 'onconnection', guest.wsid)
  }
  /** Closes a connection, and ignores its further messages. */
  const disconnect = (client: Client): void => {
    clients.delete(client.wsid)
    client.release?.()
    if (client.owner) sendMessage(client.owner, 'onclose', client.wsid)
    client.close()
  }

  const closeRoom = (room: Room): void => {
    clearTimeout(room.closeTimer)
    rooms[rooms.indexOf(room)] = undefined
    for (const guest of listRoomClients(room)) sendMessage(guest, 'selfclose')
  }
  /** Keeps a room for its disconnected owner. Its guests may have missed messages, so they reconnect and get the whole state. */
  const awaitOwner = (room: Room): void => {
    listRoomClients(room).forEach(disconnect)
    room.closeTimer = setTimeout(() => {
      closeRoom(room)
      sendRooms()
    }, times.owner).unref()
  }
  const leaveRoom = (client: Client, onPurpose: boolean): void => {
    if (!clients.has(client.wsid)) return
    disconnect(client)
    const { room } = client
    if (room?.owner === client) (onPurpose || !room.secret ? closeRoom : awaitOwner)(room)
    if (room) sendRooms()
    else sendClients()
  }

  /** Frees a room whose owner never sends settings. */
  const awaitSettings = (room: Room): void => {
    room.closeTimer = setTimeout(() => leaveRoom(room.owner, true), times.settings).unref()
  }
  const assignRoom = (owner: Client, index: number): void => {
    owner.room = rooms[index] = createRoom(owner)
    awaitSettings(owner.room)
  }

  const findGuest = (owner: Client, id: unknown): Client | undefined => {
    const guest = clients.get(id)
    return guest?.owner === owner ? guest : undefined
  }

  const announceMatch = (client: Client, creator: string, { utc, day, hour, content, nickname, avatar }: Settings): void => {
    const title = readText(content, MAX_LENGTH.text)
    if (!Number.isFinite(utc) || !isBetween(day, 1, 7) || !isBetween(hour, 0, 23) || !title) return
    const match = { utc, day, hour, content: title, ...readProfile(nickname, avatar), creator, id: createId(), members: [creator] }
    const reason = matches.announce(match, client.address)
    if (reason) return sendMessage(client, 'eventsdenied', reason)
    keys.addListed(creator)
    sendMatches()
  }

  const messages: MessageHandlers<Client> = {
    key(value, secret) {
      const key = readText(value, MAX_LENGTH.id)
      if (!key || this.key) return
      if (!keys.claim(key, readText(secret, MAX_LENGTH.id))) return this.refuse('taken')
      if (!this.identify(key)) return
      this.key = key
      setTimeout(() => this.servermode || onVisitor?.({ key, nickname: this.nickname, address: this.address }), VISITOR_DELAY_MS).unref()
    },
    changeAvatar(nickname, avatar) {
      Object.assign(this, readProfile(nickname, avatar))
      sendClients()
    },
    status(text) {
      this.status = readText(text, MAX_LENGTH.text)
      sendClients()
    },
    enter(wanted, nickname, avatar, config, mode) {
      if (this.room) return
      const profile = readProfile(nickname, avatar)
      Object.assign(this, profile, { status: undefined, servermode: false })
      const index = isBetween(wanted, 0, ROOM_COUNT - 1) ? wanted : 0
      const room = rooms[index]
      if (!room) {
        assignRoom(this, index)
        return sendMessage(this, 'createroom', index)
      }
      const settings = readSettings(config)
      if (room.servermode && !room.configurer && settings && readText(mode, MAX_LENGTH.id)) {
        this.room = room
        room.configurer = this
        awaitSettings(room)
        Object.assign(room.owner, profile)
        sendMessage(room.owner, 'createroom', index, settings, mode)
      } else {
        const isOpen = room.config && (clients.has(room.owner.wsid) || room.guestKeys.includes(this.key))
        this.release = isOpen ? room.countGuest(this.address) : undefined
        if (this.release) addGuestToRoom(this, room)
        else sendMessage(this, 'enterroomfailed')
      }
      sendRooms()
    },
    /** Gives a room to a dedicated host. After a game, the host gets its former room back. */
    server(former) {
      if (this.room) return
      this.servermode = true
      if (Array.isArray(former)) {
        const [index, nickname, avatar] = former
        if (!isBetween(index, 0, ROOM_COUNT - 1) || rooms[index]) return sendMessage(this, 'reloadroom', true)
        assignRoom(Object.assign(this, readProfile(nickname, avatar)), index)
        return sendMessage(this, 'createroom', index, {}, 'auto')
      }
      const free = rooms.indexOf(undefined)
      if (free >= 0) this.room = rooms[free] = { ...createRoom(this), servermode: true }
      sendRooms()
    },
    config(config, secret) {
      const { room } = this
      const settings = readSettings(config)
      if (room?.owner === this && settings) {
        const { configurer } = room
        clearTimeout(room.closeTimer)
        Object.assign(room, { config: settings, servermode: false, configurer: undefined, secret: readText(secret, MAX_LENGTH.id) })
        if (configurer && clients.has(configurer.wsid)) addGuestToRoom(configurer, room)
      }
      sendRooms()
    },
    /** Gives a disconnected owner its room back, even after a restart of the relay. */
    regain(index, secret, nickname, avatar, servermode) {
      if (this.room || !isBetween(index, 0, ROOM_COUNT - 1)) return
      const room = rooms[index]
      if (room && (!room.secret || room.secret !== secret)) return sendMessage(this, 'regained', false)
      Object.assign(this, readProfile(nickname, avatar), { servermode: servermode === true })
      sendMessage(this, 'regained', true)
      if (!room) return void assignRoom(this, index)
      // The owner's old connection may still look open, so end it.
      leaveRoom(room.owner, false)
      clearTimeout(room.closeTimer)
      const guests = listRoomClients(room)
      this.room = room
      room.owner = this
      for (const guest of guests) addGuestToRoom(guest, room)
    },
    /** Lets a host check its connection. */
    ping() {
      sendMessage(this, 'pong')
    },
    /** `what` is a new match, or the id of a match to join or leave. */
    events(what, key, kind) {
      if (!this.key || key !== this.key) return
      if (isRecord(what)) return announceMatch(this, key, what)
      if (!matches.joinOrLeave(what, key, kind)) return
      keys.addListed(key)
      sendMatches()
    },
    close(id) {
      const guest = findGuest(this, id)
      if (!guest) return
      disconnect(guest)
      sendRooms()
    },
  }

  const ownsRoom = (client: Client): boolean => client.room?.owner === client

  const forwardToOwner = (guest: Client, owner: Client, text: string): void => {
    const message = JSON.stringify(['onmessage', guest.wsid, text])
    const bytes = Buffer.byteLength(message)
    guest.recentBytes += bytes
    if (guest.recentBytes > GUEST_LIMIT.bytes) return leaveRoom(guest, true)
    const forgetMessageLength = (): void => void (guest.recentBytes -= bytes)
    owner.forward(message, () => setTimeout(forgetMessageLength, GUEST_LIMIT.windowMs).unref())
  }
  /**
   * Forwards a host's message to its guest. Returns false if the message is not for a guest.
   * Messages to guests may be long, so only the forwarded text is parsed.
   */
  const forwardToGuest = (owner: Client, message: string): boolean => {
    const [start, id] = TO_GUEST.exec(message) ?? []
    if (start) findGuest(owner, id)?.send(JSON.parse(message.slice(start.length, message.lastIndexOf(']'))))
    return !!start
  }

  const receive = (client: Client, text: string): void => {
    if (!clients.has(client.wsid)) return
    if (client.owner) return forwardToOwner(client, client.owner, text)
    let message: unknown[]
    try {
      if (ownsRoom(client) && forwardToGuest(client, text)) return
      message = parseMessage(text)
    } catch {
      return sendMessage(client, 'denied', 'banned')
    }
    if (message[0] === 'server') getOwn(messages, message[1])?.apply(client, message.slice(2, 7))
  }

  /** Adds a connection to the lobby. Pass its messages to `receive`, and call `leave` when the connection ends. */
  return (connection: ClientConnection) => {
    const client: Client = { ...connection, wsid: createId(), nickname: DEFAULT_NICKNAME, avatar: DEFAULT_AVATAR, recentBytes: 0 }
    while (clients.has(client.wsid)) client.wsid = createId()
    clients.set(client.wsid, client)
    sendMessage(client, 'roomlist', rooms.map(describeRoom), matches.listUpcoming(), listClients(), client.wsid)
    return {
      ownsRoom: () => ownsRoom(client),
      receive: (text: string) => receive(client, text),
      leave: (onPurpose: boolean) => leaveRoom(client, onPurpose),
    }
  }
}
