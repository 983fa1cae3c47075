/** Cards on the table after they were used, shown or discarded. */
import { define } from '../../base/define.ts'
import { drawInNextFrame } from '../../base/redraw.ts'

declare global {
  interface Lib extends Of<typeof transitionFunctions> {}
  interface HTMLDivElement {
    /** The seat to which a card moves after its current transition. */
    _onEndMoveDelete?: Player
  }
  interface Ui {
    /** The board in grid modes. Undefined in other modes. */
    chess: HTMLDivElement
    /** The scroll container of the board. */
    chessContainer: HTMLDivElement
    /** The cards on the table, in the order in which they were thrown. */
    thrown: Card[]
    /** The copies of discarded cards on the table, by the `discardid` of the event. */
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

/** Shows the cards that are being used or judged, unless a seat has taken them. */
const showCardsInUse = (): void => {
  const lying: [Player, Card][] = []
  for (let event: GameEvent | undefined = _status.event; event; event = event.parent) {
    const { name, player, cards } = event
    if (name === 'useCard' && event.animate !== false) for (const card of cards) if (!card.hasPosition()) lying.unshift([player, card])
    if (name === 'judge' && player.judging[0]) lying.unshift([player, player.judging[0]])
  }
  for (const [seat, card] of lying) if (!card.clone?.isConnected) seat.$throwordered(card.copy('thrown'), true)
}

let mustClearWhenVisible = false

const showCurrentTable = (): void => {
  if (mustClearWhenVisible) clearTable()
  mustClearWhenVisible = false
  showCardsInUse()
}

const tableFunctions = {
  /** Removes the cards from the table, except those that are `fixed`. A hidden page waits until it is visible. */
  clear(): void {
    game.addVideo('uiClear')
    if (!document.hidden) return clearTable()
    mustClearWhenVisible = true
    ui.layLater()
  },
  /** Called on a hidden page. Updates the cards on the table when the page becomes visible. */
  layLater(): void {
    drawInNextFrame(showCurrentTable)
  },
}

const transitionFunctions = {
  /** Delays the removal of a node until its current transition has ended. */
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
define(ui, tableFunctions)
define(lib, transitionFunctions)
ui.thrown = []
ui.todiscard = {}

declare global {
  interface Ui extends Of<typeof tableFunctions> {}
}
