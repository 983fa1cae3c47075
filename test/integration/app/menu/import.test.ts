import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../../page.ts'
import { openMenu, press, findRow } from './open.ts'

const getStorageKey = (name: string): string => lib.configprefix + name
const readStoredObject = (name: string): any => JSON.parse(localStorage.getItem(getStorageKey(name)) ?? 'null')
const storeObject = (name: string, record: object): void => localStorage.setItem(getStorageKey(name), JSON.stringify(record))

let storageBefore: Record<string, string>
const alerts: string[] = []
beforeEach(() => {
  storageBefore = { ...localStorage }
  alerts.length = 0
  localStorage.setItem(getStorageKey('key'), 'mine')
  storeObject('config', {})
  vi.spyOn(game, 'reload').mockImplementation(() => {})
  vi.spyOn(window, 'alert').mockImplementation((text) => void alerts.push(text))
})
afterEach(() => {
  vi.restoreAllMocks()
  localStorage.clear()
  for (const [name, value] of Object.entries(storageBefore)) localStorage.setItem(name, value)
})

const findQuestion = (): Element | null => document.querySelector('.prompt-container')

/** Imports a file, and turns on only the rows of the dialog that contain a text in `replaced`. Returns the texts of all rows. */
const importSettings = async (record: unknown, replaced: string[] | 'preselected' = [], answer = '导入'): Promise<string[]> => {
  lib.configMenu.others.config.import_data_button ??= { name: '' }
  openMenu('选项', '其它')
  const input = ui.import_data_button!.querySelector('input')!
  const { items, files } = new DataTransfer()
  items.add(new File([lib.init.encode(JSON.stringify(record))], 'data'))
  input.files = files
  press(ui.import_data_button!.querySelector('button'))
  await expect.poll(() => alerts.length || findQuestion()).toBeTruthy()
  const rows = [...(findQuestion()?.querySelectorAll('.config') ?? [])]
  if (replaced !== 'preselected')
    for (const row of rows) if (row.classList.contains('on') !== replaced.some((what) => row.textContent!.includes(what))) press(row)
  const button = [...(findQuestion()?.querySelectorAll('.menubutton') ?? [])].find(({ textContent }) => textContent === answer)
  if (button) press(button)
  if (answer === '导入') await expect.poll(() => alerts).toHaveLength(1)
  return rows.map(({ textContent }) => textContent!)
}

/** Returns the content of the exported file. */
const exportSettings = async (): Promise<Record<string, string>> => {
  const save = vi.spyOn(game, 'export').mockReset()
  openMenu('选项', '其它')
  press(findRow('导出游戏设置'))
  await expect.poll(() => save.mock.lastCall).toBeTruthy()
  return JSON.parse(lib.init.decode(save.mock.lastCall![0]))
}

test.each([
  ['an array', [1]],
  ['an empty object', {}],
  ['settings that are not JSON', { [getStorageKey('config')]: 'x' }],
  ['settings but no saved data', { config: {} }],
  ['keys that do not belong to the game', { other: 'x' }],
])('an import rejects a file with %s', async (_name, record) => {
  const stored = { ...localStorage }
  await importSettings(record)
  expect([alerts, { ...localStorage }, vi.mocked(game.reload).mock.calls.length]).toEqual([['导入失败'], stored, 0])
})

test('settings that belong to a device or identify its player are not imported', async () => {
  const other = {
    touchscreen: true,
    layout: 'long',
    ui_zoom: 'big',
    low_performance: true,
    video: '5',
    hp_style: 'custom',
    image_background: 'custom_a',
  }
  const hostile = { brokenFile: ['index.html'], updateURL: 'https://x', reconnect_secret: 'x', extension_好_enable: true }
  await importSettings({
    [getStorageKey('config')]: JSON.stringify({ game_speed: 'fast', ...other, ...hostile }),
    [getStorageKey('key')]: 'stolen',
  })
  expect([alerts, readStoredObject('config'), localStorage.getItem(getStorageKey('key'))]).toEqual([
    ['导入成功'],
    { game_speed: 'fast' },
    'mine',
  ])
})

