/**
 * Makes something for a name once, and has it at hand from then on. That also serves names that are put together of others, like
 * `drawBefore`: the browser takes long to look up a text that has just been made.
 */
export const memoize = <T>(make: (name: string) => T): ((name: string) => T) => {
  const made = new Map<string, T>()
  return (name) => {
    let known = made.get(name)
    if (known === undefined) made.set(name, (known = make(name)))
    return known
  }
}
