/** Pauses the game until the local player presses something on the board. The press handler resumes it. */

/** Shows a prompt and pauses the game. If the player cancels, `result.bool` is false. Auto-play leaves `result` undefined. */
export const waitForPress = (event: GameEvent, [caption, text]: (string | undefined)[], optional: boolean): void => {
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

export const stopWaiting = (event: GameEvent): void => {
  _status.imchoosing = false
  event.dialog?.close()
}

/** Switches the local player to this unit, if they control it. */
export const switchToUnit = (unit: Player): void => {
  if (!_status.auto && unit.isUnderControl()) game.modeSwapPlayer!(unit)
}