test('an import ignores invalid settings and reports their number', async () => {
  const good = { game_speed: 'fast', volumn_audio: 3, decks_mode_config_stone: { a: 1 }, own: [5], identity_banned: ['caocao'] }
  const bad = {
    ...{ characters: 5, all: {}, image_background: 5, customcardpile: { a: 5 }, tao_enemy: 'yes' },
    ...{ game_speed_mode_config_toString: 1, player_number_mode_config_identity: '99', wuxing_num_playpackconfig: '7' },
  }
  await importSettings({ [getStorageKey('config')]: JSON.stringify({ ...good, ...bad }) })
  expect([alerts, readStoredObject('config')]).toEqual([['导入成功，已忽略8项无效的设置'], good])
})

test('imported texts keep their formatting, but cannot run scripts', async () => {
  const config = JSON.stringify({ translate: { sha: '<b>杀</b><img src=x onerror="game.over()">' } })
  await importSettings({ [getStorageKey('config')]: ' ' + config })
  expect(readStoredObject('config')).toEqual({ translate: { sha: '<b>杀</b>' } })
})

const createDeck = (card: string): object => ({ career: 'mage', deck: [card] })
const createCampaign = (money: number): object => ({ money, character: ['caocao'] })

/** A file exported on a device with a database. */
const exportedFile = {
  config: {
    customcardpile: { 同: [{}, { standard: [['heart', 1, 'sha']] }], 异: [{}, {}] },
    favouriteCharacter: ['caocao', 'liubei'],
    gameRecord: { identity: { data: { zhu: [1, 0] } }, guozhan: { data: { wei: [2, 0] } } },
    coin: 5,
    game_speed: 'fast',
  },
  data: {
    stone: { deckList: { 甲: createDeck('a'), '甲(1)': createDeck('own'), 乙: createDeck('b'), '<img src=x>': createDeck('c') } },
    brawl: { stage: { 关: { name: '关', scenes: [1], level: 2 } } },
    chess: { save1: createCampaign(1), save2: createCampaign(2) },
    versus: { ladder: { current: 1 }, zhu: true },
  },
}

test('importing the same file again changes nothing', async () => {
  storeObject('config', { customcardpile: { 同: [{}, {}] }, favouriteCharacter: ['sunquan', 'caocao'] })
  storeObject('stone', { deckList: { 甲: createDeck('own'), 乙: createDeck('b') } })
  storeObject('brawl', { stage: { 关: { name: '关', scenes: [1], level: 0, brought: '关' } } })
  storeObject('chess', { save1: createCampaign(9) })
  storeObject('versus', { zhu: false })
  expect(await importSettings(exportedFile)).toEqual([])

  expect(alerts).toEqual(['导入成功\n与现有的重名，另存为：同(1)、甲(1)、君主历程三'])
  const { customcardpile, favouriteCharacter, coin, game_speed } = readStoredObject('config')
  expect([Object.keys(customcardpile), favouriteCharacter, coin, game_speed]).toEqual([
    ['同', '同(1)', '异'],
    ['sunquan', 'caocao', 'liubei'],
    5,
    'fast',
  ])
  expect(readStoredObject('stone').deckList).toEqual({ 甲: createDeck('own'), 乙: createDeck('b'), '甲(1)': createDeck('a') })
  expect(readStoredObject('brawl').stage.关).toMatchObject({ level: 2, brought: '关' })
  expect(readStoredObject('chess')).toEqual({ save1: createCampaign(9), save2: createCampaign(2), save3: createCampaign(1) })
  expect(readStoredObject('versus')).toEqual({ ladder: { current: 1 }, zhu: false })

  const stored = { ...localStorage }
  alerts.length = 0
  await importSettings(exportedFile)
  expect([alerts, { ...localStorage }]).toEqual([['导入成功'], stored])
})

