/** The one door by which text from files, peers and people becomes markup. Clean last: never cut what has come through. */
import createPurifier from 'dompurify'
import { define } from '../../base/define.ts'

/** Tags that only format text. */
const TAGS = ['b', 'br', 'div', 'em', 'font', 'i', 'li', 'ol', 'p', 'span', 'strong', 'table', 'tbody', 'td', 'th', 'tr', 'u', 'ul']
const ALLOWED = { ALLOWED_TAGS: TAGS, ALLOWED_ATTR: ['class', 'style', 'color', 'colspan'] }

const OTHER_TAGS = new RegExp(`<(/?)(?!(${TAGS.join('|')})[\\s/>])(?=[a-z])`, 'gi')
/** Every other tag becomes one that browsers do not know: it loads nothing, shows no page and leads to none. */
export const disableUnsafeTags = (markup: string): string => markup.replace(OTHER_TAGS, '<$1no-')

/** A style says how its own node looks; it does not lay the node over others. */
const LOOKS = /^(background|border|color|display|font|height|line-height|margin|opacity|padding|text|vertical-align|white-space|width)/
/** Text with nothing but coloured words, as hundreds of lines of the log are: it is clean already, and to clean it takes a while. */
const COLOURED = /^[^<]*(?:<span class="[\w ]*">[^<]*<\/span>[^<]*)*$/
/** Names through which a record would reach what all records share. */
const RESERVED = ['__proto__', 'constructor', 'prototype']

/** A style may show the game's own pictures and those that lie in the text itself. */
const loadsForeign = (value: string): boolean =>
  /\\|image-set|var\(|url\(["'\s]*(?!data:)([\w+.-]+:|\/\/)/i.test(lib.assetURL ? value.replaceAll(lib.assetURL, '') : value)

const purifier = createPurifier(window)
purifier.addHook('afterSanitizeAttributes', (node) => {
  // Not even a piece of the result can begin a tag.
  for (const { name, value } of [...node.attributes]) if (/[<>]/.test(value)) node.removeAttribute(name)
  if (!node.hasAttribute('style')) return
  const { style } = node as HTMLElement
  const kept = Array.from(style, (name) => [name, style.getPropertyValue(name)]).filter(([name, value]) =>
    name === 'position' ? value === 'relative' : value && value !== 'initial' && LOOKS.test(name) && !loadsForeign(value),
  )
  node.removeAttribute('style')
  for (const [name, value] of kept) style.setProperty(name, value)
})

const door = {
  /** Foreign text that may be formatted: only what formats it stays. */
  sanitizeHtml(text: unknown): string {
    const source = String(text ?? '')
    return COLOURED.test(source) ? source : purifier.sanitize(source, ALLOWED)
  },
  /** Names and titles are text: markup that shows them letter by letter. A node of their own takes them as `textContent`. */
  escapeHtml(text: unknown): string {
    return String(text ?? '').replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`)
  },
  /** A copy of plain data with every text in it cleaned. It throws when the data cannot come from a game. */
  sanitizeData<T>(value: T): T {
    if (typeof value === 'string') {
      if (RESERVED.includes(value)) throw new Error(`Foreign data names "${value}"`)
      return door.sanitizeHtml(value) as T
    }
    if (typeof value !== 'object' || value === null) return value
    const copy = Object.fromEntries(Object.entries(value).map(([key, member]) => [door.sanitizeData(key), door.sanitizeData(member)]))
    // A list may have members too: the opening of a boss fight says so who plays the boss.
    return (Array.isArray(value) ? Object.assign([], copy) : copy) as T
  },
}
define(get, door)

declare global {
  interface Get extends Of<typeof door> {}
}
