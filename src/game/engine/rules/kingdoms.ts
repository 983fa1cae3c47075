/** What kingdom war supplies for the cards and skills of other packs: the sizes of kingdoms, and formations of seats. */
declare global {
  interface Player {
    /** Returns whether this seat is in the largest kingdom. */
    isMajor?(): boolean
    /** Returns whether this seat is in the smallest kingdom. False if there is no largest one. */
    isMinor?(): boolean
    /** Returns whether there is a largest kingdom, and this seat is not in it. */
    isNotMajor?(): boolean
    /** Returns whether these seats are in this seat's formation of neighbours from one kingdom. Without seats: whether it has one. */
    inline?(...seats: Player[]): boolean
    /** Returns whether this seat besieges that seat, or any seat if none is given. */
    siege?(seat?: Player): boolean
    /** Returns whether that seat besieges this seat, or any seat does if none is given. */
    sieged?(seat?: Player): boolean
    /** Returns whether this seat counts that seat to its own kingdom. With `shown`, only by what everybody sees. */
    sameIdentityAs?(seat: Player, shown?: boolean): boolean
    differentIdentityFrom?(seat: Player, shown?: boolean): boolean
    /** Returns false if a soldier has replaced the character. */
    hasMainCharacter?(): boolean
    hasViceCharacter?(): boolean
    /** Replaces the main (0) or second (1) character with a soldier. */
    removeCharacter?(place: number): void
  }
  interface Status {
    /** Characters that no seat has. */
    characterlist?: string[]
    /** The kingdoms whose ruler has died. Their seats become careerists when they are revealed. */
    yeidentity?: string[]
  }
}
export {}
