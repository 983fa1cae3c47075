import { expect, test, vi } from 'vitest'
import '../../../page.ts'
import { createOpeningRecord, playRecords } from './records.ts'

const createTick = (delay: number): Partial<ReplayRecord> => ({ type: 'tick', delay })

test.each([
  ['matches the recorded game, but is at most two seconds', [], [0, 100, 2000, 1000, 0], ''],
  ['increases after 减速', ['减速'], [0, 150, 3000, 1000, 0], '减速'],
  ['decreases after 加速', ['加速', '加速'], [0, 44, 888, 1000, 0], '加速'],
  ['returns to normal if 加速 follows 减速', ['减速', '加速'], [0, 100, 2000, 1000, 0], ''],
])('the delay between records %s', (_name, presses, waits, glowing) => {
  const times: number[] = []
  const press = (label: string): void =>
    ([...ui.system2.children] as HTMLElement[]).find(({ textContent }) => textContent === label)!.click()
  // A recorded pause replaces the delay of the next record.
  const pause = { type: 'delay', content: 2, delay: 0 }
  const records = [
    ...presses.map((content) => ({ type: 'press', content })),
    createTick(0),
    createTick(100),
    createTick(30_000),
    pause,
    createTick(700),
    createTick(0),
  ]
  playRecords(records, { press, tick: () => times.push(Date.now()) })

  expect(times.map((time, i) => time - (times[i - 1] ?? time))).toEqual(waits)
  expect(ui.system2.querySelector('.glow')?.textContent ?? '').toBe(glowing)
})

test('unsafe and invalid records of an imported replay are skipped', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const run = vi.fn()
  Object.assign(window, { run })
  playRecords([
    createOpeningRecord(2),
    { type: 'log', content: '<img src="x" onerror="run()"><b onclick="run()" style="background: url(//x.org)">a</b><i>b</i>' },
    { type: 'log', content: '#<!--<img src=x onerror=run()>-->' },
    { type: 'log', content: '#<b class="<img src=x onerror=run()>">' },
    { type: 'log', content: '<i style="position: fixed; inset: -999px; color: red">c</i>' },
    { type: 'constructor', content: 'run()' },
    { type: 'unknown' },
    { type: 'play', name: '../run' } as never,
    { type: 'storage', player: '1', content: ['__proto__', { hp: 9 }] },
    { type: 'throw', player: '1' },
    { type: 'line', player: '1' },
    { type: 'turnOver', player: '7', content: true },
    { type: 'turnOver', player: '1', content: true },
  ])

  // Opening the log creates the nodes of its lines.
  lib.config.auto_popped_history = true
  ui.click.pausehistory()
  const { firstElementChild: last, lastElementChild: first } = ui.sidebar
  expect([first!.innerHTML, last!.innerHTML]).toEqual(['<b>a</b><i>b</i>', '<i style="color: red;">c</i>'])
  expect(ui.sidebar.querySelector('img')).toBeNull()
  expect(run).not.toHaveBeenCalled()
  expect(Object.getPrototypeOf(game.players[1].storage)).toBe(Object.prototype)
  expect(game.players.map((seat) => seat.isTurnedOver())).toEqual([false, true])
})

test('after two replays, the game returns to the mode that was open before them', () => {
  const readStoredReplay = (): unknown[] => ['playback', 'playbackmode'].map((key) => localStorage.getItem(lib.configprefix + key))
  const { mode } = lib.config
  playRecords([])
  delete _status.video
  Object.assign(game, { reload: () => {} })
  game.playVideo(17, 'boss')
  expect([lib.config.mode, ...readStoredReplay()]).toEqual(['boss', '17', mode])

  // Start a second replay while the first one is playing.
  _status.video = true
  game.playVideo(18, 'stone')
  expect([lib.config.mode, ...readStoredReplay()]).toEqual(['stone', '18', mode])
  ;(ui.system1.children[1] as HTMLElement).click()
  expect([lib.config.mode, ...readStoredReplay()]).toEqual([mode, '18', null])
  localStorage.clear()
})
