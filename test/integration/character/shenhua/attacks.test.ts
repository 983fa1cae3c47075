import { expect, test } from 'vitest'
import { useSkill, choose, deal, equip, fillPile, listCards, play, press, findSelectable, sit, useCard } from '../../../page.ts'

test('神速 replaces the draw, play and discard phases with an attack each', () => {
  const [xia, foe] = sit(['xiahouyuan', 'shan', 'shan', 'shan', 'chitu'], ['dongzhuo'])
  fillPile(9)
  play(() => xia.phase())
  // Only one of the three attacks counts towards the limit: the one that replaces the play phase.
  expect([foe.hp, listCards(xia), xia.getStat('card').sha, xia.isTurnedOver()]).toEqual([6, 'shan shan shan', 1, false])
  xia.hp = 1
  play(() => xia.phaseDiscard())
  expect([foe.hp, listCards(xia), xia.isTurnedOver()]).toEqual([5, 'shan shan shan', true])
})

test.each([
  ['a target with as many cards and hit points as the attacker cannot dodge and takes extra damage', ['shan'], 4, 2],
  ['a target with as many cards but fewer hit points cannot dodge', ['shan'], 3, 2],
  ['a target with more cards and equal hit points takes extra damage', ['sha', 'sha'], 4, 2],
  ['a target with more cards and fewer hit points takes normal damage', ['sha', 'sha'], 3, 2],
])('烈弓: %s', (_name, hand, hp, left) => {
  const [huang, foe] = sit(['huangzhong', 'tao'], ['xuzhu', ...hand])
  foe.hp = hp
  useCard(huang, 'sha', foe)
  expect([foe.hp, foe.countCards('h')]).toEqual([left, hand.length])
})

test('烈弓: a 杀 with the number 3 reaches a seat at distance 3', () => {
  const [huang, , , far] = sit(['huangzhong'], ['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  const canReach = [undefined, 2, 3].map((number) => huang.canUse({ name: 'sha', number }, far))
  expect(canReach).toEqual([false, false, true])
})

test('狂骨 draws or heals once for each point of damage', () => {
  const [wei, foe] = sit(['weiyan'], ['dongzhuo'])
  fillPile(9)
  wei.hp = 1
  play(() => foe.damage(wei, 3))
  expect([wei.hp, wei.countCards('h')]).toEqual([2, 2])
})

test('奇谋 trades hit points for more attacks and a longer range', () => {
  const [wei, foe, , far] = sit(['weiyan', 'sha', 'sha', 'sha'], ['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  wei.removeSkill('xinkuanggu')
  foe.hp = 3
  play(() => wei.phaseUse())
  expect([wei.hp, wei.getStat('card').sha, foe.isDead()]).toEqual([2, 3, true])
  expect([get.distance(wei, far), wei.hasSkill('qimou')]).toEqual([0, false])
})

test.each([
  ['a target that loses equipment cannot dodge', 'jueying', 'fan', 'shan'],
  ['a target that loses a hand card gains the used 杀', undefined, 'fan', 'sha'],
  ['the AI does not discard cards of a friend', 'jueying', 'zhong', 'jueying'],
])('鞬出: %s', (_name, worn, role, left) => {
  const [pang, foe] = sit(['pangde'], ['xuzhu', 'shan'])
  foe.identity = role
  if (worn) equip(foe, worn)
  useCard(pang, 'sha', foe)
  expect([foe.hp, listCards(foe, 'he')]).toEqual([role === 'fan' ? 3 : 4, left])
})

test.each([
  ['one dodge stops the attack of a man', 'xuzhu', 1, 8],
  ['one dodge does not stop the attack of a woman', 'daqiao', 1, 7],
  ['two dodges stop the attack of a woman', 'daqiao', 2, 8],
])('肉林: %s', (_name, character, dodges, hp) => {
  const [dong, foe] = sit(['dongzhuo', ...Array<string>(dodges).fill('shan')], [character])
  useCard(foe, 'sha', dong)
  expect(dong.hp).toBe(hp)
})

test('强袭 can be used once by discarding a card, and once by losing a hit point', () => {
  const [dian, foe] = sit(['dianwei'], ['dongzhuo'])
  equip(dian, 'chitu', 'zhuge')
  const [card] = dian.getCards('e')
  choose(() => dian.phaseUse(), '强袭', card, foe, '确定')
  press('强袭')
  expect(findSelectable(dian.getCards('e'))).toEqual([])
  press(foe)
  press('结束回合')
  expect([dian.hp, dian.countCards('e'), foe.hp]).toEqual([3, 1, 6])
})

test.each([
  ['after a win, the owner can attack twice', 13, 1, true, 2],
  ['after a tie, the owner cannot attack', 5, 5, false, 1],
])('天义: %s', (_name, own, theirs, won, uses) => {
  const [tai, foe] = sit(['taishici'], ['xuzhu'])
  deal(tai, ['club', own, 'shan'])
  deal(foe, ['club', theirs, 'shan'])
  useSkill('tianyi', tai, [], foe)
  expect([lib.filter.cardEnabled({ name: 'sha' }, tai), tai.getCardUsable('sha')]).toEqual([won, uses])
})

test('the AI attacks an unhurt 孙坚 who has no friends', () => {
  const [user, jian] = sit(['xuzhu'], ['sunjian'])
  expect(get.effect(jian, { name: 'sha' }, user, user)).toBeGreaterThan(0)
})
