/** Files of the player's own: exported settings, and music. An import is checked whole before anything is changed. */
import { ask, tell } from '../../view/screen/ask.ts'
import { fitting } from '../settings/check.ts'
import { storeLoadingTime } from '../settings/general.ts'
import { overlaySettings } from '../storage/config.ts'
import { putSettings } from '../storage/database.ts'
import { keysLast } from '../storage/keys.ts'

type Entries = Record<string, string>
type Settings = Record<string, unknown>

/** These belong to the device: the marker of an installation, the key by which online rooms know the player, and where data lies. */
const ownKeys = (): string[] => ['tavrik_inited', lib.configprefix + 'key', lib.configprefix + 'nodb']
/** So do these settings: no file says which files are deleted, or where code is fetched from. */
const OWN_SETTINGS = ['brokenFile', 'updateURL', 'storageImported']

/** The settings of a file that are taken, and how many of them do not fit. */
const sift = (config: unknown): [taken: Settings, unfit: number] => {
  if (!get.is.object(config)) throw new Error('The settings are missing')
  const offered = Object.entries(get.harmless(config)).filter(([name, value]) => value != null && !OWN_SETTINGS.includes(name))
  const taken = fitting(Object.fromEntries(offered))
  // The file may bring its own list of backgrounds: the next start checks the choice.
  const [, background] = offered.find(([name]) => name === 'image_background') ?? []
  if (isText(background)) taken.image_background = background
  return [taken, offered.length - Object.keys(taken).length]
}

const isText = (value: unknown): value is string => typeof value === 'string'

/** Replaces everything that is stored here, or nothing when it does not fit. */
const replaceStorage = (entries: Entries): void => {
  const before = { ...localStorage } as Entries
  const write = (all: Entries): void => {
    localStorage.clear()
    for (const [key, value] of Object.entries(all)) localStorage.setItem(key, value)
  }
  const kept = Object.entries(before).filter(([key]) => ownKeys().includes(key))
  try {
    write({ ...entries, ...Object.fromEntries(kept) })
  } catch (error) {
    write(before)
    throw error
  }
}

const isCode = (key: string): boolean => key.startsWith(lib.configprefix + 'extension_')

/** The code of extensions runs with the game: the player decides whether it comes along. */
const withoutCode = async (entries: Entries): Promise<Entries> => {
  const codes = Object.keys(entries).filter(isCode)
  if (!codes.length || (await ask('文件中含有扩展，扩展的代码可以控制游戏，是否一并导入？'))) return entries
  const key = lib.configprefix + 'config'
  const settings = JSON.parse(entries[key] ?? '{}')
  settings.extensions = settings.extensions?.filter((name: string) => !codes.includes(`${lib.configprefix}extension_${name}`))
  const others = Object.entries(entries).filter(([name]) => !codes.includes(name))
  return { ...Object.fromEntries(others), [key]: JSON.stringify(settings) }
}

/** What one start leaves for the next: no file does that. */
const OF_START = /_backup$|^(loadtime|asserver|playback|playbackmode|directstart|background|disable_extension|extensions_running)$/

/** Takes settings, saved data and code. */
const importEntries = async (record: Record<string, unknown>): Promise<ReturnType<typeof sift>> => {
  if (!keysLast()) throw new Error('There is no storage')
  const entries = Object.entries(record).filter(([key]) => !ownKeys().includes(key))
  if (!entries.every(([key, value]) => key.startsWith(lib.configprefix) && isText(value))) throw new Error('These are no stored texts')
  const key = lib.configprefix + 'config'
  const sifted = sift(JSON.parse(record[key] as string))
  const isRecord = (name: string, text: string): boolean => text.startsWith('{') && !OF_START.test(name.slice(lib.configprefix.length))
  const texts: Entries = {}
  for (const [name, text] of entries as [string, string][]) {
    if (isCode(name)) texts[name] = text
    else if (isRecord(name, text)) texts[name] = JSON.stringify(get.harmless(JSON.parse(text)))
  }
  replaceStorage(await withoutCode({ ...texts, [key]: JSON.stringify(sifted[0]) }))
  return sifted
}

/** What the file does not name stays. */
const importStores = async ({ config, data }: Record<string, unknown>): Promise<ReturnType<typeof sift>> => {
  const sifted = sift(config)
  if (!get.is.object(data)) throw new Error('The saved data is missing')
  const saved = get.harmless(data)
  if (!(await new Promise((resolve) => putSettings(sifted[0], saved, resolve)))) throw new Error('The settings were not stored')
  return sifted
}

export const importSettings = async (file: File): Promise<void> => {
  const text = await file.text()
  if (!text) return
  try {
    const record: unknown = JSON.parse(lib.init.decode(text))
    if (!get.is.object(record)) throw new Error('This is no record')
    const [taken, unfit] = await (lib.db ? importStores(record) : importEntries(record))
    overlaySettings(taken)
    tell(unfit ? `导入成功，已忽略${unfit}项无效的设置` : '导入成功')
  } catch (error) {
    console.error(error)
    return tell('导入失败')
  }
  storeLoadingTime(lib.config.max_loadtime)
  lib.init.background()
  game.reload()
}

/** The file moves in with the game's own music. */
export const importMusic = (file: File): void => {
  const name = 'custom' + (file.type.includes('ogg') ? '.ogg' : '.mp3')
  game.writeFile?.(file, 'audio/background', name, (error) => {
    if (error) return tell('导入失败')
    game.saveConfig('background_music_src', `${lib.assetURL}audio/background/${name}`)
    game.playBackgroundMusic()
  })
}
