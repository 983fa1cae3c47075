import { expect, test } from 'vitest'
import {
  deal,
  enableOlderSkills,
  equip,
  fillPile,
  listCards,
  listLabels,
  listPile,
  play,
  press,
  replacePile,
  runUntilAsked,
  sit,
  takeTurn,
  triggerSkill,
  useCard,
  useSkill,
} from '../../../page.ts'

test.each([
  ['revised', 3, 1],
  ['older', 3, 2],
])('the %s 雾魂 restores cards, but not hit points', (version, hp, turns) => {
  if (version === 'older') enableOlderSkills('ywuhun')
  const [owner, foe] = sit(['pal_yuejinzhao', 'sha'], ['xuzhu', 'tao'])
  replacePile('shan', 'wuxie', 'wuxie', 'shan')
  let ended = 1
  lib.skill.witness = { trigger: { player: 'phaseEnd' }, silent: true, forced: true, content: [() => void ended++] }
  owner.addSkill('witness')
  play(() => triggerSkill('ywuhun', owner))
  expect([listCards(owner), listCards(foe), listPile()]).toEqual(['sha', 'tao', ['shan', 'wuxie', 'wuxie', 'shan']])
  expect([foe.hp, ended, owner.marks.ywuhun, owner.hasSkill('ywuhun_end')]).toEqual([hp, turns, undefined, false])
})

test('a dying seat is still rescued if 雾魂 ends the extra turn', () => {
  const [owner, foe] = sit(['pal_yuejinzhao', 'sha'], ['xuzhu', 'tao', 'tao'])
  replacePile('shan', 'wuxie', 'wuxie', 'shan')
  foe.hp = 1
  // The owner damages the seat again while it is dying.
  lib.skill.strike = {
    trigger: { global: 'dying' },
    forced: true,
    priority: 10,
    filter: () => owner.hasSkill('ywuhun_end'),
    content: [() => foe.damage(owner)],
  }
  owner.addSkill('strike')
  play(() => triggerSkill('ywuhun', owner))
  expect([foe.hp, foe.isAlive()]).toEqual([1, true])
})

test.each([
  ['绮霞', 'pal_shenqishuang', 'qixia'],
  ['丹青', 'pal_xiahoujinxuan', 'danqing'],
])('%s does not record the suit of an attack made of two cards', (_name, character, skill) => {
  const [owner, foe] = sit([character, 'shan', 'sha'], ['xuzhu'])
  deal(owner, ['heart', 3, 'shan'])
  play(() => owner.useCard({ name: 'sha' }, owner.getCards('h', 'shan'), foe))
  play(() => owner.useCard(owner.getCards('h')[0], foe))
  expect(owner.storage[skill]).toEqual(['spade'])
})

test('the older 织梦 discards the stored card if its holder dies', () => {
  enableOlderSkills('zhimeng')
  const [, owner, friend] = sit(['xuzhu'], ['pal_liumengli'], ['xuzhu'], ['xuzhu'])
  replacePile('tao', 'shan', 'sha', 'sha', 'sha')
  play(() => triggerSkill('zhimeng', owner))
  const holder = game.players.find((seat) => seat.hasSkill('zhimeng2'))!
  play(() => triggerSkill('zhimeng3', owner, { name: 'phase' }))
  expect([listCards(holder), holder.hasSkill('zhimeng2')]).toEqual(['tao', false])
  game.players.at(-1)!.identity = 'zhong'
  play(() => triggerSkill('zhimeng', owner))
  const [card] = friend.stashed('zhimeng2')
  expect(get.position(card)).toBe('s')
  play(() => friend.die())
  expect(get.position(card)).toBe('d')
})

test('风掠: if the owner dies, the cards that were not used yet are discarded', () => {
  const [foe, owner] = sit(['xiahoudun'], ['pal_luozhaoyan', 'sha', 'sha'], ['xuzhu'])
  const cards = owner.getCards('h')
  owner.removeSkill('tanhua')
  owner.hp = 1
  fillPile(9)
  play(() => owner.phaseUse())
  expect([owner.isDead(), foe.maxHp - foe.hp, cards.map((card) => get.position(card))]).toEqual([true, 1, ['d', 'd']])
})

test('龙火 damages the other seats even if its owner dies', () => {
  const [lord, owner, last] = sit(['xuzhu'], ['xuzhu'], ['xuzhu'])
  owner.hp = 1
  play(() => triggerSkill('longhuo', owner))
  expect([owner.isDead(), lord.hp, last.hp]).toEqual([true, 3, 3])
})

