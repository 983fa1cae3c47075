import { once } from 'node:events'
import { connect } from 'node:net'
import { setTimeout as sleep } from 'node:timers/promises'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { type RelayOptions, startRelay } from '../../src/server/relay.ts'
import { startWebServer } from '../../src/server/web.ts'
import { type TestClient, fuzzMessages, connectClient } from './client.ts'

const startTestRelay = async (options: Partial<RelayOptions> = {}): Promise<string> => {
  const relay = await startRelay({ port: 0, host: '127.0.0.1', times: { key: 30_000 }, ...options })
  onTestFinished(relay.close)
  return `127.0.0.1:${relay.port}`
}
const connectClients = (address: string, count: number): Promise<TestClient[]> =>
  Promise.all(Array.from({ length: count }, (_, i) => connectClient(address, 'key' + i)))

/** Returns the lists that the relay sends to a new client: rooms, announced matches and clients. */
const getLists = async (address: string): Promise<any[]> => {
  const socket = new WebSocket(`ws://${address}`)
  const [data] = await once(socket, 'message')
  socket.close()
  return JSON.parse(String(data)).slice(1)
}

const createMatch = (utc = Date.now() + 1e6) => ({ utc, day: 1, hour: 20, content: '今晚' })

test('a room forwards messages between its owner and guests, and closes when the owner leaves', async () => {
  const address = await startTestRelay()
  const [owner, guest, stranger] = await connectClients(address, 3)
  owner.send('server', 'enter', 7, '\u202e甲\n', 'liubei')
  expect(await owner.receive('createroom')).toEqual([0])
  guest.send('server', 'enter', 0)
  await guest.receive('enterroomfailed')

  // The last `config` message has no secret. Without a secret, the room closes when its owner leaves.
  for (const message of [['enter', 1], ['server'], ['config', {}, 'secret'], ['config', { number: 2, deep: [[1]] }]])
    owner.send('server', ...message)
  await expect.poll(async () => (await getLists(address))[0]).toEqual([['甲', 'liubei', { number: 2 }, 1], ...Array(5).fill(null)])
  guest.send('server', 'enter', 0)
  expect(await owner.receive('onconnection')).toEqual([guest.id])
  for (const text of ['heartbeat', '["server","enter",3]']) guest.socket.send(text)
  expect(await owner.receive('onmessage')).toEqual([guest.id, '["server","enter",3]'])

  stranger.send('server', 'send', guest.id, '["forged"]')
  stranger.send('server', 'close', guest.id)
  stranger.socket.send('{}')
  expect(await stranger.receive('denied')).toEqual(['banned'])
  owner.send('server', 'send', guest.id, '["opened"]')
  await guest.receive('opened')
  expect(guest.received.flat()).not.toContain('forged')

  owner.send('server', 'close', guest.id)
  guest.socket.send('["late"]')
  expect(await owner.receive('onclose')).toEqual([guest.id])
  await once(guest.socket, 'close')
  stranger.send('server', 'enter', 0)
  await owner.receive('onconnection')
  owner.socket.close()
  await stranger.receive('selfclose')
  expect(owner.received.flat()).not.toContain('["late"]')
  expect((await getLists(address))[0][0]).toBe(null)
})

test('a disconnected owner can reclaim the room with its secret until the grace period ends', async () => {
  // Use fake timers, because on a slow machine the grace period could end too early.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  onTestFinished(() => void vi.useRealTimers())
  const address = await startTestRelay()
  const [owner, guest, thief] = await connectClients(address, 3)
  const reclaim = ({ send }: TestClient, secret: string): void => send('server', 'regain', 0, secret, '甲', 'liubei')
  owner.send('server', 'enter', 0)
  owner.send('server', 'config', { number: 2 }, 'secret')
  await thief.receive('updaterooms')
  guest.send('server', 'enter', 0)
  await owner.receive('onconnection')
  owner.socket.terminate()
  await once(guest.socket, 'close')

  const [back, waiting, again] = await connectClients(address, 3)
  waiting.send('server', 'enter', 0)
  again.send('server', 'enter', 0)
  // `waiting` has the key of the earlier guest and can wait for the owner. `again` has another key.
  await again.receive('enterroomfailed')
  reclaim(thief, 'guess')
  expect(await thief.receive('regained')).toEqual([false])
  reclaim(back, 'secret')
  expect([await back.receive('regained'), await back.receive('onconnection')]).toEqual([[true], [waiting.id]])
  // The owner reconnects while the old connection still looks open.
  reclaim(again, 'secret')
  await Promise.all([back, waiting].map(({ socket }) => once(socket, 'close')))
  expect(JSON.stringify([thief.received, await getLists(address)])).not.toContain('secret')

  const [last] = await connectClients(address, 1)
  last.send('server', 'enter', 0)
  await again.receive('onconnection')
  again.socket.terminate()
  const [late] = await connectClients(address, 1)
  late.send('server', 'enter', 0)
  await expect.poll(async () => (await getLists(address))[2].find(([, , , , id]: string[]) => id === late.id)[2]).toBe(false)
  vi.advanceTimersByTime(30_000)
  await late.receive('selfclose')
  expect((await getLists(address))[0][0]).toBe(null)
})

