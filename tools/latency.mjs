// How fast the relay is, with six full rooms and 200 pages in the lobby, beside a forwarder that does nothing else: node tools/latency.mjs
// Each runs in a process of its own. `npm run rooms` says how long a guest's answer takes to show on another guest's page.
import { fork } from 'node:child_process'
import { once } from 'node:events'
import { WebSocket, WebSocketServer } from 'ws'
import { loadServers } from './run/servers.mjs'

const HOST = '127.0.0.1'
const ROUNDS = 3000
const LIMITS = { ratio: 2, megabytes: 150 }
/** As long as a usual change of the table. */
const FRAME = JSON.stringify(['exec', '_tavrik_func:(player, hp) => {\n  player.hp = hp;\n}'.repeat(6), '_tavrik_player:123456789', 3])

const SERVERS = {
  relay: async () => (await (await loadServers()).startRelay({ port: 0, host: HOST, times: { key: 60_000 } })).port,
  async bare() {
    const server = new WebSocketServer({ port: 0, host: HOST })
    server.on('connection', (socket) =>
      socket.on('message', (data) => server.clients.forEach((other) => other === socket || other.send(String(data)))),
    )
    await once(server, 'listening')
    return server.address().port
  },
}

const start = async (name) => {
  const child = fork(import.meta.filename, [name])
  const [port] = await once(child, 'message')
  const connect = async (first = 'open') => {
    const socket = new WebSocket(`ws://${HOST}:${port}`)
    await once(socket, first)
    return socket
  }
  return { child, connect }
}

const say = (socket, ...frame) => socket.send(JSON.stringify(['server', ...frame]))
const hear = (socket, name) =>
  new Promise((resolve) => {
    const listen = (data) => String(data).startsWith(`["${name}"`) && socket.off('message', listen) && resolve(JSON.parse(String(data)))
    socket.on('message', listen)
  })

/** From a guest to its host, and back. */
const trip = async ([guest, host, answer]) => {
  const begin = performance.now()
  guest.send(FRAME)
  await once(host, 'message')
  host.send(answer)
  await once(guest, 'message')
  return (performance.now() - begin) / 2
}
const median = (times) => times.sort((a, b) => a - b)[times.length >> 1]

const measure = async () => {
  const [relay, bare] = await Promise.all([start('relay'), start('bare')])
  const join = async () => {
    const socket = await relay.connect('message')
    say(socket, 'key', 'key')
    say(socket, 'changeAvatar', '玩家', 'caocao')
    return socket
  }
  const pairs = []
  for (let room = 0; room < 6; room++) {
    const host = await join()
    say(host, 'enter', room)
    say(host, 'config', { mode: 'identity', number: 8 })
    await hear(host, 'createroom')
    for (let seat = 1; seat < 8; seat++) {
      const guest = await join()
      say(guest, 'enter', room)
      const [, id] = await hear(host, 'onconnection')
      pairs.push([guest, host, JSON.stringify(['server', 'send', id, FRAME])])
    }
  }
  for (let i = 0; i < 200; i++) await join()
  const plain = [await bare.connect(), await bare.connect(), FRAME]

  // In turns: whatever else the machine does hits both alike.
  const times = { relay: [], bare: [] }
  for (let i = 0; i < ROUNDS; i++) {
    times.relay.push(await trip(pairs[i % pairs.length]))
    times.bare.push(await trip(plain))
  }
  relay.child.send('memory')
  const [megabytes] = await once(relay.child, 'message')
  const ratio = median(times.relay) / median(times.bare)
  console.log(
    `A frame takes ${median(times.relay).toFixed(3)} ms through the relay, ${ratio.toFixed(2)} times as long as through a bare one.`,
  )
  console.log(`The relay has taken ${Math.round(megabytes)} MB at most.`)
  process.exit(ratio <= LIMITS.ratio && megabytes < LIMITS.megabytes ? 0 : 1)
}

if (process.send) {
  process.on('message', () => process.send(process.resourceUsage().maxRSS / 1024))
  process.on('disconnect', () => process.exit())
  process.send(await SERVERS[process.argv[2]]())
} else await measure()
