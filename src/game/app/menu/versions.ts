/**
 * Finds out which version of a campaign, deck, pile, scene or stage is newer when players import it on another device. Each device stores
 * the versions that it has exported or imported. If an imported version is among them, the device's own version is newer.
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

/** Removes the number that an import may have added to a name, as in "name(1)". */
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

/** Returns the setting `knownVersions`, or an empty array if it is missing or invalid. */
export const getKnownVersions = ({ knownVersions }: Record<string, any>): string[] => (Array.isArray(knownVersions) ? knownVersions : [])

/** Adds versions to the setting `knownVersions`. */
export const storeVersions = (versions: string[], records: Updaters = {}): Promise<boolean> => {
  const addKnownVersions = (knownVersions: unknown): string[] =>
    [...new Set([...versions, ...getKnownVersions({ knownVersions })])].slice(0, MAX_KNOWN_VERSIONS)
  // Do not report a failure: its only effect is that the next import asks more questions.
  return updateSettingsAndData({ knownVersions: addKnownVersions }, records, false)
}
