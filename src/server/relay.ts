/** The relay: the sockets of the lobby. It turns away pages that do not say who they are, stop answering, or are banned. */
import { type IncomingMessage, createServer } from 'node:http'
import type { Socket } from 'node:net'
import { type WebSocket, WebSocketServer } from 'ws'
import { HEARTBEAT } from '../game/base/protocol.ts'
import { type ListenOptions, type RunningServer, createConnectionLimit, listen } from './listen.ts'
import { TO_GUEST, type Visitor, createLobby } from './lobby.ts'

/** Milliseconds. */
const TIMES = { greeting: 15_000, key: 2000, refusal: 500, heartbeat: 60_000, owner: 30_000, settings: 60_000 }
/** What a browser says when a page is left. Whoever is cut off says nothing. */
const GOING_AWAY = 1001
/** Bytes of a frame: only what a host tells a guest may be long. */
const LARGEST = { toGuest: 4 * 2 ** 20, other: 2 ** 16 }
/** Bytes that wait for a page which does not read. Those of its guests are at most half of them. */
const MAX_UNREAD = LARGEST.toGuest / 2
/** From one address, which friends may share: six full rooms are 48. */
const MAX_PAGES = 100

/**
 * How many frames a page may send in a second, and how many at once. A long one takes time to read, and counts as several. A guest
 * of the fastest game sends seven; its host may send a thousand to the guests, and those count little.
 */
const PACE = { second: 50, burst: 500 }
const WEIGHTS = { toGuest: { frame: 1 / 200, kilobyte: 1 / 200 }, other: { frame: 1, kilobyte: 5 } }

/** Reads on only when the page may speak again. */
const createPace = (socket: WebSocket): ((text: string, kind: keyof typeof WEIGHTS) => void) => {
  let left = PACE.burst
  let last = performance.now()
  return (text, kind) => {
    // The time of day may be set back.
    const now = performance.now()
    const { frame, kilobyte } = WEIGHTS[kind]
    left = Math.min(PACE.burst, left + ((now - last) / 1000) * PACE.second) - frame - (text.length / 1024) * kilobyte
    last = now
    if (left >= 0 || socket.isPaused) return
    socket.pause()
    setTimeout(() => socket.resume(), (-left / PACE.second) * 1000)
  }
}

/** Ends a line on which a frame grows too long, also when the frame never ends. */
const limitFrames = (socket: WebSocket, stream: Socket, most: () => number): void => {
  let heard = stream.bytesRead
  socket.on('message', () => void (heard = stream.bytesRead))
  stream.on('data', () => void (stream.bytesRead - heard > most() && socket.terminate()))
}

export interface RelayOptions extends ListenOptions {
  /** Lasting keys. Whoever shows one has their address banned until the relay ends. */
  banned?: string[]
  /** Somebody has come. */
  greet?(visitor: Visitor): void
  times?: Partial<typeof TIMES>
}

/** A proxy adds the address of who comes to those that they name themselves. */
const addressOf = ({ headers, socket }: IncomingMessage, proxied?: boolean): string | undefined => {
  const named = proxied ? String(headers['x-forwarded-for'] ?? '') : ''
  return named.split(',').at(-1)!.trim() || socket.remoteAddress
}

export const startRelay = async ({ banned = [], greet, times: own, ...place }: RelayOptions): Promise<RunningServer> => {
  const times = { ...TIMES, ...own }
  const bannedAddresses = new Set<string | undefined>()
  const mayCome = createConnectionLimit(MAX_PAGES)
  const join = createLobby({ times, greet })

  const welcome = (socket: WebSocket, request: IncomingMessage): void => {
    const address = addressOf(request, place.proxied)
    const close = (): void => socket.close()
    const send = (text: string): void => (socket.bufferedAmount + text.length > MAX_UNREAD ? socket.terminate() : socket.send(text))
    const pass = (text: string, done: () => void): void => socket.send(text, done)
    const space = (): number => MAX_UNREAD / 2 - socket.bufferedAmount
    const refuse = (reason: string): void => {
      send(JSON.stringify(['denied', reason]))
      setTimeout(close, times.refusal)
    }
    let isHost = false
    limitFrames(socket, request.socket, () => (isHost ? LARGEST.toGuest : LARGEST.other))
    socket.on('error', () => socket.terminate())
    if (bannedAddresses.has(address)) return refuse('banned')
    if (!mayCome(address, socket)) return refuse('number')

    let keyTimer = setTimeout(refuse, times.greeting, 'key')
    // Its time counts from when the page has heard the greeting: a slow line is nobody's fault.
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

    let answered = true
    const heartbeat = setInterval(() => {
      if (!answered) return socket.terminate()
      answered = false
      send(HEARTBEAT)
    }, times.heartbeat)

    const { hear, leave, hosts } = join({ address, send, pass, space, close, refuse, identify })
    socket.once('pong', awaitKey).ping()
    const pace = createPace(socket)
    socket.on('message', (data) => {
      const text = String(data)
      const kind = isHost && TO_GUEST.test(text) ? 'toGuest' : 'other'
      if (text.length > LARGEST[kind]) return socket.terminate()
      pace(text, kind)
      if (text === HEARTBEAT) answered = true
      else hear(text)
      isHost = hosts()
    })
    socket.on('close', (code) => {
      clearTimeout(keyTimer)
      clearInterval(heartbeat)
      leave(code === GOING_AWAY)
    })
  }

  const server = createServer((_, response) => response.writeHead(426).end())
  const { port, close } = await listen(server, place)
  const sockets = new WebSocketServer({ server, maxPayload: LARGEST.toGuest })
  sockets.on('connection', welcome)
  sockets.on('error', console.error)
  return {
    port,
    close() {
      for (const socket of sockets.clients) socket.terminate()
      close()
    },
  }
}
