/** Fields that only some modes set, but packs can read in any mode. */

declare global {
  interface Game {
    /** The mode has its own pile, to which packs add no cards. */
    fixedPile?: boolean
  }
  /** How a brawl changes the mode in which it runs. */
  interface BrawlHooks {
    submode?: string
    playerNumber?: number
    cardPile?(rows: PileRow[]): PileRow[]
    /** The draw pile keeps the order of `cardPile` and is not shuffled. */
    orderedPile?: boolean
    noGameDraw?: boolean
    gameStart?(): void
    /** The brawl assigns the roles itself, and all players can see them. */
    identityShown?: boolean
    /** Hides the role and seat settings while the player chooses a character. */
    noAddSetting?: boolean
    /** The player must choose from the offered characters, and cannot replace them with others. */
    chooseCharacterFixed?: boolean
    /** The caption of the dialog in which the player chooses a character. */
    chooseCharacterStr?: string
    doubleCharacter?: boolean
    chooseCharacterBefore?(): void
    /** Removes characters that must not be offered. Changes the arrays in place, and returns `all`. */
    chooseCharacterFilter?(all: string[], lords?: string[], others?: string[]): string[] | void
    /** Offers characters to the local player. The arguments and the return value depend on the mode. */
    chooseCharacter?(...lists: any[]): any
    /** Chooses the characters of an AI seat. If it returns false, the mode's own function chooses them. */
    chooseCharacterAi?(player: Player, candidates: string[], lords?: string[], back?: string[]): boolean | void
    checkResult?(): void
  }
  interface Status {
    brawl?: BrawlHooks
    /** Skills must not give another player control of a seat. */
    noswap?: boolean
  }
  interface GameEvent {
    /** The card or skill costs no action points. */
    noActCount?: boolean
  }
  interface Player {
    /** Shows this seat's role to everybody, in modes with hidden roles. */
    showIdentity?(): void
  }
}
export {}
