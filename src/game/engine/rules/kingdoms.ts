/** What kingdom war supplies beside its rules: sizes of kingdoms, and who sits beside whom. Cards and skills of other packs ask for it. */
declare global {
  interface Player {
    /** Of the largest kingdom; of the smallest while there is a largest; not of the largest while there is one. */
    isMajor?(): boolean
    isMinor?(): boolean
    isNotMajor?(): boolean
    /** Whether these seats belong to the seat's formation: neighbours of one kingdom. Without seats, whether it has one. */
    inline?(...seats: Player[]): boolean
    /** Whether it besieges that seat from one side; or whether that seat besieges it. Without one: any. */
    siege?(seat?: Player): boolean
    sieged?(seat?: Player): boolean
    /** Whether it counts that seat to its own kingdom; with `shown`, only by what everybody sees. */
    sameIdentityAs?(seat: Player, shown?: boolean): boolean
    differentIdentityFrom?(seat: Player, shown?: boolean): boolean
    /** Whether that character is a real one, and no soldier. */
    hasMainCharacter?(): boolean
    hasViceCharacter?(): boolean
    /** Takes away the main (0) or second (1) character: a soldier takes its place. */
    removeCharacter?(place: number): void
  }
  interface Status {
    /** Characters that nobody plays. */
    characterlist?: string[]
    /** The kingdoms whose ruler has died: their seats reveal as careerists. */
    yeidentity?: string[]
  }
}
export {}
