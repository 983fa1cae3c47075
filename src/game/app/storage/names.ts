/** Piles, decks, scenes and stages are kept in records, under names that people give. */
import { define } from '../../base/define.ts'
import { stripInvisible } from '../../base/protocol.ts'

const WIDE: Record<string, string> = { '<': '＜', '>': '＞', '&': '＆', '"': '＂', "'": '＇' }

const names = {
  /** The name as it can be a key and be shown anywhere: without signs of markup, and none that every record has by itself. */
  sanitizeName(wanted: string): string {
    const name = stripInvisible(wanted)
      .trim()
      .replace(/[<>&"']/g, (sign) => WIDE[sign])
    return name in Object.prototype || name === 'prototype' ? `(${name})` : name
  },
  /** The same, and numbered when it is taken: by a key of the record, or by one of the further names. */
  uniqueName(wanted: string, record: object, taken: string[] = []): string {
    const base = names.sanitizeName(wanted)
    let name = base
    for (let i = 1; Object.hasOwn(record, name) || taken.includes(name); i++) name = `${base}(${i})`
    return name
  },
  /** What a record itself holds under a name from outside. */
  own<T>(record: Record<string, T> | undefined, name: string): T | undefined {
    return record && Object.hasOwn(record, name) ? record[name] : undefined
  },
}
define(get, names)

declare global {
  interface Get extends Of<typeof names> {}
}
