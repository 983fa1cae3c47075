/**
 * Changing what is stored. The game may be open in a second tab, so what adds up (records, campaigns, decks, lists) is never
 * written from this page's copy: the change itself is applied to what is stored.
 */
import { define } from '../../base/define.ts'
import { type StoredValue, storedSetting } from './config.ts'
import { storedSavedData } from './saved.ts'

declare global {
  /** What is counted of a mode, and the markup that the menu shows of it. */
  interface ModeRecord {
    data: Record<string, any>
    str?: string
  }
}

/** Changes its argument, or answers a new value. It runs twice, on the page's copy and on what is stored: it must only compute. */
type Change<T> = (value: T) => T | void

export const isLike = (value: unknown, model: unknown): boolean =>
  value != null && typeof value === typeof model && Array.isArray(value) === Array.isArray(model)

const applied = <T>(change: Change<T>, value: T): T => {
  const draft = structuredClone(value)
  return change(draft) ?? draft
}

const changeAt = <T>({ record, key, update }: StoredValue, init: T, change: Change<T>): Promise<boolean> => {
  if (_status.reloading) return Promise.resolve(false)
  const before: T = isLike(record[key], init) ? record[key] : init
  const own = (record[key] = applied(change, before))
  let stored = own
  return new Promise((resolve) =>
    update(
      (value) => (stored = applied(change, isLike(value, init) ? (value as T) : before)),
      (done) => {
        // A later change has the last word, and whoever holds the page's copy keeps it while it is right.
        if (record[key] === own && !done) record[key] = before
        else if (record[key] === own && JSON.stringify(own) !== JSON.stringify(stored)) record[key] = stored
        resolve(done)
      },
    ),
  )
}

/** The page's copy changes at once. The answer says whether the change was stored: if not, it is undone and the player is told. */
const changing = {
  /** Changes a setting, or with `local` one of a mode (true for the running one); `init` stands in where there is none. */
  changeConfig<T>(key: string, init: T, change: Change<T>, local?: boolean | string): Promise<boolean> {
    return changeAt(storedSetting(key, local), init, change)
  },
  /** Changes one value of a mode's saved data: `lib.storage[key]` for the running mode. */
  changeSaved<T>(key: string, init: T, change: Change<T>, mode: string = lib.config.mode): Promise<boolean> {
    return changeAt(storedSavedData(key, mode), init, change)
  },
  /** Changes what 战绩 holds of a mode. */
  changeRecord(change: Change<ModeRecord>, mode: string = lib.config.mode): Promise<boolean> {
    return game.changeConfig<Record<string, ModeRecord>>('gameRecord', {}, (records) => {
      records[mode] = applied(change, isLike(records[mode]?.data, {}) ? records[mode] : { data: {} })
    })
  },
  /** Puts one or more items into a setting that is a list, or takes them out. */
  changeList(key: string, items: string | string[], listed: boolean): Promise<boolean> {
    const named = [items].flat()
    return game.changeConfig<string[]>(key, [], (list) =>
      listed ? [...new Set([...list, ...named])] : list.filter((item) => !named.includes(item)),
    )
  },
}
define(game, changing)

declare global {
  interface Game extends Of<typeof changing> {}
}