test('an import replaces options, but does not disable extensions', async () => {
  const { extensions } = lib.config
  lib.config.extensions = ['甲']
  lib.extensionMenu.extension_甲 = { enable: { name: '开启', init: true }, level: { name: '等级', init: 1 } }
  const createPiles = (card: string): object => ({ 同: [{}, { standard: [['heart', 1, card]] }] })
  storeObject('config', {
    ...{ customcardpile: createPiles('shan'), cardpilename_mode_config_identity: '同', skin: { caocao: 1, liubei: 1 } },
    ...{ card_style: 'custom', connect_nickname: '甲', extension_甲_enable: true, extension_甲_level: 2 },
    ladder_monthly_mode_config_versus: false,
  })
  const config = {
    ...{ cardpilename_mode_config_identity: '同', customcardpile: createPiles('sha'), skin: { caocao: 2 }, directstartmode: 'boss' },
    ...{ card_style: 'wood', connect_nickname: '乙', extension_甲_enable: false, extension_甲_level: 3, extension_甲_won: 4 },
    ladder_monthly_mode_config_versus: true,
  }
  for (const _ of ['first', 'again']) {
    alerts.length = 0
    await importSettings({ config, data: {} }, ['选项'])
    const { customcardpile, knownVersions: _, ...chosen } = readStoredObject('config')
    expect(chosen).toEqual({
      ...{ cardpilename_mode_config_identity: '同(1)', skin: { caocao: 2, liubei: 1 }, card_style: 'custom', connect_nickname: '乙' },
      ...{ extension_甲_enable: true, extension_甲_level: 3, extension_甲_won: 4, ladder_monthly_mode_config_versus: false },
    })
    expect(Object.keys(customcardpile)).toEqual(['同', '同(1)'])
  }
  delete lib.extensionMenu.extension_甲
  lib.config.extensions = extensions
})

const storeProgress = (): void => {
  storeObject('config', { gameRecord: { identity: { data: { zhu: [7, 7] } } }, coin: 70, game_speed: 'slow' })
  storeObject('versus', { ladder: { current: 70 } })
}
const readProgress = (): unknown[] => {
  const { gameRecord, coin, game_speed } = readStoredObject('config')
  return [gameRecord.identity.data.zhu[0], gameRecord.guozhan?.data.wei[0], coin, readStoredObject('versus').ladder.current, game_speed]
}

test.each([
  ['keeps the existing coins and game results if the player does not agree', [], [7, 2, 70, 70, 'slow']],
  ['replaces the existing coins and game results if the player agrees', ['金币', '战绩'], [1, 2, 5, 70, 'slow']],
])('an import %s', async (_name, replaced, left) => {
  storeProgress()
  const offers = await importSettings(exportedFile, replaced)
  expect(offers.toSorted()).toEqual(['替换选项', '替换金币（70 → 5）', '替换战绩（身份）', '替换进度（对决）'].toSorted())
  expect(readProgress()).toEqual(left)
})

test.each([
  ['is selected if there is no other campaign', {}, 'save3'],
  ['is not selected if there is another campaign', { save1: createCampaign(1) }, undefined],
])('an imported campaign %s', async (_name, here, chosen) => {
  storeObject('chess', here)
  await importSettings({ config: { chess_leader_save_mode_config_chess: 'save3' }, data: { chess: { save3: createCampaign(3) } } })
  expect([readStoredObject('config').chess_leader_save_mode_config_chess, readStoredObject('chess')]).toEqual([
    chosen,
    { ...here, save3: createCampaign(3) },
  ])
})

/** The `localStorage` content of each simulated device. */
const devices: Record<string, Record<string, string>> = {}
const useDevice = (device: string): void => {
  localStorage.clear()
  Object.assign(localStorage, devices[device] ?? { [getStorageKey('config')]: '{}' })
}

const findCampaign = (saved: Record<string, any>): any => Object.values(saved).find(({ begun }) => begun === 1)

