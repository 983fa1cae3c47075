/** What shows while the mouse rests on a node, and goes when the mouse moves. */
import { define } from '../../base/define.ts'
import { isHandCard } from './drag.ts'
import { type Point, offsetBetween } from './pointer.ts'

declare global {
  interface Moves {
    /** Builds what shows, after a delay of its own and with a width of its own. */
    _hoverfunc?: (this: any, event: Event) => Dialog | void
    _hoveration?: number
    _hoverwidth?: number
    /** Shows nothing by itself, and takes no right click. */
    _nopup?: boolean
    _mouseenterdialog?: Dialog
  }
}

/** Buttons and the own hand are passed over all the time: they wait longer. */
const LONGER = 500
const STILL = 5

/** The node under the mouse that has something to show, and whether it had its turn since the mouse came. */
let over: Div | undefined
let done = false
let timer: ReturnType<typeof setTimeout> | undefined
/** What comes under the mouse while the wheel turns is not meant. */
let wheel: Point | undefined

const nodeAt = (node: any): Div | undefined => {
  while (node && !node._hoverfunc) node = node.parentNode
  return node && (lib.config.hover_handcard || !isHandCard(node)) ? node : undefined
}

const delayOf = (node: Div): number => {
  if (typeof node._hoveration === 'number') return node._hoveration
  const delay = Number(lib.config.hoveration)
  return node.classList.contains('button') || isHandCard(node) ? delay + LONGER : delay
}

const show = (node: Div, event: MouseEvent): void => {
  if (wheel || _status.mousedragging || _status.mousedown || node._nopup || !node.matches(':hover')) return
  done = true
  const dialog = node._hoverfunc!(event)
  if (!dialog) return
  node._mouseenterdialog = dialog
  dialog.classList.add('popped')
  ui.window.append(dialog)
  lib.placePoppedDialog(dialog, event)
  if (!node._hoverwidth) return
  dialog.style.width = `${node._hoverwidth}px`
  dialog._hovercustomed = true
}

export const hover = (event: MouseEvent): void => {
  if (wheel && Math.hypot(...offsetBetween(wheel, event)) > STILL) wheel = undefined
  const node = nodeAt(event.target)
  if (node !== over) done = false
  over = node
  clearTimeout(timer)
  if (node && !done) timer = setTimeout(() => show(node, event), delayOf(node))
}

/** A pressed node shows nothing until the mouse has left it. */
export const stopHover = (): void => {
  clearTimeout(timer)
  done = true
}

export const closeHoverPopups = (): void => {
  for (const node of ui.window.children as HTMLCollectionOf<HTMLDivElement>)
    if (node.matches('.dialog.popped:not(.static, .removing)')) node.delete()
}

const wiring = {
  setHover<T extends Div>(node: T, build: (this: any, event: Event) => Dialog | void, delay?: number, width?: number): T {
    return Object.assign(node, { _hoverfunc: build, _hoveration: delay, _hoverwidth: width })
  },
}

const click = {
  windowmousewheel(event: WheelEvent): void {
    wheel = event
  },
}
define(lib, wiring)
define(ui.click, click)

declare global {
  interface Lib extends Of<typeof wiring> {}
  interface Click extends Of<typeof click> {}
}
