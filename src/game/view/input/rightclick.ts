/** The right button: it tells about what it is pressed on, or does what the player has set for the empty table. */
import { define } from '../../base/define.ts'
import { act } from './actions.ts'
import { cancelDrag } from './drag.ts'

declare global {
  interface Status {
    /** A node has answered this right click. */
    clickedplayer?: boolean
    /** The right button was released to end a stroke: the click that follows means nothing. */
    noright?: boolean
  }
}

/** Some systems send the click before the button is released. */
const endsStroke = (): boolean => {
  const ends = !!(_status.noright || _status.mousedragging)
  cancelDrag()
  _status.noright = false
  return ends
}

const click = {
  rightplayer(this: Div, event: Event): false {
    event.preventDefault()
    if (this._nopup || _status.clickedplayer) return false
    _status.clickedplayer = true
    if (endsStroke()) return false
    // The mouse has often moved since: a panel that is fading is closed already.
    if (this._mouseenterdialog?.matches('#window > :not(.removing)')) this._mouseenterdialog.delete()
    else ui.click.intro.call(this, event)
    _status.clicked = false
    ui.click.longpresscancel.call(this)
    return false
  },
  /** Anywhere on the page, after the nodes under the mouse. */
  right(event: Event): void {
    if (lib.config.touchscreen) return
    event.preventDefault()
    if (_status.clickedplayer) _status.clickedplayer = false
    else if (!window.inSplash && !endsStroke()) {
      game.closePopped()
      act(lib.config.right_click)
    }
  },
}
define(ui.click, click)

declare global {
  interface Click extends Of<typeof click> {}
}
