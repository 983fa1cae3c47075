/** Methods for kingdoms and formations. Only kingdom war defines them. */

declare global {
  interface Player {
    /** Returns whether this seat is in the largest kingdom. */
    isMajor?(): boolean
    /** Returns whether this seat is in the smallest kingdom. False if no kingdom is the largest. */
    isMinor?(): boolean
    /** Returns whether another kingdom is the largest. */
    isNotMajor?(): boolean
    /** Returns whether this seat is in a line of neighbours from one kingdom. If seats are given, they must be in the same line. */
    inline?(...seats: Player[]): boolean
    /** Returns whether this seat besieges `seat` (default: any seat). */
    siege?(seat?: Player): boolean
    /** Returns whether `seat` (default: any seat) besieges this seat. */
    sieged?(seat?: Player): boolean
    /** Returns whether both seats belong to the same kingdom. With `shown`, only considers what all players can see. */
    sameIdentityAs?(seat: Player, shown?: boolean): boolean
    /** Returns whether the seats belong to different kingdoms. With `self`, uses this seat's kingdom even if it is hidden. */
    differentIdentityFrom?(seat: Player, self?: boolean): boolean
    /** Returns whether this seat still has its main character, and not a soldier in its place. */
    hasMainCharacter?(): boolean
    hasViceCharacter?(): boolean
    /** Replaces the main (0) or second (1) character with a soldier. */
    removeCharacter?(place: number): void
  }
  interface Status {
    /** The ids of the characters that are still free, because no seat has them. */
    characterlist?: string[]
    /** The kingdoms whose ruler has died. Concealed seats of these kingdoms will become careerists. */
    yeidentity?: string[]
  }
}
export {}
