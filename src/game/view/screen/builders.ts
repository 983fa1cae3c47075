/** Functions that create plain nodes. Their arguments can be in any order and are recognised by type. */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'

declare global {
  type BuilderArgument =
    /** The first string sets the classes and the id, as in "#arena.nome". The second string is the content. */
    | string
    /** The parent. */
    | Element
    /** Where to insert the node among the parent's children. */
    | number
    /** The position in CSS: top in percent and pixels, then left in percent and pixels. */
    | number[]
    | Record<string, any>
    | ((this: any, event: any) => unknown)
    | null
    | undefined
}

interface SortedArguments {
  spec?: string
  content?: string
  parent?: Element
  index?: number
  place?: number[]
  style?: Record<string, any>
  press?: (this: any, event: any) => unknown
}

const sortArguments = (parts: BuilderArgument[]): SortedArguments => {
  const sorted: SortedArguments = {}
  for (const part of parts) {
    if (typeof part === 'string') {
      if (sorted.spec === undefined) sorted.spec = part
      else sorted.content = part
    } else if (typeof part === 'number') sorted.index = part
    else if (typeof part === 'function') sorted.press = part as SortedArguments['press']
    else if (part instanceof Element) sorted.parent = part
    else if (Array.isArray(part)) sorted.place = part
    else if (part) sorted.style = part
  }
  return sorted
}

/** Parses ".card.thrown" or "#arena.nome". */
const parseSpec = memoize((spec) => {
  const marked = [...spec.matchAll(/([.#])([^.#]+)/g)]
  const findMarked = (mark: string): string[] => marked.filter((match) => match[1] === mark).map((match) => match[2])
  return { id: findMarked('#').at(-1) ?? '', className: findMarked('.').join(' ') }
})

const applySpec = (node: HTMLElement, spec?: string): void => {
  if (!spec) return
  const { id, className } = parseSpec(spec)
  if (className) node.className = className
  if (id) node.id = id
}

/** Sets the content of a node. Most texts contain no markup and need no HTML parser. */
const setContent = (node: HTMLElement, markup: string): void => {
  if (/[<&]/.test(markup)) node.innerHTML = markup
  else node.textContent = markup
}

/** Inserts the node at the index, or at the end if there are fewer children. */
const insertNode = (node: HTMLElement, parent?: Element, index?: number): void => {
  parent?.insertBefore(node, index === undefined ? null : (parent.children[index] ?? null))
}

const nodeBuilders = {
  div(...parts: BuilderArgument[]): HTMLDivElement {
    const node = document.createElement('div')
    const { spec, content, parent, index, place, style, press } = sortArguments(parts)
    applySpec(node, spec)
    insertNode(node, parent, index)
    if (style) node.css(style)
    if (place) node.setPosition(place)
    if (content !== undefined) setContent(node, content)
    if (press) node.listen(press)
    return node
  },
  /** Creates an element of any type. The first string begins with the tag, as in "span.bluetext". */
  node(...parts: BuilderArgument[]): any {
    const { spec = '', content, parent, index, place, style, press } = sortArguments(parts)
    const [tag] = spec.split(/[.#]/)
    const node = document.createElement(tag || 'div')
    const { css, setPosition } = HTMLDivElement.prototype
    applySpec(node, spec.slice(tag.length))
    insertNode(node, parent, index)
    if (style) css.call(node as HTMLDivElement, style)
    if (place) setPosition.call(node as HTMLDivElement, place)
    if (content !== undefined) node.innerHTML = content
    if (press) node.onclick = press
    return node
  },
  /** Creates a node with a file input. If `parts` contains a function, it is called with the chosen file. */
  filediv(...parts: BuilderArgument[]): HTMLDivElement & { inputNode: HTMLInputElement } {
    const onFileChosen = parts.find((part) => typeof part === 'function') as
      | ((this: HTMLInputElement, file: File, event: Event) => void)
      | undefined
    const node = ui.create.div(...parts.filter((part) => part !== onFileChosen))
    const inputNode: HTMLInputElement = ui.create.node('input.fileinput', node)
    inputNode.type = 'file'
    inputNode.onchange = (event) => {
      const file = inputNode.files?.[0]
      if (file) onFileChosen?.call(inputNode, file, event)
    }
    return Object.assign(node, { inputNode })
  },
  /** Creates a drop-down list of values, or of [value, text] pairs. */
  selectlist(list: any[], init?: any, position?: Element, onchange?: (this: any, event: any) => unknown): HTMLSelectElement {
    const select = document.createElement('select')
    for (const item of list) {
      const [value, text] = Array.isArray(item) ? item : [item, item]
      select.add(new Option(text, value, false, String(value) === String(init)))
    }
    if (onchange) select.onchange = onchange
    position?.appendChild(select)
    return select
  },
  /** Creates a table. The numbers are its rows, its columns, and its index in the parent. `true` gives all rows the same height. */
  table(...parts: (string | number | boolean | Element)[]): HTMLTableElement {
    const table = document.createElement('table')
    const [rows = 0, columns = 0, index] = parts.filter((part) => typeof part === 'number')
    applySpec(
      table,
      parts.findLast((part) => typeof part === 'string'),
    )
    for (let i = 0; i < rows; i++) {
      const row = table.insertRow()
      if (parts.includes(true)) row.style.height = `${100 / rows}%`
      for (let j = 0; j < columns; j++) row.insertCell()
    }
    insertNode(
      table,
      parts.find((part) => part instanceof Element),
      index,
    )
    return table
  },
  caption(text: string, position: Element): HTMLDivElement {
    const node = ui.create.div('.caption', position)
    setContent(node, text)
    return node
  },
}
define(ui.create, nodeBuilders)

declare global {
  interface Create extends Of<typeof nodeBuilders> {}
}
