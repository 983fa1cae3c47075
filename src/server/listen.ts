/** Opening a port. */
import { once } from 'node:events'
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'

export interface Place {
  /** With 0 any free one. */
  port: number
  /** By default every interface. */
  host?: string
}

export interface Running {
  port: number
  close(): void
}

/** Rejects when the port cannot be had. */
export const listen = async (server: Server, { port, host }: Place): Promise<Running> => {
  await once(server.listen(port, host), 'listening')
  return { port: (server.address() as AddressInfo).port, close: () => server.close().closeAllConnections() }
}
