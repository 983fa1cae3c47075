/** Popups that open while the mouse rests on a node, and close when it moves. */
import { define } from '../../base/define.ts'
import { isHandCard } from './drag.ts'
import { type Point, offsetBetween } from './pointer.ts'

declare global {
  interface Moves {
    /** Creates the popup that opens while the mouse rests on this node. `_hoveration` sets its delay, and `_hoverwidth` its width. */
    _hoverfunc?: (this: any, event: Event) => Dialog | void
    _hoveration?: number
    _hoverwidth?: number
    /** Disables the hover popup and the right click. */
    _nopup?: boolean
    _mouseenterdialog?: Dialog
  }
}

/** Extra delay for buttons and hand cards, because the mouse crosses them often. */
const EXTRA_DELAY_MS = 500
const MOVE_THRESHOLD_PX = 5

/** The node under the mouse, if it has a popup. */
let hoveredNode: Div | undefined
/** True once the popup of `hoveredNode` was shown or suppressed, until the mouse enters another node. */
let isHandled = false
let hoverTimer: ReturnType<typeof setTimeout> | undefined
/** Where the wheel was last turned. Nodes that scroll under the mouse open no popup until the mouse moves. */
let wheelPoint: Point | undefined

const findHoverNode = (node: any): Div | undefined => {
  while (node && !node._hoverfunc) node = node.parentNode
  return node && (lib.config.hover_handcard || !isHandCard(node)) ? node : undefined
}

const getHoverDelay = (node: Div): number => {
  if (typeof node._hoveration === 'number') return node._hoveration
  const delay = Number(lib.config.hoveration)
  return node.classList.contains('button') || isHandCard(node) ? delay + EXTRA_DELAY_MS : delay
}

const showPopup = (node: Div, event: MouseEvent): void => {
  if (wheelPoint || _status.mousedragging || _status.mousedown || node._nopup || !node.matches(':hover')) return
  isHandled = true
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

export const trackHover = (event: MouseEvent): void => {
  if (wheelPoint && Math.hypot(...offsetBetween(wheelPoint, event)) > MOVE_THRESHOLD_PX) wheelPoint = undefined
  const node = findHoverNode(event.target)
  if (node !== hoveredNode) isHandled = false
  hoveredNode = node
  clearTimeout(hoverTimer)
  if (node && !isHandled) hoverTimer = setTimeout(() => showPopup(node, event), getHoverDelay(node))
}

/** Suppresses the popup of a pressed node until the mouse leaves the node. */
export const suppressHover = (): void => {
  clearTimeout(hoverTimer)
  isHandled = true
}

export const closeHoverPopups = (): void => {
  for (const node of ui.window.children as HTMLCollectionOf<HTMLDivElement>)
    if (node.matches('.dialog.popped:not(.static, .removing)')) node.delete()
}

const registration = {
  setHover<T extends Div>(node: T, build: (this: any, event: Event) => Dialog | void, delay?: number, width?: number): T {
    return Object.assign(node, { _hoverfunc: build, _hoveration: delay, _hoverwidth: width })
  },
}

const clickHandlers = {
  windowmousewheel(event: WheelEvent): void {
    wheelPoint = event
  },
}
define(lib, registration)
define(ui.click, clickHandlers)

declare global {
  interface Lib extends Of<typeof registration> {}
  interface Click extends Of<typeof clickHandlers> {}
}
