/** Questions and messages in passing. While others play here too, the page's timers go on: a browser's own question would stop them. */
import { define } from '../../base/define.ts'

export const isShared = (): boolean => !!_status.connectMode || !!game.online

export const showAlert = (text: string): void => {
  if (isShared()) game.alert(text)
  else alert(text)
}

/** A box of the page's own with a text and buttons, each of which closes it. */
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

/** Asks for a yes or a no. */
export const showConfirm = (question: string): Promise<boolean> => {
  if (!isShared()) return Promise.resolve(confirm(question))
  return new Promise((resolve) => void openModal(question, { 确定: () => resolve(true), 取消: () => resolve(false) }))
}

const SECOND_PRESS = 1000

/** For a button that deletes what somebody has made: the first press asks, a second one soon after it is meant. */
export const confirmOnSecondClick = (act: (button: Element) => void, question = '确定') => {
  let label: string
  const goBack = (button: Element): void => {
    if (button.textContent === question) button.textContent = label
    button.classList.remove('asking')
  }
  return function (this: Element): void {
    if (this.textContent === question) {
      goBack(this)
      return act(this)
    }
    label = this.textContent
    this.textContent = question
    this.classList.add('asking')
    setTimeout(goBack, SECOND_PRESS, this)
  }
}

define(game, { showAlert })
declare global {
  interface Game {
    showAlert: typeof showAlert
  }
}
