/**
 * Extensions add scenes and stages at every start. A new version replaces the old one. If the player has made something with the same
 * name, the new record gets a free name.
 */
import { changeSaved, type Saved, savedOf, type Sort, selectValid } from './saved.ts'

const SORTS = ['scene', 'stage'] as const

const stored: Partial<Record<Sort, unknown>> = {}
const brought: Record<Sort, Record<string, unknown>> = { scene: {}, stage: {} }

/** Extensions only add what is missing, so the stored data is set aside until they have run. */
export const setAsideStored = (): void => {
  for (const sort of SORTS) {
    stored[sort] = lib.storage[sort]
    lib.storage[sort] = {}
  }
}

/** Returns a record as text, to compare it. The player's progress is left out. */
const textOf = (record: Saved[Sort]): string => JSON.stringify({ ...record, level: 0, brought: undefined })

const importRecord = (sort: Sort, all: Record<string, Saved[Sort]>, wanted: string, record: Saved[Sort]): void => {
  const isOldVersion = ([name, old]: [string, Saved[Sort]]): boolean =>
    old.brought === wanted || (name === wanted && textOf(old) === textOf(record))
  const [name, old] = Object.entries(selectValid(sort, all)).find(isOldVersion) ?? [get.uniqueName(wanted, all)]
  // The extension no longer updates other copies. They belong to the player now.
  for (const other of Object.values(all)) if (other?.brought === wanted) delete other.brought
  all[name] = { ...record, name, brought: wanted }
  if (old && 'level' in old) Object.assign(all[name], { level: Math.min(old.level, (record as Stage).scenes.length - 1) })
}

export const importFromExtensions = (): void => {
  for (const sort of SORTS) {
    brought[sort] = selectValid(sort, lib.storage[sort])
    lib.storage[sort] = stored[sort]
    const records = Object.entries(brought[sort]) as [string, Saved[Sort]][]
    if (records.length)
      void changeSaved(sort, (all) => {
        for (const [name, record] of records) importRecord(sort, all, name, record)
      })
  }
}

/** Returns the name under which an active extension adds the record, or undefined. */
export const findExtensionName = (sort: Sort, name: string): string | undefined => {
  const { brought: wanted } = savedOf(sort)[name]
  return wanted !== undefined && Object.hasOwn(brought[sort], wanted) ? wanted : undefined
}
