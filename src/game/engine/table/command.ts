/**
 * For modes in which one player controls several seats. The seats stay in place, and the bottom of the table shows the hand of the
 * controlled seat.
 */
import { define } from '../../base/define.ts'

declare global {
  interface Ui {
    /** The seat that is highlighted because the local player controls it. */
    versushighlight?: Player
  }
}

const gameMethods = {
  /** Shows the hand in one row, beside the portrait of the controlled seat. If `single` is false, returns to the normal hand. */
  showSingleHand(single = true): void {
    game.singleHandcard = single
    for (const node of [ui.arena, ui.window]) node.classList.toggle('single-handcard', single)
    if (single) {
      ui.create.fakeme()
      ui.handcards1.append(...ui.handcards2.childNodes)
    } else {
      ui.fakeme?.hide()
      ui.versushighlight?.classList.remove('current_action')
    }
    ui.updatehl()
  },
  /** Moves all seats by one place, so that the bottom of the table is free for the hand. */
  moveSeatsUp(): void {
    ui.arena.setNumber(game.players.length + 1)
    for (const seat of game.players) seat.dataset.position = String(Number(seat.dataset.position) + 1)
  },
  commandSeat(seat: Player): void {
    game.swapControl(seat)
    game.onSwapControl()
  },
  /** Marks the controlled seat and shows its portrait. Must be called whenever the seat or its character changes. */
  onSwapControl(): void {
    if (!game.singleHandcard) return
    game.addVideo('onSwapControl')
    ui.versushighlight?.classList.remove('current_action')
    ui.versushighlight = game.me
    game.me.classList.add('current_action')
    game.showSingleHand()
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
