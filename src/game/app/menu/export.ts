/** The file with which a player takes settings and saved data along. */
import { tell } from '../../view/screen/ask.ts'
import { storedOptions } from '../settings/catalogue.ts'
import { readStore } from '../storage/database.ts'

/** What is stored under keys of this game, but for the one by which online rooms know the player. */
const storedTexts = (): Record<string, string> =>
  Object.fromEntries(
    Object.entries(localStorage as Record<string, string>).filter(
      ([key]) => key.startsWith(lib.configprefix) && key !== lib.configprefix + 'key',
    ),
  )

/** An import keeps what the file does not name, so it names the options that were never changed, too. */
const storedRecords = async (): Promise<object> => {
  const unchanged = Object.fromEntries(Array.from(storedOptions(), ([name, { init }]) => [name, init]))
  return { config: { ...unchanged, ...(await readStore('config')) }, data: await readStore('data') }
}

export const exportSettings = async (): Promise<void> => {
  try {
    const record = lib.db ? await storedRecords() : storedTexts()
    game.export(lib.init.encode(JSON.stringify(record)), `Velkar - 数据 - ${new Date().toLocaleString()}`)
  } catch (error) {
    console.error(error)
    tell('导出失败')
  }
}
