import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../../page.ts'
import { openMenu, press } from './open.ts'

const key = (name: string): string => lib.configprefix + name

const importSettings = async (record: unknown): Promise<void> => {
  lib.configMenu.others.config.import_data_button ??= { name: '' }
  openMenu('选项', '其它')
  const input = ui.import_data_button!.querySelector('input')!
  const { items, files } = new DataTransfer()
  items.add(new File([lib.init.encode(JSON.stringify(record))], 'data'))
  input.files = files
  press(ui.import_data_button!.querySelector('button'))
  await expect.poll(() => told).toHaveLength(1)
}

let before: Record<string, string>
const told: string[] = []
let agrees = true
beforeEach(() => {
  before = { ...localStorage }
  told.length = 0
  localStorage.setItem(key('key'), 'mine')
  localStorage.setItem(key('old'), 'value')
  vi.spyOn(game, 'reload').mockImplementation(() => {})
  vi.spyOn(window, 'alert').mockImplementation((text) => void told.push(text))
  vi.spyOn(window, 'confirm').mockImplementation(() => agrees)
})
afterEach(() => {
  vi.restoreAllMocks()
  localStorage.clear()
  for (const [name, value] of Object.entries(before)) localStorage.setItem(name, value)
})

test.each([
  ['no record', [1]],
  ['a file of a device with a database', { config: {}, data: {} }],
  ['an empty record', {}],
  ['settings that are no JSON', { [key('config')]: 'x' }],
  ['keys of other pages', { other: 'x' }],
])('%s is refused, and nothing changes', async (_name, record) => {
  const stored = { ...localStorage }
  await importSettings(record)
  expect([told, { ...localStorage }, vi.mocked(game.reload).mock.calls.length]).toEqual([['导入失败'], stored, 0])
})

test('settings replace the old ones, but the player stays who they are', async () => {
  await importSettings({ [key('config')]: '{"game_speed":"fast"}', [key('key')]: 'stolen', [key('loadtime')]: '1' })
  expect(localStorage.getItem(key('loadtime'))).toBeNull()
  expect([told, localStorage.getItem(key('key')), localStorage.getItem(key('old'))]).toEqual([['导入成功'], 'mine', null])
  expect([localStorage.getItem(key('config')), vi.mocked(game.reload).mock.calls.length]).toEqual(['{"game_speed":"fast"}', 1])
})

test('settings that fit nothing are left out and counted; those that are no options stay', async () => {
  const good = { game_speed: 'fast', volumn_audio: 3, decks_mode_config_stone: { a: 1 }, own: [5], identity_banned: ['caocao'] }
  const bad = {
    ...{ characters: 5, extensions: ['../x'], all: {}, image_background: 5, customcardpile: { a: 5 }, tao_enemy: 'yes' },
    ...{ game_speed_mode_config_toString: 1, player_number_mode_config_identity: '99', wuxing_num_playpackconfig: '7' },
  }
  await importSettings({ [key('config')]: JSON.stringify({ ...good, ...bad, brokenFile: ['index.html'] }) })
  expect([told, JSON.parse(localStorage.getItem(key('config'))!)]).toEqual([['导入成功，已忽略9项无效的设置'], good])
})

test('texts of a file show as they are formatted, and run nothing', async () => {
  const config = JSON.stringify({ translate: { sha: '<b>杀</b><img src=x onerror="game.over()">' } })
  await importSettings({ [key('config')]: ' ' + config })
  expect(JSON.parse(localStorage.getItem(key('config'))!)).toEqual({ translate: { sha: '<b>杀</b>' } })
})

test.each([true, false])('extensions come along when the player agrees: %s', async (answer) => {
  agrees = answer
  const config = JSON.stringify({ extensions: ['新扩展', '已安装'] })
  await importSettings({ [key('config')]: config, [key('extension_新扩展')]: 'game.import()' })
  const { extensions } = JSON.parse(localStorage.getItem(key('config'))!)
  expect([localStorage.getItem(key('extension_新扩展')) !== null, extensions.length]).toEqual(answer ? [true, 2] : [false, 1])
})
