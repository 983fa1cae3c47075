import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

test('shortcuts work with a Greek keyboard layout', () => {
  sit(['caocao'], ['guanyu'])
  const pressed = vi.fn()
  ui.auto.addEventListener('click', pressed, { once: true })
  document.dispatchEvent(new KeyboardEvent('keydown', { key: 'α', keyCode: 65 }))
  expect(pressed).toHaveBeenCalled()
})
