import { expect, test } from 'vitest'
import { useSkill, equip, fillPile, listCards, play, sit } from '../../../page.ts'

test.each([
  [true, 'chuansongmen'],
  [false, ''],
])('通悟 gives a portal for the third card, if that card exists: %s', (isDefined, hand) => {
  const [owner] = sit(['xk_fujianhan'], ['xuzhu'])
  if (!isDefined) delete lib.card.chuansongmen
  _status.currentPhase = owner
  for (let uses = 0; uses < 4; uses++) play(() => owner.useCard({ name: 'tao' }, owner))
  expect(listCards(owner)).toBe(hand)
})

test('柔拳 recasts a weapon into the discard pile', () => {
  const [owner] = sit(['xk_guyuexuan'], ['xuzhu'])
  equip(owner, 'zhuge')
  fillPile(2)
  const cards = owner.getCards('e')
  useSkill('rouquan', owner, cards)
  expect([get.position(cards[0]), listCards(owner)]).toEqual(['d', 'shan'])
})
