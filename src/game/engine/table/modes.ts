/** What a mode may say or supply, and packs ask for in whichever mode they are played. */
declare global {
  interface Game {
    /** The mode brings a pile of its own: packs add no cards to it. */
    fixedPile?: boolean
  }
  /** How a brawl bends the mode that hosts it. */
  interface BrawlHooks {
    submode?: string
    playerNumber?: number
    cardPile?(rows: PileRow[]): PileRow[]
    /** Not shuffled: the first row is the top card. */
    orderedPile?: boolean
    noGameDraw?: boolean
    gameStart?(): void
    /** No roles are dealt: each seat keeps and shows the one that it has. */
    identityShown?: boolean
    /** The choice of characters has no table of roles and seats; no other offer may be asked for; its caption. */
    noAddSetting?: boolean
    chooseCharacterFixed?: boolean
    chooseCharacterStr?: string
    doubleCharacter?: boolean
    chooseCharacterBefore?(): void
    /** Narrows the lists in place, and answers the first. */
    chooseCharacterFilter?(all: string[], lords?: string[], others?: string[]): string[] | void
    /** The person's offer. Each host has its own arguments and answers. */
    chooseCharacter?(...lists: any[]): any
    /** Gives a computer seat its characters; false leaves that to the host. */
    chooseCharacterAi?(player: Player, candidates: string[], lords?: string[], back?: string[]): boolean | void
    checkResult?(): void
  }
  interface Status {
    brawl?: BrawlHooks
    /** No skill may hand a seat's turn to another controller. */
    noswap?: boolean
  }
  interface GameEvent {
    /** This use costs no action points. */
    noActCount?: boolean
  }
  interface Player {
    /** Shows the seat's role to everybody, where roles are hidden. */
    showIdentity?(): void
  }
}
export {}
