/** The fields of a card: a div whose prototype is the method table of cards. Its zone is the node that holds it. */
declare global {
  interface Card extends Omit<HTMLDivElement, Replaced>, CardFields {}

  interface CardFields {
    name: string
    suit: string
    number: number
    /** What stands in the number's place, such as the name of its type in a list. */
    caption?: string
    nature?: Nature
    cardid: string
    storage: Record<string, any>
    /** Skills that follow the card; forgotten at a reshuffle. */
    vanishtag: string[]
    _uncheck: string[]
    /** The copy that flies across the table while the card itself changes zones. */
    clone?: Card
    fixed?: boolean
    /** In a judgement zone: the delayed trick that it stands for. */
    viewAs?: string
    expired?: boolean
    /** Left the game when it was lost. */
    destroyed?: any
    /** The zone that it was last lost from. */
    original?: string | null
    _transform?: string
    node: Record<string, HTMLDivElement>
  }
  /** What skills make of cards, or of nothing: a name, and as needed the rest. */
  interface VirtualCard {
    name: string
    suit?: string
    number?: number
    nature?: Nature
    /** The cards that it is made of. */
    cards?: Card[]
    viewAs?: string
    [field: string]: any
  }
  type Nature = 'fire' | 'thunder' | 'poison'
  /** Hand, equipment, judgement zone. */
  type Zones = 'h' | 'e' | 'j' | 'he' | 'hj' | 'ej' | 'hej'
  type CardLike = Card | VirtualCard
  /** A test on cards: properties that must read like a text, or be one of a list. It travels to online guests as it is. */
  type CardFilter = { [property: string]: string | (string | number)[] }
}
export {}
