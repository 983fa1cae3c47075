/** Small helpers on every list. They are not enumerable: a walk over a list meets its items only. */
import { extendPrototype } from './prototype.ts'

const without = <T>(list: T[], excluded: unknown[]): T[] => {
  const rest = list.slice()
  for (const item of excluded) rest.remove(item as T)
  return rest
}

const findItem = Array.prototype.find

const lists = {
  contains<T>(this: T[], item: T): boolean {
    return this.includes(item)
  },
  /** The place of an item, as extensions ask for it. With a function that is no item it is the browser's own. */
  find(this: unknown[], item: any, self?: unknown): unknown {
    const place = this.indexOf(item)
    return place < 0 && typeof item === 'function' ? findItem.call(this, item, self) : place
  },
  /** Appends the items one by one; false at the first that is already here. */
  add<T>(this: T[], ...items: T[]): T[] | false {
    for (const item of items) {
      if (this.includes(item)) return false
      this.push(item)
    }
    return this
  },
  /** Appends the items that are not here yet. */
  addArray<T>(this: T[], items: T[]): T[] {
    for (const item of items) if (!this.includes(item)) this.push(item)
    return this
  },
  /** Takes out an item, or each item of a list; false when the item is not here. */
  remove<T>(this: T[], item: T | T[]): T[] | false | void {
    if (Array.isArray(item)) return item.forEach((each) => this.remove(each))
    const place = this.indexOf(item)
    if (place < 0) return false
    this.splice(place, 1)
    return this
  },
  removeArray<T>(this: T[], items: T[]): T[] {
    for (const item of items) this.remove(item)
    return this
  },
  /** A random item that is none of the excluded ones. */
  randomGet<T>(this: T[], ...excluded: (T | T[])[]): T {
    const rest = excluded.length ? without(this, excluded) : this
    return rest[Math.floor(Math.random() * rest.length)]
  },
  /** Takes out a random item; with a number, a list of that many. */
  randomRemove(this: any[], count?: number): any {
    const take = (): unknown => this.splice(Math.floor(Math.random() * this.length), 1)[0]
    if (typeof count !== 'number') return take()
    return Array.from({ length: Math.max(0, Math.min(count, this.length)) }, take)
  },
  randomSort<T>(this: T[]): T[] {
    for (let i = this.length - 1; i > 0; i--) {
      const j = Math.floor(Math.random() * (i + 1))
      ;[this[i], this[j]] = [this[j], this[i]]
    }
    return this
  },
  /** The option of an extension holds its number as a text. */
  randomGets<T>(this: T[], count?: number): T[] {
    return this.slice().randomRemove(Number(count) || 0)
  },
  /** Sorts seats by their distance from one of them: the one that acts, when none is given. */
  sortBySeat(this: Player[], seat?: Player): Player[] {
    lib.tempSortSeat = seat
    try {
      return this.sort(lib.sort.seat)
    } finally {
      lib.tempSortSeat = undefined
    }
  },
}
extendPrototype(Array.prototype, lists)

declare global {
  interface Lib {
    tempSortSeat?: Player
  }
  interface Array<T> {
    contains(item: T): boolean
    add(...items: T[]): T[] | false
    addArray(items: T[]): T[]
    remove(item: T | T[]): T[] | false | void
    removeArray(items: T[]): T[]
    randomGet(...excluded: (T | T[])[]): T
    randomRemove(): T
    randomRemove(count: number): T[]
    randomSort(): T[]
    randomGets(count?: number): T[]
    sortBySeat(seat?: Player): T[]
  }
}
