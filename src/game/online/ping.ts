/** Pings the relay. A host waits for the pong before it disconnects a silent guest. */
import { define } from '../base/define.ts'
import { message } from './messages.ts'

/** Functions to call at the relay's next pong. Undefined until the first pong, because some relays do not reply to pings. */
let pongListeners: (() => void)[] | undefined

export const pingRelay = (): void => game.send('server', 'ping')

/** Resolves when all messages that have reached the relay have also arrived here. Never resolves if the connection is dead. */
export const receivePendingMessages = async (): Promise<void> => {
  if (!pongListeners) return
  pingRelay()
  await new Promise<void>((resolve) => pongListeners!.push(resolve))
}

define(message.relay, {
  pong() {
    const resolved = pongListeners ?? []
    pongListeners = []
    for (const resolve of resolved) resolve()
  },
})
