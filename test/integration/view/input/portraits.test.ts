import { expect, test, vi } from 'vitest'
import { proceed, runUntilAsked, sit } from '../../../page.ts'

test('a double press on a portrait opens the character card, unless the presses answer two choices', () => {
  const [me, other] = sit(['caocao'], ['guanyu'])
  const questions: GameEvent[] = []
  runUntilAsked(() => void questions.push(me.chooseTarget('一', true), me.chooseTarget('二', true)))
  const press = (): void => {
    other.node.avatar.click()
    proceed()
  }
  const isOpen = (): boolean => !!ui.window.querySelector('.charactercard')

  press()
  press()
  expect([questions.map(({ result }) => result!.targets), isOpen()]).toEqual([[[other], [other]], false])

  vi.advanceTimersByTime(500)
  press()
  press()
  expect([isOpen(), _status.paused2]).toEqual([true, true])
  ui.window.querySelector<HTMLElement>('.cardlayer')!.click()
  vi.advanceTimersByTime(1000)
})
