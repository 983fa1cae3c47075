/** Pausing the game, and auto-play. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    /** Set by modes that do not allow pausing. */
    nopause?: boolean
    /** The pause layer has just opened, and ignores presses for a moment. */
    pausing?: boolean
  }
  interface Game {
    onpause?(): void
    onresume?(): void
  }
}

/** Lets the AI answer the local player's current choice. */
const letAiAnswer = (event: GameEvent): void => {
  if (!_status.imchoosing || !_status.paused) return event.switchToAuto?.()
  ui.control.hide()
  if (event.switchToAuto) event.switchToAuto()
  else {
    game.uncheck()
    event.redo()
  }
  game.resume()
}

/** Appends a text to the local player's nickname, on the pages of all players. */
const appendToNickname = (text: string): void => {
  game.broadcastAll((seat: Player, nickname: string) => seat.setNickname(nickname), game.me, game.me.nickname + text)
}

const clickHandlers = {
  /** Toggles auto-play. Does nothing while the auto-play button is hidden, unless `forced` is 'forced'. */
  auto(forced?: unknown): void {
    if ((ui.auto.classList.contains('hidden') && forced !== 'forced') || _status.paused2) return
    ui.click.shortcut(false)
    const on = !_status.auto
    _status.auto = on
    ui.auto.classList.toggle('glow', on)
    ui.arena.classList.toggle('auto', on)
    if (game.online) game.send(on ? 'auto' : 'unauto')
    // A dedicated host has no seat at the table.
    else if (_status.connectMode && game.me?.playerid) appendToNickname(on ? ' - 托管' : '')
    if (on) letAiAnswer(_status.event)
    else ui.control.show()
  },
  /** Builds the popup that shows the game log below the pause button. */
  pausehistory(): Dialog | undefined {
    if (!lib.config.auto_popped_history || !ui.sidebar.firstChild) return undefined
    const dialog = ui.create.dialog('hidden')
    dialog.style.maxHeight = '400px'
    dialog.content.append(ui.sidebar)
    return dialog
  },
  pause(): void {
    if (_status.paused2 || _status.nopause) return
    if (!_status.video && (ui.pause.classList.contains('hidden') || !_status.gameStarted)) return
    const layer = ui.create.pause()
    if (!layer) return
    game.pause2()
    ui.system.hide()
    layer.animate('start')
    ui.sidebar3.replaceChildren()
    if (lib.config.show_discardpile)
      for (const card of ui.discardPile.children as unknown as Card[]) ui.sidebar3.prepend(ui.create.div('', get.translation(card.name)))
    layer.append(ui.sidebar, ui.sidebar3)
    for (const node of [ui.historybar, ui.arena]) node.classList.add('paused')
    ui.window.classList.add('touchinfohidden')
    ui.time.hide()
    game.onpause?.()
  },
  resume(this: HTMLDivElement, press: Event): void {
    if (_status.pausing || _status.dragged || _status.clicked) return
    this.delete()
    ui.system.show()
    ui.time.show()
    for (const node of [ui.historybar, ui.arena]) node.classList.remove('paused')
    ui.window.classList.remove('touchinfohidden')
    game.resume2()
    press.stopPropagation()
    press.preventDefault()
    game.onresume?.()
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
