import { expect, test } from 'vitest'
import '../../../page.ts'
import { playRecords } from '../../app/replay/records.ts'

test('in a replay, hidden characters have no marks', () => {
  playRecords([{ type: 'init', content: [{ name: 'unknown0', translate: '一号位', name1: 'gz_jiaxu', name2: 'gz_huatuo' }] }])
  expect(Object.keys(game.me.marks)).toEqual([])
})
