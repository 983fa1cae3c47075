import { expect, test } from 'vitest'
import { listPile, play, sit, stack } from '../../../page.ts'

test('洛神 ends, even if the owner can replace each card with 鬼才 and regain it with 天妒', () => {
  const [owner] = sit(['zhenji', 'shandian'], ['guanyu'])
  owner.addSkill(['guicai', 'tiandu'])
  stack(...Array.from({ length: 60 }, (): PileRow => ['heart', 2, 'shan']))
  owner.skipList = ['phaseJudge', 'phaseDraw', 'phaseUse', 'phaseDiscard']
  play(() => owner.phase())
  expect(listPile().length).toBe(40)
})
