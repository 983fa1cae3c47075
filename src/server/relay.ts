/** The relay: the sockets of the lobby. It turns away pages that do not say who they are, stop answering, or are banned. */
import { type IncomingMessage, createServer } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import { HEARTBEAT } from '../game/base/frames.ts'
import { type Place, type Running, createLimit, listen } from './listen.ts'
import { type Visitor, createLobby } from './lobby.ts'

/** Milliseconds. */
const TIMES = { key: 2000, refusal: 500, heartbeat: 60_000, owner: 30_000, settings: 60_000 }
/** What a browser says when a page is left. Whoever is cut off says nothing. */
const GOING_AWAY = 1001
/** Bytes: of one frame, and of all that wait for a page which does not read. */
const LARGEST = 4 * 2 ** 20
const MOST_UNREAD = LARGEST / 2
/** From one address, which friends may share: six full rooms are 48. */
const MOST_PAGES = 100

/**
 * How many frames a page may send in a second, and how many at once. Each kilobyte counts as one more. A guest of the fastest game
 * sends seven; its host may send a thousand to the guests, and those count little.
 */
const PACE = { second: 50, burst: 500 }
const TO_GUEST = { start: /^\s*\[\s*"server"\s*,\s*"send"/, weight: 1 / 200 }

const weigh = (text: string): number => (1 + text.length / 1024) * (TO_GUEST.start.test(text) ? TO_GUEST.weight : 1)

/** Reads on only when the page may speak again. */
const createPace = (socket: WebSocket): ((text: string) => void) => {
  let left = PACE.burst
  let last = performance.now()
  return (text) => {
    // The time of day may be set back.
    const now = performance.now()
    left = Math.min(PACE.burst, left + ((now - last) / 1000) * PACE.second) - weigh(text)
    last = now
    if (left >= 0 || socket.isPaused) return
    socket.pause()
    setTimeout(() => socket.resume(), (-left / PACE.second) * 1000)
  }
}

export interface RelayOptions extends Place {
  /** Lasting keys. Who shows one has their address banned until the relay ends. */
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

export const startRelay = async ({ banned = [], greet, times: own, ...place }: RelayOptions): Promise<Running> => {
  const times = { ...TIMES, ...own }
  const bannedAddresses = new Set<string | undefined>()
  const mayCome = createLimit(MOST_PAGES)
  const join = createLobby({ times, greet })

  const welcome = (socket: WebSocket, address?: string): void => {
    const close = (): void => socket.close()
    const send = (text: string): void => (socket.bufferedAmount > MOST_UNREAD ? socket.terminate() : socket.send(text))
    const refuse = (reason: string): void => {
      send(JSON.stringify(['denied', reason]))
      setTimeout(close, times.refusal)
    }
    socket.on('error', () => socket.terminate())
    if (bannedAddresses.has(address)) return refuse('banned')
    if (!mayCome(address, socket)) return refuse('number')

    const keyTimer = setTimeout(refuse, times.key, 'key')
    const identify = (key: string): boolean => {
      clearTimeout(keyTimer)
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

    const { hear, leave } = join({ address, send, close, refuse, identify })
    const pace = createPace(socket)
    socket.on('message', (data) => {
      const text = String(data)
      pace(text)
      if (text === HEARTBEAT) answered = true
      else hear(text)
    })
    socket.on('close', (code) => {
      clearTimeout(keyTimer)
      clearInterval(heartbeat)
      leave(code === GOING_AWAY)
    })
  }

  const server = createServer((_, response) => response.writeHead(426).end())
  const { port, close } = await listen(server, place)
  const sockets = new WebSocketServer({ server, maxPayload: LARGEST })
  sockets.on('connection', (socket, request) => welcome(socket, addressOf(request, place.proxied)))
  sockets.on('error', console.error)
  return {
    port,
    close() {
      for (const socket of sockets.clients) socket.terminate()
      close()
    },
  }
}
