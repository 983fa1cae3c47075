/** The file in which players export settings and saved data. */
import { showAlert } from '../../view/screen/modals.ts'
import { getExtensionSettings, isFolderName, VERSION_SETTINGS } from '../extensions/settings.ts'
import { showToast } from '../start/toast.ts'
import { listStoredOptions } from '../settings/stored.ts'
import { getValidSettings } from '../settings/validate.ts'
import { readStore } from '../storage/database.ts'
import { isReconnectSetting, refersToLocalFile, isDeviceSetting } from '../storage/device.ts'
import { readLocalObject } from '../storage/localstorage.ts'
import { isCampaign, getKnownVersions, listVersions, storeVersions } from './versions.ts'

const EXTENSION_PREFIX = 'extension_'
const PILES_SETTING = 'customcardpile'

type Values = Record<string, any>
type TextsByKey = Record<string, string>

/** Removes the settings for reconnecting to a room. Anybody with the exported file could use them to take the player's seat. */
const removeReconnectInfo = (settings: Values): Values =>
  Object.fromEntries(Object.entries(settings).filter(([name]) => !isReconnectSetting(name)))

/** Returns this game's entries in `localStorage`, except the key that identifies the player online. */
const readStoredTexts = (): TextsByKey => {
  const { configprefix } = lib
  const texts = Object.entries(localStorage as TextsByKey).filter(([key]) => key.startsWith(configprefix) && key !== configprefix + 'key')
  const cleanEntry = ([key, text]: [string, string]): [string, string] =>
    key === configprefix + 'config' ? [key, JSON.stringify(removeReconnectInfo(JSON.parse(text)))] : [key, text]
  return Object.fromEntries(texts.map(cleanEntry))
}

/** Returns all settings and saved data for an export. Includes unchanged options, because the other device may have changed them. */
const readDatabaseExport = async (): Promise<object> => {
  const defaults = Object.fromEntries(Array.from(listStoredOptions(), ([name, { init }]) => [name, init]))
  return { config: { ...defaults, ...removeReconnectInfo(await readStore('config')) }, data: await readStore('data') }
}

/** Adds a start time to campaigns that have none. When the file is imported, campaigns are matched by start time. */
const addStartTimes = (record?: Values): Values | undefined =>
  record &&
  Object.fromEntries(
    Object.entries(record).map(([slot, data], i) => [slot, isCampaign(data) ? { ...data, begun: data.begun ?? Date.now() + i } : data]),
  )

/** Returns the settings, and the saved data of each mode. */
export const readStoredData = async (): Promise<[settings: Values, saved: Values]> => {
  if (lib.db) return [await readStore('config'), await readStore('data')]
  const modes = lib.config.all.mode.filter((mode) => localStorage.getItem(lib.configprefix + mode) !== null)
  return [readLocalObject('config'), Object.fromEntries(modes.map((mode) => [mode, readLocalObject(mode)]))]
}

export const exportSettings = async (): Promise<void> => {
  try {
    await storeVersions(listVersions(...(await readStoredData())), { chess: addStartTimes })
    const record = lib.db ? await readDatabaseExport() : readStoredTexts()
    game.export(lib.init.encode(JSON.stringify(record)), `Velkar - 数据 - ${new Date().toLocaleString()}.txt`)
    if (lib.db) showToast('导出的文件中没有录像、自己添加的图片和扩展的文件')
  } catch (error) {
    console.error(error)
    showAlert('导出失败')
  }
}

/** Splits `localStorage` entries into settings, saved data and extension code. The prefix of their keys depends on the installation. */
const splitEntries = (texts: Values): [settings: Values, saved: Values, codes: TextsByKey] => {
  const [key] = Object.keys(texts)
    .filter((name) => /^tavrik_.*config$/.test(name))
    .sort((a, b) => a.length - b.length)
  if (!key) throw new Error('The settings are missing')
  const start = key.slice(0, -'config'.length)
  const [saved, codes]: [Values, TextsByKey] = [{}, {}]
  for (const [name, text] of Object.entries(texts)) {
    if (!name.startsWith(start) || name === key || typeof text !== 'string') continue
    const part = name.slice(start.length)
    if (part.startsWith(EXTENSION_PREFIX)) codes[part.slice(EXTENSION_PREFIX.length)] = text
    else if (text.startsWith('{') && !part.endsWith('_backup')) saved[part] = JSON.parse(text)
  }
  return [JSON.parse(texts[key]), saved, codes]
}

export interface Backup {
  /** The valid settings in the file. Settings of a device, such as its layout, are left out. */
  settings: Values
  invalidCount: number
  /** Saved data by mode. */
  saved: Record<string, Values>
  /** The `knownVersions` setting of the exporting device. */
  knownVersions: string[]
  /** The names of extensions in the file that are not installed on this device. */
  extensions: string[]
  /** Returns an extension's options, and what it has saved. */
  getSettingsOf(extension: string): Values
  codes: TextsByKey
}

/** Reads exports of a database and of `localStorage`. Throws if the text is neither. */
export const readBackup = (text: string): Backup => {
  const record = JSON.parse(lib.init.decode(text))
  if (!get.is.object(record)) throw new Error('The file contains no settings')
  const [written, saved, codes] = get.is.object(record.config) ? [record.config, record.data, {}] : splitEntries(record)
  if (!get.is.object(written) || !get.is.object(saved)) throw new Error('Settings or saved data are missing')
  const all = get.sanitizeData(written)
  const extensions: string[] = Array.isArray(all.extensions) ? all.extensions.filter(isFolderName) : []
  const getSettingsOf = (extension: string): Values =>
    Object.fromEntries(
      Object.entries(getExtensionSettings(extension, { ...all, extensions })).filter(([key]) => !VERSION_SETTINGS.includes(key)),
    )
  // Settings of extensions are only imported if the extension is installed.
  const ofInstalled = lib.config.extensions.flatMap((extension) =>
    Object.keys(getSettingsOf(extension)).flatMap((key) => (key === 'enable' ? [] : [`${EXTENSION_PREFIX}${extension}_${key}`])),
  )
  const offered = Object.entries(all)
    .filter(([name, value]) => value != null && (!isDeviceSetting(name) || ofInstalled.includes(name)) && !refersToLocalFile(name, value))
    // Import draw piles first: they may be renamed, and other settings refer to their names.
    .sort(([a], [b]) => Number(b === PILES_SETTING) - Number(a === PILES_SETTING))
  const settings = getValidSettings(Object.fromEntries(offered))
  return {
    settings,
    invalidCount: offered.length - Object.keys(settings).length,
    saved: Object.fromEntries(
      Object.entries(get.sanitizeData(saved)).filter(([mode, data]) => !isDeviceSetting(mode) && get.is.object(data)),
    ),
    knownVersions: getKnownVersions(all),
    extensions: extensions.filter((name) => !lib.config.extensions.includes(name)),
    getSettingsOf,
    codes,
  }
}
