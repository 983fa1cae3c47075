/** Asks the person for a line of text, or tells them something. */
import { define } from '../../base/define.ts'
import { isShared } from './modals.ts'

type Answer = (answer: string | false | null) => void

/** The game's own prompt: shells may have none. */
const open = (text: string, answer: Answer, forced: boolean, message: boolean): void => {
  const layer = ui.create.div('.popup-container', ui.window)
  const box = ui.create.div('.prompt-container.menubg', layer)
  ui.create.div(box).textContent = text
  const input: HTMLInputElement = ui.create.node('input', box)
  input.hidden = message
  const row = ui.create.div(box)
  const confirm = (): void => {
    if (!message && !input.value) return
    answer(input.value)
    layer.remove()
  }
  const cancel = (): void => {
    if (forced || message) return
    answer(false)
    layer.remove()
  }
  const button = ui.create.div('.menubutton.large', '确定', row, confirm)
  if (!forced && !message) ui.create.div('.menubutton.large', '取消', row, cancel)
  const check = (): void => void button.classList.toggle('disabled', !message && !input.value)
  check()
  input.addEventListener('input', check)
  input.addEventListener('keydown', ({ key, isComposing }) => {
    if (isComposing) return
    if (key === 'Enter') confirm()
    if (key === 'Escape') cancel()
  })
  layer.listen(({ target }) => {
    _status.clicked = true
    if (target === layer) cancel()
  })
  input.focus()
}

const prompts = {
  /** A text, the function that takes the answer, `true` when there must be one; "alert" only shows the text. */
  prompt(...args: (string | boolean | Answer)[]): void {
    const message = args.includes('alert')
    const text = String(args.findLast((arg) => typeof arg === 'string' && arg !== 'alert') ?? '')
    const answer = message ? () => {} : (args.findLast((arg) => typeof arg === 'function') as Answer | undefined)
    if (!answer) return
    const openOwn = (): void => open(text, answer, args.includes(true), message)
    if (message || isShared()) return openOwn()
    let given: string | null
    try {
      given = window.prompt(text)
    } catch {
      return openOwn()
    }
    answer(given)
  },
  alert(text: string): void {
    game.prompt(text, 'alert')
  },
}
define(game, prompts)

declare global {
  interface Game extends Of<typeof prompts> {}
}
