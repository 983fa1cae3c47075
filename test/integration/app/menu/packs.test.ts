import { expect, test } from 'vitest'
import '../../../page.ts'
import { findButton, findEntry, openMenu, press, findRow } from './open.ts'

const isSwitchedOn = (node: Element | undefined): boolean => node!.classList.contains('on')

test('the menu opens with empty pages if all packs are hidden', () => {
  Object.assign(lib.config.all, { characters: [], cards: [] })
  openMenu('武将')
  expect(ui.menuContainer!.querySelector('.button')).toBeNull()
  openMenu('卡牌')
  expect(ui.menuContainer!.classList.contains('hidden')).toBe(false)
})

test('恢复默认 restores the default packs after the player has switched one off', () => {
  const { defaultcharacters } = lib.config
  openMenu('武将', '标准')
  press(findButton('恢复默认'))
  press(findRow('开启'))
  expect([lib.config.characters.includes('standard'), isSwitchedOn(findRow('开启')), findEntry('标准')!.classList.contains('off')]).toEqual(
    [false, false, true],
  )
  press(findButton('恢复默认'))
  expect([lib.config.characters, isSwitchedOn(findRow('开启'))]).toEqual([defaultcharacters, true])
})

test('新版替换 switches all skills of a character pack between the revised and the older versions', () => {
  const revisedSkills = Object.values(lib.characterPack.standard).flatMap((character) => character[3].filter((id) => lib.skill[id].alter))
  const [skill] = revisedSkills
  lib.config.vintageSkills = [skill]
  openMenu('武将', '标准')
  expect(isSwitchedOn(findRow('新版替换'))).toBe(false)

  press(findRow('新版替换'))
  expect([lib.config.vintageSkills, lib.translate[skill + '_info']]).toEqual([[], lib.translate[skill + '_info_alter']])
  press(findRow('新版替换'))
  expect([lib.config.vintageSkills.length, lib.translate[skill + '_info']]).toEqual([
    revisedSkills.length,
    lib.translate[skill + '_info_origin'],
  ])
  press(findRow('新版替换'))
})

test('the menu stores defaults for new options of an extension, and keeps existing values', () => {
  const option = { name: '数量', init: '1', item: { 1: '一', 2: '二' } }
  lib.config.extension_新_old = '2'
  game.loadExtension({ name: '新', config: { old: option, fresh: option } })
  openMenu('开始')
  const { extension_新_enable, extension_新_old, extension_新_fresh } = lib.config
  expect([extension_新_enable, extension_新_old, extension_新_fresh]).toEqual([true, '2', '1'])
})

test('a character is marked as banned only in the mode where it is banned', () => {
  Object.assign(lib.config, { identity_banned: ['caocao'], boss_banned: ['guojia'] })
  openMenu('武将', '标准')
  const markedCharacters = Array.from(ui.menuContainer!.querySelectorAll<Button & HTMLElement>('.banned'), ({ link }) => link)
  expect(markedCharacters).toEqual(['caocao'])
})
