import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

test('the death animation keeps every seat inside the window', () => {
  const seats = sit(...Array.from({ length: 8 }, (): [string] => ['caocao']))
  const { width } = ui.window.getBoundingClientRect()
  for (const seat of seats.slice(1)) {
    seat.style.transition = 'none'
    seat.$dieflip('move')
    const { left, right } = seat.getBoundingClientRect()
    expect([left, width - right].every((room) => room > -4)).toBe(true)
  }
})
