/** A scene is a game of the identity mode with a prepared table. It is stored and exported in this format. */
import { SUITS } from '../rows.ts'

declare global {
  /** A card in a scene. Each value can be "random". */
  type CardEntry = [card: string, suit: string, number: string | number]

  interface SeatEntry {
    /** The id of the main character, or "random" if the scene leaves it open. */
    name: string
    /** Like `name`, for the second character. "none" if the seat has only one character. */
    name2: string
    identity: string
    /** The position at the table, from 1. With 0, the position is random. */
    position: number
    /** The hit points. Ignored unless they are a positive integer. */
    hp?: number | null
    /** The maximum hit points. Ignored unless they are a positive integer. */
    maxHp?: number | null
    linked?: boolean
    turnedover?: boolean
    /** Whether the local player can get this seat. */
    playercontrol?: boolean
    handcards: CardEntry[]
    equips: CardEntry[]
    judges: CardEntry[]
  }

  /** Ends a scene with a fixed result after a number of turns or shuffles. */
  type SceneLimit = [count: number, result: 'win' | 'lose' | 'tie']

  interface Scene {
    name: string
    intro: string
    players: SeatEntry[]
    cardPileTop: CardEntry[]
    cardPileBottom: CardEntry[]
    discardPile: CardEntry[]
    /** Whether the pile consists only of `cardPileTop` and `cardPileBottom`. */
    replacepile?: true
    /** Whether seats draw opening hands, in addition to the cards of the scene. */
    gameDraw?: true
    turns?: SceneLimit
    washes?: SceneLimit
    /** The original name, if the scene comes from an extension. */
    brought?: string
  }
  interface BrawlHooks {
    scene?: Scene
  }
}

export const MAX_SEATS = 8

const isText = (value: unknown): value is string => typeof value === 'string'
const isWithin = (value: unknown, least: number, most: number): boolean => Number(value) >= least && Number(value) <= most

const areCardEntries = (entries: any): boolean =>
  Array.isArray(entries) &&
  entries.every(
    (entry) =>
      Array.isArray(entry) &&
      isText(entry[0]) &&
      [...SUITS, 'random'].includes(entry[1]) &&
      (entry[2] === 'random' || isWithin(entry[2], 1, 13)),
  )

const isSeatEntry = (seat: any): boolean =>
  get.is.object(seat) &&
  [seat.name, seat.name2].every(isText) &&
  ['zhu', 'zhong', 'nei', 'fan'].includes(seat.identity) &&
  Number.isInteger(seat.position) &&
  isWithin(seat.position, 0, MAX_SEATS) &&
  [seat.handcards, seat.equips, seat.judges].every(areCardEntries)

const isLimit = (limit: any): boolean =>
  limit === undefined || (Array.isArray(limit) && isWithin(limit[0], 1, 10) && ['win', 'lose', 'tie'].includes(limit[1]))

export const isScene = (scene: any): scene is Scene =>
  get.is.object(scene) &&
  [scene.name, scene.intro].every(isText) &&
  Array.isArray(scene.players) &&
  isWithin(scene.players.length, 2, MAX_SEATS) &&
  scene.players.every(isSeatEntry) &&
  [scene.cardPileTop, scene.cardPileBottom, scene.discardPile].every(areCardEntries) &&
  [scene.turns, scene.washes].every(isLimit)

const isPositiveInteger = (points: unknown): points is number => Number.isInteger(points) && (points as number) > 0

/** Applies the hit points of an entry, if they are valid. Raises the maximum to `hp` if necessary. */
export const setHitPoints = (seat: Player, { hp, maxHp }: SeatEntry): void => {
  if (isPositiveInteger(maxHp)) Object.assign(seat, { maxHp, hp: Math.min(seat.hp, maxHp) })
  if (isPositiveInteger(hp)) Object.assign(seat, { hp, maxHp: Math.max(seat.maxHp, hp) })
}

/** Returns the one or two characters of a seat. Unknown characters are replaced by "random". */
export const listSeatCharacters = ({ name, name2 }: SeatEntry): string[] =>
  (name2 === 'none' ? [name] : [name, name2]).map((id) => (get.character(id) ? id : 'random'))
