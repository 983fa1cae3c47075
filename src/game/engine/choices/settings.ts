/** What a choice may be told, as an argument or with `set`. Its callbacks take their parameters' types from here. */
declare global {
  /** A number or [fewest, most], and `true` when the seat must choose. */
  type HowMany = number | [number, number] | boolean

  type CardTest = (card: Card, player: Player) => unknown
  type TargetTest = (card: Card, player: Player, target: Player) => unknown
  type ButtonTest = (button: Button, player: Player) => unknown
  /** How the computer values an item: it takes the best ones, and unless it must, only those above 0. */
  type Worth<Item> = (item: Item, all: Item[]) => number | boolean | void
  /** The computer's whole answer. `event` is the one that asked. */
  type Decide<Answer> = (event: GameEvent, player: Player) => Answer
  /** A control, or its place. */
  type ControlAnswer = string | number | void

  /** Of two functions the first tests the cards and the second values them; after a record, the first values them. */
  type AboutCards = HowMany | Word<Zones> | CardFilter | CardTest
  /** Of two functions the first values the buttons and the second tests them. A list is what a dialog is built of. */
  type AboutButtons = HowMany | Dialog | unknown[] | 'hidden' | ButtonTest

  /** The fields that hold a choice's functions. */
  interface ChoiceRules<Ai> {
    ai: Ai
    /** Of a choice of cards and seats: how it values the cards, and how the seats. */
    ai1: Worth<Card>
    ai2: Worth<Player>
    filterCard: boolean | CardFilter | ((card: Card, player: Player, event: GameEvent) => unknown)
    filterTarget: boolean | Player | TargetTest
    filterButton: ButtonTest
  }
  type Settable<Ai> = { [Key in keyof GameEvent]: Key extends keyof ChoiceRules<Ai> ? ChoiceRules<Ai>[Key] : GameEvent[Key] }
  /** A whole choice as one record. */
  type ChoiceSettings = Partial<Settable<Worth<any>>>

  interface GameEvent {
    /** Sets a field that an online guest's copy of a choice gets too. A skill's own fields begin with `$`. */
    set<Key extends keyof GameEvent>(key: Key, value: Settable<(...about: any[]) => any>[Key] | undefined): this
    set(pairs: unknown[]): this
  }
  /** A choice that knows what its `ai` is asked. */
  interface Choice<Ai> extends GameEvent {
    set<Key extends keyof GameEvent>(key: Key, value: Settable<Ai>[Key] | undefined): this
    set(pairs: unknown[]): this
  }
}
export {}
