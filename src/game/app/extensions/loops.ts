/** Caches the positions of loops in long scripts, because finding them takes a second per megabyte. */
import { sha256 } from '@noble/hashes/sha2.js'
import { encodeHash } from '../../base/functions.ts'

const MIN_CACHED_LENGTH = 100_000

/** The key of the cache in the `image` store. The cache is deleted when an extension is installed or removed. */
export const LOOP_CACHE_KEY = 'extension-loops'

const readLoopCache = (): Promise<Record<string, number[]>> =>
  new Promise((resolve) => game.getDB('image', LOOP_CACHE_KEY, (stored) => resolve(stored ?? {})))

/** Makes the parser cache the positions of loops. Called after the parser is loaded, and before it is used. */
export const cacheLoopPositions = async (): Promise<void> => {
  const parser = window.tavrik_parser
  if (!lib.db || !parser) return
  const known = await readLoopCache()
  const { length } = Object.keys(known)
  const { findLoops } = parser
  parser.findLoops = (code) => {
    if (code.length < MIN_CACHED_LENGTH) return findLoops(code)
    // The hash includes the code of `findLoops`, because an update may change its result.
    const hash = encodeHash(sha256(new TextEncoder().encode(findLoops + code)))
    return (known[hash] ??= findLoops(code))
  }
  lib.onfree!.push(() => {
    if (Object.keys(known).length > length) game.putDB('image', LOOP_CACHE_KEY, known)
  })
}
