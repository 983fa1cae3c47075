import { expect, test, vi } from 'vitest'

vi.hoisted(() => (window.setup = { packs: ['character/sp', 'character/yxs', 'character/diy'] }))
import { fillPile, play, sit } from '../../../page.ts'

test.each([
  ['the tricks of a foe who has already attacked', 1, 'trick'],
  ['the basic cards of a foe who can still attack', 0, 'basic'],
])('the AI uses 鸡肋 to forbid %s', (_name, attacks, type) => {
  const [foe, owner] = sit(['xuzhu', 'shan', 'shan'], ['yangxiu'])
  _status.currentPhase = foe
  play(() => {
    if (attacks) foe.useCard({ name: 'sha' }, owner)
    else owner.damage(foe)
  })
  expect(foe.storage.jilei2).toBe(type)
})

test('the AI uses 捭阖 to let its own side draw a card', () => {
  const [owner, foe, friend] = sit(['yxs_guiguzi', 'du', 'du'], ['xuzhu'], ['guanyu'])
  owner.disableSkill('test', 'yinyang')
  friend.identity = 'zhong'
  fillPile(9)
  play(() => owner.phaseUse())
  expect([foe.isLinked(), owner.isLinked() || friend.isLinked()]).toEqual([false, true])
})

test.each([
  ['uses 遁形 if it survives the cost', 1, 1],
  ['does not use 遁形 if the cost would kill it', 2, 2],
])('the AI %s', (_name, damage, left) => {
  const [foe, owner] = sit(['xuzhu'], ['ns_zuoci', 'tao', 'tao'])
  owner.hp = 1
  owner.maxHp = 2
  fillPile(9)
  play(() => owner.damage(damage, foe))
  expect([owner.isAlive(), owner.maxHp]).toEqual([true, left])
})

test('the AI does not curse a friend with 咒缚', () => {
  const [owner, friend] = sit(['zhangbao', 'sha', 'sha'], ['guanyu'])
  friend.identity = 'zhong'
  play(() => owner.phaseUse())
  expect(friend.hasSkill('zhoufu2')).toBe(false)
})
