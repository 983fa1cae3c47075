/** Functions that compare characters, seats and cards, for `sort`. */
import { define } from '../../base/define.ts'

const GROUP_ORDER = ['shen', 'wei', 'shu', 'wu', 'qun']

/** Returns the sort key for a group. Groups that are not in the list come last. */
export const getGroupRank = (group: string): number => {
  const place = GROUP_ORDER.indexOf(group)
  return place < 0 ? GROUP_ORDER.length : place
}

/** Removes the pack's prefix from an id, to sort the variants of a character together. */
const removePackPrefix = (id: string): string => id.slice(id.indexOf('_') + 1)

const compareFunctions = {
  character(a: string, b: string): number {
    return getGroupRank(lib.character[a]?.[1]) - getGroupRank(lib.character[b]?.[1]) || lib.sort.capt(a, b)
  },
  random(): number {
    return Math.random() - 0.5
  },
  /** Compares two seats by their order of play, starting with `lib.tempSortSeat` or, if it is not set, the acting seat. */
  seat(a: Player, b: Player): number {
    const from = lib.tempSortSeat ?? _status.event.player
    const order = get.distance(from, a, 'absolute') - get.distance(from, b, 'absolute')
    if (order) return order
    return from.side === game.me?.side ? lib.sort.position(a, b) : lib.sort.position(b, a)
  },
  position(a: Player, b: Player): number {
    return Number(a.getAttribute('data-position')) - Number(b.getAttribute('data-position'))
  },
  priority([a]: [skill: string, ...rest: unknown[]], [b]: [skill: string, ...rest: unknown[]]): number {
    const first = lib.skill[a]
    const second = lib.skill[b]
    first.priority ??= 0
    second.priority ??= 0
    return second.priority - first.priority || Number(!!first.forced) - Number(!!second.forced)
  },
  number(a: Card, b: Card): number {
    return get.number(a) - get.number(b)
  },
  number2(a: Card, b: Card): number {
    return get.number(b) - get.number(a)
  },
  capt(a: string, b: string): number {
    return lib.sort.name(removePackPrefix(a), removePackPrefix(b)) || (a > b ? 1 : -1)
  },
  name(a: string, b: string): number {
    return a > b ? 1 : a < b ? -1 : 0
  },
}
define(lib.sort, compareFunctions)

declare global {
  interface Sort extends Of<typeof compareFunctions> {}
}
