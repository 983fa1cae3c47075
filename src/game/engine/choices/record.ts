/** The fields of choices and of their results. */

declare global {
  /** The result of a choice, a judgement or another event, for the next step of the parent event. */
  interface Result {
    /** Whether the player has confirmed the choice. */
    bool?: boolean
    confirm?: 'ok' | 'cancel'
    buttons: Button[]
    cards: Card[]
    targets: Player[]
    /** The `link` of each selected button, such as a card. */
    links: any[]
    /** The id of the chosen option. */
    control: string
    /** The index of the chosen option. */
    index: number
    /** The skill that was used. */
    skill?: string
    /** The virtual card that `skill` makes. */
    card: CardLike
    // Results of judgements.
    judge: number
    suit: string
    color: string
    number: number
    // Results of comparisons.
    winner?: Player
    tie?: boolean
    player: Card
    target: Card
    num1: any
    num2: any
    [more: string]: any
  }
  interface GameEvent {
    prompt?: any
    prompt2?: any
    dialog?: any
    /** The function with which the AI answers. It returns the value of an item, or the whole answer. */
    ai?: any
    /** The local player answers by pressing a control, because there is nothing to select. */
    choosing?: boolean
    /** Returns true if the choice can be answered automatically. */
    autochoose?: () => unknown
    /** In comparisons: the numbers of the two cards. In a choice to draw or recover: how many cards (`num1`) and hit points (`num2`). */
    num1?: any
    num2?: any
    /** The answers of several guests, by `playerid`. */
    resultOL?: Record<string, Result>
  }
}
export {}
