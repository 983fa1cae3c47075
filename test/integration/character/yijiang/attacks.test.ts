import { expect, test } from 'vitest'
import {
  befriend,
  choose,
  deal,
  equip,
  fillPile,
  findSelectable,
  listCards,
  listPile,
  play,
  press,
  replacePile,
  sit,
  stack,
  startTurn,
  takeTurn,
  useCard,
  useSkill,
} from '../../../page.ts'

test.each([
  ['makes its owner the target of a red attack', 'heart', [2, 4]],
  ['cancels a black attack', 'spade', [3, 4]],
] as const)('谏征 %s', (_name, suit, hps) => {
  const [mi, foe, other] = sit(['qinmi', 'jiu'], ['xuzhu'], ['xuzhu'])
  replacePile('tao')
  choose(() => foe.useCard({ name: 'sha', suit }, other), mi.getCards('h')[0])
  expect([[mi.hp, other.hp], listPile()]).toEqual([hps, ['jiu', 'tao']])
})

test('天辩 counts a heart from the draw pile as 13', () => {
  const [mi, foe] = sit(['qinmi', 'jiu'], ['xuzhu', 'tao'])
  stack(['heart', 1, 'shan'])
  choose(() => foe.useCard({ name: 'sha' }, mi), '确定', '确定')
  expect([mi.hp, listCards(mi)]).toEqual([3, 'jiu'])
})

test.each([
  ['a seat that gives a card becomes the attacker', ['shan'], 'shan', [3, 4]],
  ['a seat without cards becomes a second target of the attack', [], '', [3, 3]],
])('谮毁: %s', (_name, hand, gained, hps) => {
  const [ban, first, second] = sit(['sunluban'], ['xuzhu'], ['xuzhu', ...hand, ...hand])
  _status.currentPhase = ban
  lib.card.shan.ai!.value = 1
  useCard(ban, 'sha', first)
  expect([listCards(ban), [first.hp, second.hp], second.getStat('damage') ?? 0]).toEqual([gained, hps, hand.length])
})

test('two seats with 求援 do not ask each other forever', () => {
  const [foe, one, other] = sit(['xuzhu'], ['fuhuanghou'], ['fuhuanghou'])
  befriend(other)
  useCard(foe, 'sha', one)
  expect([one.hp, other.hp]).toEqual([2, 2])
})

test('疠火 against two seats costs its owner one hit point', () => {
  const [pu, one, other] = sit(['chengpu', 'sha'], ['xuzhu'], ['xuzhu'])
  choose(() => pu.phaseUse(), '疠火', pu.getCards('h')[0], one, other, '确定')
  expect([pu.hp, one.hp, other.hp]).toEqual([3, 3, 3])
})

test('链祸 increases direct fire damage, but not damage along a chain', () => {
  const [foe, hit, chained] = sit(['xuzhu'], ['cenhun'], ['cenhun'])
  for (const seat of [hit, chained]) Object.assign(seat, { hp: 9, maxHp: 9 }).addLink()
  play(() => hit.damage(foe, 'fire'))
  expect([hit.hp, chained.hp]).toEqual([7, 7])
})

test.each([
  ['杀 deals damage if the target shows 桃', 'sha', 'tao', '', 'tao', 3],
  ['酒 takes a card from the target if the target shows 闪', 'jiu', 'shan', 'shan', '', 4],
  ['杀 has no effect if the target shows 闪', 'sha', 'shan', 'sha', 'shan', 4],
])('怃戎: showing %s', (_name, own, theirs, ...after) => {
  const [yi, foe] = sit(['zhangyi', own], ['xuzhu', theirs])
  useSkill('wurong', yi, [], foe)
  expect([listCards(yi), listCards(foe), foe.hp]).toEqual(after)
})

test.each([
  ['draws nothing if its attack deals damage', [], 3, ''],
  ['draws a card if its attack is dodged', ['shan'], 4, 'shan'],
])('勇略 %s', (_name, hand, hp, drawn) => {
  const [han, other] = sit(['hanhaoshihuan'], ['xuzhu', ...hand])
  equip(other, 'lebu')
  fillPile(2)
  choose(
    () => other.phaseJudge(),
    () => ui.dialog!.buttons[0],
  )
  expect([other.hp, listCards(han), listCards(other, 'j')]).toEqual([hp, drawn, ''])
})

