/** What a mode remembers from game to game. */
import { define } from '../../base/define.ts'
import { readKey, writeKey } from './keys.ts'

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
    game.getDB('data', mode, (saved: Record<string, any> | undefined) => {
      lib.storage = saved ?? {}
      then()
    })
  else {
    lib.storage = readKey(mode)
    then()
  }
}

const change = (record: Record<string, any>, key: string, value: unknown): void => {
  if (value == null) delete record[key]
  else record[key] = value
  record.version = lib.version
}

const saving = {
  /** Stores one value of a mode's record; without a value it is deleted, without a key the running mode's record is stored as it is. */
  save(key?: string | null, value?: unknown, mode: string = lib.config.mode): void {
    if (_status.reloading) return
    const running = mode === lib.config.mode
    if (key && running) change(lib.storage, key, value)
    if (!key || (running && lib.db)) {
      if (lib.db) game.putDB('data', lib.config.mode, get.copy(lib.storage))
      else writeKey(lib.config.mode, lib.storage)
    } else if (lib.db)
      game.getDB('data', mode, (saved: Record<string, any> = {}) => {
        change(saved, key, value)
        game.putDB('data', mode, saved)
      })
    else {
      const saved = readKey(mode)
      change(saved, key, value)
      writeKey(mode, saved)
    }
  },
}
define(game, saving)

type Saving = typeof saving
declare global {
  interface Game extends Saving {}
}

define(lib.init, { readSavedData })
declare global {
  interface Init {
    readSavedData: typeof readSavedData
  }
}
