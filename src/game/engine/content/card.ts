/** The fields of card definitions. All cards with the same id share one definition. */

declare global {
  interface CardKind {
    type?: 'basic' | 'trick' | 'delay' | 'equip' | (string & {})
    /** The slot of equipment: `equip1` weapon, `equip2` armour, `equip3` and `equip4` horses, `equip5` treasure. */
    subtype?: string

    // Fields for using the card.
    /** Whether a player can choose to use the card. Cards without this field can only be used when a skill offers them. */
    enable?: boolean | ((card: CardLike, player: Player, event?: GameEvent) => unknown)
    /** Maximum uses per play phase. */
    usable?: number | ((card: CardLike, player: Player) => number)
    /** `usable` also applies to players whose skills remove all limits. */
    forceUsable?: boolean
    /** Maximum distance to a target. `attack`: the user's weapon adds to it. */
    range?: { attack?: number; global?: number }
    /** The seats that can be selected. `true`: any seat. */
    filterTarget?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    /** How many targets to select. Default: 1 if there is a `filterTarget`, otherwise 0. */
    selectTarget?: Select
    /** Seats that skills can add as targets, even if the user cannot select them. */
    modTarget?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    /** The card can only be used if its user is a valid target. */
    toself?: boolean
    /** Can be used on a dying seat to save it. */
    savable?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    /** `content` runs without a target. */
    notarget?: boolean
    /** `content` runs once for all targets instead of once per target. */
    multitarget?: boolean
    /** With `multitarget`: draws a line to each target instead of one line through all of them. */
    multiline?: boolean
    /** Only the first selected seat is a target. The others are in `event.addedTargets`. */
    singleCard?: boolean
    /** `filterTarget` depends on the seats selected so far. */
    complexTarget?: boolean
    /** `selectTarget` depends on the seats selected so far. */
    complexSelect?: boolean
    /** Returns `false` if the card cannot be used, for example because there are too few targets. */
    multicheck?(card: CardLike, player: Player): unknown
    /** The labels on the selected seats, in the order of selection. */
    targetprompt?: string | string[]
    /** In battles of three against three, the user chooses in which direction the targets are affected. */
    reverseOrder?: boolean
    /** Can be recast: put into the discard pile to draw another card. */
    chongzhu?: boolean | ((event: GameEvent, player: Player) => unknown)
    /** Changes `targets` in place when the use begins. */
    changeTarget?(player: Player, targets: Player[]): void
    /** `false`: skills cannot add targets. */
    allowMultiple?: boolean
    /** Can be nullified although its type is not `trick`. */
    wuxieable?: boolean
    /** The id of another card. This card is always used as that card. */
    autoViewAs?: string
    /** Returns `true` if the AI should learn about the user's role after the use instead of before it. */
    postAi?(targets: Player[]): unknown

    // Fields for what the card does.
    /** Runs once per target, unless `multitarget` is set. A string is a name in `lib.element.content`. */
    content?: Content | string
    /** Runs once, before `content`. */
    contentBefore?: Content
    /** Runs once, after `content`. */
    contentAfter?: Content
    /** Delayed tricks: how good a judgement card is for the judged seat. Above 0 is good, below 0 is bad. */
    judge?(card: CardLike): number
    /** Delayed tricks: runs after the judgement. */
    effect?: Content
    /** Delayed tricks: runs instead of `effect` if the card was nullified. */
    cancel?: Content

    // Fields of equipment.
    /** Added to the distances from and to the owner. A weapon with a range of 3 has `attackFrom: -2`. */
    distance?: { attackFrom?: number; attackTo?: number; globalFrom?: number; globalTo?: number }
    /** Skills that the card gives to the seat that wears it. */
    skills?: string[]
    /** Runs after the card was equipped. Cards forged from several others have an array of contents. */
    onEquip?: Content | Steps[]
    /** Runs after a seat has lost the equipped card. */
    onLose?: Content | Steps[]
    /** Returns whether `onLose` runs when a seat loses the card. */
    filterLose?(card: CardLike, player: Player): unknown
    /** Also runs `onLose` whenever the card's skills are removed from its owner, for example on death. */
    clearLose?: boolean
    /** `false`: no pause before `onLose`. */
    loseDelay?: boolean
    /** `false`: no pause after `onEquip`. */
    equipDelay?: boolean

    // Fields for suits and natures.
    /** The natures that a card can have, such as `fire`. */
    nature?: string[]
    /** The suit or colour of new cards of this kind that skills create. Default: random. */
    cardcolor?: string
    /** The nature of new cards of this kind that skills create. */
    cardnature?: string

    // Fields for availability.
    /** The modes in which the card exists. Default: all. */
    mode?: string[]
    /** The modes in which the card does not exist. */
    forbid?: string[]
    /** Skills that all seats have as soon as a card of this kind exists. */
    global?: string | string[]
    /** For cards that only a skill creates: the id of the character with this skill, or `true`. */
    derivation?: string | boolean
    /** A card with `derivation` is only listed if this card pack is enabled. */
    derivationpack?: string
    /** `false`: skills such as 探索 never create this card. */
    gainnable?: boolean
    /** Not shown in lists of cards. */
    hidden?: boolean
    /** Removed from the game when the discard pile is shuffled. */
    vanish?: boolean
    /** Removed from the game when a seat loses the card. If this is the id of a skill, owners of the skill can bring the card back. */
    destroy?: boolean | string
    /** A special card that skills cannot copy, combine or forge. */
    unique?: boolean
    /** Equipment that skills cannot combine or change. */
    nomod?: boolean
    /** Equipment that cannot be forged. */
    nopower?: boolean

    // Fields for display and sound.
    /** The picture is drawn inside the usual frame. */
    fullskin?: boolean
    /** The picture fills the whole card. */
    fullimage?: boolean
    /** The picture has a frame of this metal: `gold`, `silver` or `bronze`. */
    fullborder?: string
    /** The path of the picture. `character:<id>`: the portrait of a character. */
    image?: string
    /** The text that the card shows instead of its suit and number. */
    modinfo?: string
    /** The id of another card whose picture is shown. */
    cardimage?: string
    audio?: boolean | string
    /** `false`: the history bar does not show uses of the card. */
    logv?: boolean
    /** Replaces the type in the card's info panel. */
    addinfomenu?: string

    /** How the AI values the card. */
    ai?: CardAi
    /** Fields that only the card itself uses. */
    [privateValue: `$${string}`]: any
  }

  /** A card in the pile. The names `huosha` and `leisha` stand for `sha` with a nature. */
  type PileRow = [suit: string, number: number, name: string, nature?: string | null, tags?: string[]]

  /** Values for the AI. The first four can also be in `basic`. */
  interface ItemAi {
    /** The AI uses the item with the highest order first. */
    order?: number | ((item: any, player: Player) => number)
    /**
     * How useful the card is in the hand: the AI discards the least useful ones. An array has values for the first copy, the second, and so
     * on.
     */
    useful?: number | number[] | ((card: CardLike, index: number) => number)
    /** How much the AI wants to gain or keep the card. */
    value?: number | number[] | ((card: CardLike, player: Player, index: number, method?: string) => number)
    /** What the equipment is worth to the seat that wears it. */
    equipValue?: number | ((card: CardLike, player: Player) => number)
    basic?: Pick<ItemAi, 'order' | 'useful' | 'value' | 'equipValue'>
    /** How good a use is for the user and for the target. */
    result?: ItemResult | ((item: any) => ItemResult)
    /** What the item does, such as `damage` or `recover`: see `get.tag()`. */
    tag?: Record<string, number | string | ((item: any, extra: any) => number | boolean | void)>
  }
  interface ItemResult {
    /** How good a use is for the target: above 0 is good, below 0 is bad. */
    target?: number | ((player: Player, target: Player, card: CardLike) => number | void)
    /** How good a use is for the user: above 0 is good, below 0 is bad. */
    player?: number | ((player: Player, target: Player, card: CardLike) => number | void)
    [key: string]: any
  }
  interface CardAi extends ItemAi {
    /** How much a use reveals about the user's role, from 0 to 1. */
    expose?: number
    /** Returns how much `viewer` wants to nullify the card. If the result is undefined, the standard rules decide. */
    wuxie?(target: Player, card: CardLike, player: Player, viewer: Player, state: number): number | void
    [key: string]: any
  }
}
export {}
