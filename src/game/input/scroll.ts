/** Rows that are wider than their place move by the wheel and by touch. */
import { define } from '../define.ts'

declare global {
  interface Status {
    /** The touch began inside a dialog: it is no press on the table. */
    dialogtouched?: boolean
  }
}

/** A touch that moves so far is no press any more. */
const DRAG = 10
const NOTCH = 96

const starts = new WeakMap<Element, [x: number, y: number]>()

const place = ({ touches: [touch] }: TouchEvent): [x: number, y: number] => [
  touch.clientX / game.documentZoom,
  touch.clientY / game.documentZoom,
]

/** A hand that is folded to fit does not scroll. */
const isFolded = (row: Element): boolean => !!row.firstElementChild?.classList.contains('handcards') && !row.classList.contains('scrollh')

const click = {
  mousewheel(this: HTMLElement, event: WheelEvent): void {
    if (!isFolded(this)) this.scrollBy({ left: Math.sign(event.deltaY) * NOTCH, behavior: 'smooth' })
  },
  touchStart(this: HTMLElement, event: TouchEvent): void {
    starts.set(this, place(event))
    _status.dragged = false
  },
  dialogtouchStart(this: HTMLElement, event: TouchEvent): void {
    ui.click.touchStart.call(this, event)
    _status.dialogtouched = true
  },
  touchScroll(this: HTMLElement, event: TouchEvent): void {
    const [x, y] = place(event)
    const [startX, startY] = starts.get(this) ?? [x, y]
    if (Math.abs(x - startX) > DRAG || Math.abs(y - startY) > DRAG) _status.dragged = true
    if (isFolded(this)) event.preventDefault()
    else event.stopPropagation()
  },
}

const scrolling = {
  setScroll<T extends Div>(node: T): T {
    node.addEventListener('touchstart', ui.click.touchStart as (event: TouchEvent) => void)
    node.addEventListener('touchmove', ui.click.touchScroll as (event: TouchEvent) => void)
    return node
  },
}
define(ui.click, click)
define(lib, scrolling)

type Clicks = typeof click
type Scrolling = typeof scrolling
declare global {
  interface Click extends Clicks {}
  interface Lib extends Scrolling {}
}
