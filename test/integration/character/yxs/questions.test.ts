/** Tests choices of the local player that are rare in simulated games. */
import { expect, test } from 'vitest'
import { choose, deal, equip, findButton, findSelectable, getHp, listCards, sit } from '../../../page.ts'

test('节用 takes back a used card in exchange for another one', () => {
  const [owner, ...others] = sit(['yxs_mozi', 'shan'], ['xuzhu'], ['xuzhu'])
  deal(owner, ['heart', 2, 'tao'])
  for (const seat of game.players) seat.hp = 1
  const [shan, tao] = ['shan', 'tao'].map((name) => owner.getCards('h', name)[0])
  choose(() => owner.useCard(tao, owner), '确定', shan)
  expect([listCards(owner), ...getHp(...others)]).toEqual(['tao', 2, 2])
})

test('太极 lets the local player attack back', () => {
  const [owner, foe] = sit(['yxs_zhangsanfeng', 'shan', 'sha'], ['xuzhu'])
  const [shan, sha] = ['shan', 'sha'].map((name) => owner.getCards('h', name)[0])
  choose(() => foe.useCard({ name: 'sha' }, owner), shan, sha, foe)
  expect([owner.hp, foe.hp]).toEqual([4, 3])
})

test('连环 discards a piece of equipment to increase damage', () => {
  const [owner, foe] = sit(['yxs_weizhongxian'], ['xuzhu'])
  equip(owner, 'bagua')
  choose(() => owner.useCard({ name: 'sha' }, foe), owner.getCards('e')[0])
  expect([owner.countCards('e'), foe.hp]).toEqual([0, 2])
})

test('a card used as 乐不思蜀 is still 乐不思蜀 after 挟令 has moved it', () => {
  const [owner, from, to] = sit(['yxs_caocao', 'shan', 'shan'], ['xuzhu'], ['xuzhu'])
  const card = game.createCard('sha')
  choose(() => from.addJudge('lebu', card))
  choose(
    () => owner.useSkill('xieling', owner.getCards('h'), [from, to]),
    () => findButton(card),
  )
  expect([from.countCards('j'), to.getJudge('lebu')]).toEqual([0, card])
})

test('非攻 cancels an attack for all its targets', () => {
  const [owner, user, ...targets] = sit(['yxs_mozi', 'sha'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  choose(() => user.useCard({ name: 'sha' }, targets), owner.getCards('h')[0])
  expect([listCards(owner), ...getHp(...targets)]).toEqual(['', 4, 4])
})

test('先驱 also stops low cards that are used as 杀', () => {
  const [user, nurse, other] = sit(['guanyu'], ['yxs_nandinggeer'], ['xuzhu'])
  deal(user, ['heart', 7, 'tao'])
  choose(() => user.phaseUse(), '武圣', user.getCards('h')[0])
  expect(findSelectable([nurse, other])).toEqual([other])
})
