/**
 * A host sends functions as texts. A guest runs only those of its own build that are made to travel, and once it has joined, no
 * other text becomes code on its page and all that lasts is out of reach. A host can still cheat, and show anything.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { functionText, functionHash } from '../base/functions.ts'
import { disableUnsafeTags } from '../view/screen/sanitize.ts'
import { enterSandbox } from './sandbox.ts'

/** Where the browser has them, all that could become code passes the page's own rules first. */
const { trustedTypes } = window as {
  trustedTypes?: { createPolicy(name: string, rules: Record<string, (text: string) => string | null>): unknown }
}

declare global {
  interface Window {
    /** The marks of this build's functions that travel: `game/functions.js` brings them. */
    tavrik_functions?: string
  }
}

/** The game's own files, and what the player has stored. A host could have any other address called, by a mere style. */
const OWN = "'self' data: blob:"
const POLICY = [
  "script-src 'self' 'unsafe-eval'",
  ...['img-src', 'media-src', 'font-src', "style-src 'unsafe-inline'"].map((kind) => `${kind} ${OWN}`),
  "object-src 'none'",
  "frame-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
  "require-trusted-types-for 'script'",
  'trusted-types default',
].join('; ')

type Maker = (...shared: Shared) => unknown

let own: Set<string> | undefined
/** Each makes a new function of a text that has been checked: fields that are put on one must not show on the next. */
const makers = new Map<string, Maker>()
let compiling = false

const hash = (text: string): string => functionHash(sha256(new TextEncoder().encode(text)))

/** The same on two pages that can run each other's functions. The version of the protocol does not tell that. */
export const buildHash = (): string => hash(window.tavrik_functions ?? '')

const isOwn = (text: string): boolean => {
  if (window.tavrik_functions) own ??= new Set(window.tavrik_functions.split(' '))
  return !!own?.has(hash(text))
}

/** Queries and filters are handed to choices as they are, and need what stands beside them: the page has them itself. */
const findMember = (text: string): unknown =>
  [get, lib.filter].flatMap(Object.values).find((member) => typeof member === 'function' && functionText(member) === text)

const makerOf = (text: string): Maker => {
  const member = findMember(text)
  if (member) return () => member
  // In a stack it goes by its first words.
  const name = text.slice(0, 160).replace(/[^\w$.]+/g, '_')
  try {
    compiling = true
    return new Function('lib', 'game', 'ui', 'get', 'ai', '_status', `'use strict'; return (${text})\n//# sourceURL=${name}`) as Maker
  } finally {
    compiling = false
  }
}

/** The one place where text from another page becomes a function. Nothing for a text that is not of this build. */
export const compile = (text: string): unknown => {
  if (!makers.has(text) && isOwn(text)) makers.set(text, makerOf(text))
  return makers.get(text)?.(lib, game, ui, get, ai, _status)
}

/** Markup formats what is shown, and does nothing else. On `file:` "self" would mean every file of the machine. */
const forbidCode = (): void => {
  const folder = new URL(lib.assetURL || '.', location.href).href
  // The markup filter makes its own policy at its first use, which it may not do afterwards.
  get.sanitizeHtml('<br>')
  trustedTypes?.createPolicy('default', {
    createHTML: disableUnsafeTags,
    createScript: (code) => (compiling ? code : null),
    createScriptURL: (path) => (new URL(path, location.href).href.startsWith(folder) && !/%2f|%5c/i.test(path) ? path : null),
  })
  document.head.append(Object.assign(document.createElement('meta'), { httpEquiv: 'Content-Security-Policy', content: POLICY }))
}

let guarded = false

/** For the rest of the page's life. */
export const secureGuestPage = (): void => {
  if (guarded) return
  guarded = true
  forbidCode()
  enterSandbox()
}
