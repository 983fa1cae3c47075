/**
 * Extensions bring scenes and stages at every start. One that came earlier gives way to its new version; beside somebody's own it gets
 * a free name.
 */
import { changeSaved, type Saved, savedOf, type Sort, soundOf } from './saved.ts'

const SORTS = ['scene', 'stage'] as const

const stored: Partial<Record<Sort, unknown>> = {}
const brought: Record<Sort, Record<string, unknown>> = { scene: {}, stage: {} }

/** Their scripts add only what is missing, so what is stored lies aside until they have run. */
export const makeRoom = (): void => {
  for (const sort of SORTS) {
    stored[sort] = lib.storage[sort]
    lib.storage[sort] = {}
  }
}

/** What the player has reached in a stage is no difference. */
const textOf = (record: Saved[Sort]): string => JSON.stringify({ ...record, level: 0, brought: undefined })

const takeIn = (sort: Sort, all: Record<string, Saved[Sort]>, wanted: string, record: Saved[Sort]): void => {
  const isFormer = ([name, old]: [string, Saved[Sort]]): boolean =>
    old.brought === wanted || (name === wanted && textOf(old) === textOf(record))
  const [name, old] = Object.entries(soundOf(sort, all)).find(isFormer) ?? [get.uniqueName(wanted, all)]
  // An imported copy is the player's own.
  for (const other of Object.values(all)) if (other?.brought === wanted) delete other.brought
  all[name] = { ...record, name, brought: wanted }
  if (old && 'level' in old) Object.assign(all[name], { level: Math.min(old.level, (record as Stage).scenes.length - 1) })
}

export const importFromExtensions = (): void => {
  for (const sort of SORTS) {
    brought[sort] = soundOf(sort, lib.storage[sort])
    lib.storage[sort] = stored[sort]
    const records = Object.entries(brought[sort]) as [string, Saved[Sort]][]
    if (records.length)
      void changeSaved(sort, (all) => {
        for (const [name, record] of records) takeIn(sort, all, name, record)
      })
  }
}

/** The name under which an extension brings it, while it does. */
export const broughtAs = (sort: Sort, name: string): string | undefined => {
  const { brought: wanted } = savedOf(sort)[name]
  return wanted !== undefined && Object.hasOwn(brought[sort], wanted) ? wanted : undefined
}
