/**
 * The style classes of seats and cards, which hold much of their state: dead, out of the game, selectable, on the way out.
 * The rules ask for them thousands of times a turn, and the page is slow to answer, so they are remembered beside the node.
 * A page that nobody looks at hears of them when somebody does.
 */
import { inNextFrame } from './redraw.ts'

declare global {
  interface Remembered {
    /** What `classList` gives. */
    _classes?: DOMTokenList
  }
}

/** Lists that the page has not heard of yet. */
const untold = new Set<Classes>()

const tellAll = (): void => {
  for (const list of untold) list.tell()
}

/** The seats and cards of the last game are gone. */
export const forgetClasses = (): void => untold.clear()

/** A node's own list, which knows its names by heart and touches the page only to change them. */
class Classes extends DOMTokenList {
  declare names: Set<string>

  learn(): void {
    this.names = new Set(super.value.match(/\S+/g))
  }
  /** Whether the page need not hear of a change now. */
  waits(): boolean {
    if (!document.hidden) return false
    untold.add(this)
    inNextFrame(tellAll)
    return true
  }
  tell(): void {
    if (!untold.has(this)) return
    super.value = this.value
    untold.delete(this)
  }
  override contains(name: string): boolean {
    return this.names.has(name)
  }
  override add(...names: string[]): void {
    for (const name of names)
      if (!this.names.has(name)) {
        this.names.add(name)
        if (!this.waits()) super.add(name)
      }
  }
  override remove(...names: string[]): void {
    for (const name of names) if (this.names.delete(name) && !this.waits()) super.remove(name)
  }
  override toggle(name: string, on = !this.names.has(name)): boolean {
    if (on) this.add(name)
    else this.remove(name)
    return on
  }
  override replace(name: string, other: string): boolean {
    this.tell()
    const found = super.replace(name, other)
    this.learn()
    return found
  }
  override get value(): string {
    return untold.has(this) ? [...this.names].join(' ') : super.value
  }
  override set value(text: string) {
    untold.delete(this)
    super.value = text
    this.learn()
  }
}

const page = Object.getOwnPropertyDescriptors(Element.prototype)

const remember = (node: Element): DOMTokenList => {
  const list: Classes = Object.setPrototypeOf(page.classList.get!.call(node), Classes.prototype)
  list.learn()
  return list
}

const rewrite = function (this: Element, text: string): void {
  this.classList.value = text
}

const members: PropertyDescriptorMap & ThisType<Element & Remembered> = {
  classList: {
    get() {
      return (this._classes ??= remember(this))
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
