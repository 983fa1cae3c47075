/** Card filters that are objects instead of functions. They can be sent to other pages, and questions can describe them. */
import { define } from '../../base/define.ts'

declare global {
  interface Predicate {
    (...args: any[]): boolean
    /** The arguments of `get.filter()`. Other pages receive them instead of the function. */
    _filter_args?: [filter: any, index: number]
  }
}

const COMPUTED_ATTRIBUTES = ['type', 'subtype', 'color', 'suit', 'number'] as const

/** Returns an attribute of a card to compare with a filter. */
const getAttribute = (card: any, key: string): unknown =>
  COMPUTED_ATTRIBUTES.includes(key as never) ? get[key as (typeof COMPUTED_ATTRIBUTES)[number]](card) : card[key]

const passesFilter = (filter: Record<string, unknown>, card: Card): boolean => {
  for (const key of Object.keys(filter)) {
    const wanted = filter[key]
    if (
      Array.isArray(wanted)
        ? !wanted.includes(getAttribute(card, key))
        : typeof wanted === 'string' && String(getAttribute(card, key)) !== wanted
    )
      return false
  }
  return true
}

const queries = {
  /** Turns an object into a function that tests its argument at `index`. Returns functions unchanged. */
  filter(filter: any, index = 0): any {
    if (typeof filter === 'function') return filter
    const testCard: Predicate = (...args) => {
      const item = args[index]
      if (item === filter) return true
      if (get.itemtype(item) === 'card') return passesFilter(filter, item)
      return Object.keys(filter).every((key) => item[key] === filter[key])
    }
    testCard._filter_args = [filter, index]
    return testCard
  },
  /** Returns a tag from `ai.tag` of a card or skill. */
  tag(item: any, tag: string, extra?: any): any {
    const value = get.info(item)?.ai?.tag?.[tag]
    return typeof value === 'function' ? value(item, extra) : value
  },
  /** Returns the `judge()` of a delayed trick, or undefined if the trick takes effect without a judgement. */
  judge(card: CardLike): any {
    return lib.card[card.viewAs ?? card.name].judge
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
