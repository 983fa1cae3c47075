/** Cards that are thrown into the middle of the table, where they form rows. */
import { define } from '../../base/define.ts'
import { copyCard, transformFromCentre, throwCard, transformFromSeat, moveCardTo } from './places.ts'
import { shouldAnimate } from '../../base/visibility.ts'

declare global {
  /** Whether to record an animation for replays and send it to guests. "nobroadcast" only records the animation. */
  type Told = boolean | 'nobroadcast'
}

/** Distance between neighbouring cards, in both directions. */
const SPACING_PX = 114
const CARDS_PER_ROW = 4
/** On upright phones, cards are smaller, and only three fit between the seats. */
const NARROW_SPACING_PX = 82
const NARROW_CARDS_PER_ROW = 3
const MAX_ROWS = 4

/** Returns the offset of an item from the middle of all items: -1, 0 and 1 for three items. */
const offsetFromMiddle = (i: number, count: number): number => i - (count - 1) / 2

/** Positions all cards on the table, and closes the gaps of removed cards. */
const arrangeThrownCards = (): void => {
  ui.thrown = ui.thrown.filter((card) => card.parentNode === ui.arena && !card.classList.contains('removing'))
  const { thrown } = ui
  const isNarrow = get.is.phoneLayout() && innerHeight > innerWidth
  const [spacing, perRow] = isNarrow ? [NARROW_SPACING_PX, NARROW_CARDS_PER_ROW] : [SPACING_PX, CARDS_PER_ROW]
  const rows = Math.ceil(thrown.length / perRow)
  thrown.forEach((card, i) => {
    const row = Math.floor(i / perRow)
    const columns = Math.min(perRow, thrown.length - row * perRow)
    const down = row < MAX_ROWS ? offsetFromMiddle(row, Math.min(rows, MAX_ROWS)) * spacing : 0
    moveCardTo(card, transformFromCentre(offsetFromMiddle(i % perRow, columns) * spacing, game.chess ? down - 30 : down))
  })
}
lib.onresize.push(arrangeThrownCards)

/** Returns the cards as an array. For a number of card backs, the array contains that many `undefined` values. */
const toCardArray = (what: number | Card | Card[]): (Card | undefined)[] => {
  if (typeof what === 'number') return Array.from({ length: what }, () => undefined)
  return Array.isArray(what) ? what : get.itemtype(what) === 'card' ? [what] : []
}

const throwAnimations = {
  /** Throws a card from this seat into the middle of the table. With `nosource`, the card just appears there. */
  $throwordered(this: Player, card: Card, nosource?: boolean): Card {
    card.classList.add('thrown')
    card.classList.remove('center')
    ui.thrown.push(throwCard(card, nosource ? 'var(--to) scale(0)' : transformFromSeat(this), ''))
    arrangeThrownCards()
    lib.listenEnd(card as unknown as HTMLDivElement)
    return card
  },
  /** Throws copies of cards, or a number of card backs. With `time`, they are removed after that many milliseconds. */
  $throw(this: Player, what: number | Card | Card[], time?: number, told?: Told, nosource?: boolean): Card | undefined {
    if (told !== false && told !== 'nobroadcast')
      game.broadcast((player: Player, ...call: [any, any, any, any]) => player.$throw(...call), this, what, time, undefined, nosource)
    const cards = toCardArray(what)
    if (!cards.length) return undefined
    if (told !== false) game.addVideo('throw', this, [cards.map((card) => (card ? get.cardInfo(card) : [])), time, nosource])
    if (game.chess) this.chessFocus!()
    if (document.hidden) ui.layLater()
    let last: Card | undefined
    for (const card of cards) {
      if (card) card.clone = undefined
      if (!shouldAnimate()) continue
      last = copyCard(card, true)
      if (!card) last.classList.add('infohidden', 'infoflip')
      this.$throwordered(last, nosource)
      if (time === undefined) continue
      last.fixed = true
      const going = last as unknown as HTMLDivElement
      setTimeout(() => going.delete(), time)
    }
    return last
  },
  /** Throws a copy of a card to a position, given as CSS lengths from the top left corner of the table. */
  $throwxy(this: Player, card: Card, left: string, top: string): Card {
    const copy = copyCard(card, true)
    copy.classList.add('thrownhighlight')
    throwCard(copy, transformFromSeat(this), `translate(${left.replaceAll('%', 'cqw')}, ${top.replaceAll('%', 'cqh')})`)
    lib.listenEnd(copy as unknown as HTMLDivElement)
    return copy
  },
}
define(lib.element.player, throwAnimations)
// Extensions use these aliases. They call the original methods, even if a board mode has replaced `$throwordered`.
const { $throwordered, $throwxy } = throwAnimations
define(lib.element.player, { $throwordered1: $throwordered, $throwordered2: $throwordered, $throwxy2: $throwxy })

type ThrowAnimations = typeof throwAnimations &
  Record<'$throwordered1' | '$throwordered2', typeof $throwordered> & { $throwxy2: typeof $throwxy }
declare global {
  interface Player extends ThrowAnimations {
    /** Scrolls the board to this unit. */
    chessFocus?(): void
  }
}
