/** Alerts and confirmations. In online games they are part of the page, because native dialogs would block the page's timers. */
import { define } from '../../base/define.ts'

export const isOnlineGame = (): boolean => !!_status.connectMode || !!game.online

export const showAlert = (text: string): void => {
  if (isOnlineGame()) game.alert(text)
  else alert(text)
}

/** Opens a box with a text and buttons. Every button closes the box. */
export const openModal = (text: string, buttons: Record<string, () => void>): HTMLDivElement => {
  const layer = ui.create.div('.popup-container', ui.window)
  const box = ui.create.div('.prompt-container.menubg', layer)
  ui.create.div(box).textContent = text
  const row = ui.create.div(box)
  for (const [label, act] of Object.entries(buttons))
    ui.create.div('.menubutton.large', label, row, () => {
      layer.remove()
      act()
    })
  layer.listen(() => {
    _status.clicked = true
  })
  return box
}

export const showConfirm = (question: string): Promise<boolean> => {
  if (!isOnlineGame()) return Promise.resolve(confirm(question))
  return new Promise((resolve) => void openModal(question, { 确定: () => resolve(true), 取消: () => resolve(false) }))
}

const CONFIRM_TIMEOUT_MS = 1000

/** Returns a press handler that asks for confirmation. Only the second press runs `act`. */
export const confirmOnSecondClick = (act: (button: Element) => void, question = '确定') => {
  let label: string
  const restoreLabel = (button: Element): void => {
    if (button.textContent === question) button.textContent = label
    button.classList.remove('asking')
  }
  return function (this: Element): void {
    if (this.textContent === question) {
      restoreLabel(this)
      return act(this)
    }
    label = this.textContent
    this.textContent = question
    this.classList.add('asking')
    setTimeout(restoreLabel, CONFIRM_TIMEOUT_MS, this)
  }
}

define(game, { showAlert })
declare global {
  interface Game {
    showAlert: typeof showAlert
  }
}
