/** Questions and messages in passing. While others play here too, the page's timers go on: a browser's own question would stop them. */
import { define } from '../../base/define.ts'

export const isShared = (): boolean => !!_status.connectMode || !!game.online

export const tell = (text: string): void => {
  if (isShared()) game.alert(text)
  else alert(text)
}

/** Asks for a yes or a no. */
export const ask = (question: string): Promise<boolean> => {
  if (!isShared()) return Promise.resolve(confirm(question))
  return new Promise((resolve) => {
    const layer = ui.create.div('.popup-container', ui.window)
    const box = ui.create.div('.prompt-container.menubg', layer)
    ui.create.div(box).textContent = question
    const row = ui.create.div(box)
    const answer = (yes: boolean) => (): void => {
      layer.remove()
      resolve(yes)
    }
    ui.create.div('.menubutton.large', '确定', row, answer(true))
    ui.create.div('.menubutton.large', '取消', row, answer(false))
    layer.listen(() => {
      _status.clicked = true
    })
  })
}

define(game, { tell })
declare global {
  interface Game {
    tell: typeof tell
  }
}
