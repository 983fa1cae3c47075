import { expect, test } from 'vitest'
import { countMissingHp, equip, listCards, play, sit, stack, useCard } from '../../../page.ts'

test.each([
  ['the nearest chained seat', [2, 3], [0, 0, 1, 1, 0]],
  ['the neighbours of the user if no other seat is chained', [0], [0, 1, 0, 0, 1]],
])('火烧连营 damages %s', (_name, chained, hurt) => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
  for (const i of chained) seats[i].addLink()
  const card = ui.create.card().init(['heart', 12, 'huoshaolianying', 'fire'])
  play(() => seats[0].chooseUseTarget(card))
  expect(countMissingHp(...seats)).toEqual(hurt)
})

test('distances ignore the target of 调虎离山 until the end of the turn', () => {
  const [user, lured, behind] = sit(['guanyu'], ['guanyu', 'shan'], ['guanyu'], ['guanyu'], ['guanyu'])
  expect(get.distance(user, behind)).toBe(2)
  stack(['heart', 3, 'tao'])
  useCard(user, 'diaohulishan', lured)
  expect([get.distance(user, behind), user.getNext() === behind, user.canUse('sha', lured), listCards(user)]).toEqual([
    1,
    true,
    false,
    'tao',
  ])
})

test('挟令 ends the play phase, and its user can discard a card for another turn', () => {
  const [seat] = sit(['guanyu', 'xietianzi', 'du'], ['guanyu'])
  seat.skipList = ['phaseDraw', 'phaseDiscard']
  game.fixedPile = true
  stack(['club', 3, 'shan'], ['club', 4, 'shan'])
  play(() => seat.phase())
  expect([seat.stat.length, listCards(seat)]).toEqual([3, 'shan shan'])
})

test.each<[string, string[], number, [number, string]]>([
  ['a seat with one piece of equipment discards it', ['zhuge'], 4, [0, '']],
  ['a healthy seat takes damage to keep two pieces of equipment', ['zhuge', 'renwang'], 4, [1, 'renwang zhuge']],
])('水淹七军: %s', (_name, worn, hp, state) => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  target.hp = hp
  equip(target, ...worn)
  useCard(user, 'shuiyanqijunx', target)
  expect([...countMissingHp(target), listCards(target, 'e')]).toEqual(state)
})

test('三尖两刃刀 discards a card to damage a neighbour of the target', () => {
  const [user, target, neighbour] = sit(['guanyu', 'shan'], ['guanyu'], ['guanyu'])
  equip(user, 'sanjian')
  useCard(user, 'sha', target)
  expect([...countMissingHp(target, neighbour), listCards(user)]).toEqual([1, 1, ''])
})

test('护心镜 is discarded only to prevent fatal damage', () => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  equip(target, 'huxinjing')
  useCard(user, 'sha', target)
  expect([...countMissingHp(target), listCards(target, 'e')]).toEqual([1, 'huxinjing'])
  target.hp = 1
  useCard(user, 'sha', target)
  expect([target.hp, listCards(target, 'e')]).toEqual([1, ''])
})
