/** Registers the gestures that open a node's info panel, for every device. */
import { define } from '../../base/define.ts'

declare global {
  interface Moves {
    /** Replaces the built-in content of the info panel. */
    _customintro?: any
  }
  interface Ui {
    /** The button that has an open panel below it. */
    currentpopped?: Div & { _uiintro?: HTMLDivElement }
  }
}

/** Looks up `ui.click.intro` at call time, because a mode may replace it. */
const openInfoPanel = function (this: any, event: Event): void {
  ui.click.intro.call(this, event)
}

const registration = {
  /** With `left`, a plain press opens the panel. Otherwise a long press, a hard press or the right button opens it. */
  setIntro(node: HTMLDivElement | Player | Card | Button, content?: any, left?: boolean): void {
    const { touchscreen, hover_all, right_info } = lib.config
    if (content) node._customintro = content
    if (left) node.listen(touchscreen ? ui.click.touchintro : openInfoPanel)
    else lib.setPressure(node, ui.click.rightpressure)
    if (touchscreen && !left) lib.setLongPress(node, openInfoPanel)
    if (!touchscreen && hover_all) lib.setHover(node, ui.click.hoverplayer)
    if (!touchscreen && right_info) node.addEventListener('contextmenu', ui.click.rightplayer)
  },
}

const clickHandlers = {
  /** Returns the short info panel that opens while the mouse rests on a node. */
  hoverplayer(this: Div, event: Event): Dialog | undefined {
    const dialog = get.nodeintro(this, true, event)
    if (dialog) dialog.style.zIndex = '21'
    return dialog
  },
  /** Opens the panel at the node's corner. */
  touchintro(this: Div): void {
    const { left, top } = get.area(this)
    ui.click.touchpop()
    ui.click.intro.call(this, { clientX: left + 18 * game.documentZoom, clientY: top + 12 * game.documentZoom })
    _status.clicked = false
  },
}

const panelFunctions = {
  /** Closes the panel that is open below a button. */
  closePopped(): void {
    ui.currentpopped?._uiintro?.delete()
    delete ui.currentpopped?._uiintro
    delete ui.currentpopped
  },
}
define(lib, registration)
define(ui.click, clickHandlers)
define(game, panelFunctions)

declare global {
  interface Lib extends Of<typeof registration> {}
  interface Click extends Of<typeof clickHandlers> {}
  interface Game extends Of<typeof panelFunctions> {}
}
