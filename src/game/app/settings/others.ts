/** The options for resetting, importing and exporting. */
import { showConfirm } from '../../view/screen/modals.ts'
import { exportSettings } from '../menu/backup.ts'
import { clearLocalStorage } from '../start/watchdog.ts'
import { FILE_SETTINGS } from '../storage/device.ts'
import { leavePage } from '../storage/reload.ts'
import { createReportedAction, createConfirmedAction, toggleRows } from './rows.ts'

const HIDDEN_PACK_SETTINGS = ['hiddenModePack', 'hiddenCharacterPack', 'hiddenCardPack', 'hiddenPlayPack', 'hiddenBackgroundPack']

/** Returns ranges that contain all keys except the given ones, which must be sorted. */
const createExcludingRanges = (keys: string[]): IDBKeyRange[] => [
  IDBKeyRange.upperBound(keys[0], true),
  ...keys.slice(1).map((key, i) => IDBKeyRange.bound(keys[i], key, true, true)),
  IDBKeyRange.lowerBound(keys.at(-1), true),
]

/** Resets the settings. Replays and custom pictures are kept, but pictures of extensions are deleted. */
const resetSettings = (): void =>
  leavePage(() => {
    clearLocalStorage(['tavrik_inited'])
    for (const others of createExcludingRanges(FILE_SETTINGS)) game.deleteDB('config', others)
    game.deleteDB('data')
    game.deleteDB('image', IDBKeyRange.bound('extension-', 'extension-\uffff'))
    if (!lib.db) FILE_SETTINGS.forEach(game.saveConfigValue)
    game.reload()
  })

const showHiddenPacks = (): void => {
  for (const list of HIDDEN_PACK_SETTINGS) game.saveConfig(list, [])
}

const offerReload = async (): Promise<void> => {
  if (await showConfirm('是否重新启动使改变生效？')) game.reload()
}

const resetTutorial = (): void => {
  game.saveConfig('new_tutorial', false)
  for (const hint of ['prompt_hidebg', 'prompt_hidepack']) game.saveConfig(hint)
}

const downloadGameAgain = (): void =>
  leavePage(() => {
    localStorage.removeItem('tavrik_inited')
    // The desktop app opens the game directly, so switch to the page with the installer.
    if (lib.node) location.replace('start.html')
    else game.reload()
  })

export const otherOptions = {
  reset_game: {
    name: '重置游戏设置',
    clear: true,
    onclick: createConfirmedAction(resetSettings, '将清除所有设置、战绩、存档和扩展，录像和自己的图片保留'),
  },
  reset_hiddenpack: { name: '重置隐藏内容', clear: true, onclick: createReportedAction(showHiddenPacks, offerReload) },
  reset_tutorial: { name: '重置新手向导', clear: true, onclick: createReportedAction(resetTutorial) },
  import_data: { name: '导入游戏设置', clear: true, onclick: (): void => void ui.import_data_button!.classList.toggle('hidden') },
  /** The row for importing settings, to which the menu page adds a file picker. */
  import_data_button: { name: '', clear: true },
  export_data: { name: '导出游戏设置', clear: true, onclick: (): void => void exportSettings() },
  redownload_game: { name: '重新下载游戏', clear: true, onclick: createConfirmedAction(downloadGameAgain) },
  update(_settings, rows) {
    toggleRows(rows, { redownload_game: lib.device || lib.node })
  },
} satisfies Options
