/** Marks how tightly the cards of a hand row overlap, for the style sheets of modes and extensions. */
import { define } from '../../base/define.ts'

/** [width per card, extra width, CSS class]. A hand row gets the first class at whose width its cards do not all fit. */
const FOLD_CLASSES = [
  [78, 40, 'fold3'],
  [93, 25, 'fold2'],
  [112, 6, 'fold1'],
] as const
const LAYOUT_DELAY_MS = 1000

const rowWidths = new WeakMap<Node, number>()

const handRowFunctions = {
  /** Updates the classes of the hand rows. `compute` measures the rows first. */
  updateh(compute?: boolean): void {
    const { handcards1Container: first, handcards2Container: second } = ui
    if (!game.me || !first) return
    if (lib.config.low_performance) {
      if (!compute) return
      ui.updatehl()
      setTimeout(ui.updatehl, LAYOUT_DELAY_MS)
      return
    }
    if (compute) for (const container of [first, second]) rowWidths.set(container, container.offsetWidth)
    ui.updatehx(game.me.node.handcards1)
    ui.updatehx(game.me.node.handcards2)
  },
  updatehx(row: HTMLElement): void {
    const width = rowWidths.get(row.parentNode!) ?? 0
    const cards = row.querySelectorAll(':scope > :not(.removing)').length
    const [, , fold] = FOLD_CLASSES.find(([card, rest]) => cards * card + rest >= width) ?? [0, 0, 'fold0']
    row.classList.remove('fold0', 'fold1', 'fold2', 'fold3')
    row.classList.add(fold)
  },
}
define(ui, handRowFunctions)

declare global {
  interface Ui extends Of<typeof handRowFunctions> {}
}
