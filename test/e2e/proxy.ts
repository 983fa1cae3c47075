/** Simulates network failures between a page and the relay. */
import { type AddressInfo, type Socket, connect, createServer } from 'node:net'

export interface NetworkProxy {
  address: string
  /** Closes the connection. Both sides notice it at once. */
  cut(): void
  /** Drops all further data. Neither side notices it. */
  freeze(): void
  /** Holds back all data until this is called with false. Neither side notices the delay. */
  delay(delayed: boolean): void
  /** Refuses new connections until this is called with false. */
  block(blocked: boolean): void
  close(): void
}

export const startProxy = async (port: number): Promise<NetworkProxy> => {
  const sockets = new Set<Socket>()
  const partners = new WeakMap<Socket, Socket>()
  let blocked = false
  const trackSocket = (socket: Socket): Socket => {
    sockets.add(socket.on('error', () => {}).on('close', () => sockets.delete(socket)))
    return socket
  }
  const server = createServer((client) => {
    if (blocked) return client.destroy()
    const upstream = trackSocket(connect(port, '127.0.0.1'))
    trackSocket(client).pipe(upstream).pipe(client)
    partners.set(client, upstream).set(upstream, client)
    client.on('close', () => upstream.destroy())
    upstream.on('close', () => client.destroy())
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const closeSockets = (): void => sockets.forEach((socket) => socket.destroy())
  return {
    address: `127.0.0.1:${(server.address() as AddressInfo).port}`,
    cut: closeSockets,
    freeze() {
      for (const socket of sockets) socket.unpipe().removeAllListeners('close').pause()
      sockets.clear()
    },
    delay: (value) => sockets.forEach((socket) => (value ? socket.unpipe().pause() : socket.pipe(partners.get(socket)!))),
    block: (value) => void (blocked = value),
    close: () => (server.close(), closeSockets()),
  }
}
