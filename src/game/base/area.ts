/** Measures nodes on the screen. Browsers disagree about the coordinates of zoomed nodes. */

const testRectangleZoom = (): boolean => {
  const probe = document.createElement('div')
  probe.style.cssText = 'position: absolute; width: 1px; zoom: 2'
  document.documentElement.append(probe)
  const { width } = probe.getBoundingClientRect()
  probe.remove()
  // The measured width is 1 or 2, but not exactly if the browser itself is zoomed, for example to 110%.
  return width > 1.5
}

/** Whether `getBoundingClientRect()` includes a node's own zoom, as in all browsers except WebKit. */
export const rectanglesIncludeZoom = testRectangleZoom()

const getTotalZoom = (node: Element | null): number => (node ? Number(getComputedStyle(node).zoom) * getTotalZoom(node.parentElement) : 1)

/** Returns the node's rectangle in the coordinates of the pointer. */
export const getPointerArea = (node: Pick<Element, 'getBoundingClientRect'>): DOMRect => {
  const area = node.getBoundingClientRect()
  if (rectanglesIncludeZoom) return area
  const zoom = getTotalZoom(node as Element)
  return new DOMRect(area.x * zoom, area.y * zoom, area.width * zoom, area.height * zoom)
}
