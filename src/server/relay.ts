/** The relay: the WebSocket connections of the lobby, with their timeouts, heartbeat, rate limit and bans. */
import { type IncomingMessage, createServer } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import { HEARTBEAT } from '../game/base/protocol.ts'
import { createAddressLimit } from './address-limit.ts'
import { type ListenOptions, type RunningServer, type UpgradeHandler, startListening } from './listen.ts'
import { TO_GUEST, type Visitor, createLobby } from './lobby.ts'

/** Timeouts and pauses of the relay's connections and rooms, in milliseconds. */
const TIMES = {
  /** Timeout for the page's answer to the first ping. */
  greeting: 15_000,
  /** Timeout for the player's key, counted from the answer to the first ping. */
  key: 2000,
  /** Pause between sending the reason of a refusal and closing the connection. */
  refusal: 500,
  heartbeat: 60_000,
  /** Grace period of a room whose owner has disconnected. */
  owner: 30_000,
  /** Timeout for the settings of a new room. */
  settings: 60_000,
}
/** The WebSocket close code when the player closes, reloads or leaves the page. Lost connections have another code. */
const GOING_AWAY = 1001
/** Limits the memory that a message can take up. Messages of real games have up to 40 KB. */
const MESSAGE_LIMITS = { maxPayload: 2 ** 18, maxFragments: 128, maxBufferedChunks: 1024 }
/** A page that reads too slowly is disconnected when more than this is waiting to be sent to it. */
const MAX_BUFFERED_BYTES = 3 * MESSAGE_LIMITS.maxPayload
/** Maximum number of pages per IP address. Friends may share an address: six full rooms are 48 pages. */
const MAX_PAGES = 100

/**
 * The rate limit is a token bucket: each message costs tokens, and long messages cost more. Messages to guests cost less, because a host
 * can send hundreds of them per second. In the fastest games, a guest sends 7 messages per second, and a host sends 350 with 100 KB in
 * total. The limit leaves room for ten spectators.
 */
const RATE_LIMIT = { perSecond: 50, burst: 500 }
const MESSAGE_COSTS = { toGuest: { message: 1 / 50, kilobyte: 1 / 10 }, other: { message: 1, kilobyte: 5 } }

/** Returns a function that counts a message, and pauses the socket while the page is above the rate limit. */
const createRateLimit = (socket: WebSocket): ((text: string, kind: keyof typeof MESSAGE_COSTS) => void) => {
  let tokens = RATE_LIMIT.burst
  let last = performance.now()
  return (text, kind) => {
    const now = performance.now()
    const { message, kilobyte } = MESSAGE_COSTS[kind]
    const refilled = Math.min(RATE_LIMIT.burst, tokens + ((now - last) / 1000) * RATE_LIMIT.perSecond)
    tokens = refilled - message - (text.length / 1024) * kilobyte
    last = now
    if (tokens >= 0 || socket.isPaused) return
    socket.pause()
    setTimeout(() => socket.resume(), (-tokens / RATE_LIMIT.perSecond) * 1000)
  }
}

export interface RelayOptions extends ListenOptions {
  /** Keys of banned players. When one of them connects, their IP address is banned too. */
  banned?: string[]
  /** Called when a player has connected. */
  onVisitor?(visitor: Visitor): void
  times?: Partial<typeof TIMES>
}

/** Returns a client's IP address. Behind a proxy, this is the last one in `X-Forwarded-For`. The client may have forged the others. */
const getClientAddress = ({ headers, socket }: IncomingMessage, proxied?: boolean): string | undefined => {
  const forwarded = proxied ? String(headers['x-forwarded-for'] ?? '') : ''
  return forwarded.split(',').at(-1)!.trim() || socket.remoteAddress
}

interface Relay extends RunningServer {
  /** Accepts a WebSocket that has arrived at another server. */
  upgrade: UpgradeHandler
}

export const startRelay = async ({ banned = [], onVisitor, times: own, ...listenOptions }: RelayOptions): Promise<Relay> => {
  const times = { ...TIMES, ...own }
  const bannedAddresses = new Set<string | undefined>()
  const countPage = createAddressLimit(MAX_PAGES)
  const join = createLobby({ times, onVisitor })

  const accept = (socket: WebSocket, request: IncomingMessage): void => {
    const address = getClientAddress(request, listenOptions.proxied)
    const close = (): void => socket.close()
    const send = (text: string): void => (socket.bufferedAmount + text.length > MAX_BUFFERED_BYTES ? socket.terminate() : socket.send(text))
    const forward = (text: string, done: () => void): void => socket.send(text, done)
    const refuse = (reason: string): void => {
      send(JSON.stringify(['denied', reason]))
      setTimeout(close, times.refusal)
    }
    socket.on('error', () => socket.terminate())
    if (bannedAddresses.has(address)) return refuse('banned')
    const release = countPage(address)
    if (!release) return refuse('number')

    let keyTimer = setTimeout(refuse, times.greeting, 'key')
    // The timeout for the key starts when the page answers the ping, so that pages on slow connections are not refused.
    const awaitKey = (): void => {
      clearTimeout(keyTimer)
      keyTimer = setTimeout(refuse, times.key, 'key')
    }
    const identify = (key: string): boolean => {
      clearTimeout(keyTimer)
      socket.off('pong', awaitKey)
      if (!banned.includes(key)) return true
      bannedAddresses.add(address)
      console.log(`Banned: ${key} at ${address}`)
      close()
      return false
    }

    let isAlive = true
    const heartbeat = setInterval(() => {
      if (!isAlive) return socket.terminate()
      isAlive = false
      send(HEARTBEAT)
    }, times.heartbeat)

    const { receive, leave, ownsRoom } = join({ address, send, forward, close, refuse, identify })
    socket.once('pong', awaitKey).ping()
    const limitRate = createRateLimit(socket)
    socket.on('message', (data) => {
      const text = String(data)
      limitRate(text, ownsRoom() && TO_GUEST.test(text) ? 'toGuest' : 'other')
      if (text === HEARTBEAT) isAlive = true
      else receive(text)
    })
    socket.on('close', (code) => {
      release()
      clearTimeout(keyTimer)
      clearInterval(heartbeat)
      leave(code === GOING_AWAY)
    })
  }

  const server = createServer((_, response) => response.writeHead(426).end())
  const sockets = new WebSocketServer({ noServer: true, ...MESSAGE_LIMITS })
  const upgrade: UpgradeHandler = (request, socket, head) => sockets.handleUpgrade(request, socket, head, accept)
  server.on('upgrade', upgrade)
  const { port, close } = await startListening(server, listenOptions)
  server.on('error', console.error)
  return {
    port,
    upgrade,
    close() {
      for (const socket of sockets.clients) socket.terminate()
      close()
    },
  }
}
