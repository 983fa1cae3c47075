/** Opens a port, and limits the connections of each IP address. */
import { type EventEmitter, once } from 'node:events'
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'

export interface ListenOptions {
  /** 0 picks a free port. */
  port: number
  /** Default: all interfaces. */
  host?: string
  /** All connections come through a reverse proxy on this machine, which sends `X-Forwarded-For`. */
  proxied?: boolean
  /** Timeout of idle connections in milliseconds. Long enough for a phone that sleeps or loses the network while it loads. */
  timeoutMs?: number
}

export interface RunningServer {
  port: number
  close(): void
}

/** Per IP address: the relay allows a hundred pages, and a browser opens six connections for each. */
const MAX_CONNECTIONS = 600

/** Limits the open sockets of each IP address. The returned function counts a new socket, or returns false if there are too many. */
export const createConnectionLimit = (max: number) => {
  const counts = new Map<string | undefined, number>()
  return (address: string | undefined, socket: EventEmitter): boolean => {
    const count = counts.get(address) ?? 0
    if (count >= max) return false
    counts.set(address, count + 1)
    socket.once('close', () => {
      const left = counts.get(address)! - 1
      if (left) counts.set(address, left)
      else counts.delete(address)
    })
    return true
  }
}

/** Rejects if the port cannot be opened. */
export const listen = async (server: Server, { port, host, proxied, timeoutMs = 300_000 }: ListenOptions): Promise<RunningServer> => {
  server.timeout = timeoutMs
  const canConnect = createConnectionLimit(MAX_CONNECTIONS)
  if (!proxied) server.on('connection', (socket) => canConnect(socket.remoteAddress, socket) || socket.destroy())
  await once(server.listen(port, host), 'listening')
  return { port: (server.address() as AddressInfo).port, close: () => server.close().closeAllConnections() }
}