test('a dedicated host opens a room with the settings of the first guest', async () => {
  const address = await startTestRelay()
  const [page, guest, late] = await connectClients(address, 3)
  page.send('server', 'server')
  expect((await guest.receive('updaterooms'))[0][0]).toBe('server')
  guest.send('server', 'enter', 0, '甲', 'liubei', { observe: true }, 'identity')
  expect(await page.receive('createroom')).toEqual([0, { observe: true }, 'identity'])
  page.send('server', 'config', { number: 4 })
  expect(await page.receive('onconnection')).toEqual([guest.id])
  expect((await getLists(address))[0][0]).toEqual(['甲', 'liubei', { number: 4 }, 1])

  late.send('server', 'server', [0, '乙', 'caocao'])
  expect(await late.receive('reloadroom')).toEqual([true])
  guest.socket.close()
  expect([await page.receive('onclose'), await page.receive('reloadroom')]).toEqual([[guest.id], []])
})

test('a room closes if its owner does not send the settings in time', async () => {
  const address = await startTestRelay({ times: { key: 30_000, settings: 500 } })
  const [idle, page, guest, owner] = await connectClients(address, 4)
  idle.send('server', 'enter', 0)
  page.send('server', 'server')
  await once(idle.socket, 'close')
  // A dedicated host has no timeout until a player enters.
  expect((await getLists(address))[0]).toEqual([null, 'server', ...Array(4).fill(null)])
  guest.send('server', 'enter', 1, '甲', 'liubei', {}, 'identity')
  await Promise.all([once(page.socket, 'close'), guest.receive('selfclose')])
  owner.send('server', 'enter', 1)
  expect(await owner.receive('createroom')).toEqual([1])
})

test('a player can announce at most three matches', async () => {
  const address = await startTestRelay()
  const [one, other] = await connectClients(address, 2)
  one.send('server', 'events', createMatch(Date.now() - 1000), 'key0')
  one.send('server', 'events', createMatch(Date.now() + 1e9), 'key0')
  expect([await one.receive('eventsdenied'), await one.receive('eventsdenied')]).toEqual([['time'], ['time']])
  one.send('server', 'events', createMatch(), 'key0')
  const [[{ id, ...announced }]] = await other.receive('updateevents')
  expect(announced).toMatchObject({ nickname: 'Tavrik玩家', avatar: 'caocao', creator: 'key0', members: ['key0'] })

  other.send('server', 'events', id, 'key0', 'leave')
  other.send('server', 'events', id, 'key1', 'join')
  expect(await other.receive('updateevents')).toMatchObject([[{ members: ['key0', 'key1'] }]])
  for (let i = 0; i < 3; i++) one.send('server', 'events', createMatch(), 'key0')
  expect(await one.receive('eventsdenied')).toEqual(['total'])
  // The player can announce a new match after leaving an old one.
  one.send('server', 'events', id, 'key0', 'leave')
  one.send('server', 'events', createMatch(), 'key0')
  await expect.poll(async () => (await getLists(address))[1].length).toBe(4)
})

test('clients with the same IP address cannot fill the list of matches', async () => {
  const onVisitor = vi.fn()
  const address = await startTestRelay({ proxied: true, onVisitor })
  const crowd = await Promise.all(Array.from({ length: 7 }, (_, i) => connectClient(address, 'crowd' + i, '6.6.6.6, 1.1.1.1')))
  for (const [i, { send }] of crowd.entries()) for (let n = 0; n < 3; n++) send('server', 'events', createMatch(), 'crowd' + i)
  await Promise.any(crowd.map(({ receive }) => receive('eventsdenied')))
  const friend = await connectClient(address, 'friend', '1.1.1.1, 2.2.2.2')
  friend.send('server', 'changeAvatar', '甲')
  friend.send('server', 'events', createMatch(), 'friend')
  const [matches] = await friend.receive('updateevents')
  expect([matches.length, matches[0].creator]).toEqual([20, 'friend'])
  await expect.poll(() => onVisitor.mock.calls).toContainEqual([{ key: 'friend', nickname: '甲', address: '2.2.2.2' }])
})

