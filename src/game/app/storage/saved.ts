/** What a mode remembers from game to game. */
import { define } from '../../base/define.ts'
import { assign, rejectedSettings, type StoredValue } from './config.ts'
import { type Updaters, updateEntries } from './database.ts'
import { disableSaving } from './errors.ts'
import { readLocal, writeLocal, writeAllLocal } from './localstorage.ts'

declare global {
  interface Lib {
    /** The saved data of the running mode. */
    storage: Record<string, any>
  }
}
lib.storage = {}

/** Reads the running mode's record into `lib.storage`, and goes on. */
export const readSavedData = (then: () => void): void => {
  const { mode } = lib.config
  if (lib.db)
    game.getDB('data', mode, (saved: unknown, failed) => {
      if (failed) disableSaving()
      lib.storage = get.is.object(saved) ? saved : {}
      then()
    })
  else {
    lib.storage = readLocal(mode)
    then()
  }
}

const updateRecord = (mode: string, change: (record: Record<string, any>) => object, done: (stored: boolean) => void): void => {
  const make = (stored: unknown): object => change(get.is.object(stored) ? stored : {})
  if (_status.savingDisabled) done(true)
  else if (lib.db) updateEntries({ data: { [mode]: make } }, done)
  else done(writeLocal(mode, make(readLocal(mode))))
}

/** Changes settings, and the records of modes, together: all of it is stored, or nothing. */
export const updateAll = (settings: Updaters, records: Updaters): Promise<boolean> => {
  const config: Updaters = Object.fromEntries(
    Object.entries(settings).map(([name, make]) => [name, (stored) => make(rejectedSettings.has(name) ? undefined : stored)]),
  )
  if (lib.db) return new Promise((resolve) => updateEntries({ config, data: records }, resolve))
  const stored = readLocal('config')
  for (const [name, make] of Object.entries(config)) assign(stored, name, make(stored[name]))
  const changed = Object.entries(records).map(([mode, make]) => [mode, make(readLocal(mode)) as object])
  return Promise.resolve(writeAllLocal({ ...Object.fromEntries(changed), config: stored }))
}

export const storedSavedData = (key: string, mode: string): StoredValue => ({
  record: mode === lib.config.mode ? lib.storage : {},
  key,
  update(make, done) {
    const change = (record: Record<string, any>): object => {
      assign(record, key, make(record[key]))
      return { ...record, version: lib.version }
    }
    updateRecord(mode, change, done)
  },
})

const saving = {
  /** Stores one value of a mode's record; without a value it is deleted, without a key the running mode's record is stored as it is. */
  save(key?: string | null, value?: unknown, mode: string = lib.config.mode): void {
    if (_status.reloading) return
    const unheard = (): void => {}
    if (!key) return updateRecord(lib.config.mode, () => lib.storage, unheard)
    const { record, update } = storedSavedData(key, mode)
    assign(record, key, value)
    record.version = lib.version
    update(() => value, unheard)
  },
}
define(game, saving)

declare global {
  interface Game extends Of<typeof saving> {}
}

define(lib.init, { readSavedData })
declare global {
  interface Init {
    readSavedData: typeof readSavedData
  }
}
