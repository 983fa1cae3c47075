import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

test.each([
  ['6', 6],
  ['many', 5],
  [3, 3],
])('ui.create.players(%j) creates a ring of %i seats', (wanted, count) => {
  sit(['caocao'])
  game.clearArena()
  const seats = ui.create.players(wanted) as Player[]
  expect([seats.length, ui.arena.dataset.number, seats.map((seat) => seat.dataset.position).join('')]).toEqual([
    count,
    String(count),
    '012345'.slice(0, count),
  ])
  for (const [i, seat] of seats.entries()) {
    const after = seats[(i + 1) % count]
    expect([seat.next, seat.nextSeat, after.previous, after.previousSeat]).toEqual([after, after, seat, seat])
  }
})

test('isDead and isOut always match the CSS classes of a seat', () => {
  const [seat] = sit(['caocao'])
  const getStates = (): boolean[] => [seat.isDead(), seat.isOut(), seat.matches('.dead'), seat.matches('.out')]
  seat.className += ' dead'
  expect(getStates()).toEqual([true, false, true, false])
  seat.classList.replace('dead', 'out')
  expect(getStates()).toEqual([false, true, false, true])
  expect([seat.classList.toggle('out'), ...getStates()]).toEqual([false, false, false, false, false])
  expect([...seat.classList].join(' ')).toBe(seat.className)
})

test('the hand area shows the cards of the local player', () => {
  const [first, second] = sit(['caocao', 'sha'], ['caocao', 'tao'])
  expect([game.me, ui.handcards1.contains(first.getCards()[0])]).toEqual([first, true])
  game.me = second
  ui.create.me(true)
  expect([game.me, ui.handcards1.contains(second.getCards()[0])]).toEqual([second, true])
})

test('a waiting room for five players closes three of eight seats, and can start the game only once', () => {
  sit(['caocao'])
  const { configOL } = lib
  lib.configOL = { number: 5 }
  game.online = true
  game.onlinezhu = true
  const sent: unknown[] = []
  Object.assign(game, { ws: { readyState: 1, send: (text: string) => sent.push(text) } })

  ui.create.connectPlayers('<b>here</b>')
  const button = ui.connectStartButton!
  expect([game.connectPlayers!.filter((seat) => seat.classList.contains('unselectable2')).length, ui.connectStartBar!.textContent]).toEqual(
    [3, '<b>here</b>'],
  )
  for (const node of [button, button]) node.click()

  expect(sent).toEqual(['["startGame"]'])
  for (const seat of game.connectPlayers!) seat.parentNode!.removeChild(seat)
  Object.assign(game, { online: undefined, onlinezhu: undefined, ws: undefined, connectPlayers: undefined })
  lib.configOL = configOL
})
