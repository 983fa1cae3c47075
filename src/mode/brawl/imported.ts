/**
 * Imports the scenes and stages of extensions at every start. A new version replaces the old one. If the player has created a scene or
 * stage with the same name, the imported one is renamed.
 */
import { changeSaved, type Saved, getSaved, type RecordKind, filterValid } from './saved.ts'

const KINDS = ['scene', 'stage'] as const

const storedRecords: Partial<Record<RecordKind, unknown>> = {}
const extensionRecords: Record<RecordKind, Record<string, unknown>> = { scene: {}, stage: {} }

/** Hides the stored scenes and stages while extensions load. Otherwise extensions would skip names that are already stored. */
export const hideStoredRecords = (): void => {
  for (const kind of KINDS) {
    storedRecords[kind] = lib.storage[kind]
    lib.storage[kind] = {}
  }
}

/** Returns a scene or stage as JSON without the player's progress, to compare versions. */
const toJson = (record: Saved[RecordKind]): string => JSON.stringify({ ...record, level: 0, brought: undefined })

const importRecord = (kind: RecordKind, all: Record<string, Saved[RecordKind]>, originalName: string, record: Saved[RecordKind]): void => {
  const isOldVersion = ([name, old]: [string, Saved[RecordKind]]): boolean =>
    old.brought === originalName || (name === originalName && toJson(old) === toJson(record))
  const [name, old] = Object.entries(filterValid(kind, all)).find(isOldVersion) ?? [get.uniqueName(originalName, all)]
  // Link only one scene or stage to the extension. Other copies become the player's own.
  for (const other of Object.values(all)) if (other?.brought === originalName) delete other.brought
  all[name] = { ...record, name, brought: originalName }
  if (old && 'level' in old) Object.assign(all[name], { level: Math.min(old.level, (record as Stage).scenes.length - 1) })
}

export const importFromExtensions = (): void => {
  for (const kind of KINDS) {
    extensionRecords[kind] = filterValid(kind, lib.storage[kind])
    lib.storage[kind] = storedRecords[kind]
    const records = Object.entries(extensionRecords[kind]) as [string, Saved[RecordKind]][]
    if (records.length)
      void changeSaved(kind, (all) => {
        for (const [name, record] of records) importRecord(kind, all, name, record)
      })
  }
}

/** Returns the name that an active extension uses for this scene or stage, or undefined if no extension adds it. */
export const findExtensionName = (kind: RecordKind, name: string): string | undefined => {
  const { brought: originalName } = getSaved(kind)[name]
  return originalName !== undefined && Object.hasOwn(extensionRecords[kind], originalName) ? originalName : undefined
}
