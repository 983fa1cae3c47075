import { expect, test, vi } from 'vitest'
import '../../../page.ts'
import { createOpeningRecord, playRecords } from './records.ts'

const sha = ['spade', 7, 'sha']
const shan = ['heart', 2, 'shan']

/** Returns the new position of each seat, in the order of the old positions. */
const listPositions = (before: Player[]): string => before.map(({ dataset }) => dataset.position).join('')

test.each([
  ['two seats swap positions, and the local player stays at the bottom', { type: 'swapSeat', content: ['0', '3'] }, '03421'],
  [
    'a `swapPlayer` record moves the new seat of the local player to the bottom',
    { type: 'swapPlayer', player: '2', content: [sha] },
    '34012',
  ],
  [
    'a `swapControl` record gives the local player another seat, but moves no seats',
    { type: 'swapControl', player: '2', content: [sha] },
    '01234',
  ],
])('%s', (_name, record, expected) => {
  let before!: Player[]
  const rememberSeats = (): void => {
    before = game.players.slice()
  }
  playRecords([createOpeningRecord(5), { type: 'look' }, record], { look: rememberSeats })

  expect(listPositions(before)).toBe(expected)
  expect(before.every((seat) => game.playerMap[seat.dataset.position!] === seat)).toBe(true)
  if ('player' in record) expect([game.me, get.cardsInfo(game.me.getCards('h'))]).toEqual([before[2], [[...sha, undefined]]])
})

test('a replay distinguishes cards that differ only in their nature', () => {
  const thunder = [...sha, 'thunder']
  playRecords([
    createOpeningRecord(2),
    { type: 'gain12', player: '0', content: [[thunder, sha], []] },
    { type: 'lose', player: '0', content: [[sha], [], []] },
  ])

  expect(get.cardsInfo(game.me.getCards('h'))).toEqual([thunder])
})

test('a replay shows the equipment of a character whose extension was removed', () => {
  playRecords([
    { type: 'init', content: [{ name: 'removed', identity: 'zhu' }] },
    { type: 'equip', player: '0', content: ['club', 2, 'renwang'] },
  ])
  expect([game.me.countCards('e'), game.me.node.equips.classList.contains('hidden')]).toEqual([1, false])
})

test('a hand that was recorded in two rows is shown in one row if the layout has only one row', () => {
  playRecords([createOpeningRecord(2), { type: 'gain12', player: '0', content: [[sha], [shan]] }])
  expect(ui.handcards1.children).toHaveLength(2)
})

test('a replay finds recorded cards by suit, number and name', () => {
  playRecords([
    createOpeningRecord(2),
    { type: 'gain12', player: '0', content: [[sha, sha, shan], []] },
    { type: 'lose', player: '0', content: [[sha, ['club', 1, 'tao']], [], []] },
    { type: 'equip', player: '1', content: ['club', 2, 'renwang'] },
    { type: 'addJudge', player: '1', content: [sha, 'lebu'] },
    { type: 'throw', player: '1', content: [[sha, shan]] },
    { type: 'gain2', player: '0', content: [sha, sha] },
    { type: 'cardDialog', content: ['牌', [sha], 0] },
    { type: 'dialogCapt', content: [0, '选'] },
  ])
  const [me, other] = game.players

  expect(me.getCards('h').map(({ name }) => name)).toEqual(['sha', 'shan'])
  expect(other.getCards('ej').map(({ name, viewAs }) => viewAs ?? name)).toEqual(['renwang', 'lebu'])
  expect([...ui.dialogs].map((dialog) => [dialog.videoId, dialog.content.firstChild!.textContent])).toEqual([[0, '选']])
})

const seatRecord = { name: 'caocao', name1: 'caocao', name2: 'guanyu', identity: '虎', color: 'wei', translate: '一号位' }

test.each([
  ['in a team battle with several seats per player', 'versus', [seatRecord, seatRecord, true], '3', ['1', '2'], '虎', 1],
  ['in a team battle with one seat per player', 'versus', [seatRecord, seatRecord, false], '2', ['0', '1'], '虎', 0],
  [
    'in a fight against a boss',
    'boss',
    [
      { ...seatRecord, position: 0 },
      { ...seatRecord, position: 7 },
    ],
    '8',
    ['0', '7'],
    '虎',
    1,
  ],
  ['when the player is the boss', 'boss', Object.assign([{ ...seatRecord, position: 4 }], { boss: true }), '8', ['4'], '虎', 0],
  ['in a kingdom war', 'guozhan', [seatRecord, { ...seatRecord, name: 'unknown1' }], '2', ['0', '1'], '猜', 0],
])('a replay restores the seats %s', (_name, mode, content, size, positions, badge, corners) => {
  lib.config.mode = mode
  const swap = vi.fn()
  Object.assign(game, { onSwapControl: swap })
  playRecords([{ type: 'init', content }])

  const last = game.players.at(-1)!
  expect([ui.arena.dataset.number, Object.keys(game.playerMap), last.node.identity.textContent]).toEqual([size, positions, badge])
  expect([swap.mock.calls.length, !!game.singleHandcard]).toEqual([corners, !!corners])
  expect(last.classList.contains('unseen_v')).toBe(mode === 'guozhan')
})
