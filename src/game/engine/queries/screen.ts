/** Positions on the screen, the order of the hand cards, and open dialogs. */
import { getPointerArea } from '../../base/area.ts'
import { define } from '../../base/define.ts'

const TYPE_SORT_KEYS: Record<string, number> = { basic: 2, chess: 1.5, trick: -1, delay: -2, equip: -3 }
const SUIT_SORT_KEYS: Record<string, number> = { heart: 2, diamond: 1, spade: -1, club: -2 }

const sortKeyFunctions: Record<string, (card: Card) => number | undefined> = {
  type_sort: (card) => {
    const type = get.type(card)!
    return lib.cardType[get.subtype(card)!] || lib.cardType[type] || (TYPE_SORT_KEYS[type] ?? -4)
  },
  suit_sort: (card) => SUIT_SORT_KEYS[get.suit(card)],
  number_sort: (card) => card.number - 6.5,
}

type PointerPosition = { clientX: number; clientY: number }

const queries = {
  /** Returns the position of a node in the coordinates of pointer events, in every browser and at every zoom. */
  area: getPointerArea,
  /** Returns a function that returns the sort key of a card. Cards with high keys are in the first row of the hand. */
  sortCard(sort: string): ((card: Card) => number | undefined) | undefined {
    return sortKeyFunctions[sort]
  },
  /** Returns how far the centre of the arena is to the right of the window's centre. */
  cardOffset(): number {
    const getHorizontalCentre = (node: HTMLElement): number => {
      const { left, width } = get.area(node)
      return left + width / 2
    }
    return (getHorizontalCentre(ui.arena) - getHorizontalCentre(ui.window)) / game.documentZoom
  },
  /** Returns the distance between two pointer events in CSS pixels, without the zoom of the page. */
  evtDistance(a: PointerPosition, b: PointerPosition): number {
    return Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY) / game.documentZoom
  },
  xyDistance(a: number[], b: number[]): number {
    return Math.hypot(a[0] - b[0], a[1] - b[1])
  },
  idDialog(id: unknown): Dialog | null {
    return ui.dialogs.find(({ videoId }) => videoId === id) ?? null
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
