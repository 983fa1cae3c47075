import { expect, test, vi } from 'vitest'
import '../../../page.ts'
import { startEvent } from '../../../table.ts'

const createParent = (): HTMLDivElement => {
  const node = document.createElement('div')
  node.innerHTML = '<i></i><b></b>'
  return node
}

test.each([
  ['classes, id and content', ['.a.b#c', 'text'], '<div class="a b" id="c">text</div>'],
  ['an empty class name', ['.a.'], '<div class="a"></div>'],
  ['a position', ['', [50, -20, 0, 10]], '<div style="top: calc(50% - 20px); left: calc(0% + 10px);"></div>'],
  ['styles', [{ opacity: 0.5 }], '<div style="opacity: 0.5;"></div>'],
])('`ui.create.div` accepts %s', (_, parts, html) => {
  expect(ui.create.div(...(parts as BuilderArgument[])).outerHTML).toBe(html)
})

test.each([
  [0, 'before the first child', 0],
  [1, 'after the first child', 1],
  [2, 'after the second child', 2],
  [7, 'after the last child', 2],
])('`ui.create.div(%i, parent)` inserts the node %s', (index, _where, place) => {
  const node = createParent()
  const child = ui.create.div(index, node)
  expect([...node.children].indexOf(child)).toBe(place)
})

test('`ui.create.node`, `selectlist` and `table` create elements from their arguments', () => {
  expect(ui.create.node('span.hrefnode#x').outerHTML).toBe('<span class="hrefnode" id="x"></span>')
  expect(
    ui.create.selectlist(
      [
        [1, '一号位'],
        [2, '二号位'],
      ],
      '2',
    ).selectedOptions[0].text,
  ).toBe('二号位')
  const table = ui.create.table(2, 3, '.grid', true)
  expect([table.rows.length, table.rows[1].cells.length, table.rows[0].style.height]).toEqual([2, 3, '50%'])
})

test('an option can be toggled, selected from a list, or typed', () => {
  startEvent(() => game.pause())
  const changed = vi.fn()
  const createSwitcher = (...current: any[]): HTMLElement =>
    ui.window.appendChild(ui.create.switcher('skill', ...current, changed)).lastElementChild as HTMLElement
  const press = (node: HTMLElement): void => {
    node.click()
    vi.advanceTimersByTime(500)
  }
  const [toggle, list, text] = [createSwitcher(true), createSwitcher(['sha', 'shan']), createSwitcher('tao')]

  press(toggle)
  press(list)
  press(list.parentElement!.querySelector('.switcher')!.lastElementChild as HTMLElement)
  press(text)
  text.textContent = 'shan'
  press(ui.window)

  expect([toggle, list, text].map((value) => (value as OptionValue).link)).toEqual([false, 'shan', 'shan'])
  expect([list.textContent, text.textContent]).toEqual(['闪', '闪'])
  expect(changed.mock.calls.map(([value]) => value)).toEqual([false, 'shan', text])
  for (const value of [toggle, list, text]) value.parentElement!.remove()
})

test('a copy of a portrait from the database shows the picture as soon as it has been read', () => {
  let finishReading: ((data: string) => void) | undefined
  game.getDB = (_store, _key, callback) => void (finishReading = callback as typeof finishReading)
  const [portrait, copy] = [ui.create.div(), ui.create.div()]
  portrait.setBackgroundDB('extension-甲:a.jpg')
  copy.copyBackground(portrait)
  finishReading!('data:,')
  expect([portrait, copy].map(({ style }) => style.backgroundImage)).toEqual(['url("data:,")', 'url("data:,")'])
})
