import { expect, test } from 'vitest'
import { deal, equip, triggerSkill, listCards, play, sit, stack, useCard } from '../../../page.ts'

const BLACK: PileRow = ['spade', 5, 'sha']
const RED: PileRow = ['heart', 5, 'shan']

test.each([
  ['the revised 洛神 do not count', 'xinluoshen', 0],
  ['the older 洛神 count', 'luoshen', 2],
])('black cards gained with %s towards the hand limit', (_name, skill, over) => {
  const [zhen] = sit(['zhenji', 'tao', 'tao', 'tao'])
  stack(BLACK, BLACK, RED, BLACK)
  const red = ui.cardPile.children[2] as unknown as Card
  play(() => triggerSkill(skill, zhen))
  expect([zhen.countCards('h', 'sha'), zhen.needsToDiscard(), get.position(red)]).toEqual([2, over, 's'])
  // The red card stays in the special zone until the next cards are drawn.
  get.cards(2)
  expect(get.position(red)).not.toBe('s')
})

test('鬼才 replaces a judgement card, and 天妒 gains the new one', () => {
  const [guo, sima] = sit(['guojia'], ['simayi', 'tao', 'sha'])
  deal(sima, ['spade', 3, 'shandian'])
  equip(guo, 'shandian')
  stack(RED)
  const [shown] = ui.cardPile.children as unknown as Card[]
  play(() => guo.phaseJudge())
  expect([guo.hp <= 0 || guo.isDead() || guo.hp, listCards(sima), get.position(shown)]).toEqual([true, 'sha tao', 'd'])
})

test('铁骑 judges for each target', () => {
  const [ma, first, second] = sit(['machao'], ['xuzhu', 'shan'], ['xuzhu', 'shan'])
  stack(RED, BLACK)
  useCard(ma, 'sha', first, second)
  expect([first.hp, second.hp]).toEqual([3, 4])
})