test('焚城 requires each seat to discard one card more than the seat before it', () => {
  const [ru, first, second, third] = sit(['xin_liru'], ['xuzhu', 'sha'], ['xuzhu', 'sha'], ['xuzhu', 'sha'])
  useSkill('xinfencheng', ru, [], first, second, third)
  expect([first, second, third].map((seat) => `${seat.hp}${listCards(seat)}`)).toEqual(['4', '2sha', '4'])
  expect(ru.hasSkill('xinfencheng')).toBe(false)
})

test('灭计 takes one trick or two other cards', () => {
  const [victim, ru] = sit(['xuzhu', 'wuzhong', 'sha', 'shan'], ['xin_liru', 'guohe'])
  choose(() => ru.useSkill('xinmieji', ru.getCards('h'), [victim]), victim.getCards('h', 'sha')[0])
  expect(findSelectable(victim.getCards('h')).map(({ name }) => name)).not.toContain('wuzhong')
  press(victim.getCards('h', 'shan')[0])
  press('确定')
  expect([listCards(victim), listPile()[0]]).toEqual(['wuzhong', 'guohe'])
})

test('复难 swaps an attack for the dodge that stopped it', () => {
  const [zong, other] = sit(['xuezong'], ['xuzhu', 'shan'])
  choose(() => zong.useCard(game.createCard('sha'), other), '确定')
  expect([listCards(zong), listCards(other), lib.filter.cardEnabled(other.getCards('h')[0], other)]).toEqual(['shan', 'sha', false])
})

test('纵适 does nothing when a comparison is cancelled', () => {
  const [yong, other] = sit(['jianyong', 'sha'], ['xuzhu'])
  play(() => yong.chooseToCompare(other))
  expect(listCards(yong)).toBe('sha')
  deal(other, ['club', 2, 'tao'])
  play(() => yong.chooseToCompare(other))
  expect(listCards(yong)).toBe('tao')
})

test('the older 胆守 ends the turn, even if a card has not hit all its targets yet', () => {
  const [ran, first, second] = sit(['old_zhuran'], ['xuzhu'], ['xuzhu'])
  fillPile(1)
  takeTurn(
    ran,
    () => ran.useCard({ name: 'nanman' }, [first, second]),
    () => ran.loseHp(),
  )
  expect([first.hp, second.hp, ran.isHealthy()]).toEqual([3, 4, true])
})

test('the older 忠勇 gives the dodge card of the target to a friend, and attacks again', () => {
  const [user, foe, friend] = sit(['xuzhu', 'sha'], ['xuzhu', 'shan'], ['xuzhu'])
  befriend(friend)
  user.addSkill('zhongyong')
  choose(() => user.useCard({ name: 'sha' }, foe), friend, user.getCards('h')[0])
  expect([listCards(friend), foe.hp]).toEqual(['shan', 3])
})

test('毅重 prevents black attacks while no armour is equipped', () => {
  const [foe, jin] = sit(['xuzhu'], ['yujin'])
  useCard(foe, 'sha', jin)
  expect(jin.hp).toBe(4)
  equip(jin, 'baiyin')
  useCard(foe, 'sha', jin)
  expect(jin.hp).toBe(3)
})

test.each([
  ['廖化', '伏枥', 'liaohua', 4],
  ['曹植', '酒诗', 'caozhi', 1],
])('%s rescues himself with %s, but is turned over', (_name, skill, id, hp) => {
  const [dying] = sit([id], ['xuzhu'], ['xuzhu'])
  choose(() => dying.loseHp(dying.hp), skill)
  expect([dying.hp, dying.isTurnedOver()]).toEqual([hp, true])
})

test.each([
  ['禁酒', 'gaoshun', 'jiu', [3, 'tao']],
  ['灭计', 'xin_liru', 'guohe', [4, '']],
])('the local player can use %s', (skill, id, card, after) => {
  const [user, foe, other] = sit([id, card], ['xuzhu', 'tao'], ['xuzhu', 'tao'])
  choose(() => user.phaseUse(), skill, user.getCards('h')[0], foe)
  expect([[foe.hp, listCards(foe)], other.hp]).toEqual([after, 4])
})

test("伏诛 can be used at the end of a man's turn if the draw pile is small", () => {
  const [xu, foe] = sit(['xushi'], ['huaxiong'])
  replacePile('sha', 'tao')
  choose(() => startTurn(foe), '确定')
  expect([xu.hp, foe.hp]).toEqual([3, 5])
})