test('behind a proxy, players reach the relay through the port of the web server', async () => {
  const { port, close, upgrade } = await startRelay({ port: 0, host: '127.0.0.1', proxied: true })
  const web = await startWebServer({ port: 0, host: '127.0.0.1', proxied: true, root: '.', lobby: port, upgrade })
  onTestFinished(() => (close(), web.close()))
  const player = await connectClient(`127.0.0.1:${web.port}`, 'player', '1.1.1.1')
  player.send('server', 'enter', 0)
  expect(await player.receive('createroom')).toEqual([0])
})

test('the relay rejects a key if the secret that belongs to the key is missing or wrong', async () => {
  const address = await startTestRelay()
  const connectWithKey = async (...keyAndSecret: string[]): Promise<TestClient> => {
    const visitor = await connectClient(address)
    visitor.send('server', 'key', ...keyAndSecret)
    visitor.send('server', 'events', createMatch(), keyAndSecret[0])
    return visitor
  }
  for (const accepted of [['mine', 'secret'], ['mine', 'secret'], ['open'], ['open', 'guess'], ['open']])
    await (await connectWithKey(...accepted)).receive('updateevents')
  for (const rejected of [['mine'], ['mine', 'guess']]) {
    const thief = await connectWithKey(...rejected)
    expect(await thief.receive('denied')).toEqual(['taken'])
    await once(thief.socket, 'close')
  }
  expect((await getLists(address))[1].map(({ creator }: { creator: string }) => creator)).toEqual(['open', 'open', 'open', 'mine', 'mine'])
})

test('the relay disconnects banned clients, silent clients and clients without a key', async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  const nameless = await connectClient(await startTestRelay({ times: { key: 1 } }))
  expect(await nameless.receive('denied')).toEqual(['key'])
  await once(nameless.socket, 'close')

  // The timeout for the key starts at the first pong, even if that is late.
  const slow = new WebSocket(`ws://${await startTestRelay({ times: { key: 500 } })}`, { autoPong: false })
  await once(slow, 'ping')
  await sleep(700)
  slow.pong()
  await sleep(200)
  slow.send('["server","key","slow"]')
  await sleep(700)
  expect(slow.readyState).toBe(WebSocket.OPEN)

  const silent = await connectClient(await startTestRelay({ times: { key: 30_000, heartbeat: 100 } }))
  await once(silent.socket, 'close')
  expect(silent.received).toEqual([['heartbeat']])

  const address = await startTestRelay({ banned: ['rude'] })
  await once((await connectClient(address, 'rude')).socket, 'close')
  expect(await getLists(address)).toEqual(['banned'])
})

test('clients that send too much are rate-limited, and clients that do not read are disconnected', async () => {
  const address = await startTestRelay()
  const [calm, flood, owner, guest, deaf] = await connectClients(address, 5)
  const startTime = Date.now()
  // Send more messages than the rate limit allows during the test. Each one ends with its number.
  const padding = 'x'.repeat(190)
  for (let i = 0; i < 6000; i++) flood.send('server', 'status', padding + i)
  owner.send('server', 'enter', 0)
  owner.send('server', 'config', {})
  await expect.poll(async () => (await getLists(address))[0][0]).toBeTruthy()
  for (const visitor of [guest, deaf]) visitor.send('server', 'enter', 0)
  for (const _ of [guest, deaf]) await owner.receive('onconnection')
  for (let i = 0; i < 10_000; i++) owner.socket.send(`["server", "send", "${guest.id}", "[\\"${i}\\"]"]`)
  await guest.receive('9999')
  deaf.socket.pause()
  for (let i = 0; i < 40; i++) owner.send('server', 'send', deaf.id, 'x'.repeat(200_000))
  expect(await owner.receive('onclose')).toEqual([deaf.id])
  const lastStatus = (await getLists(address))[2].find(([, , , , id]: string[]) => id === flood.id)[3]
  expect(Number(lastStatus.slice(padding.length))).toBeLessThan(5999)
  expect(calm.received.length).toBeLessThan(50 + (Date.now() - startTime) / 100)
})

