/** One person plays several seats: all stay where they are, and the bottom of the table shows the one that is commanded now. */
import { define } from '../../base/define.ts'

declare global {
  interface Ui {
    /** The seat that is marked as the commanded one. */
    versushighlight?: Player
  }
}

const command = {
  /** One row of cards beside the portrait of the commanded seat; with false, the hand of a seat that sits at the bottom. */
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
  /** Lays the table for one seat more, and leaves the place at the bottom to the hand. */
  moveSeatsUp(): void {
    ui.arena.setNumber(game.players.length + 1)
    for (const seat of game.players) seat.dataset.position = String(Number(seat.dataset.position) + 1)
  },
  commandSeat(seat: Player): void {
    game.swapControl(seat)
    game.onSwapControl()
  },
  /** Marks the commanded seat and shows it in the corner: after a swap, and when it has got another character. */
  onSwapControl(): void {
    if (!game.singleHandcard) return
    game.addVideo('onSwapControl')
    ui.versushighlight?.classList.remove('current_action')
    ui.versushighlight = game.me
    game.me.classList.add('current_action')
    game.showSingleHand()
  },
}
define(game, command)

declare global {
  interface Game extends Of<typeof command> {}
}
