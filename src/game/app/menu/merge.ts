/**
 * Merges imported settings and saved data with those on this device. Named items are added, under a new name if necessary. Arrays are
 * combined. Other values can only replace those on this device, and the caller decides about that.
 */
import { defaultOf } from '../settings/validate.ts'
import { refersToLocalFile } from '../storage/device.ts'

type Values = Record<string, any>

export interface Decision {
  /** Whether an imported value replaces the player's own. `where` names the part, such as a mode. If `expected`, "yes" is the default. */
  replaces(what: string, where?: string, expected?: boolean): boolean
  /** Called when an item was imported under a new name. */
  renamed?(name: string): void
}

const pileNames = new Map<unknown, string>()

/** Settings that are arrays of the player's own items. */
const LISTS = /^(favouriteCharacter|customforbid|forbidai_user|recentIP|extensions|customBackgroundPack)$|^recentCharacter_|banned(cards)?$/
/** Saved data whose keys are names given by players. */
const NAMED = ['deckList', 'scene', 'stage']

/** Whether nothing is lost when the value is replaced. */
const isEmpty = (value: unknown): boolean => (value && typeof value === 'object' ? Object.values(value).every(isEmpty) : !value)

/** Imported texts have been sanitized, so the player's own are sanitized for the comparison. */
const isSame = (own: unknown, other: unknown): boolean => JSON.stringify(get.sanitizeData(own)) === JSON.stringify(other)

/** Returns the content to compare: without the name, the progress and the player who brought it. */
const contentOf = (thing: unknown): unknown =>
  get.is.object(thing) ? { ...thing, name: undefined, level: undefined, brought: undefined } : thing

const withoutNumber = (name: string): string => name.replace(/(\(\d+\))+$/, '')

const mergeNamed = (own: unknown, others: Values, { renamed }: Decision, names?: Map<unknown, string>): Values => {
  const all: Values = get.is.object(own) ? { ...own } : {}
  for (const [wanted, thing] of Object.entries(others)) {
    const base = get.sanitizeName(wanted)
    // The name contained nothing but HTML.
    if (!base) continue
    // An item that was exported and imported again may have got a number.
    const here = Object.keys(all).find(
      (name) => withoutNumber(name) === withoutNumber(base) && isSame(contentOf(all[name]), contentOf(thing)),
    )
    const name = here ?? get.uniqueName(wanted, all)
    names?.set(wanted, name)
    if (here !== undefined) continue
    all[name] = thing?.name ? { ...thing, name } : thing
    if (name !== base) renamed?.(name)
  }
  return all
}

const mergeLists = (own: unknown[], others: unknown[]): unknown[] => [
  ...own,
  ...others.filter((other) => !own.some((item) => isSame(item, other))),
]

/** Adds the entries that are missing. `replaces` decides about the others. */
const mergeEntries = (own: Values, others: Values, replaces: (key: string) => boolean): Values => {
  const all = { ...own }
  for (const [key, other] of Object.entries(others))
    if (!isEmpty(other) && !isSame(own[key], other) && (isEmpty(own[key]) || replaces(key))) all[key] = other
  return all
}

/** Returns the merged value of a setting. Piles must be merged before the settings that select one. */
export const mergeSetting = (name: string, own: any, other: any, decision: Decision): unknown => {
  const choosesPile = name.startsWith('cardpilename')
  if (choosesPile) other = pileNames.get(other) ?? other
  const initial = defaultOf(name)
  const isInitial = own == null || isSame(own, initial) || (typeof own !== 'object' && String(own) === String(initial))
  if (isSame(own ?? initial, other) || refersToLocalFile(name, own)) return own
  if (name === 'coin') return isInitial || (other && decision.replaces('金币', `${own} → ${other}`)) ? other : own
  if (name === 'customcardpile') return mergeNamed(own, other, decision, pileNames)
  if (isInitial) return other
  // Importing `true` would reset the ladder of this device next month.
  if (name.startsWith('ladder_monthly')) return own
  if (name === 'gameRecord') return mergeEntries(own, other, (mode) => decision.replaces('战绩', get.translation(mode)))
  if (LISTS.test(name)) return mergeLists(own, other)
  // Settings without an option, such as positions on the screen, stay as they are on this device.
  const replaces = (): boolean => (initial !== undefined || choosesPile) && decision.replaces('选项', undefined, true)
  if (get.is.object(own)) return mergeEntries(own, other, replaces)
  return replaces() ? other : own
}

/** The fields used to compare two saved campaigns. */
interface SavedCampaign {
  begun?: number
  changes?: number
  money: number
  character: string[]
}

/** The numbered slots for campaigns, which only the chess mode has. */
const slotsOf = (mode: string): Choices => (mode === 'chess' && (lib.mode.chess?.config?.chess_leader_save.item as Choices)) || {}

export const isCampaign = (value: any): value is SavedCampaign => Array.isArray(value?.character)

const summaryOf = ({ money, character }: SavedCampaign): string => `金币${money}、武将${character.length}`

/** Whether `other` is a later state of the same campaign and contains the whole collection. */
const isLaterState = (own: SavedCampaign, other: SavedCampaign): boolean =>
  (other.changes ?? 0) > (own.changes ?? 0) && own.character.every((id) => other.character.includes(id))

/** Ignores the start time, which is missing in files of older versions. */
const isSameState = ({ begun: _here, ...own }: SavedCampaign, { begun: _there, ...other }: SavedCampaign): boolean => isSame(own, other)

/** Puts known campaigns into their own slots and the others into free slots, while there are any. */
const mergeCampaigns = (all: Values, others: Values, slots: Choices, { replaces, renamed }: Decision): void => {
  const places = Object.keys(slots)
  const nameOf = (place: string): string => '君主历程' + slots[place]
  const newCampaigns: string[] = []
  for (const slot of places.filter((each) => isCampaign(others[each]))) {
    const other: SavedCampaign = others[slot]
    const own = places.filter((place) => isCampaign(all[place]))
    const home = own.find((place) => other.begun && all[place].begun === other.begun) ?? own.find((place) => isSameState(all[place], other))
    if (!home) newCampaigns.push(slot)
    else if (isSameState(all[home], other)) all[home] = { ...other, ...all[home] }
    else if (replaces(nameOf(home), `${summaryOf(all[home])} → ${summaryOf(other)}`, isLaterState(all[home], other))) all[home] = other
  }
  for (const slot of newCampaigns) {
    const free = [slot, ...places].find((place) => !isCampaign(all[place]) && (place === slot || !newCampaigns.includes(place)))
    if (free || replaces('进度', nameOf(slot))) all[free ?? slot] = others[slot]
    if (free && free !== slot) renamed?.(nameOf(free))
  }
}

export const mergeSaved = (mode: string, stored: Values | undefined, others: Values, decision: Decision): Values => {
  const all = { ...stored }
  const slots = slotsOf(mode)
  mergeCampaigns(all, others, slots, decision)
  for (const [key, other] of Object.entries(others)) {
    if (key in slots && isCampaign(other)) continue
    if (NAMED.includes(key) && get.is.object(other)) all[key] = mergeNamed(all[key], other, decision)
    // `false` is kept: the player has switched a rule off.
    else if (all[key] == null || (typeof all[key] === 'object' && isEmpty(all[key]))) all[key] = other
    else if (get.is.object(other) && !isSame(all[key], other) && decision.replaces('进度', get.translation(mode))) all[key] = other
  }
  return all
}