test('many clients with the same IP address cannot block a room', async () => {
  const address = await startTestRelay({ proxied: true })
  const connectStrangers = (count: number): Promise<TestClient[]> =>
    Promise.all(Array.from({ length: count }, (_, i) => connectClient(address, 'stranger' + i, '6.6.6.6')))
  const owner = await connectClient(address, 'owner', '1.1.1.1')
  const strangers = await connectStrangers(90)
  owner.send('server', 'enter', 0)
  owner.send('server', 'config', {})
  await strangers[0].receive('updaterooms')
  for (const { send } of strangers) {
    send('server', 'enter', 0)
    for (let i = 0; i < 100; i++) send('x'.repeat(i < 10 ? 10_000 : 100))
  }
  const friend = await connectClient(address, 'friend', '2.2.2.2')
  friend.send('server', 'enter', 0)
  friend.send('calm')
  await expect.poll(() => owner.received).toContainEqual(['onmessage', friend.id, '["calm"]'])

  await expect.poll(() => owner.received.filter(([name]) => name === 'onclose').length).toBe(16)
  expect(JSON.stringify(owner.received).length).toBeLessThan(300_000)
  const [again] = await connectStrangers(1)
  again.send('server', 'enter', 0)
  await again.receive('enterroomfailed')
})

test('the relay throttles long messages, and disconnects clients that exceed the limits of a message', async () => {
  const [owner, guest, ...strangers] = await connectClients(await startTestRelay(), 5)
  owner.send('server', 'enter', 0)
  owner.send('server', 'config', {})
  await guest.receive('updaterooms')
  strangers[0].socket.send('['.repeat(300_000))
  strangers[1].socket.send('x'.repeat(300_000), { fin: false })
  for (let i = 0; i < 200; i++) strangers[2].socket.send('x', { fin: false })
  await Promise.all(strangers.map(({ socket }) => once(socket, 'close')))

  guest.send('server', 'enter', 0)
  await owner.receive('onconnection')
  owner.socket.send(`["server","send","${guest.id}","",${'['.repeat(200_000)}`)
  expect(await owner.receive('denied')).toEqual(['banned'])
  for (let i = 0; i < 80; i++) owner.send('server', 'send', guest.id, JSON.stringify(['long', 'x'.repeat(200_000)]))
  await guest.receive('long')
  await sleep(1000)
  expect(guest.received.length).toBeLessThan(40)
})

test('clients that send HTTP requests without waiting for responses are disconnected', async () => {
  const address = await startTestRelay()
  const [friend] = await connectClients(address, 1)
  const port = Number(address.split(':')[1])
  const sendManyRequests = (): Promise<void> =>
    new Promise((resolve) => {
      const socket = connect(port, '127.0.0.1', () => socket.write('GET / HTTP/1.1\r\nHost: a\r\n\r\n'.repeat(5000)))
      socket.resume().on('error', resolve).on('close', resolve)
    })
  await Promise.all(Array.from({ length: 40 }, sendManyRequests))
  friend.send('server', 'enter', 0)
  await friend.receive('createroom')
})

test('the relay sends long room lists less often', async () => {
  const [calm, owner] = await connectClients(await startTestRelay(), 2)
  const startTime = performance.now()
  owner.send('server', 'enter', 0)
  owner.send('server', 'config', { text: 'x'.repeat(30_000) })
  const repeat = setInterval(() => owner.send('server', 'config'), 25)
  await sleep(2000)
  clearInterval(repeat)
  const length = JSON.stringify(calm.received).length
  expect([length > 100_000, length < 100 * (performance.now() - startTime) + 250_000]).toEqual([true, true])
})

test('ten thousand invalid messages do not affect other clients', async () => {
  const address = await startTestRelay()
  const [calm] = await connectClients(address, 1)
  calm.send('server', 'enter', 5, '甲')
  calm.send('server', 'config', { number: 2 })
  await calm.receive('createroom')
  const samples = [
    ['changeAvatar', '乙', 'liubei'],
    ['status', '在'],
    ['enter', 0, '乙', 'liubei', { mode: 'identity', banned: ['caocao'] }, 'identity'],
    ['server', [1, '乙', 'liubei']],
    ['config', { mode: 'identity', banned: ['caocao'] }],
    ['events', createMatch(), 'key0'],
    ['events', '1', 'key0', 'join'],
    ['key', 'key0'],
    ['send', calm.id, '[]'],
    ['close', calm.id],
  ].map((message) => ['server', ...message])
  const messages = fuzzMessages(samples, 10_000)
  while (messages.length) {
    const round = await connectClients(address, 4)
    for (const { socket } of round) for (const message of messages.splice(0, 25)) socket.send(message)
    for (const { socket } of round) socket.close()
    await Promise.all(round.map(({ socket }) => once(socket, 'close')))
  }

  await expect.poll(async () => (await getLists(address))[0]).toEqual([...Array(5).fill(null), ['甲', 'caocao', { number: 2 }, 1]])
  expect(calm.socket.readyState).toBe(WebSocket.OPEN)
  expect('ran' in {}).toBe(false)
})
