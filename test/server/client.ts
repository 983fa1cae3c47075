/** Pages without a browser, and frames as nobody would send them. */
import { once } from 'node:events'
import { WebSocket } from 'ws'

export interface TestClient {
  socket: WebSocket
  /** Its id at the relay. */
  id: string
  /** All that it was sent. */
  heard: any[]
  say(...frame: unknown[]): void
  /** Takes the next frame of this name out of what it has heard, and answers its arguments. */
  hears(name: string): Promise<any[]>
}

/** Without a key it does not say who it is, nor answer heartbeats. A proxy would say where it comes from. */
export const connectClient = async (address: string, key?: string, from = ''): Promise<TestClient> => {
  const socket = new WebSocket(`ws://${address}`, { headers: { 'X-Forwarded-For': from } })
  const heard: any[] = []
  socket.on('message', (data) => {
    const text = String(data)
    if (text.startsWith('[')) heard.push(JSON.parse(text))
    else if (key) socket.send(text)
    else heard.push([text])
  })
  const hears = async (name: string): Promise<any[]> => {
    for (;;) {
      const place = heard.findIndex(([first]) => first === name)
      if (place >= 0) return heard.splice(place, 1)[0].slice(1)
      await once(socket, 'message')
    }
  }
  const say = (...frame: unknown[]): void => socket.send(JSON.stringify(frame))
  const [, , , id] = await hears('roomlist')
  if (key) say('server', 'key', key)
  return { socket, id, heard, say, hears }
}

const DEEP = '"deep"'
const ODD: unknown[] = [
  ...[null, true, false, 0, -1, 1.5, 7, 1e308, '', '1', 'ai', '__proto__', 'constructor', 'toString', 'x'.repeat(3000), 'deep'],
  ...[[], {}, [[]], [null], { bool: true }, { bool: true, cards: 5 }, { toString: 1, valueOf: 1 }, { length: 1e9 }],
  JSON.parse('{"__proto__":{"ran":1}}'),
  ...['<img src=x onerror="window.ran=1">', '_tavrik_func:(window.ran=1)', '_tavrik_func:function(){window.ran=1}', '_tavrik_func:[{},9]'],
  ...['_tavrik_waiting', '_tavrik_infinity', '_tavrik_player:1', '_tavrik_card:', '_tavrik_card:[]', '_tavrik_card:[0,1,2,"none"]'],
]

/** So many frames, each one of the samples with a value exchanged for an odd one, or cut short. The same ones in every run. */
export const fuzzMessages = (samples: unknown[][], count: number): string[] => {
  let state = 1
  const below = (limit: number): number => (state = (state * 48271) % 2147483647) % limit
  const mutate = (value: any): unknown => {
    const keys = typeof value === 'object' && value ? Object.keys(value) : []
    if (!keys.length) return ODD[below(ODD.length)]
    const key = keys[below(keys.length)]
    return Object.assign(structuredClone(value), { [key]: below(4) ? mutate(value[key]) : mutate(null) })
  }
  return Array.from({ length: count }, () => {
    const text = JSON.stringify(mutate(samples[below(samples.length)])).replace(DEEP, '['.repeat(9000) + ']'.repeat(9000))
    return below(20) ? text : text.slice(0, below(text.length))
  })
}
