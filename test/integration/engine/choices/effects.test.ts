import { expect, test } from 'vitest'
import { equip, play, sit } from '../../../page.ts'
import { getResult } from './answers.ts'

const putCard = (seat: Player, zone: 'equips' | 'judges', kind: CardKind): Card => {
  lib.card.probe = kind
  return ui.create.card(seat.node[zone]).init(['spade', 7, 'probe'])
}

const comparisonCases: [string, [number, number], Partial<Result>, number?][] = [
  ['the higher number wins', [9, 5], { bool: true, tie: false }],
  ['equal numbers are a tie', [5, 5], { bool: false, tie: true }],
  ['a skill can change the winner', [4, 5], { bool: true, num1: 6 }, 2],
]
test.each(comparisonCases)('comparing cards: %s', (_name, numbers, expected, bonus = 0) => {
  const seats = sit(['guanyu', 'sha'], ['guanyu', 'sha'])
  seats.forEach((seat, i) => {
    seat.getCards()[0].number = numbers[i]
  })
  lib.skill.probe_bonus = {
    trigger: { player: 'compare' },
    forced: true,
    content: [
      ({ trigger }) => {
        trigger.num1 += bonus
      },
    ],
  }
  seats[0].addSkill('probe_bonus')
  const result = getResult(() => seats[0].chooseToCompare(seats[1]))
  expect(result).toMatchObject(expected)
  expect(seats.map((seat) => seat.countCards())).toEqual([0, 0])
})

test('in a comparison with several seats, a bonus to the compared number also counts against the next seats', () => {
  const seats = sit(['guanyu', 'sha'], ['guanyu', 'sha'], ['guanyu', 'sha'])
  seats.forEach((seat, i) => {
    seat.getCards()[0].number = [5, 6, 6][i]
  })
  lib.skill.probe_bonus = {
    trigger: { player: 'compare' },
    forced: true,
    content: [
      ({ trigger }) => {
        trigger.num1++
      },
    ],
  }
  seats[0].addSkill('probe_bonus')
  const result = getResult(() => seats[0].chooseToCompare([seats[2], seats[1]]))
  expect([result.num1, result.num2, result.targets.length]).toEqual([[6, 7], [6, 6], 2])
})

const takingCases: [string, string[], (me: Player, other: Player) => GameEvent, Partial<Result>, number][] = [
  ['discardPlayerCard discards nothing from an empty hand', [], (me, other) => me.discardPlayerCard(other, true), { bool: false }, 0],
  [
    'discardPlayerCard discards one card from a hidden hand',
    ['sha', 'sha'],
    (me, other) => me.discardPlayerCard(other, 'h', true),
    { bool: true },
    1,
  ],
  [
    'gainPlayerCard takes the requested number of cards',
    ['sha', 'sha'],
    (me, other) => me.gainPlayerCard(other, 2, true),
    { bool: true },
    0,
  ],
  ['choosePlayerCard leaves the chosen card in the hand', ['sha'], (me, other) => me.choosePlayerCard(other, true), { bool: true }, 1],
]
test.each(takingCases)('%s', (_name, hand, choose, expected, left) => {
  const [me, other] = sit(['guanyu'], ['guanyu', ...hand])
  expect(getResult(() => choose(me, other))).toMatchObject(expected)
  expect(other.countCards('h')).toBe(left)
})

test('the AI discards the worst card of its hand', () => {
  const [me] = sit(['guanyu', 'tao', 'sha', 'tao'], ['guanyu'])
  play(() => me.discardPlayerCard(me, 'h', true))
  expect(me.getCards('h').map(({ name }) => name)).toEqual(['tao', 'tao'])
})

test('the AI moves a delayed trick from a friend to an enemy', () => {
  const [me, friend, enemy] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  friend.identity = 'zhong'
  const trick = putCard(friend, 'judges', { type: 'delay', effect: [] })
  expect([me.canMoveCard(true), enemy.canMoveCard(true)]).toEqual([true, false])
  play(() => {
    me.moveCard()
  })
  expect(enemy.getCards('j')).toEqual([trick])
})

test('moveCard moves equipment that is used as a delayed trick to the judgement zone', () => {
  const [me, friend, enemy] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  friend.identity = 'zhong'
  play(() => void friend.addJudge('lebu', ui.create.card().init(['diamond', 1, 'zhuge'])))
  play(() => {
    me.moveCard()
  })
  expect([enemy.hasJudge('lebu'), enemy.countCards('e')]).toEqual([true, 0])
})

test('moveCard skips a delayed trick that every other seat already has', () => {
  const [me, friend, enemy] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  friend.identity = 'zhong'
  for (const seat of [me, friend, enemy]) ui.create.card(seat.node.judges).init(['spade', 7, 'lebu'])
  const horse = ui.create.card(enemy.node.equips).init(['spade', 7, 'chitu'])
  play(() => {
    me.moveCard(true)
  })
  expect([enemy.getCards('e'), get.owner(horse) !== enemy]).toEqual([[], true])
})

test.each([
  ['give', [2]],
  ['get', [0, 1]],
])('a seat that is out of the game cannot %s a moved card', (_verb, owners) => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'])
  for (const i of owners) equip(seats[i], 'bagua')
  expect(seats[0].canMoveCard()).toBe(true)
  seats[2].out('probe')
  expect(seats[0].canMoveCard()).toBe(false)
})

test('chooseCardOL returns the results in the order of the given seats', () => {
  const [first, second, third] = sit(['guanyu', 'sha'], ['guanyu'], ['guanyu', 'shan'])
  const result = getResult(() => first.chooseCardOL([third, second, first], true)) as unknown as Result[]
  expect(result.map(({ cards }) => cards?.map(({ name }) => name))).toEqual([['shan'], [], ['sha']])
})
