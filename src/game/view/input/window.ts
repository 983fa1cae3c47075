/** Page-wide touch and mouse handlers: drag selection, moving dialogs, swipes and hovering. They run after the handlers of the nodes. */
import { define } from '../../base/define.ts'
import { runAction } from './actions.ts'
import { beginDrag, endDrag, cancelDrag, isHandCard, trackDrag } from './drag.ts'
import { closeHoverPopups, trackHover, suppressHover } from './hover.ts'
import { endNodeDrag, continueNodeDrag, startNodeDrag, isDraggingNode } from './moves.ts'
import { type Point, offsetBetween } from './pointer.ts'
import { endLongPress } from './longpress.ts'
import { storePressedNode } from './select.ts'

declare global {
  interface Window {
    /** The start screen, where a mode is chosen, is open. */
    inSplash?: boolean
  }
  interface Status {
    /** The first touch has shown that this is a touch screen. */
    touchconfirmed?: boolean
    /** A one-finger touch that may become a swipe. */
    _swipeorigin?: { start: Point; last?: Point; time: number }
    /** The filters of the character picker are open. */
    filterCharacter?: boolean
  }
}

const LEFT_BUTTON = 0
const RIGHT_BUTTON = 2
const MIN_SWIPE_PX = 200
const MAX_SWIPE_DRIFT_PX = 100
const MAX_SWIPE_MS = 500

/** During a choice, moving a finger up from a hand card drags the card. This is not a swipe, even if the card cannot be selected. */
const isCardDrag = (node: Element): boolean => {
  const card = node.closest('.card')
  return !!lib.config.enable_drag && !!card && isHandCard(card) && ui.arena.classList.contains('selecting')
}

const runSwipeAction = ({ target, timeStamp: now }: TouchEvent): void => {
  const { _swipeorigin: origin, paused2, mousedragging, filterCharacter } = _status
  if (!origin?.last || paused2 || mousedragging || filterCharacter || now - origin.time >= MAX_SWIPE_MS) return
  const [x, y] = offsetBetween(origin.start, origin.last)
  const direction =
    Math.abs(x) < MAX_SWIPE_DRIFT_PX ? ['up', 'down', y] : Math.abs(y) < MAX_SWIPE_DRIFT_PX ? ['left', 'right', x] : undefined
  if (!direction) return
  const [back, forth, way] = direction as ['up', 'down', number] | ['left', 'right', number]
  const name = way < 0 ? back : forth
  if (Math.abs(way) <= MIN_SWIPE_PX || (name === 'up' && isCardDrag(target as Element))) return
  game.closeConnectMenu()
  runAction(lib.config[`swipe_${name}`])
}

const isOnScrollbar = ({ target, offsetX, offsetY }: MouseEvent): boolean => {
  const { clientWidth, clientHeight } = target as Element
  return clientWidth > 0 && (offsetX >= clientWidth || offsetY >= clientHeight)
}

const touchHandlers = {
  touchconfirm(): void {
    _status.touchconfirmed = true
  },
  windowtouchstart(event: TouchEvent): void {
    if (window.inSplash || !ui.window) return
    const { touches } = event
    const [finger] = touches
    if (touches.length === 1 && lib.config.swipe) _status._swipeorigin = { start: finger, time: event.timeStamp }
    if (startNodeDrag(event.target as Element, finger, true)) delete _status._swipeorigin
  },
  windowtouchmove(event: TouchEvent): void {
    // Prevent the page itself from scrolling and zooming. Scrollable nodes stop their events before this handler.
    event.preventDefault()
    if (window.inSplash || !ui.window) return
    const [finger] = event.touches
    if (isDraggingNode()) {
      delete _status._swipeorigin
      continueNodeDrag(finger)
    } else if (_status._swipeorigin) _status._swipeorigin.last = finger
    if (_status.mousedragging) trackDrag(document.elementFromPoint(finger.clientX, finger.clientY), finger)
  },
  windowtouchend(event: TouchEvent): void {
    const { touches } = event
    endLongPress()
    if (window.inSplash || !ui.window) return
    if (touches.length === 1 && !_status.dragged && !isDraggingNode()) ui.click.pause()
    if (!endNodeDrag()) runSwipeAction(event)
    delete _status._swipeorigin
    // While another finger is still down, nothing has been dropped.
    if (touches.length) cancelDrag()
    endDrag()
    _status.clicked = _status.dialogtouched = false
    // Lifting the last finger of a gesture must not press anything either.
    _status.dragged = touches.length > 0
  },
  /** Cancels everything that a touch has started, because the system has taken over the touch. */
  windowtouchcancel(): void {
    endLongPress()
    endNodeDrag()
    cancelDrag()
    delete _status._swipeorigin
    _status.clicked = _status.dragged = _status.dialogtouched = false
  },
}

const mouseHandlers = {
  windowmousedown(event: MouseEvent): void {
    if (window.inSplash || !ui.window || event.button !== LEFT_BUTTON) return
    // Reset the state of the last press, which may have ended without a click event.
    _status.clicked = false
    _status.mousedown = true
    closeHoverPopups()
    suppressHover()
    const node = event.target as Element
    storePressedNode(node)
    if (!isOnScrollbar(event) && !startNodeDrag(node, event)) beginDrag(node, event)
  },
  windowmousemove(event: MouseEvent): void {
    if (window.inSplash || !ui.window || event.buttons === RIGHT_BUTTON) return
    closeHoverPopups()
    if (_status.mousedragging) {
      event.preventDefault()
      trackDrag(event.target as Element, event)
    } else {
      trackHover(event)
      continueNodeDrag(event)
    }
  },
  windowmouseup({ button }: MouseEvent): void {
    endLongPress()
    if (window.inSplash || !ui.window) return
    if (button === RIGHT_BUTTON) {
      if (!_status.mousedragging) return
      cancelDrag()
      _status.noright = true
    } else {
      _status.mousedown = false
      endNodeDrag()
      endDrag()
    }
  },
}
define(ui.click, touchHandlers)
define(ui.click, mouseHandlers)

declare global {
  interface Click extends Of<typeof touchHandlers>, Of<typeof mouseHandlers> {}
}
