import { expect, test } from 'vitest'
import { countMissingHp, equip, fillPile, getHandSizes, listCards, play } from '../../../page.ts'
import { useKingdomRules, sitKingdoms } from '../guozhan/kingdoms.ts'

useKingdomRules()

/** Uses a formation card on all valid targets. */
const useFormationCard = (user: Player, name: string): void => {
  play(() => user.chooseUseTarget(ui.create.card().init(['club', 1, name])))
}
/** Returns the kingdoms of all seats in seat order, beginning with the given seat. */
const listKingdoms = (seat: Player): string => {
  const seats = [seat]
  while (seats.at(-1)!.next !== seat) seats.push(seats.at(-1)!.next)
  return seats.map(({ identity }) => identity).join(' ')
}

test.each([
  ['长蛇阵 lets the seats of a formation draw a card', 'changshezhen', ['wei', 'wei', 'shu', 'wu'], [1, 1, 0, 0], 'wei wei shu wu'],
  ['长蛇阵 moves an ally next to its user', 'changshezhen', ['wei', 'shu', 'wei', 'wu'], [0, 0, 0, 0], 'wei wei shu wu'],
  ['蛇蟠阵 moves the seats of a kingdom together', 'shepanzhen', ['wei', 'shu', 'wei', 'wu', 'wei'], [0, 0, 0, 0, 0], 'wei wei wei wu shu'],
  ['地载阵 lets the seats of small kingdoms draw a card', 'dizaizhen', ['wei', 'wei', 'shu', 'wu'], [0, 0, 1, 1], 'wei wei shu wu'],
])('%s', (_name, card, kingdoms, drawn, seated) => {
  const seats = sitKingdoms(...kingdoms)
  fillPile(12)
  useFormationCard(seats[0], card)
  expect([getHandSizes(...seats), listKingdoms(seats[0])]).toEqual([drawn, seated])
})

test('破阵决 shuffles the seats', () => {
  const seats = sitKingdoms('wei', 'shu', 'wu', 'qun')
  useFormationCard(seats[0], 'pozhenjue')
  expect(listKingdoms(seats[0]).split(' ').sort()).toEqual(['qun', 'shu', 'wei', 'wu'])
})

test('天覆阵 discards a card of each seat in a major kingdom', () => {
  const seats = sitKingdoms('shu', 'wei', 'wei')
  for (const seat of seats) equip(seat, 'zhuge')
  useFormationCard(seats[0], 'tianfuzhen')
  expect(seats.map((seat) => listCards(seat, 'e'))).toEqual(['zhuge', '', ''])
})

test('风扬阵 and 云垂阵 give temporary skills', () => {
  const [caught, left, , right] = sitKingdoms('wei', 'shu', 'wu', 'shu')
  useFormationCard(left, 'fengyangzhen')
  useFormationCard(left, 'yunchuizhen')
  const haveFormationSkills = (): boolean[] => [caught.hasSkill('feiying'), left.hasSkill('wushuang'), right.hasSkill('wushuang')]
  expect(haveFormationSkills()).toEqual([true, true, true])
  play(() => caught.damage(left))
  expect(haveFormationSkills()).toEqual([false, false, true])
})

test('龙飞阵 and 七星阵 discard cards of the besieging seats', () => {
  const [caught, left, , right] = sitKingdoms('wei', 'shu', 'wu', 'shu')
  fillPile(12)
  for (const seat of [left, right]) equip(seat, 'zhuge', 'renwang', 'chitu')
  useFormationCard(caught, 'longfeizhen')
  expect([caught, left, right].map((seat) => seat.countCards('he'))).toEqual([1, 2, 2])

  useFormationCard(caught, 'qixingzhen')
  expect([left, right].map((seat) => seat.countCards('he'))).toEqual([1, 1])
})

test('虎翼阵 lets both besieging seats attack the besieged seat', () => {
  const [caught, left, , right] = sitKingdoms('wei', 'shu', 'wu', 'shu')
  for (const seat of [left, right]) {
    equip(seat, 'zhuge')
    seat.directgain([ui.create.card().init(['club', 9, 'zhuge'])])
  }
  useFormationCard(left, 'huyizhen')
  expect(countMissingHp(caught)).toEqual([2])
})

test('鸟翔阵 attacks the formations of other kingdoms', () => {
  const seats = sitKingdoms('wei', 'wei', 'shu', 'shu', 'wu')
  useFormationCard(seats[0], 'niaoxiangzhen')
  expect(countMissingHp(...seats)).toEqual([0, 0, 1, 1, 0])
})
