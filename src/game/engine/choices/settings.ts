/** Types for the arguments and fields of choices, so that callbacks need no type annotations. */

declare global {
  /** A number or `[min, max]`: how many items to select. `true`: the player cannot decline. */
  type HowMany = number | [number, number] | boolean

  type CardTest = (card: Card, player: Player) => unknown
  type TargetTest = (card: Card, player: Player, target: Player) => unknown
  type ButtonTest = (button: Button, player: Player) => unknown
  /**
   * Returns the value of an item for the AI, which selects the items with the highest values. Unless the choice is forced, these must be
   * above 0.
   */
  type Worth<Item> = (item: Item, all: Item[]) => number | boolean | void
  /** Returns the answer of the AI. `event` is the event that asks. */
  type Decide<Answer> = (event: GameEvent, player: Player) => Answer
  /** The id or the index of an option. */
  type ControlAnswer = string | number | void

  /** Of two functions, the first filters the cards, and the second returns a card's value for the AI. The filter can also be an object. */
  type CardChoiceArgument = HowMany | Word<Zones> | CardFilter | CardTest
  /**
   * Of two functions, the first returns the value of a button for the AI, and the second filters the buttons. An array holds the contents of
   * a dialog.
   */
  type ButtonChoiceArgument = HowMany | Dialog | unknown[] | 'hidden' | ButtonTest

  /** The functions that filter the items of a choice, and those that rate them for the AI. */
  interface ChoiceRules<Ai> {
    ai: Ai
    /** The value of a card, if cards and targets are selected together. */
    ai1: Worth<Card>
    /** The value of a target, if cards and targets are selected together. */
    ai2: Worth<Player>
    filterCard: boolean | CardFilter | ((card: Card, player: Player, event: GameEvent) => unknown)
    filterTarget: boolean | Player | TargetTest
    filterButton: ButtonTest
  }
  type Settable<Ai> = { [Key in keyof GameEvent]: Key extends keyof ChoiceRules<Ai> ? ChoiceRules<Ai>[Key] : GameEvent[Key] }
  /** All settings of a choice in one object. */
  type ChoiceSettings = Partial<Settable<Worth<any>>>

  interface GameEvent {
    /** Sets a field, also in an online guest's copy of the choice. Fields that only one skill uses begin with `$`. */
    set<Key extends keyof GameEvent>(key: Key, value: Settable<(...about: any[]) => any>[Key] | undefined): this
    set(pairs: unknown[]): this
  }
  /** A choice whose `ai` function has a known type. */
  interface Choice<Ai> extends GameEvent {
    set<Key extends keyof GameEvent>(key: Key, value: Settable<Ai>[Key] | undefined): this
    set(pairs: unknown[]): this
  }
}
export {}
