/** What pages and the relay say to each other: a frame is the JSON text of a list, a name and its arguments. */

/** The one frame that is no JSON: the relay sends it, and wants it back. */
export const HEARTBEAT = 'heartbeat'
/** Meant where an address names none. */
export const PORT = 8080
export const ROOMS = 6
/** Of those who have chosen none. */
export const NICKNAME = 'Tavrik玩家'
export const AVATAR = 'caocao'
const MAX_NICKNAME_LENGTH = 24

export type Settings = Record<string, any>
/** Empty, kept open by a page that only hosts, or with people in it. */
export type RoomEntry = null | 'server' | [nickname: string, avatar: string, settings: Settings, people: number]
export type ClientEntry = [nickname: string, avatar: string, inLobby: boolean, status: string | null | undefined, id: string]
/** A game that somebody has announced for an hour of the coming week. People are named by their lasting keys. */
export interface Match {
  id: string
  utc: number
  /** Monday is 1. */
  day: number
  hour: number
  content: string
  nickname: string
  avatar: string
  creator: string
  members: string[]
}

export type Handlers<Sender = void> = Record<string, (this: Sender, ...args: any[]) => void>

/** Throws when the text is no list. */
export const parseMessage = (text: string): unknown[] => {
  const frame: unknown = JSON.parse(text)
  if (!Array.isArray(frame)) throw new TypeError('A frame must be a list')
  return frame
}

/** Only a table's own names count: "constructor" is no message. */
export const getOwn = <Handler>(table: Record<string, Handler>, name: unknown): Handler | undefined =>
  typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined

export const isRecord = (value: unknown): value is Settings => typeof value === 'object' && value !== null && !Array.isArray(value)

export const isBetween = (value: unknown, least: number, most: number): value is number =>
  Number.isInteger(value) && (value as number) >= least && (value as number) <= most

/** Signs that nobody sees. They break a line, or turn the words around that stand beside them. */
const UNSEEN = /[\p{Bidi_Control}\p{Cc}\p{Zl}\p{Zp}]/gu
export const stripInvisible = (text: string): string => text.replace(UNSEEN, '')

/** The beginning of a text; nothing for an empty one, and for any other value. */
export const readText = (value: unknown, longest: number): string | undefined =>
  (typeof value === 'string' && stripInvisible(value.slice(0, longest))) || undefined

/** Shown again later, it proves that the same page is speaking. */
export const newSecret = (): string => crypto.getRandomValues(new Uint32Array(4)).join('-')

export const nicknameOf = (value: unknown): string => readText(value, MAX_NICKNAME_LENGTH) ?? NICKNAME
