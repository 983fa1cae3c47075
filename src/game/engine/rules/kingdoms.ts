/** Methods that only kingdom war defines, for cards and skills of any pack: the sizes of kingdoms, and formations of seats. */

declare global {
  interface Player {
    /** Returns whether this seat is in the largest kingdom. */
    isMajor?(): boolean
    /** Returns whether this seat is in the smallest kingdom. False if there is no largest one. */
    isMinor?(): boolean
    /** Returns whether there is a largest kingdom, and this seat is not in it. */
    isNotMajor?(): boolean
    /**
     * Returns whether these seats are in one formation with this seat: neighbours from the same kingdom. Without seats, returns whether
     * this seat has a formation.
     */
    inline?(...seats: Player[]): boolean
    /** Returns whether this seat besieges the given seat. Default: whether it besieges any seat. */
    siege?(seat?: Player): boolean
    /** Returns whether the given seat besieges this seat. Default: whether any seat does. */
    sieged?(seat?: Player): boolean
    /** Returns whether both seats belong to the same kingdom. With `shown`, only considers what all players can see. */
    sameIdentityAs?(seat: Player, shown?: boolean): boolean
    differentIdentityFrom?(seat: Player, shown?: boolean): boolean
    /** Returns false if a soldier has replaced the main character. */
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
