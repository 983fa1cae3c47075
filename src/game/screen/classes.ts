/**
 * The style classes of seats and cards, which hold much of their state: dead, out of the game, selectable, on the way out.
 * The rules ask for them thousands of times a turn, and the page is slow to answer, so they are remembered beside the node.
 */

declare global {
  interface Remembered {
    /** What `classList` gives. */
    _classes?: DOMTokenList
  }
}

/** A node's own list, which knows its names by heart and touches the page only to change them. */
class Classes extends DOMTokenList {
  declare names: Set<string>

  learn(): void {
    this.names = new Set(super.value.match(/\S+/g))
  }
  override contains(name: string): boolean {
    return this.names.has(name)
  }
  override add(...names: string[]): void {
    for (const name of names)
      if (!this.names.has(name)) {
        super.add(name)
        this.names.add(name)
      }
  }
  override remove(...names: string[]): void {
    for (const name of names) if (this.names.delete(name)) super.remove(name)
  }
  override toggle(name: string, on = !this.names.has(name)): boolean {
    if (on) this.add(name)
    else this.remove(name)
    return on
  }
  override replace(name: string, other: string): boolean {
    const found = super.replace(name, other)
    this.learn()
    return found
  }
  override get value(): string {
    return super.value
  }
  override set value(text: string) {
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
  className: { get: page.className.get, set: rewrite },
}
for (const table of [lib.element.player, lib.element.card]) Object.defineProperties(table, members)
