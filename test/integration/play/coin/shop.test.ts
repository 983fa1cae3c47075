import { expect, test, vi } from 'vitest'
import { buildShop } from '../../../../src/play/coin/shop.ts'
import { sit } from '../../../page.ts'

const buttons = (): HTMLElement[] => [...buildShop().querySelectorAll<HTMLElement>('.menubutton')]
const offers = (): string[] => buttons().map(({ textContent, classList }) => (classList.contains('disabled') ? '-' : textContent))

test('the shop sells each affordable effect once per game, and accepts one bet before the first turn', () => {
  sit(['sunquan'], ['zhangfei'])
  game.saveConfig('coin', 15)
  expect(offers()).toEqual(['-', '-', '10金', '10金', '20金'])
  for (const place of [0, 2, 2, 4, 4]) buttons()[place].click()
  expect([ui.coin!.textContent, ...offers()]).toEqual(['-15金', '-', '-', '开始', '-', '已下注'])
  _status.betWin = false
  game.phaseNumber = 1
  expect(offers()).toHaveLength(4)
})

test.each(['firework', 'snow', 'star', 'blink'] as const)(
  '%s runs one animation loop after several starts, and none after a stop',
  (id) => {
    const { haveFun } = game
    const steps = vi.spyOn(HTMLCanvasElement.prototype, 'getContext')
    const stepsInTenFrames = (): number => {
      steps.mockClear()
      vi.advanceTimersByTime(160)
      return steps.mock.contexts.filter((canvas) => (canvas as Element).matches('.fun')).length
    }
    for (const operation of [id, `${id}Stop` as const, id, id]) haveFun[operation]()
    expect(stepsInTenFrames()).toBe(10)
    expect(ui.window.dispatchEvent(new MouseEvent('mousedown', { cancelable: true }))).toBe(true)
    haveFun[`${id}Stop`]()
    expect([stepsInTenFrames(), document.querySelector('.fun')]).toEqual([0, null])
  },
)
