/** Simulates mouse and touch events. */

type Target = Pick<Element, 'getBoundingClientRect' | 'dispatchEvent'>

/** Returns the middle of a node, plus an offset in pixels. */
const getMiddleOf = (node: Target, x = 0, y = 0): { clientX: number; clientY: number } => {
  const { left, top, width, height } = node.getBoundingClientRect()
  return { clientX: left + width / 2 + x, clientY: top + height / 2 + y }
}

const dispatchMouseEvent = (type: string, node: Target, button = 0, x = 0, y = 0): void =>
  void node.dispatchEvent(new MouseEvent(type, { ...getMiddleOf(node, x, y), button, bubbles: true, cancelable: true }))

export const mouse = {
  down: (node: Target): void => dispatchMouseEvent('mousedown', node),
  over: (node: Target, x?: number, y?: number): void => dispatchMouseEvent('mousemove', node, 0, x, y),
  up: (node: Target): void => dispatchMouseEvent('mouseup', node),
  click: (node: Target): void => dispatchMouseEvent('click', node),
  /** Simulates a right click. With `late`, `contextmenu` comes after `mouseup`, as on some systems. */
  right(node: Target, late = false): void {
    if (!late) dispatchMouseEvent('contextmenu', node, 2)
    dispatchMouseEvent('mouseup', node, 2)
    if (late) dispatchMouseEvent('contextmenu', node, 2)
  },
}

/** Swipes from the middle of a node by `x` and `y` pixels, within `ms` milliseconds. */
export const swipe = (node: Target, x: number, y: number, ms: number): void => {
  const { clientX, clientY } = getMiddleOf(node)
  const createTouchEvent = (type: string, dx: number, dy: number, timeStamp: number): TouchEvent => {
    const finger = new Touch({ identifier: 0, target: node as Element, clientX: clientX + dx, clientY: clientY + dy })
    const event = new TouchEvent(type, { touches: type === 'touchend' ? [] : [finger], cancelable: true })
    Object.defineProperties(event, { target: { value: node }, timeStamp: { value: timeStamp } })
    return event
  }
  ui.click.windowtouchstart(createTouchEvent('touchstart', 0, 0, 0))
  if (x || y) ui.click.windowtouchmove(createTouchEvent('touchmove', x, y, ms))
  ui.click.windowtouchend(createTouchEvent('touchend', x, y, ms))
}
