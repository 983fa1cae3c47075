import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

/** Returns a seat with these hand cards. It is the player of the current event. */
const sitWithHand = (...cards: string[]): Player => {
  const [seat] = sit(['caocao', ...cards], ['guanyu'])
  _status.event.player = seat
  return seat
}

test('the AI values a second card of the same kind less', () => {
  lib.card.probe = { ai: { basic: { useful: [5, 1], value: [6, 3, 2] } } }
  const [first, second, third] = sitWithHand('probe', 'probe', 'probe').getCards()
  const fresh = ui.create.card().init(['club', 1, 'probe'])
  expect([first, second, third, fresh].map(get.useful)).toEqual([5, 1, 1, 5])
  expect([first, second, fresh].map((card) => get.value(card))).toEqual([6, 3, 2])
  expect([get.value(fresh, undefined, 'raw'), get.value([first, second])]).toEqual([6, 9 / Math.SQRT2])
})

test('an `ai.order` of 0 is replaced by `ai.basic.order`', () => {
  lib.card.probe = { ai: { order: 0, equipValue: 0, basic: { order: 4, equipValue: 7 } } }
  expect([get.order({ name: 'probe' }), get.equipValue({ name: 'probe' }), get.order({ name: 'nothing' })]).toEqual([4, 0, -1])
})

test('the AI does not replace equipment while its hand is within the hand limit', () => {
  const seat = sitWithHand()
  lib.card.probe_old = { type: 'equip', subtype: 'equip3', ai: { equipValue: 4 } }
  lib.card.probe_new = { type: 'equip', subtype: 'equip3', ai: { equipValue: 9 } }
  expect(get.equipResult(seat, seat, 'probe_new')).toBe(9 / 5)
  seat.node.equips.append(ui.create.card().init(['spade', 1, 'probe_old']) as unknown as Node)
  seat.hp = 0
  expect(get.equipResult(seat, seat, 'probe_new')).toBe(0)
  seat.node.handcards1.append(ui.create.card().init(['spade', 1, 'sha']) as unknown as Node)
  expect(get.equipResult(seat, seat, 'probe_new')).toBe(1)
})

test('with more hand cards and hit points, get.condition rises and get.buttonValue falls', () => {
  const seat = sitWithHand('sha')
  const getButtonValue = (): number => get.buttonValue({ link: seat.getCards()[0] } as Button)
  seat.hp = seat.maxHp = 2
  expect([get.condition(seat), getButtonValue()]).toEqual([3.5, 2])
  seat.hp = seat.maxHp = 5
  for (let i = 0; i < 3; i++) ui.create.card(seat.node.handcards1).init(['spade', 1, 'sha'])
  expect([get.condition(seat), getButtonValue()]).toEqual([7, 0.8])
})

test('get.rank returns the tier of a character, or "x" if it has none', () => {
  const ids = ['swd_muyun', 'gw_gaier', 'zhangfei', 'nobody']
  expect(ids.map((id) => [get.rank(id), get.rank(id, true), get.rank(id, 3.9)])).toEqual([
    ['s', 9, 4],
    ['a', 7, 3],
    ['d', 1, 1],
    ['x', 10, 4],
  ])
  expect([get.coinCoeff(['gw_gaier', 'zhaoyun']), get.coinCoeff(['nobody', 'zhaoyun'])]).toEqual([1.2000000000000002, 0.8])
})

const skillRankCases: [string, inTurn: number, outOfTurn: number, Skill][] = [
  ["a skill for the play phase ranks higher in its owner's turn", 2.5, 1, { enable: 'phaseUse', ai: { threaten: 4 } }],
  ['a skill that deters attacks ranks higher in the turns of others', 1, 2, { ai: { threaten: 0.25 } }],
  ['a skill that harms its owner has a negative rank', -1, -1, { ai: { neg: true } }],
  ['a skill has rank 0 if its owner lacks the skill in `ai.combo`', 0, 0, { ai: { combo: 'nothing' } }],
  ['a skill with an array of triggers has rank 1', 1, 1, { trigger: { player: ['phaseBegin'] } }],
  ['the rank of a skill depends on the skills in its `group`', 1.55, 0.5, { group: ['probe_neg', 'probe_good'] }],
]
test.each(skillRankCases)('get.skillRank: %s', (_name, inTurn, outOfTurn, skill) => {
  sitWithHand()
  Object.assign(lib.skill, { probe: skill, probe_neg: { ai: { neg: true } }, probe_good: { enable: 'phaseUse', ai: { threaten: 2.25 } } })
  expect([get.skillRank('probe', 'in'), get.skillRank('probe', 'out')]).toEqual([expect.closeTo(inTurn), expect.closeTo(outOfTurn)])
})
