/** Lets the player ask for a seat or a role while choosing a character. */
import { define } from '../../base/define.ts'

const dialogMethods = {
  /** Adds a caption and a row of wishes, such as seats. `kind` is the name of the row. `press` is called with the pressed wish. */
  addWishes(this: Dialog, kind: string, caption: string, wishes: [wish: string, label: string][], press: (wish: string) => void): void {
    this.add(caption).classList.add('add-setting', kind)
    const table = ui.create.table(`.add-setting.${kind}`, 1, wishes.length, this.content)
    wishes.forEach(([wish, label], i) => {
      const cell = ui.create.div('.shadowed.reduce_radius.pointerdiv.tdnode', label, table.get(0, i), () => {
        // `clicked` is set if the press has moved the dialog.
        if (!_status.dragged && !_status.clicked) press(wish)
      })
      cell.dataset.wish = wish
    })
    ui.update()
  },
  /** Adds a row of positions in the order of play, starting with `first`. Position 0 has the first turn. */
  addSeatWishes(this: Dialog, press: (place: number) => void, first = 0): void {
    const seatPositions = game.players.map((_, place): [string, string] => [String(place), get.cnNumber(place + 1, true)])
    this.addWishes('seats', '选择座位', seatPositions.slice(first), (place) => press(Number(place)))
  },
  /** Highlights one wish in the row `kind`, or none. */
  markWish(this: Dialog, kind: string, wish?: string | number): void {
    for (const cell of this.querySelectorAll<HTMLElement>(`.add-setting.${kind} .tdnode`))
      cell.classList.toggle('bluebg', cell.dataset.wish === String(wish))
  },
  removeWishes(this: Dialog): void {
    for (const node of this.querySelectorAll('.add-setting')) node.remove()
    this.style.height = ''
    delete this._scrollset
    ui.update()
  },
}

const gameMethods = {
  /**
   * Adds a row of positions to the dialog in which the local player chooses a character. `current` returns the position to highlight.
   * `wish` is called with the pressed position.
   */
  offerSeats(choice: GameEvent, current: () => number | undefined, wish: (place: number) => void): void {
    let shown: Dialog | undefined
    choice.addSetting = (dialog) => {
      shown = dialog
      dialog.addSeatWishes((place) => {
        wish(place)
        dialog.markWish('seats', current())
      })
      dialog.markWish('seats', current())
    }
    choice.removeSetting = () => shown?.removeWishes()
  },
}
define(lib.element.dialog, dialogMethods)
define(game, gameMethods)

declare global {
  interface Dialog extends Of<typeof dialogMethods> {}
  interface Game extends Of<typeof gameMethods> {}
}
