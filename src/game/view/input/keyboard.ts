/** Global keyboard shortcuts. */
import { closeHoverPopups } from './hover.ts'
import { showConfirm } from '../screen/modals.ts'

declare global {
  interface Ui {
    /** The options menu. Undefined until it is built, and `hidden` while it is closed. */
    menuContainer?: HTMLDivElement
  }
}

const reloadPage = async (event: KeyboardEvent): Promise<void> => {
  event.preventDefault()
  if (!event.shiftKey) return game.reload()
  if (await showConfirm('是否重置游戏？\n重置将清除所有设置、战绩、存档、录像和扩展，且无法恢复'))
    lib.init.resetAndReload(['tavrik_inited'])
}

const saveOpenEditor = (event: KeyboardEvent, isMenuOpen: boolean): void => {
  event.preventDefault()
  event.stopPropagation()
  if (isMenuOpen) window.saveTavrikInput?.()
}

/** Presses a node: dispatches `touchend` on touch screens, otherwise `click`. */
const pressNode = (node: Element | undefined): void => {
  // The last press with the mouse may have ended without a click event, for example outside the window.
  _status.clicked = false
  node?.dispatchEvent(new Event(lib.config.touchscreen ? 'touchend' : 'click'))
}

const togglePause = (): void => {
  const layer = ui.window.querySelector('.pausedbg')
  if (layer) pressNode(layer)
  else ui.click.pause()
}

const toggleNullification = (): void => {
  const button = ui.wuxie?.style.display === 'none' ? ui.tempnowuxie : ui.wuxie
  button?.classList.toggle('glow')
}

/** Names of shortcut keys by key code. With key codes, shortcuts also work on other keyboard layouts, such as Greek. */
const KEY_NAMES: Record<number, string> = { 32: ' ', 65: 'a', 74: 'j', 82: 'r', 83: 's', 87: 'w', 116: 'f5' }

const gameShortcuts: Record<string, () => void> = { ' ': togglePause, a: () => pressNode(ui.auto), w: toggleNullification }

/** The key code of keys that an input method handles. */
const INPUT_METHOD_KEY = 229

/**
 * Hides the Enter that ends a composition from text fields, which would otherwise send an unfinished text. Only needed in Safari and for some
 * input methods, whose `isComposing` is already false by then.
 */
export const hideComposingEnter = (event: KeyboardEvent): void => {
  if (event.key === 'Enter' && event.keyCode === INPUT_METHOD_KEY && event.target instanceof HTMLInputElement) event.stopPropagation()
}

const isTyping = ({ target }: Event): boolean => target instanceof Element && !!target.closest('input, textarea, select, [contenteditable]')

export const handleKey = (event: KeyboardEvent): void => {
  const key = KEY_NAMES[event.keyCode]
  const control = event.ctrlKey || event.metaKey
  const playing = !!ui.menuContainer?.classList.contains('hidden')
  if (playing && !isTyping(event)) {
    game.closePopped()
    closeHoverPopups()
    if (!event.repeat) gameShortcuts[key]?.()
  }
  if (key === 'f5' || (control && key === 'r')) void reloadPage(event)
  if (control && key === 's') saveOpenEditor(event, !playing)
  if (control && key === 'j' && lib.node?.debug) {
    // In Chromium, the same keys open the list of downloads.
    event.preventDefault()
    lib.node.debug()
  }
}
