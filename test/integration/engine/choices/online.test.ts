import { expect, test } from 'vitest'
import { run, sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

/** Connects a guest to a seat. The guest ignores all messages, and answers only if the test calls `unwait`. */
const connectGuest = (seat: Player): void => {
  _status.connectMode = true
  lib.configOL = { mode: 'identity', choose_timeout: '30' }
  Object.assign(lib, { host: { clients: [], torespond: {}, torespondtimeout: {} } })
  seat.ws = { inited: true, send: () => {} }
}

test.each([
  ['a guest can choose the card', (cards: Card[]) => ({ bool: true, cards: [cards[0]] }), 3],
  ['the AI chooses the card for a disconnected guest', () => 'ai', 9],
])('in a comparison, %s', (_name, answer, number) => {
  const [me, guest] = sit(['guanyu', 'sha'], ['guanyu', 'sha', 'shan'])
  const cards = guest.getCards()
  cards.forEach((card, i) => {
    card.number = [3, 9][i]
  })
  connectGuest(guest)
  let comparison: GameEvent
  startEvent(() => {
    comparison = me.chooseToCompare(guest)
  })
  expect(comparison!.finished).toBe(false)
  guest.unwait(answer(cards))
  run()
  expect(comparison!.result).toMatchObject({ num1: 7, num2: number })
})

test('a guest discards only the chosen cards', () => {
  const [me, guest] = sit(['guanyu', 'sha'], ['guanyu', 'sha', 'shan'])
  const [sha, shan] = guest.getCards()
  connectGuest(guest)
  startEvent(() => {
    guest.chooseToDiscard(true)
  })
  guest.unwait({ bool: true, cards: [shan] })
  run()
  expect(guest.getCards()).toEqual([sha])
  startEvent(() => {
    guest.chooseToDiscard(true, (card: Card) => card.name === 'sha')
  })
  run()
  expect([me.countCards(), guest.countCards()]).toEqual([1, 0])
})

test('a guest chooses which card of their own hand to discard', () => {
  const [, guest] = sit(['guanyu'], ['guanyu', 'sha', 'tao'])
  const [sha, tao] = guest.getCards()
  connectGuest(guest)
  startEvent(() => {
    guest.discardPlayerCard(guest, 'h', true)
  })
  guest.unwait({ bool: true, links: [sha] })
  run()
  expect(guest.getCards()).toEqual([tao])
})
