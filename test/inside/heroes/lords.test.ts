import { expect, test } from 'vitest'
import { play, sit } from '../../page.ts'

test('护驾: the first friend of the group who has a dodge plays it for the lord', () => {
  const [cao, rebel, enemy, first, second] = sit(['caocao'], ['sunquan'], ['xiahoudun', 'shan'], ['xiahoudun', 'shan'], ['xiahoudun', 'shan'])
  for (const friend of [first, second]) friend.identity = 'zhong'

  play(() => rebel.useCard({ name: 'sha' }, cao))

  expect([cao.hp, enemy, first, second].map((each) => (typeof each === 'number' ? each : each.countCards('h')))).toEqual([4, 1, 0, 1])
})
