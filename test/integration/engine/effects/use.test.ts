import { beforeEach, expect, test, vi } from 'vitest'
import { play, sit } from '../../../page.ts'
import { recordTriggers } from './record.ts'

let seats: Player[]
/** The indices of the seats that were hit. */
let hitSeats: (number | undefined)[]
let onFirstHit: (use: GameEvent) => void

beforeEach(() => {
  seats = sit(['guanyu', 'sha', 'sha'], ['guanyu'], ['guanyu'], ['guanyu'])
  hitSeats = []
  onFirstHit = () => {}
})

const content: Steps = [
  ({ event, target }) => {
    if (!hitSeats.length) onFirstHit(event.getParent())
    hitSeats.push(target && seats.indexOf(target))
  },
]

interface TargetCase {
  kind?: CardKind & Skill
  chosen: number[]
  beforeUse?: (use: GameEvent) => void
  atFirstHit?: (use: GameEvent) => void
  hits: (number | undefined)[]
}

const sharedTargetCases: Record<string, TargetCase> = {
  'hits the targets in seat order, starting after the user': { chosen: [3, 1, 2], hits: [1, 2, 3] },
  'hits all targets at once with `multitarget`': { kind: { multitarget: true }, chosen: [3, 1], hits: [3] },
  'hits only the targets that are alive': {
    chosen: [1, 3, 2],
    beforeUse: () => seats[1].classList.add('dead'),
    hits: [3, 2],
  },
}
const cardTargetCases: Record<string, TargetCase> = {
  ...sharedTargetCases,
  'hits the targets in the selected order with `fixedSeat`': {
    chosen: [3, 1],
    beforeUse: (use) => {
      use.fixedSeat = true
    },
    hits: [3, 1],
  },
  'hits all targets except one that a skill excludes': {
    chosen: [1, 2, 3],
    atFirstHit: (use) => use.excluded!.push(seats[2]),
    hits: [1, 3],
  },
  'hits no more targets after its use was cancelled': {
    chosen: [1, 2],
    atFirstHit: (use) => {
      use.cancelled = true
    },
    hits: [1],
  },
  'hits nobody if no target was chosen': { chosen: [], hits: [] },
  'takes effect once without a target if it has `notarget`': { kind: { notarget: true }, chosen: [], hits: [undefined] },
}
test.each(Object.entries(cardTargetCases))('a card %s', (_name, { kind, chosen, beforeUse, atFirstHit, hits: expected }) => {
  lib.card.probe = { type: 'trick', content, ...kind }
  if (atFirstHit) onFirstHit = atFirstHit
  play(() => {
    const use = seats[0].useCard(
      { name: 'probe' },
      chosen.map((i) => seats[i]),
    )
    beforeUse?.(use)
  })
  expect(hitSeats).toEqual(expected)
})
test.each(Object.entries(sharedTargetCases))('a skill %s', (_name, { kind, chosen, beforeUse, hits: expected }) => {
  lib.skill.probe = { content, ...kind }
  play(() => {
    const use = seats[0].useSkill(
      'probe',
      chosen.map((i) => seats[i]),
    )
    beforeUse?.(use)
  })
  expect(hitSeats).toEqual(expected)
})

test('useCard takes the card from the hand and hits the target', () => {
  const [user, target] = seats
  const [card] = user.getCards()
  let using: Card[] | undefined
  lib.card.sha.contentAfter = [
    () => {
      using = user.using
    },
  ]

  expect(recordTriggers(() => user.useCard(card, target))).toBe(
    'useCard(lose() useCard sha(shaHit damage(changeHp damage) shaDamage) shaContentAfter())',
  )

  delete lib.card.sha.contentAfter
  expect([user.countCards(), target.hp, user.getStat('card'), using, user.using]).toEqual([1, 3, { sha: 1 }, [card], undefined])
})

test('a card hits no more targets after its user has died', () => {
  const [, user] = seats
  lib.card.probe = { type: 'trick', content }
  onFirstHit = () => user.die()
  ui.tempnowuxie = Object.assign(
    ui.create.control('不无懈', () => {}),
    { _origin: '' },
  )

  play(() => {
    const use = user.useCard({ name: 'probe' }, [seats[2], seats[3]])
    use.oncard = () => {
      ui.tempnowuxie!._origin = use.id
    }
  })

  expect([hitSeats, user.using, ui.tempnowuxie]).toEqual([[2], undefined, undefined])
})

interface UseCardCall {
  kind?: CardKind
  args: (cards: Card[]) => unknown[]
  fields: (cards: Card[]) => object
}

const useCardCalls: Record<string, UseCardCall> = {
  'accepts a virtual card and the cards that it is made of': {
    args: (cards) => [seats[1], cards, { name: 'probe' }, 'a_skill', false],
    fields: (cards) => ({ card: { name: 'probe', cards }, cards, targets: [seats[1]], skill: 'a_skill', addCount: false, num: 0 }),
  },
  'sets `card` to the first card if it receives several': {
    args: (cards) => [cards, 'noai', []],
    fields: ([card, other]) => ({ card, cards: [card, other], targets: [], noai: true }),
  },
  'hits only the first target of a card with `singleCard`': {
    kind: { singleCard: true },
    args: () => [{ name: 'probe' }, seats.slice(1)],
    fields: () => ({
      targets: [seats[1]],
      _targets: seats.slice(1),
      addedTargets: seats.slice(2),
      addedTarget: seats[2],
      stocktargets: [seats[1]],
    }),
  },
  'replaces the given card with the card in `autoViewAs`': {
    kind: { autoViewAs: 'tao' },
    args: () => [{ name: 'probe' }],
    fields: () => ({ card: { name: 'tao' } }),
  },
}
test.each(Object.entries(useCardCalls))('useCard %s', (_name, { kind = {}, args, fields }) => {
  const cards = seats[0].getCards()
  lib.card.probe = kind
  expect(seats[0].useCard(...(args(cards) as Parameters<Player['useCard']>))).toMatchObject(fields(cards))
})

test.each<[name: string, skill: Skill, triggers: string, hand: number, discarded: number]>([
  ['discards its cards by default', {}, 'useSkill(discard(lose() discard) probe())', 1, 1],
  ['with `discard: false` moves its cards to the special zone', { discard: false }, 'useSkill(lose() probe())', 1, 0],
  ['with `losetrigger: false` moves its cards without firing triggers', { discard: false, losetrigger: false }, 'useSkill(probe())', 1, 0],
  ['with `lose: false` leaves its cards in the hand', { discard: false, lose: false }, 'useSkill(probe())', 2, 0],
])('a skill %s', (_name, skill, triggers, hand, discarded) => {
  const [user] = seats
  lib.skill.probe = { ...skill, content: [] }
  expect(recordTriggers(() => user.useSkill('probe', user.getCards().slice(1)))).toBe(triggers)
  expect([user.countCards(), ui.discardPile.childElementCount]).toEqual([hand, discarded])
})

test('an AI seat uses no more skills after 200 uses in a turn', () => {
  const [user] = seats
  const log = vi.spyOn(console, 'log').mockReturnValue()
  lib.skill.probe = { content: [] }
  for (const [uses, barred] of [
    [199, undefined],
    [200, true],
  ] as const) {
    user.getStat().allSkills = uses
    play(() => user.useSkill('probe'))
    expect([user._noSkill, log.mock.calls.length > 0]).toEqual([barred, !!barred])
  }
})
