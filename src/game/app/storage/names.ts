/** Names that players give to piles, decks, scenes and stages. They are keys of stored objects. */
import { define } from '../../base/define.ts'
import { stripInvisible } from '../../base/protocol.ts'

const FULL_WIDTH_CHARACTERS: Record<string, string> = { '<': '＜', '>': '＞', '&': '＆', '"': '＂', "'": '＇' }

const nameMethods = {
  /** Returns a name that is safe as a key and in HTML. */
  sanitizeName(wanted: string): string {
    const name = stripInvisible(wanted)
      .trim()
      .replace(/[<>&"']/g, (sign) => FULL_WIDTH_CHARACTERS[sign])
    return name in Object.prototype || name === 'prototype' ? `(${name})` : name
  },
  /** Returns a safe name that is neither a key of `record` nor in `taken`. Adds a number if necessary. */
  uniqueName(wanted: string, record: object, taken: string[] = []): string {
    const base = nameMethods.sanitizeName(wanted)
    let name = base
    for (let i = 1; Object.hasOwn(record, name) || taken.includes(name); i++) name = `${base}(${i})`
    return name
  },
  /** Returns an own property, and never one from `Object.prototype`. Use it for names that players or files provide. */
  own<T>(record: Record<string, T> | undefined, name: string): T | undefined {
    return record && Object.hasOwn(record, name) ? record[name] : undefined
  },
}
define(get, nameMethods)

declare global {
  interface Get extends Of<typeof nameMethods> {}
}
