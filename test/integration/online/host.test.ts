import { expect, test, vi } from 'vitest'
import { run, sit } from '../../page.ts'
import { start } from '../../table.ts'

const guest = () => ({ inited: true, send: vi.fn(), close: vi.fn() })

/** Creates two seats of guests in a room of this page, and an event that waits for their answers. */
const waitForGuests = (answered?: Answered): [seats: Player[], event: GameEvent] => {
  const seats = sit(['caocao'], ['guanyu'])
  Object.assign(lib, { host: { clients: [], torespond: {}, torespondtimeout: {} } })
  lib.configOL.choose_timeout = '10'
  _status.connectMode = true
  for (const seat of seats) seat.ws = guest()
  let event!: GameEvent
  start(() => {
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

test('the game resumes after the last answer, and a guest who is late is disconnected and replaced by the AI', () => {
  const [[first, second], event] = waitForGuests()
  first.unwait({ bool: true })
  expect(_status.paused).toBe(true)
  vi.advanceTimersByTime(14999)
  expect(_status.paused).toBe(true)
  run()

  expect(event.resultOL).toEqual({ [first.playerid]: { bool: true }, [second.playerid]: 'ai' })
  expect([first.ws.close.mock.calls.length, second.ws.close.mock.calls.length]).toEqual([0, 1])
})

test('broadcastAll runs a function on this page and on the pages of all guests who have joined', () => {
  const [[seat]] = waitForGuests()
  const coming = { ...guest(), inited: false }
  const present = guest()
  Object.assign(lib.host!, { clients: [present, coming] })
  const call = vi.fn()
  game.broadcastAll(call, seat)

  expect(call).toHaveBeenCalledWith(seat)
  expect(present.send).toHaveBeenCalledWith(call, seat)
  expect(coming.send).not.toHaveBeenCalled()
})
