/**
 * Merges imported settings and saved data with the player's own. Named items are added, under a new name if necessary. Arrays are
 * combined. If other values differ, the caller decides which one to keep.
 */
import { getDefaultSetting } from '../settings/validate.ts'
import { refersToLocalFile } from '../storage/device.ts'
import { isCampaign, SAVED_ITEM_LABELS, type SavedCampaign, getItemVersion, withoutNumber } from './versions.ts'

type Values = Record<string, any>

export interface MergeDecision {
  /** Returns whether an imported value replaces the player's own. `expected` is true if it should by default. */
  replaces(what: string, where?: string, expected?: boolean): boolean
  /** Called when an imported item, such as a deck, gets a new name. */
  renamed?(name: string): void
  /** Versions of campaigns, decks and other items that this device has exported or imported. */
  knownHere: Set<string>
  /** Versions that the exporting device had exported or imported. */
  knownThere: Set<string>
  /** Whether to keep both campaigns, in different slots, if the imported one does not replace the player's own. */
  keepsBoth?: boolean
  /** Called when an imported campaign is skipped, because no slot is free. */
  skipped?(slot: string, campaign: SavedCampaign): void
}

/** Maps the original names of imported piles to their names on this device. */
const pileNames = new Map<unknown, string>()

/** Matches settings whose arrays are merged with the imported ones. */
const MERGED_ARRAYS =
  /^(favouriteCharacter|customforbid|forbidai_user|recentIP|extensions|customBackgroundPack|knownVersions)$|^recentCharacter_|banned(cards)?$/

/** Whether a value contains no data, so that nothing is lost when it is replaced. */
const isEmpty = (value: unknown): boolean => (value && typeof value === 'object' ? Object.values(value).every(isEmpty) : !value)

/** Whether the player's own data equals imported data. Only the imported data is already sanitized. */
const isSameData = (own: unknown, other: unknown): boolean => JSON.stringify(get.sanitizeData(own)) === JSON.stringify(other)

/**
 * Merges imported decks, piles and other named items. By default, the later version of an item is kept. If an item was edited on both
 * devices, both versions are kept.
 */
const mergeNamedItems = (kind: string, own: unknown, others: Values, decision: MergeDecision, names?: Map<unknown, string>): Values => {
  const { replaces, renamed, knownHere, knownThere } = decision
  const all: Values = get.is.object(own) ? { ...own } : {}
  // If this device has only an item "A", import "A" before "A(1)". Otherwise, the imported "A(1)" could replace it.
  const imported = Object.entries(others).sort(([a], [b]) => Number(b in all) - Number(a in all))
  const versionsThere = new Set(imported.map(([name, item]) => getItemVersion(item, name)))
  const namesHere = new Map(Object.entries(all).map(([name, item]) => [getItemVersion(item, name), name]))
  // Do not replace items that the import contains unchanged.
  const replaceable = new Set(Object.keys(all).filter((name) => !versionsThere.has(getItemVersion(all[name], name))))
  for (const [wanted, item] of imported) {
    const base = get.sanitizeName(wanted)
    // Skip an item if its name is empty after sanitizing.
    if (!base) continue
    const version = getItemVersion(item, wanted)
    const isEarlier = knownHere.has(version)
    const canReplace = (name: string): boolean =>
      replaceable.has(name) && withoutNumber(name) === withoutNumber(base) && (isEarlier || knownThere.has(getItemVersion(all[name], name)))
    const name = namesHere.get(version) ?? [base, ...replaceable].find(canReplace) ?? get.uniqueName(wanted, all)
    names?.set(wanted, name)
    if (namesHere.has(version)) {
      // If both devices have the same stage, keep the higher level.
      if (item?.level > all[name].level) all[name] = { ...all[name], level: item.level }
      continue
    }
    if (replaceable.delete(name)) {
      if (!replaces(`为较${isEarlier ? '早' : '新'}的${kind}`, name, !isEarlier)) continue
    } else if (name !== base) renamed?.(name)
    all[name] = item?.name ? { ...item, name } : item
    namesHere.set(version, name)
  }
  return all
}

const mergeArrays = (own: unknown[], others: unknown[]): unknown[] => {
  const texts = new Set(own.map((item) => JSON.stringify(get.sanitizeData(item))))
  return [...own, ...others.filter((other) => !texts.has(JSON.stringify(other)))]
}

/** Adds missing entries. `replaces` decides whether an imported entry replaces an existing one. */
const mergeEntries = (own: Values, others: Values, replaces: (key: string) => boolean): Values => {
  const all = { ...own }
  for (const [key, other] of Object.entries(others))
    if (!isEmpty(other) && !isSameData(own[key], other) && (isEmpty(own[key]) || replaces(key))) all[key] = other
  return all
}

