import { beforeEach, expect, test, vi } from 'vitest'
import { play, sit, stack } from '../../../page.ts'
import { recordTriggers } from './record.ts'

let first: Player
let second: Player

/** The first seat has three hand cards, and the second has one. The pile has four cards. */
beforeEach(() => {
  ;[first, second] = sit(['guanyu', 'sha', 'shan', 'tao'], ['guanyu', 'shan'], ['guanyu'])
  stack(['heart', 5, 'tao'], ['spade', 5, 'sha'], ['club', 5, 'sha'], ['diamond', 5, 'shan'])
})

const countChildren = ({ childElementCount }: Element): number => childElementCount
/** Returns the number of cards in each zone of both seats, then in the draw pile, the discard pile and the special zone. */
const describeZones = (): string => {
  vi.advanceTimersByTime(500)
  const cardCounts = [first, second].map((seat) => ['h', 'e', 'j'].map((zone) => seat.countCards(zone)).join(''))
  return [...cardCounts, countChildren(ui.cardPile), countChildren(ui.discardPile), countChildren(ui.special)].join(' ')
}

const cardMoveCases: Record<string, [act: () => unknown, triggers: string, zones: string]> = {
  'a seat can draw two cards': [() => first.draw(2), 'draw(gain())', '500 100 2 0 0'],
  'a seat draws at least `minnum` cards': [() => Object.assign(first.draw(), { minnum: 3 }), 'draw(gain())', '600 100 1 0 0'],
  'a seat can draw a card without a delay': [() => first.draw('nodelay'), 'draw(gain())', '400 100 3 0 0'],
  'a seat can draw a visible card': [() => first.draw('visible'), 'draw(gain())', '400 100 3 0 0'],
  'drawing 0 cards fires no triggers': [() => first.draw(0), '', '300 100 4 0 0'],
  'a seat can discard its whole hand': [() => first.discard(first.getCards()), 'discard(lose() discard)', '000 100 4 3 0'],
  'a seat cannot discard cards of another seat': [() => second.discard(first.getCards()), 'discard(discard)', '300 100 4 0 0'],
  'a seat can discard random cards': [() => first.randomDiscard(2, 'h'), 'discard(lose() discard)', '100 100 4 2 0'],
  'a seat can move its hand to the special zone': [() => first.lose(first.getCards(), ui.special), 'lose()', '000 100 4 0 3'],
  'a seat can gain a card from another seat': [() => first.gain(second.getCards(), second), 'gain(lose())', '400 000 4 0 0'],
  'a seat that gains cards from its own hand keeps them': [() => first.gain(first.getCards(), 'draw'), 'gain(lose())', '300 100 4 0 0'],
  'a seat can gain cards from the draw pile': [() => first.gain(get.cards(2), 'gain2'), 'gain()', '500 100 2 0 0'],
  'a seat can gain random cards from another seat': [() => second.randomGain(first, 'h', 2), 'gain(lose())', '100 300 4 0 0'],
  'a seat can give its hand to another seat': [() => first.give(first.getCards(), second), 'gain(lose())', '000 400 4 0 0'],
  'a seat can respond with two cards': [
    () => first.respond(first.getCards().slice(1), { name: 'shan' }),
    'respond(lose() lose() respond)',
    '100 100 4 2 0',
  ],
  'two seats can swap hands': [() => first.swapHandcards(second), 'lose() lose() gain() gain()', '100 300 4 0 0'],
  'gainMultiple takes one card from each given seat': [() => second.gainMultiple([first]), 'lose() gain()', '200 200 4 0 0'],
}
test.each(Object.entries(cardMoveCases))('%s', (_name, [act, triggers, after]) => {
  expect(recordTriggers(act)).toBe(triggers)
  expect(describeZones()).toBe(after)
})

test('the log names a randomly taken card only if it was visible to all players', () => {
  const [, taker, owner] = sit(['caocao'], ['guanyu'], ['zhangfei', 'tao'])
  const logLines = (): string[] => Array.from(ui.sidebar.childNodes, ({ textContent }) => textContent!)
  ui.sidebar.replaceChildren()
  play(() => taker.randomGain(owner, 'h'))
  owner.directequip([game.createCard('zhuge')])
  play(() => taker.randomGain(owner))
  expect(logLines().reverse()).toEqual(['关羽从张飞获得了一张牌', expect.stringContaining('诸葛连弩')])
})

test('`gainAfter` has an empty `cards` array if the seat gains nothing', () => {
  const counted: number[] = []
  lib.skill.probe = { trigger: { player: 'gainAfter' }, forced: true, filter: ({ cards }) => counted.push(cards.length) < 0 }
  for (const seat of [first, second]) seat.addSkill('probe')
  play(() => second.discard(second.getCards()))
  play(() => first.swapHandcards(second))
  expect(counted).toEqual([0, 3])
})

test('directgain adds each card to the hand once, without an event', () => {
  const [held] = first.getCards()
  const cards: Card[] = [held, ...get.cards(2)]
  expect(first.directgain(cards)).toBe(first)
  expect([cards.length, describeZones()]).toEqual([2, '500 100 2 0 0'])
})

test('if a seat dies while it gains cards, these go to the discard pile', () => {
  lib.skill.probe_deadly = {
    trigger: { player: 'gainBegin' },
    forced: true,
    popup: false,
    content: [
      ({ player }) => {
        player.die()
      },
    ],
  }
  second.addSkill('probe_deadly')
  play(() => second.draw(2))
  expect(describeZones()).toBe('300 000 2 3 0')
})

test('a card with `destroy: skill` is destroyed if its new owner lacks that skill', () => {
  lib.card.probe = { destroy: 'probe_keeper' }
  const [card, other] = first.getCards()
  for (const each of [card, other]) each.init(['heart', 1, 'probe'])
  lib.skill.probe_keeper = {}

  play(() => second.gain(card))
  expect([card.destroyed, describeZones()]).toEqual(['probe_keeper', '200 100 4 0 0'])

  second.addSkill('probe_keeper')
  play(() => second.gain(other))
  expect([other.destroyed, describeZones()]).toEqual([undefined, '100 200 4 0 0'])
})
