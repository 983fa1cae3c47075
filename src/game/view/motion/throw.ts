/** Cards thrown into the middle of the table, where they lie in rows. */
import { define } from '../../base/define.ts'
import { copyOf, fromCentre, launch, overSeat, sendTo } from './places.ts'
import { shouldAnimate } from '../../base/visibility.ts'

declare global {
  /** Recorded and sent to guests; with false neither; "nobroadcast": the caller sends it. */
  type Told = boolean | 'nobroadcast'
}

/** From one card to the next, in a row and from row to row. */
const PITCH = 114
const IN_A_ROW = 4
const MAX_ROWS = 4

/** So far from the middle lies the place number `i` of so many. */
const offset = (i: number, count: number): number => (i - (count - 1) / 2) * PITCH

/** Gives every card on the table its place; those that left make room. */
const arrange = (): void => {
  ui.thrown = ui.thrown.filter((card) => card.parentNode === ui.arena && !card.classList.contains('removing'))
  const { thrown } = ui
  const rows = Math.ceil(thrown.length / IN_A_ROW)
  thrown.forEach((card, i) => {
    const row = Math.floor(i / IN_A_ROW)
    const columns = Math.min(IN_A_ROW, thrown.length - row * IN_A_ROW)
    const down = row < MAX_ROWS ? offset(row, Math.min(rows, MAX_ROWS)) : 0
    sendTo(card, fromCentre(offset(i % IN_A_ROW, columns), game.chess ? down - 30 : down))
  })
}

/** The cards, or nothing for each of so many card backs. */
const listOf = (what: number | Card | Card[]): (Card | undefined)[] => {
  if (typeof what === 'number') return Array.from({ length: what }, () => undefined)
  return Array.isArray(what) ? what : get.itemtype(what) === 'card' ? [what] : []
}

const throws = {
  /** Lays a card beside the others on the table. It comes from this seat, or without a source grows where it lies. */
  $throwordered(this: Player, card: Card, nosource?: boolean): Card {
    card.classList.add('thrown')
    card.classList.remove('center')
    ui.thrown.push(launch(card, nosource ? 'var(--to) scale(0)' : overSeat(this), ''))
    arrange()
    lib.listenEnd(card as unknown as HTMLDivElement)
    return card
  },
  /** Throws copies of cards, or so many card backs. With a time they go again after so many milliseconds. */
  $throw(this: Player, what: number | Card | Card[], time?: number, told?: Told, nosource?: boolean): Card | undefined {
    if (told !== false && told !== 'nobroadcast')
      game.broadcast((player: Player, ...call: [any, any, any, any]) => player.$throw(...call), this, what, time, undefined, nosource)
    const cards = listOf(what)
    if (!cards.length) return undefined
    if (told !== false) game.addVideo('throw', this, [cards.map((card) => (card ? get.cardInfo(card) : [])), time, nosource])
    if (game.chess) this.chessFocus!()
    if (document.hidden) ui.layLater()
    let last: Card | undefined
    for (const card of cards) {
      if (card) card.clone = undefined
      if (!shouldAnimate()) continue
      last = copyOf(card, true)
      if (!card) last.classList.add('infohidden', 'infoflip')
      this.$throwordered(last, nosource)
      if (time === undefined) continue
      last.fixed = true
      const going = last as unknown as HTMLDivElement
      setTimeout(() => going.delete(), time)
    }
    return last
  },
  /** Throws a copy to a place of its own, given as lengths from the left and the top of the table. */
  $throwxy(this: Player, card: Card, left: string, top: string): Card {
    const copy = copyOf(card, true)
    copy.classList.add('thrownhighlight')
    launch(copy, overSeat(this), `translate(${left.replaceAll('%', 'cqw')}, ${top.replaceAll('%', 'cqh')})`)
    lib.listenEnd(copy as unknown as HTMLDivElement)
    return copy
  },
}
define(lib.element.player, throws)
// The modes of the board replace one of them, and extensions know all.
const { $throwordered, $throwxy } = throws
define(lib.element.player, { $throwordered1: $throwordered, $throwordered2: $throwordered, $throwxy2: $throwxy })

type Throws = typeof throws & Record<'$throwordered1' | '$throwordered2', typeof $throwordered> & { $throwxy2: typeof $throwxy }
declare global {
  interface Player extends Throws {
    /** Scrolls a board to this unit. */
    chessFocus?(): void
  }
}
