/** Caches the CSS classes of seats and cards, because the game reads them thousands of times a turn. */
import { drawInNextFrame } from './redraw.ts'

declare global {
  interface CachedClasses {
    _classes?: CachedClassList
  }
}

/** The class lists whose changes are not in the DOM yet. */
const pendingLists = new Set<CachedClassList>()

const writePendingClasses = (): void => {
  for (const list of pendingLists) list.flush()
  pendingLists.clear()
}

/** Drops pending class changes. Called when the elements of the last game are removed. */
export const clearPendingClasses = (): void => pendingLists.clear()

const nativeAccessors = Object.getOwnPropertyDescriptors(Element.prototype)
const parseClassNames = (text: string): Set<string> => new Set(text.match(/\S+/g))

/** Replaces `DOMTokenList`: reads names from the cache, and accesses the DOM only for changes. */
class CachedClassList implements Iterable<string> {
  node: Element
  names: Set<string>

  constructor(node: Element) {
    this.node = node
    this.names = parseClassNames(nativeAccessors.className.get!.call(node))
  }
  flush(): void {
    nativeAccessors.className.set!.call(this.node, this.value)
  }
  onChange(): void {
    if (!document.hidden) return this.flush()
    pendingLists.add(this)
    drawInNextFrame(writePendingClasses)
  }

  contains(name: string): boolean {
    return this.names.has(name)
  }
  add(...names: string[]): void {
    const { size } = this.names
    for (const name of names) this.names.add(name)
    if (this.names.size > size) this.onChange()
  }
  remove(...names: string[]): void {
    const { size } = this.names
    for (const name of names) this.names.delete(name)
    if (this.names.size < size) this.onChange()
  }
  toggle(name: string, on = !this.names.has(name)): boolean {
    if (on) this.add(name)
    else this.remove(name)
    return on
  }
  replace(name: string, other: string): boolean {
    if (!this.names.has(name)) return false
    this.value = Array.from(this, (each) => (each === name ? other : each)).join(' ')
    return true
  }
  get value(): string {
    return [...this.names].join(' ')
  }
  set value(text: string) {
    this.names = parseClassNames(text)
    this.onChange()
  }
  get length(): number {
    return this.names.size
  }
  item(index: number): string | null {
    return [...this.names][index] ?? null
  }
  forEach(visit: (name: string) => void): void {
    for (const name of this.names) visit(name)
  }
  toString(): string {
    return this.value
  }
  [Symbol.iterator](): Iterator<string> {
    return this.names.values()
  }
}

const replaceClasses = function (this: Element, text: string): void {
  this.classList.value = text
}

const classAccessors: PropertyDescriptorMap & ThisType<Element & CachedClasses> = {
  classList: {
    get() {
      return (this._classes ??= new CachedClassList(this))
    },
    set: replaceClasses,
  },
  className: {
    get() {
      return this.classList.value
    },
    set: replaceClasses,
  },
}
for (const table of [lib.element.player, lib.element.card]) Object.defineProperties(table, classAccessors)
