/** Tests on cards that are written as records, so that they can travel and be told in words. */
import { define } from '../../base/define.ts'

declare global {
  interface Predicate {
    (...args: any[]): boolean
    /** What it was built from: online it travels as this. */
    _filter_args?: [filter: any, index: number]
  }
}

const RULE_VALUES = ['type', 'subtype', 'color', 'suit', 'number'] as const

/** The value of a card under a key of a filter. */
const valueOf = (card: any, key: string): unknown =>
  RULE_VALUES.includes(key as never) ? get[key as (typeof RULE_VALUES)[number]](card) : card[key]

const passes = (filter: Record<string, unknown>, card: Card): boolean => {
  for (const key of Object.keys(filter)) {
    const wanted = filter[key]
    if (Array.isArray(wanted) ? !wanted.includes(valueOf(card, key)) : typeof wanted === 'string' && String(valueOf(card, key)) !== wanted)
      return false
  }
  return true
}

const queries = {
  /** The test that a record stands for, on the argument at a place. A function is its own test. */
  filter(filter: any, index = 0): any {
    if (typeof filter === 'function') return filter
    const test: Predicate = (...args) => {
      const item = args[index]
      if (item === filter) return true
      if (get.itemtype(item) === 'card') return passes(filter, item)
      return Object.keys(filter).every((key) => item[key] === filter[key])
    }
    test._filter_args = [filter, index]
    return test
  },
  /** A tag from the AI record of a card or skill. */
  tag(item: any, tag: string, extra?: any): any {
    const value = get.info(item)?.ai?.tag?.[tag]
    return typeof value === 'function' ? value(item, extra) : value
  },
  /** How a delayed trick judges. Nothing for one that takes effect without a judgement, and so without a card of the pile. */
  judge(card: CardLike): any {
    return lib.card[card.viewAs ?? card.name].judge
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
