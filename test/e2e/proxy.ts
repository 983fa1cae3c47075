/** A bad line between a page and the relay. */
import { type AddressInfo, type Socket, connect, createServer } from 'node:net'

export interface NetworkProxy {
  address: string
  /** Both ends are told at once. */
  cut(): void
  /** Neither end is told: what they send is lost. */
  freeze(): void
  /** While there is no network, nobody gets through. */
  block(blocked: boolean): void
  close(): void
}

export const startProxy = async (port: number): Promise<NetworkProxy> => {
  const ends = new Set<Socket>()
  let blocked = false
  const keep = (end: Socket): Socket => {
    ends.add(end.on('error', () => {}).on('close', () => ends.delete(end)))
    return end
  }
  const server = createServer((near) => {
    if (blocked) return near.destroy()
    const far = keep(connect(port, '127.0.0.1'))
    keep(near).pipe(far).pipe(near)
    near.on('close', () => far.destroy())
    far.on('close', () => near.destroy())
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const cut = (): void => ends.forEach((end) => end.destroy())
  return {
    address: `127.0.0.1:${(server.address() as AddressInfo).port}`,
    cut,
    freeze() {
      for (const end of ends) end.unpipe().removeAllListeners('close').pause()
      ends.clear()
    },
    block: (value) => void (blocked = value),
    close: () => (server.close(), cut()),
  }
}
