/** Card filters in the form of objects. Unlike functions, these can be sent to other pages and described in questions. */
import { define } from '../../base/define.ts'

declare global {
  interface Predicate {
    (...args: any[]): boolean
    /** The arguments of `get.filter()`, which are sent to other pages instead of the function. */
    _filter_args?: [filter: any, index: number]
  }
}

const RULE_VALUES = ['type', 'subtype', 'color', 'suit', 'number'] as const

/** Returns the value of a card that a filter compares. */
const valueOf = (card: any, key: string): unknown =>
  RULE_VALUES.includes(key as never) ? get[key as (typeof RULE_VALUES)[number]](card) : card[key]

const passesFilter = (filter: Record<string, unknown>, card: Card): boolean => {
  for (const key of Object.keys(filter)) {
    const wanted = filter[key]
    if (Array.isArray(wanted) ? !wanted.includes(valueOf(card, key)) : typeof wanted === 'string' && String(valueOf(card, key)) !== wanted)
      return false
  }
  return true
}

const queries = {
  /** Turns an object into a filter function, which tests its argument number `index`. Functions are returned unchanged. */
  filter(filter: any, index = 0): any {
    if (typeof filter === 'function') return filter
    const test: Predicate = (...args) => {
      const item = args[index]
      if (item === filter) return true
      if (get.itemtype(item) === 'card') return passesFilter(filter, item)
      return Object.keys(filter).every((key) => item[key] === filter[key])
    }
    test._filter_args = [filter, index]
    return test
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
