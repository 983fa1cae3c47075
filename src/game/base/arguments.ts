/** Helpers to create events, and to read arguments that can come in any order. */

interface ArgumentKinds {
  number: number
  /** The minimum and maximum, as `[min, max]`. */
  range: [number, number]
  flag: boolean
  /** The letters of card zones, such as "he" for hand and equipment. */
  position: string
  nature: Nature
  text: string
  callback: (...args: any[]) => any
  seat: Player
  seats: Player[]
  card: Card
  cards: Card[]
  /** An object that describes a card, such as `{ name: 'sha' }`. */
  virtual: VirtualCard
  dialog: Dialog
  /** A node that holds cards: the discard pile, the draw pile, the special zone. */
  zone: HTMLDivElement
  list: any[]
  /** An object that matches no other kind of argument. */
  record: any
}

declare global {
  /** Arguments in any order, recognized by their type. Undefined ones are ignored: `damage(hot ? 'fire' : undefined)`. */
  type AnyOrder<Kind> = (Kind | undefined | null)[]
  /** A text argument. The words in `Marker` have a special meaning; any other text is a question or an id. */
  type Word<Marker extends string> = Marker | (string & {})
}

const isObject = (value: any): boolean => typeof value === 'object' && value !== null

const argumentMatchers: Record<keyof ArgumentKinds, (value: any, item?: string) => boolean> = {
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
  virtual: (value) => isObject(value) && !!value.name,
  dialog: (_, item) => item === 'dialog',
  zone: (value) => value instanceof HTMLDivElement,
  list: Array.isArray,
  record: isObject,
}

/** For each kind of argument: the field that it sets, or a function that returns the fields to set. */
export type ArgumentReaders<T> = {
  [Kind in keyof ArgumentKinds]?: (keyof T & string) | ((value: ArgumentKinds[Kind]) => Partial<T> | void)
}

/** Assigns each argument to the first kind in `readers` that it matches. Ignores arguments that match none. */
export const readArguments = <T extends object>(record: T, args: unknown[], readers: ArgumentReaders<T>): T => {
  for (const value of args) {
    if (value === undefined) continue
    const item = typeof value === 'object' || typeof value === 'string' ? get.itemtype(value) : undefined
    for (const kind in readers) {
      if (!argumentMatchers[kind as keyof ArgumentKinds](value, item)) continue
      const reader = readers[kind as keyof ArgumentKinds]
      if (typeof reader === 'string') (record as Record<string, unknown>)[reader] = value
      else Object.assign(record, (reader as (value: unknown) => object | undefined)(value))
      break
    }
  }
  return record
}

/** Queues an event for a seat. The steps of the event are in `lib.element.content`, under the name of the event. */
export const queueEvent = (player: Player, name: string, stages?: boolean): GameEvent => {
  const event = game.createEvent(name, stages).setContent(name)
  event.player = player
  return event
}

/** Removes an event from the queue, because it has nothing to do. Returns the event, so that callers can still configure it. */
export const dropEvent = (event: GameEvent): GameEvent => {
  _status.event.next.remove(event)
  return event
}
