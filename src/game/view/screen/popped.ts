/** Panels next to the pointer, and panels below the system buttons. */
import { define } from '../../base/define.ts'
import type { Point } from '../input/pointer.ts'

declare global {
  interface Moves {
    /** Builds the panel that opens below this node. */
    _poppedfunc?: (this: any) => Dialog | undefined
    _poppedwidth?: number
    _poppedheight?: number
    /** The panel opens on a press, not on hover. */
    forceclick?: boolean
    /** The game is paused while the panel is open. */
    _paused2?: boolean
  }
  interface Dialog {
    /** The node that the panel belongs to. */
    _poppedorigin?: PanelOwner
    _onopen?(): void
    /** The text of the panel. A long text is aligned to the left. */
    _place_text?: HTMLDivElement
    /** Extra height in pixels, added to the height of the content. */
    _mod_height?: number
    /** The panel has no maximum height. */
    _heightfixed?: boolean
  }
}
type PanelOwner = HTMLDivElement & { _uiintro?: HTMLDivElement }

/** Distance of a panel from the pointer, and from the edges of the window. */
const GAP_PX = 10
const DEFAULT_WIDTH_PX = 330
const REOPEN_COOLDOWN_MS = 500
/** Delay before a panel closes, so that the mouse can move from the button to the panel. */
const LEAVE_DELAY_MS = 300

const alignText = ({ _place_text: text }: Dialog): void => {
  const { offsetWidth = 0, offsetHeight = 0 } = (text?.firstChild ?? {}) as Partial<HTMLElement>
  if (offsetWidth >= 190 || offsetHeight >= 30) text!.css({ textAlign: 'left', marginLeft: '14px' })
}

const placePanelBelow = (panel: Dialog, node: PanelOwner): void => {
  const phone = get.is.phoneLayout()
  const scale = phone ? 1.3 : 1
  const { _poppedwidth: width = DEFAULT_WIDTH_PX, _poppedheight: height } = node
  const { left, width: length } = get.area(node)
  const start = (left + length / 2) / game.documentZoom - (width * scale) / 2
  // On upright phones, the system buttons can take more than one row.
  const top = phone ? Math.max(70, get.area(ui.system2).bottom / game.documentZoom + GAP_PX) : 50
  const room = phone ? `calc((100% - ${top + GAP_PX}px) / ${scale})` : 'calc(100% - 260px)'
  panel.css({
    width: `${width}px`,
    maxHeight: panel._heightfixed ? 'none' : height ? `min(${height}px, ${room})` : room,
    left: `${Math.max(GAP_PX, Math.min(start, ui.window.offsetWidth - GAP_PX - width * scale))}px`,
    top: `${top}px`,
    scale: String(scale),
  })
}

/** Pauses the game until the panel is removed. */
const pauseWhileOpen = (panel: Dialog): void => {
  game.pause2()
  // Do not cover the system buttons. Otherwise the mouse would leave the hovered button, and its panel would close.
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

/** Closes the panel if the mouse has moved elsewhere. */
function closeAfterLeave(this: PanelOwner): void {
  setTimeout(() => {
    const panel = this._uiintro as Dialog | undefined
    if (panel && ![this, panel].some((node) => node.matches(':hover'))) ui.click.leavehoverpopped.call(panel)
  }, LEAVE_DELAY_MS)
}

/** Moves open panels back into the window after its size has changed, for example because a phone was turned. */
export const keepPanelsInside = (): void => {
  const { offsetWidth: room, offsetHeight: height } = ui.window
  for (const panel of ui.window.querySelectorAll<HTMLElement>(':scope > .dialog.popped')) {
    const scale = Number(panel.style.scale) || 1
    const maxLeft = room - GAP_PX - panel.offsetWidth * scale
    const maxTop = height - GAP_PX - panel.offsetHeight * scale
    panel.style.left = `${Math.max(GAP_PX, Math.min(panel.offsetLeft, maxLeft))}px`
    panel.style.top = `${Math.max(GAP_PX, Math.min(panel.offsetTop, maxTop))}px`
  }
}

const panels = {
  /** Places an open panel next to the pointer, inside the window. */
  placePoppedDialog(panel: Dialog, event: Point | TouchEvent): void {
    alignText(panel)
    if (panel._mod_height) panel.style.height = `${panel.content.offsetHeight + panel._mod_height}px`
    const { clientX, clientY } = 'touches' in event ? event.touches[0] : event
    const [x, y] = [clientX / game.documentZoom, clientY / game.documentZoom]
    const { offsetWidth: room, offsetHeight: height } = ui.window
    const maxLeft = room - GAP_PX - panel.offsetWidth
    const maxTop = height - GAP_PX - panel.offsetHeight
    const left = x < room / 2 ? x + GAP_PX : x - GAP_PX - panel.offsetWidth
    panel.style.left = `${Math.max(GAP_PX, Math.min(left, maxLeft))}px`
    panel.style.top = `${Math.max(GAP_PX, Math.min(y - panel.offsetHeight / 2, maxTop))}px`
  },
  /** Adds a panel below a node. It opens on hover; on touch screens and with `forceclick`, it opens on a press. */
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
    // Wait until the mouse moves, because the node may have appeared under a resting mouse.
    node.addEventListener('mouseenter', () => node.addEventListener('mousemove', ui.click.hoverpopped, { once: true }))
    node.addEventListener('mouseleave', closeAfterLeave)
  },
}

const clickHandlers = {
  hoverpopped(this: PanelOwner): void {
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
    placePanelBelow(panel, this)
    ui.click.shortcut(false)
    if (!lib.config.touchscreen) {
      panel.addEventListener('mouseleave', ui.click.leavehoverpopped)
      if (this._paused2) pauseWhileOpen(panel)
    }
    panel._onopen?.()
  },
  leavehoverpopped(this: Dialog): void {
    if (_status.dragged || this.classList.contains('noleave')) return
    this.delete()
    const node = this._poppedorigin
    setTimeout(() => {
      if (node?._uiintro === this) delete node._uiintro
    }, REOPEN_COOLDOWN_MS)
  },
}
define(lib, panels)
define(ui.click, clickHandlers)

declare global {
  interface Lib extends Of<typeof panels> {}
  interface Click extends Of<typeof clickHandlers> {}
}
