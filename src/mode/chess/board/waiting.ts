/** The game waits until the person presses something on the board. Whoever hears the press resumes it. */

/** The prompt stands above the board and takes no press. A cancel answers no; hosted play leaves the event without a result. */
export const hold = (event: GameEvent, [caption, text]: (string | undefined)[], optional: boolean): void => {
  if (caption) {
    event.dialog = ui.create.dialog(caption)
    event.dialog.classList.add('boardprompt')
    if (text) event.dialog.addText(text)
  }
  if (optional)
    ui.create.confirm('c', () => {
      event.result = { bool: false }
      game.resume()
    })
  event.switchToAuto = event.custom.replace.window = () => {}
  _status.imchoosing = true
  game.pause()
}

export const release = (event: GameEvent): void => {
  _status.imchoosing = false
  event.dialog?.close()
}

/** The seat that is asked comes before the person, where the person commands them. */
export const comeForward = (unit: Player): void => {
  if (!_status.auto && unit.isUnderControl()) game.modeSwapPlayer!(unit)
}
