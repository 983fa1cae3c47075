import { expect, test } from 'vitest'
import { choose, fillPile, findButton, listCards, play, sit, stack, startTurn, takeTurn, useCard, useSkill } from '../../../page.ts'

test('in its draw phase, a seat gains both cards that 环计 has placed on it', () => {
  const [minister, friend] = sit(['ns_wangyun', 'tao', 'tao'], ['xuzhu'])
  fillPile(2)
  useSkill('liangji', minister, [], friend)
  useSkill('liangji', minister, [], friend)
  friend.removeSkill('luoyi')
  play(() => friend.phaseDraw())
  expect([friend.countCards('h', 'tao'), friend.hasSkill('wushuang'), friend.hasSkill('liangji_1')]).toEqual([2, true, false])
})

test('符火 damages a seat that plays 闪', () => {
  const [sorcerer, bearer] = sit(['ns_zhangbao', 'tao'], ['xuzhu', 'shan'])
  useSkill('nsfuhuo', sorcerer, sorcerer.getCards('h'), bearer)
  stack(['heart', 3, 'sha'])
  const before = bearer.hp
  play(() => bearer.respond(bearer.getCards('h')))
  takeTurn(sorcerer)
  expect([before - bearer.hp, listCards(sorcerer), bearer.hasSkill('nsfuhuo2')]).toEqual([2, 'tao', false])
})

test('the AI plays 闪 in spite of 符火 if it would die otherwise', () => {
  const [sorcerer, bearer] = sit(['ns_zhangbao', 'tao'], ['xuzhu', 'shan'])
  useSkill('nsfuhuo', sorcerer, sorcerer.getCards('h'), bearer)
  bearer.hp = 1
  stack(['club', 3, 'sha'])
  useCard(sorcerer, { name: 'sha' }, bearer)
  expect([bearer.hp, bearer.countCards('h')]).toEqual([1, 0])
})

test.each([
  ['刘馥', 'diy_liufu'],
  ['南华', 'ns_nanhua'],
])('cards set aside by %s are discarded when he dies', (_name, id) => {
  const [, seat] = sit(['xuzhu'], [id], ['xuzhu'], ['xuzhu'])
  fillPile(6)
  play(() => _status.event.trigger('gameStart'))
  if (id === 'diy_liufu') takeTurn(seat)
  const kept = Array.from(ui.special.children) as unknown as Card[]
  play(() => seat.die())
  expect(new Set(kept.map((card) => get.position(card)))).toEqual(new Set(['d']))
})

test('武烈 returns discarded cards to the draw pile in the chosen order', () => {
  const [lord, foe] = sit(['ns_sunjian'], ['xuzhu', 'tao', 'sha'])
  const [tao, sha] = ['tao', 'sha'].map((name) => foe.getCards('h', name)[0])
  for (const card of [tao, sha]) card.discard()
  choose(
    () => startTurn(lord),
    '确定',
    () => findButton(sha),
    () => findButton(tao),
    '确定',
  )
  expect([game.peekPile(2), lord.maxHp]).toEqual([[sha, tao], 3])
})
