import { beforeEach, expect, test, vi } from 'vitest'
import { play, sit } from '../../../page.ts'

let seats: Player[]
beforeEach(() => {
  seats = sit(['guanyu'], ['caocao'], ['guanyu', 'sha'], ['caocao'], ['guanyu'])
})

const getPositions = (list = seats): string => list.map((seat) => seat.dataset.position).join('')

/** Returns the order of the living seats and of all seats, with a letter for each seat. "!" means that the next seat does not link back. */
const describeRings = (all: Player[]): string => {
  const followLinks = (next: 'next' | 'nextSeat', previous: 'previous' | 'previousSeat'): string => {
    let text = ''
    let seat = game.players[0]
    do {
      text += 'abcdefg'[all.indexOf(seat)]
      if (seat[next][previous] !== seat) text += '!'
      seat = seat[next]
    } while (seat !== game.players[0] && text.length < 20)
    return text
  }
  return `${followLinks('next', 'previous')} ${followLinks('nextSeat', 'previousSeat')}`
}

test('a seat can join, leave and return during a game', () => {
  const seat = game.addPlayer(2, 'xiahoudun')
  expect([getPositions(), seat.dataset.position, ui.arena.dataset.number, describeRings([...seats, seat])]).toEqual([
    '01345',
    '2',
    '6',
    'abfcde abfcde',
  ])
  expect(lib.hook[`${seat.playerid}_player_damageEnd`]).toEqual(['ganglie'])

  _status.roundStart = seat
  const cards = [3, 4].map((number) => ui.create.card(seat.node.handcards1).init(['heart', number, 'tao']))
  play(() => seat.stash('tuntian', cards[0]))
  game.removePlayer(seat)
  expect([getPositions(), ui.arena.dataset.number, describeRings(seats), _status.roundStart, seat.removed]).toEqual([
    '01234',
    '5',
    'abcde abcde',
    seats[2],
    true,
  ])
  expect([cards.map((card) => get.position(card)), seat.stashed('tuntian')]).toEqual([['d', 'd'], []])

  game.restorePlayer(seat)
  expect([getPositions(), seat.removed, describeRings([...seats, seat])]).toEqual(['01345', undefined, 'abfcde abfcde'])
  expect(game.restorePlayer(seat)).toBe(undefined)
  // The fade-out that `removePlayer` started must not remove the restored seat.
  vi.advanceTimersByTime(1000)
  expect(seat.parentNode).toBe(ui.arena)
})

test('removePlayer without an argument removes a dead seat', () => {
  play(() => seats[3].die())
  expect(describeRings(seats)).toBe('abce abcde')
  expect([game.removePlayer(), describeRings(seats)]).toEqual([seats[3], 'abce abce'])
  const fellow = game.addFellow(0, 'guanyu')
  expect([fellow.dataset.position, ui.arena.dataset.number, describeRings([...seats, fellow])]).toEqual(['4', '4', 'abcef abcef'])
})

test('replacePlayer links the new seat to its living neighbours', () => {
  const [, dead, old] = seats
  play(() => dead.die())
  const [card] = old.getCards()
  _status.roundStart = old
  const seat = game.replacePlayer(old, 'xiahoudun')
  expect([seat.dataset.position, game.players.at(-1), _status.roundStart, get.position(card)]).toEqual(['2', seat, seat, 'd'])
  expect([describeRings([...seats, seat]), lib.hook[`${seat.playerid}_player_damageEnd`]]).toEqual(['afde abfde', ['ganglie']])
})

test('seats that are out of the game are not counted or found', () => {
  seats[1].out()
  seats[4].group = 'probe'
  expect([
    game.countPlayer(),
    game.countPlayer(() => 2),
    game.countPlayer((seat) => seat.group === 'wei'),
    game.countGroup(),
    game.hasPlayer((seat) => seat === seats[1]),
    game.findPlayer((seat) => seat.name === 'caocao'),
    game.filterPlayer((seat) => seat.name === 'guanyu', [seats[2]]),
    game.findNext(seats[1]),
  ]).toEqual([4, 8, 1, 2, false, seats[3], [seats[2], seats[0], seats[4]], seats[2]])
})

test('on a board, the leaders play first, and then the sides alternate', () => {
  for (const [i, seat] of seats.entries()) seat.side = i < 3
  Object.assign(game, { chess: true, friendZhu: seats[1], enemyZhu: seats[4] })
  const { random } = Math
  const orders = [0, 0.9].map((toss) => {
    game.players.sort(lib.sort.position)
    Math.random = () => toss
    game.arrangePlayers()
    return getPositions(game.players)
  })
  Math.random = random
  Object.assign(game, { chess: undefined, friendZhu: undefined, enemyZhu: undefined })
  expect(orders).toEqual(['14032', '41302'])
})

test.each<[act: string, swap: () => void, places: string]>([
  ['swapSeat swaps two seats', () => game.swapSeat(seats[1], seats[3]), '03214'],
  ['swapSeat keeps the local player at the bottom', () => game.swapSeat(seats[0], seats[3]), '03421'],
  ['swapSeat can move a seat to the position before another seat', () => game.swapSeat(seats[1], seats[4], false, true), '03124'],
  ['swapPlayer rotates the table', () => game.swapPlayer(seats[3]), '23401'],
  ['swapControl changes the local player, but moves no seat', () => game.swapControl(seats[3]), '01234'],
])('%s', (_, swap, after) => {
  swap()
  expect(getPositions()).toBe(after)
  const me = after === '23401' || after === '01234' ? seats[3] : seats[0]
  expect([game.me, ui.handcards1, ui.handcards1Container.contains(me.node.handcards1)]).toEqual([me, me.node.handcards1, true])
})

test('the log says that a seat moved to the position before another seat', () => {
  game.swapSeat(seats[1], seats[4], true, true)
  expect(ui.sidebar.firstChild!.textContent).toMatch(/将座位移至.+前$/)
})

test('chained seats stay chained when the local player takes another seat', () => {
  lib.config.link_style2 = 'rotate'
  ui.arena.classList.add('oblongcard')
  for (const seat of [seats[0], seats[3]]) seat.addLink()
  game.swapPlayer(seats[3])
  const chained = seats.filter((seat) => seat.isLinked())
  ui.arena.classList.remove('oblongcard')
  expect(chained).toEqual([seats[0], seats[3]])
})
