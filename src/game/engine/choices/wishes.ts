/** Rows under an offer of characters in which the person wishes for more: a seat, a role. */
import { define } from '../../base/define.ts'

const methods = {
  /** A caption and a row of cells. `kind` names the row. */
  addWishes(this: Dialog, kind: string, caption: string, wishes: [wish: string, label: string][], press: (wish: string) => void): void {
    this.add(caption).classList.add('add-setting', kind)
    const table = ui.create.table(`.add-setting.${kind}`, 1, wishes.length, this.content)
    wishes.forEach(([wish, label], i) => {
      const cell = ui.create.div('.shadowed.reduce_radius.pointerdiv.tdnode', label, table.get(0, i), () => {
        if (!_status.dragged) press(wish)
      })
      cell.dataset.wish = wish
    })
    ui.update()
  },
  /** The row `seats`: the places in the order of play from `first` on, 0 being that of the seat that begins. */
  addSeatWishes(this: Dialog, press: (place: number) => void, first = 0): void {
    const places = game.players.map((_, place): [string, string] => [String(place), get.cnNumber(place + 1, true)])
    this.addWishes('seats', '选择座位', places.slice(first), (place) => press(Number(place)))
  },
  /** Lights one cell of a row, or none. */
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

const operations = {
  /**
   * Gives a choice of characters the `addSetting` and `removeSetting` of a seat row.
   * `current` answers the person's place, if they have one; `wish` is told the one that they press.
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
define(lib.element.dialog, methods)
define(game, operations)

declare global {
  interface Dialog extends Of<typeof methods> {}
  interface Game extends Of<typeof operations> {}
}
