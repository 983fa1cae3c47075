declare global {
  /** The tags in the fifth field of a character's entry. */
  type CharacterTag =
    /** Is offered to the lord, because it has a lord's skill. */
    | 'zhu'
    /** The kingdom of a god in kingdom war. It must be the first tag. */
    | 'wei'
    | 'shu'
    | 'wu'
    | 'qun'
    /** Not used by the AI. */
    | 'forbidai'
    /** Not offered, and not shown in lists. Only modes and skills bring it into play. */
    | 'unseen'
    /** Has a small frame, and cannot be granted by skills. */
    | 'minskin'
    /** Has its own recording for its death. Without this tag, versions of a character use that of the original. */
    | 'die_audio'
    /** Created during a game. */
    | 'temp'

    // Bosses, which the AI does not use in ordinary games.
    /** Can be challenged. */
    | 'boss'
    /** Joins a fight later, or replaces another boss. */
    | 'hiddenboss'
    /** Can be chosen freely, and used in other modes. */
    | 'bossallowed'
    /** A boss on the grid board. */
    | 'chessboss'
    /** A spirit or a machine in the battle 剑阁. */
    | 'jiangeboss'
    | 'jiangemech'

    // The stone mode.
    /** A minion that a card summons. */
    | 'stone'
    /** Not in decks, and not summoned at random. */
    | 'stonehidden'
    /** Not a minion, although it is in the same pack. */
    | 'stonespecial'
    /** A minion that can appear when a leader's rage is full. With a career in the tag, only for leaders of this career. */
    | 'stonelegend'
    | `stonelegend_${string}`

    // Tags with a value after the colon.
    /** The character on the other side of the card. */
    | `dualside:${string}`
    /** The biography. */
    | `des:${string}`
    /** The location of the picture: an extension's folder, the database, the folder of a mode, or another character. */
    | `${'ext' | 'db' | 'mode' | 'character'}:${string}`
}

export {}
