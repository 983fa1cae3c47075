/** The only place where untrusted text becomes HTML. Sanitize last: never truncate the result. */
import createPurifier from 'dompurify'
import { define } from '../../base/define.ts'

/** Tags that only format text. */
const FORMATTING_TAGS = [
  'b',
  'br',
  'div',
  'em',
  'font',
  'i',
  'li',
  'ol',
  'p',
  'span',
  'strong',
  'table',
  'tbody',
  'td',
  'th',
  'tr',
  'u',
  'ul',
]
const PURIFIER_OPTIONS = { ALLOWED_TAGS: FORMATTING_TAGS, ALLOWED_ATTR: ['class', 'style', 'color', 'colspan'] }

const OTHER_TAGS = new RegExp(`<(/?)(?!(${FORMATTING_TAGS.join('|')})[\\s/>])(?=[a-z])`, 'gi')
/** Disables every tag that is not in FORMATTING_TAGS: `<img>` becomes `<no-img>`. */
export const disableUnsafeTags = (markup: string): string => markup.replace(OTHER_TAGS, '<$1no-')

/** Style properties that untrusted text may set. They change the look of a node, but cannot place it over other nodes. */
const ALLOWED_STYLES =
  /^(background|border|color|display|font|height|line-height|margin|opacity|padding|text|vertical-align|white-space|width)/
/** Matches text whose only markup is coloured words, like most lines of the log. Such text is safe without sanitizing, which is slow. */
const COLOURED_TEXT = /^[^<]*(?:<span class="[\w ]*">[^<]*<\/span>[^<]*)*$/
/** Keys that would allow prototype pollution. */
const RESERVED_KEYS = ['__proto__', 'constructor', 'prototype']

/** Returns whether a style value loads anything except the game's own pictures and data URLs. */
const loadsForeignUrl = (value: string): boolean =>
  /\\|image-set|var\(|url\(["'\s]*(?!data:)([\w+.-]+:|\/\/)/i.test(lib.assetURL ? value.replaceAll(lib.assetURL, '') : value)

const purifier = createPurifier(window)
purifier.addHook('afterSanitizeAttributes', (node) => {
  // Angle brackets in attributes are dangerous if the text is truncated later.
  for (const { name, value } of [...node.attributes]) if (/[<>]/.test(value)) node.removeAttribute(name)
  if (!node.hasAttribute('style')) return
  const { style } = node as HTMLElement
  const kept = Array.from(style, (name) => [name, style.getPropertyValue(name)]).filter(([name, value]) =>
    name === 'position' ? value === 'relative' : value && value !== 'initial' && ALLOWED_STYLES.test(name) && !loadsForeignUrl(value),
  )
  node.removeAttribute('style')
  for (const [name, value] of kept) style.setProperty(name, value)
})

const sanitizers = {
  /** Removes unsafe tags, attributes and styles from untrusted text. */
  sanitizeHtml(text: unknown): string {
    const source = String(text ?? '')
    return COLOURED_TEXT.test(source) ? source : purifier.sanitize(source, PURIFIER_OPTIONS)
  },
  /** Escapes plain text, such as names, for use in markup. If a node contains only the text, set `textContent` instead. */
  escapeHtml(text: unknown): string {
    return String(text ?? '').replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`)
  },
  /** Returns a copy of plain data with all strings sanitized. Throws if a key or string is in RESERVED_KEYS. */
  sanitizeData<T>(value: T): T {
    if (typeof value === 'string') {
      if (RESERVED_KEYS.includes(value)) throw new Error(`Untrusted data contains the reserved name "${value}"`)
      return sanitizers.sanitizeHtml(value) as T
    }
    if (typeof value !== 'object' || value === null) return value
    const copy = Object.fromEntries(
      Object.entries(value).map(([key, member]) => [sanitizers.sanitizeData(key), sanitizers.sanitizeData(member)]),
    )
    // Arrays can have named properties: in replays of boss fights, the array of seats has the property `boss`.
    return (Array.isArray(value) ? Object.assign([], copy) : copy) as T
  },
}
define(get, sanitizers)

declare global {
  interface Get extends Of<typeof sanitizers> {}
}
