import { expect, test, vi } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

const equipNewCard = (seat: Player, name: string, kind: CardKind): void => {
  lib.card[name] = { type: 'equip', ...kind }
  seat.node.equips.append(ui.create.card().init(['spade', 1, name]) as unknown as Node)
}
const getDistances = (from: Player, seats: Player[], method?: string): number[] => seats.map((seat) => get.distance(from, seat, method))

test('distances are measured the shorter way around the table, without dead seats', () => {
  const seats = sit(['caocao'], ['guanyu'], ['caocao'], ['guanyu'], ['caocao'], ['guanyu'])
  expect(getDistances(seats[0], seats)).toEqual([0, 1, 2, 3, 2, 1])
  expect(get.distance(seats[0], seats[5], 'absolute')).toBe(5)
  seats[1].addSkill('undist')
  play(() => seats[2].die())
  expect(getDistances(seats[0], [seats[3], seats[4]])).toEqual([1, 2])
  expect(get.distance(seats[0], ui.create.player())).toBe(Infinity)
})

test('horses change all distances, but weapons only the attack range', () => {
  const [from, , to] = sit(['caocao'], ['guanyu'], ['caocao'], ['guanyu'])
  equipNewCard(from, 'probe_weapon', { subtype: 'equip1', distance: { attackFrom: -2 } })
  equipNewCard(to, 'probe_horse', { subtype: 'equip3', distance: { globalTo: 1 } })
  expect([get.distance(from, to), get.distance(from, to, 'attack'), get.distance(from, to, 'pure')]).toEqual([3, 1, 2])
  equipNewCard(from, 'probe_horse2', { subtype: 'equip4', distance: { globalFrom: -1 } })
  expect([get.distance(from, to), get.distance(from, to, 'attack'), get.distance(to, from)]).toEqual([2, 0, 2])
})

test('a skill that changes the suit of a card also changes its colour', () => {
  const [seat] = sit(['caocao', 'sha'], ['guanyu'])
  const [card] = seat.getCards()
  const isHeart = get.filter({ suit: 'heart', type: ['basic', 'trick'] })
  card.init(['heart', 5, 'sha'])
  lib.skill.probe = { mod: { suit: (_card: Card, suit: string) => (suit === 'heart' ? 'spade' : suit) } }
  seat.addSkill('probe')
  expect([get.suit(card), get.color([card]), isHeart(card), get.owner(card)]).toEqual(['spade', 'black', false, seat])
  card.discard()
  expect([get.suit(card), get.color(card), isHeart(card), get.owner(card)]).toEqual(['heart', 'red', true, undefined])
  const diamond = ui.create.card().init(['diamond', 5, 'sha'])
  expect([get.suit([card, diamond]), get.color({ name: 'sha', cards: [card, diamond] })]).toEqual(['none', 'red'])
})

test('an empty draw pile is refilled with the discarded cards, except those with `storage.vanish`', () => {
  sit(['caocao'], ['guanyu'])
  stack(['spade', 1, 'sha'])
  delete _status.waitingForCards
  while (ui.cardPile.childNodes.length > 1) ui.cardPile.lastChild!.remove()
  for (const number of [2, 3]) ui.create.card(ui.discardPile).init(['heart', number, 'tao'])
  ui.create.card(ui.discardPile).init(['heart', 4, 'tao']).storage.vanish = true
  const over = vi.fn()
  Object.assign(game, { over })
  let washed = 0
  lib.onwash.push(() => {
    washed++
    return 'remove'
  })
  const numbers = get.cards(3).map((card: Card) => card.number)
  expect([numbers[0], numbers.slice(1).sort(), washed, ui.discardPile.childNodes.length]).toEqual([1, [2, 3], 1, 0])
  expect(get.cards()).toEqual([])
  expect([over.mock.calls, washed]).toEqual([[['平局']], 1])
})
