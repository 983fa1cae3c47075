/** Sets up and clears the table. */
import { clearUndrawnFaces } from '../cards/face.ts'
import { define } from '../../base/define.ts'
import { clearPendingClasses } from '../../base/classlist.ts'

const gameMethods = {
  /** Creates the seats, the hand area and the draw pile, and prepares the cards for the mode. */
  prepareArena(num?: number): void {
    _status.prepareArena = true
    game.showHistory(false)
    ui.create.players(num)
    ui.create.me()
    ui.create.cardsAsync()
    game.finishCards()
  },
  clearArena(): void {
    const kept: Node[] = [ui.canvas, ui.control, ui.arenalog, ui.roundmenu, ui.timer, ui.autonode]
    ui.control.replaceChildren()
    ui.arenalog.replaceChildren()
    for (const node of Array.from(ui.arena.childNodes)) if (!kept.includes(node)) ui.arena.removeChild(node)
    ui.clearLog()
    clearUndrawnFaces()
    clearPendingClasses()
    for (const zone of [ui.cardPile, ui.discardPile, ui.special]) zone.replaceChildren()
    ui.dialogs.length = 0
    ui.dialog = undefined
    game.players.length = 0
    game.dead.length = 0
    delete (game as Partial<Game>).me
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
  interface Status {
    /** `game.prepareArena()` has prepared the table. */
    prepareArena?: boolean
  }
}
