/** The fields of a card: a div whose prototype is `lib.element.card`. Its parent node is its zone. */
declare global {
  interface Card extends Omit<HTMLDivElement, Replaced>, CardFields {}

  interface CardFields {
    name: string
    suit: string
    number: number
    /** Shown in place of the number, such as the name of the card's type in a list. */
    caption?: string
    nature?: Nature
    cardid: string
    storage: Record<string, any>
    /** Skills that follow this card until the next reshuffle. */
    vanishtag: string[]
    _uncheck: string[]
    /** The copy that flies across the table while the card itself changes zones. */
    clone?: Card
    fixed?: boolean
    /** In a judgement zone: the delayed trick that it stands for. */
    viewAs?: string
    expired?: boolean
    /** Set if the card has left the game. */
    destroyed?: any
    /** The zone from which it was last lost. */
    original?: string | null
    _transform?: string
    node: Record<string, HTMLDivElement>
  }
  /** A card that a skill makes, from real cards or from none. Only the name is required. */
  interface VirtualCard {
    name: string
    suit?: string
    number?: number
    nature?: Nature
    /** The real cards that it is made of. */
    cards?: Card[]
    viewAs?: string
    [field: string]: any
  }
  type Nature = 'fire' | 'thunder' | 'poison'
  /** Hand, equipment, judgement zone. */
  type Zones = 'h' | 'e' | 'j' | 'he' | 'hj' | 'ej' | 'hej'
  type CardLike = Card | VirtualCard
  /** A test for cards: each property must equal the text, or be in the array. Unlike a function, it is sent to guests as it is. */
  type CardFilter = { [property: string]: string | (string | number)[] }
}
export {}
