/**
 * Versions of what players edit on several devices: campaigns, decks, piles, scenes and stages. A device remembers each version that it
 * exports or imports. If another device remembers the version on this device, the version there is later, and can replace it.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import type { Updaters } from '../storage/database.ts'
import { updateSettingsAndData } from '../storage/saved.ts'

declare global {
  interface Config {
    /** Versions that this device has exported or imported, the latest first. */
    knownVersions?: string[]
  }
}

const MAX_KNOWN_VERSIONS = 1000

/** Saved data whose keys are names given by players, and what the player calls them. */
export const SAVED_ITEM_LABELS: Record<string, string> = { deckList: '卡组', scene: '场景', stage: '关卡' }

/** The fields used to compare two saved campaigns. */
export interface SavedCampaign {
  begun?: number
  changes?: number
  money: number
  dust?: number
  legend?: number
  character: string[]
  arena?: object
  _arena?: object
}

export const isCampaign = (value: any): value is SavedCampaign => Array.isArray(value?.character)

/** Removes the number that an item may have got during an import, as in "name(1)". */
export const withoutNumber = (name: string): string => get.sanitizeName(name).replace(/(\(\d+\))+$/, '')

/**
 * Returns a hash of the content and the name, if the player has given one. The progress in a stage, the origin and the start time do not
 * count. Imported texts have been sanitized, so all texts are sanitized for the comparison.
 */
export const versionOf = (item: unknown, name = ''): string => {
  const content = get.is.object(item) ? { ...item, name: undefined, level: undefined, brought: undefined, begun: undefined } : item
  return bytesToHex(sha256(utf8ToBytes(JSON.stringify([withoutNumber(name), get.sanitizeData(content)])))).slice(0, 12)
}

/** Returns the versions of all items in these settings and saved data. */
export const listVersions = ({ customcardpile = {} }: Record<string, any>, saved: Record<string, any>): string[] => {
  const records = Object.values(saved)
  const named = [customcardpile, ...records.flatMap((record) => Object.keys(SAVED_ITEM_LABELS).map((key) => record[key] ?? {}))]
  return [
    ...records.flatMap((record) => Object.values(record).filter(isCampaign)).map((campaign) => versionOf(campaign)),
    ...named.flatMap((items) => Object.entries(items).map(([name, item]) => versionOf(item, name))),
  ]
}

/** Returns the known versions in stored or imported settings, which may be invalid. */
export const knownVersionsIn = ({ knownVersions }: Record<string, any>): string[] => (Array.isArray(knownVersions) ? knownVersions : [])

/** Stores versions as known. If the storage is full, the next import only asks more often. */
export const storeVersions = (versions: string[], records: Updaters = {}): Promise<boolean> => {
  const addKnownVersions = (knownVersions: unknown): string[] =>
    [...new Set([...versions, ...knownVersionsIn({ knownVersions })])].slice(0, MAX_KNOWN_VERSIONS)
  return updateSettingsAndData({ knownVersions: addKnownVersions }, records, false)
}
