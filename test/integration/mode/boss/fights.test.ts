import { expect, test } from 'vitest'
import '../../../page.ts'
import { clock } from '../../../harness.ts'
import { end, startFight, countHands, runEvent, kill, listHitPoints, passTurns, describeSeating, turns } from './table.ts'

const isInPile = (name: string): boolean => !!get.cardPile2(name)

test("the boss takes a turn after each challenger's turn", () => {
  const [, second] = startFight('boss_caiwenji')
  passTurns(6)
  expect(turns.join()).toBe('boss_caiwenji 1,guanyu 1,boss_caiwenji 1,zhangfei 1,boss_caiwenji 1,zhaoyun 1,boss_caiwenji 2')
  kill(second)
  passTurns(3)
  expect(turns.slice(7).join()).toBe('guanyu 2,boss_caiwenji 2,zhaoyun 2')
})

test('a dead challenger returns with full hit points and two cards', () => {
  const [first] = startFight('boss_zhangjiao')
  runEvent(() => first.loseHp(6))
  passTurns(15)
  expect(first.isDead()).toBe(true)
  passTurns(1)
  expect([first.isAlive(), first.hp, first.countCards('h')]).toEqual([true, 4, 2])
})

test.each([
  ['a challenger', false, '1 shen_guanyu 6,2 zhangfei 4,3 zhaoyun 4,5 zhuyin 4,6 hundun 20,7 zhuyin 4'],
  ['the beast', true, '0 hundun 20,1 zhuyin 4,3 shen_guanyu 6,4 zhangfei 4,5 zhaoyun 4,7 zhuyin 4'],
])('when the local player is %s, a beast fight sets up the seats, equipment and pile', (_role, asBoss, seats) => {
  const [god] = startFight('boss_hundun', { asBoss, links: ['shen_guanyu', 'zhangfei', 'zhaoyun'] })
  expect([describeSeating().join(), turns, game.boss.countCards('h'), god.getEquip(1)!.name]).toEqual([
    seats,
    ['shen_guanyu 1'],
    8,
    'guilongzhanyuedao',
  ])
  expect(['lebu', 'qinglong', 'wuzhong', 'sadouchengbing'].map(isInPile)).toEqual([false, false, false, true])
})

test.each([
  ['boss_baimangshilian', 'a challenger', false, '4 mingxingzhu 3,5 jinshenrushou 4,6 shaohao 6,7 mingxingzhu 3'],
  ['boss_baimangshilian', 'the boss', true, '0 shaohao 6,1 mingxingzhu 3,6 mingxingzhu 3,7 jinshenrushou 4'],
  ['boss_xuanlinshilian', 'a challenger', false, '5 shuishengonggong 4,6 zhuanxu 6,7 shuishenxuanming 4'],
])('the trial "%s" has three stages if the local player is %s', (trial, _role, asBoss, lastSide) => {
  const challengers = startFight(trial, { asBoss })
  kill(challengers[0])
  kill(challengers[1])
  kill(game.boss)
  // In 冬之试炼, the boss's first turn costs each challenger a card.
  const hand = trial === 'boss_xuanlinshilian' ? 1 : 2
  expect([countHands(challengers), listHitPoints(challengers), turns.at(-1)]).toEqual([
    [hand, hand, hand],
    [4, 4, 4],
    game.boss.name + ' 1',
  ])
  const doomed = trial === 'boss_xuanlinshilian' ? game.boss.next : game.boss
  const left = doomed.previous.side ? doomed.previous.getCards('h') : []
  kill(doomed)
  expect(
    describeSeating()
      .filter((seat) => !/guanyu|zhangfei|zhaoyun/.test(seat))
      .join(),
  ).toBe(lastSide)
  expect([left.map((card) => get.position(card)).join(''), game.me === game.boss, end.won]).toEqual(['dddd', asBoss, undefined])
  kill(game.boss)
  expect(end.won).toBe(!asBoss)
})

test('the challengers lose if they die together with the first demon', () => {
  const challengers = startFight('boss_zhuoguiquxie')
  game.boss.addSkill('boss_minbao')
  for (const seat of challengers) seat.hp = 1
  kill(game.boss)
  expect(end.won).toBe(false)
})

test('killing the fourth demon wins the fight', () => {
  startFight('boss_zhuoguiquxie')
  for (let stage = 1; stage < 4; stage++) kill(game.boss)
  expect([end.won, ['boss_luocha', 'boss_yecha'].includes(game.boss.name)]).toEqual([undefined, true])
  kill(game.boss)
  expect(end.won).toBe(true)
})

test('a lethal hit puts Lü Bu into his second form, and he takes a turn at once', () => {
  const [first] = startFight('boss_lvbu1')
  passTurns(1)
  runEvent(() => game.boss.equip(game.createCard('bagua')))
  runEvent(() => game.boss.damage(9, first))
  passTurns(2)
  expect([game.boss.hp, game.boss.countCards('e')]).toEqual([4, 0])
  expect(turns.slice(2).join()).toMatch(/^boss_lvbu[23] 2,guanyu 2,zhangfei 2$/)
})

test('the first reshuffle puts Lü Bu into his second form, and the second reshuffle ends the fight', () => {
  const [first] = startFight('boss_lvbu1')
  const shuffle = (): void => {
    ui.discardPile.append(...ui.cardPile.children)
    runEvent(() => first.draw())
  }
  shuffle()
  expect([game.boss.name === 'boss_lvbu1', game.boss.maxHp]).toEqual([false, 8])
  passTurns(1)
  shuffle()
  expect(end.won).toBeUndefined()
  passTurns(1)
  expect(end.won).toBe(false)
})

test('the Nian beast changes its form every turn, but keeps its hit points', () => {
  startFight('boss_nianshou_heti')
  game.boss.hp = 7
  passTurns(32)
  const forms = turns.filter((turn) => turn.startsWith('boss')).map((turn) => turn.split(' ')[0])
  expect([forms[0], new Set(forms.slice(1, 5)).size, new Set(forms.slice(5)).size, game.boss.hp]).toEqual(['boss_nianshou_heti', 4, 4, 7])
})

test('a boss from an extension can have a time limit', () => {
  lib.character.boss_nianshou = ['male', 'shen', Infinity, ['boss_qixiang', 'boss_damagecount'], ['boss']]
  const [first, second] = startFight('boss_nianshou')
  runEvent(() => [game.boss.damage(2, first), second.damage(first)])
  expect([ui.damageCount!.textContent, end.won]).toEqual(['伤害: 2', undefined])
  clock.pass(302_000)
  expect([game.boss.node.action.textContent, end.won]).toEqual(['0:00', true])
})
