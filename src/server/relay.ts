/** The relay: the WebSocket connections of the lobby, with their timeouts, heartbeat, rate limit and bans. */
import { type IncomingMessage, createServer } from 'node:http'
import type { Socket } from 'node:net'
import { type WebSocket, WebSocketServer } from 'ws'
import { HEARTBEAT } from '../game/base/protocol.ts'
import { type ListenOptions, type RunningServer, createConnectionLimit, listen } from './listen.ts'
import { TO_GUEST, type Visitor, createLobby } from './lobby.ts'

/** In milliseconds. */
const TIMES = {
  /** Timeout of the first ping. */
  greeting: 15_000,
  /** Timeout for the page's key, counted from the first pong. */
  key: 2000,
  /** Pause between the reason of a refusal and the close. */
  refusal: 500,
  heartbeat: 60_000,
  /** Grace period of a room whose owner has disconnected. */
  owner: 30_000,
  /** Timeout for the settings of a new room. */
  settings: 60_000,
}
/** The close code of a browser that leaves the page. A lost connection has another one. */
const GOING_AWAY = 1001
/** Only messages from a host to a guest may be long. */
const MAX_MESSAGE_BYTES = { toGuest: 4 * 2 ** 20, other: 2 ** 16 }
/** A page that reads too slowly is disconnected when its send buffer exceeds this. Guests' messages may fill half of a host's buffer. */
const MAX_BUFFERED_BYTES = MAX_MESSAGE_BYTES.toGuest / 2
/** Per IP address, which friends may share: six full rooms are 48 pages. */
const MAX_PAGES = 100

/**
 * The rate limit is a token bucket. Long messages take time to parse, so they cost more. A guest of the fastest game sends seven
 * messages a second. A host may send its guests a thousand, so those cost little.
 */
const RATE_LIMIT = { perSecond: 50, burst: 500 }
const MESSAGE_COSTS = { toGuest: { message: 1 / 200, kilobyte: 1 / 200 }, other: { message: 1, kilobyte: 5 } }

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

/** Closes the connection as soon as a message is too long, even if the message never ends. */
const limitMessageSize = (socket: WebSocket, stream: Socket, maxBytes: () => number): void => {
  let messageStart = stream.bytesRead
  socket.on('message', () => void (messageStart = stream.bytesRead))
  stream.on('data', () => void (stream.bytesRead - messageStart > maxBytes() && socket.terminate()))
}

export interface RelayOptions extends ListenOptions {
  /** Keys of banned players. An IP address that uses one is banned until the relay stops. */
  banned?: string[]
  /** Called when a player has connected. */
  greet?(visitor: Visitor): void
  times?: Partial<typeof TIMES>
}

/** Only the last address in `X-Forwarded-For` comes from the proxy. The client may have sent the others. */
const addressOf = ({ headers, socket }: IncomingMessage, proxied?: boolean): string | undefined => {
  const forwarded = proxied ? String(headers['x-forwarded-for'] ?? '') : ''
  return forwarded.split(',').at(-1)!.trim() || socket.remoteAddress
}

export const startRelay = async ({ banned = [], greet, times: own, ...place }: RelayOptions): Promise<RunningServer> => {
  const times = { ...TIMES, ...own }
  const bannedAddresses = new Set<string | undefined>()
  const canConnect = createConnectionLimit(MAX_PAGES)
  const join = createLobby({ times, greet })

  const accept = (socket: WebSocket, request: IncomingMessage): void => {
    const address = addressOf(request, place.proxied)
    const close = (): void => socket.close()
    const send = (text: string): void => (socket.bufferedAmount + text.length > MAX_BUFFERED_BYTES ? socket.terminate() : socket.send(text))
    const forward = (text: string, done: () => void): void => socket.send(text, done)
    const freeBuffer = (): number => MAX_BUFFERED_BYTES / 2 - socket.bufferedAmount
    const refuse = (reason: string): void => {
      send(JSON.stringify(['denied', reason]))
      setTimeout(close, times.refusal)
    }
    let isHost = false
    limitMessageSize(socket, request.socket, () => (isHost ? MAX_MESSAGE_BYTES.toGuest : MAX_MESSAGE_BYTES.other))
    socket.on('error', () => socket.terminate())
    if (bannedAddresses.has(address)) return refuse('banned')
    if (!canConnect(address, socket)) return refuse('number')

    let keyTimer = setTimeout(refuse, times.greeting, 'key')
    // The timeout for the key starts at the first pong, so that pages on slow connections are not refused.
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

    const { receive, leave, ownsRoom } = join({ address, send, forward, freeBuffer, close, refuse, identify })
    socket.once('pong', awaitKey).ping()
    const limitRate = createRateLimit(socket)
    socket.on('message', (data) => {
      const text = String(data)
      const kind = isHost && TO_GUEST.test(text) ? 'toGuest' : 'other'
      if (text.length > MAX_MESSAGE_BYTES[kind]) return socket.terminate()
      limitRate(text, kind)
      if (text === HEARTBEAT) isAlive = true
      else receive(text)
      isHost = ownsRoom()
    })
    socket.on('close', (code) => {
      clearTimeout(keyTimer)
      clearInterval(heartbeat)
      leave(code === GOING_AWAY)
    })
  }

  const server = createServer((_, response) => response.writeHead(426).end())
  const { port, close } = await listen(server, place)
  const sockets = new WebSocketServer({ server, maxPayload: MAX_MESSAGE_BYTES.toGuest })
  sockets.on('connection', accept)
  sockets.on('error', console.error)
  return {
    port,
    close() {
      for (const socket of sockets.clients) socket.terminate()
      close()
    },
  }
}
