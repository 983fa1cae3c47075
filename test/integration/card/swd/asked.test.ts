import { expect, test } from 'vitest'
import { equip, listCards, play, press, runUntilAsked, sit, stack, useCard } from '../../../page.ts'
import { forgeCard } from './forge.ts'

/** Presses these seats, cards (by name) or controls, and confirms if that is still necessary. */
const pressAll = (...items: (string | Player)[]): void => {
  const choice = _status.event
  for (const item of items) {
    if (typeof item !== 'string') press(item)
    else press(choice.dialog?.buttons?.find(({ link }: Button) => link.name === item) ?? game.me.getCards('h', item)[0] ?? item)
  }
  if (_status.event === choice && _status.imchoosing) press('确定')
}

test('the local player can swap a card with 昆仑镜', () => {
  const [me] = sit(['liubei', 'shan', 'tao'], ['zhangfei'])
  stack(['club', 2, 'sha'], ['club', 3, 'wuzhong'], ['club', 4, 'juedou'])
  runUntilAsked(() => void me.useSkill('kunlunjingc'))
  pressAll('juedou')
  pressAll('tao')
  expect([listCards(me), get.cards(3).map(({ name }: Card) => name)]).toEqual(['juedou shan', ['sha', 'wuzhong', 'tao']])
})

test('炼化 can be used again after it has been cancelled', () => {
  const [me, foe] = sit(['guanyu'], ['zhangfei', 'sha', 'bagua'])
  useCard(me, 'lianyaohu', me)
  play(() => [me.useSkill('shouna', [foe]), me.useSkill('shouna', [foe])])
  stack(['club', 2, 'shan'], ['club', 3, 'lebu'])
  runUntilAsked(() => void me.phaseUse())
  pressAll('炼化')
  press('取消')
  pressAll('炼化')
  pressAll('sha', 'bagua')
  expect(listCards(me)).toBe('lebu')
})

test('if 龙帆 reveals a club, the local player can discard a card of another seat', () => {
  const [me, foe] = sit(['liubei'], ['zhangfei'])
  equip(foe, 'bagua')
  stack(['club', 2, 'shan'])
  runUntilAsked(() => void me.useSkill('longfan'))
  pressAll(foe)
  if (_status.imchoosing) pressAll('bagua')
  expect(listCards(foe, 'e')).toBe('')
})

test.each<[string, string, string, (me: Player, foe: Player) => unknown]>([
  ['白兽之琥 lets its owner discard a card of another seat', 'baishouzhihu', 'foe', (_me, foe) => !foe.countCards('h')],
  ['苍螭之璧 lets its owner chain another seat', 'cangchizhibi', 'foe', (_me, foe) => foe.isLinked()],
  ['玄武之璜 lets its owner discard a red card to heal', 'xuanwuzhihuang', 'tao', (me) => me.hp === 3],
  ['黄麟之琮 lets its owner discard a black card to gain a point of 护甲', 'huanglinzhicong', 'shan', (me) => me.hujia === 1],
])('at the end of the turn, a card forged with %s', (_name, relic, pressed, worked) => {
  const [me, foe] = sit(['liubei', 'shan'], ['zhangfei', 'sha'])
  me.directgain([game.createCard('tao', 'heart')])
  me.hp = 2
  equip(me, forgeCard('dilu', relic))
  for (const phase of ['phaseDraw', 'phaseUse']) me.skip(phase)
  runUntilAsked(() => void me.phase())
  pressAll(pressed === 'foe' ? foe : pressed)
  expect(worked(me, foe)).toBe(true)
})

test('the retired skill of 赤龙牙 deals extra damage', () => {
  const [me, foe] = sit(['liubei'], ['zhangfei'])
  me.addSkill('chilongya2')
  stack(['club', 2, 'wuxie'])
  Math.random = () => 0.9
  useCard(me, 'sha', foe)
  expect([foe.maxHp - foe.hp, listCards(foe), foe.hasSkill('chilongfengxue')]).toEqual([2, 'wuxie', false])
})

test('the retired skill 巧匠 can forge equipment with a trick', () => {
  const [me] = sit(['liubei', 'lebu'], ['zhangfei'])
  lib.inpile = ['dilu']
  equip(me, 'dilu')
  me.addSkill('jiguanyaoshu_skill_old')
  runUntilAsked(() => void me.phaseUse())
  press('巧匠')
  pressAll('lebu')
  expect([listCards(me), get.info(me.getEquip(3)!).legend]).toEqual(['', true])
})
