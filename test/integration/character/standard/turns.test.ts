import { expect, test } from 'vitest'
import { useSkill, equip, fillPile, listCards, enableOlderSkills, sit, useCard } from '../../../page.ts'

test.each([
  ['奸雄 takes the attack card and draws another card', [], 'sha shan'],
  ['the older 奸雄 takes the attack card, but draws nothing', ['xinjianxiong'], 'sha'],
])('%s', (_name, older, hand) => {
  enableOlderSkills(...older)
  const [cao, foe] = sit(['caocao'], ['xuzhu'])
  fillPile(2)
  useCard(foe, 'sha', cao)
  expect(listCards(cao)).toBe(hand)
})

test.each([
  ['discarding the whole hand draws an extra card', [], ['sha', 'sha'], 2, 4],
  ['no extra card is drawn if a hand card is kept', [], ['sha', 'sha', 'sha'], 2, 4],
  ['the older version never draws an extra card', ['xinzhiheng'], ['sha', 'sha'], 2, 3],
])('制衡: %s', (_name, older, hand, discarded, held) => {
  enableOlderSkills(...older)
  const [sun] = sit(['sunquan', ...hand], ['xuzhu'])
  equip(sun, 'chitu')
  fillPile(5)
  useSkill('xinzhiheng', sun, [...sun.getCards('h').slice(0, discarded), ...sun.getCards('e')])
  expect(sun.countCards('h')).toBe(held)
})

test('仁德 heals its owner only once per phase', () => {
  const [liu, friend] = sit(['liubei', 'sha', 'sha', 'sha', 'sha'], ['xuzhu'])
  liu.hp = 1
  const hpAfterUses = [1, 1, 2].map((count) => {
    useSkill('rende', liu, liu.getCards('h').slice(0, count), friend)
    return liu.hp
  })
  expect([hpAfterUses, friend.countCards('h')]).toEqual([[1, 2, 2], 4])
})

test.each([
  ['the seat with fewer hit points heals, and the other one draws a card', 3, 1, [3, 1], [2, 0]],
  ['nobody heals or draws a card if the hit points are equal', 2, 2, [2, 0], [2, 0]],
  ['the owner heals if she has fewer hit points', 1, 3, [2, 0], [3, 1]],
])('结姻: %s', (_name, own, theirs, her, his) => {
  enableOlderSkills()
  const [sun, man] = sit(['sunshangxiang', 'sha'], ['xuzhu'])
  fillPile(3)
  Object.assign(sun, { hp: own })
  Object.assign(man, { hp: theirs })
  useSkill('xinjieyin_new', sun, sun.getCards('h'), man)
  expect([sun, man].map((seat) => [seat.hp, seat.countCards('h')])).toEqual([her, his])
})

test('when 结姻 moves an equipped card, 枭姬 draws two cards', () => {
  const [sun, man] = sit(['sunshangxiang'], ['xuzhu'])
  equip(sun, 'zhuge')
  fillPile(3)
  Object.assign(man, { hp: 3 })
  useSkill('xinjieyin_new', sun, sun.getCards('e'), man)
  expect([sun.countCards('h'), listCards(man, 'e')]).toEqual([2, 'zhuge'])
})

test.each([
  ['the lord heals when a friend uses a peach', 2],
  ['a peach from a friend gives the dying lord two hit points', 0],
])('救援: %s', (_name, lordHp) => {
  enableOlderSkills()
  const [lord, friend] = sit(['sunquan'], ['lvmeng'])
  Object.assign(lord, { hp: lordHp })
  Object.assign(friend, { hp: 3, identity: 'zhong' })
  fillPile(2)
  useCard(friend, 'tao', lordHp ? friend : lord)
  expect([lord.hp, friend.countCards('h')]).toEqual([lordHp ? 3 : 2, 1])
})

test('only the revised 奇才 protects equipment', () => {
  const [huang, foe] = sit(['huangyueying', 'sha'], ['xuzhu'])
  equip(huang, 'zhuge')
  const discardableCounts = [[], ['xinqicai']].map((older) => {
    enableOlderSkills(...older)
    return huang.countDiscardableCards(foe, 'he')
  })
  expect(discardableCounts).toEqual([1, 2])
})

test.each([
  ['集智 draws a card for a delayed trick', [], 1],
  ['the older 集智 does not draw a card for a delayed trick', ['xinjizhi'], 0],
])('%s', (_name, older, drawn) => {
  enableOlderSkills(...older)
  const [huang, foe] = sit(['huangyueying'], ['xuzhu'])
  fillPile(2)
  useCard(huang, 'lebu', foe)
  expect(huang.countCards('h')).toBe(drawn)
})
