import { expect, test } from 'vitest'
import { choose, fillPile, findButton, getHp, listCards, replacePile, sit, startTurn } from '../../../page.ts'

test('煞魂 can save its dying owner', () => {
  const [me] = sit(['gjqt_bailitusu', 'sha'], ['xuzhu'])
  fillPile(6)
  choose(() => me.loseHp(6), '煞魂')
  expect([me.hp, me.storage.shahun, me.hasSkill('fanshi'), me.hasSkill('juejing')]).toEqual([1, 2, false, true])
})

test('云音 turns a card into a trick', () => {
  const [me] = sit(['gjqt_ouyangshaogong', 'sha'], ['xuzhu'])
  lib.inpile.add('wuzhong')
  fillPile(2)
  choose(
    () => startTurn(me),
    () => me.getCards('h')[0],
    () => findButton('wuzhong'),
  )
  expect(listCards(me)).toBe('shan shan')
})

test('流光 spends a 玄凝 mark', () => {
  const [me, foe] = sit(['gjqt_xiayize'], ['xuzhu'])
  me.storage.xuanning = 1
  choose(() => startTurn(me), foe, '确定')
  expect([me.storage.xuanning, foe.hp]).toEqual([0, 3])
})

test('乱斩, 千军 and 流影 each add a target to an attack', () => {
  const [me, ...foes] = sit(['gjqt_yinqianshang'], ['xuzhu'], ['xuzhu'])
  replacePile('tao', 'shan')
  choose(() => me.useCard({ name: 'sha' }, foes[0]), '确定')
  me.removeSkill('zuizhan')
  me.addSkill('qianjun')
  choose(
    () => me.useCard({ name: 'sha' }, foes[0]),
    () => me.getCards('h')[0],
  )
  me.addSkill('liuying')
  choose(() => me.useCard({ name: 'sha' }, foes[0]), foes[1])
  expect(getHp(...foes)).toEqual([1, 1])
})
