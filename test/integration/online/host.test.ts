import { expect, test, vi } from 'vitest'
import { sit } from '../../page.ts'
import { startEvent } from '../../table.ts'

const createGuest = (seat?: Player) => ({ inited: true, send: vi.fn(), close: vi.fn(() => seat?.unwait('ai')) })

/** Hosts a game with two guests, and starts an event that waits for their answers. */
const waitForGuests = (answered?: AnswerHandler): [seats: Player[], event: GameEvent] => {
  const seats = sit(['caocao'], ['guanyu'])
  Object.assign(lib, { host: { clients: [], torespond: {}, torespondtimeout: {} } })
  lib.configOL.choose_timeout = '10'
  _status.connectMode = true
  for (const seat of seats) seat.ws = createGuest(seat)
  let event!: GameEvent
  startEvent(() => {
    event = game.createEvent('question', false)
    event.setContent([
      () => {
        for (const seat of seats) seat.wait(answered)
        game.pause()
      },
    ])
  })
  return [seats, event]
}

test('the AI answers for a guest who is late, and the game resumes', async () => {
  const [[first, second], event] = waitForGuests()
  first.unwait({ bool: true })
  await vi.advanceTimersByTimeAsync(14_999)
  expect(_status.paused).toBe(true)
  await vi.advanceTimersByTimeAsync(1)

  expect(event.resultOL).toEqual({ [first.playerid]: { bool: true }, [second.playerid]: 'ai' })
  expect([first.ws.close.mock.calls.length, second.ws.close.mock.calls.length]).toEqual([0, 1])
})

test("the time limit for guests restarts after an interruption of the host's connection", async () => {
  const [[first, second]] = waitForGuests()
  lib.message.relay.pong()
  await vi.advanceTimersByTimeAsync(60_000)
  lib.message.relay.pong()
  await vi.advanceTimersByTimeAsync(14_000)
  first.unwait({ bool: true })
  expect(_status.paused).toBe(true)

  await vi.advanceTimersByTimeAsync(1000)
  lib.message.relay.pong()
  await vi.advanceTimersByTimeAsync(0)
  expect([first.ws.close.mock.calls.length, second.ws.close.mock.calls.length]).toEqual([0, 1])
})

test('the countdown of a choice stops while the game waits for disconnected players', () => {
  const onEnd = vi.fn()
  game.countDown(3, onEnd)
  vi.advanceTimersByTime(2000)
  _status.protectingroom = true
  vi.advanceTimersByTime(30_000)
  expect(onEnd).not.toHaveBeenCalled()
  _status.protectingroom = false
  vi.advanceTimersByTime(1000)
  expect(onEnd).toHaveBeenCalledOnce()
})

test("a guest's countdown includes the time when the device was asleep", () => {
  const onEnd = vi.fn()
  game.online = true
  game.countDown(30, onEnd)
  vi.setSystemTime(Date.now() + 20_000)
  vi.advanceTimersByTime(9000)
  expect(onEnd).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1000)
  expect(onEnd).toHaveBeenCalledOnce()
})

test('broadcastAll runs a function on this page and on the pages of all guests who have joined', () => {
  const [[seat]] = waitForGuests()
  const coming = { ...createGuest(), inited: false }
  const present = createGuest()
  Object.assign(lib.host!, { clients: [present, coming] })
  const call = vi.fn()
  game.broadcastAll(call, seat)

  expect(call).toHaveBeenCalledWith(seat)
  expect(present.send).toHaveBeenCalledWith(call, seat)
  expect(coming.send).not.toHaveBeenCalled()
})

test('the host reads pending messages before it disconnects a guest', async () => {
  Object.assign(lib, { host: { clients: [], observing: [] }, playerOL: {} })
  lib.message.relay.pong()
  const connections = [0, 1].map(() => ({ on: vi.fn(), send: vi.fn(), close: vi.fn() }))
  for (const connection of connections) lib.init.connection(connection)
  await vi.advanceTimersByTimeAsync(60_000)
  lib.host!.clients[0].admitted = true
  lib.message.relay.pong()
  await vi.advanceTimersByTimeAsync(0)
  expect(connections.map(({ close }) => close.mock.calls.length)).toEqual([0, 1])
})

test('a dedicated host shows its questions', () => {
  ui.window.classList.add('server')
  game.alert('是否确定关闭？')
  const box = ui.window.querySelector('.prompt-container')!
  expect([box.checkVisibility(), ui.arena.checkVisibility()]).toEqual([true, false])
  box.parentElement!.remove()
  ui.window.classList.remove('server')
})
