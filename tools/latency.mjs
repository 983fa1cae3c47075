// Measures the latency of the relay with six full rooms and 200 pages in the lobby: node tools/latency.mjs
// The reference is a server that only forwards messages. Each server has its own process.
// `npm run rooms` measures the latency between the pages of two guests.
import { fork } from 'node:child_process'
import { once } from 'node:events'
import { WebSocket, WebSocketServer } from 'ws'
import { loadServers } from './run/servers.mjs'

const HOST = '127.0.0.1'
/** The number of measurements for each server. With more, the relay would disconnect the guests for sending too many messages. */
const ROUNDS = 1000
/** The test fails if the relay is slower than the reference by more than this factor. */
const MAX_RATIO = 2
const MAX_MEMORY_MB = 150
/** A message with the typical length of a message in a game. */
const MESSAGE = JSON.stringify(['exec', '_tavrik_func:(player, hp) => {\n  player.hp = hp;\n}'.repeat(6), '_tavrik_player:123456789', 3])

const SERVERS = {
  relay: async () => (await (await loadServers()).startRelay({ port: 0, host: HOST, proxied: true, times: { key: 60_000 } })).port,
  async reference() {
    const server = new WebSocketServer({ port: 0, host: HOST })
    server.on('connection', (socket) =>
      socket.on('message', (data) => server.clients.forEach((other) => other === socket || other.send(String(data)))),
    )
    await once(server, 'listening')
    return server.address().port
  },
}

const startServer = async (name) => {
  const child = fork(import.meta.filename, [name])
  const [port] = await once(child, 'message')
  let connections = 0
  const openConnection = async (first = 'open') => {
    // Pretend that each page has its own address, because the relay limits the pages of one address.
    const headers = { 'X-Forwarded-For': `10.0.0.${connections++}` }
    const socket = new WebSocket(`ws://${HOST}:${port}`, { headers })
    await once(socket, first)
    return socket
  }
  return { child, connect: openConnection }
}

const sendToRelay = (socket, ...message) => socket.send(JSON.stringify(['server', ...message]))
const waitForMessage = (socket, name) =>
  new Promise((resolve) => {
    const resolveOnMatch = (data) =>
      String(data).startsWith(`["${name}"`) && socket.off('message', resolveOnMatch) && resolve(JSON.parse(String(data)))
    socket.on('message', resolveOnMatch)
  })

/** Returns half the round-trip time between a guest and the host, in milliseconds. */
const measureLatency = async ([guest, host, answer]) => {
  const begin = performance.now()
  guest.send(MESSAGE)
  await once(host, 'message')
  host.send(answer)
  await once(guest, 'message')
  return (performance.now() - begin) / 2
}
const getMedian = (times) => times.sort((a, b) => a - b)[times.length >> 1]

const measureServers = async () => {
  const [relay, reference] = await Promise.all([startServer('relay'), startServer('reference')])
  const joinLobby = async () => {
    const socket = await relay.connect('message')
    sendToRelay(socket, 'key', 'key')
    sendToRelay(socket, 'changeAvatar', '玩家', 'caocao')
    return socket
  }
  const pairs = []
  for (let room = 0; room < 6; room++) {
    const host = await joinLobby()
    sendToRelay(host, 'enter', room)
    sendToRelay(host, 'config', { mode: 'identity', number: 8 })
    await waitForMessage(host, 'createroom')
    for (let seat = 1; seat < 8; seat++) {
      const guest = await joinLobby()
      sendToRelay(guest, 'enter', room)
      const [, id] = await waitForMessage(host, 'onconnection')
      pairs.push([guest, host, JSON.stringify(['server', 'send', id, MESSAGE])])
    }
  }
  for (let i = 0; i < 200; i++) await joinLobby()
  const plain = [await reference.connect(), await reference.connect(), MESSAGE]

  // Measure the servers alternately, so that other programs affect both in the same way.
  const times = { relay: [], reference: [] }
  for (let i = 0; i < ROUNDS; i++) {
    times.relay.push(await measureLatency(pairs[i % pairs.length]))
    times.reference.push(await measureLatency(plain))
  }
  relay.child.send('memory')
  const [megabytes] = await once(relay.child, 'message')
  const ratio = getMedian(times.relay) / getMedian(times.reference)
  console.log(
    `Latency of the relay: ${getMedian(times.relay).toFixed(3)} ms, ${ratio.toFixed(2)} times that of the reference (limit: ${MAX_RATIO})`,
  )
  console.log(`Maximum memory of the relay: ${Math.round(megabytes)} MB (limit: ${MAX_MEMORY_MB} MB)`)
  process.exit(ratio <= MAX_RATIO && megabytes < MAX_MEMORY_MB ? 0 : 1)
}

if (process.send) {
  process.on('message', () => process.send(process.resourceUsage().maxRSS / 1024))
  process.on('disconnect', () => process.exit())
  process.send(await SERVERS[process.argv[2]]())
} else await measureServers()
