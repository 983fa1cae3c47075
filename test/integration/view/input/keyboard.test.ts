import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

test('shortcuts work with a Greek keyboard layout', () => {
  sit(['caocao'], ['guanyu'])
  const pressed = vi.fn()
  ui.auto.addEventListener('click', pressed, { once: true })
  document.dispatchEvent(new KeyboardEvent('keydown', { key: 'α', keyCode: 65 }))
  expect(pressed).toHaveBeenCalled()
})

test('in Safari, the Enter that ends a composition does not send a chat message', () => {
  const [speaker] = sit(['caocao'], ['guanyu'])
  const panel = ui.window.appendChild(ui.click.chat())
  const field = panel.querySelector('input')!
  const pressEnter = (keyCode: number): boolean =>
    field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode, bubbles: true }))
  const chat = vi.spyOn(speaker, 'chat')
  field.value = 'ni hao'
  pressEnter(229)
  expect(chat).not.toHaveBeenCalled()
  pressEnter(13)
  expect(chat).toHaveBeenCalledWith('ni hao')
  panel.remove()
})
