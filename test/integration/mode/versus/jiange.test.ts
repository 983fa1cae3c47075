import { expect, test } from 'vitest'
import { play, stack } from '../../../page.ts'
import { startBattleWithoutTurns } from './table.ts'

const startWithSkill = (skill: string): Player[] => {
  startBattleWithoutTurns('jiange')
  const seats = _status.actlist!
  seats[0].addSkill(skill)
  return seats
}

test('the turn order is: both mechs, two generals, both heroes, two generals', () => {
  startBattleWithoutTurns('jiange')
  const kinds = _status.actlist!.map(({ group, name }) => `${group} ${lib.jiangeboss[name]?.[4]![0] ?? 'general'}`)
  expect(kinds).toEqual(['jiangemech', 'general', 'jiangeboss', 'general'].flatMap((kind) => ['wei ' + kind, 'shu ' + kind]))
})

test('智囊 gives revealed tricks and equipment to a seat, and discards other cards', () => {
  const [seat] = startWithSkill('boss_zhinang')
  stack(['club', 2, 'guohe'], ['club', 3, 'lebu'], ['club', 4, 'bagua'])
  const cards = [...ui.cardPile.children].slice(0, 3) as unknown as Card[]
  play(() => seat.useSkill('boss_zhinang'))
  expect(cards.map((card) => get.position(card))).toEqual(['h', 'd', 'h'])
})

test.each([
  ['enemies', 'heart', 'boss_biantian3', 'shu'],
  ['teammates', 'spade', 'boss_biantian2', 'wei'],
])('变天 affects all %s if the judgement is a %s', (_who, suit, state, side) => {
  const [seat] = startWithSkill('boss_biantian')
  const listAffectedSides = (): string[] => game.filterPlayer((other) => other.hasSkill(state)).map(({ identity }) => identity)
  stack([suit, 5, 'sha'])
  play(() => seat.useSkill('boss_biantian'))
  expect(listAffectedSides()).toEqual(Array(4).fill(side))
  play(() => seat.die())
  expect(listAffectedSides()).toEqual([])
})

test("镇卫 increases the distance from enemies to its owner's teammates", () => {
  const [mech, foe, mate] = startWithSkill('boss_zhenwei')
  expect([get.distance(foe, mech), get.distance(foe, mate), get.distance(mech, mate)]).toEqual([1, 3, 1])
})
