import { once } from 'node:events'
import { setTimeout as sleep } from 'node:timers/promises'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { type RelayOptions, startRelay } from '../../src/server/relay.ts'
import { type TestClient, fuzzMessages, connectClient } from './client.ts'

const open = async (options: Partial<RelayOptions> = {}): Promise<string> => {
  const relay = await startRelay({ port: 0, host: '127.0.0.1', times: { key: 30_000 }, ...options })
  onTestFinished(relay.close)
  return `127.0.0.1:${relay.port}`
}
const people = (address: string, count: number): Promise<TestClient[]> =>
  Promise.all(Array.from({ length: count }, (_, i) => connectClient(address, 'key' + i)))

/** As a newcomer is told them. */
const lists = async (address: string): Promise<any[]> => {
  const socket = new WebSocket(`ws://${address}`)
  const [data] = await once(socket, 'message')
  socket.close()
  return JSON.parse(String(data)).slice(1)
}

const match = (utc = Date.now() + 1e6) => ({ utc, day: 1, hour: 20, content: '今晚' })

test('a room is taken, opens with its settings, carries frames unread, and ends with its owner', async () => {
  const address = await open()
  const [owner, guest, stranger] = await people(address, 3)
  owner.say('server', 'enter', 7, '\u202e甲\n', 'liubei')
  expect(await owner.hears('createroom')).toEqual([0])
  guest.say('server', 'enter', 0)
  await guest.hears('enterroomfailed')

  // Without its secret at last, the room is not kept for an owner who goes.
  for (const frame of [['enter', 1], ['server'], ['config', {}, 'secret'], ['config', { number: 2, deep: [[1]] }]])
    owner.say('server', ...frame)
  await expect.poll(async () => (await lists(address))[0]).toEqual([['甲', 'liubei', { number: 2 }, 1], ...Array(5).fill(null)])
  guest.say('server', 'enter', 0)
  expect(await owner.hears('onconnection')).toEqual([guest.id])
  for (const text of ['heartbeat', '["server","enter",3]']) guest.socket.send(text)
  expect(await owner.hears('onmessage')).toEqual([guest.id, '["server","enter",3]'])

  stranger.say('server', 'send', guest.id, '["forged"]')
  stranger.say('server', 'close', guest.id)
  stranger.socket.send('{}')
  expect(await stranger.hears('denied')).toEqual(['banned'])
  owner.say('server', 'send', guest.id, '["opened"]')
  await guest.hears('opened')
  expect(guest.heard.flat()).not.toContain('forged')

  owner.say('server', 'close', guest.id)
  guest.socket.send('["late"]')
  expect(await owner.hears('onclose')).toEqual([guest.id])
  await once(guest.socket, 'close')
  stranger.say('server', 'enter', 0)
  await owner.hears('onconnection')
  owner.socket.close()
  await stranger.hears('selfclose')
  expect(owner.heard.flat()).not.toContain('["late"]')
  expect((await lists(address))[0][0]).toBe(null)
})

