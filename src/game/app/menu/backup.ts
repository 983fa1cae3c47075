/** The file with which a player takes settings and saved data along. */
import { showAlert } from '../../view/screen/modals.ts'
import { isFolderName } from '../extensions/settings.ts'
import { showToast } from '../start/toast.ts'
import { storedOptions } from '../settings/stored.ts'
import { validSettings } from '../settings/validate.ts'
import { readStore } from '../storage/database.ts'
import { isReconnectSetting, refersToLocalFile, isDeviceSetting } from '../storage/device.ts'
import { updateAll } from '../storage/saved.ts'
import { isCampaign } from './merge.ts'

const EXTENSION = 'extension_'
const PILES = 'customcardpile'

type Values = Record<string, any>
type Texts = Record<string, string>

/** Whoever else gets the file must not be able to take this player's seat in a room. */
const withoutSeat = (settings: Values): Values => Object.fromEntries(Object.entries(settings).filter(([name]) => !isReconnectSetting(name)))

/** What is stored under keys of this game, but for the one by which online rooms know the player. */
const storedTexts = (): Texts => {
  const { configprefix } = lib
  const texts = Object.entries(localStorage as Texts).filter(([key]) => key.startsWith(configprefix) && key !== configprefix + 'key')
  const write = ([key, text]: [string, string]): [string, string] =>
    key === configprefix + 'config' ? [key, JSON.stringify(withoutSeat(JSON.parse(text)))] : [key, text]
  return Object.fromEntries(texts.map(write))
}

/** Options that were never changed are named, too: on the other device they may have been. */
const storedRecords = async (): Promise<object> => {
  const unchanged = Object.fromEntries(Array.from(storedOptions(), ([name, { init }]) => [name, init]))
  return { config: { ...unchanged, ...withoutSeat(await readStore('config')) }, data: await readStore('data') }
}

/** By the time of its beginning a campaign is known when it comes back. Older ones have none yet. */
const noteBeginnings = (record?: Values): Values | undefined =>
  record &&
  Object.fromEntries(Object.entries(record).map(([slot, data], i) => [slot, isCampaign(data) ? { begun: Date.now() + i, ...data } : data]))

export const exportSettings = async (): Promise<void> => {
  try {
    await updateAll({}, { chess: noteBeginnings })
    const record = lib.db ? await storedRecords() : storedTexts()
    game.export(lib.init.encode(JSON.stringify(record)), `Velkar - 数据 - ${new Date().toLocaleString()}.txt`)
    if (lib.db) showToast('导出的文件中没有录像、自己添加的图片和扩展的文件')
  } catch (error) {
    console.error(error)
    showAlert('导出失败')
  }
}

/** Keys and texts become settings, what modes have saved, and the code of extensions. Each installation has its own beginning of keys. */
const sortTexts = (texts: Values): [settings: Values, saved: Values, codes: Texts] => {
  const [key] = Object.keys(texts)
    .filter((name) => /^tavrik_.*config$/.test(name))
    .sort((a, b) => a.length - b.length)
  if (!key) throw new Error('The settings are missing')
  const start = key.slice(0, -'config'.length)
  const [saved, codes]: [Values, Texts] = [{}, {}]
  for (const [name, text] of Object.entries(texts)) {
    if (!name.startsWith(start) || name === key || typeof text !== 'string') continue
    const part = name.slice(start.length)
    if (part.startsWith(EXTENSION)) codes[part.slice(EXTENSION.length)] = text
    else if (text.startsWith('{') && !part.endsWith('_backup')) saved[part] = JSON.parse(text)
  }
  return [JSON.parse(texts[key]), saved, codes]
}

export interface Backup {
  /** Those that fit here and do not belong to the other device, and how many did not fit. */
  settings: Values
  unfit: number
  /** What modes have saved. */
  saved: Record<string, Values>
  /** Extensions that are missing here, their options, and the code of some. */
  extensions: string[]
  optionOf(extension: string, key: string): unknown
  codes: Texts
}

/** Also an option of an extension that is installed here. Whether that takes part is decided here. */
const isWanted = (options: Map<string, OptionRecord>, setting: string): boolean =>
  !isDeviceSetting(setting) || (setting.startsWith(EXTENSION) && !setting.endsWith('_enable') && options.has(setting))

/** Both kinds of files are read on every device. It throws when the text is neither. */
export const readBackup = (text: string): Backup => {
  const record = JSON.parse(lib.init.decode(text))
  if (!get.is.object(record)) throw new Error('This is no record')
  const [written, saved, codes] = get.is.object(record.config) ? [record.config, record.data, {}] : sortTexts(record)
  if (!get.is.object(written) || !get.is.object(saved)) throw new Error('Settings or saved data are missing')
  const all = get.sanitizeData(written)
  const options = storedOptions()
  const offered = Object.entries(all)
    .filter(([name, value]) => value != null && isWanted(options, name) && !refersToLocalFile(name, value))
    // What a pile is called here is known before a mode chooses it.
    .sort(([a], [b]) => Number(b === PILES) - Number(a === PILES))
  const settings = validSettings(Object.fromEntries(offered))
  const extensions: unknown[] = Array.isArray(all.extensions) ? all.extensions : []
  return {
    settings,
    unfit: offered.length - Object.keys(settings).length,
    saved: Object.fromEntries(
      Object.entries(get.sanitizeData(saved)).filter(([mode, data]) => !isDeviceSetting(mode) && get.is.object(data)),
    ),
    extensions: extensions.filter(isFolderName).filter((name) => !lib.config.extensions.includes(name)),
    optionOf: (extension, key) => all[`extension_${extension}_${key}`],
    codes,
  }
}
