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
    /** Takes away the main (0) or second (1) character: a soldier takes its place. */
    removeCharacter?(place: number): void
  }
  interface Status {
    /** Characters that nobody plays. */
    characterlist?: string[]
  }
}
export {}
