import { expect, test } from 'vitest'
import { play, sit, stack, wear } from '../../../page.ts'

test.each([
  ['lebu', 'diamond', []],
  ['lebu', 'spade', ['phaseUse']],
  ['bingliang', 'spade', []],
])('祺祥: %s judged with a %s skips %j', (trick, suit, skipped) => {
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
] as const)('蛮甲: an attack of nature %s, armour worn: %s', (nature, armoured, hp) => {
  const [foe, owner] = sit(['xuzhu'], ['niutou'])
  if (armoured) wear(owner, 'baiyin')
  play(() => foe.useCard({ name: 'sha', nature }, owner))
  expect(owner.hp).toBe(hp)
})
