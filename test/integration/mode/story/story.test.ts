import { expect, test, vi } from 'vitest'
import { beginGame, advanceGame } from '../../../game.ts'
import '../../../page.ts'
import { clearTable, startEvent } from '../../../table.ts'

const findElement = (selector: string): HTMLElement => ui.window.querySelector(selector)!

const openStory = (area: string, ...enabled: string[]): void => {
  clearTable()
  _status.over = false
  lib.storage.save1 = { scene: { area, enabled, new: enabled.slice(), content: {} } }
  beginGame()
  vi.advanceTimersByTime(1000)
}

test('the next scene is unlocked at the end of the first conversation', () => {
  openStory('middle', 'taoyuanxiang')
  for (let presses = 4; presses; presses--) findElement('[data-scene=taoyuanxiang]').click()
  expect([...findElement('.flipped > .back').children].map(({ className }) => className)).toEqual(['speech', 'speech right', 'speech'])
  for (let presses = 4; presses; presses--) ui.window.click()
  expect([findElement('.flipped').textContent, lib.storage.save1.scene]).toMatchObject([
    '英雄亭（英雄亭）',
    { enabled: ['taoyuanxiang', 'yingxiongting'], new: [] },
  ])
  ui.window.click()
  expect(findElement('.flipped')).toBeNull()
})

test('a mountain pass leads to another area', () => {
  openStory('east', 'hulaoguan')
  findElement('[data-scene=hulaoguan]').click()
  findElement('.flipped .menubutton').click()
  expect(findElement('.storyscene > .scene').dataset.scene).toBe('taoyuanxiang')
})

test('the battle continues until all units of a side are dead', () => {
  clearTable()
  _status.over = false
  startEvent(() => {
    game.loadChess()
    game.combat({ size: [5, 4] })
  })
  advanceGame()
  expect(Math.max(_status.friendDied, _status.enemyDied)).toBe(3)
})
