declare global {
  /** What the fifth field of a character's entry may hold. */
  type CharacterTag =
    /** May be the lord, who has a skill for that. */
    | 'zhu'
    /** The kingdom that a god fights for in kingdom war. It stands first. */
    | 'wei'
    | 'shu'
    | 'wu'
    | 'qun'
    /** Left to persons: no computer seat gets it. */
    | 'forbidai'
    /** Offered to nobody, nor shown in lists: a mode or a skill brings it. */
    | 'unseen'
    /** Has the small frame, and no skill hands it out. */
    | 'minskin'
    /** Its own voice at its death is there; others borrow that of the character whose version they are. */
    | 'die_audio'
    /** Came about in a running game. */
    | 'temp'

    // Bosses: no computer seat gets one in ordinary games.
    /** May be challenged. */
    | 'boss'
    /** Comes into a fight later, or instead of another boss. */
    | 'hiddenboss'
    /** May be picked freely, and be lent to other modes. */
    | 'bossallowed'
    /** One of the board. */
    | 'chessboss'
    /** A spirit or a machine of 剑阁. */
    | 'jiangeboss'
    | 'jiangemech'

    // The stone mode.
    /** A minion, which a card summons. */
    | 'stone'
    /** Neither in decks nor summoned by chance. */
    | 'stonehidden'
    /** No minion, though it stands among them. */
    | 'stonespecial'
    /** Full rage may call it: that of every leader, or of one career. */
    | 'stonelegend'
    | `stonelegend_${string}`

    // What follows the colon is the tag's value.
    /** The character on its other side. */
    | `dualside:${string}`
    /** The biography. */
    | `des:${string}`
    /** Where its picture is: in an extension's folder, in the database, among those of a mode, or that of another character. */
    | `${'ext' | 'db' | 'mode' | 'character'}:${string}`
}

export {}
