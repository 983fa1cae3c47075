import { expect, test } from 'vitest'
import { equip, play, sit, stack, useCard } from '../../../page.ts'

test.each([
  ['a diamond cancels 乐不思蜀', 'lebu', 'diamond', []],
  ['a spade does not cancel 乐不思蜀', 'lebu', 'spade', ['phaseUse']],
  ['a spade cancels 兵粮寸断', 'bingliang', 'spade', []],
])('with 祺祥, %s', (_name, trick, suit, skipped) => {
  const [owner] = sit(['nianshou'], ['xuzhu'])
  stack([suit, 2, 'sha'], [suit, 3, 'sha'])
  play(() => owner.addJudge(game.createCard(trick)))
  play(() => owner.phaseJudge())
  expect(owner.skipList).toEqual(skipped)
})

test.each([
  ['stops a plain attack', undefined, false, 4],
  ['increases fire damage', 'fire', false, 2],
  ['does not stop a plain attack if armour is equipped', undefined, true, 3],
  ['does not increase fire damage if armour is equipped', 'fire', true, 3],
] as const)('蛮甲 %s', (_name, nature, armoured, hp) => {
  const [foe, owner] = sit(['xuzhu'], ['niutou'])
  if (armoured) equip(owner, 'baiyin')
  useCard(foe, { name: 'sha', nature }, owner)
  expect(owner.hp).toBe(hp)
})
