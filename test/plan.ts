/**
 * How `npm run games` plays a mode or a pack. Each plan is the default export of a file such as
 * `test/integration/mode/identity/simulation.ts`. The file is loaded before the game, so only its functions may use `lib` or `game`.
 */
import type { Setup } from './setup.ts'

export interface Variant extends Setup {
  /** Runs before each game, for example to choose a boss by the seed or to store a line-up. */
  prepare?(seed: number): void
  /** Runs before each replay. */
  prepareReplay?(): void
  /** Presses controls that auto-play does not press. Called while the game waits. Returns true if it pressed something. */
  answer?(): boolean | void
  /** Exemptions from the checks in `invariants.ts`. The exemptions of a pack apply to all games, because its cards may appear in any game. */
  allows?: CheckExemptions
}

export interface Plan extends Variant {
  /** Variants of the mode, which extend this plan. Consecutive seeds play different variants. */
  variants?: Record<string, Variant>
  /** The number of characters that the mode needs, by default 40. If a pack has fewer, characters of other packs are added. */
  characters?: number
  /** Opens a new page for every game. This is slow, but necessary for modes whose state cannot be restored. */
  fresh?: boolean
  /** Returns the final state, which must be the same in the game and its replay. False for a mode without replays. */
  table?: false | (() => unknown)
}

export interface CheckExemptions {
  /** Returns true if a card is allowed to disappear. `happened` contains the names of the last turn's events. */
  lost?(card: Card, happened: Set<string>): unknown
  /** Returns true if a living seat is allowed to have no hit points, or too many. */
  hp?(seat: Player): unknown
  /** Called before each turn. Returns true to stop a game that might never end. */
  endless?(turns: number): unknown
}
