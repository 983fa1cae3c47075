/** Saved data that a mode keeps between games, such as campaigns and decks. */
import { define } from '../../base/define.ts'
import { setOrDelete, rejectedSettings, type StoredValueAccess } from './config.ts'
import { type Updaters, updateEntries } from './database.ts'
import { disableSaving } from './errors.ts'
import { readLocalObject, writeLocalObject, writeLocalObjects } from './localstorage.ts'

declare global {
  interface Lib {
    /** The saved data of the running mode. */
    storage: Record<string, any>
  }
}
lib.storage = {}

/** Reads the saved data of the running mode into `lib.storage`. */
export const readSavedData = (then: () => void): void => {
  const { mode } = lib.config
  if (lib.db)
    game.getDB('data', mode, (saved: unknown, failed) => {
      if (failed) disableSaving()
      lib.storage = get.is.object(saved) ? saved : {}
      then()
    })
  else {
    lib.storage = readLocalObject(mode)
    then()
  }
}

const updateModeData = (mode: string, change: (record: Record<string, any>) => object, done: (stored: boolean) => void): void => {
  const updateStoredData = (stored: unknown): object => change(get.is.object(stored) ? stored : {})
  if (_status.savingDisabled) done(true)
  else if (lib.db) updateEntries({ data: { [mode]: updateStoredData } }, done)
  else done(writeLocalObject(mode, updateStoredData(readLocalObject(mode))))
}

/** Updates settings and the saved data of modes together: all or none. A failure is reported to the player unless `shouldReport` is false. */
export const updateSettingsAndData = (settings: Updaters, records: Updaters, shouldReport = true): Promise<boolean> => {
  const config: Updaters = Object.fromEntries(
    Object.entries(settings).map(([name, updater]) => [name, (stored) => updater(rejectedSettings.has(name) ? undefined : stored)]),
  )
  if (lib.db) return new Promise((resolve) => updateEntries({ config, data: records }, resolve, shouldReport))
  const stored = readLocalObject('config')
  for (const [name, updater] of Object.entries(config)) setOrDelete(stored, name, updater(stored[name]))
  const changed = Object.entries(records).map(([mode, updater]) => [mode, updater(readLocalObject(mode)) as object])
  return Promise.resolve(writeLocalObjects({ ...Object.fromEntries(changed), config: stored }, shouldReport))
}

export const createModeValueAccess = (key: string, mode: string): StoredValueAccess => ({
  record: mode === lib.config.mode ? lib.storage : {},
  key,
  update(updater, done) {
    const changeValue = (record: Record<string, any>): object => {
      setOrDelete(record, key, updater(record[key]))
      return { ...record, version: lib.version }
    }
    updateModeData(mode, changeValue, done)
  },
})

const savedDataMethods = {
  /** Stores a value in a mode's saved data. Without a key, stores all of `lib.storage`. */
  save(key?: string | null, value?: unknown, mode: string = lib.config.mode): void {
    if (_status.reloading) return
    const ignoreResult = (): void => {}
    if (!key) return updateModeData(lib.config.mode, () => lib.storage, ignoreResult)
    const { record, update } = createModeValueAccess(key, mode)
    setOrDelete(record, key, value)
    record.version = lib.version
    update(() => value, ignoreResult)
  },
}
define(game, savedDataMethods)

declare global {
  interface Game extends Of<typeof savedDataMethods> {}
}

define(lib.init, { readSavedData })
declare global {
  interface Init {
    readSavedData: typeof readSavedData
  }
}