/**
 * Edits and moves a campaign and a deck, and returns those of the last device. The steps of `story` are:
 * - `A+`: edit both on device A.
 * - `A>`: export both from A.
 * - `A>B`: export both from A and import the file on B.
 * - `A?B`: like `A>B`, but with a file from an older version of the game.
 */
const exchangeData = async (story: string): Promise<[campaign: string, decks: string]> => {
  devices.A = {
    [getStorageKey('config')]: '{}',
    [getStorageKey('chess')]: JSON.stringify({ save1: { begun: 1, changes: 1, money: 10, character: ['A'] } }),
    [getStorageKey('stone')]: JSON.stringify({ deckList: { 甲: createDeck('A1'), 'A1 as well': createDeck('A1') } }),
  }
  // On device B, another campaign occupies the slot.
  devices.B = {
    [getStorageKey('config')]: '{}',
    [getStorageKey('chess')]: JSON.stringify({ save1: { begun: 2, money: 10, character: ['X'] } }),
  }
  delete devices.C
  let record: Record<string, string> = {}
  for (const [device, action, target] of story.split(' ')) {
    useDevice(device)
    if (action === '+') {
      const [chess, { deckList }] = [readStoredObject('chess'), readStoredObject('stone')]
      const edited = findCampaign(chess)
      Object.assign(edited, { changes: edited.changes + 1, character: [device] })
      storeObject('chess', chess)
      storeObject('stone', { deckList: { ...deckList, 甲: createDeck(device + edited.changes) } })
    } else record = await exportSettings()
    devices[device] = { ...localStorage }
    if (!target) continue
    if (action === '?') record[getStorageKey('config')] = '{}'
    alerts.length = 0
    useDevice(target)
    await importSettings(record, 'preselected')
    devices[target] = { ...localStorage }
  }
  const { character, changes } = findCampaign(readStoredObject('chess'))
  const { 'A1 as well': _, ...decks } = readStoredObject('stone').deckList
  return [
    character + changes,
    Object.entries<any>(decks)
      .map(([name, { deck }]) => name + deck)
      .join(),
  ]
}

test.each([
  ['an edited copy replaces the unchanged original', 'A>B B+ B>A', 'B2', '甲B2'],
  ['a campaign or deck is not duplicated if two devices take turns editing it', 'A>B B+ B>A A+ A>B B+ B>A', 'B4', '甲B4'],
  ['a copy that was edited on a second and then on a third device replaces the unchanged original', 'A>B B+ B>C C+ C>A', 'C3', '甲C3'],
  ['an earlier version of a campaign or deck does not replace a later one', 'A>B B+ B>A A+ B>A', 'A3', '甲A3'],
  ['both versions of a deck are kept if both devices have edited it', 'A>B A+ B+ B>A A>B A+ B+ B>A', 'A3', '甲A3,甲(1)B3'],
  ['an edited campaign is not replaced, even if it has been exported', 'A>B A+ A> B+ B+ B>A', 'A2', '甲A2,甲(1)B3'],
  ['campaigns that were edited on both devices do not replace each other', 'A>B A+ B+ B+ B>A A+ A+ A>B', 'B3', '甲B3,甲(1)A4'],
  ['two copies that were edited on different devices do not replace each other', 'A>B A>C B+ B>A C+ C+ C>A', 'B2', '甲B2,甲(1)C3'],
  ['a file from an older game version replaces an unchanged campaign', 'A>B B+ B?A', 'B2', '甲A1,甲(1)B2'],
  ['a file from an older game version does not replace an edited campaign', 'A>B A+ B+ B+ B?A', 'A2', '甲A2,甲(1)B3'],
])('when devices exchange data, %s', async (_name, story, ...left) => {
  expect(await exchangeData(story)).toEqual(left)
})

