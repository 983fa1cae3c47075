import { expect, test, vi } from 'vitest'
import { describeTable } from '../../../game.ts'
import { clock } from '../../../harness.ts'
import { playGame } from '../../../page.ts'
import { clearTable, createRandom } from '../../../table.ts'

test.each(Array.from({ length: 12 }, (_, seed) => seed))('a replay ends with the same table as the recorded game (seed %i)', (seed) => {
  Math.random = createRandom(seed)
  lib.video.length = 0
  playGame()
  const end = describeTable()
  const video = JSON.parse(JSON.stringify(lib.video))

  clearTable()
  const consoleError = vi.spyOn(console, 'error').mockImplementation(() => {})
  game.playVideoContent(video)
  while (!_status.over) clock.tick()
  expect(consoleError.mock.calls).toEqual([])
  expect(describeTable()).toEqual(end)
})
