import { expect, test } from 'vitest'
import { listCards, play, sit, stack, useCard } from '../../../page.ts'

test.each([
  [2, ['shan'], 3],
  [2, ['shan', 'shan'], 4],
  [3, ['shan', 'shan'], 3],
])('无双 requires %i dodges: a target with %j keeps %i hit points', (needed, hand, hp) => {
  lib.skill.raise = { trigger: { player: 'shaBegin' }, silent: true, content: [({ trigger }) => void (trigger.shanRequired = needed - 1)] }
  game.finishSkill('raise')
  const [lv, target] = sit(['lvbu'], ['xuzhu', ...hand])
  lv.addSkill('raise')
  useCard(lv, 'sha', target)
  expect(target.hp).toBe(hp)
})

test.each([
  [['sha'], 4, 3, 'sha'],
  [['sha', 'sha'], 3, 4, ''],
])('无双: a duel against %j leaves the owner %i and the target %i hit points', (hand, hp, theirs, left) => {
  const [lv, target] = sit(['lvbu'], ['xuzhu', ...hand])
  useCard(lv, 'juedou', target)
  expect([lv.hp, target.hp, listCards(target)]).toEqual([hp, theirs, left])
})

test('流离 redirects an attack, and its other targets are hit only once', () => {
  const [attacker, daqiao, victim, other] = sit(['xuzhu'], ['daqiao', 'tao'], ['xuzhu'], ['xuzhu'])
  victim.identity = 'zhong'
  useCard(attacker, 'sha', daqiao, other)
  expect([attacker, daqiao, other, victim].map(({ hp }) => hp)).toEqual([4, 3, 3, 3])
})

test('流离: the remaining triggers of the attack run once, for the new target', () => {
  const [sunce, daqiao, victim] = sit(['sunce'], ['daqiao', 'tao'], ['xuzhu'])
  victim.identity = 'zhong'
  stack(['club', 2, 'shan'], ['club', 3, 'shan'])
  useCard(sunce, ['heart', 7, 'sha'], daqiao)
  expect([victim.hp, listCards(sunce)]).toEqual([3, 'shan'])
})

test('遗计: two points of damage draw four cards, which can go to friends', () => {
  const [foe, guo, friend] = sit(['xuzhu'], ['guojia'], ['xuzhu'])
  stack(...Array.from({ length: 5 }, (): PileRow => ['club', 2, 'sha']))
  play(() => guo.damage(foe, 2))
  expect([guo.countCards('h') + friend.countCards('h'), foe.countCards('h')]).toEqual([4, 0])
})

test.each([
  [true, 2],
  [false, 1],
])('龙胆 draws a card only with 授钺 (%s)', (holds, held) => {
  lib.skill.shouyue ??= {}
  const [zhao, foe] = sit(['zhaoyun', 'shan', 'tao'], ['xuzhu'])
  if (holds) zhao.addSkill('shouyue')
  stack(['club', 2, 'tao'])
  play(() => zhao.useCard({ name: 'sha' }, zhao.getCards('h', 'shan'), foe, 'longdan_sha'))
  expect(zhao.countCards('h')).toBe(held)
})
