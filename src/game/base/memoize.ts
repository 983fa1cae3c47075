/**
 * Caches the result of a function for each name. Composed names like `drawBefore` are cached, too, because new strings are slow
 * as property names.
 */
export const memoize = <T>(make: (name: string) => T): ((name: string) => T) => {
  const cache = new Map<string, T>()
  return (name) => {
    let result = cache.get(name)
    if (result === undefined) cache.set(name, (result = make(name)))
    return result
  }
}
