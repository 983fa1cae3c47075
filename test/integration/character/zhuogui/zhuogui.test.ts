import { expect, test } from 'vitest'
import { equip, play, sit, stack } from '../../../page.ts'

test.each([
  ['lebu', 'diamond', []],
  ['lebu', 'spade', ['phaseUse']],
  ['bingliang', 'spade', []],
])('祺祥: the trick %s with a %s as judgement skips the phases %j', (trick, suit, skipped) => {
  const [owner] = sit(['nianshou'], ['xuzhu'])
  stack([suit, 2, 'sha'], [suit, 3, 'sha'])
  play(() => owner.addJudge(game.createCard(trick)))
  play(() => owner.phaseJudge())
  expect(owner.skipList).toEqual(skipped)
})

test.each([
  [undefined, false, 4],
  ['fire', false, 2],
  [undefined, true, 3],
  ['fire', true, 3],
] as const)('蛮甲 (damage: %s, armour: %s) leaves %i hit points', (nature, armoured, hp) => {
  const [foe, owner] = sit(['xuzhu'], ['niutou'])
  if (armoured) equip(owner, 'baiyin')
  play(() => foe.useCard({ name: 'sha', nature }, owner))
  expect(owner.hp).toBe(hp)
})
