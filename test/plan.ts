/**
 * How `npm run games` plays a mode or a pack. It is the default export of `bench.ts` in the folder of its tests, such as
 * `test/integration/mode/identity/simulation.ts`. The file is read before the game is there: the six objects are for its functions only.
 */
import type { Setup } from './setup.ts'

export interface Variant extends Setup {
  /** Runs before each game, in a page as fresh as a player's: the place to choose a boss by the seed, or to store a line-up. */
  prepare?(seed: number): void
  /** The same before each replay. */
  prepareReplay?(): void
  /** Runs again and again while the game stands and waits: the place to press what hosted play does not. True when it did something. */
  answer?(): boolean | void
  /** What a pack allows holds in every game, since others may meet its cards and characters. */
  allows?: Allowances
}

export interface Plan extends Variant {
  /** Sub-modes, each with what it adds to the plan. The seeds take turns among them. */
  variants?: Record<string, Variant>
  /** How many characters the mode needs to choose from, 40 unless said: a smaller pack is filled up. */
  characters?: number
  /** Every game gets a new page: slow, for a mode that keeps state where it cannot be taken back. */
  fresh?: boolean
  /** What a replay must end on, where that is not the seats as everybody sees them; false for a mode without replays. */
  table?: false | (() => unknown)
}

export interface Allowances {
  /** A card of the pile that may lie in no zone. `happened` holds the names of all events of the turn in which it left. */
  lost?(card: Card, happened: Set<string>): unknown
  /** A seat that may live with no hit points, or with more than its maximum. */
  hp?(seat: Player): unknown
  /** Asked before each turn: true gives up, without an error, a game that need not end. */
  endless?(turns: number): unknown
}
