import { expect, test } from 'vitest'
import { run, sit } from '../../../page.ts'
import { start } from '../../../table.ts'

/** Lets a guest's page play a seat of this room. It receives everything and answers when the test says so. */
const join = (seat: Player): void => {
  _status.connectMode = true
  lib.configOL = { mode: 'identity', choose_timeout: '30' }
  Object.assign(lib, { host: { clients: [], torespond: {}, torespondtimeout: {} } })
  seat.ws = {
    inited: true,
    send: () => {},
    close(): void {
      this.closed = true
    },
  }
}

test.each([
  ['answers with a card of theirs', true, 3],
  ['does not answer in time: the computer does', false, 9],
])('comparing cards with a guest who %s', (_name, answers, number) => {
  const [me, guest] = sit(['guanyu', 'sha'], ['guanyu', 'sha', 'shan'])
  const cards = guest.getCards()
  cards.forEach((card, i) => {
    card.number = [3, 9][i]
  })
  join(guest)
  let comparison: GameEvent
  start(() => {
    comparison = me.chooseToCompare(guest)
  })
  expect(comparison!.finished).toBe(false)
  if (answers) guest.unwait({ bool: true, cards: [cards[0]] })
  run()
  expect(comparison!.result).toMatchObject({ num1: 7, num2: number })
})

test('a guest discards what they chose, and only their own', () => {
  const [me, guest] = sit(['guanyu', 'sha'], ['guanyu', 'sha', 'shan'])
  const [sha, shan] = guest.getCards()
  join(guest)
  start(() => {
    guest.chooseToDiscard(true)
  })
  guest.unwait({ bool: true, cards: [shan] })
  run()
  expect(guest.getCards()).toEqual([sha])
  start(() => {
    guest.chooseToDiscard(true, (card: Card) => card.name === 'sha')
  })
  run()
  expect([me.countCards(), guest.countCards()]).toEqual([1, 0])
})

test('a guest who must give up any card of the own hand chooses which', () => {
  const [, guest] = sit(['guanyu'], ['guanyu', 'sha', 'tao'])
  const [sha, tao] = guest.getCards()
  join(guest)
  start(() => {
    guest.discardPlayerCard(guest, 'h', true)
  })
  guest.unwait({ bool: true, links: [sha] })
  run()
  expect(guest.getCards()).toEqual([tao])
})
