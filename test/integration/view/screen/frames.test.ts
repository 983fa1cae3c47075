import { expect, test } from 'vitest'
import '../../../page.ts'

test('an animation callback runs until it returns false, and its elapsed time excludes pauses', () => {
  const seen: number[] = []
  const others: number[] = []
  game.update((time) => (seen.push(time), time < 100))
  lib.run(1000)
  game.update((time) => void others.push(time))
  lib.run(1016)
  // Simulate a pause of one second.
  lib.status.delayed += 1000
  lib.run(2032)
  lib.run(2132)
  lib.run(2148)

  expect(seen).toEqual([0, 16, 32, 132])
  expect(others).toEqual([0, 16, 116, 132])
})

test('each callback of `game.draw` starts with the default canvas settings', () => {
  const widths: number[] = []
  for (let i = 0; i < 2; i++)
    game.draw((_, context) => {
      widths.push(context.lineWidth)
      context.lineWidth = 9
      return false
    })
  lib.updateCanvas(0)

  expect(widths).toEqual([3, 3])
  expect(lib.updateCanvas(16)).toBe(false)
  expect(lib.status.canvas).toBe(false)
})
