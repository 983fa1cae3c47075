/**
 * Returns a function that caches the results of `make`. This also speeds up names such as `drawBefore`, because property names that are
 * composed at run time are slow.
 */
export const memoize = <T>(make: (name: string) => T): ((name: string) => T) => {
  const cache = new Map<string, T>()
  return (name) => {
    let result = cache.get(name)
    if (result === undefined) cache.set(name, (result = make(name)))
    return result
  }
}
