/** Text prompts and alerts. */
import { define } from '../../base/define.ts'
import { isOnlineGame } from './modals.ts'

type AnswerCallback = (answer: string | false | null) => void

/** Opens a prompt in the page, because some desktop and phone apps have no native prompt. */
const openPagePrompt = (text: string, answer: AnswerCallback, forced: boolean, message: boolean): void => {
  const layer = ui.create.div('.popup-container', ui.window)
  const box = ui.create.div('.prompt-container.menubg', layer)
  ui.create.div(box).textContent = text
  const input: HTMLInputElement = ui.create.node('input', box)
  input.hidden = message
  const row = ui.create.div(box)
  const submitAnswer = (): void => {
    if (!message && !input.value) return
    answer(input.value)
    layer.remove()
  }
  const cancelPrompt = (): void => {
    if (forced || message) return
    answer(false)
    layer.remove()
  }
  const button = ui.create.div('.menubutton.large', '确定', row, submitAnswer)
  if (!forced && !message) ui.create.div('.menubutton.large', '取消', row, cancelPrompt)
  const updateConfirmButton = (): void => void button.classList.toggle('disabled', !message && !input.value)
  updateConfirmButton()
  input.addEventListener('input', updateConfirmButton)
  input.addEventListener('keydown', ({ key, isComposing }) => {
    if (isComposing) return
    if (key === 'Enter') submitAnswer()
    if (key === 'Escape') cancelPrompt()
  })
  layer.listen(({ target }) => {
    _status.clicked = true
    if (target === layer) cancelPrompt()
  })
  input.focus()
}

const promptFunctions = {
  /** Asks a question and passes the answer to a callback. With `true`, an answer is required. With "alert", only shows a message. */
  prompt(...args: (string | boolean | AnswerCallback)[]): void {
    const message = args.includes('alert')
    const text = String(args.findLast((arg) => typeof arg === 'string' && arg !== 'alert') ?? '')
    const answer = message ? () => {} : (args.findLast((arg) => typeof arg === 'function') as AnswerCallback | undefined)
    if (!answer) return
    const openInPage = (): void => openPagePrompt(text, answer, args.includes(true), message)
    if (message || isOnlineGame()) return openInPage()
    let given: string | null
    try {
      given = window.prompt(text)
    } catch {
      return openInPage()
    }
    answer(given)
  },
  alert(text: string): void {
    game.prompt(text, 'alert')
  },
}
define(game, promptFunctions)

declare global {
  interface Game extends Of<typeof promptFunctions> {}
}
