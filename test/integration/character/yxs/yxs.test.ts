import { expect, test } from 'vitest'
import { useSkill, choose, equip, fillPile, replacePile, listCards, play, sit, stack, takeTurn } from '../../../page.ts'

test.each([
  [[], 2, 4],
  [['shan'], 3, 3],
  [['shan', 'shan'], 4, 3],
])('三板斧 against %j leaves the target %i hit points and the owner %i', (hand, ...hp) => {
  const [owner, foe] = sit(['yxs_chengyaojin'], ['xuzhu', ...hand])
  play(() => owner.useCard({ name: 'sha' }, foe))
  expect([foe.hp, owner.hp, owner.storage.sanbanfu, owner.storage.sanbanfu2]).toEqual([...hp, undefined, undefined])
})

test.each([
  [['jiu'], true],
  [['sha', 'shan'], true],
  [['sha'], false],
])('鸩杀 with %j prevents the rescue: %s', (hand, dies) => {
  const [, foe] = sit(['yxs_lvzhi', ...hand], ['xuzhu', 'tao'], ['xuzhu'])
  play(() => foe.loseHp(4))
  expect([foe.isDead(), _status.dying]).toEqual([dies, []])
})

test('太极 responds to an attack with an attack', () => {
  const [foe, owner] = sit(['xuzhu'], ['yxs_zhangsanfeng', 'shan', 'sha'])
  play(() => foe.useCard({ name: 'sha' }, owner))
  expect([owner.hp, foe.hp]).toEqual([4, 3])
})

test('妙笔 uses a hand card as the discarded one, and resets its shared definition', () => {
  const [owner, foe] = sit(['yxs_libai', 'sha'], ['xuzhu', 'wuzhong'])
  replacePile('tao', 'tao', 'tao')
  _status.currentPhase = owner
  useSkill('miaobi', owner, [], foe)
  expect([listCards(owner), lib.skill.miaobix.viewAs]).toEqual(['tao tao', undefined])
})

test('蛇噬 gains the cards revealed before the chosen suit', () => {
  const [owner, foe] = sit(['yxs_aijiyanhou'], ['xuzhu'])
  fillPile(4)
  stack(['spade', 2, 'sha'], ['heart', 2, 'tao'])
  choose(() => owner.damage(foe), '红桃')
  expect([listCards(owner), ui.discardPile.childElementCount]).toEqual(['sha', 1])
})

test("独裁 blocks the suit for other seats until its owner's next turn", () => {
  const [owner, foe] = sit(['yxs_kaisa', 'shan', 'sha'], ['xuzhu', 'sha'])
  const canUseSha = (): boolean[] => [owner, foe].map((seat) => lib.filter.cardEnabled(seat.getCards('h', 'sha')[0], seat))
  useSkill('ducai', owner, owner.getCards('h', 'shan'))
  expect(canUseSha()).toEqual([true, false])
  takeTurn(owner)
  expect(canUseSha()).toEqual([true, true])
})

test('浴血 costs all other seats a hit point when its owner dies, and its owner dies only once', () => {
  const [lord, owner] = sit(['xuzhu'], ['yxs_lanlinwang'], ['xuzhu'], ['xuzhu'])
  fillPile(6)
  play(() => [lord, owner].forEach((seat) => seat.damage(owner)))
  play(() => owner.damage(3, lord))
  expect([lord.hp, owner.hp, lord.countCards('h')]).toEqual([2, 0, 3])
})

test('易装 lends skills until the next damage', () => {
  const [owner, foe] = sit(['yxs_huamulan', 'sha'], ['zhaoyun'])
  takeTurn(owner)
  expect([owner.hasSkill('longdan'), !!owner.marks.yizhuang]).toEqual([true, true])
  play(() => owner.damage(foe))
  expect([owner.hasSkill('longdan'), !!owner.marks.yizhuang]).toEqual([false, false])
})

test('神工 turns a hand card into a copy of an equipped card, which stays in place', () => {
  const [owner, foe] = sit(['yxs_luban', 'sha'], ['xuzhu'])
  const cards = owner.getCards('h')
  equip(foe, 'bagua')
  useSkill('lshengong', owner, cards, foe)
  expect([owner.getEquip('bagua'), foe.countCards('e')]).toEqual([cards[0], 1])
})

test('skills that no character has still work', () => {
  const [owner, foe] = sit(['yxs_napolun'], ['xuzhu', 'shan'])
  owner.addSkill(['cike', 'feiming', 'oldbolehuiyan'])
  stack(['heart', 2, 'tao'])
  play(() => owner.useCard({ name: 'sha' }, foe))
  play(() => owner.damage(foe))
  expect(foe.hp).toBe(2)
  owner.storage.tongling = 3
  useSkill('fanpu_old', owner, [], owner)
  expect([foe.canUse('sha', owner), owner.storage.tongling]).toEqual([false, 0])
  fillPile(3)
  choose(() => foe.judge(), '梅花')
  expect(owner.countCards('h')).toBe(2)
})
