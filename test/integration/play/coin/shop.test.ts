import { expect, test, vi } from 'vitest'
import { buildShop } from '../../../../src/play/coin/shop.ts'
import { play, sit } from '../../../page.ts'

const findShopButtons = (): HTMLElement[] => [...buildShop().querySelectorAll<HTMLElement>('.menubutton')]
const listOfferLabels = (): string[] =>
  findShopButtons().map(({ textContent, classList }) => (classList.contains('disabled') ? '-' : textContent))

test('the shop sells each affordable effect once per game', () => {
  sit(['sunquan'], ['zhangfei'])
  game.saveConfig('coin', 15)
  expect(listOfferLabels()).toEqual(['-', '-', '10金', '10金', '20金'])
  for (const place of [0, 2, 2, 4, 4]) findShopButtons()[place].click()
  expect([ui.coin!.textContent, ...listOfferLabels()]).toEqual(['-15金', '-', '-', '开始', '-', '已下注'])
  _status.betWin = false
  game.phaseNumber = 1
  expect(listOfferLabels()).toHaveLength(4)
})

test('the kill that ends the game is paid, too', () => {
  const [killer, victim] = sit(['sunquan'], ['zhangfei'])
  const coinsAtTheEnd: unknown[] = []
  victim.dieAfter = () => void coinsAtTheEnd.push(_status.coin)
  Object.assign(_status, { auto: false, coin: 0 })
  play(() => victim.die({ source: killer }))
  expect(coinsAtTheEnd).toEqual([10])
})

test.each(['firework', 'snow', 'star', 'blink'] as const)(
  'the effect "%s" runs only one animation loop, and clears the screen when it stops',
  (id) => {
    const { haveFun } = game
    const steps = vi.spyOn(HTMLCanvasElement.prototype, 'getContext')
    const countStepsInTenFrames = (): number => {
      steps.mockClear()
      vi.advanceTimersByTime(160)
      return steps.mock.contexts.filter((canvas) => (canvas as Element).matches('.fun')).length
    }
    const isVisible = (): boolean => {
      const canvas = document.querySelector<HTMLCanvasElement>('.fun')
      return !!canvas?.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height).data.some(Boolean)
    }
    for (const operation of [id, `${id}Stop` as const, id, id]) haveFun[operation]()
    expect(countStepsInTenFrames()).toBe(10)
    expect(ui.window.dispatchEvent(new MouseEvent('mousedown', { cancelable: true }))).toBe(true)
    haveFun[`${id}Stop`]()
    expect([countStepsInTenFrames(), isVisible()]).toEqual([0, false])
  },
)