/** Returns the merged value of a setting. Piles must be merged before the settings that select one. */
export const mergeSetting = (name: string, own: any, other: any, decision: MergeDecision): unknown => {
  const selectsPile = name.startsWith('cardpilename')
  if (selectsPile) other = pileNames.get(other) ?? other
  const initial = getDefaultSetting(name)
  const isInitial = own == null || isSameData(own, initial) || (typeof own !== 'object' && String(own) === String(initial))
  if (isSameData(own ?? initial, other) || refersToLocalFile(name, own)) return own
  if (name === 'coin') return isInitial || (other && decision.replaces('金币', `${own} → ${other}`)) ? other : own
  if (name === 'customcardpile') return mergeNamedItems('牌堆', own, other, decision, pileNames)
  if (isInitial) return other
  // What an extension has saved, such as a level that the player has reached.
  const extension = initial === undefined && lib.config.extensions.find((each) => name.startsWith(`extension_${each}_`))
  if (extension) return decision.replaces('进度', extension) ? other : own
  // An import must not turn on the monthly reset of the ladder.
  if (name.startsWith('ladder_monthly')) return own
  if (name === 'gameRecord') return mergeEntries(own, other, (mode) => decision.replaces('战绩', get.translation(mode)))
  if (MERGED_ARRAYS.test(name)) return mergeArrays(own, other)
  // Settings without an option, such as positions on the screen, stay as they are on this device.
  const replacesSetting = (): boolean => (initial !== undefined || selectsPile) && decision.replaces('选项', undefined, true)
  if (get.is.object(own)) return mergeEntries(own, other, replacesSetting)
  return replacesSetting() ? other : own
}

/** The numbered slots for campaigns. Only the chess mode has them. */
const getCampaignSlots = (mode: string): Choices => (mode === 'chess' && (lib.mode.chess?.config?.chess_leader_save.item as Choices)) || {}

/** Whether a campaign differs from a new one, which has 300 money and three characters. */
export const hasProgress = (value: unknown): value is SavedCampaign =>
  isCampaign(value) && (value.money !== 300 || value.character.length > 3 || !!(value.dust || value.legend || value.arena || value._arena))

const formatCampaign = ({ money, character }: SavedCampaign): string => `金币${money}、武将${character.length}`

/** Whether `other` is a later state of the same campaign. */
const isContinued = (own: SavedCampaign, other: SavedCampaign, { knownHere, knownThere }: MergeDecision): boolean => {
  const changes = (other.changes ?? 0) - (own.changes ?? 0)
  if (knownThere.has(getItemVersion(own))) return changes >= 0
  // Old exports contain no known versions. For them, check that `own` is unchanged since its last export or import.
  return changes > 0 && !knownThere.has(getItemVersion(other)) && knownHere.has(getItemVersion(own))
}

/** Merges campaigns that are on both devices, and puts the others into free slots. */
const mergeCampaigns = (all: Values, others: Values, slots: Choices, decision: MergeDecision): void => {
  const { replaces, renamed, skipped, knownHere, keepsBoth } = decision
  const places = Object.keys(slots)
  const getSlotName = (place: string): string => '君主历程' + slots[place]
  const added: Record<string, SavedCampaign> = {}
  for (const slot of places.filter((each) => hasProgress(others[each]))) {
    const other: SavedCampaign = others[slot]
    const version = getItemVersion(other)
    const own = places.filter((place) => isCampaign(all[place]))
    const match =
      own.find((place) => other.begun && all[place].begun === other.begun) ?? own.find((place) => getItemVersion(all[place]) === version)
    if (!match) added[slot] = other
    else if (getItemVersion(all[match]) === version) all[match] = { ...other, ...all[match] }
    else if (
      !hasProgress(all[match]) ||
      replaces(getSlotName(match), `${formatCampaign(all[match])} → ${formatCampaign(other)}`, isContinued(all[match], other, decision))
    )
      all[match] = other
    // The player keeps both campaigns, so they must not share a start time.
    else if (keepsBoth && !knownHere.has(version)) added[slot] = { ...other, begun: undefined }
  }
  for (const [slot, campaign] of Object.entries(added)) {
    const free = [slot, ...places].find((place) => !hasProgress(all[place]) && (place === slot || !(place in added)))
    if (free || replaces('进度', getSlotName(slot))) all[free ?? slot] = campaign
    else skipped?.(slot, campaign)
    if (free && free !== slot) renamed?.(getSlotName(free))
  }
}

export const mergeSaved = (mode: string, stored: Values | undefined, others: Values, decision: MergeDecision): Values => {
  const all = { ...stored }
  const slots = getCampaignSlots(mode)
  mergeCampaigns(all, others, slots, decision)
  for (const [key, other] of Object.entries(others)) {
    if (key in slots && isCampaign(other)) continue
    const kind = get.own(SAVED_ITEM_LABELS, key)
    if (kind && get.is.object(other)) all[key] = mergeNamedItems(kind, all[key], other, decision)
    // Keep `false`, because it means that the player has switched a rule off.
    else if (all[key] == null || (typeof all[key] === 'object' && isEmpty(all[key]))) all[key] = other
    else if (get.is.object(other) && !isSameData(all[key], other) && decision.replaces('进度', get.translation(mode))) all[key] = other
  }
  return all
}
