import { expect, test } from 'vitest'
import { play, press, proceed, runUntilAsked } from '../../../page.ts'
import { createBoard } from './table.ts'

const listLostHitPoints = (units: Player[]): number[] => units.map(({ hp, maxHp }) => maxHp - hp)

test('guanchuan hits only the units in the line of fire', () => {
  const units = createBoard(['E......', '.a.....', '...BD..', '.....C.'], ['chess_taishici'])
  units[0].removeSkill('pojun')
  play(() => units[0].useCard({ name: 'sha' }, units[1]))
  expect(listLostHitPoints(units)).toEqual([0, 1, 1, 0, 0])
})

test('sanjiansheji turns two attack cards into one that hits all enemies within five cells', () => {
  const units = createBoard(['a..B.CD'], ['chess_huangzhong', 'sha', 'sha'])
  const [archer, ...foes] = units
  archer.removeSkill('liegong')
  runUntilAsked(() => archer.phaseUse())
  for (const item of ['散箭', ...archer.getCards('h'), ...foes, '确定']) press(item)
  proceed()
  expect([listLostHitPoints(units), archer.countUsed('sha'), ui.discardPile.childElementCount]).toEqual([[0, 1, 1, 0], 1, 2])
})

test('the AI uses sanjiansheji on enemies that other attacks cannot reach', () => {
  const units = createBoard(['a..B.C'], ['chess_huangzhong', 'sha', 'sha'])
  units[0].removeSkill('liegong')
  play(() => units[0].phaseUse())
  expect(listLostHitPoints(units)).toEqual([0, 1, 1])
})

test('cangming confuses enemies until its owner can act again', () => {
  const [whale, foe] = createBoard(['a#B'], ['chess_beimingjukun'])
  play(() => whale.useSkill('cangming', [foe]))
  for (const mad of [true, false]) {
    play(() => whale.phase())
    expect(foe.isMad()).toBe(mad)
  }
})

test('cangming ends when its owner dies and another boss fights on', () => {
  const [friend, whale] = createBoard(['a#BC'], [], ['chess_beimingjukun'], ['chess_jinchidiao'])
  play(() => whale.useSkill('cangming', [friend]))
  play(() => whale.die())
  expect([friend.isMad(), _status.over]).toEqual([false, false])
})

test('boss_wushang takes a card from each unit within five cells', () => {
  const units = createBoard(['aB#..#C'], ['chess_wuzhaojinlong'], ['', 'shan', 'du'], ['', 'shan'])
  play(() => void Object.assign(units[0].phase(), { content: () => _status.event.finish() }))
  expect(units.map((unit) => unit.countCards('h'))).toEqual([1, 1, 1])
})
