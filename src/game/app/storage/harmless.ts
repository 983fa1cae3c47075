/** A file may come from anybody: its texts are shown as markup, so they keep only what formats them. */

const TAGS = ['B', 'BR', 'DIV', 'EM', 'FONT', 'I', 'SPAN', 'STRONG', 'TABLE', 'TBODY', 'TD', 'TR', 'U']
const ATTRIBUTES = /^(class|style|color|data-[\w-]+)$/
/** Names through which a record would reach what all records share. */
const RESERVED = ['__proto__', 'constructor', 'prototype']

/** A style may show the game's own pictures and those that lie in the text itself. */
const isForeign = (style: string): boolean => {
  const own = lib.assetURL ? style.replaceAll(lib.assetURL, '') : style
  return /\\|image-set|url\(["'\s]*(?!data:)([\w+.-]+:|\/\/)/i.test(own)
}

const cleanText = (text: string): string => {
  if (RESERVED.includes(text)) throw new Error(`A file names "${text}"`)
  if (!text.includes('<')) return text
  // Nothing in a template runs or loads.
  const template = document.createElement('template')
  template.innerHTML = text
  for (const node of template.content.querySelectorAll<HTMLElement>('*')) {
    if (!TAGS.includes(node.tagName)) node.replaceWith(node.textContent ?? '')
    for (const { name } of [...node.attributes]) if (!ATTRIBUTES.test(name)) node.removeAttribute(name)
    if (isForeign(node.style?.cssText ?? '')) node.removeAttribute('style')
  }
  return template.innerHTML
}

/** The same value with harmless texts. It throws when the value cannot come from a game. */
export const harmless = (value: any): any => {
  if (typeof value === 'string') return cleanText(value)
  if (typeof value !== 'object' || value === null) return value
  const copy: any = Array.isArray(value) ? [] : {}
  for (const key of Object.keys(value)) copy[cleanText(key)] = harmless(value[key])
  return copy
}
