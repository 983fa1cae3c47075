import { expect, test } from 'vitest'
import { choose, equip, fillPile, listCards, play, replacePile, sit, stack, takeTurn, useCard, useSkill } from '../../../page.ts'

test.each([
  ['deals extra damage if the target does not dodge', [], 2, 4],
  ['damages the attacker and the target if the target dodges once', ['shan'], 3, 3],
  ['damages only the attacker if the target dodges twice', ['shan', 'shan'], 4, 3],
])('三板斧 %s', (_name, hand, ...hp) => {
  const [owner, foe] = sit(['yxs_chengyaojin'], ['xuzhu', ...hand])
  useCard(owner, { name: 'sha' }, foe)
  expect([foe.hp, owner.hp, owner.storage.sanbanfu, owner.storage.sanbanfu2]).toEqual([...hp, undefined, undefined])
})

test.each([
  ['discards one 酒 to kill a dying seat', ['jiu'], true],
  ['discards two black cards to kill a dying seat', ['sha', 'shan'], true],
  ['cannot be used with only one black card', ['sha'], false],
])('鸩杀 %s', (_name, hand, dies) => {
  const [, foe] = sit(['yxs_lvzhi', ...hand], ['xuzhu', 'tao'], ['xuzhu'])
  play(() => foe.loseHp(4))
  expect([foe.isDead(), _status.dying]).toEqual([dies, []])
})

test('太极 responds to an attack with an attack', () => {
  const [foe, owner] = sit(['xuzhu'], ['yxs_zhangsanfeng', 'shan', 'sha'])
  useCard(foe, { name: 'sha' }, owner)
  expect([owner.hp, foe.hp]).toEqual([4, 3])
})

test('妙笔 discards a trick, and then uses a hand card as the same trick', () => {
  const [owner, foe] = sit(['yxs_libai', 'sha'], ['xuzhu', 'wuzhong'])
  replacePile('tao', 'tao', 'tao')
  _status.currentPhase = owner
  useSkill('miaobi', owner, [], foe)
  expect([listCards(owner), lib.skill.miaobix.viewAs]).toEqual(['tao tao', undefined])
})

test('蛇噬 gains revealed cards until the chosen suit appears', () => {
  const [owner, foe] = sit(['yxs_aijiyanhou'], ['xuzhu'])
  fillPile(4)
  stack(['spade', 2, 'sha'], ['heart', 2, 'tao'])
  choose(() => owner.damage(foe), '红桃')
  expect([listCards(owner), ui.discardPile.childElementCount]).toEqual(['sha', 1])
})

test("独裁 stops other seats from using one suit until its owner's next turn", () => {
  const [owner, foe] = sit(['yxs_kaisa', 'shan', 'sha'], ['xuzhu', 'sha'])
  const canUseSha = (): boolean[] => [owner, foe].map((seat) => lib.filter.cardEnabled(seat.getCards('h', 'sha')[0], seat))
  useSkill('ducai', owner, owner.getCards('h', 'shan'))
  expect(canUseSha()).toEqual([true, false])
  takeTurn(owner)
  expect(canUseSha()).toEqual([true, true])
})

test('浴血 costs all other seats a hit point when its owner dies', () => {
  const [lord, owner] = sit(['xuzhu'], ['yxs_lanlinwang'], ['xuzhu'], ['xuzhu'])
  fillPile(6)
  play(() => [lord, owner].forEach((seat) => seat.damage(owner)))
  play(() => owner.damage(3, lord))
  expect([lord.hp, owner.hp, lord.countCards('h')]).toEqual([2, 0, 3])
})

test('易装 lends skills until its owner is damaged', () => {
  const [owner, foe] = sit(['yxs_huamulan', 'sha'], ['zhaoyun'])
  takeTurn(owner)
  expect([owner.hasSkill('longdan'), !!owner.marks.yizhuang]).toEqual([true, true])
  play(() => owner.damage(foe))
  expect([owner.hasSkill('longdan'), !!owner.marks.yizhuang]).toEqual([false, false])
})

test("神工 turns a hand card into a copy of another seat's equipment", () => {
  const [owner, foe] = sit(['yxs_luban', 'sha'], ['xuzhu'])
  const cards = owner.getCards('h')
  equip(foe, 'bagua')
  useSkill('lshengong', owner, cards, foe)
  expect([owner.getEquip('bagua'), foe.countCards('e')]).toEqual([cards[0], 1])
})

test('skills that belong to no character still work', () => {
  const [owner, foe] = sit(['yxs_napolun'], ['xuzhu', 'shan'])
  owner.addSkill(['cike', 'feiming', 'oldbolehuiyan'])
  stack(['heart', 2, 'tao'])
  useCard(owner, { name: 'sha' }, foe)
  play(() => owner.damage(foe))
  expect(foe.hp).toBe(2)
  owner.storage.tongling = 3
  useSkill('fanpu_old', owner, [], owner)
  expect([foe.canUse('sha', owner), owner.storage.tongling]).toEqual([false, 0])
  fillPile(3)
  choose(() => foe.judge(), '梅花')
  expect(owner.countCards('h')).toBe(2)
})

test.each([
  ['鲁智深', 'yxs_luzhishen'],
  ['武则天', 'yxs_wuzetian'],
])('the AI attacks an unhurt %s who has no friends', (_name, id) => {
  const [user, foe] = sit(['xuzhu', 'tao', 'tao'], [id])
  expect(get.effect(foe, { name: 'sha' }, user, user)).toBeGreaterThan(0)
})
