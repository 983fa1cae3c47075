import { expect, test } from 'vitest'
import { listLabels, press, runUntilAsked, sit } from '../../../page.ts'

test.each([
  ['顺时针', '0, 3, 2'],
  ['逆时针', '0, 2, 3'],
])('a card hits its targets in the chosen direction: %s', (direction, order) => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
  const hit: string[] = []
  lib.card.probe_round = {
    type: 'trick',
    reverseOrder: true,
    filterTarget: true,
    content: [({ target }) => void hit.push(target.dataset.position!)],
  }
  lib.translate.probe_round = '环'
  const { mode } = lib.config
  lib.config.mode = 'versus'
  _status.mode = 'three'
  runUntilAsked(() => seats[0].useCard({ name: 'probe_round' }, [seats[2], seats[3], seats[0]]))
  expect([ui.dialog!.textContent, listLabels()]).toEqual(['选择环的结算方向', ['顺时针', '逆时针']])
  press(direction)
  lib.config.mode = mode
  delete _status.mode
  expect(hit.join(', ')).toBe(order)
})
