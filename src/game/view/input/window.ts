/** What the whole page hears of fingers and of the mouse, after the nodes under them: strokes, moves, swipes and hovering. */
import { define } from '../../base/define.ts'
import { act } from './actions.ts'
import { beginDrag, endDrag, cancelDrag, trackDrag } from './drag.ts'
import { closeHoverPopups, hover, stopHover } from './hover.ts'
import { drop, follow, grab, isMoving } from './moves.ts'
import { type Point, offsetBetween } from './pointer.ts'
import { endPress } from './longpress.ts'

declare global {
  interface Window {
    /** The modes are still being chosen from. */
    inSplash?: boolean
  }
  interface Status {
    /** The first touch has shown that this is a touch screen. */
    touchconfirmed?: boolean
    /** One finger on the table that may be on its way to a swipe. */
    _swipeorigin?: { start: Point; last?: Point; time: number }
    /** The filters of the character picker are open. */
    filterCharacter?: boolean
  }
}

const RIGHT = 2
/** A swipe is longer than this, strays less than this, and takes less time than this. */
const LENGTH = 200
const STRAY = 100
const SWIPE_TIME = 500

const swipe = (now: number): void => {
  const { _swipeorigin: origin, paused2, mousedragging, filterCharacter } = _status
  if (!origin?.last || paused2 || mousedragging || filterCharacter || now - origin.time >= SWIPE_TIME) return
  const [x, y] = offsetBetween(origin.start, origin.last)
  const direction = Math.abs(x) < STRAY ? ['up', 'down', y] : Math.abs(y) < STRAY ? ['left', 'right', x] : undefined
  if (!direction) return
  const [back, forth, way] = direction as ['up', 'down', number] | ['left', 'right', number]
  if (Math.abs(way) <= LENGTH) return
  game.closeConnectMenu()
  act(lib.config[`swipe_${way < 0 ? back : forth}`])
}

const isOnScrollbar = ({ target, offsetX, offsetY }: MouseEvent): boolean => {
  const { clientWidth, clientHeight } = target as Element
  return clientWidth > 0 && (offsetX >= clientWidth || offsetY >= clientHeight)
}

const touch = {
  touchconfirm(): void {
    _status.touchconfirmed = true
  },
  windowtouchstart(event: TouchEvent): void {
    if (window.inSplash || !ui.window) return
    const { touches } = event
    const [finger] = touches
    if (touches.length === 1 && lib.config.swipe) _status._swipeorigin = { start: finger, time: event.timeStamp }
    if (grab(event.target as Element, finger, true)) delete _status._swipeorigin
  },
  windowtouchmove(event: TouchEvent): void {
    // The page itself never scrolls or zooms: what scrolls keeps its moves to itself.
    event.preventDefault()
    if (window.inSplash || !ui.window) return
    const [finger] = event.touches
    if (isMoving()) {
      delete _status._swipeorigin
      follow(finger)
    } else if (_status._swipeorigin) _status._swipeorigin.last = finger
    if (_status.mousedragging) trackDrag(document.elementFromPoint(finger.clientX, finger.clientY), finger)
  },
  windowtouchend({ touches, timeStamp }: TouchEvent): void {
    endPress()
    if (window.inSplash || !ui.window) return
    if (touches.length === 1 && !_status.dragged && !isMoving()) ui.click.pause()
    if (!drop()) swipe(timeStamp)
    delete _status._swipeorigin
    endDrag()
    _status.clicked = _status.dragged = _status.dialogtouched = false
  },
  /** The system has taken the touch for itself: what it began means nothing. */
  windowtouchcancel(): void {
    endPress()
    drop()
    cancelDrag()
    delete _status._swipeorigin
    _status.clicked = _status.dragged = _status.dialogtouched = false
  },
}

const mouse = {
  windowmousedown(event: MouseEvent): void {
    if (window.inSplash || !ui.window || event.button === RIGHT) return
    // The last press may have ended where no click follows.
    _status.clicked = false
    _status.mousedown = true
    closeHoverPopups()
    stopHover()
    const node = event.target as Element
    if (!isOnScrollbar(event) && !grab(node, event)) beginDrag(node, event)
  },
  windowmousemove(event: MouseEvent): void {
    if (window.inSplash || !ui.window || event.buttons === RIGHT) return
    closeHoverPopups()
    if (_status.mousedragging) {
      event.preventDefault()
      trackDrag(event.target as Element, event)
    } else {
      hover(event)
      follow(event)
    }
  },
  windowmouseup({ button }: MouseEvent): void {
    endPress()
    if (window.inSplash || !ui.window) return
    if (button === RIGHT) {
      if (!_status.mousedragging) return
      cancelDrag()
      _status.noright = true
    } else {
      _status.mousedown = false
      drop()
      endDrag()
    }
  },
}
define(ui.click, touch)
define(ui.click, mouse)

declare global {
  interface Click extends Of<typeof touch>, Of<typeof mouse> {}
}
