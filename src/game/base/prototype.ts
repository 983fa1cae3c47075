/** Adds members to a built-in prototype. They are not enumerable, so `for … in` loops do not visit them. */
export const extendPrototype = (prototype: object, members: object): void => {
  for (const [name, value] of Object.entries(members))
    Object.defineProperty(prototype, name, { value, writable: true, configurable: true, enumerable: false })
}
