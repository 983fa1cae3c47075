/** Where nodes lie on the screen. Browsers disagree on it as soon as something is zoomed. */

const measure = (): boolean => {
  const probe = document.createElement('div')
  probe.style.cssText = 'position: absolute; width: 1px; zoom: 2'
  document.documentElement.append(probe)
  const { width } = probe.getBoundingClientRect()
  probe.remove()
  // Where the browser itself is zoomed, to 110% for instance, the width is not exactly 2.
  return width > 1.5
}

/** WebKit answers a zoomed node's rectangle in the node's own pixels, others in those of the pointer. */
export const zoomsAreas = measure()

const zoomOf = (node: Element | null): number => (node ? Number(getComputedStyle(node).zoom) * zoomOf(node.parentElement) : 1)

/** The node's rectangle, in the pixels of the pointer. */
export const areaOf = (node: Pick<Element, 'getBoundingClientRect'>): DOMRect => {
  const area = node.getBoundingClientRect()
  if (zoomsAreas) return area
  const zoom = zoomOf(node as Element)
  return new DOMRect(area.x * zoom, area.y * zoom, area.width * zoom, area.height * zoom)
}
