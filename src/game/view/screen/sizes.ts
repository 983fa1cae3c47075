/** Sizes of nodes as they were last laid out. Rules code asks here, so that it never waits for a layout. */
const sizes = new WeakMap<Element, { size?: DOMRectReadOnly; changed(): void }>()

const observer = new ResizeObserver((entries) => {
  for (const { target, contentRect } of entries) {
    const node = sizes.get(target)!
    node.size = contentRect
    node.changed()
  }
})

/** Nothing before the first layout; `changed` runs after it, and after every other one that changes the size. */
export const cachedSize = (node: Element, changed: () => void): DOMRectReadOnly | undefined => {
  if (!sizes.has(node)) {
    sizes.set(node, { changed })
    observer.observe(node)
  }
  return sizes.get(node)!.size
}
