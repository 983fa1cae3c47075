import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

const describeDialog = (dialog: Dialog): string =>
  dialog.classList.contains('hidden') ? 'hidden' : dialog.classList.contains('transparent') ? 'dimmed' : 'shown'

test('while a new dialog is open, the previous dialog is hidden or dimmed', () => {
  sit(['caocao'])
  const [first, still, last] = [ui.create.dialog('一'), ui.create.dialog('二', true), ui.create.dialog('三')]
  const describeDialogs = (): string[] => [first, still, last].map(describeDialog)
  expect(describeDialogs()).toEqual(['hidden', 'dimmed', 'shown'])

  first.open()
  expect([describeDialogs(), ui.dialog === first]).toEqual([['shown', 'dimmed', 'hidden'], true])

  first.close()
  expect([describeDialogs()[2], ui.dialog === last, ui.dialogs.length]).toEqual(['shown', true, 2])
  last.close()
  still.close()
})

test('a dialog opens on the table, even if the last one was dropped at its edge', () => {
  sit(['caocao'])
  Object.assign(lib.config, { remember_dialog: true, dialog_transform: [2000, 2000] })
  const dialog = ui.create.dialog('一')
  const [table, box] = [ui.arena, dialog].map((node) => node.getBoundingClientRect())
  expect([box.right <= table.right, box.bottom <= table.bottom]).toEqual([true, true])
  dialog.close()
})

test('a dialog has a button for every item', () => {
  const [seat] = sit(['caocao', 'sha', 'shan'])
  const cards = seat.getCards()
  const dialog = ui.create.dialog('选择', cards, [['guanyu'], 'character'], [['tao'], 'vcard'], 'hidden')

  expect(dialog.buttons.map((button) => button.link)).toEqual([...cards, 'guanyu', ['basic', '', 'tao']])
  expect(dialog.isConnected).toBe(false)
})

test.each([
  ['four', '4', 4, 'high'],
  ['three', '3', 3, 'mid'],
  ['infinite', '∞', Infinity, 'high'],
])('the button of a character with %s hit points shows "%s"', (id, text, hp, condition) => {
  lib.character['test_' + id] = ['male', 'wei', hp, []]
  const { hp: node } = ui.create.button('test_' + id, 'character').node
  expect([node.dataset.condition, node.textContent]).toEqual([condition, text])
})

test('the confirm control is rebuilt only when its buttons change', () => {
  sit(['caocao'])
  ui.create.confirm('oc')
  const { confirm, control } = ui
  const [ok] = confirm!.childNodes
  ui.create.confirm('co')
  expect(confirm!.firstChild).toBe(ok)

  const other = ui.create.control('跳过')
  expect([...control.children]).toEqual([other, confirm])
  ui.create.confirm('o')
  expect(confirm!.textContent).toBe('确定')
  ui.create.confirm('')
  expect(ui.confirm).toBeUndefined()
  other.close()
})

test('a control accepts one press per half second', () => {
  sit(['caocao'])
  const pressed = vi.fn()
  const control = ui.create.control('结束', pressed)
  const press = (node: Node): void => {
    ;(node as HTMLElement).click()
    _status.clicked = false
  }
  press(control.firstChild!)
  press(control)
  expect(pressed).toHaveBeenCalledTimes(1)

  vi.advanceTimersByTime(500)
  press(control)
  expect(pressed).toHaveBeenCalledTimes(2)
  control.close()
  vi.advanceTimersByTime(499)
  press(control)
  expect(pressed).toHaveBeenCalledTimes(2)
})

test('banned cards are left out of the draw pile, unless the mode added them', () => {
  sit(['caocao'])
  const { list } = lib.card
  const exchanged = Object.assign(['club', 3, 'shan'] as PileRow, { _replaced: true })
  lib.card.list = [['heart', 1, 'sha'], ['heart', 2, 'shan'], ['heart', 3, 'nothing'], exchanged]
  lib.config.bannedcards = ['shan']
  lib.inpile.length = 0

  ui.create.cards(true)

  expect(Array.from(ui.cardPile.children as Iterable<any>, (card: Card) => card.suit + card.name)).toEqual(['heartsha', 'clubshan'])
  expect(lib.inpile).toEqual(['sha', 'shan'])
  lib.card.list = list
  lib.config.bannedcards = []
})
