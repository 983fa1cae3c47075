import { expect, test } from 'vitest'
import { countMissingHp, deal, equip, getHandSizes, listCards, play, press, runUntilAsked, sit, stack, useCard } from '../../../page.ts'

const listHandNames = (...seats: Player[]): string[] => seats.map((seat) => listCards(seat))

test.each([
  ['a target that gives its 杀 to the user also attacks the user', ['sha', 'tao'], [1, 'sha', 'tao']],
  ['the AI gives up one card instead of three 杀', ['sha', 'sha', 'sha'], [0, '', 'sha sha']],
  ['a target without 杀 loses a card', ['tao', 'tao'], [0, '', 'tao']],
])('草船借箭: %s', (_name, hand, state) => {
  const [user, target] = sit(['guanyu'], ['guanyu', ...hand])
  useCard(user, 'caochuanjiejian', target)
  expect([...countMissingHp(user), ...listHandNames(user, target)]).toEqual(state)
})

test.each<[string, number, string[]]>([
  ['the winner of the comparison takes a card from the loser', 9, ['tao', 'shan', '']],
  ['a loser without cards gives nothing', 2, ['tao', '', 'shan']],
  ['the user loses a card on a tie', 5, ['', '', 'shan']],
])('隔岸观火: %s', (_name, number, left) => {
  const [user, first, second] = sit(['guanyu', 'tao'], ['guanyu'], ['guanyu'])
  deal(first, ['club', number, 'sha'])
  deal(second, ['club', 5, 'sha'], ['club', 5, 'shan'])
  useCard(user, 'geanguanhuo', first, second)
  expect(listHandNames(user, first, second)).toEqual(left)
})

test.each<[string, [hp: number, hand: string[]], [recovered: number, drawn: number]]>([
  ['a healed seat draws one card instead of two', [1, []], [1, 1]],
  ['the seat with the fewest cards draws two', [4, []], [0, 2]],
  ['the seat with the fewest hit points is healed', [1, ['sha', 'sha']], [1, 0]],
])('望梅止渴: %s', (_name, [hp, hand], gain) => {
  const [user, target] = sit(['guanyu', 'sha'], ['guanyu', ...hand])
  stack(['club', 2, 'tao'], ['club', 2, 'tao'])
  target.hp = hp
  useCard(user, 'wangmeizhike', target)
  expect([target.hp - hp, target.countCards('h', 'tao')]).toEqual(gain)
})

test.each([
  ['the winner of the comparison gains both cards', 9, 'sha shan'],
  ['nobody gains the cards on a tie', 5, ''],
])('釜底抽薪: %s', (_name, number, won) => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  deal(user, ['club', number, 'sha'])
  deal(target, ['club', 5, 'shan'])
  useCard(user, 'fudichouxin', target)
  expect(listHandNames(user, target)).toEqual([won, ''])
})

test('偷梁换柱 swaps a card, and draws one if the colours match', () => {
  const [user, target] = sit(['guanyu', 'sha'], ['guanyu', 'tao'])
  stack(['club', 3, 'shan'])
  useCard(user, 'toulianghuanzhu', target)
  expect(listHandNames(user, target)).toEqual(['shan tao', 'sha'])
})

test('水攻 discards a piece of equipment of each target', () => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  equip(user, 'zhuge')
  equip(target, 'zhuge', 'chitu')
  useCard(user, 'shuiyanqijun', user, target)
  expect([user, target].map((seat) => seat.countCards('e'))).toEqual([0, 1])
})

test.each<[string, string, PileRow, number[], string]>([
  ['火山 damages its holder and both neighbours', 'huoshan', ['heart', 5, 'tao'], [2, 1, 0, 0, 1], ''],
  ['火山 moves to the next seat', 'huoshan', ['heart', 10, 'tao'], [0, 0, 0, 0, 0], 'huoshan'],
  ['洪水 takes a hit point from seats without cards', 'hongshui', ['club', 7, 'tao'], [1, 1, 1, 1, 1], ''],
])('%s', (_name, trick, judged, hurt, next) => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
  equip(seats[0], trick)
  stack(judged)
  play(() => seats[0].phaseJudge())
  expect([countMissingHp(...seats), listCards(seats[1], 'j')]).toEqual([hurt, next])
})

