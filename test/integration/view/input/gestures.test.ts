import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'
import { mouse, swipe } from './pointer.ts'

test.each([
  ['a swipe up runs its action', 50, -250, 300, 'up'],
  ['a swipe down runs its action', 0, 201, 499, 'down'],
  ['a swipe to the left runs its action', -250, 99, 300, 'left'],
  ['a short swipe is ignored', 0, -200, 300, undefined],
  ['a slow swipe is ignored', 0, -250, 500, undefined],
  ['a diagonal swipe is ignored', 250, 100, 300, undefined],
])('%s', (_way, x, y, ms, direction) => {
  sit(['caocao'])
  const pause = vi.spyOn(ui.click, 'pause').mockImplementation(() => {})
  for (const way of ['up', 'down', 'left', 'right'] as const) lib.config[`swipe_${way}`] = way === direction ? 'pause' : 'off'
  swipe(ui.arena, x, y, ms)
  expect(pause).toHaveBeenCalledTimes(direction ? 1 : 0)
  pause.mockRestore()
})

test('swipes are ignored while the tutorial explains the menu', () => {
  sit(['caocao'])
  const pause = vi.spyOn(ui.click, 'pause').mockImplementation(() => {})
  lib.config.swipe_down = 'pause'
  ui.window.classList.add('noclick_important')
  swipe(ui.arena, 0, 250, 300)
  ui.window.classList.remove('noclick_important')
  expect(pause).not.toHaveBeenCalled()
  pause.mockRestore()
})

test('dragging a card that cannot be used is not a swipe', () => {
  const [player] = sit(['caocao', 'shan'], ['guanyu'])
  const pause = vi.spyOn(ui.click, 'pause').mockImplementation(() => {})
  lib.config.swipe_up = lib.config.swipe_left = 'pause'
  _status.auto = false
  startEvent(() => player.chooseToUse())
  const [card] = player.getCards()
  swipe(card, 0, -250, 300)
  expect(pause).not.toHaveBeenCalled()
  swipe(card, -250, 0, 300)
  expect(pause).toHaveBeenCalledOnce()
  game.uncheck()
  swipe(card, 0, -250, 300)
  expect(pause).toHaveBeenCalledTimes(2)
  pause.mockRestore()
})

test('a dialog does not move during a press, and snaps to its default position when it is dropped nearby', () => {
  sit(['caocao'])
  const dialog = ui.create.dialog('请选择')
  const dragDialog = (x: number, y: number): string => {
    mouse.down(dialog)
    mouse.over(dialog, x, y)
    mouse.up(dialog)
    return dialog.style.transform
  }
  expect([dragDialog(60, -40), dragDialog(-5, 0), dragDialog(-55, 36)]).toEqual([
    'translate(60px, -40px)',
    'translate(60px, -40px)',
    'translate(0px, 0px)',
  ])
  dialog.close()
})

test('a popup opens when the mouse rests on a node, and closes when the mouse moves', () => {
  sit(['caocao'])
  const node = ui.create.div(ui.arena, { width: '50px', height: '50px' })
  const build = vi.fn<() => Dialog>(() => ui.create.dialog('说明', 'hidden'))
  const countOpenPopups = (): number => ui.window.querySelectorAll('.popped:not(.removing)').length
  lib.setHover(node, build, 300)
  vi.spyOn(node, 'matches').mockReturnValue(true)

  mouse.over(node)
  vi.advanceTimersByTime(299)
  mouse.over(node)
  vi.advanceTimersByTime(299)
  expect(countOpenPopups()).toBe(0)
  vi.advanceTimersByTime(1)
  expect(countOpenPopups()).toBe(1)
  mouse.over(node)
  vi.advanceTimersByTime(1000)
  expect([countOpenPopups(), build.mock.calls.length]).toEqual([0, 1])

  mouse.over(ui.window)
  mouse.over(node)
  vi.advanceTimersByTime(300)
  expect(build).toHaveBeenCalledTimes(2)
  node.remove()
})

test('the first right click on a seat closes its popup, and the second opens its panel', () => {
  const [seat] = sit(['caocao'])
  const opened = vi.spyOn(ui.click, 'intro').mockReturnValue(undefined)
  seat._mouseenterdialog = ui.create.dialog('说明', 'hidden')
  ui.window.append(seat._mouseenterdialog)
  const callCounts = [1, 2].map(() => {
    mouse.right(seat)
    return opened.mock.calls.length
  })
  expect(callCounts).toEqual([0, 1])
  opened.mockRestore()
})

