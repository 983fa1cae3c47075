import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { validateRoomSettings } from '../../../src/game/online/settings.ts'
import '../../page.ts'

const owner = { id: 'owner', admitted: true } as Connection
const sendAsOwner = (name: string, ...args: unknown[]): void => lib.message.server[name].apply(owner, args)
const countOpenSeats = (): number => game.connectPlayers!.filter(({ classList }) => !classList.contains('unselectable2')).length

/** Hosts a room with three seats. The owner of the room is a guest, not this page. */
beforeEach(() => {
  Object.assign(lib, { playerOL: {}, configOL: { mode: 'identity', number: 3, player_number: '3', ban_weak: true } })
  Object.assign(_status, { connectMode: true, waitingForPlayer: true })
  ui.create.connectPlayers()
  Object.assign(game.connectPlayers![0], { ws: owner, playerid: (game.onlinezhu = owner.id) })
})
afterEach(() => {
  for (const node of ui.window.querySelectorAll('.connect, .connectbar, .connectbutton, .bubble')) node.parentNode!.removeChild(node)
})

test('the owner of a room can set only valid options, and only before the game starts', () => {
  sendAsOwner('changeRoomConfig', {
    double_nei: true,
    ban_weak: '<b>',
    identity_mode: 'constructor',
    player_number: '8',
    mode: 'boss',
    number: 99,
  })
  expect(lib.configOL).toEqual({ mode: 'identity', number: 3, player_number: '3', ban_weak: true, double_nei: true })
  sendAsOwner('changeRoomConfig', { identity_mode: 'zhong' })
  expect([lib.configOL.number, countOpenSeats()]).toEqual([8, 8])

  _status.waitingForPlayer = false
  const resume = vi.spyOn(game, 'resume')
  sendAsOwner('changeRoomConfig', { double_nei: false })
  sendAsOwner('startGame')
  expect([lib.configOL.double_nei, resume.mock.calls]).toEqual([true, []])
})

test.each([
  ['can open a seat', [[99, 3, false]], 4],
  ['cannot close their own seat', [[2, 0, true]], 3],
  ['cannot close a seat that does not exist', [[2, 'length', true]], 3],
  [
    'cannot close the last two seats',
    [
      [2, 2, true],
      [1, 1, true],
    ],
    2,
  ],
])('the owner of a room %s', (_name, requests, number) => {
  for (const request of requests) sendAsOwner('changeNumConfig', ...request)
  expect([lib.configOL.number, countOpenSeats()]).toEqual([number, number])
})

test('a dedicated host ignores invalid room settings', () => {
  const sent = { player_number: '4', double_nei: 1, number: 0, characterPack: ['none'], banned: ['caocao', '<b>'], bannedcards: 5 }
  const room = validateRoomSettings('identity', sent)

  expect(room).toMatchObject({ player_number: '4', double_nei: false, characterPack: ['standard'], banned: ['caocao'], bannedcards: [] })
  expect([room!.number, validateRoomSettings('connect', {}), validateRoomSettings('__proto__', {})]).toEqual([
    undefined,
    undefined,
    undefined,
  ])
})

test('chat messages are rate-limited, and only the latest one is shown at the seat', () => {
  const lines = lib.chatHistory.length
  const sendChats = (count: number): void => {
    for (let i = 0; i < count; i++) sendAsOwner('chat', owner.id, String(i))
  }
  sendChats(1000)
  vi.advanceTimersByTime(1000)
  sendChats(3)
  expect(lib.chatHistory.slice(lines).map(([, text]) => text)).toEqual(['0', '1', '2', '3', '0', '1', '2'])
  expect(Array.from(document.querySelectorAll('.bubble'), (bubble) => bubble.textContent)).toEqual(['2'])
})

test('long chat messages do not cover the start button', () => {
  for (const seat of game.connectPlayers!) seat.say('长'.repeat(200))
  const bottoms = Array.from(document.querySelectorAll('.bubble'), (bubble) => bubble.getBoundingClientRect().bottom)
  expect(bottoms).toHaveLength(8)
  expect(Math.max(...bottoms)).toBeLessThan(ui.connectStartButton!.getBoundingClientRect().top)
})
