import { expect, test, vi } from 'vitest'
import { getBoardSize } from '../../../../src/mode/chess/opening.ts'
import { play, press, proceed, runUntilAsked } from '../../../page.ts'
import { drawBoard, createBoard } from './table.ts'

const setRules = (mode: string, rules: object = {}): void => {
  _status.mode = mode
  lib.treasurelist = []
  lib.config.mode_config.chess = { ...lib.config.mode_config.chess, single_control: true, ...rules }
}

test('the board is larger for more units', () => {
  expect([2, 6, 8, 13, 16].map((units) => getBoardSize(units).join('x'))).toEqual(['7x4', '8x5', '9x6', '11x7', '12x8'])
})

/** Returns the order of the first turns, as indices of `units`. Nothing happens in the turns. */
const listTurns = (units: Player[], count: number, begin: () => void): number[] => {
  const order: number[] = []
  lib.element.content.phase = [({ player }) => void (order.push(units.indexOf(player)) === count && (_status.over = true))]
  play(begin)
  return order
}

test('with the order "指定", the sides alternate even if one has more units', () => {
  const units = createBoard(['a........BCD'])
  setRules('combat')
  const order = listTurns(units, 6, () => game.phaseLoopOrdered(units[0]))
  expect([order.filter((_, i) => i % 2 === 0), order.filter((_, i) => i % 2).toSorted((a, b) => a - b)]).toEqual([
    [0, 0, 0],
    [1, 2, 3],
  ])
  expect(units.reduce((sum, unit) => sum + unit.countCards('h'), 0)).toBe(4)
})

test("in three against three, a leader's two companions have consecutive turns", () => {
  const units = createBoard(['abcDEF'])
  setRules('three')
  Object.assign(game, { friendZhu: units[0], enemyZhu: units[3] })
  const order = listTurns(units, 6, () => game.phaseLoopThree(units[0]))
  expect(order.map((i) => 'abbDEE'[i]).join('')).toMatch(/^a(DbbEE|EEbbD)$/)
})

test.each([
  ['a unit draws the configured number of cards for killing an enemy', 'combat', { reward: 2 }, 2, 3],
  ['by default, a unit draws nothing for killing a friend', 'combat', {}, 1, 1],
  ['a unit discards its hand for killing a friend if the penalty is "弃牌"', 'combat', { punish: '弃牌' }, 1, 0],
  ['in three against three, a unit draws two cards for killing a friend', 'three', {}, 1, 3],
  ['in the campaign, a unit draws one card for killing an enemy', 'leader', { reward: 4 }, 2, 2],
])('%s', (_, mode, rules, victim, cards) => {
  const units = createBoard(['abCD'], ['', 'shan'])
  setRules(mode, rules)
  play(() => units[victim].die({ source: units[0] }))
  expect([units[0].countCards('h'), lib.posmap[victim], _status.over]).toEqual([cards, undefined, false])
})

test('the deputy replaces a dead leader, and a side loses when both are dead', () => {
  const [leader, deputy] = createBoard(['abcD'])
  setRules('combat')
  Object.assign(game, { friendZhu: leader, friendViceZhu: deputy, over: vi.fn() })
  play(() => leader.die())
  expect([deputy.node.identity.textContent, game.me.isAlive()]).toEqual(['将', true])
  play(() => deputy.die())
  expect(game.over).toHaveBeenCalledExactlyOnceWith(false)
})

test('a player whose last unit has died can continue with a substitute', () => {
  const [unit] = createBoard(['a..B'])
  setRules('combat', { seat_order: '指定' })
  _status.replacelist = ['guanyu', 'zhangfei']
  runUntilAsked(() => unit.die())
  press(ui.dialog!.buttons.find(({ link }) => link === 'zhangfei')!)
  proceed()
  expect([game.me.name, game.me.countCards('h'), _status.replacelist, _status.over]).toEqual(['zhangfei', 4, ['guanyu'], false])
})

test('"应战" lets the local player fight as the selected bosses', () => {
  createBoard(['a'])
  setRules('combat')
  Object.assign(lib.character, lib.characterPack.mode_chess)
  runUntilAsked(() => game.chooseCharacter())
  for (const boss of [...ui.dialog!.querySelectorAll<HTMLElement>('.bosses > *')].slice(0, 2)) boss.click()
  expect([ui.dialog!.buttons.length, ui.dialog!.content.children[1].textContent]).toEqual([17, '0/6'])
  press('应战')
  proceed()
  expect([_status.mylist, _status.enemylist.length]).toEqual([['chess_jinchidiao', 'chess_beimingjukun'], 6])
})

test('changing a rule while choosing units keeps the picks that are still valid', () => {
  createBoard(['a'])
  setRules('combat', { battle_number: 3 })
  runUntilAsked(() => game.chooseCharacter())
  const picks = ui.dialog!.buttons.slice(1, 3).map(({ link }) => link)
  for (const id of picks) press(ui.dialog!.buttons.find(({ link }) => link === id)!)
  const toggleRule = (label: string): void => {
    const row = [...ui.dialog!.querySelectorAll('.rules > .config')].find(({ textContent }) => textContent!.startsWith(label))!
    row.querySelector<HTMLElement>('.toggle')!.click()
  }
  toggleRule('无尽模式')
  expect(ui.selected.buttons.map(({ link }) => link)).toEqual(picks)
  toggleRule('单人控制')
  expect([ui.selected.buttons.length, _status.event.name]).toEqual([0, 'chooseButton'])
})

test('a revived unit returns to the board next to its old cell if the old cell is occupied', () => {
  const units = createBoard(['aB..C'])
  const [me, fallen] = units
  setRules('combat')
  play(() => fallen.die())
  me.moveRight()
  vi.advanceTimersByTime(2000)
  fallen.revive(2)
  vi.advanceTimersByTime(2000)
  expect([drawBoard(units), fallen.parentNode === ui.chess, ui.phasequeue.length]).toEqual([['Ba..C'], true, 3])
})
