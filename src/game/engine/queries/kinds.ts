/** Detects the kind of a value. Methods use this to recognize arguments that can be in any order. */
import { define } from '../../base/define.ts'

declare global {
  type ItemKind = 'position' | 'nature' | 'players' | 'cards' | 'select' | 'divposition' | 'button' | 'card' | 'player' | 'dialog'
}

/** Cards, seats, buttons and dialogs have their kind as a field, which is much faster than reading the classes of a node. */
interface ItemWithKind {
  itemtype: ItemKind
}

const NODE_KINDS = ['button', 'card', 'player', 'dialog'] as const
const NAMES_OF_TYPES: Record<string, string> = {
  '[object Array]': 'array',
  '[object Object]': 'object',
  '[object HTMLDivElement]': 'div',
  '[object HTMLTableElement]': 'table',
  '[object HTMLTableRowElement]': 'tr',
  '[object HTMLTableCellElement]': 'td',
  '[object HTMLBodyElement]': 'body',
}

const isNumber = (value: unknown): boolean => typeof value === 'number'

const getArrayKind = (list: any[]): ItemKind | undefined => {
  if (isNumber(list[0])) {
    if (!list.every(isNumber)) return undefined
    if (list.length === 2 && list[0] <= list[1]) return 'select'
    return list.length === 4 ? 'divposition' : undefined
  }
  const first = get.itemtype(list[0])
  if (first !== 'player' && first !== 'card') return undefined
  for (const item of list) if (item?.itemtype !== first && get.itemtype(item) !== first) return undefined
  return first === 'player' ? 'players' : 'cards'
}

const queries = {
  itemtype(item: unknown): ItemKind | undefined {
    if (typeof item === 'string') {
      if (item.length <= 3) return /^[hej]*$/.test(item) ? 'position' : undefined
      return lib.nature.includes(item) ? 'nature' : undefined
    }
    if (typeof item !== 'object' || !item) return undefined
    if (Array.isArray(item)) return item.length ? getArrayKind(item) : undefined
    const { itemtype } = item as Partial<ItemWithKind>
    if (itemtype) return itemtype
    // A copied node has no `itemtype` field, but the same classes.
    if (!(item instanceof HTMLDivElement)) return undefined
    const { classList } = item
    for (const kind of NODE_KINDS) if (classList.contains(kind)) return kind
    return undefined
  },
  /** Returns the built-in type of a value: an array, a plain object, or an HTML element. */
  objtype(value: unknown): string | undefined {
    return NAMES_OF_TYPES[Object.prototype.toString.call(value)]
  },
}
define(get, queries)
for (const itemtype of NODE_KINDS) define(lib.element[itemtype], { itemtype })

declare global {
  interface Get extends Of<typeof queries> {}
}
