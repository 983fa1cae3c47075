/** The relay: the sockets of the lobby. It turns away pages that do not say who they are, stop answering, or are banned. */
import { createServer } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import { HEARTBEAT } from '../game/base/frames.ts'
import { type Place, type Running, listen } from './listen.ts'
import { createLobby } from './lobby.ts'

/** Milliseconds. */
const TIMES = { key: 2000, refusal: 500, heartbeat: 60_000, owner: 30_000 }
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
const TO_GUEST = { start: '["server","send",', weight: 1 / 200 }

const weigh = (text: string): number => (1 + text.length / 1024) * (text.startsWith(TO_GUEST.start) ? TO_GUEST.weight : 1)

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
  times?: Partial<typeof TIMES>
}

export const startRelay = async ({ banned = [], times: own, ...place }: RelayOptions): Promise<Running> => {
  const times = { ...TIMES, ...own }
  const bannedAddresses = new Set<string | undefined>()
  const pages = new Map<string | undefined, number>()
  const join = createLobby(times.owner)

  const welcome = (socket: WebSocket, address?: string): void => {
    const close = (): void => socket.close()
    const send = (text: string): void => (socket.bufferedAmount > MOST_UNREAD ? socket.terminate() : socket.send(text))
    const refuse = (reason: string): void => {
      send(JSON.stringify(['denied', reason]))
      setTimeout(close, times.refusal)
    }
    socket.on('error', () => socket.terminate())
    if (bannedAddresses.has(address)) return refuse('banned')
    const neighbours = pages.get(address) ?? 0
    if (neighbours >= MOST_PAGES) return refuse('number')
    pages.set(address, neighbours + 1)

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

    const { hear, leave } = join({ send, close, identify })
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
      pages.set(address, pages.get(address)! - 1)
      leave(code === GOING_AWAY)
    })
  }

  const server = createServer((_, response) => response.writeHead(426).end())
  const { port, close } = await listen(server, place)
  const sockets = new WebSocketServer({ server, maxPayload: LARGEST })
  sockets.on('connection', (socket, request) => welcome(socket, request.socket.remoteAddress))
  sockets.on('error', console.error)
  return {
    port,
    close() {
      for (const socket of sockets.clients) socket.terminate()
      close()
    },
  }
}
