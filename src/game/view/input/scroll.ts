/** Scrolling of overflowing rows by mouse wheel and touch. */
import { define } from '../../base/define.ts'
import { isDraggingNode } from './moves.ts'
import { type Point, offsetBetween } from './pointer.ts'

declare global {
  interface Moves {
    /** Number of steps that one wheel event scrolls. */
    _scrollnum?: number
    /** Pixels per step. */
    _scrollspeed?: number
  }
  interface Status {
    /** The touch began inside a dialog, so it does not count as a press on the table. */
    dialogtouched?: boolean
  }
}

const DRAG_THRESHOLD_PX = 10
/** On iOS, rows with less overflow do not scroll, because they would only bounce. */
const MIN_OVERFLOW_PX = 5

const touchStarts = new WeakMap<Element, Point>()

/** Returns whether a row is a hand with overlapping cards. Such a hand does not scroll. */
const isFoldedHand = (row: Element): boolean =>
  !!row.firstElementChild?.classList.contains('handcards') && !row.classList.contains('scrollh')

const hasNoOverflow = (node: Element): boolean => {
  // The content container of a dialog does not scroll itself. Measure the dialog instead.
  const { scrollWidth, scrollHeight, clientWidth, clientHeight } = node.matches('.content-container') ? node.parentElement! : node
  return scrollWidth - clientWidth <= MIN_OVERFLOW_PX && scrollHeight - clientHeight <= MIN_OVERFLOW_PX
}

const clickHandlers = {
  mousewheel(this: HTMLElement & Moves, { deltaY }: WheelEvent): void {
    const { _scrollnum = 6, _scrollspeed = 16 } = this
    if (!isFoldedHand(this)) this.scrollBy({ left: Math.sign(deltaY) * _scrollnum * _scrollspeed, behavior: 'smooth' })
  },
  touchStart(this: HTMLElement, { touches: [finger] }: TouchEvent): void {
    touchStarts.set(this, finger)
    _status.dragged = false
  },
  dialogtouchStart(this: HTMLElement, event: TouchEvent): void {
    ui.click.touchStart.call(this, event)
    _status.dialogtouched = true
  },
  touchScroll(this: HTMLElement, event: TouchEvent): void {
    if (_status.mousedragging || isDraggingNode()) return
    const [finger] = event.touches
    const [x, y] = offsetBetween(touchStarts.get(this) ?? finger, finger)
    // Without `touchscreen`, nothing resets `dragged` when the finger is lifted, so all later presses would be ignored.
    if (lib.config.touchscreen && (Math.abs(x) > DRAG_THRESHOLD_PX || Math.abs(y) > DRAG_THRESHOLD_PX)) _status.dragged = true
    if (isFoldedHand(this) || (lib.device === 'ios' && hasNoOverflow(this))) return
    delete _status._swipeorigin
    // Stop the event, because the window's handler would prevent the scrolling.
    event.stopPropagation()
  },
}

const scrollFunctions = {
  setScroll<T extends Div>(node: T): T {
    node.addEventListener('touchstart', ui.click.touchStart)
    node.addEventListener('touchmove', ui.click.touchScroll)
    return node
  },
  setMousewheel<T extends Div>(node: T): T {
    if (lib.config.mousewheel) node.addEventListener('wheel', ui.click.mousewheel, { passive: true })
    return node
  },
}
define(ui.click, clickHandlers)
define(lib, scrollFunctions)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
  interface Lib extends Of<typeof scrollFunctions> {}
}
