import { expect, test, vi } from 'vitest'
import '../../../page.ts'
import { clock } from '../../../open.ts'

test('nobody is asked to reset the game while scripts still arrive', async () => {
  const ask = (lib.init.reset = vi.fn())
  Object.assign(window, { resetGameTimeout: setTimeout(ask, 5000) })
  clock.pass(4000)
  await new Promise<void>((resolve) => void lib.init.js('game', 'update', resolve))
  clock.pass(4000)
  expect(ask).not.toHaveBeenCalled()
  clock.pass(1000)
  expect(ask).toHaveBeenCalledOnce()
})
