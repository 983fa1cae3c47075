import { expect, test } from 'vitest'
import { deal, equip, listCards, play, sit, stack, useCard } from '../../../page.ts'

test.each([
  ['a judged heart does not prevent the damage', 'heart', 3, 4],
  ['a judged club prevents the damage, but lowers the maximum hit points of the target', 'club', 3, 3],
])('潜袭: %s', (_name, suit, hp, maxHp) => {
  const [dai, foe] = sit(['old_madai'], ['xuzhu'])
  stack([suit, 5, 'shan'])
  useCard(dai, 'sha', foe)
  expect([foe.hp, foe.maxHp]).toEqual([hp, maxHp])
})

test('旋风 attacks only once if several pieces of equipment are lost together', () => {
  const [tong, near] = sit(['old_lingtong', 'sha'], ['xuzhu'], ['xuzhu'])
  near.hp = 1
  equip(tong, 'zhuge', 'renwang')
  play(() => tong.discard(tong.getCards('h')))
  expect(near.isAlive()).toBe(true)
  play(() => tong.discard(tong.getCards('e')))
  expect(game.players).toHaveLength(2)
})

test.each([
  ['lowers the maximum hit points after a red attack', ['heart', 5, 'sha'], false, 5],
  ['does nothing after a black attack', ['spade', 5, 'sha'], false, 6],
  ['lowers the maximum hit points after a black attack with 酒', ['spade', 5, 'sha'], true, 5],
] as [string, PileRow, boolean, number][])('恃勇 %s', (_name, attack, drunk, maxHp) => {
  const [foe, hua] = sit(['xuzhu'], ['old_huaxiong'])
  if (drunk) foe.addSkill('jiu')
  useCard(foe, attack, hua)
  expect(hua.maxHp).toBe(maxHp)
})

test('贞烈 replaces the red judgement card of 秘计 with a black one', () => {
  const [yi, friend] = sit(['old_wangyi'], ['xuzhu'])
  friend.identity = 'zhong'
  yi.hp = 1
  stack(['heart', 5, 'sha'], ['spade', 5, 'sha'], ['spade', 5, 'tao'], ['spade', 5, 'tao'])
  const [first, second] = ui.cardPile.children as unknown as Card[]
  play(() => {
    Object.assign(game.createEvent('oldmiji').setContent(lib.skill.oldmiji.content!), { player: yi })
  })
  expect([listCards(yi) + listCards(friend), get.position(first), get.position(second)]).toEqual(['tao tao', 'd', 'd'])
})

test('once a turn, 振赡 swaps hands with another seat to dodge or attack', () => {
  const [foe, cong, poor] = sit(['xuzhu'], ['old_quancong', 'tao', 'tao'], ['xuzhu', 'jiu'])
  useCard(foe, 'sha', cong)
  expect([cong.hp, listCards(cong), listCards(poor)]).toEqual([4, 'jiu', 'tao tao'])
  useCard(foe, 'sha', cong)
  expect(cong.hp).toBe(3)

  cong.removeSkill('zhenshan2')
  deal(cong, ['spade', 5, 'shan'], ['spade', 5, 'shan'])
  play(() => cong.phaseUse())
  expect([foe.hp, listCards(cong)]).toEqual([3, 'tao tao'])
})
