/**
 * Caches the result of a function for each name. This also speeds up names that are composed at run time, like `drawBefore`: new
 * strings are slow as property names.
 */
export const memoize = <T>(make: (name: string) => T): ((name: string) => T) => {
  const cache = new Map<string, T>()
  return (name) => {
    let result = cache.get(name)
    if (result === undefined) cache.set(name, (result = make(name)))
    return result
  }
}
