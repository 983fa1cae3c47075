/** How far the rows of the hand are folded, for the sheets of modes and extensions. */
import { define } from '../../base/define.ts'

/** The most that a card of the hand may take, and what the row needs beside its cards: the tighter, the further it is folded. */
const FOLDS = [
  [78, 40, 'fold3'],
  [93, 25, 'fold2'],
  [112, 6, 'fold1'],
] as const
const SETTLE = 1000

const widths = new WeakMap<Node, number>()

const folds = {
  /** Tags the rows of the hand by how far they are folded; `compute` measures them first. */
  updateh(compute?: boolean): void {
    const { handcards1Container: first, handcards2Container: second } = ui
    if (!game.me || !first) return
    if (lib.config.low_performance) {
      if (!compute) return
      ui.updatehl()
      setTimeout(ui.updatehl, SETTLE)
      return
    }
    if (compute) for (const container of [first, second]) widths.set(container, container.offsetWidth)
    ui.updatehx(game.me.node.handcards1)
    ui.updatehx(game.me.node.handcards2)
  },
  updatehx(row: HTMLElement): void {
    const width = widths.get(row.parentNode!) ?? 0
    const cards = row.querySelectorAll(':scope > :not(.removing)').length
    const [, , fold] = FOLDS.find(([card, rest]) => cards * card + rest >= width) ?? [0, 0, 'fold0']
    row.classList.remove('fold0', 'fold1', 'fold2', 'fold3')
    row.classList.add(fold)
  },
}
define(ui, folds)

declare global {
  interface Ui extends Of<typeof folds> {}
}