test('an owner who was cut off finds its room and the guests again, by its secret and not for ever', async () => {
  // However slow the machine is, the room waits until its time is let pass.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  onTestFinished(() => void vi.useRealTimers())
  const address = await open()
  const [owner, guest, thief] = await people(address, 3)
  const takeBack = ({ say }: TestClient, secret: string): void => say('server', 'regain', 0, secret, '甲', 'liubei')
  owner.say('server', 'enter', 0)
  owner.say('server', 'config', { number: 2 }, 'secret')
  await thief.hears('updaterooms')
  guest.say('server', 'enter', 0)
  await owner.hears('onconnection')
  owner.socket.terminate()
  await once(guest.socket, 'close')

  const [back, waiting, again] = await people(address, 3)
  waiting.say('server', 'enter', 0)
  again.say('server', 'enter', 0)
  // Only who was there before waits for the owner.
  await again.hears('enterroomfailed')
  takeBack(thief, 'guess')
  expect(await thief.hears('regained')).toEqual([false])
  takeBack(back, 'secret')
  expect([await back.hears('regained'), await back.hears('onconnection')]).toEqual([[true], [waiting.id]])
  // The old line has died, but nobody knows yet.
  takeBack(again, 'secret')
  await Promise.all([back, waiting].map(({ socket }) => once(socket, 'close')))
  expect(JSON.stringify([thief.heard, await lists(address)])).not.toContain('secret')

  const [last] = await people(address, 1)
  last.say('server', 'enter', 0)
  await again.hears('onconnection')
  again.socket.terminate()
  const [late] = await people(address, 1)
  late.say('server', 'enter', 0)
  await expect.poll(async () => (await lists(address))[2].find(([, , , , id]: string[]) => id === late.id)[2]).toBe(false)
  vi.advanceTimersByTime(30_000)
  await late.hears('selfclose')
  expect((await lists(address))[0][0]).toBe(null)
})

test("a server's page parks, is set up by a guest, and is sent off when the room is empty or taken", async () => {
  const address = await open()
  const [page, guest, late] = await people(address, 3)
  page.say('server', 'server')
  expect((await guest.hears('updaterooms'))[0][0]).toBe('server')
  guest.say('server', 'enter', 0, '甲', 'liubei', { observe: true }, 'identity')
  expect(await page.hears('createroom')).toEqual([0, { observe: true }, 'identity'])
  page.say('server', 'config', { number: 4 })
  expect(await page.hears('onconnection')).toEqual([guest.id])
  expect((await lists(address))[0][0]).toEqual(['甲', 'liubei', { number: 4 }, 1])

  late.say('server', 'server', [0, '乙', 'caocao'])
  expect(await late.hears('reloadroom')).toEqual([true])
  guest.socket.close()
  expect([await page.hears('onclose'), await page.hears('reloadroom')]).toEqual([[guest.id], []])
})

test('a room that nobody sets up is free again, and who has taken it loses the line', async () => {
  const address = await open({ times: { key: 30_000, settings: 500 } })
  const [idle, page, guest, owner] = await people(address, 4)
  idle.say('server', 'enter', 0)
  page.say('server', 'server')
  await once(idle.socket, 'close')
  // A page that only hosts has all the time until somebody wants to play.
  expect((await lists(address))[0]).toEqual([null, 'server', ...Array(4).fill(null)])
  guest.say('server', 'enter', 1, '甲', 'liubei', {}, 'identity')
  await Promise.all([once(page.socket, 'close'), guest.hears('selfclose')])
  owner.say('server', 'enter', 1)
  expect(await owner.hears('createroom')).toEqual([1])
})

test('matches are announced, joined and left under the own key only, three by each', async () => {
  const address = await open()
  const [one, other] = await people(address, 2)
  one.say('server', 'events', match(Date.now() - 1000), 'key0')
  one.say('server', 'events', match(Date.now() + 1e9), 'key0')
  expect([await one.hears('eventsdenied'), await one.hears('eventsdenied')]).toEqual([['time'], ['time']])
  one.say('server', 'events', match(), 'key0')
  const [[{ id, ...announced }]] = await other.hears('updateevents')
  expect(announced).toMatchObject({ nickname: 'Tavrik玩家', avatar: 'caocao', creator: 'key0', members: ['key0'] })

  other.say('server', 'events', id, 'key0', 'leave')
  other.say('server', 'events', id, 'key1', 'join')
  expect(await other.hears('updateevents')).toMatchObject([[{ members: ['key0', 'key1'] }]])
  for (let i = 0; i < 3; i++) one.say('server', 'events', match(), 'key0')
  expect(await one.hears('eventsdenied')).toEqual(['total'])
  // Whoever has left one of them may announce another.
  one.say('server', 'events', id, 'key0', 'leave')
  one.say('server', 'events', match(), 'key0')
  await expect.poll(async () => (await lists(address))[1].length).toBe(4)
})

