import { expect, test } from 'vitest'
import { countMissingHp, getHandSizes, listCards, play, sit, stack, useCard } from '../../../page.ts'

test('a portal returns to the hand at most twice in a play phase', () => {
  const [user] = sit(['machao', 'chuansongmen'], ['zhangfei'])
  const [portal] = user.getCards('h')
  stack(['club', 2, 'dilu'], ['club', 3, 'chitu'], ['club', 4, 'bagua'], ['club', 5, 'zhuge'])
  _status.currentPhase = user
  play(() => user.phaseUse())
  expect([listCards(user, 'he'), get.position(portal)]).toEqual(['bagua chitu dilu', 'd'])
})

test('outside the play phase, a card drawn with a portal cannot be used immediately', () => {
  const [user] = sit(['machao'], ['zhangfei'])
  stack(['club', 2, 'dilu'])
  useCard(user, 'chuansongmen', user)
  expect(listCards(user)).toBe('dilu')
})

test('元素毁灭 deals less damage to seats that discard cards', () => {
  const seats = sit(['machao'], ['zhangfei', 'sha'], ['guanyu', 'sha', 'sha'])
  useCard(seats[0], 'yuansuhuimie', ...seats)
  expect(countMissingHp(...seats)).toEqual([2, 1, 0])
})

test('视界术: the target equips two random cards for different slots, and then discards a card', () => {
  const [user] = sit(['machao', 'shan'], ['zhangfei'])
  stack(['club', 2, 'zhuge'], ['club', 3, 'qinglong'], ['club', 4, 'bagua'])
  useCard(user, 'shijieshu', user)
  expect([user.countCards('he'), ui.cardPile.childElementCount, get.cardPile2('qinglong')?.name]).toEqual([2, 1, 'qinglong'])
})

test('神恩术 replaces the whole hand with basic cards', () => {
  const [luxun] = sit(['luxun', 'wuxie', 'bagua'], ['zhangfei'])
  useCard(luxun, 'shenenshu', luxun)
  expect(luxun.getCards('h').map((card) => get.type(card))).toEqual(['basic', 'basic', 'basic'])
})

test('弹射之刃 discards cards of enemies and friends alternately', () => {
  const seats = sit(['machao', 'sha'], ['zhangfei', 'sha', 'sha', 'sha'], ['guanyu', 'sha', 'sha', 'sha'], ['liubei'])
  seats[2].identity = 'zhong'
  seats[3].identity = 'zhong'
  useCard(seats[0], 'tanshezhiren', seats[0])
  expect(getHandSizes(...seats)).toEqual([1, 1, 2, 0])
})

test('石化武器 gives its user a 杀 and a longer attack range', () => {
  const [user] = sit(['machao'], ['zhangfei'])
  stack(['club', 2, 'shan'], ['club', 3, 'sha'])
  useCard(user, 'shihuawuqi', user)
  expect([listCards(user), user.getAttackRange()]).toEqual(['sha', 3])
})

test('死亡缠绕 draws a card if it discards the last card of a hand', () => {
  const [user, foe] = sit(['machao'], ['zhangfei', 'tao'])
  stack(['club', 2, 'shan'])
  useCard(user, 'siwangchanrao', foe)
  expect([listCards(user), listCards(foe)]).toEqual(['shan', ''])
})
