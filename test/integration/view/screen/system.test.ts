import { afterEach, expect, test, vi } from 'vitest'
import { run, sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

const dispatchEnter = (node: Element): void => void node.dispatchEvent(new MouseEvent('mouseenter'))
const hover = (node: Element): void => {
  dispatchEnter(node)
  node.dispatchEvent(new MouseEvent('mousemove'))
}
const leave = (node: Element): void => void node.dispatchEvent(new MouseEvent('mouseleave'))
const listOpenPanels = (): HTMLElement[] => [...ui.window.querySelectorAll<HTMLElement>('.hoverdialog:not(.removing)')]

afterEach(() => game.closePopped())

test('a panel opens on hover, and closes when the mouse leaves it', () => {
  sit(['caocao'])
  dispatchEnter(ui.volumn)
  expect(listOpenPanels()).toHaveLength(0)
  hover(ui.volumn)
  hover(ui.volumn)
  expect(listOpenPanels()).toHaveLength(1)
  const [panel] = listOpenPanels()
  hover(ui.cardPileButton)
  expect([listOpenPanels().length, listOpenPanels()[0] === panel]).toEqual([1, false])

  leave(listOpenPanels()[0])
  hover(ui.cardPileButton)
  expect(listOpenPanels()).toHaveLength(0)
  vi.advanceTimersByTime(500)
  hover(ui.cardPileButton)
  expect(listOpenPanels()[0].textContent).toMatch(/^剩余 0.*弃牌堆.*无$/s)
})

test('a panel that opened on hover stays open when its button is pressed', () => {
  sit(['caocao'])
  startEvent(() => game.pause())
  ui.create.chat()
  for (const button of [ui.volumn, ui.chatButton!]) {
    hover(button)
    button.click()
    expect(listOpenPanels()).toHaveLength(1)
    ui.arena.click()
    expect(listOpenPanels()).toHaveLength(0)
  }
  ui.chatButton!.remove()
})

test('the history panel pauses the game until the panel is closed', () => {
  sit(['caocao'])
  lib.config.auto_popped_history = true
  ui.sidebar.textContent = '曹操摸了两张牌'
  ui.pause.show()
  hover(ui.pause)
  expect(_status.paused2).toBe(true)
  const { left, top } = ui.pause.getBoundingClientRect()
  expect(document.elementFromPoint(left + 5, top + 5)).toBe(ui.pause)
  game.closePopped()
  expect([_status.paused2, ui.window.querySelector('.poplayer')]).toEqual([false, null])
  ui.sidebar.textContent = ''
  lib.config.auto_popped_history = false
})

test.each([
  ['on the left', 100, 300, 110, 250],
  ['on the right', 390, 300, 180, 250],
  ['at the top', 100, 5, 110, 10],
  ['at the bottom', 100, 590, 110, 490],
])('a panel opens inside the window when the mouse is %s', (_, clientX, clientY, left, top) => {
  ui.window.css({ width: '400px', height: '600px' })
  const panel = ui.create.dialog('hidden')
  panel.classList.add('popped')
  panel.css({ width: '200px', height: '100px' })
  ui.window.append(panel)
  lib.placePoppedDialog(panel, { clientX, clientY })
  expect([panel.style.left, panel.style.top]).toEqual([`${left}px`, `${top}px`])
  panel.remove()
  ui.window.css({ width: '', height: '' })
})

test('an open panel stays inside the window when a phone is turned', () => {
  const panel = ui.create.dialog('hidden')
  panel.classList.add('popped')
  panel.css({ left: '480px', top: '20px', width: '200px', height: '100px' })
  ui.window.append(panel)
  ui.window.css({ width: '390px', height: '800px' })
  ui.updatex()
  expect([panel.style.left, panel.style.top]).toEqual(['180px', '20px'])
  panel.remove()
  ui.window.css({ width: '', height: '' })
  ui.updatex()
})

test.each([
  [0.8, 'esmall'],
  [1.2, 'ebig'],
])('get.area returns the visible position of a node at a page zoom of %s', (zoom, size) => {
  lib.config.ui_zoom = size
  ui.updatex()
  const node = ui.create.div(ui.window, { position: 'absolute', inset: '50px auto auto 60px', width: '40px', height: '40px', zoom: 0.5 })
  const { left, top, right, bottom } = get.area(node)
  const hits = [left - 1, left + 1, right - 1, right + 1].map((x) => document.elementFromPoint(x, (top + bottom) / 2) === node)
  expect(hits).toEqual([false, true, true, false])

  const panel = ui.create.dialog('hidden')
  panel.classList.add('popped')
  ui.window.append(panel)
  lib.placePoppedDialog(panel, { clientX: right, clientY: top })
  expect(panel.offsetLeft * zoom).toBeCloseTo(right + 10 * zoom, 0)
  panel.remove()
  node.remove()
  lib.config.ui_zoom = 'normal'
  ui.updatex()
})

test('pressing the first dot of a volume control twice mutes the sound', () => {
  lib.config.volumn_audio = 8
  hover(ui.volumn)
  const dots = listOpenPanels()[0].querySelectorAll<HTMLElement>('.volume:last-child > div')
  const press = (i: number): string => {
    dots[i].click()
    return Array.from(dots, ({ textContent }) => textContent).join('') + lib.config.volumn_audio
  }
  expect([2, 0, 0, 0].map(press)).toEqual(['●●●○○○○○3', '●○○○○○○○1', '○○○○○○○○0', '●○○○○○○○1'])
})

test('a portrait cycles through the skins of its character and the default picture', async () => {
  const [seat] = sit(['caocao'])
  const files = ['caocao/1.jpg', 'caocao/2.jpg']
  vi.stubGlobal(
    'Image',
    class {
      onload?: () => void
      onerror?: () => void
      set src(path: string) {
        queueMicrotask(() => (files.some((file) => path.endsWith(file)) ? this.onload!() : this.onerror!()))
      }
    },
  )
  const changeSkin = (id: string): Promise<[boolean, number | undefined]> =>
    new Promise((resolve) => ui.click.skin(seat.node.avatar, id, (changed) => resolve([changed, lib.config.skin.caocao])))
  const steps = []
  for (const id of ['caocao', 'gz_caocao', 'caocao', 'guanyu']) steps.push(await changeSkin(id))
  expect(steps).toEqual([
    [true, 1],
    [true, 2],
    [true, undefined],
    [false, undefined],
  ])
})

test('the game shows its own prompt if `window.prompt` is not available', () => {
  vi.stubGlobal('prompt', () => {
    throw new Error('not here')
  })
  const answer = vi.fn()
  const openPrompt = (...args: any[]): [input: HTMLInputElement, press: (key: string) => void, box: Element] => {
    game.prompt('名称<b>', answer, ...args)
    const box = [...ui.window.querySelectorAll('.prompt-container')].at(-1)!
    const input = box.querySelector('input')!
    return [input, (key) => void input.dispatchEvent(new KeyboardEvent('keydown', { key })), box]
  }
  const [input, press, box] = openPrompt()
  expect(box.firstChild!.textContent).toBe('名称<b>')
  press('Enter')
  expect(answer).not.toHaveBeenCalled()
  input.value = '桃园'
  press('Enter')
  expect([answer.mock.lastCall, box.isConnected]).toEqual([['桃园'], false])

  openPrompt()[1]('Escape')
  expect(answer.mock.lastCall).toEqual([false])
  const [, pressForced, forced] = openPrompt(true)
  pressForced('Escape')
  expect([answer.mock.calls.length, forced.isConnected]).toEqual([2, true])
  forced.parentElement!.remove()
})

test('a player who gives up during a choice dies at once', () => {
  const [seat] = sit(['caocao', 'sha'], ['guanyu'], ['liubei'])
  _status.auto = false
  startEvent(() => seat.chooseToDiscard(1, true))
  seat.showGiveup()
  seat.showGiveup()
  expect(ui.system2.textContent!.match(/投降/g)).toHaveLength(1)
  ui.giveup!.click()
  vi.advanceTimersByTime(3000)
  expect([seat.isDead(), ui.giveup]).toEqual([true, undefined])
})

test('a dying seat dies even if another player gives up at the same time', () => {
  const [, quitter, victim] = sit(['caocao'], ['guanyu'], ['liubei'], ['zhangfei'])
  startEvent(() => victim.damage(9))
  while (victim.hp > 0 || !_status.event.next.length) vi.advanceTimersToNextTimer()
  game.giveUp(quitter)
  run()
  expect([quitter, victim].map((seat) => seat.isAlive())).toEqual([false, false])
})
