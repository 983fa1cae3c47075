import { expect, test } from 'vitest'
import { getHp, listCards, play, sit, stack, useCard } from '../../../page.ts'

test.each([
  ['one dodge does not stop an attack', 2, ['shan'], 3],
  ['two dodges stop an attack', 2, ['shan', 'shan'], 4],
  ['two dodges do not stop an attack that requires three', 3, ['shan', 'shan'], 3],
])('无双: %s', (_name, needed, hand, hp) => {
  lib.skill.raise = { trigger: { player: 'shaBegin' }, silent: true, content: [({ trigger }) => void (trigger.shanRequired = needed - 1)] }
  game.finishSkill('raise')
  const [lv, target] = sit(['lvbu'], ['xuzhu', ...hand])
  lv.addSkill('raise')
  useCard(lv, 'sha', target)
  expect(target.hp).toBe(hp)
})

test.each([
  ['a target with one 杀 loses a duel', ['sha'], 4, 3, 'sha'],
  ['a target with two 杀 wins a duel', ['sha', 'sha'], 3, 4, ''],
])('无双: %s', (_name, hand, hp, theirs, left) => {
  const [lv, target] = sit(['lvbu'], ['xuzhu', ...hand])
  useCard(lv, 'juedou', target)
  expect([lv.hp, target.hp, listCards(target)]).toEqual([hp, theirs, left])
})

test('流离 redirects an attack without affecting its other targets', () => {
  const [attacker, daqiao, victim, other] = sit(['xuzhu'], ['daqiao', 'tao'], ['xuzhu'], ['xuzhu'])
  victim.identity = 'zhong'
  useCard(attacker, 'sha', daqiao, other)
  expect(getHp(attacker, daqiao, other, victim)).toEqual([4, 3, 3, 3])
})

test('激昂 draws only one card for an attack that 流离 redirects', () => {
  const [sunce, daqiao, victim] = sit(['sunce'], ['daqiao', 'tao'], ['xuzhu'])
  victim.identity = 'zhong'
  stack(['club', 2, 'shan'], ['club', 3, 'shan'])
  useCard(sunce, ['heart', 7, 'sha'], daqiao)
  expect([victim.hp, listCards(sunce)]).toEqual([3, 'shan'])
})

test('遗计 draws two cards for each point of damage', () => {
  const [foe, guo, friend] = sit(['xuzhu'], ['guojia'], ['xuzhu'])
  stack(...Array.from({ length: 5 }, (): PileRow => ['club', 2, 'sha']))
  play(() => guo.damage(foe, 2))
  expect([guo.countCards('h') + friend.countCards('h'), foe.countCards('h')]).toEqual([4, 0])
})

test.each([
  ['draws a card if its owner has 授钺', true, 2],
  ['draws nothing if its owner lacks 授钺', false, 1],
])('龙胆 %s', (_name, holds, held) => {
  lib.skill.shouyue ??= {}
  const [zhao, foe] = sit(['zhaoyun', 'shan', 'tao'], ['xuzhu'])
  if (holds) zhao.addSkill('shouyue')
  stack(['club', 2, 'tao'])
  play(() => zhao.useCard({ name: 'sha' }, zhao.getCards('h', 'shan'), foe, 'longdan_sha'))
  expect(zhao.countCards('h')).toBe(held)
})
