/** Connects clients to the relay without a browser, and creates faulty messages. */
import { once } from 'node:events'
import { WebSocket } from 'ws'

export interface TestClient {
  socket: WebSocket
  /** The client's id at the relay. */
  id: string
  received: any[]
  send(...message: unknown[]): void
  /** Waits for a message with this name, removes it from `received`, and returns its arguments. */
  receive(name: string): Promise<any[]>
}

/** Connects a client. Without a key, it does not answer heartbeats. `from` is its IP address, as a proxy would report it. */
export const connectClient = async (address: string, key?: string, from = ''): Promise<TestClient> => {
  const socket = new WebSocket(`ws://${address}`, { headers: { 'X-Forwarded-For': from } })
  const received: any[] = []
  socket.on('message', (data) => {
    const text = String(data)
    if (text.startsWith('[')) received.push(JSON.parse(text))
    else if (key) socket.send(text)
    else received.push([text])
  })
  const receive = async (name: string): Promise<any[]> => {
    for (;;) {
      const index = received.findIndex(([first]) => first === name)
      if (index >= 0) return received.splice(index, 1)[0].slice(1)
      await once(socket, 'message')
    }
  }
  const send = (...message: unknown[]): void => socket.send(JSON.stringify(message))
  const [, , , id] = await receive('roomlist')
  if (key) send('server', 'key', key)
  return { socket, id, received, send, receive }
}

/** A placeholder in the JSON text of a message. It is replaced with deeply nested arrays. */
const NESTED = '"nested"'
const ODD_VALUES: unknown[] = [
  ...[null, true, false, 0, -1, 1.5, 7, 1e308, '', '1', 'ai', '__proto__', 'constructor', 'toString', 'x'.repeat(3000), 'nested'],
  ...[[], {}, [[]], [null], { bool: true }, { bool: true, cards: 5 }, { toString: 1, valueOf: 1 }, { length: 1e9 }],
  JSON.parse('{"__proto__":{"ran":1}}'),
  ...['<img src=x onerror="window.ran=1">', '_tavrik_func:(window.ran=1)', '_tavrik_func:function(){window.ran=1}', '_tavrik_func:[{},9]'],
  ...['_tavrik_waiting', '_tavrik_infinity', '_tavrik_player:1', '_tavrik_card:', '_tavrik_card:[]', '_tavrik_card:[0,1,2,"none"]'],
]

/** Creates faulty messages from samples, by replacing a value or cutting off the end. Every run creates the same messages. */
export const fuzzMessages = (samples: unknown[][], count: number): string[] => {
  let state = 1
  const randomBelow = (limit: number): number => (state = (state * 48271) % 2147483647) % limit
  const mutate = (value: any): unknown => {
    const keys = typeof value === 'object' && value ? Object.keys(value) : []
    if (!keys.length) return ODD_VALUES[randomBelow(ODD_VALUES.length)]
    const key = keys[randomBelow(keys.length)]
    return Object.assign(structuredClone(value), { [key]: randomBelow(4) ? mutate(value[key]) : mutate(null) })
  }
  return Array.from({ length: count }, () => {
    const text = JSON.stringify(mutate(samples[randomBelow(samples.length)])).replace(NESTED, '['.repeat(9000) + ']'.repeat(9000))
    return randomBelow(20) ? text : text.slice(0, randomBelow(text.length))
  })
}
