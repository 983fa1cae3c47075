import { expect, test } from 'vitest'
import { getHandSizes, play, press, runUntilAsked, sit } from '../../../page.ts'

test('the element of a card can make its targets draw or discard a card', () => {
  const [user, ...others] = sit(['sunquan', 'taoyuan'], ['guanyu'], ['zhangfei', 'shan'], ['machao', 'shan'], ['zhaoyun'])
  const [card] = user.getCards('h')
  game.setWunature(card, 'metal')
  ;['water', 'wood', 'metal', 'wood'].forEach((element, i) => game.setWunature(others[i], element))
  play(() => user.useCard(card, others))
  expect(getHandSizes(...others)).toEqual([1, 0, 1, 0])
})

test('五行盘 changes the element of a hand card', () => {
  const [me] = sit(['guanyu', 'shan'], ['zhangfei'])
  const [card] = me.getCards('h')
  me.$equip(game.createCard('wuxingpan'))
  runUntilAsked(() => me.phaseUse())
  press('五行')
  press(card)
  press('土')
  expect([card.wunature, card.querySelector('.wunature')!.textContent, get.position(card)]).toEqual(['soil', '土', 'h'])
  me.init('machao')
  expect(me.querySelectorAll(':scope > .wunature')).toHaveLength(1)
})
