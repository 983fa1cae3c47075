/** Simulates mouse and touch events. */

type Target = Pick<Element, 'getBoundingClientRect' | 'dispatchEvent'>

/** Returns the middle of a node, plus an offset in pixels. */
const placeOn = (node: Target, x = 0, y = 0): { clientX: number; clientY: number } => {
  const { left, top, width, height } = node.getBoundingClientRect()
  return { clientX: left + width / 2 + x, clientY: top + height / 2 + y }
}

const send = (type: string, node: Target, button = 0, x = 0, y = 0): void =>
  void node.dispatchEvent(new MouseEvent(type, { ...placeOn(node, x, y), button, bubbles: true, cancelable: true }))

export const mouse = {
  down: (node: Target): void => send('mousedown', node),
  over: (node: Target, x?: number, y?: number): void => send('mousemove', node, 0, x, y),
  up: (node: Target): void => send('mouseup', node),
  click: (node: Target): void => send('click', node),
  /** A right click during a press. Some systems fire `contextmenu` before the button is released, others after that. */
  right(node: Target, late = false): void {
    if (!late) send('contextmenu', node, 2)
    send('mouseup', node, 2)
    if (late) send('contextmenu', node, 2)
  },
}

/** Swipes from the middle of a node by `x` and `y` pixels, within `ms` milliseconds. */
export const swipe = (node: Target, x: number, y: number, ms: number): void => {
  const { clientX, clientY } = placeOn(node)
  const touch = (type: string, dx: number, dy: number, timeStamp: number): TouchEvent => {
    const finger = new Touch({ identifier: 0, target: node as Element, clientX: clientX + dx, clientY: clientY + dy })
    const event = new TouchEvent(type, { touches: type === 'touchend' ? [] : [finger], cancelable: true })
    Object.defineProperties(event, { target: { value: node }, timeStamp: { value: timeStamp } })
    return event
  }
  ui.click.windowtouchstart(touch('touchstart', 0, 0, 0))
  if (x || y) ui.click.windowtouchmove(touch('touchmove', x, y, ms))
  ui.click.windowtouchend(touch('touchend', x, y, ms))
}
