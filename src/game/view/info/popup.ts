/** Opens info panels next to their nodes. An open panel pauses offline games. */
import { define } from '../../base/define.ts'
import type { Point } from '../input/pointer.ts'

declare global {
  interface Dialog {
    /** A press inside the info panel does not close it. */
    clickintro?: boolean
    _clickintro?(): void
    /** On touch screens, a press inside the info panel closes it. */
    touchclose?: boolean
    /** Keeps the game paused when the panel closes, because another panel follows. */
    noresume?: boolean
    _close(press?: Event): void
    _onclose?(): void
  }
  interface Status {
    /** Closes the open panel, unless it belongs to `node`. Returns whether the panel was closed. */
    removePop?(node: unknown): boolean
  }
}

const PANEL_Z_INDEX = '21'
const BAR_Z_INDEX = '22'
/** Distance between the history bar and the panels of its entries. */
const BAR_GAP_PX = 12

/** Returns the position of a press. A `touchend` event has its position only in `changedTouches`. */
const getPressPoint = (press: Point | Event): Point => {
  const { touches = [], changedTouches = [] } = press as Partial<TouchEvent>
  return touches[0] ?? changedTouches[0] ?? press
}

/** Returns the node whose info panel a press opens. On phones, pressing equipment opens the panel of its seat. */
const findPanelNode = (node: any): any => {
  const area: HTMLElement | null = node.parentElement
  const seat = area?.classList.contains('equips') && get.is.phoneLayout() ? (area.parentElement as unknown as Player) : undefined
  return seat && !get.is.mobileMe(seat) ? seat : node
}

const placeBesideBar = (panel: Dialog): void => {
  const { offsetLeft, offsetWidth } = ui.historybar
  const isRight = lib.config.show_history === 'right'
  panel.style.left = `${isRight ? offsetLeft - BAR_GAP_PX - panel.offsetWidth : offsetLeft + offsetWidth + BAR_GAP_PX}px`
}

const listenForClose = (panel: Dialog, layer: HTMLDivElement): void => {
  const { touchscreen } = lib.config
  layer.listen(panel._close)
  if (!touchscreen) layer.addEventListener('contextmenu', panel._close)
  if (panel.clickintro) {
    panel._clickintro = panel._close
    panel.listen(() => {
      _status.clicked = true
    })
  } else if (!touchscreen) for (const end of ['mouseleave', 'click']) panel.addEventListener(end, panel._close)
  else if (panel.touchclose) panel.listen(panel._close)
}

const openInfoPanel = (panel: Dialog, node: unknown): void => {
  const layer = ui.create.div('.poplayer', ui.window)
  panel.classList.add('popped', 'static')
  panel.style.zIndex = PANEL_Z_INDEX
  ui.window.append(panel)
  const removePanel = (): void => {
    delete _status.removePop
    panel.delete()
    layer.remove()
  }
  panel._close = (press) => {
    if (!layer.isConnected || (press && _status.touchpopping)) return
    // The press that closes the panel must not also act on the table.
    press?.preventDefault()
    press?.stopPropagation()
    removePanel()
    ui.historybar.style.zIndex = ''
    delete _status.currentlogv
    if (!ui.arena.classList.contains('menupaused') && !panel.noresume) game.resume2()
    panel._onclose?.()
  }
  _status.removePop = (other) => {
    if (other === node) return false
    removePanel()
    return true
  }
  listenForClose(panel, layer)
}

const clickHandlers = {
  /** Opens the panel of a node beside a point. */
  intro(this: any, press: Point | Event): Dialog | undefined {
    if (_status.dragged) return undefined
    _status.clicked = true
    if (this.classList.contains('player') && !this.name) return undefined
    const isEntry = this.parentNode === ui.historybar
    // Ignore a press on a history entry whose panel is already open.
    if (isEntry && ui.historybar.style.zIndex === BAR_Z_INDEX && !_status.removePop?.(this)) return undefined
    const panel = get.nodeintro(findPanelNode(this), false, press)
    if (!panel) return undefined
    openInfoPanel(panel, this)
    let point = getPressPoint(press)
    if (isEntry) {
      ui.historybar.style.zIndex = BAR_Z_INDEX
      if (lib.config.touchscreen) point = { clientX: 0, clientY: get.area(this).top + 30 * game.documentZoom }
    }
    lib.placePoppedDialog(panel, point)
    if (isEntry) placeBesideBar(panel)
    game.pause2()
    return panel
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
