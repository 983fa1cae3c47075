/** Actions that players can assign to swipes, the right button, a hard press and the round button. */
import { define } from '../../base/define.ts'

/** Shows or hides the system buttons, which are hidden on phones by default. */
export const toggleSystemRows = (shown: boolean): void => {
  for (const row of [ui.system1, ui.system2]) row.classList.toggle('shown', shown)
}

const actions: Record<string, () => void> = {
  pause: () => ui.click.pause(),
  auto: () => ui.click.auto(),
  config: () => ui.click.config(),
  menu() {
    if (!ui.click.configMenu) return
    game.closePopped()
    ui.click.config()
  },
  system() {
    game.closePopped()
    toggleSystemRows(true)
    game.closeMenu()
    ui.click.shortcut()
  },
  chat() {
    game.closeMenu()
    if (ui.chatButton) ui.click.hoverpopped.call(ui.chatButton)
  },
}

/** Runs an assigned action. Ignores unknown names, and all actions while the tutorial explains the menu. */
export const runAction = (action: string): void => {
  if (!ui.window.classList.contains('noclick_important')) actions[action]?.()
}

const clickHandlers = {
  /** Opens the options menu; the game waits until it is closed. */
  config(): void {
    if (!ui.click.configMenu) return
    _status.clicked = true
    game.pause2()
    ui.click.configMenu()
    toggleSystemRows(false)
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
  interface Ui {
    chatButton?: HTMLDivElement
  }
}
