import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

const findFilter = (picker: Picker, text: string): HTMLElement =>
  [...picker.querySelectorAll<HTMLElement>('.filter')].find((node) => node.textContent!.trim() === text)!
const listShownNames = (picker: Picker): string[] =>
  picker.buttons.filter(({ classList }) => !classList.contains('nodisplay')).map(({ link }) => link)

/** Creates a character picker. `hidden`, `monster` and `weak` must not appear in it. */
const openPicker = (...args: unknown[]): Picker => {
  sit(['caocao'])
  const { character } = lib
  lib.character = {
    caocao: ['male', 'wei', 4, []],
    re_caocao: ['male', 'wei', 4, []],
    caiwenji: ['female', 'qun', 3, []],
    guanyu: ['male', 'shu', 4, []],
    sp_9: ['male', 'shu', 4, []],
    hidden: ['male', 'shu', 4, [], ['unseen']],
    monster: ['male', 'shen', 4, [], ['boss']],
    guest: ['male', 'qun', 4, [], ['boss', 'bossallowed']],
    weak: ['male', 'wu', 4, []],
  }
  lib.config.banned = ['weak']
  const picker = ui.create.characterDialog(...args)
  lib.config.banned = []
  lib.character = character
  return picker
}

test('a picker sorts characters by group and name, and omits banned ones', () => {
  expect(openPicker('expandall').buttons.map(({ link }) => link)).toEqual(['caocao', 're_caocao', 'sp_9', 'guanyu', 'caiwenji', 'guest'])
  expect(openPicker('expandall', (id: string) => id.includes('caocao')).buttons).toHaveLength(4)
  expect(findFilter(openPicker(), '神'), 'an empty group has no filter').toBeUndefined()

  lib.characterPack.secret = { absent: ['male', 'wei', 4, []] }
  lib.translate.secret_character_config = '隐藏的包'
  expect(findFilter(openPicker(), '隐藏的包'), 'a hidden pack has no filter').toBeUndefined()
  delete lib.characterPack.secret
  delete lib.translate.secret_character_config
})

test('a picker shows only recent characters until a filter is selected', () => {
  expect(listShownNames(openPicker())).toHaveLength(6)
  lib.config.mode_config.identity.recentCharacter = ['guanyu']
  const picker = openPicker()
  const shownNames = ['', 'C', '魏', 'C', '魏'].map((text) => {
    if (text) findFilter(picker, text).click()
    return listShownNames(picker).join()
  })
  const all = 'caocao,re_caocao,sp_9,guanyu,caiwenji,guest'
  expect(shownNames).toEqual(['guanyu', 'caocao,re_caocao,caiwenji', 'caocao,re_caocao', 'caocao,re_caocao', all])

  findFilter(picker, '蜀').click()
  findFilter(picker, 'C').click()
  expect([listShownNames(picker), picker.classList.contains('nothing')]).toEqual([[], true])
  findFilter(picker, '蜀').click()
  findFilter(picker, '最近').click()
  expect(listShownNames(picker), 'selected again, the list is combined with the other filters').toEqual([])
})

test('a card picker hides its empty sections', () => {
  sit(['caocao'])
  const names = ['sha', 'guohe', 'zhuge']
  const createSections = (entries: any[]): Record<string, any> => {
    const [attack, ...others] = entries
    return { '攻击_link:1': [attack], 其它: others, list: { 锦囊: others.slice(0, 1) } }
  }
  const picker = ui.create.cardDialog((name: string) => !names.includes(name), { seperate: createSections })
  const listCaptions = (): string[] =>
    picker.seperate!.filter(({ classList }) => !classList.contains('nodisplay')).map(({ textContent }) => textContent!)
  expect([picker.buttons.map(({ link }) => link[2]), listCaptions()]).toEqual([names, ['攻击', '其它']])

  findFilter(picker, '锦囊').click()
  expect([listShownNames(picker).map(([, , name]) => name), listCaptions()]).toEqual([['guohe'], ['其它']])
})

test('buttons far down a long list are rendered when they scroll into view', async () => {
  sit(['caocao'])
  const dialog = ui.create.dialog([Array.from({ length: 200 }, () => 'guanyu'), 'character'])
  const [last, other] = [dialog.buttons.at(-1)!, dialog.buttons.at(-10)!]
  expect([other.textContent, other.node.name.textContent]).toEqual(['', '关羽'])
  expect(last.textContent).toBe('')
  last.scrollIntoView()
  await expect.poll(() => last.textContent).toContain('关羽')
})
