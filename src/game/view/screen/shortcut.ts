/** The shortcut wheel: four large buttons, which the round button opens on phones. */
import { define } from '../../base/define.ts'
import { runAction, toggleSystemRows } from '../input/actions.ts'

/** Shows or hides the status bar of a phone. With the option "auto", it is visible only while the shortcut wheel is open. */
const setStatusBarVisible = (shown: boolean): void => {
  if (lib.config.show_statusbar_ios !== 'auto') return
  document.body.classList.toggle('statusbar', shown)
  if (shown) window.shell?.showStatusBar?.(true)
  else window.shell?.hideStatusBar?.()
}

const createMethods = {
  shortcut(): void {
    const wheel = ui.create.div('#shortcut.hidden', ui.window) as Ui['shortcut']
    const hideWheel = (): void => ui.click.shortcut(false)
    ui.create.div(wheel, hideWheel)
    const addWheelButton = (label: string, position: number, press: () => void): HTMLDivElement => {
      const button = ui.create.div('.menubutton.round', label, wheel, () => {
        hideWheel()
        press()
      })
      button.dataset.position = String(position)
      return button
    }
    addWheelButton('重来', 1, () => game.reload())
    wheel.autobutton = addWheelButton('托管', 2, () => ui.click.auto())
    // In browsers, a page cannot close itself.
    addWheelButton('退出', 3, () => (window.shell ? game.exit() : game.leaveMode()))
    addWheelButton('记录', 4, () => ui.click.pause())
    ui.shortcut = wheel
  },
}

const clickHandlers = {
  roundmenu(): void {
    game.closeConnectMenu()
    runAction(lib.config.round_menu_func)
    _status.clicked = true
  },
  /** Toggles the wheel. With `false`, only hides it. */
  shortcut(show?: unknown): void {
    const { shortcut: wheel, window } = ui
    const opens = wheel.classList.contains('hidden')
    if (opens && show === false) return
    wheel.classList.toggle('hidden', !opens)
    wheel.autobutton.classList.toggle('active', !!_status.auto)
    window.classList.toggle('shortcutpaused', opens)
    setStatusBarVisible(opens)
    if (!opens) toggleSystemRows(false)
  },
}
define(ui.create, createMethods)
define(ui.click, clickHandlers)

declare global {
  interface Create extends Of<typeof createMethods> {}
  interface Click extends Of<typeof clickHandlers> {}
  interface Ui {
    shortcut: HTMLDivElement & { autobutton: HTMLDivElement }
  }
}
