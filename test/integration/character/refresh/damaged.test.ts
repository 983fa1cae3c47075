import { expect, test } from 'vitest'
import { befriend, deal, equip, fillPile, listCards, play, press, runUntilAsked, sit, stack, useCard } from '../../../page.ts'

test('遗计 gives cards to friends in their next draw phase', () => {
  const [foe, guo, first, second] = sit(['xuzhu'], ['re_guojia', 'tao', 'tao', 'tao', 'tao'], ['xuzhu'], ['xuzhu'])
  fillPile(20)
  play(() => guo.damage(foe, 2))
  const storedCounts = [first, second].map((seat) => seat.storage.reyiji2?.length)
  expect([guo.countCards('h'), storedCounts]).toEqual([4, [2, 2]])

  const kept: Card[] = second.storage.reyiji2.slice()
  play(() => first.phaseDraw())
  play(() => second.die())
  expect([first.countCards('h'), first.hasSkill('reyiji2')]).toEqual([4, false])
  expect(kept.map(get.position)).toEqual(['d', 'd'])
})

test.each([
  ['two red judgements cost the attacker two hit points', ['heart', 'spade', 'heart'], 3, 2, 1],
  ['two black judgements cost the attacker two cards', ['spade', 'spade', 'heart'], 2, 4, 0],
] as const)('刚烈: %s', (_name, suits, points, hp, left) => {
  const [foe, dun] = sit(['xuzhu', 'sha', 'sha'], ['re_xiahoudun'])
  dun.hp = dun.maxHp = 9
  stack(...suits.map((suit): PileRow => [suit, 2, 'shan']))
  play(() => dun.damage(foe, points))
  expect([foe.hp, foe.countCards('h')]).toEqual([hp, left])
})

test('清俭 gives cards away at most four times a turn', () => {
  const [dun, friend, foe] = sit(['re_xiahoudun', 'sha', 'sha', 'sha', 'sha', 'sha'], ['xuzhu', 'sha'], ['sunquan'])
  befriend(friend)
  foe.identity = 'fan'
  fillPile(20)
  dun.hp = 1
  play(() => dun.phaseDraw())
  expect(friend.countCards('h')).toBe(1)
  const friendHandSizes = Array.from({ length: 5 }, () => {
    play(() => dun.draw())
    return friend.countCards('h')
  })
  expect(friendHandSizes).toEqual([2, 3, 4, 5, 5])
})

test('declining 清俭 does not count towards its limit per turn', () => {
  const [dun] = sit(['re_xiahoudun'], ['xuzhu'])
  fillPile(9)
  for (let i = 0; i < 5; i++) {
    runUntilAsked(() => dun.draw())
    press('取消')
  }
  expect(dun.storage.counttrigger.qingjian).toBe(0)
})

test.each([
  ['gives the revealed card to a friend if the used card has the same type', 'shan', 1, 'shan'],
  ['discards the revealed card if the used card has a different type', 'guohe', 0, 'd'],
])('涯角 %s', (_name, top, held, end) => {
  const [foe, zhao, friend] = sit(['xuzhu'], ['re_zhaoyun', 'shan', 'tao', 'tao', 'tao', 'tao', 'tao'], ['xuzhu'])
  stack(['spade', 2, top])
  const card = ui.cardPile.firstChild as unknown as Card
  useCard(foe, 'sha', zhao)
  expect([zhao.hp, friend.countCards('h')]).toEqual([4, held])
  expect(held ? listCards(friend) : get.position(card)).toBe(end)
  expect(ui.arena.classList.contains('thrownhighlight')).toBe(false)
})

test("替身 restores the hit points from the end of its owner's last turn", () => {
  const [fei] = sit(['re_zhangfei'], ['xuzhu'])
  fillPile(20)
  fei.hp = 3
  play(() => fei.phase())
  fei.lose(fei.getCards('h'))
  fei.hp = 1
  play(() => fei.phase())
  expect([fei.hp, fei.storage.retishen, fei.hasSkill('retishen2')]).toEqual([3, true, false])
})

test('利驭: the damaged seat can give a card to make the attacker duel another seat', () => {
  const [lv, hurt, other] = sit(['re_lvbu', 'sha'], ['xuzhu', 'tao'], ['sunquan'])
  other.identity = 'zhong'
  useCard(lv, 'sha', hurt)
  expect([listCards(lv), hurt.countCards('h'), other.hp]).toEqual(['sha tao', 0, 3])
})

test.each([
  ['a horse is gained after a black attack', 'chitu', 'spade', 'chitu'],
  ['a weapon is discarded after a black attack', 'zhuge', 'spade', ''],
  ['a horse is not taken after a red attack', 'chitu', 'heart', ''],
])('趫猛: %s', (_name, worn, suit, gained) => {
  const [gongsun, foe] = sit(['re_gongsunzan'], ['xuzhu'])
  equip(foe, worn)
  useCard(gongsun, [suit, 5, 'sha'], foe)
  expect([listCards(gongsun), listCards(foe, 'e')]).toEqual([gained, suit === 'heart' ? worn : ''])
})

test('反馈 takes one card for each point of damage', () => {
  const [foe, sima] = sit(['xuzhu', 'sha', 'sha', 'sha'], ['re_simayi'])
  play(() => sima.damage(foe, 2))
  expect([sima.countCards('h'), foe.countCards('h')]).toEqual([2, 1])
})

test('鬼才 can use equipped cards', () => {
  const [ma, sima] = sit(['machao'], ['re_simayi'])
  sima.directequip([ui.create.card().init(['spade', 5, 'zhuge'])])
  deal(sima)
  stack(['heart', 5, 'shan'])
  useCard(ma, 'sha', sima)
  expect(listCards(sima, 'e')).toBe('')
})