test('a long press opens a panel, and lifting the finger presses nothing', () => {
  sit(['caocao'])
  const [opened, pressed] = [vi.fn(), vi.fn()]
  lib.config.longpress_info = lib.config.touchscreen = true
  const portrait = lib.setLongPress(ui.create.div(ui.window).listen(pressed), opened)
  const touchFor = (ms: number): number[] => {
    portrait.dispatchEvent(new TouchEvent('touchstart'))
    vi.advanceTimersByTime(ms)
    const end = new TouchEvent('touchend')
    portrait.dispatchEvent(end)
    ui.click.windowtouchend(end)
    return [opened.mock.calls.length, pressed.mock.calls.length]
  }
  expect([touchFor(499), touchFor(500)]).toEqual([
    [0, 1],
    [1, 1],
  ])
  lib.config.touchscreen = false
  portrait.remove()
})

test('scrolling for longer than a long press keeps the selection', () => {
  const [player, seat] = sit(['caocao', 'sha', 'tao'], ['guanyu'])
  _status.auto = false
  startEvent(() => player.chooseToDiscard(2))
  const [card] = player.getCards()
  ui.click.card.call(card)
  lib.config.longpress_info = true
  lib.setLongPress(seat, () => {})
  ui.click.longpressdown.call(seat, new TouchEvent('touchstart'))
  _status.dragged = true
  vi.advanceTimersByTime(500)
  expect(ui.selected.cards).toEqual([card])
  _status.dragged = false
  game.uncheck()
})

test.each<[what: string, show: () => Element]>([
  ['a long dialog', () => ui.create.dialog(...Array.from({ length: 99 }, () => '请选择')).contentContainer],
  [
    'the log of a paused game',
    () => {
      ui.create.pause()!.append(ui.sidebar)
      for (let i = 0; i < 99; i++) game.log('摸牌')
      return ui.sidebar
    },
  ],
])('%s scrolls by touch', (_, show) => {
  sit(['caocao'])
  const [device, page] = [lib.device, vi.fn()]
  lib.config.touchscreen = true
  lib.device = 'ios'
  const node = show()
  document.addEventListener('touchmove', page)
  const touches = [new Touch({ identifier: 0, target: node })]
  node.dispatchEvent(new TouchEvent('touchmove', { touches, bubbles: true }))
  expect(page).not.toHaveBeenCalled()
  document.removeEventListener('touchmove', page)
  lib.device = device
  lib.config.touchscreen = false
  ui.window.querySelector('.pausedbg')?.remove()
  ui.dialog?.close()
})

test('without the touch mode, presses still work after a finger has scrolled a list', () => {
  sit(['caocao'])
  const list = lib.setScroll(ui.create.div(ui.window))
  for (const [type, clientY] of [['touchstart', 0] as const, ['touchmove', 50] as const])
    list.dispatchEvent(new TouchEvent(type, { touches: [new Touch({ identifier: 0, target: list, clientX: 0, clientY })] }))
  expect(_status.dragged).toBeFalsy()
  list.remove()
})

test('two fingers pause the game, and press nothing', () => {
  sit(['caocao'])
  const pause = vi.spyOn(ui.click, 'pause').mockImplementation(() => {})
  const press = vi.fn()
  lib.config.touchscreen = true
  const buttons = [1, 2].map(() => ui.create.div(ui.window).listen(press))
  const fingers = buttons.map((target, identifier) => new Touch({ identifier, target }))
  const lift = (button: Element, touches: Touch[]): void => {
    const event = new TouchEvent('touchend', { touches })
    button.dispatchEvent(event)
    ui.click.windowtouchend(event)
  }
  lift(buttons[0], [fingers[1]])
  lift(buttons[1], [])
  expect([pause.mock.calls.length, press.mock.calls.length]).toEqual([1, 0])
  lift(buttons[1], [])
  expect(press).toHaveBeenCalledOnce()
  pause.mockRestore()
  lib.config.touchscreen = false
  for (const button of buttons) button.remove()
})

test('extensions can react to a touch on a seat', () => {
  lib.config.touchscreen = true
  const touched = vi.spyOn(ui.click, 'playertouchstart')
  const [, seat] = sit(['caocao'], ['guanyu'])
  seat.dispatchEvent(new TouchEvent('touchstart'))
  expect(touched.mock.contexts).toEqual([seat])
  touched.mockRestore()
})
