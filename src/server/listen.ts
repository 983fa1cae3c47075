/** Opening a port, and how much of it one address may have. */
import { type EventEmitter, once } from 'node:events'
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'

export interface ListenOptions {
  /** With 0 any free one. */
  port: number
  /** By default every interface. */
  host?: string
  /** Everybody comes through a reverse proxy on this machine, which says who it is. */
  proxied?: boolean
  /** Milliseconds after which a line ends on which nothing moves. A phone that sleeps or loses the network while it loads goes on afterwards. */
  patience?: number
}

export interface RunningServer {
  port: number
  close(): void
}

/** Lines from one address: a browser opens six, and the relay lets a hundred pages in. */
const MAX_LINES = 600

/** No address, which friends may share, has more than so many sockets at a time. Answers whether there is room for this one. */
export const createConnectionLimit = (most: number) => {
  const counts = new Map<string | undefined, number>()
  return (address: string | undefined, socket: EventEmitter): boolean => {
    const others = counts.get(address) ?? 0
    if (others >= most) return false
    counts.set(address, others + 1)
    socket.once('close', () => {
      const left = counts.get(address)! - 1
      if (left) counts.set(address, left)
      else counts.delete(address)
    })
    return true
  }
}

/** Rejects when the port cannot be had. */
export const listen = async (server: Server, { port, host, proxied, patience = 300_000 }: ListenOptions): Promise<RunningServer> => {
  server.timeout = patience
  const mayCome = createConnectionLimit(MAX_LINES)
  if (!proxied) server.on('connection', (socket) => mayCome(socket.remoteAddress, socket) || socket.destroy())
  await once(server.listen(port, host), 'listening')
  return { port: (server.address() as AddressInfo).port, close: () => server.close().closeAllConnections() }
}
