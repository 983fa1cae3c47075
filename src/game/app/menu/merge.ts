/**
 * Settings and saved data from elsewhere, joined with what is here. What has a name moves in beside its namesake, lists are put
 * together. The rest can only replace what is here: whoever joins decides about that.
 */
import { defaultOf } from '../settings/validate.ts'
import { refersToLocalFile } from '../storage/device.ts'

type Values = Record<string, any>

export interface Decision {
  /** Whether the other one replaces what the player has here; `where` names a part, such as the mode. `expected`: unless the player says no. */
  replaces(what: string, where?: string, expected?: boolean): boolean
  /** Something came in under another name than it had. */
  renamed?(name: string): void
}

/** What piles from elsewhere are called here. */
const pileNames = new Map<unknown, string>()

/** Settings that are lists of the player's own, not switches. */
const LISTS = /^(favouriteCharacter|customforbid|forbidai_user|recentIP|extensions|customBackgroundPack)$|^recentCharacter_|banned(cards)?$/
/** What modes save by names that people give. */
const NAMED = ['deckList', 'scene', 'stage']

/** Nothing that anybody would miss: no value, zero, or a record of such. */
const isEmpty = (value: unknown): boolean => (value && typeof value === 'object' ? Object.values(value).every(isEmpty) : !value)

/** Texts from a file have been cleaned. */
const isSame = (own: unknown, other: unknown): boolean => JSON.stringify(get.sanitizeData(own)) === JSON.stringify(other)

/** What somebody made, without its name, how far it has been played and who has brought it. */
const workOf = (thing: unknown): unknown =>
  get.is.object(thing) ? { ...thing, name: undefined, level: undefined, brought: undefined } : thing

const unnumbered = (name: string): string => name.replace(/(\(\d+\))+$/, '')

const joinNamed = (own: unknown, others: Values, { renamed }: Decision, names?: Map<unknown, string>): Values => {
  const all: Values = get.is.object(own) ? { ...own } : {}
  for (const [wanted, thing] of Object.entries(others)) {
    const base = get.sanitizeName(wanted)
    // It was nothing but markup.
    if (!base) continue
    // After a way to another device and back it may have a number.
    const here = Object.keys(all).find((name) => unnumbered(name) === unnumbered(base) && isSame(workOf(all[name]), workOf(thing)))
    const name = here ?? get.uniqueName(wanted, all)
    names?.set(wanted, name)
    if (here !== undefined) continue
    all[name] = thing?.name ? { ...thing, name } : thing
    if (name !== base) renamed?.(name)
  }
  return all
}

const joinLists = (own: unknown[], others: unknown[]): unknown[] => [
  ...own,
  ...others.filter((other) => !own.some((item) => isSame(item, other))),
]

/** Entries that one side does not have are put together. */
const joinEntries = (own: Values, others: Values, replaces: (key: string) => boolean): Values => {
  const all = { ...own }
  for (const [key, other] of Object.entries(others))
    if (!isEmpty(other) && !isSame(own[key], other) && (isEmpty(own[key]) || replaces(key))) all[key] = other
  return all
}

/** A setting as it is stored from now on. Piles come before the choice of one. */
export const mergeSetting = (name: string, own: any, other: any, decision: Decision): unknown => {
  const choosesPile = name.startsWith('cardpilename')
  if (choosesPile) other = pileNames.get(other) ?? other
  const initial = defaultOf(name)
  const isInitial = own == null || isSame(own, initial) || (typeof own !== 'object' && String(own) === String(initial))
  if (isSame(own ?? initial, other) || refersToLocalFile(name, own)) return own
  if (name === 'coin') return isInitial || (other && decision.replaces('金币', `${own} → ${other}`)) ? other : own
  if (name === 'customcardpile') return joinNamed(own, other, decision, pileNames)
  if (isInitial) return other
  // Else the ladder that is kept here would begin anew next month.
  if (name.startsWith('ladder_monthly')) return own
  if (name === 'gameRecord') return joinEntries(own, other, (mode) => decision.replaces('战绩', get.translation(mode)))
  if (LISTS.test(name)) return joinLists(own, other)
  // What no option shows is remembered by the way, and each device has its own.
  const replaces = (): boolean => (initial !== undefined || choosesPile) && decision.replaces('选项', undefined, true)
  if (get.is.object(own)) return joinEntries(own, other, replaces)
  return replaces() ? other : own
}

/** What is compared of one. */
interface SavedCampaign {
  begun?: number
  changes?: number
  money: number
  character: string[]
}

/** The campaigns of the chess mode have numbers for names, and there are no more than these. */
const slotsOf = (mode: string): Choices => (mode === 'chess' && (lib.mode.chess?.config?.chess_leader_save.item as Choices)) || {}

export const isCampaign = (value: any): value is SavedCampaign => Array.isArray(value?.character)

const summaryOf = ({ money, character }: SavedCampaign): string => `金币${money}、武将${character.length}`

/** Whether the campaign has gone on from here, and nobody of the collection is lost with the earlier state. */
const goesOn = (own: SavedCampaign, other: SavedCampaign): boolean =>
  (other.changes ?? 0) > (own.changes ?? 0) && own.character.every((id) => other.character.includes(id))

/** Nothing has happened in between. Files of older versions do not say when a campaign began. */
const isSameState = ({ begun: _here, ...own }: SavedCampaign, { begun: _there, ...other }: SavedCampaign): boolean => isSame(own, other)

/** Campaigns that are here take their own places again, any others free ones, as long as there are some. */
const joinCampaigns = (all: Values, others: Values, slots: Choices, { replaces, renamed }: Decision): void => {
  const places = Object.keys(slots)
  const nameOf = (place: string): string => '君主历程' + slots[place]
  const strangers: string[] = []
  for (const slot of places.filter((each) => isCampaign(others[each]))) {
    const other: SavedCampaign = others[slot]
    const own = places.filter((place) => isCampaign(all[place]))
    const home = own.find((place) => other.begun && all[place].begun === other.begun) ?? own.find((place) => isSameState(all[place], other))
    if (!home) strangers.push(slot)
    else if (isSameState(all[home], other)) all[home] = { ...other, ...all[home] }
    else if (replaces(nameOf(home), `${summaryOf(all[home])} → ${summaryOf(other)}`, goesOn(all[home], other))) all[home] = other
  }
  for (const slot of strangers) {
    const free = [slot, ...places].find((place) => !isCampaign(all[place]) && (place === slot || !strangers.includes(place)))
    if (free || replaces('进度', nameOf(slot))) all[free ?? slot] = others[slot]
    if (free && free !== slot) renamed?.(nameOf(free))
  }
}

/** The saved data of a mode as it is stored from now on. */
export const mergeSaved = (mode: string, stored: Values | undefined, others: Values, decision: Decision): Values => {
  const all = { ...stored }
  const slots = slotsOf(mode)
  joinCampaigns(all, others, slots, decision)
  for (const [key, other] of Object.entries(others)) {
    if (key in slots && isCampaign(other)) continue
    if (NAMED.includes(key) && get.is.object(other)) all[key] = joinNamed(all[key], other, decision)
    // A rule that is switched off is a choice, too.
    else if (all[key] == null || (typeof all[key] === 'object' && isEmpty(all[key]))) all[key] = other
    else if (get.is.object(other) && !isSame(all[key], other) && decision.replaces('进度', get.translation(mode))) all[key] = other
  }
  return all
}
