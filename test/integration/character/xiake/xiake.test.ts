import { expect, test } from 'vitest'
import { equip, fillPile, listCards, sit, useCard, useSkill } from '../../../page.ts'

test.each([
  ['gives a portal after the third card', true, 'chuansongmen'],
  ['gives nothing if the pack with the portal is not loaded', false, ''],
])('通悟 %s', (_name, isDefined, hand) => {
  const [owner] = sit(['xk_fujianhan'], ['xuzhu'])
  if (!isDefined) delete lib.card.chuansongmen
  _status.currentPhase = owner
  for (let uses = 0; uses < 4; uses++) useCard(owner, { name: 'tao' }, owner)
  expect(listCards(owner)).toBe(hand)
})

test('柔拳 discards a weapon to draw a card', () => {
  const [owner] = sit(['xk_guyuexuan'], ['xuzhu'])
  equip(owner, 'zhuge')
  fillPile(2)
  const cards = owner.getCards('e')
  useSkill('rouquan', owner, cards)
  expect([get.position(cards[0]), listCards(owner)]).toEqual(['d', 'shan'])
})
