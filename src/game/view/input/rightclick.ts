/** A right click on a node opens its info panel. A right click on the empty table runs the action that is set in the options. */
import { define } from '../../base/define.ts'
import { runAction } from './actions.ts'
import { cancelDrag } from './drag.ts'

declare global {
  interface Status {
    /** A node has already handled the current right click. */
    clickedplayer?: boolean
    /** Releasing the right button has cancelled a drag. The click that follows is ignored. */
    noright?: boolean
  }
}

/** Cancels the current drag. Returns whether this right click has cancelled a drag. */
const cancelDragOnRightClick = (): boolean => {
  // On some systems, the drag was already cancelled when the right button was released.
  const cancelled = !!(_status.noright || _status.mousedragging)
  cancelDrag()
  _status.noright = false
  return cancelled
}

const clickHandlers = {
  rightplayer(this: Div, event: Event): false {
    event.preventDefault()
    if (this._nopup || _status.clickedplayer) return false
    _status.clickedplayer = true
    if (cancelDragOnRightClick()) return false
    // If the node's hover popup is open, close the popup. Otherwise open the info panel.
    if (this._mouseenterdialog?.matches('#window > :not(.removing)')) this._mouseenterdialog.delete()
    else ui.click.intro.call(this, event)
    _status.clicked = false
    ui.click.longpresscancel.call(this)
    return false
  },
  /** Handles right clicks that no node has handled. */
  right(event: Event): void {
    if (lib.config.touchscreen) return
    event.preventDefault()
    if (_status.clickedplayer) _status.clickedplayer = false
    else if (!window.inSplash && !cancelDragOnRightClick()) {
      game.closePopped()
      runAction(lib.config.right_click)
    }
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
