/**
 * A host sends functions as source code. A guest runs only the remote functions of its own build. After joining, its page turns no
 * other text into code and has no access to storage. A host can still cheat, and show anything.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { functionText, functionHash } from '../base/functions.ts'
import { disableUnsafeTags } from '../view/screen/sanitize.ts'
import { enterSandbox } from './sandbox.ts'

/** Trusted Types check all text that could become code. Not every browser supports them. */
const { trustedTypes } = window as {
  trustedTypes?: { createPolicy(name: string, rules: Record<string, (text: string) => string | null>): unknown }
}

declare global {
  interface Window {
    /** Hashes of this build's remote functions, set by `game/functions.js`. */
    tavrik_functions?: string
  }
}

/** The only sources from which a guest's page may load files. Otherwise a host could make it send requests anywhere, even through a style. */
const ALLOWED_SOURCES = "'self' data: blob:"
const CONTENT_POLICY = [
  "script-src 'self' 'unsafe-eval'",
  ...['img-src', 'media-src', 'font-src', "style-src 'unsafe-inline'"].map((kind) => `${kind} ${ALLOWED_SOURCES}`),
  "object-src 'none'",
  "frame-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
  "require-trusted-types-for 'script'",
  'trusted-types default',
].join('; ')

type FunctionFactory = (...shared: Shared) => unknown

let ownHashes: Set<string> | undefined
/** Factories by source code. A factory returns a new function each time, because callers may set properties on it. */
const factories = new Map<string, FunctionFactory>()
let isCompiling = false

const hashText = (text: string): string => functionHash(sha256(new TextEncoder().encode(text)))

/** Returns a hash that is equal on pages with the same remote functions. Pages with different functions may have the same `versionOL`. */
export const getBuildHash = (): string => hashText(window.tavrik_functions ?? '')

const isOwnFunction = (text: string): boolean => {
  if (window.tavrik_functions) ownHashes ??= new Set(window.tavrik_functions.split(' '))
  return !!ownHashes?.has(hashText(text))
}

/** Returns this page's own copy of a member of `get` or `lib.filter`, because these functions depend on variables of their files. */
const findOwnMember = (text: string): unknown =>
  [get, lib.filter].flatMap(Object.values).find((member) => typeof member === 'function' && functionText(member) === text)

const createFactory = (text: string): FunctionFactory => {
  const member = findOwnMember(text)
  if (member) return () => member
  // The function's name in stack traces.
  const name = text.slice(0, 160).replace(/[^\w$.]+/g, '_')
  try {
    isCompiling = true
    return new Function(
      'lib',
      'game',
      'ui',
      'get',
      'ai',
      '_status',
      `'use strict'; return (${text})\n//# sourceURL=${name}`,
    ) as FunctionFactory
  } finally {
    isCompiling = false
  }
}

/** The only place where text from another page becomes a function. Returns undefined for a function that is not part of this build. */
export const compileRemoteFunction = (text: string): unknown => {
  if (!factories.has(text) && isOwnFunction(text)) factories.set(text, createFactory(text))
  return factories.get(text)?.(lib, game, ui, get, ai, _status)
}

/** Allows no code except the game's files and functions. On `file:`, 'self' means every local file, so script URLs are checked, too. */
const forbidForeignCode = (): void => {
  const folder = new URL(lib.assetURL || '.', location.href).href
  // The HTML sanitizer creates its own policy at its first use. This must happen before the rules below apply.
  get.sanitizeHtml('<br>')
  trustedTypes?.createPolicy('default', {
    createHTML: disableUnsafeTags,
    createScript: (code) => (isCompiling ? code : null),
    createScriptURL: (path) => (new URL(path, location.href).href.startsWith(folder) && !/%2f|%5c/i.test(path) ? path : null),
  })
  document.head.append(Object.assign(document.createElement('meta'), { httpEquiv: 'Content-Security-Policy', content: CONTENT_POLICY }))
}

let isSecured = false

/** Keeps a guest's page from running foreign code and from accessing storage, until the player leaves the page. */
export const secureGuestPage = (): void => {
  if (isSecured) return
  isSecured = true
  forbidForeignCode()
  enterSandbox()
}
