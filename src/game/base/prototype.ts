/** Adds members to a prototype of the page without showing them to walks over its objects. */
export const extendPrototype = (prototype: object, members: object): void => {
  for (const [name, value] of Object.entries(members))
    Object.defineProperty(prototype, name, { value, writable: true, configurable: true, enumerable: false })
}
