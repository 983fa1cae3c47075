/** The WebSocket server for guests of a room that this desktop app hosts. The page handles their messages. */
import { once } from 'node:events'
import { networkInterfaces } from 'node:os'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Services } from './services.ts'

const getNetworkAddress = (): string | undefined =>
  Object.values(networkInterfaces())
    .flat()
    .find((network) => network?.family === 'IPv4' && !network.internal)?.address

export const createGuestServer = (): { services: Services; close(): void } => {
  const guests = new Map<number, WebSocket>()
  let server: WebSocketServer | undefined
  let lastId = 0
  const close = (): void => {
    for (const socket of guests.values()) socket.terminate()
    server?.close()
  }
  const services: Services = {
    /** Runs a server until it is closed, and reports the messages and connections of all guests. */
    async listen([port], report) {
      close()
      const newServer = (server = new WebSocketServer({ port }))
      newServer.on('listening', () => report('listening', 0, getNetworkAddress()))
      newServer.on('connection', (socket) => {
        const guest = ++lastId
        guests.set(guest, socket)
        report('open', guest)
        socket.on('message', (data, isBinary) => isBinary || report('message', guest, String(data)))
        socket.on('error', () => socket.terminate())
        socket.on('close', () => {
          guests.delete(guest)
          report('close', guest)
        })
      })
      await once(newServer, 'close')
    },
    sendGuest: ([guest, text]) => guests.get(guest)?.send(text),
    closeGuest: ([guest]) => guests.get(guest)?.close(),
  }
  return { services, close }
}
