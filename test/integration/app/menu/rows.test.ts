import { expect, test } from 'vitest'
import '../../../page.ts'
import { openMenu, press, findRow } from './open.ts'

/** Builds a settings page with these options, and returns their rows. */
const createOptionRows = (...options: OptionRecord[]): OptionRow[] => {
  lib.configMenu.audio.config = Object.fromEntries(options.map((option) => [option.name, option]))
  openMenu('选项', '音效')
  return options.map(({ name }) => findRow(name) as OptionRow)
}

const chooseEntry = (row: OptionRow, label: string): void => {
  press(row)
  press([...ui.popupContainer.querySelectorAll('.choices > *')].find(({ textContent }) => textContent === label))
}

test('an option that rejects a change shows its old value again', () => {
  const changes: unknown[] = []
  const onclick = (value: unknown): false => {
    changes.push(value)
    return false
  }
  const [onOff, list] = createOptionRows(
    { name: '开关', init: true, onclick },
    { name: '列表', init: '2', item: () => ({ 2: '两人', 1: '一人' }), order: ['2', '1'], onclick },
  )
  ;(lib.configMenu.audio.config as Options).update = () => void changes.push('update')

  press(onOff)
  chooseEntry(list, '一人')

  expect(Array.from(list.list!.children, ({ textContent }) => textContent)).toEqual(['两人', '一人'])
  expect(changes).toEqual([false, 'update', '1', 'update'])
  expect([onOff.classList.contains('on'), list.lastElementChild!.textContent]).toEqual([true, '两人'])
  expect([list.classList.contains('on'), ui.popupContainer.classList.contains('hidden')]).toEqual([false, true])
})

test('a list of pictures stays open while the player adds a picture', () => {
  const chosen: string[] = []
  const [row] = createOptionRows({
    name: '图片',
    init: 'a',
    item: { a: '甲', b: '乙' },
    onclick: (key: string) => void chosen.push(key),
    visualMenu: (_entry, key) => key !== 'b',
    visualBar(bar, items, add) {
      if (bar.created) return
      bar.created = true
      ui.create.div('.add', bar, () => {
        items.c = '丙'
        add('c')
      })
    },
  })
  press(row)
  press(row.list!.querySelector('.add'))
  expect(ui.popupContainer.classList.contains('hidden')).toBe(false)
  expect(Array.from(row.list!.children, ({ className, textContent }) => textContent || className)).toEqual(['甲', '乙', '丙', 'bar'])

  press(row.list!.children[2])
  press(row)
  press(row.list!.children[1])
  expect([chosen, row.lastElementChild!.textContent]).toEqual([['c'], '丙'])
})

test('an empty nickname is replaced with the default', () => {
  const [row] = createOptionRows({ name: '联机昵称', input: true, init: '子龙' })
  const field = row.lastElementChild as HTMLElement
  field.textContent = '\n'
  field.dispatchEvent(new FocusEvent('blur'))
  expect([field.textContent, lib.config.connect_nickname, get.config('connect_nickname', 'connect')]).toEqual(Array(3).fill('Tavrik玩家'))
})

test('the same combination of skills cannot be banned twice, even in another order', () => {
  lib.config.customforbid = []
  openMenu('选项', '技能')
  press(findRow('双将禁配'))
  press(findRow('添加...'))
  const [owner, skill, owner2, skill2] = ui.menuContainer!.querySelectorAll<HTMLSelectElement>('.form > select')
  const selectValue = (list: HTMLSelectElement, value: string): void => {
    list.value = value
    list.dispatchEvent(new Event('change'))
  }
  const addSkillGroup = (...skills: string[]): void => {
    selectValue(skill, skills[0])
    selectValue(skill2, skills[1])
    press(ui.menuContainer!.querySelector('.form > button'))
  }
  selectValue(owner, 'simayi')
  selectValue(owner2, 'simayi')
  addSkillGroup('fankui', 'guicai')
  addSkillGroup('guicai', 'fankui')
  addSkillGroup('guicai', 'guicai')
  expect(lib.config.customforbid).toEqual([['fankui', 'guicai'], ['guicai']])

  const remove = findRow('反馈+鬼才')!.lastElementChild
  press(remove)
  expect(lib.config.customforbid).toHaveLength(2)
  press(remove)
  expect([lib.config.customforbid, findRow('反馈+鬼才')]).toEqual([[['guicai']], undefined])
})
