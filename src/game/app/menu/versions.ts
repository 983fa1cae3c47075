/**
 * Versions of what players edit on several devices: campaigns, decks, piles, scenes and stages. Each device remembers the versions that it
 * has exported or imported. If an import contains one of these versions, the item on the device is newer.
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

/** Labels for the kinds of saved items that players give names to. */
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
 * Returns a hash of an item's content and name. Ignores the progress in a stage, the origin of a scene and the start time of a campaign.
 * Sanitizes the item, so that it has the same hash after an import.
 */
export const getItemVersion = (item: unknown, name = ''): string => {
  const content = get.is.object(item) ? { ...item, name: undefined, level: undefined, brought: undefined, begun: undefined } : item
  return bytesToHex(sha256(utf8ToBytes(JSON.stringify([withoutNumber(name), get.sanitizeData(content)])))).slice(0, 12)
}

/** Returns the versions of all items in these settings and saved data. */
export const listVersions = ({ customcardpile = {} }: Record<string, any>, saved: Record<string, any>): string[] => {
  const records = Object.values(saved)
  const named = [customcardpile, ...records.flatMap((record) => Object.keys(SAVED_ITEM_LABELS).map((key) => record[key] ?? {}))]
  return [
    ...records.flatMap((record) => Object.values(record).filter(isCampaign)).map((campaign) => getItemVersion(campaign)),
    ...named.flatMap((items) => Object.entries(items).map(([name, item]) => getItemVersion(item, name))),
  ]
}

/** Returns the known versions in stored or imported settings, which may be invalid. */
export const getKnownVersions = ({ knownVersions }: Record<string, any>): string[] => (Array.isArray(knownVersions) ? knownVersions : [])

/** Remembers versions that this device has exported or imported. */
export const storeVersions = (versions: string[], records: Updaters = {}): Promise<boolean> => {
  const addKnownVersions = (knownVersions: unknown): string[] =>
    [...new Set([...versions, ...getKnownVersions({ knownVersions })])].slice(0, MAX_KNOWN_VERSIONS)
  // A failure needs no report: it only makes the next import ask more questions.
  return updateSettingsAndData({ knownVersions: addKnownVersions }, records, false)
}
