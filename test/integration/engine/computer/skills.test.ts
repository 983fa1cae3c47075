import { expect, test, vi } from 'vitest'

vi.hoisted(() => (window.setup = { packs: ['character/sp', 'character/yxs', 'character/diy'] }))
import { fill, play, sit } from '../../../page.ts'

test.each([
  [1, 'trick'],
  [0, 'basic'],
])('鸡肋 after %i of the allowed attacks forbids cards of the type %s', (attacks, type) => {
  const [foe, owner] = sit(['xuzhu', 'shan', 'shan'], ['yangxiu'])
  _status.currentPhase = foe
  play(() => {
    if (attacks) foe.useCard({ name: 'sha' }, owner)
    else owner.damage(foe)
  })
  expect(foe.storage.jilei2).toBe(type)
})

test('捭阖 gives its card to a friend', () => {
  const [owner, foe, friend] = sit(['yxs_guiguzi', 'du', 'du'], ['xuzhu'], ['guanyu'])
  owner.disableSkill('test', 'yinyang')
  friend.identity = 'zhong'
  fill(9)
  play(() => owner.phaseUse())
  expect([foe.isLinked(), owner.isLinked() || friend.isLinked()]).toEqual([false, true])
})

test.each([
  [1, 1],
  [2, 2],
])('遁形 against %i damage leaves a maximum of %i hit points', (damage, left) => {
  const [foe, owner] = sit(['xuzhu'], ['ns_zuoci', 'tao', 'tao'])
  owner.hp = 1
  owner.maxHp = 2
  fill(9)
  play(() => owner.damage(damage, foe))
  expect([owner.isAlive(), owner.maxHp]).toEqual([true, left])
})
