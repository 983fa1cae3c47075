/** Rows that are wider than their place move by the wheel and by touch. */
import { define } from '../../base/define.ts'
import { isMoving } from './moves.ts'
import { type Point, offsetBetween } from './pointer.ts'

declare global {
  interface Moves {
    /** How far one turn of the wheel goes: steps, and pixels a step. */
    _scrollnum?: number
    _scrollspeed?: number
  }
  interface Status {
    /** The touch began inside a dialog: it is no press on the table. */
    dialogtouched?: boolean
  }
}

/** A touch that moves so far is no press any more. */
const DRAG = 10
/** Less than this is not worth scrolling on the phones that bounce at the end. */
const SLACK = 5

const starts = new WeakMap<Element, Point>()

/** A hand that is folded to fit does not scroll. */
const isFolded = (row: Element): boolean => !!row.firstElementChild?.classList.contains('handcards') && !row.classList.contains('scrollh')

/** A dialog scrolls as a whole, though only its content hears the finger. */
const fits = (node: Element): boolean => {
  const { scrollWidth, scrollHeight, clientWidth, clientHeight } = node.matches('.content-container') ? node.parentElement! : node
  return scrollWidth - clientWidth <= SLACK && scrollHeight - clientHeight <= SLACK
}

const click = {
  mousewheel(this: HTMLElement & Moves, { deltaY }: WheelEvent): void {
    const { _scrollnum = 6, _scrollspeed = 16 } = this
    if (!isFolded(this)) this.scrollBy({ left: Math.sign(deltaY) * _scrollnum * _scrollspeed, behavior: 'smooth' })
  },
  touchStart(this: HTMLElement, { touches: [finger] }: TouchEvent): void {
    starts.set(this, finger)
    _status.dragged = false
  },
  dialogtouchStart(this: HTMLElement, event: TouchEvent): void {
    ui.click.touchStart.call(this, event)
    _status.dialogtouched = true
  },
  /** Keeps the move from the window, which would hold the page still, unless there is nothing to scroll: it may be a swipe. */
  touchScroll(this: HTMLElement, event: TouchEvent): void {
    if (_status.mousedragging || isMoving()) return
    const [finger] = event.touches
    const [x, y] = offsetBetween(starts.get(this) ?? finger, finger)
    if (Math.abs(x) > DRAG || Math.abs(y) > DRAG) _status.dragged = true
    if (isFolded(this) || (lib.device === 'ios' && fits(this))) return
    delete _status._swipeorigin
    event.stopPropagation()
  },
}

const scrolling = {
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
define(ui.click, click)
define(lib, scrolling)

declare global {
  interface Click extends Of<typeof click> {}
  interface Lib extends Of<typeof scrolling> {}
}
