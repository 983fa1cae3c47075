/** The fields of a card: a div whose prototype is `lib.element.card`. Its parent node is its zone. */

declare global {
  interface Card extends Omit<HTMLDivElement, Replaced>, CardFields {}

  interface CardFields {
    name: string
    suit: string
    number: number
    /** Text that the card shows instead of its suit and number, such as its type. */
    caption?: string
    nature?: Nature
    cardid: string
    storage: Record<string, any>
    /** Tags that skills set on this card. Gaining the card removes them, except for tags that begin with `_`. A reshuffle removes all. */
    vanishtag: string[]
    _uncheck: string[]
    /** The copy that flies across the table while the card itself changes zones. */
    clone?: Card
    fixed?: boolean
    /** In a judgement zone: the name of the delayed trick that this card stands for. */
    viewAs?: string
    expired?: boolean
    /** Set if the card has left the game. */
    destroyed?: any
    /** The zone in which a seat last held this card. */
    original?: string | null
    _transform?: string
    node: Record<string, HTMLDivElement>
  }
  /** A card that a skill makes, from real cards or from nothing. Only the name is required. */
  interface VirtualCard {
    name: string
    suit?: string
    number?: number
    nature?: Nature
    /** The real cards that this virtual card is made of. */
    cards?: Card[]
    viewAs?: string
    [field: string]: any
  }
  type Nature = 'fire' | 'thunder' | 'poison'
  /** Card zones, by letter: h hand, e equipment, j judgement zone. */
  type Zones = 'h' | 'e' | 'j' | 'he' | 'hj' | 'ej' | 'hej'
  type CardLike = Card | VirtualCard
  /** The properties that a card must have, such as `{ suit: 'heart' }`. An array contains all allowed values. */
  type CardFilter = { [property: string]: string | (string | number)[] }
}
export {}
