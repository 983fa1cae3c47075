/** Helper functions for numbers, arrays and objects. */
import { define } from '../../base/define.ts'
import { functionText } from '../../base/functions.ts'

const INDENTATION = '    '
/** The factors for earned coins, by the tier of the character. */
const COIN_FACTORS: Record<string, number> = { s: 0.4, ap: 0.6, a: 0.8, am: 0.95, bp: 1.05, b: 1.2, bm: 1.4, c: 1.6, d: 1.8 }

/** Returns the text of a function with the indentation for `level`. */
const indentFunction = (text: string, level: number): string => {
  const lines = text.replaceAll('\t', INDENTATION).split('\n')
  const currentLevel = Math.floor(lines.at(-1)!.search(/\S|$/) / INDENTATION.length)
  const surplus = new RegExp(`^(${INDENTATION}){0,${Math.max(0, currentLevel - level)}}`)
  return [lines[0], ...lines.slice(1).map((line) => line.replace(surplus, ''))].join('\n')
}

const toJson = (value: unknown): string => {
  try {
    return JSON.stringify(value) ?? ''
  } catch {
    return ''
  }
}

const measureTime = (run: (item: any) => unknown, count: number, items: any[] = []): number => {
  const begin = performance.now()
  for (let i = 0; i < count; i++) run(items.randomGet())
  return performance.now() - begin
}

/** Sorts items by value: ascending if `direction` is 1, descending if it is -1. Equal items keep their order. */
const sortByValue = (list: any[], value: any, direction: number): [item: any, value: number][] => {
  const readValue = typeof value === 'string' ? (item: any) => item[value] : value
  return list.map((item): [any, number] => [item, readValue(item)]).sort((a, b) => direction * (a[1] - b[1]))
}

const findExtreme = (list: any[], value: any, kind: string | undefined, direction: number): any => {
  const pairs = sortByValue(list, value, direction)
  const [best] = pairs
  if (kind === 'list') return pairs.filter((pair) => pair[1] === best[1]).map(([item]) => item)
  return best?.[kind === 'item' ? 0 : 1]
}

const queries = {
  sgn(number: number): number {
    return number > 0 ? 1 : number < 0 ? -1 : 0
  },
  /** Returns a random integer from `a` to `b` or, without `b`, from 0 to `a - 1`. */
  rand(a: number, b?: number): number {
    return typeof b === 'number' ? a + Math.floor(Math.random() * (b - a + 1)) : Math.floor(Math.random() * a)
  },
  round(number: number, places: number): number {
    const scale = 10 ** places
    return Math.round(number * scale) / scale
  },
  /**
   * Returns the highest value in the list. `value` is a function or the name of a field. `kind`:
   * - `'item'`: returns the first item with this value
   * - `'list'`: returns all items with this value
   */
  max(list: any[], value: any, kind?: 'item' | 'list'): any {
    return findExtreme(list, value, kind, -1)
  },
  min(list: any[], value: any, kind?: 'item' | 'list'): any {
    return findExtreme(list, value, kind, 1)
  },
  sort(list: Player[], method: string, seat?: Player): Player[] | undefined {
    return method === 'seat' ? list.sortBySeat(seat) : undefined
  },
  sortSeat(list: Player[], seat?: Player): Player[] {
    return list.sortBySeat(seat)
  },
  /** Returns a deep copy of an array or a plain object. Getters stay getters. Other objects, such as nodes, are not copied. */
  copy<T>(value: T): T {
    if (Array.isArray(value)) return value.map(get.copy) as T
    if (!get.is.object(value) || ![Object.prototype, null].includes(Object.getPrototypeOf(value))) return value
    const members = Object.entries(Object.getOwnPropertyDescriptors(value)).filter(([, { enumerable }]) => enumerable)
    const copy = Object.fromEntries(members.map(([key, member]) => [key, get.copy(member.value)]))
    for (const [key, member] of members) if (member.get) Object.defineProperty(copy, key, member)
    return copy as T
  },
  /** Returns a value as readable source code. */
  stringify(value: any, level = 0): string {
    const indent = INDENTATION.repeat(level)
    if (typeof value === 'function') return indentFunction(functionText(value), level)
    if (typeof value === 'number') return String(value)
    // Not `JSON.stringify()`, which would drop the functions in an array of steps.
    if (Array.isArray(value)) return `[${value.map((item) => get.stringify(item, level) || 'null').join(',')}]`
    if (!get.is.object(value)) return toJson(value)
    const members = Object.entries(value).map(([key, member]) => {
      const name = /^[A-Za-z]+$/.test(key) ? key : JSON.stringify(key)
      const text = get.stringify(member, level + 1)
      return text && `${indent}${INDENTATION}${name}:${text},\n`
    })
    return `{\n${members.join('')}${indent}}`
  },
  /** Returns the factor for coins that are earned with these characters. Strong characters earn less. */
  coinCoeff(characters: string[]): number {
    const tiers = characters.map((id) => get.rank(id) as string)
    if (tiers.includes('sp')) return 0.1
    return tiers.reduce((sum, tier) => sum + (COIN_FACTORS[tier] ?? 0), 0) / tiers.length
  },
  /** For developers: measures how long a function takes, or compares two. Also accepts an object and the names of its methods. */
  benchmark(first: any, second: any, count?: any, items?: any): number | void {
    let tests = [first, second]
    if (typeof second === 'number') {
      tests = [first]
      items = count
      count = second
    } else if (typeof second !== 'function') {
      tests = [second].flat().map((name: string) => (item: any) => first[name](item))
      if (typeof count !== 'number') {
        items = count
        count = 100
      }
    }
    const times = tests.map((run) => measureTime(run, count, items))
    if (times.length === 1) return times[0]
    times.forEach((time, i) => console.log(`time${i + 1}: `, time))
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
