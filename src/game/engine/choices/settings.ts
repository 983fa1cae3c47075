/** Types for the arguments and fields of choices, so that callbacks need no type annotations. */

declare global {
  /** A number or `[min, max]`: how many items to select. `true`: the player cannot decline. */
  type HowMany = number | [number, number] | boolean

  type CardTest = (card: Card, player: Player) => unknown
  type TargetTest = (card: Card, player: Player, target: Player) => unknown
  type ButtonTest = (button: Button, player: Player) => unknown
  /** Rates an item for the AI. Unless the choice is forced, the AI only selects items with a value above 0. */
  type Worth<Item> = (item: Item, all: Item[]) => number | boolean | void
  /** Returns the answer of the AI. `event` is the event that asks. */
  type Decide<Answer> = (event: GameEvent, player: Player) => Answer
  /** The id or the index of an option. */
  type ControlAnswer = string | number | void

  /** An argument of a choice of cards. The first function filters the cards, the second one returns their value for the AI. */
  type CardChoiceArgument = HowMany | Word<Zones> | CardFilter | CardTest
  /** An argument of a choice of buttons. The first function returns their value for the AI, the second one filters the buttons. */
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
    /** Sets a field of the choice, also on an online guest's page. The names of a skill's own fields begin with `$`. */
    set<Key extends keyof GameEvent>(key: Key, value: Settable<(...args: any[]) => any>[Key] | undefined): this
    set(pairs: unknown[]): this
  }
  /** A choice whose `ai` function has a known type. */
  interface Choice<Ai> extends GameEvent {
    set<Key extends keyof GameEvent>(key: Key, value: Settable<Ai>[Key] | undefined): this
    set(pairs: unknown[]): this
  }
}
export {}
