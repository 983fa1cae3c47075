/** Caches the sizes of nodes, so that game logic never forces a reflow. */

const cachedSizes = new WeakMap<Element, { size?: DOMRectReadOnly; changed(): void }>()

const observer = new ResizeObserver((entries) => {
  for (const { target, contentRect } of entries) {
    const node = cachedSizes.get(target)!
    node.size = contentRect
    node.changed()
  }
})

/** Returns a node's size, or undefined before its first layout. `changed` runs after the first layout and whenever the size changes. */
export const getCachedSize = (node: Element, changed: () => void): DOMRectReadOnly | undefined => {
  if (!cachedSizes.has(node)) {
    cachedSizes.set(node, { changed })
    observer.observe(node)
  }
  return cachedSizes.get(node)!.size
}
