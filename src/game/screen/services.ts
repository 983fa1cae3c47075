/** Small services that the game itself does without: modes and extensions use them. */
import { define } from '../define.ts'

/** The most that a card of the hand may take, and what the row needs beside its cards: the tighter, the further it is folded. */
const FOLDS = [
  [78, 40, 'fold3'],
  [93, 25, 'fold2'],
  [112, 6, 'fold1'],
] as const
const SETTLE = 1000

const kept: Record<string, Node> = {}
const widths = new WeakMap<Node, number>()

const screen = {
  /** Keeps a node under a name, or gives back the one that is kept there. */
  recycle(node: Node | string, key?: string): Node | undefined {
    if (typeof node === 'string') return kept[node]
    kept[key!] = node
  },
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

const page = {
  /** Style rules by selector; the next ones for the same selector take their place. */
  css(rules: Record<string, Record<string, string | number>>): void {
    for (const [selector, properties] of Object.entries(rules)) {
      const sheet = (ui.style[selector] ??= document.head.appendChild(document.createElement('style')))
      const text = Object.entries(properties).map(([name, value]) => `${name}:${value}`)
      sheet.textContent = `${selector}{${text.join(';')}}`
    }
  },
}

const click = {
  /** Hands the person another seat. */
  swap(this: Player): void {
    if (_status.dragged || _status.over || this.classList.contains('dead')) return
    ui.auto.show()
    ui.wuxie.show()
    game.swapPlayer(this)
  },
}
define(ui, screen)
define(game, page)
define(ui.click, click)

type Screen = typeof screen
type Page = typeof page
type Clicks = typeof click
declare global {
  interface Ui extends Screen {}
  interface Game extends Page {}
  interface Click extends Clicks {}
}