test('an import replaces an unplayed campaign without asking the player', async () => {
  const createNewCampaign = (begun: number): object => ({
    begun,
    changes: 1,
    money: 300,
    dust: 0,
    legend: 0,
    character: ['caocao', 'liubei', 'sunquan'],
  })
  storeObject('chess', { save1: createNewCampaign(1) })
  const data = { chess: { save1: createCampaign(1), save2: createNewCampaign(2) } }
  expect([await importSettings({ config: {}, data }), alerts, readStoredObject('chess')]).toEqual([
    [],
    ['导入成功'],
    { save1: createCampaign(1) },
  ])
})

test.each([
  ['a deleted deck is restored', { 甲: 'x' }, { 甲: 'x', '甲(1)': 'y' }],
  ['a deleted deck is restored even if another deck was edited', { 甲: 'new' }, { 甲: 'new', '甲(1)': 'y' }],
  ['edited decks are replaced if the player agrees', { '甲(1)': 'new', 甲: 'newer' }, { 甲: 'x', '甲(1)': 'y' }, ['较早']],
])('when a backup is imported, %s', async (_name, left, restored, replaced: string[] = []) => {
  const createDeckData = (cards: object): object => ({
    deckList: Object.fromEntries(Object.entries(cards).map(([name, card]) => [name, createDeck(card)])),
  })
  storeObject('stone', createDeckData({ '甲(1)': 'y', 甲: 'x' }))
  const backup = await exportSettings()
  storeObject('stone', createDeckData(left))
  await importSettings(backup, replaced)
  expect(readStoredObject('stone')).toEqual(createDeckData(restored))
})

test('settings can be exported when the storage is full', async () => {
  storeObject('chess', { save1: createCampaign(1) })
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full')
  })
  const record = await exportSettings()
  expect([JSON.parse(record[getStorageKey('chess')]), document.querySelector('.notice')]).toEqual([{ save1: createCampaign(1) }, null])
})

test('without a free slot, an imported campaign replaces another one only if the player agrees', async () => {
  const fullSlots = Object.fromEntries([1, 2, 3, 4, 5].map((slot) => [`save${slot}`, createCampaign(slot)]))
  storeObject('chess', fullSlots)
  expect(await importSettings({ config: {}, data: { chess: { save2: createCampaign(9) } } }, 'preselected')).toEqual([
    '替换进度（君主历程二）',
  ])
  expect(readStoredObject('chess')).toEqual(fullSlots)
})

test('cancelling an import changes nothing', async () => {
  storeProgress()
  const stored = { ...localStorage }
  await importSettings(exportedFile, [], '取消')
  expect({ ...localStorage }).toMatchObject(stored)
  expect([alerts, vi.mocked(game.reload).mock.calls.length]).toEqual([[], 0])
})

test('an import that fails halfway changes nothing', async () => {
  storeProgress()
  const stored = { ...localStorage }
  const { setItem } = Storage.prototype
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, name, text) {
    if (name === getStorageKey('config') && text !== stored[name]) throw new Error('full')
    setItem.call(this, name, text)
  })
  await importSettings(exportedFile)
  expect(alerts).toEqual(['导入失败'])
  expect({ ...localStorage }).toMatchObject(stored)
  expect(readStoredObject('stone')).toEqual({})
})

test.each([
  ['are imported with their options if the player agrees', true],
  ['are not imported if the player does not agree', false],
])('extensions %s', async (_name, agrees) => {
  const code = `game.import('extension', { name: '新扩展', config: { level: { name: '等级', init: 1 } } })`
  const config = JSON.stringify({ extensions: ['新扩展', '没有代码'], extension_新扩展_level: 3 })
  const { extensions } = lib.config
  await importSettings({ [getStorageKey('config')]: config, [getStorageKey('extension_新扩展')]: code }, agrees ? ['新扩展'] : [])
  const missing = agrees ? '没有代码' : '新扩展、没有代码'
  expect(alerts).toEqual(['导入成功\n以下扩展需另行安装：' + missing])
  expect([localStorage.getItem(getStorageKey('extension_新扩展')), readStoredObject('config').extension_新扩展_level]).toEqual(
    agrees ? [code, 3] : [null, undefined],
  )
  lib.config.extensions = extensions
})
