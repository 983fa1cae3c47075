/** Serializes values for the other pages of an online game: JSON, with tagged strings for functions, cards, seats and infinity. */
import { define } from '../base/define.ts'
import { functionText } from '../base/functions.ts'
import { compileRemoteFunction } from './security.ts'

declare global {
  interface Lib {
    /** In an online game: the seats by `playerid`, and the cards by `cardid`. */
    playerOL?: Record<string, Player>
    cardOL?: Record<string, Card>
  }
}

const FUNCTION_TAG = '_tavrik_func:'
const CARD_TAG = '_tavrik_card:'
const PLAYER_TAG = '_tavrik_player:'
const INFINITY_TAG = '_tavrik_infinity'

/** Ignored in received objects, to prevent prototype pollution. */
const RESERVED_KEYS = ['__proto__', 'constructor', 'prototype']

/** A function that does nothing. It replaces received functions that this page must not run. */
export const noop = (): void => {}

const isHost = (): boolean => !!lib.cardOL && !game.online

/** Gives a received event its methods. Returns other objects unchanged. */
const restoreEvent = (record: Record<string, any>): object =>
  Array.isArray(record.next) && Array.isArray(record.after) && 'finished' in record
    ? Object.setPrototypeOf(record, lib.element.event)
    : record

const encodeArray = (list: any[], depth: number): any[] => (depth ? list.map((item) => get.stringifiedResult(item, depth - 1)) : [])

const encodeObject = (record: object, depth: number): object =>
  depth ? Object.fromEntries(Object.entries(record).map(([key, value]) => [key, get.stringifiedResult(value, depth - 1)])) : {}

const serializers = {
  /** Encodes a value for JSON. `depth` is the number of nested levels to include. */
  stringifiedResult(value: any, depth?: number): any {
    if (!value) return value
    if (typeof value === 'function') return get.funcInfoOL(value)
    if (value === Infinity) return INFINITY_TAG
    if (typeof value !== 'object') return value
    const kind = get.itemtype(value)
    if (kind === 'card') return get.cardInfoOL(value)
    if (kind === 'player') return get.playerInfoOL(value)
    if (kind === 'cards') return get.cardsInfoOL(value)
    if (kind === 'players') return get.playersInfoOL(value)
    const left = typeof depth === 'number' ? depth : 5
    if (Array.isArray(value)) return encodeArray(value, left)
    return get.is.object(value) ? encodeObject(value, left) : {}
  },
  parsedResult(value: any): any {
    if (typeof value === 'string') {
      if (value.startsWith(FUNCTION_TAG)) return get.infoFuncOL(value)
      if (value.startsWith(CARD_TAG)) return get.infoCardOL(value)
      if (value.startsWith(PLAYER_TAG)) return get.infoPlayerOL(value)
      return value === INFINITY_TAG ? Infinity : value
    }
    // JSON turns undefined array items, such as missing arguments, into null.
    if (Array.isArray(value)) return value.map((item) => get.parsedResult(item ?? undefined))
    if (!get.is.object(value)) return value
    const members = Object.entries(value).filter(([key]) => !RESERVED_KEYS.includes(key))
    return restoreEvent(Object.fromEntries(members.map(([key, member]) => [key, get.parsedResult(member)])))
  },

  /** Encodes a function as its source code. A filter that `get.filter` has built from an object is encoded as this object. */
  funcInfoOL(value: any): string {
    if (typeof value !== 'function') return ''
    const { _filter_args: filter } = value as Predicate
    return FUNCTION_TAG + (filter ? JSON.stringify(get.stringifiedResult(filter, 3)) : functionText(value))
  },
  /** Decodes a function. A host never runs code from guests: it rebuilds filters from objects, and replaces other functions by `noop`. */
  infoFuncOL(info: string): any {
    const text = info.slice(FUNCTION_TAG.length)
    try {
      if (text.startsWith('[')) {
        const [filter, index] = get.parsedResult(JSON.parse(text))
        return get.filter(filter, index)
      }
      if (!_status.connectMode) return info
      const value = isHost() ? undefined : compileRemoteFunction(text)
      return typeof value === 'function' ? value : noop
    } catch {
      return noop
    }
  },
  cardInfoOL({ cardid, suit, number, name, nature }: Card): string {
    return CARD_TAG + JSON.stringify([cardid, suit, number, name, nature])
  },
  /** Decodes a card. Guests create the card or change its face if necessary, but a host never changes its own cards. */
  infoCardOL(info: string): any {
    const { cardOL } = lib
    if (!cardOL) return info
    let id: string, face: PileRow
    try {
      ;[id, ...face] = JSON.parse(info.slice(CARD_TAG.length)) as [string, ...PileRow]
    } catch (error) {
      console.log(error)
      return info
    }
    const [, , name] = face
    const known = id && Object.hasOwn(cardOL, id) ? cardOL[id] : undefined
    if (known) return !isHost() && name && name !== known.name ? known.init(face) : known
    if (id && isHost()) return face
    const card = ui.create.card()
    if (id) {
      card.cardid = id
      cardOL[id] = card
    }
    return name ? card.init(face) : card
  },
  playerInfoOL({ playerid }: Player): string {
    return PLAYER_TAG + playerid
  },
  infoPlayerOL(info: string): any {
    const id = info.slice(PLAYER_TAG.length)
    return lib.playerOL && Object.hasOwn(lib.playerOL, id) ? lib.playerOL[id] : info
  },
  cardsInfoOL(cards: Card[]): string[] {
    return cards.map(get.cardInfoOL)
  },
  infoCardsOL(infos: string[]): any[] {
    return infos.map(get.infoCardOL)
  },
  playersInfoOL(players: Player[]): string[] {
    return players.map(get.playerInfoOL)
  },
  infoPlayersOL(infos: string[]): any[] {
    return infos.map(get.infoPlayerOL)
  },

  // Replays store a card as its suit, number, name and nature, and a seat as its position.
  cardInfo({ suit, number, name, nature }: CardLike): PileRow {
    return [suit, number, name, nature] as PileRow
  },
  cardsInfo(cards: CardLike[]): PileRow[] {
    return cards.map(get.cardInfo)
  },
  infoCard(info: PileRow): Card {
    const card = ui.create.card()
    return info[0] ? card.init(info) : card
  },
  infoCards(infos: PileRow[]): Card[] {
    return infos.map(get.infoCard)
  },
  targetsInfo(targets: Player[]): string[] {
    return targets.map(({ dataset }) => dataset.position!)
  },
  infoTargets(positions: string[]): Player[] {
    return positions.map((position) => game.playerMap[position])
  },
}
define(get, serializers)

declare global {
  interface Get extends Of<typeof serializers> {}
}
