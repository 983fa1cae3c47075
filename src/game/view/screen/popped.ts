/** Panels that open beside the pointer, and those that hang under the buttons of the system. */
import { define } from '../../base/define.ts'
import type { Point } from '../input/pointer.ts'

declare global {
  interface Moves {
    /** Builds the panel that hangs under this node; there may be none. */
    _poppedfunc?: (this: any) => Dialog | undefined
    _poppedwidth?: number
    _poppedheight?: number
    /** A press opens it, not the mouse alone. */
    forceclick?: boolean
    /** The game waits while it is open. */
    _paused2?: boolean
  }
  interface Dialog {
    /** The node under which it hangs. */
    _poppedorigin?: Popped
    _onopen?(): void
    /** A longer text in it stands at the left. */
    _place_text?: HTMLDivElement
    /** So much higher than its content. */
    _mod_height?: number
    /** It is as high as its content, however high that is. */
    _heightfixed?: boolean
  }
}
type Popped = HTMLDivElement & { _uiintro?: HTMLDivElement }

/** From the pointer, and to the window's edges. */
const GAP = 10
const WIDTH = 330
/** A panel that was left does not open again so soon. */
const REST = 500
/** The way from a button to its panel takes less. */
const PASSING = 300

const alignText = ({ _place_text: text }: Dialog): void => {
  const { offsetWidth = 0, offsetHeight = 0 } = (text?.firstChild ?? {}) as Partial<HTMLElement>
  if (offsetWidth >= 190 || offsetHeight >= 30) text!.css({ textAlign: 'left', marginLeft: '14px' })
}

const hangUnder = (panel: Dialog, node: Popped): void => {
  const phone = get.is.phoneLayout()
  const scale = phone ? 1.3 : 1
  const { _poppedwidth: width = WIDTH, _poppedheight: height } = node
  const { left, width: length } = get.area(node)
  const start = (left + length / 2) / game.documentZoom - (width * scale) / 2
  const room = phone ? `calc((100% - 80px) / ${scale})` : 'calc(100% - 260px)'
  panel.css({
    width: `${width}px`,
    maxHeight: panel._heightfixed ? 'none' : height ? `min(${height}px, ${room})` : room,
    left: `${Math.max(GAP, Math.min(start, ui.window.offsetWidth - GAP - width * scale))}px`,
    top: phone ? '70px' : '50px',
    scale: String(scale),
  })
}

/** The game goes on when the panel goes, however that happens. */
const holdGame = (panel: Dialog): void => {
  game.pause2()
  // The buttons stay free: else the mouse would leave the one that it is on.
  const layer = ui.create.div('.poplayer', { top: panel.style.top })
  panel.before(layer)
  panel.style.zIndex = '21'
  const { delete: remove } = panel
  panel.delete = () => {
    if (layer.isConnected) game.resume2()
    layer.remove()
    return remove.call(panel)
  }
  const close = (press: Event): void => {
    press.preventDefault()
    press.stopPropagation()
    game.closePopped()
  }
  for (const node of [layer, panel]) for (const press of ['click', 'contextmenu']) node.addEventListener(press, close)
}

/** A mouse that goes elsewhere did not mean the panel. */
function passBy(this: Popped): void {
  setTimeout(() => {
    const panel = this._uiintro as Dialog | undefined
    if (panel && ![this, panel].some((node) => node.matches(':hover'))) ui.click.leavehoverpopped.call(panel)
  }, PASSING)
}

const panels = {
  /** Puts an open panel beside the pointer, inside the window. */
  placePoppedDialog(panel: Dialog, event: Point | TouchEvent): void {
    alignText(panel)
    if (panel._mod_height) panel.style.height = `${panel.content.offsetHeight + panel._mod_height}px`
    const { clientX, clientY } = 'touches' in event ? event.touches[0] : event
    const [x, y] = [clientX / game.documentZoom, clientY / game.documentZoom]
    const { offsetWidth: room, offsetHeight: height } = ui.window
    const lowest = height - GAP - panel.offsetHeight
    panel.style.left = `${x < room / 2 ? x + GAP : x - GAP - panel.offsetWidth}px`
    panel.style.top = `${Math.max(GAP, Math.min(y - panel.offsetHeight / 2, lowest))}px`
  },
  /** Gives a node a panel that hangs under it: it opens when the mouse moves there, on touch screens and with `forceclick` by a press. */
  setPopped(
    node: HTMLDivElement,
    build: (this: any) => Dialog | undefined,
    width?: number,
    height?: number,
    forceclick?: boolean,
    paused2?: boolean,
  ): void {
    Object.assign(node, { _poppedfunc: build, _poppedwidth: width, _poppedheight: height, forceclick, _paused2: paused2 })
    if (lib.config.touchscreen || forceclick) return node.listen(ui.click.hoverpopped)
    // Buttons close up when one goes: what comes to a resting mouse opens nothing until the mouse moves.
    node.addEventListener('mouseenter', () => node.addEventListener('mousemove', ui.click.hoverpopped, { once: true }))
    node.addEventListener('mouseleave', passBy)
  },
}

const click = {
  hoverpopped(this: Popped): void {
    if (this._uiintro) return
    ui.click.touchpop(this.forceclick)
    const panel = this._poppedfunc?.()
    if (!panel) return
    game.closePopped()
    ui.currentpopped = this
    this._uiintro = panel
    panel._poppedorigin = this
    panel.classList.add('popped', 'hoverdialog', 'static')
    ui.window.append(panel)
    hangUnder(panel, this)
    ui.click.shortcut(false)
    if (!lib.config.touchscreen) {
      panel.addEventListener('mouseleave', ui.click.leavehoverpopped)
      if (this._paused2) holdGame(panel)
    }
    panel._onopen?.()
  },
  leavehoverpopped(this: Dialog): void {
    if (_status.dragged || this.classList.contains('noleave')) return
    this.delete()
    const node = this._poppedorigin
    setTimeout(() => {
      if (node?._uiintro === this) delete node._uiintro
    }, REST)
  },
}
define(lib, panels)
define(ui.click, click)

declare global {
  interface Lib extends Of<typeof panels> {}
  interface Click extends Of<typeof click> {}
}
