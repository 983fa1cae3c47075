/** What a card definition may hold: everything there is to know about one kind of card. */
declare global {
  interface CardKind {
    type?: 'basic' | 'trick' | 'delay' | 'equip' | (string & {})
    /** The slot of equipment: `equip1` weapon, `equip2` armour, `equip3` and `equip4` horses, `equip5` treasure. */
    subtype?: string

    // Use.
    enable?: boolean | ((card: CardLike, player: Player, event?: GameEvent) => unknown)
    /** Uses in a play phase. */
    usable?: number | ((card: CardLike, player: Player) => number)
    /** Its limit holds against skills that lift all limits. */
    forceUsable?: boolean
    range?: { attack?: number; global?: number } | ((card: CardLike, player: Player, target: Player) => unknown)
    filterTarget?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    selectTarget?: Select
    /** Whom it may also take when a skill adds or moves targets. */
    modTarget?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    toself?: boolean
    /** May save a dying seat. */
    savable?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    notarget?: boolean
    multitarget?: boolean
    multiline?: boolean
    /** The second chosen seat is no target but goes with the first. */
    singleCard?: boolean
    complexTarget?: boolean
    complexSelect?: boolean
    multicheck?(card: CardLike, player: Player): unknown
    targetprompt?: string | string[]
    reverseOrder?: boolean
    chongzhu?: boolean | ((event: GameEvent, player: Player) => unknown)
    changeTarget?(player: Player, targets: Player[]): void
    allowMultiple?: boolean
    wuxieable?: boolean
    autoViewAs?: string
    postAi?(targets: Player[]): unknown

    // What happens: once a target, and once before and after.
    content?: Content | string
    contentBefore?: Content
    contentAfter?: Content
    /** Delayed tricks: above 0 is good for the judged seat; then `effect`, or `cancel` when it was nullified. */
    judge?(card: CardLike): number
    effect?: Content
    cancel?: Content

    // Equipment.
    distance?: { attackFrom?: number; attackTo?: number; globalFrom?: number; globalTo?: number }
    skills?: string[]
    /** A forged card has those of all its parts. */
    onEquip?: Content | Steps[]
    onLose?: Content | Steps[]
    filterLose?(card: CardLike, player: Player): unknown
    clearLose?: boolean
    loseDelay?: boolean
    equipDelay?: boolean | string

    // The deck and the face.
    nature?: string[]
    cardcolor?: string
    cardnature?: string
    mode?: string[]
    forbid?: string[]
    global?: string | string[]
    derivation?: string | boolean
    derivationpack?: string
    /** False keeps it from effects that hand out derived cards by chance. */
    gainnable?: boolean
    hidden?: boolean
    vanish?: boolean
    destroy?: boolean | string | ((card: Card, zone: string, player: Player) => unknown)
    unique?: boolean
    nomod?: boolean
    nopower?: boolean
    fullskin?: boolean
    fullimage?: boolean
    fullborder?: string
    image?: string
    modinfo?: string
    cardimage?: string
    audio?: boolean | string
    /** False keeps its use out of the history bar. */
    logv?: boolean
    addinfomenu?: string
    onuse?(result: Result, player: Player): void

    ai?: CardAi
    /** A card's private values. */
    [privateValue: `$${string}`]: any
  }

  /** A row of the pile: `huosha` and `leisha` stand for `sha` with a nature. */
  type PileRow = [suit: string, number: number, name: string, nature?: string | null, tags?: string[]]

  /** Numbers that guide the computer; each may stand directly or under `basic`. */
  interface ItemAi {
    order?: number | ((item: any, player: Player) => number)
    useful?: number | number[] | ((card: CardLike, index: number) => number)
    value?: number | number[] | ((card: CardLike, player: Player, index: number, method?: string) => number)
    equipValue?: number | ((card: CardLike, player: Player) => number)
    basic?: Pick<ItemAi, 'order' | 'useful' | 'value' | 'equipValue'>
    result?: ItemResult | ((item: any) => ItemResult)
    tag?: Record<string, number | string | ((item: any, extra: any) => number | boolean | void)>
  }
  interface ItemResult {
    target?: number | ((player: Player, target: Player, card: CardLike) => number | void)
    player?: number | ((player: Player, target: Player, card: CardLike) => number | void)
    [key: string]: any
  }
  interface CardAi extends ItemAi {
    expose?: number
    /** May decide whether a seat nullifies. */
    wuxie?(target: Player, card: CardLike, player: Player, viewer: Player, state: number): number | void
    [key: string]: any
  }
}
export {}