test('洪水 discards fewer cards from distant seats', () => {
  const hand = ['sha', 'sha', 'sha', 'sha']
  const seats = sit(['guanyu', ...hand], ['guanyu', ...hand], ['guanyu', ...hand], ['guanyu', ...hand])
  equip(seats[0], 'hongshui')
  stack(['club', 7, 'tao'])
  play(() => seats[0].phaseJudge())
  expect(getHandSizes(...seats)).toEqual([1, 2, 3, 2])
})

test('锁链甲 chains its wearer and prevents fire damage', () => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  play(() => target.equip(ui.create.card().init(['club', 13, 'suolianjia'])))
  expect(target.isLinked()).toBe(true)
  useCard(user, ['heart', 4, 'sha', 'fire'], target)
  useCard(user, 'sha', target)
  expect(countMissingHp(target)).toEqual([1])
  play(() => target.discard(target.getCards('e')))
  expect(target.isLinked()).toBe(false)
})

test('调兵遣将 reveals cards, offers to swap them, and returns the rest', () => {
  const [user, target, idle] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  _status.currentPhase = user
  deal(user, ['club', 3, 'tao'])
  deal(target, ['club', 4, 'sha'])
  // One card to draw, two to reveal, and one that stays in the pile.
  stack(['club', 5, 'tao'], ['club', 6, 'tao'], ['club', 7, 'du'], ['club', 8, 'shan'])
  useCard(user, 'diaobingqianjiang', user, target)
  expect(listHandNames(user, target, idle)).toEqual(['tao tao', 'tao', ''])
  expect([ui.dialogs.length, ui.special.childElementCount]).toEqual([0, 0])
  const piles = [ui.cardPile, ui.discardPile].flatMap((pile) => [...(pile.children as unknown as Card[])].map(({ name }) => name))
  expect(piles.sort()).toEqual(['diaobingqianjiang', 'du', 'sha', 'shan'])
})

test.each<[string, number[], number]>([
  ['draws three cards if its user wins most comparisons', [2, 3, 9], 3],
  ['counts a tied comparison as a loss', [2, 5], 0],
  ['draws three cards if nobody can respond', [], 3],
])('舌战群儒 %s', (_name, numbers, drawn) => {
  const [user, ...others] = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
  deal(user, ['club', 5, 'sha'])
  numbers.forEach((number, i) => deal(others[i], ['club', number, 'du']))
  stack(['club', 3, 'shan'], ['club', 3, 'shan'], ['club', 3, 'shan'])
  useCard(user, 'shezhanqunru', user)
  expect(user.countCards('h', 'shan')).toBe(drawn)
})

test.each<[string, string[], string[], number[]]>([
  ['the attacker takes damage if they do not attack again', [], [], [1, 0]],
  ['the attacker takes damage if their second attack is dodged', ['sha'], ['shan'], [1, 0]],
  ['the attacker takes no damage if their second attack hits', ['sha'], [], [0, 1]],
])('诱敌深入: %s', (_name, attacks, dodges, hurt) => {
  const [user, target] = sit(['guanyu', ...attacks], ['guanyu', 'youdishenru', ...dodges])
  useCard(user, 'sha', target)
  expect([countMissingHp(user, target), user.hasSkill('youdishenru')]).toEqual([hurt, false])
})

test('趁火打劫 can be used on a damaged seat that has cards', () => {
  const [me, target, bystander] = sit(['guanyu', 'chenhuodajie'], ['guanyu', 'chenhuodajie'], ['guanyu'])
  runUntilAsked(() => bystander.damage('nosource'))
  expect(_status.imchoosing).toBeFalsy()
  runUntilAsked(() => target.damage('nosource'))
  expect(ui.dialog!.textContent).toBe('是否对关羽使用【趁火打劫】？')
  press(me.getCards('h')[0])
  expect(listHandNames(me, target)).toEqual(['chenhuodajie', ''])
})
