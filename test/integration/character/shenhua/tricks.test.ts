import { expect, test } from 'vitest'
import {
  befriend,
  choose,
  deal,
  equip,
  fillPile,
  findButton,
  findSelectable,
  getHandSizes,
  getHp,
  listCards,
  play,
  press,
  sit,
  stack,
  useCard,
  useSkill,
} from '../../../page.ts'

test("孟获 deals the damage of another seat's 南蛮入侵, and 祝融 gains the card", () => {
  const [user, meng, zhu, foe] = sit(['xuzhu'], ['menghuo'], ['zhurong'], ['xuzhu'])
  useCard(user, 'nanman', meng, zhu, foe)
  expect(getHp(meng, zhu, foe)).toEqual([4, 4, 3])
  expect([meng.getStat('damage'), user.getStat('damage'), listCards(zhu)]).toEqual([1, undefined, 'nanman'])
  play(() => user.useCard({ name: 'nanman' }, [ui.create.card().init(['club', 7, 'sha'])], [foe]))
  expect(listCards(zhu)).toBe('nanman')
})

test('乱击 can use each suit only once a turn', () => {
  const [yuan, foe, hurt] = sit(['re_yuanshao'], ['xuzhu', 'shan'], ['xuzhu', 'shan'])
  deal(yuan, ['heart', 1, 'shan'], ['heart', 2, 'shan'], ['heart', 3, 'shan'], ['club', 3, 'shan'], ['diamond', 3, 'shan'])
  hurt.hp = 3
  fillPile(9)
  const [first, second, third, club, diamond] = yuan.getCards('h')
  choose(() => yuan.phaseUse(), '乱击', first, second, '确定')
  expect(getHandSizes(foe, hurt)).toEqual([0, 1])
  press('乱击')
  expect(findSelectable([third, club, diamond])).toEqual([club, diamond])
  press('取消')
  press('结束回合')
})

test.each([
  ['turns hands of four cards and one card into hands of three and two', 4, 1, 3],
  ['does not change the sizes of two equal hands', 2, 2, 0],
  ['has no effect if both hands are empty', 0, 0, 0],
])('缔盟 %s', (_name, first, second, price) => {
  const repeatShan = (count: number): string[] => Array<string>(count).fill('shan')
  const [lu, rich, poor] = sit(['re_lusu', 'sha', 'sha', 'sha'], ['xuzhu', ...repeatShan(first)], ['xuzhu', ...repeatShan(second)])
  useSkill('redimeng', lu, lu.getCards('h').slice(0, price), rich, poor)
  const all = first + second
  expect(getHandSizes(rich, poor)).toEqual([Math.ceil(all / 2), Math.floor(all / 2)])
  expect(ui.dialogs.length).toBe(0)
})

test('缔盟 costs as many cards as the difference between the two hands', () => {
  const [lu, rich, poor, other] = sit(['re_lusu', 'sha', 'sha', 'sha'], ['xuzhu', 'shan', 'shan'], ['xuzhu'], ['xuzhu', 'shan'])
  const [first, second, third] = lu.getCards('h')
  choose(() => lu.phaseUse(), '缔盟', first, second, rich)
  expect(findSelectable([third, poor, other])).toEqual([third, poor])
  press(poor)
  press('确定')
  press('结束回合')
  expect(getHandSizes(rich, poor, lu)).toEqual([1, 1, 1])
})

test('乱武: each seat attacks its neighbour or loses a hit point', () => {
  const [jia, first, second, third] = sit(['jiaxu'], ['xuzhu', 'sha'], ['xuzhu'], ['xuzhu', 'sha'])
  befriend(second)
  useSkill('luanwu', jia, [], first, second, third)
  expect(getHp(jia, first, second, third)).toEqual([1, 4, 3, 4])
})

test.each([
  ["cannot be saved by a friend's peach", [], ['tao'], false],
  ['can save itself with a peach', ['tao'], [], true],
  ['can save itself with 酒', ['jiu'], [], true],
])('完杀: a dying seat %s', (_name, own, theirs, saved) => {
  const [jia, dying, friend] = sit(['jiaxu'], ['xuzhu', ...own], ['xuzhu', ...theirs])
  fillPile(3)
  _status.currentPhase = jia
  dying.hp = 1
  play(() => dying.damage(jia))
  expect([dying.isAlive(), listCards(friend)]).toEqual([saved, theirs.join(' ')])
})

test('帷幕 prevents black tricks', () => {
  const [foe, jia] = sit(['xuzhu'], ['jiaxu', 'sha'])
  const canTarget = (
    [
      ['spade', 7, 'guohe'],
      ['spade', 7, 'lebu'],
      ['spade', 7, 'sha'],
      ['heart', 7, 'guohe'],
    ] as PileRow[]
  ).map((row) => foe.canUse(ui.create.card().init(row), jia))
  expect(canTarget).toEqual([false, false, true, true])
})

test('连环 draws a card if it has only one target', () => {
  const [pang, foe, other] = sit(['pangtong'], ['xuzhu'], ['xuzhu'])
  deal(pang, ['club', 1, 'sha'], ['club', 2, 'sha'], ['club', 3, 'sha'])
  fillPile(9)
  const [first, second, third] = pang.getCards('h')
  const countHandAfter = (act: () => void): number => {
    play(act)
    return pang.countCards('h')
  }
  expect(countHandAfter(() => pang.useCard({ name: 'tiesuo' }, [first], [foe], 'lianhuan3'))).toBe(3)
  expect(countHandAfter(() => pang.useCard({ name: 'tiesuo' }, [second], [foe, other], 'lianhuan3'))).toBe(2)
  expect(countHandAfter(() => pang.useSkill('lianhuan2', [third], []))).toBe(2)
  expect(get.position(third)).toBe('d')
})

test('涅槃 revives a dying seat, unchained and face up', () => {
  const [foe, pang] = sit(['xuzhu'], ['pangtong', 'sha'])
  equip(pang, 'lebu', 'zhuge')
  fillPile(9)
  pang.hp = 1
  play(() => {
    pang.link()
    pang.turnOver()
    pang.damage(foe, 3)
  })
  expect([pang.hp, listCards(pang, 'hej'), pang.isLinked(), pang.isTurnedOver()]).toEqual([3, 'shan shan shan', false, false])
})

test.each([
  ['can dodge by a judgement if no armour is equipped', [], 3],
  ['has no effect if armour is equipped', ['baiyin'], 2],
])('八阵 %s', (_name, worn, hp) => {
  const [foe, liang] = sit(['xuzhu'], ['sp_zhugeliang'])
  equip(liang, ...worn)
  stack(['heart', 5, 'shan'])
  useCard(foe, 'sha', liang)
  expect(liang.hp).toBe(hp)
})

test('蛊惑 uses the whole hand as one card', () => {
  const [yu, foe] = sit(['xuzhu', 'shan', 'shan'], ['xuzhu'])
  yu.addSkill('guhuo')
  choose(() => yu.phaseUse(), '蛊惑')
  expect(findSelectable(['tao', 'jiu'].map(findButton))).toEqual([findButton('jiu')])
  press(findButton('juedou'))
  press(foe)
  press('结束回合')
  expect([foe.hp, listCards(yu)]).toEqual([3, ''])
})
