/** What a mode remembers from game to game. */
import { define } from '../../base/define.ts'
import { assign, passedOver, type Place } from './config.ts'
import { type Makers, updateEntries } from './database.ts'
import { stopSaving } from './failure.ts'
import { readKey, writeKey, writeKeys } from './keys.ts'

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
      if (failed) stopSaving()
      lib.storage = get.is.object(saved) ? saved : {}
      then()
    })
  else {
    lib.storage = readKey(mode)
    then()
  }
}

const updateRecord = (mode: string, change: (record: Record<string, any>) => object, done: (stored: boolean) => void): void => {
  const make = (stored: unknown): object => change(get.is.object(stored) ? stored : {})
  if (_status.unsaved) done(true)
  else if (lib.db) updateEntries({ data: { [mode]: make } }, done)
  else done(writeKey(mode, make(readKey(mode))))
}

/** Changes settings, and the records of modes, together: all of it is stored, or nothing. */
export const updateAll = (settings: Makers, records: Makers): Promise<boolean> => {
  const config: Makers = Object.fromEntries(
    Object.entries(settings).map(([name, make]) => [name, (stored) => make(passedOver.has(name) ? undefined : stored)]),
  )
  if (lib.db) return new Promise((resolve) => updateEntries({ config, data: records }, resolve))
  const stored = readKey('config')
  for (const [name, make] of Object.entries(config)) assign(stored, name, make(stored[name]))
  const changed = Object.entries(records).map(([mode, make]) => [mode, make(readKey(mode)) as object])
  return Promise.resolve(writeKeys({ ...Object.fromEntries(changed), config: stored }))
}

export const placeOfSaved = (key: string, mode: string): Place => ({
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
    const { record, update } = placeOfSaved(key, mode)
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
