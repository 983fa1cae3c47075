import { expect, test } from 'vitest'
import { befriend, deal, equip, fillPile, getHandSizes, listCards, play, sit, stack, takeTurn, useCard } from '../../../page.ts'
import { getResult } from '../../engine/choices/answers.ts'

test.each([
  ['heals twice for two hearts', ['heart', 'heart'], 4, 0],
  ['heals once for one heart, and gains the other card', ['heart', 'spade'], 3, 1],
  ['gains both cards if there is no heart', ['club', 'spade'], 2, 2],
])('再起 %s', (_name, suits, hp, held) => {
  const [meng] = sit(['menghuo', 'sha', 'sha'], ['xuzhu'])
  meng.hp = 2
  stack(...suits.map((suit): PileRow => [suit, 2, 'shan']))
  play(() => meng.phaseDraw())
  expect([meng.hp, meng.countCards('h', 'shan')]).toEqual([hp, held])
})

test('双雄: after a red judgement card, black cards can be used as duels', () => {
  const [yan, xu] = sit(['yanwen', 'sha', 'sha', 'sha', 'sha'], ['xuhuang'])
  stack(['heart', 5, 'tao'], ['club', 1, 'shan'])
  play(() => yan.phaseDraw())
  expect([listCards(yan), listCards(xu)]).toEqual(['sha sha sha sha tao', 'shan'])
  const canBecomeDuel = lib.skill.shuangxiong2.filterCard as (card: Card, player: Player) => boolean
  expect(yan.getCards('h', (card) => canBecomeDuel(card, yan)).length).toBe(4)
})

test('好施 gives half of a large hand to the seat with the fewest cards', () => {
  const [lu, foe, poor] = sit(['re_lusu', 'sha', 'sha', 'sha'], ['xuzhu', 'sha'], ['xuzhu'])
  befriend(poor)
  fillPile(9)
  play(() => lu.phaseDraw())
  expect(getHandSizes(lu, foe, poor)).toEqual([4, 1, 3])
})

test('据守 equips the drawn equipment', () => {
  const [ren] = sit(['caoren'], ['xuzhu'])
  stack(['club', 2, 'zhuge'], ['club', 2, 'tao'], ['club', 2, 'tao'], ['club', 2, 'tao'])
  takeTurn(ren)
  expect([listCards(ren, 'e'), listCards(ren), ren.isTurnedOver()]).toEqual(['zhuge', 'tao tao tao', true])
})

test('解围 discards a card to move a delayed trick to another seat', () => {
  const [ren, friend, foe] = sit(['caoren', 'tao', 'tao', 'tao'], ['xuzhu'], ['xuzhu'])
  befriend(friend)
  equip(friend, 'lebu')
  equip(ren, 'zhuge')
  ren.classList.add('turnedover')
  play(() => ren.turnOver())
  expect([listCards(friend, 'j'), listCards(foe, 'j'), ren.countCards('he')]).toEqual(['', 'lebu', 3])
})

test.each([
  ['a friend draws two cards and discards one', 'zhong', 1, 2],
  ['a foe draws one card and discards two', 'fan', 3, 2],
])('英魂: %s', (_name, role, held, left) => {
  const [jian, other] = sit(['sunjian'], ['xuzhu', ...Array<string>(held).fill('sha')])
  other.identity = role
  jian.hp = 2
  fillPile(9)
  takeTurn(jian)
  expect(getHandSizes(other)).toEqual([left])
})

test.each([
  ['costs nothing if nobody has fewer hit points', 4, [4, 8]],
  ['costs a hit point if another seat has fewer hit points', 7, [6, 8]],
  ['lowers the maximum hit points if two hit points are missing', 6, [6, 7]],
])('崩坏 %s', (_name, hp, after) => {
  const [dong] = sit(['dongzhuo'], ['xuzhu'])
  dong.hp = hp
  takeTurn(dong)
  expect([dong.hp, dong.maxHp]).toEqual(after)
})

test.each([
  ['deals one damage if the judgement card is a club', 'club', 7, 3],
  ['deals two damage if the judgement card is a spade', 'spade', 6, 2],
  ['has no effect if the judgement card is a heart', 'heart', 8, 2],
])('雷击 %s', (_name, suit, hp, own) => {
  const [foe, zhang] = sit(['dongzhuo'], ['sp_zhangjiao', 'shan'])
  zhang.hp = 2
  stack([suit, 2, 'sha'])
  useCard(foe, 'sha', zhang)
  expect([foe.hp, zhang.hp]).toEqual([hp, own])
})

test('鬼道 swaps the judgement card for a black one', () => {
  const [zhang, foe] = sit(['sp_zhangjiao'], ['xuzhu'])
  deal(zhang, ['spade', 5, 'sha'], ['club', 5, 'tao'])
  stack(['heart', 3, 'tao'])
  const { suit } = getResult(() => foe.judge((card) => (get.suit(card) === 'spade' ? -4 : 0)))
  expect([suit, listCards(zhang)]).toEqual(['spade', 'tao tao'])
})

test("黄天: a seat of the lord's kingdom can give him one dodge per turn", () => {
  const [zhang, friend, other] = sit(['sp_zhangjiao'], ['dongzhuo', 'shan', 'shan'], ['xuzhu', 'shan'])
  befriend(friend, other)
  for (const seat of [friend, other]) play(() => seat.phaseUse())
  expect(getHandSizes(zhang, friend, other)).toEqual([1, 1, 1])
})

test('颂威: the lord gains the black judgement cards of friends', () => {
  const [cao, friend] = sit(['caopi'], ['xuzhu'])
  befriend(friend)
  stack(['club', 2, 'sha'], ['club', 2, 'tao'], ['heart', 2, 'sha'], ['club', 3, 'sha'])
  for (const seat of [friend, friend, cao]) play(() => seat.judge())
  expect(listCards(cao)).toBe('tao')
})

test('暴虐: damage dealt by friends can heal the lord', () => {
  const [dong, friend, foe] = sit(['dongzhuo'], ['yanwen'], ['xuzhu'])
  befriend(friend)
  dong.hp = 5
  stack(['spade', 2, 'sha'], ['club', 2, 'sha'])
  for (const hp of [6, 6]) {
    play(() => foe.damage(friend))
    expect(dong.hp).toBe(hp)
  }
})

test('血裔 raises the hand limit only for the lord', () => {
  const [yuan, other] = sit(['re_yuanshao'], ['re_yuanshao'], ['yanwen'], ['xuzhu'])
  expect([yuan.getHandcardLimit(), other.getHandcardLimit()]).toEqual([8, 4])
})
