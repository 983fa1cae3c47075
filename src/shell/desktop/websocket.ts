/** The door of a room that this desktop hosts. The page does the talking; here are only the lines. */
import { once } from 'node:events'
import { networkInterfaces } from 'node:os'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Services } from './services.ts'

const outerAddress = (): string | undefined =>
  Object.values(networkInterfaces())
    .flat()
    .find((network) => network?.family === 'IPv4' && !network.internal)?.address

export const createGuestServer = (): { services: Services; close(): void } => {
  const guests = new Map<number, WebSocket>()
  let server: WebSocketServer | undefined
  let last = 0
  const close = (): void => {
    for (const socket of guests.values()) socket.terminate()
    server?.close()
  }
  const services: Services = {
    /** Lasts for as long as the door is open, and tells of that and of what each guest does. */
    async listen([port], tell) {
      close()
      const opened = (server = new WebSocketServer({ port }))
      opened.on('listening', () => tell('listening', 0, outerAddress()))
      opened.on('connection', (socket) => {
        const guest = ++last
        guests.set(guest, socket)
        tell('open', guest)
        socket.on('message', (data, isBinary) => isBinary || tell('message', guest, String(data)))
        socket.on('error', () => socket.terminate())
        socket.on('close', () => {
          guests.delete(guest)
          tell('close', guest)
        })
      })
      await once(opened, 'close')
    },
    sendGuest: ([guest, text]) => guests.get(guest)?.send(text),
    closeGuest: ([guest]) => guests.get(guest)?.close(),
  }
  return { services, close }
}
