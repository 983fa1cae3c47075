/** Opens a port, and limits the connections of each IP address. */
import { once } from 'node:events'
import type { Server } from 'node:http'
import type { AddressInfo, Socket } from 'node:net'
import { createAddressLimit } from './address-limit.ts'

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

/** Rejects if the port cannot be opened. */
export const listen = async (server: Server, { port, host, proxied, timeoutMs = 300_000 }: ListenOptions): Promise<RunningServer> => {
  server.timeout = timeoutMs
  const countConnection = createAddressLimit(MAX_CONNECTIONS)
  const accept = (socket: Socket): void => {
    const release = countConnection(socket.remoteAddress)
    if (release) socket.once('close', release)
    else socket.destroy()
  }
  if (!proxied) server.on('connection', accept)
  await once(server.listen(port, host), 'listening')
  return { port: (server.address() as AddressInfo).port, close: () => server.close().closeAllConnections() }
}
