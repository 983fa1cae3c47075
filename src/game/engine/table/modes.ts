/** What a mode may say or supply, and packs ask for in whichever mode they are played. */
declare global {
  interface Game {
    /** The mode brings a pile of its own: packs add no cards to it. */
    fixedPile?: boolean
  }
  interface Status {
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
