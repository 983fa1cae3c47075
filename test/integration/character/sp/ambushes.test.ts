import { expect, test } from 'vitest'
import {
  choose,
  deal,
  equip,
  fillPile,
  findButton,
  listCards,
  play,
  replacePile,
  sit,
  takeTurn,
  triggerSkill,
  useCard,
  useSkill,
} from '../../../page.ts'

test('设伏 cancels a card whose name its owner has recorded', () => {
  const [cheng, foe] = sit(['chengyu', 'tao', 'wuxie'], ['xuzhu', 'shan', 'shan'])
  const [first, second] = cheng.getCards('h')
  lib.inpile = ['sha', 'shan', 'lebu']
  choose(
    () => triggerSkill('shefu', cheng),
    () => findButton('lebu'),
    first,
  )
  choose(
    () => triggerSkill('shefu', cheng),
    () => findButton('shan'),
    second,
  )
  _status.auto = true
  _status.currentPhase = foe
  useCard(cheng, 'wanjian', foe)
  expect(foe.hp).toBe(4)
  useCard(cheng, 'sha', foe)
  expect([foe.hp, cheng.stashed('shefu'), cheng.storage.shefu2, get.position(second)]).toEqual([3, [first], ['lebu'], 'd'])
})

test.each([
  ['转移', [3, 1], ''],
  ['失效', [4, 1], 'sha'],
])('镇卫: the option %s protects a weaker seat from an attack', (option, hp, returned) => {
  const [wen, foe, weak] = sit(['wenpin', 'wuzhong'], ['xuzhu', 'sha'], ['xuzhu'])
  replacePile('sha', 'sha')
  weak.hp = 1
  choose(() => foe.useCard(foe.getCards('h'), weak), wen.getCards('h')[0], option)
  expect([wen.hp, weak.hp]).toEqual(hp)
  takeTurn(foe)
  expect([listCards(foe), foe.hasSkill('zhenwei2')]).toEqual([returned, false])
})

test('誓仇 redirects damage to another seat until that seat is dying', () => {
  const [liu, sworn, foe] = sit(['sp_liubei', 'shan', 'shan'], ['guanyu', 'tao'], ['xuzhu'])
  foe.identity = 'zhong'
  fillPile(9)
  useSkill('shichou', liu, liu.getCards('h'), sworn)
  const { hp } = liu
  play(() => liu.damage(2, foe))
  expect([liu.hp, sworn.hp, sworn.countCards('h')]).toEqual([hp, 2, 5])
  play(() => liu.damage(2, foe))
  play(() => liu.damage(foe))
  expect([liu.hp, sworn.hp, sworn.marks.shichou]).toEqual([hp - 1, 1, undefined])
})

test('昭烈: the revealed cards are discarded when 刚烈 kills the owner', () => {
  const [, liu, dun] = sit(['xuzhu'], ['sp_liubei'], ['xiahoudun'], ['xuzhu'])
  replacePile('sha', 'guohe', 'shan', 'sha')
  const shown = Array.from(ui.cardPile.children).slice(0, 3) as unknown as Card[]
  liu.identity = 'zhong'
  liu.hp = 1
  liu.storage.zhaolie = dun
  play(() => triggerSkill('zhaolie2', liu))
  expect([liu.isDead(), shown.map(get.position)]).toEqual([true, ['d', 'd', 'd']])
})

test('昭烈: the prompt contains the name of the skill', () => {
  const [me, liu] = sit(['xuzhu'], ['sp_liubei'])
  replacePile('sha', 'shan', 'sha')
  liu.storage.zhaolie = me
  choose(() => triggerSkill('zhaolie2', liu))
  expect(ui.dialog!.textContent).toContain('sp刘备的【昭烈】')
})

test('军威: a seat without 闪 loses its equipment until the end of its own turn', () => {
  const [gan, foe] = sit(['sp_ganning', 'sha', 'sha', 'sha'], ['xuzhu'])
  equip(foe, 'bagua')
  play(() => gan.stash('yinling', gan.getCards('h')))
  takeTurn(gan)
  expect([foe.hp, listCards(foe, 'e'), gan.stashed('yinling')]).toEqual([3, '', []])
  takeTurn(foe)
  expect([listCards(foe, 'e'), foe.hasSkill('junwei2')]).toEqual(['bagua', false])
})

test('落雁 gives its owner 天香 while a card is stored for 星舞', () => {
  const [qiao, foe] = sit(['daxiaoqiao', 'sha'], ['xuzhu'])
  fillPile(3)
  deal(qiao, ['heart', 3, 'shan'])
  play(() => qiao.damage(foe))
  play(() => qiao.stash('xingwu', qiao.getCards('h', 'sha')))
  play(() => qiao.damage(foe))
  expect([qiao.maxHp - qiao.hp, foe.hp, foe.countCards('h')]).toEqual([1, 3, 1])
})

test('黠慧: a seat that receives a black card cannot use it before losing a hit point', () => {
  const [dong, foe] = sit(['dongbai', 'sha'], ['xuzhu'])
  const [card] = dong.getCards('h')
  play(() => dong.give(card, foe))
  expect([lib.filter.cardEnabled(card, foe), lib.filter.cardDiscardable(card, foe)]).toEqual([false, false])
  play(() => foe.loseHp())
  expect(lib.filter.cardDiscardable(card, foe)).toBe(true)
})
