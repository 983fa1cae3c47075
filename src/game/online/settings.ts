/** Validates room settings from another page: only what the room's own menu offers is accepted. */
import { type Settings, getOwn, isRecord } from '../base/protocol.ts'
import { listOptions } from '../app/menu/rows.ts'

const isOfferedValue = ({ item }: OptionRecord, value: unknown): boolean => {
  if (!item) return typeof value === 'boolean'
  return ['string', 'number'].includes(typeof value) && Object.hasOwn(typeof item === 'function' ? item() : item, value as string)
}

/** Returns the sent options that are valid for rooms of this mode. */
export const validateOptions = (mode: string, sent: unknown): Settings => {
  const options: Settings = {}
  for (const [name, option] of isRecord(sent) ? listOptions(lib.mode[mode].connect!) : []) {
    const key = name.slice('connect_'.length)
    const value = (sent as Settings)[key]
    if (isOfferedValue(option, value)) options[key] = value
  }
  return options
}

/** Returns the settings of a new room, with defaults for missing and invalid ones. Returns undefined for a mode without rooms. */
export const validateRoomSettings = (mode: unknown, sent: Settings): Settings | undefined => {
  const options = getOwn(lib.mode, mode)?.connect
  if (!options) return undefined
  const filterKnownIds = (key: string, known: string[], fallback: string[]): string[] => {
    const ids = Array.isArray(sent[key]) ? known.filter((id) => sent[key].includes(id)) : []
    return ids.length ? ids : fallback
  }
  return {
    ...Object.fromEntries(listOptions(options).map(([name, { init }]) => [name.slice('connect_'.length), init])),
    ...validateOptions(mode as string, sent),
    characterPack: filterKnownIds('characterPack', lib.connectCharacterPack, ['standard']),
    cardPack: filterKnownIds('cardPack', lib.connectCardPack, ['standard']),
    banned: filterKnownIds('banned', Object.values(lib.characterPack).flatMap(Object.keys), []),
    bannedcards: filterKnownIds('bannedcards', Object.keys(lib.card), []),
  }
}
