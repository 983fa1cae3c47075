/** Methods that the game adds to all arrays. */
import { extendPrototype } from './prototype.ts'

const excludeItems = <T>(list: T[], excluded: unknown[]): T[] => {
  const rest = list.slice()
  for (const item of excluded) rest.remove(item as T)
  return rest
}

const nativeFind = Array.prototype.find

const arrayMethods = {
  contains<T>(this: T[], item: T): boolean {
    return this.includes(item)
  },
  /** Returns the index of an item, as extensions expect. For a function that is not in the array, works like the native `find()`. */
  find(this: unknown[], item: any, self?: unknown): unknown {
    const index = this.indexOf(item)
    return index < 0 && typeof item === 'function' ? nativeFind.call(this, item, self) : index
  },
  /** Appends the items in order. Stops and returns false at an item that the array already contains. */
  add<T>(this: T[], ...items: T[]): T[] | false {
    for (const item of items) {
      if (this.includes(item)) return false
      this.push(item)
    }
    return this
  },
  /** Appends the items that the array does not contain yet. */
  addArray<T>(this: T[], items: T[]): T[] {
    for (const item of items) if (!this.includes(item)) this.push(item)
    return this
  },
  /** Removes one item, or several if `item` is an array. Returns false if a single item is not found. */
  remove<T>(this: T[], item: T | T[]): T[] | false | void {
    if (Array.isArray(item)) return item.forEach((each) => this.remove(each))
    const index = this.indexOf(item)
    if (index < 0) return false
    this.splice(index, 1)
    return this
  },
  removeArray<T>(this: T[], items: T[]): T[] {
    for (const item of items) this.remove(item)
    return this
  },
  randomGet<T>(this: T[], ...excluded: (T | T[])[]): T {
    const rest = excluded.length ? excludeItems(this, excluded) : this
    return rest[Math.floor(Math.random() * rest.length)]
  },
  /** Removes and returns a random item, or an array of `count` random items. */
  randomRemove(this: any[], count?: number): any {
    const removeRandomItem = (): unknown => this.splice(Math.floor(Math.random() * this.length), 1)[0]
    if (typeof count !== 'number') return removeRandomItem()
    return Array.from({ length: Math.max(0, Math.min(count, this.length)) }, removeRandomItem)
  },
  randomSort<T>(this: T[]): T[] {
    for (let i = this.length - 1; i > 0; i--) {
      const j = Math.floor(Math.random() * (i + 1))
      ;[this[i], this[j]] = [this[j], this[i]]
    }
    return this
  },
  /** `count` may be a string: extensions store numbers as text. */
  randomGets<T>(this: T[], count?: number): T[] {
    return this.slice().randomRemove(Number(count) || 0)
  },
  /** Sorts seats by their order of play, starting with `seat`. Default: the acting seat. */
  sortBySeat(this: Player[], seat?: Player): Player[] {
    lib.tempSortSeat = seat
    try {
      return this.sort(lib.sort.seat)
    } finally {
      lib.tempSortSeat = undefined
    }
  },
}
extendPrototype(Array.prototype, arrayMethods)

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
