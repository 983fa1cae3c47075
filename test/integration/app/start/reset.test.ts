import { expect, test, vi } from 'vitest'
import '../../../page.ts'
import { clock } from '../../../harness.ts'

const loadUpdateScript = (): Promise<void> => new Promise((resolve) => void lib.init.js('game', 'update', resolve))

test('the game does not offer a reset while scripts keep loading', async () => {
  const ask = (lib.init.reset = vi.fn())
  Object.assign(window, { resetGameTimeout: setTimeout(ask, 5000) })
  clock.pass(4000)
  await loadUpdateScript()
  clock.pass(4000)
  expect(ask).not.toHaveBeenCalled()
  clock.pass(1000)
  await loadUpdateScript()
  clock.pass(6000)
  expect(ask).toHaveBeenCalledOnce()
})
