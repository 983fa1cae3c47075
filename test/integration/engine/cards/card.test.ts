import { expect, test, vi } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

const getPartText = (card: Card, part: string): string => card.node[part].innerText.replaceAll('\n', '')

test('calling `init` again replaces everything that the card shows', () => {
  const row: PileRow = ['heart', 3, 'huosha']
  const card = ui.create.card(document.body).init(row)
  expect([card.name, card.nature, getPartText(card, 'name'), row]).toEqual(['sha', 'fire', '火杀', ['heart', 3, 'sha', 'fire']])
  lib.card.probe_bow = { type: 'equip', subtype: 'equip1', legend: true, distance: { attackFrom: -4 } }
  card.init({ name: 'probe_bow', suit: 'club', number: 5 })
  expect([card.nature, getPartText(card, 'range'), getPartText(card, 'info'), card.className]).toEqual([
    undefined,
    '范围: 5',
    '♣︎ 5',
    'card legend equip1',
  ])
  card.init(['club', 5, 'nobody knows this'])
  expect([card.className, getPartText(card, 'background'), getPartText(card, 'range')]).toEqual(['card', 'n', ''])
})

test('the pile contains elemental attacks that an extension has listed by their short names', () => {
  sit(['caocao'])
  lib.card.list = [['heart', 3, 'huosha']]
  ui.create.cards()
  expect(Array.from(ui.cardPile.children as unknown as Card[], ({ name, nature }) => [name, nature])).toEqual([['sha', 'fire']])
})

test('creating a card gives its global skills to all seats', () => {
  lib.skill.probe_all = {}
  lib.card.probe = { global: 'probe_all' }
  ui.create.card().init(['club', 5, 'probe'])
  expect([lib.skill.global.includes('probe_all'), lib.card.probe.global]).toEqual([true, undefined])
})

test('a card blocked by two skills stays unselectable until both allow it', () => {
  const card = ui.create.card()
  card.uncheck('a')
  card.uncheck('b')
  card.recheck('a')
  expect(card.classList.contains('uncheck')).toBe(true)
  card.recheck('b')
  expect(card.classList.contains('uncheck')).toBe(false)
})

test('a copy of a card looks like the card, but moves independently', () => {
  const [seat] = sit(['caocao', 'sha'], ['guanyu'])
  const [card] = seat.getCards()
  vi.advanceTimersToNextFrame()
  card.classList.add('selected')
  const copy = card.copy('thrown', ui.arena, false)
  expect([copy.className, copy.name, getPartText(copy, 'name'), copy.parentNode, card.clone]).toEqual([
    'card fullskin thrown',
    'sha',
    '杀',
    ui.arena,
    undefined,
  ])
  expect([card.copy(), get.position(card)]).toEqual([card.clone, 'h'])
  copy.moveDelete(seat)
  vi.advanceTimersByTime(1000)
  expect([copy.isConnected, card.isConnected]).toEqual([false, true])
})

test('cards that are put back into the draw pile do not count as discarded', () => {
  const [seat] = sit(['caocao', 'sha', 'tao'], ['guanyu'])
  const [sha, tao] = seat.getCards()
  _status.discarded = []
  sha.discard()
  tao.discard(false)
  expect([get.discarded(), get.position(sha), get.position(tao), tao.isInPile()]).toEqual([[sha], 'd', 'c', true])
})

test('asyncDraw can draw a different number of cards for each seat', () => {
  const seats = sit(['caocao'], ['guanyu'], ['caocao'])
  stack(...Array.from({ length: 6 }, (): PileRow => ['club', 1, 'sha']))
  play(() => game.asyncDraw(seats, [3, 2]))
  expect(seats.map((seat) => seat.countCards())).toEqual([3, 2, 1])
})

test('`game.removeCard` removes cards from the draw pile, but not from hands', () => {
  const [seat] = sit(['caocao', 'tao'], ['guanyu'])
  stack(['club', 1, 'tao'], ['club', 1, 'sha'])
  const { list } = lib.card
  game.removeCard('tao')
  expect([get.cardPile2('tao'), seat.countCards('h', 'tao'), lib.card.list.some(([, , name]) => name === 'tao')]).toEqual([null, 1, false])
  lib.card.list = list
})

test('createCard uses the colour and nature in the definition of the card', () => {
  lib.card.probe = { cardcolor: 'red', cardnature: 'fire' }
  const card = game.createCard('probe')
  expect([get.color(card), card.nature, card.storage.vanish, get.position(card)]).toEqual(['red', 'fire', true, 's'])
  expect(game.createCard({ name: 'tao', suit: 'club', number: 5 })).toMatchObject({ name: 'tao', suit: 'club', number: 5 })
})
