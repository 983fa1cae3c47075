/**
 * Caches the results of a function by name. A concatenated name like `drawBefore` is slow as a property name unless the same string is
 * used again.
 */
export const memoize = <T>(make: (name: string) => T): ((name: string) => T) => {
  const cache = new Map<string, T>()
  return (name) => {
    let result = cache.get(name)
    if (result === undefined) cache.set(name, (result = make(name)))
    return result
  }
}
