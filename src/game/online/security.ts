/**
 * A host sends functions as source code. A guest runs only functions that are also part of its own build. After joining, the guest's
 * page has no access to storage. This protects the guest's device, but does not keep a host from cheating in the game.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { functionText, encodeHash } from '../base/functions.ts'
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

/** A guest's page loads files only from these sources, so that a host cannot make the page send requests to other servers. */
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
/** Cached factories of remote functions, by source code. The functions themselves are not cached, because callers may set properties on them. */
const factories = new Map<string, FunctionFactory>()
let isCompiling = false

const hashText = (text: string): string => encodeHash(sha256(new TextEncoder().encode(text)))

/** Returns a hash of this build's remote functions. A host refuses guests with a different hash. */
export const getBuildHash = (): string => hashText(window.tavrik_functions ?? '')

const isOwnFunction = (text: string): boolean => {
  if (window.tavrik_functions) ownHashes ??= new Set(window.tavrik_functions.split(' '))
  return !!ownHashes?.has(hashText(text))
}

/** Returns the member of `get` or `lib.filter` with this source code. A compiled copy could not use the variables of its file. */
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

/** Keeps the page from running any code that is not part of the game. */
const forbidForeignCode = (): void => {
  const folder = new URL(lib.assetURL || '.', location.href).href
  // The HTML sanitizer creates its Trusted Types policy at the first use. Use it now, because the rules below forbid new policies.
  get.sanitizeHtml('<br>')
  trustedTypes?.createPolicy('default', {
    createHTML: disableUnsafeTags,
    createScript: (code) => (isCompiling ? code : null),
    // Allow only scripts in the game's folder. If the game was opened as a local file, 'self' would allow all local files.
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
