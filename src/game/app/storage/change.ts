/**
 * Changes stored data such as records, campaigns, decks and lists. The game may be open in a second tab, so this page's copy may be out
 * of date. A change is therefore a function that also runs on the stored value.
 */
import { define } from '../../base/define.ts'
import { type StoredValueAccess, createSettingAccess } from './config.ts'
import { createModeValueAccess } from './saved.ts'

declare global {
  /** The statistics of a mode, and the HTML that the menu shows for them. */
  interface ModeRecord {
    data: Record<string, any>
    str?: string
  }
}

/** Mutates its argument or returns a new value. Runs twice, in memory and on the stored value, so it must have no other side effects. */
type ChangeFunction<T> = (value: T) => T | void

export const hasSameType = (value: unknown, model: unknown): boolean =>
  value != null && typeof value === typeof model && Array.isArray(value) === Array.isArray(model)

const applyChange = <T>(change: ChangeFunction<T>, value: T): T => {
  const draft = structuredClone(value)
  return change(draft) ?? draft
}

const changeStoredValue = <T>({ record, key, update }: StoredValueAccess, init: T, change: ChangeFunction<T>): Promise<boolean> => {
  if (_status.reloading) return Promise.resolve(false)
  const before: T = hasSameType(record[key], init) ? record[key] : init
  const own = (record[key] = applyChange(change, before))
  let stored = own
  return new Promise((resolve) =>
    update(
      (value) => (stored = applyChange(change, hasSameType(value, init) ? (value as T) : before)),
      (done) => {
        // Undo a failed change, unless a later change has replaced the value.
        if (record[key] === own && !done) record[key] = before
        // Keep the object if the stored one is equal, because callers may hold a reference to it.
        else if (record[key] === own && JSON.stringify(own) !== JSON.stringify(stored)) record[key] = stored
        resolve(done)
      },
    ),
  )
}

/**
 * Each function changes the value in memory at once. If storing fails, the function undoes the change and resolves to false.
 * `init` replaces a missing or invalid value.
 */
const changeMethods = {
  /** Changes a setting. For settings of a mode, `local` is the mode's id, or true for the running mode. */
  changeConfig<T>(key: string, init: T, change: ChangeFunction<T>, local?: boolean | string): Promise<boolean> {
    return changeStoredValue(createSettingAccess(key, local), init, change)
  },
  /** Changes one value of a mode's saved data (`lib.storage[key]` for the running mode). */
  changeSaved<T>(key: string, init: T, change: ChangeFunction<T>, mode: string = lib.config.mode): Promise<boolean> {
    return changeStoredValue(createModeValueAccess(key, mode), init, change)
  },
  /** Changes the statistics (战绩) of a mode. */
  changeRecord(change: ChangeFunction<ModeRecord>, mode: string = lib.config.mode): Promise<boolean> {
    return game.changeConfig<Record<string, ModeRecord>>('gameRecord', {}, (records) => {
      records[mode] = applyChange(change, hasSameType(records[mode]?.data, {}) ? records[mode] : { data: {} })
    })
  },
  /** Adds items to a setting that is an array, or removes them. */
  changeList(key: string, items: string | string[], listed: boolean): Promise<boolean> {
    const named = [items].flat()
    return game.changeConfig<string[]>(key, [], (list) =>
      listed ? [...new Set([...list, ...named])] : list.filter((item) => !named.includes(item)),
    )
  },
}
define(game, changeMethods)

declare global {
  interface Game extends Of<typeof changeMethods> {}
}
