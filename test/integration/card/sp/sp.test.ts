import { expect, test } from 'vitest'
import { countMissingHp, equip, getHandSizes, listCards, play, sit, stack, useCard } from '../../../page.ts'

test.each<[string, string[], string, number, string]>([
  ['cancels an attack and draws two cards', ['jinchan'], 'sha', 0, 'tao tao'],
  ['cancels a delayed trick and draws two cards', ['jinchan'], 'lebu', 0, 'tao tao'],
  ['cannot be used with other cards in hand', ['jinchan', 'tao'], 'sha', 1, 'jinchan tao'],
])('金蝉脱壳 %s', (_name, hand, card, hurt, left) => {
  const [user, target] = sit(['guanyu'], ['guanyu', ...hand])
  stack(['heart', 3, 'tao'], ['heart', 4, 'tao'])
  useCard(user, card, target)
  expect([countMissingHp(target), listCards(target), listCards(target, 'j')]).toEqual([[hurt], left, ''])
})

test('discarding 金蝉脱壳 draws a card, and discarding 毒 costs a hit point', () => {
  const [seat] = sit(['guanyu', 'jinchan', 'jinchan', 'du', 'sha'], ['guanyu'])
  const [poison] = seat.getCards('h', 'du')
  stack(['heart', 3, 'shan'], ['heart', 4, 'shan'])
  play(() => seat.discard(seat.getCards('h')))
  expect([listCards(seat), seat.hp]).toEqual(['shan shan', 3])

  poison.viewAs = 'lebu'
  seat.node.judges.append(poison)
  play(() => seat.discard(poison))
  expect(seat.hp).toBe(3)
})

test('the AI does not use 弃甲曳兵 on a seat that cannot discard its equipment', () => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  equip(target, 'bagua')
  const getQijiaEffect = (): number => get.effect(target, { name: 'qijia' }, user, user)
  expect(getQijiaEffect()).toBeGreaterThan(0)
  lib.skill.riveted = { mod: { cardDiscardable: () => false } }
  target.addSkill('riveted')
  expect(getQijiaEffect()).toBe(0)
})

test.each([
  ['七宝刀 ignores armour and deals extra damage to a healthy seat', 'qibaodao', 4, 2],
  ['七宝刀 deals normal damage to a wounded seat', 'qibaodao', 3, 2],
])('%s', (_name, weapon, hp, hurt) => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  target.hp = hp
  equip(user, weapon)
  equip(target, 'baiyin')
  useCard(user, 'sha', target)
  expect(countMissingHp(target)).toEqual([hurt])
})

test('浮雷 deals more damage with every hit and moves to the next seat', () => {
  const seats = sit(['guanyu'], ['guanyu'])
  equip(seats[0], 'fulei')
  stack(['spade', 2, 'sha'], ['spade', 3, 'sha'], ['heart', 3, 'sha'])
  play(() => {
    seats[0].phaseJudge()
    seats[1].phaseJudge()
    seats[0].phaseJudge()
  })
  expect([countMissingHp(...seats), listCards(seats[1], 'j')]).toEqual([[1, 2], 'fulei'])
})

test.each([
  ['a chained neighbour', [4, 1], 2],
  ['its holder', [1, 4], 1],
])('浮雷 moves to the next living seat after killing %s', (_name, hp, next) => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
  for (const i of [0, 1]) Object.assign(seats[i], { hp: hp[i], identity: 'fan' }).link()
  seats[3].identity = 'zhu'
  game.zhu = seats[3]
  equip(seats[0], 'fulei')
  stack(['spade', 2, 'sha'])
  play(() => seats[0].phaseJudge())
  expect(listCards(seats[next], 'j')).toBe('fulei')
})

test.each([
  ['烂银甲 turns a card into a dodge', ['sha'], [0, 'lanyinjia']],
  ['烂银甲 is discarded when an attack hits', [], [1, '']],
])('%s', (_name, hand, state) => {
  const [user, target] = sit(['guanyu'], ['guanyu', ...hand])
  equip(target, 'lanyinjia')
  useCard(user, 'sha', target)
  expect([...countMissingHp(target), listCards(target, 'e')]).toEqual(state)
})

test.each<[string, PileRow, boolean, number]>([
  ['attacks after its owner responds with a black card', ['spade', 3, 'shan'], false, 1],
  ['does not attack after its owner responds with a red card', ['heart', 3, 'shan'], false, 0],
  ['does not attack in the turn of its owner', ['spade', 3, 'shan'], true, 0],
])('银月枪 %s', (_name, dodge, ownTurn, hurt) => {
  const [user, target] = sit(['guanyu'], ['guanyu', 'sha'])
  target.directgain([ui.create.card().init(dodge)])
  equip(target, 'yinyueqiang')
  _status.currentPhase = ownTurn ? target : user
  useCard(user, 'sha', target)
  expect(countMissingHp(user, target)).toEqual([hurt, 0])
})

test('声东击西 gives a card to one seat, which gives two cards to another', () => {
  const [user, giver, taker] = sit(['guanyu', 'shan'], ['guanyu'], ['guanyu'])
  equip(giver, 'zhuge')
  useCard(user, 'shengdong', giver, taker)
  expect([listCards(user), listCards(giver, 'he'), listCards(taker)]).toEqual(['', '', 'shan zhuge'])
})

test('增兵减灶 draws three cards, and then discards one or two', () => {
  const [user] = sit(['guanyu'], ['guanyu'])
  stack(['heart', 3, 'tao'], ['heart', 4, 'tao'], ['heart', 5, 'tao'])
  useCard(user, 'zengbin', user)
  expect(listCards(user)).toBe('tao')
})

test('the holder of 草木皆兵 draws one card fewer, and each neighbour draws a card', () => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
  equip(seats[0], 'caomu')
  stack(...Array.from({ length: 5 }, (): PileRow => ['heart', 3, 'sha']))
  play(() => {
    seats[0].phaseJudge()
    seats[0].phaseDraw()
  })
  expect(getHandSizes(...seats)).toEqual([1, 1, 0, 1])
})