test('虎煞 offers only options whose card can be used', () => {
  const [owner, foe] = sit(['pal_wangxiaohu'], ['zhugeliang'])
  owner.storage.husha = 3
  delete lib.card.yuansuhuimie
  runUntilAsked(() => triggerSkill('husha', owner))
  expect(listLabels()).toEqual(['选项一', '取消'])
  press('选项一')
  expect([owner.storage.husha, foe.hp]).toEqual([1, 2])
})

test('蛊 ends after three turns, and can then be applied again', () => {
  const [owner, foe] = sit(['pal_anu'], ['xuzhu'])
  useCard(owner, { name: 'sha' }, foe)
  const turnsLeft = [0, 1, 2].map(() => (takeTurn(foe), foe.storage.anwugu2))
  useCard(owner, { name: 'sha' }, foe)
  expect([...turnsLeft, foe.storage.anwugu2]).toEqual([2, 1, undefined, 3])
})

test('双刃 keeps only the skills of the last replaced weapon', () => {
  const [owner] = sit(['pal_xuejian'], ['xuzhu'])
  owner.removeSkill('duci')
  const weapons = ['zhuge', 'qinggang', 'hanbing'].map((name) => game.createCard(name))
  for (const weapon of weapons) play(() => owner.equip(weapon))
  expect(weapons.map((card) => get.position(card))).toEqual(['d', 's', 'e'])
  expect([owner.hasSkill('zhuge_skill'), owner.hasSkill('qinggang_skill'), owner.marks.xshuangren2.name]).toEqual([false, true, 'qinggang'])
})

test('three rescues with 水蕴 awaken 神舞', () => {
  const [foe, owner] = sit(['xuzhu'], ['pal_xiaoman', 'sha', 'guohe', 'bagua'], ['xuzhu'])
  owner.addSkill('shuiyun')
  play(() => owner.stash('shuiyun', owner.getCards('h')))
  play(() => owner.loseHp(5))
  takeTurn(foe)
  expect([owner.hp, owner.maxHp, owner.hasSkill('huimeng'), owner.marks.shuiyun]).toEqual([2, 4, true, undefined])
})

test('破云 spends one mark, and 千方 spends all remaining marks', () => {
  const [owner, foe] = sit(['pal_murongziying', 'du'], ['xuzhu', 'guohe'])
  owner.removeSkill('xuanning')
  owner.storage.xuanning = 3
  useCard(owner, { name: 'sha' }, foe)
  expect([foe.countCards('h'), owner.storage.xuanning]).toEqual([0, 2])
  play(() => triggerSkill('qianfang', owner))
  expect([foe.hp, owner.storage.xuanning, owner.countCards('h')]).toEqual([2, 0, 0])
})

test('龙息 rescues its owner with wine from the top of the pile', () => {
  const [foe, owner] = sit(['xuzhu'], ['pal_yuntianhe', 'tao'], ['xuzhu'])
  _status.currentPhase = foe
  replacePile('sha', 'jiu', 'sha')
  play(() => owner.loseHp(5))
  expect([owner.hp, listPile()]).toEqual([1, ['sha', 'sha']])
})

test('炎斩 can only be dodged with a card of the same suit', () => {
  const [owner, foe] = sit(['pal_jiangcheng'], ['xuzhu', 'shan'])
  deal(owner, ['heart', 3, 'du'])
  play(() => owner.phaseUse())
  expect([foe.hp, listCards(foe), owner.hasSkill('yanzhan4')]).toEqual([3, 'shan', true])
})

test('skills that belong to no character still work', () => {
  const [owner, next, , last] = sit(['xuzhu', 'shan'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  fillPile(9)
  owner.addSkill(['huanlei', 'tuoqiao_old'])
  play(() => owner.damage(next))
  expect([next.hp, next.countCards('h')]).toEqual([3, 1])
  useCard(next, { name: 'sha' }, owner)
  expect([owner.hp, owner.next]).toEqual([3, last])
  useSkill('tianjian_old', owner, [], next)
  expect(owner.next).toBe(next)
  equip(next, 'bagua')
  play(() => triggerSkill('danqing_old', next))
  expect(game.players.filter((seat) => seat.hujia)).toHaveLength(1)
})
