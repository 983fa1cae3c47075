/** Determines which files an update needs. */
import { UPDATE_RECORD } from '../../../shell/staging.ts'
import type { UpdateRecord } from '../../../shell/manifests.ts'

/** The folder with the libraries of the desktop app. */
const LIBRARY_FOLDER = 'node_modules/'

/** Whether a version is older than another one. For example, 1.9.9 is older than 1.9.10, and 1.9 is older than 1.9.1. */
const isOlderVersion = (version: string, other: string): boolean => version.localeCompare(other, 'en', { numeric: true }) < 0

/** Returns the files that have changed since the running version, or undefined if the record does not list them. */
const listChangedFiles = ({ update, files, dev }: UpdateRecord, runningVersion: string, forDevelopers: boolean): string[] | undefined => {
  if (forDevelopers) return Array.isArray(dev) ? dev : undefined
  return update && !isOlderVersion(runningVersion, update) ? files : undefined
}

/** Returns the paths of the files to download. `sources` are the paths of all program files. */
export const planUpdate = (record: UpdateRecord, sources: string[], runningVersion: string, forDevelopers = false): string[] => {
  const entries = [...(listChangedFiles(record, runningVersion, forDevelopers) ?? sources), UPDATE_RECORD]
  const prefixes = entries.filter((entry) => entry.includes('*')).map((entry) => entry.split('*')[0])
  const paths = new Set([
    ...entries.filter((entry) => !entry.includes('*')),
    ...prefixes.flatMap((prefix) => sources.filter((path) => path.startsWith(prefix))),
  ])
  return [...paths].filter((path) => (path.startsWith('theme/') ? path.endsWith('.css') : record.node || !path.startsWith(LIBRARY_FOLDER)))
}
