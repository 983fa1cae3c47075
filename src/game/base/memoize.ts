/** Caches the results of a function by name. A reused string is faster as a property name than a newly concatenated one. */
export const memoize = <T>(make: (name: string) => T): ((name: string) => T) => {
  const cache = new Map<string, T>()
  return (name) => {
    let result = cache.get(name)
    if (result === undefined) cache.set(name, (result = make(name)))
    return result
  }
}
