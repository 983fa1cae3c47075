/** What a choice asks and what it answers. */
declare global {
  /** The answer of a choice, a judgement or another event, as the next step of its parent sees it. */
  interface Result {
    /** Chosen, or declined. */
    bool?: boolean
    confirm?: 'ok' | 'cancel'
    buttons: Button[]
    cards: Card[]
    targets: Player[]
    /** The items of the chosen buttons. */
    links: any[]
    /** The pressed control, and its place. */
    control: string
    index: number
    /** The skill that was used, and the card that it makes. */
    skill?: string
    card: CardLike
    // A judgement.
    judge: number
    suit: string
    color: string
    number: number
    // A comparison.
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
    /** How the computer values the answers. */
    ai?: any
    /** A person is choosing a control, yes or no, or is shown cards. */
    choosing?: boolean
    /** Answers by itself when this says so. */
    autochoose?: () => unknown
    /** Cards to draw and points to recover, or the numbers of two compared cards. */
    num1?: any
    num2?: any
    /** The answers of several guests, by `playerid`. */
    resultOL?: Record<string, Result>
  }
}
export {}