test('who fills the list of matches under many keys makes room for others, and a proxy says who that is', async () => {
  const greet = vi.fn()
  const address = await open({ proxied: true, greet })
  const crowd = await Promise.all(Array.from({ length: 7 }, (_, i) => connectClient(address, 'crowd' + i, '6.6.6.6, 1.1.1.1')))
  for (const [i, { say }] of crowd.entries()) for (let n = 0; n < 3; n++) say('server', 'events', match(), 'crowd' + i)
  await Promise.any(crowd.map(({ hears }) => hears('eventsdenied')))
  const friend = await connectClient(address, 'friend', '1.1.1.1, 2.2.2.2')
  friend.say('server', 'changeAvatar', '甲')
  friend.say('server', 'events', match(), 'friend')
  const [matches] = await friend.hears('updateevents')
  expect([matches.length, matches[0].creator]).toEqual([20, 'friend'])
  await expect.poll(() => greet.mock.calls).toContainEqual([{ key: 'friend', nickname: '甲', address: '2.2.2.2' }])
})

test('a key that came with a secret needs it, and one that all have read before needs none', async () => {
  const address = await open()
  const comeAs = async (...who: string[]): Promise<TestClient> => {
    const visitor = await connectClient(address)
    visitor.say('server', 'key', ...who)
    visitor.say('server', 'events', match(), who[0])
    return visitor
  }
  for (const who of [['mine', 'secret'], ['mine', 'secret'], ['open'], ['open', 'guess'], ['open']])
    await (await comeAs(...who)).hears('updateevents')
  for (const who of [['mine'], ['mine', 'guess']]) {
    const thief = await comeAs(...who)
    expect(await thief.hears('denied')).toEqual(['taken'])
    await once(thief.socket, 'close')
  }
  expect((await lists(address))[1].map(({ creator }: { creator: string }) => creator)).toEqual(['open', 'open', 'open', 'mine', 'mine'])
})

test('pages without a key, without a heartbeat, or with a banned key are turned away', async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  const nameless = await connectClient(await open({ times: { key: 1 } }))
  expect(await nameless.hears('denied')).toEqual(['key'])
  await once(nameless.socket, 'close')

  // On a slow line the greeting takes as long as a page has for its key.
  const slow = new WebSocket(`ws://${await open({ times: { key: 500 } })}`, { autoPong: false })
  await once(slow, 'ping')
  await sleep(700)
  slow.pong()
  await sleep(200)
  slow.send('["server","key","slow"]')
  await sleep(700)
  expect(slow.readyState).toBe(WebSocket.OPEN)

  const silent = await connectClient(await open({ times: { key: 30_000, heartbeat: 100 } }))
  await once(silent.socket, 'close')
  expect(silent.heard).toEqual([['heartbeat']])

  const address = await open({ banned: ['rude'] })
  await once((await connectClient(address, 'rude')).socket, 'close')
  expect(await lists(address)).toEqual(['banned'])
})

test('who floods the lobby is read slowly, who does not read is left, and a busy host is held up by neither', async () => {
  const address = await open()
  const [calm, flood, owner, guest, deaf] = await people(address, 5)
  const began = Date.now()
  // More than it can bring in as long as the test may take.
  for (let i = 0; i < 6000; i++) flood.say('server', 'status', 'x'.repeat(190) + i)
  owner.say('server', 'enter', 0)
  owner.say('server', 'config', {})
  await expect.poll(async () => (await lists(address))[0][0]).toBeTruthy()
  for (const visitor of [guest, deaf]) visitor.say('server', 'enter', 0)
  for (const _ of [guest, deaf]) await owner.hears('onconnection')
  for (let i = 0; i < 10_000; i++) owner.socket.send(`["server", "send", "${guest.id}", "[\\"${i}\\"]"]`)
  await guest.hears('9999')
  deaf.socket.pause()
  for (let i = 0; i < 30; i++) owner.say('server', 'send', deaf.id, 'x'.repeat(2 ** 20))
  expect(await owner.hears('onclose')).toEqual([deaf.id])
  const status = (await lists(address))[2].find(([, , , , id]: string[]) => id === flood.id)[3]
  expect(Number(status.slice(190))).toBeLessThan(5999)
  expect(calm.heard.length).toBeLessThan(50 + (Date.now() - began) / 100)
})

