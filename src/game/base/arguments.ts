/** What the builders of events share: how a seat's verb begins, and how it tells its arguments apart. */
interface Kinds {
  number: number
  /** [fewest, most] */
  range: [number, number]
  flag: boolean
  /** Zone letters, as in "he". */
  position: string
  nature: Nature
  text: string
  callback: (...args: any[]) => any
  seat: Player
  seats: Player[]
  card: Card
  cards: Card[]
  /** Stands for a card without being a record of one: anything else with a name. */
  virtual: VirtualCard
  dialog: Dialog
  /** A node that holds cards: the discard pile, the draw pile, the special zone. */
  zone: HTMLDivElement
  list: any[]
  /** Whatever has fields and fits no kind before this one. */
  record: any
}

declare global {
  /** Arguments that are told apart by their kinds. One that is not there is passed over: `damage(hot ? 'fire' : undefined)`. */
  type AnyOrder<Kind> = (Kind | undefined | null)[]
  /** Any text, such as a question or a skill's id, of which these have a meaning of their own. */
  type Word<Marker extends string> = Marker | (string & {})
}

const isRecord = (value: any): boolean => typeof value === 'object' && value !== null

const fits: Record<keyof Kinds, (value: any, item?: string) => boolean> = {
  number: (value) => typeof value === 'number',
  range: (_, item) => item === 'select',
  flag: (value) => typeof value === 'boolean',
  position: (_, item) => item === 'position',
  nature: (_, item) => item === 'nature',
  text: (value) => typeof value === 'string',
  callback: (value) => typeof value === 'function',
  seat: (_, item) => item === 'player',
  seats: (_, item) => item === 'players',
  card: (_, item) => item === 'card',
  cards: (_, item) => item === 'cards',
  virtual: (value) => isRecord(value) && !!value.name,
  dialog: (_, item) => item === 'dialog',
  zone: (value) => value instanceof HTMLDivElement,
  list: Array.isArray,
  record: isRecord,
}

/** The field that an argument of each kind stands for, or the fields that are made of it. */
export type Readers<T> = { [Kind in keyof Kinds]?: (keyof T & string) | ((value: Kinds[Kind]) => Partial<T> | void) }

/** Reads arguments that come in any order: each goes to the first of the listed kinds that it fits, or is ignored. */
export const readArguments = <T extends object>(record: T, args: unknown[], readers: Readers<T>): T => {
  for (const value of args) {
    if (value === undefined) continue
    const item = typeof value === 'object' || typeof value === 'string' ? get.itemtype(value) : undefined
    for (const kind in readers) {
      if (!fits[kind as keyof Kinds](value, item)) continue
      const reader = readers[kind as keyof Kinds]
      if (typeof reader === 'string') (record as Record<string, unknown>)[reader] = value
      else Object.assign(record, (reader as (value: unknown) => object | undefined)(value))
      break
    }
  }
  return record
}

/** Queues an event of a seat that runs the engine's body of the same name. */
export const begin = (player: Player, name: string, stages?: boolean): GameEvent => {
  const event = game.createEvent(name, stages).setContent(name)
  event.player = player
  return event
}

/** Takes an event that has nothing to do off the queue: it never runs, but callers may go on with it. */
export const dropEvent = (event: GameEvent): GameEvent => {
  _status.event.next.remove(event)
  return event
}
