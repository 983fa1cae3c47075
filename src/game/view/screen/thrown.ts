/** The cards that lie on the table after they were used, shown or discarded. */
import { define } from '../../base/define.ts'
import { inNextFrame } from '../../base/redraw.ts'

declare global {
  interface Lib extends Of<typeof ends> {}
  interface HTMLDivElement {
    /** The seat that a card flies to once its first flight has ended. */
    _onEndMoveDelete?: Player
  }
  interface Ui {
    /** The board of the grid modes, on which cards lie too, and what scrolls it. Other modes have neither. */
    chess: HTMLDivElement
    chessContainer: HTMLDivElement
    /** In the order in which they came. */
    thrown: Card[]
    /** The copies of each discard, under its id: they go a second after they were thrown. */
    todiscard: Record<number, Card[] & { _discardtime?: number }>
  }
}

const clearTable = (): void => {
  for (const table of [ui.arena, ui.chess])
    for (let node = table?.lastElementChild; node; node = node.previousElementSibling) {
      const { classList } = node
      if (classList.contains('thrown') && !classList.contains('removing') && !(node as unknown as Card).fixed)
        (node as HTMLDivElement).delete()
    }
}

/** What is being used or judged lies on the table, as far as nobody has taken it. */
const layInUse = (): void => {
  const lying: [Player, Card][] = []
  for (let event: GameEvent | undefined = _status.event; event; event = event.parent) {
    const { name, player, cards } = event
    if (name === 'useCard' && event.animate !== false) for (const card of cards) if (!card.hasPosition()) lying.unshift([player, card])
    if (name === 'judge' && player.judging[0]) lying.unshift([player, player.judging[0]])
  }
  for (const [seat, card] of lying) if (!card.clone?.isConnected) seat.$throwordered(card.copy('thrown'), true)
}

/** The table was cleared while nobody looked. */
let cleared = false

const catchUp = (): void => {
  if (cleared) clearTable()
  cleared = false
  layInUse()
}

const table = {
  /** Clears the table; a card that is `fixed` goes by itself. A hidden page has at most what was there before. */
  clear(): void {
    game.addVideo('uiClear')
    if (!document.hidden) return clearTable()
    cleared = true
    ui.layLater()
  },
  /** Nobody saw cards come to the table: those that still matter lie there when somebody looks. */
  layLater(): void {
    inNextFrame(catchUp)
  },
}

const ends = {
  /** A node whose removal is asked for while it moves in goes when it has arrived. */
  listenEnd(node: HTMLDivElement): void {
    if (node._listeningEnd) return
    node._listeningEnd = true
    node.listenTransition(() => {
      node._listeningEnd = false
      node._transitionEnded = true
      if (node._onEndMoveDelete) (node as unknown as Card).moveDelete(node._onEndMoveDelete)
      else if (node._onEndDelete) node.delete()
    })
  },
}
define(ui, table)
define(lib, ends)
ui.thrown = []
ui.todiscard = {}

declare global {
  interface Ui extends Of<typeof table> {}
}
