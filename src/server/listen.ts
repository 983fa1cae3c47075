/** Opens a port, and limits the connections of each IP address. */
import { once } from 'node:events'
import type { IncomingMessage, Server } from 'node:http'
import type { AddressInfo, Socket } from 'node:net'
import type { Duplex } from 'node:stream'
import { createAddressLimit } from './address-limit.ts'

export interface ListenOptions {
  /** 0 picks a free port. */
  port: number
  /** The address to listen on. By default, the server listens on all interfaces. */
  host?: string
  /** Whether all connections come through a reverse proxy on this machine, which sends `X-Forwarded-For`. */
  proxied?: boolean
  /** Timeout of idle connections in milliseconds. The default is long enough for phones that sleep while they load the game. */
  timeoutMs?: number
}

export interface RunningServer {
  port: number
  close(): void
}

export type UpgradeHandler = (request: IncomingMessage, socket: Duplex, head: Buffer) => void

/** Maximum number of connections per IP address. The relay allows a hundred pages, and a browser opens six connections for each. */
const MAX_CONNECTIONS = 600

/**
 * Closes all HTTP connections of an IP address that sends requests without waiting for responses. Browsers never do this.
 * Node parses all requests in a packet at once, so thousands of them would block the server.
 */
const refusePipelining = (server: Server, sockets: Set<Socket>): void => {
  // A server without `upgrade` listeners must not get one: it would stop responding to requests that offer an upgrade.
  if (server.listenerCount('upgrade')) server.on('upgrade', (_, socket: Socket) => sockets.delete(socket))
  server.prependListener('request', ({ socket: { remoteAddress } }, response) => {
    // Only the response to a pipelined request has no socket. The address is undefined if the connection is already closed.
    if (response.socket || !remoteAddress) return
    for (const socket of sockets) if (socket.remoteAddress === remoteAddress) socket.destroy()
  })
}

/** Starts a server on a port. Rejects if the port cannot be opened. */
export const startListening = async (
  server: Server,
  { port, host, proxied, timeoutMs = 300_000 }: ListenOptions,
): Promise<RunningServer> => {
  server.timeout = timeoutMs
  const sockets = new Set<Socket>()
  const countConnection = createAddressLimit(MAX_CONNECTIONS)
  const acceptSocket = (socket: Socket): void => {
    const release = countConnection(socket.remoteAddress)
    if (!release) return void socket.destroy()
    sockets.add(socket)
    socket.once('close', () => {
      sockets.delete(socket)
      release()
    })
  }
  if (!proxied) {
    server.on('connection', acceptSocket)
    refusePipelining(server, sockets)
  }
  await once(server.listen(port, host), 'listening')
  return { port: (server.address() as AddressInfo).port, close: () => server.close().closeAllConnections() }
}
