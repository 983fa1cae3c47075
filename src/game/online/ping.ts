/** Lets a host check its connection to the relay before it disconnects a guest. */
import { define } from '../base/define.ts'
import { message } from './messages.ts'

/** Called at the next pong. Undefined until the first one, because relays by other authors do not reply to pings. */
let listeners: (() => void)[] | undefined

export const pingRelay = (): void => game.send('server', 'ping')

/** Resolves when all messages that have reached the relay have also arrived here. Never resolves if the connection is dead. */
export const receivePending = async (): Promise<void> => {
  if (!listeners) return
  pingRelay()
  await new Promise<void>((resolve) => listeners!.push(resolve))
}

define(message.relay, {
  pong() {
    const resolved = listeners ?? []
    listeners = []
    for (const resolve of resolved) resolve()
  },
})