test('only what a host tells a guest may be long, and who fills its line loses their own', async () => {
  const address = await open()
  const [owner, guest, stranger, endless, ...crowd] = await people(address, 90)
  owner.say('server', 'enter', 0)
  owner.say('server', 'config', {})
  await guest.hears('updaterooms')
  const nested = '['.repeat(1e6)
  stranger.socket.send(`["server","send","${guest.id}",${nested}`)
  endless.socket.send('x'.repeat(1e5), { fin: false })
  await Promise.all([stranger, endless].map(({ socket }) => once(socket, 'close')))

  for (const { say } of [guest, ...crowd]) say('server', 'enter', 0)
  for (const _ of [guest, ...crowd]) await owner.hears('onconnection')
  owner.say('server', 'send', guest.id, JSON.stringify(['long', 'x'.repeat(1e6)]))
  await guest.hears('long')
  owner.socket.pause()
  for (const { say } of crowd) for (let i = 0; i < 2; i++) say('x'.repeat(60_000))
  await Promise.any(crowd.map(({ socket }) => once(socket, 'close')))
  guest.say('calm')
  owner.socket.resume()
  await expect.poll(() => owner.heard).toContainEqual(['onmessage', guest.id, '["calm"]'])
  owner.socket.send(`["server","send","${guest.id}","",${nested}`)
  expect(await owner.hears('denied')).toEqual(['banned'])
})

test('who publishes long settings again and again does not fill the lines of the others', async () => {
  const [calm, owner] = await people(await open(), 2)
  const began = performance.now()
  owner.say('server', 'enter', 0)
  owner.say('server', 'config', { text: 'x'.repeat(30_000) })
  const repeat = setInterval(() => owner.say('server', 'config'), 25)
  await sleep(2000)
  clearInterval(repeat)
  const letters = JSON.stringify(calm.heard).length
  expect([letters > 100_000, letters < 100 * (performance.now() - began) + 250_000]).toEqual([true, true])
})

test('ten thousand bad frames of a lobby, an owner and a guest leave the others alone', async () => {
  const address = await open()
  const [calm] = await people(address, 1)
  calm.say('server', 'enter', 5, '甲')
  calm.say('server', 'config', { number: 2 })
  await calm.hears('createroom')
  const samples = [
    ['changeAvatar', '乙', 'liubei'],
    ['status', '在'],
    ['enter', 0, '乙', 'liubei', { mode: 'identity', banned: ['caocao'] }, 'identity'],
    ['server', [1, '乙', 'liubei']],
    ['config', { mode: 'identity', banned: ['caocao'] }],
    ['events', match(), 'key0'],
    ['events', '1', 'key0', 'join'],
    ['key', 'key0'],
    ['send', calm.id, '[]'],
    ['close', calm.id],
  ].map((frame) => ['server', ...frame])
  const frames = fuzzMessages(samples, 10_000)
  while (frames.length) {
    // Those who come later find the rooms of the first.
    const round = await people(address, 4)
    for (const { socket } of round) for (const frame of frames.splice(0, 25)) socket.send(frame)
    for (const { socket } of round) socket.close()
    await Promise.all(round.map(({ socket }) => once(socket, 'close')))
  }

  await expect.poll(async () => (await lists(address))[0]).toEqual([...Array(5).fill(null), ['甲', 'caocao', { number: 2 }, 1]])
  expect(calm.socket.readyState).toBe(WebSocket.OPEN)
  expect('ran' in {}).toBe(false)
})
