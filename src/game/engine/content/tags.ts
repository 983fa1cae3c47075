declare global {
  /** The tags in the fifth field of a character's entry. */
  type CharacterTag =
    /** A character that is offered to the lord, because it has a lord's skill. */
    | 'zhu'
    /** The kingdom of a god in kingdom war. It must be the first tag. */
    | 'wei'
    | 'shu'
    | 'wu'
    | 'qun'
    /** A character that the AI does not choose. */
    | 'forbidai'
    /** A character that is neither offered nor listed. Only modes and skills bring it into play. */
    | 'unseen'
    /** A character with a small frame. Skills cannot give this character to a player. */
    | 'minskin'
    /** A version of a character that does not share the death sound of the original. */
    | 'die_audio'
    /** A character that was created during a game. */
    | 'temp'

    // Bosses, which the AI does not use in ordinary games.
    /** A boss that players can challenge. */
    | 'boss'
    /** A boss that joins a fight later, or replaces another boss. */
    | 'hiddenboss'
    /** A boss that players can choose as their character in other modes. */
    | 'bossallowed'
    /** A boss on the grid board. */
    | 'chessboss'
    /** A spirit in the battle 剑阁. */
    | 'jiangeboss'
    /** A machine in the battle 剑阁. */
    | 'jiangemech'

    // Tags of the stone duel.
    /** A minion that a card summons. */
    | 'stone'
    /** A minion that is in no deck, and is not summoned at random. */
    | 'stonehidden'
    /** A character that is not a minion, although it is in the pack of the minions. */
    | 'stonespecial'
    /** A minion that leaders can summon when their rage is full. */
    | 'stonelegend'
    /** Like `stonelegend`, but only for leaders of this career. */
    | `stonelegend_${string}`

    // Tags with a value after the colon.
    /** The character to which the seat switches when it is turned over. */
    | `dualside:${string}`
    /** The character's biography. */
    | `des:${string}`
    /** The location of the character's picture: an extension's folder, the database, the folder of a mode, or another character. */
    | `${'ext' | 'db' | 'mode' | 'character'}:${string}`
}

export {}
