/** Settings from another page count only as far as the room's own menu could have made them. */
import { type Settings, getOwn, isRecord } from '../base/protocol.ts'
import { entriesOf } from '../app/menu/rows.ts'

const isChoice = ({ item }: OptionRecord, value: unknown): boolean => {
  if (!item) return typeof value === 'boolean'
  return ['string', 'number'].includes(typeof value) && Object.hasOwn(typeof item === 'function' ? item() : item, value as string)
}

/** The options of this mode's rooms, each with one of its choices. */
export const checkedOptions = (mode: string, sent: unknown): Settings => {
  const options: Settings = {}
  for (const [name, option] of isRecord(sent) ? entriesOf(lib.mode[mode].connect!) : []) {
    const key = name.slice('connect_'.length)
    const value = (sent as Settings)[key]
    if (isChoice(option, value)) options[key] = value
  }
  return options
}

/** All that a new room needs: what was not sent, or not soundly, is as it would be at a first start. Nothing for a mode without rooms. */
export const checkedRoom = (mode: unknown, sent: Settings): Settings | undefined => {
  const options = getOwn(lib.mode, mode)?.connect
  if (!options) return undefined
  const among = (key: string, known: string[], otherwise: string[]): string[] => {
    const ids = Array.isArray(sent[key]) ? known.filter((id) => sent[key].includes(id)) : []
    return ids.length ? ids : otherwise
  }
  return {
    ...Object.fromEntries(entriesOf(options).map(([name, { init }]) => [name.slice('connect_'.length), init])),
    ...checkedOptions(mode as string, sent),
    characterPack: among('characterPack', lib.connectCharacterPack, ['standard']),
    cardPack: among('cardPack', lib.connectCardPack, ['standard']),
    banned: among('banned', Object.values(lib.characterPack).flatMap(Object.keys), []),
    bannedcards: among('bannedcards', Object.keys(lib.card), []),
  }
}
