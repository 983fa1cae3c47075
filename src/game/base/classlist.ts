/**
 * The style classes of seats and cards, which hold much of their state: dead, out of the game, selectable, on the way out.
 * The rules ask for them thousands of times a turn, and the page is slow to answer, so they are remembered beside the node.
 * A page that nobody looks at hears of them when somebody does.
 */
import { inNextFrame } from './redraw.ts'

declare global {
  interface Remembered {
    _classes?: Classes
  }
}

/** Lists that the page has not heard of yet. */
const untold = new Set<Classes>()

const tellAll = (): void => {
  for (const list of untold) list.tell()
  untold.clear()
}

/** The seats and cards of the last game are gone. */
export const clearPendingClasses = (): void => untold.clear()

const page = Object.getOwnPropertyDescriptors(Element.prototype)
const read = (text: string): Set<string> => new Set(text.match(/\S+/g))

/** What `classList` gives: it knows the names by heart, and touches the page only to change them. */
class Classes implements Iterable<string> {
  node: Element
  names: Set<string>

  constructor(node: Element) {
    this.node = node
    this.names = read(page.className.get!.call(node))
  }
  tell(): void {
    page.className.set!.call(this.node, this.value)
  }
  changed(): void {
    if (!document.hidden) return this.tell()
    untold.add(this)
    inNextFrame(tellAll)
  }

  contains(name: string): boolean {
    return this.names.has(name)
  }
  add(...names: string[]): void {
    const { size } = this.names
    for (const name of names) this.names.add(name)
    if (this.names.size > size) this.changed()
  }
  remove(...names: string[]): void {
    const { size } = this.names
    for (const name of names) this.names.delete(name)
    if (this.names.size < size) this.changed()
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
    this.names = read(text)
    this.changed()
  }
  get length(): number {
    return this.names.size
  }
  item(place: number): string | null {
    return [...this.names][place] ?? null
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

const rewrite = function (this: Element, text: string): void {
  this.classList.value = text
}

const members: PropertyDescriptorMap & ThisType<Element & Remembered> = {
  classList: {
    get() {
      return (this._classes ??= new Classes(this))
    },
    set: rewrite,
  },
  className: {
    get() {
      return this.classList.value
    },
    set: rewrite,
  },
}
for (const table of [lib.element.player, lib.element.card]) Object.defineProperties(table, members)
