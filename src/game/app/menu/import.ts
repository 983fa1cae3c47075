/** Files of the player's own: exported settings, and music. An import is checked whole before anything is changed. */
import { ask, tell } from '../../view/screen/ask.ts'
import { overlaySettings } from '../storage/config.ts'
import { putSettings } from '../storage/database.ts'

type Entries = Record<string, string>

/** These belong to the device: the marker of an installation, and the key by which online rooms know the player. */
const ownKeys = (): string[] => ['tavrik_inited', lib.configprefix + 'key']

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

/** Settings and saved data lie as records in their texts. */
const cleaned = (key: string, text: string): string =>
  isCode(key) || !text.trimStart().startsWith('{') ? text : JSON.stringify(get.harmless(JSON.parse(text)))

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

const importEntries = async (record: Record<string, unknown>): Promise<void> => {
  const entries = Object.entries(record).filter(([key]) => !ownKeys().includes(key))
  if (!entries.every(([key, value]) => key.startsWith(lib.configprefix) && isText(value))) throw new Error('These are no stored texts')
  const texts = (entries as [string, string][]).map(([key, text]) => [key, cleaned(key, text)])
  replaceStorage(await withoutCode(Object.fromEntries(texts)))
}

/** What the file does not name stays. */
const importStores = ({ config, data }: Record<string, unknown>): Promise<void> =>
  new Promise((resolve, reject) => {
    if (!get.is.object(config) || !get.is.object(data)) throw new Error('Settings or saved data are missing')
    putSettings(config, data, (stored) => {
      if (!stored) return reject(new Error('The settings were not stored'))
      overlaySettings(config)
      resolve()
    })
  })

export const importSettings = async (file: File): Promise<void> => {
  const text = await file.text()
  if (!text) return
  try {
    const record: unknown = JSON.parse(lib.init.decode(text))
    if (!get.is.object(record)) throw new Error('This is no record')
    await (lib.db ? importStores(get.harmless(record)) : importEntries(record))
  } catch (error) {
    console.error(error)
    return tell('导入失败')
  }
  tell('导入成功')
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
