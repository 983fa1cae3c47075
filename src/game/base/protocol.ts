/** The messages between pages and the relay. Each is a JSON array of a name and its arguments. */

/** The only message that is not JSON. The relay sends it and expects it back. */
export const HEARTBEAT = 'heartbeat'

export const DEFAULT_PORT = 8080
export const ROOM_COUNT = 6
/** The nickname of players who have not chosen one. */
export const DEFAULT_NICKNAME = 'Tavrik玩家'
export const DEFAULT_AVATAR = 'caocao'
const MAX_NICKNAME_LENGTH = 24

export type Settings = Record<string, any>
/** A room in the lobby: null if it is empty, 'server' if a dedicated host waits for settings, or the details of an open room. */
export type RoomEntry = null | 'server' | [nickname: string, avatar: string, settings: Settings, people: number]
export type ClientEntry = [nickname: string, avatar: string, inLobby: boolean, status: string | null | undefined, id: string]
/** A game that a player has announced for the coming week. `creator` and `members` are player keys. */
export interface Match {
  id: string
  utc: number
  /** The weekday of the game. Monday is 1. */
  day: number
  hour: number
  content: string
  nickname: string
  avatar: string
  creator: string
  members: string[]
}

export type MessageHandlers<Sender = void> = Record<string, (this: Sender, ...args: any[]) => void>

/** Parses a message. Throws if the text is not a JSON array. */
export const parseMessage = (text: string): unknown[] => {
  const message: unknown = JSON.parse(text)
  if (!Array.isArray(message)) throw new TypeError('A message must be an array')
  return message
}

/** Returns a member of an object by its name. Ignores inherited members such as "constructor". */
export const getOwn = <Member>(object: Record<string, Member>, name: unknown): Member | undefined =>
  typeof name === 'string' && Object.hasOwn(object, name) ? object[name] : undefined

export const isRecord = (value: unknown): value is Settings => typeof value === 'object' && value !== null && !Array.isArray(value)

export const isBetween = (value: unknown, min: number, max: number): value is number =>
  Number.isInteger(value) && (value as number) >= min && (value as number) <= max

/** Invisible characters. They can break lines and reverse the text around them. */
const INVISIBLE_CHARACTERS = /[\p{Bidi_Control}\p{Cc}\p{Zl}\p{Zp}]/gu
export const stripInvisible = (text: string): string => text.replace(INVISIBLE_CHARACTERS, '')

/** Returns `value` without invisible characters, cut to `maxLength`. Returns undefined if it is empty or not a text. */
export const readText = (value: unknown, maxLength: number): string | undefined =>
  (typeof value === 'string' && stripInvisible(value.slice(0, maxLength))) || undefined

/** Creates a random secret, with which a page proves its identity after a reconnect. */
export const newSecret = (): string => crypto.getRandomValues(new Uint32Array(4)).join('-')

export const readNickname = (value: unknown): string => readText(value, MAX_NICKNAME_LENGTH) ?? DEFAULT_NICKNAME
