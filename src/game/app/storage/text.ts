/** Encodes texts for exported files, and writes objects as source code. */
import { functionText } from '../../base/functions.ts'
import { define } from '../../base/define.ts'

const isPlainObject = (value: unknown): value is object =>
  !!value && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype

const formatMemberName = (name: string): string => (/^[A-Za-z_$][\w$]*$/.test(name) ? name : JSON.stringify(name))

/** Returns a value as source code. Arrays are written item by item, because they may contain functions. */
const toSource = (value: unknown, formatObject: (value: object) => string): string => {
  if (typeof value === 'function') return functionText(value)
  if (Array.isArray(value)) return `[${value.map((item) => toSource(item, formatObject)).join(',')}]`
  if (isPlainObject(value)) return formatObject(value)
  return String(JSON.stringify(value))
}

const textCodecs = {
  /** Returns the Base64 of a text. Each UTF-16 code unit is encoded as UTF-8 separately. */
  encode(text: string): string {
    let bytes = ''
    for (let i = 0; i < text.length; i++) {
      const unit = text.charCodeAt(i)
      if (unit < 0x80) bytes += text[i]
      else if (unit < 0x800) bytes += String.fromCharCode(0xc0 | (unit >> 6), 0x80 | (unit & 0x3f))
      else bytes += String.fromCharCode(0xe0 | (unit >> 12), 0x80 | ((unit >> 6) & 0x3f), 0x80 | (unit & 0x3f))
    }
    return btoa(bytes)
  },
  decode(text: string): string {
    return atob(text)
      .replace(/[\xe0-\xef][\x80-\xbf]{2}/g, (three) => {
        const [a, b, c] = [0, 1, 2].map((i) => three.charCodeAt(i))
        return String.fromCharCode(((a & 0x0f) << 12) | ((b & 0x3f) << 6) | (c & 0x3f))
      })
      .replace(/[\xc0-\xdf][\x80-\xbf]/g, (two) => String.fromCharCode(((two.charCodeAt(0) & 0x1f) << 6) | (two.charCodeAt(1) & 0x3f)))
  },
  /** Returns an object as source code, including its functions. */
  stringify(record: object): string {
    const members = Object.entries(record).map(([name, value]) => `${JSON.stringify(name)}:${toSource(value, textCodecs.stringify)},`)
    return `{${members.join('')}}`
  },
  /** Like `stringify`, but formatted for people: unquoted keys, one member per line, no outer braces. */
  stringifySkill(record: object): string {
    const stringifyNested = (value: object): string => `{\n${textCodecs.stringifySkill(value)}}`
    return Object.entries(record)
      .map(
        ([name, value]) =>
          `${formatMemberName(name)}:${toSource(value, stringifyNested).replace(/\t/g, typeof value === 'function' ? '' : '\t')},\n`,
      )
      .join('')
  },
}
define(lib.init, textCodecs)

declare global {
  interface Init extends Of<typeof textCodecs> {}
}
