/** What a skill definition may hold. A skill whose id begins with `_` is everybody's. */
declare global {
  interface Skill {
    // When a triggered skill reacts, and whether its owner is asked.
    trigger?: Partial<Record<Role, string | string[]>>
    filter?(event: GameEvent, player: Player, name: string): unknown
    /** The seats that `askTarget` offers in this skill. It does not fire when there is none. */
    among?(event: any, player: Player): Player[]
    /** The computer's answer; also that of a `frequent` skill that says "check". */
    check?(event: any, player: Player): unknown
    /** Fires without asking, and before optional skills of its priority. */
    forced?: boolean
    /** Asks by itself, or not at all: no question, no log line. */
    direct?: boolean
    /** Fires without asking until the player wants to be asked. */
    frequent?: boolean | 'check' | ((event: GameEvent, player: Player) => unknown)
    /** Bookkeeping that nobody sees. */
    silent?: boolean
    priority?: number
    popup?: boolean | string
    prompt?: string | ((event: any, player: Player) => string)
    prompt2?: string | false | ((event: any, player: Player) => string)
    logTarget?: string | ((event: GameEvent, player: Player) => any)
    logLine?: boolean
    autodelay?: boolean | number
    oncancel?(event: GameEvent, player: Player): void

    // Active use, and cards played as others.
    enable?: string | string[] | ((event: GameEvent) => unknown)
    /** Uses in a turn. */
    usable?: number
    /** Rounds until it may be used again. */
    round?: number
    filterCard?: boolean | CardFilter | ((card: CardLike, player: Player) => unknown)
    selectCard?: Select
    position?: string
    filterTarget?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    selectTarget?: Select
    filterButton?(button: Button, player: Player): unknown
    selectButton?: Select
    viewAs?: string | ViewAs
    viewAsFilter?(player: Player): unknown
    /** First a button, then the skill that `backup` makes of it. */
    chooseButton?: ChooseButton
    /** How the computer values the cards, or the targets, in place of what the choice itself says. */
    ai1?(item: any): number
    ai2?(target: Player): number
    complexSelect?: boolean
    complexCard?: boolean
    complexTarget?: boolean
    multitarget?: boolean
    multiline?: boolean
    targetprompt?: string | string[]
    onuse?(result: Result, player: Player): void
    /** Called with the answer, and again with the response event that it becomes. */
    onrespond?(answer: any, player: Player): void
    /** The name of the card that it makes pops up too. */
    popname?: boolean
    onChooseToUse?(event: GameEvent): void
    changeTarget?(player: Player, targets: Player[]): void
    discard?: boolean
    lose?: boolean
    losetrigger?: boolean
    prepare?: string | ((cards: Card[], player: Player, targets: Player[]) => void)
    line?: boolean | string
    delay?: boolean | number
    log?: boolean | string
    logv?: boolean
    sourceSkill?: string
    preservecancel?: boolean
    noButton?: boolean

    // What happens.
    contentBefore?: Content
    content?: Content
    contentAfter?: Content
    /** Brings what the skill keeps up to date, for the skills that work with it. */
    process?(subject: any, ...more: any[]): any
    /** Rule checks that the skill bends, by hook name; the running value comes last. */
    mod?: Partial<Mods>
    hookTrigger?: {
      block?(event: GameEvent, player: Player, name: string, skill: string): unknown
      log?(player: Player, skill: string, targets: any): unknown
      after?(event: GameEvent, player: Player, name: string): unknown
    }

    // Coming and going.
    init?(player: Player, skill: string): void
    init2?(player: Player, skill: string): void
    /** What it leaves behind: true drops its stored value, a list those of other keys, "lose" and "discard" put stored cards into the discard pile. */
    onremove?: boolean | string | string[] | ((player: Player, skill: string) => void)
    ondisable?: boolean | { onremove?(player: Player, skill: string): void }
    group?: string | string[]
    global?: string | string[]
    globalSilent?: boolean
    subSkill?: Record<string, Skill & { name?: string; description?: string }>
    inherit?: string
    derivation?: string | string[]
    /** Not handed out by skills that give skills. */
    unique?: boolean
    /** Not even by the boss who takes them all. */
    forceunique?: boolean
    /** Not lent by skills that lend skills for a while. */
    notemp?: boolean
    /** May be learnt and lent although it is unique. */
    gainable?: boolean
    /** Not handed to followers. */
    nosub?: boolean
    /** Moves seats: modes in which their places are fixed empty it. */
    changeSeat?: boolean
    zhuSkill?: boolean
    /** Once a game. */
    limited?: boolean
    fixed?: boolean
    keepSkill?: boolean
    temp?: boolean
    sub?: boolean
    vanish?: boolean
    /** Has an older and a revised version. */
    alter?: boolean
    mode?: string[]
    forbid?: string[]
    available?(mode: string): boolean | void

    // What is seen and heard.
    audio?: number | boolean | string | [string, number]
    audioname?: string[]
    forceaudio?: boolean
    mark?: boolean | string
    marktext?: string
    intro?: SkillIntro
    roundtext?: string
    addintro?(storage: any, player: Player): string
    /** Its rules text for a seat with which the skill has changed during the game; otherwise nothing. */
    changedInfo?(player: Player): string | undefined
    nopop?: boolean
    skillAnimation?: boolean | string
    textAnimation?: boolean
    animationStr?: string
    animationColor?: string

    ai?: SkillAi
    /** A skill's private values. */
    [privateValue: `$${string}`]: any
  }

  interface ViewAs {
    name: string
    nature?: Nature
    suit?: string
    number?: number
    [field: string]: any
  }
  interface ChooseButton {
    /** A dialog, or what one is built of: the computer needs none to choose from cards. */
    dialog?(event: GameEvent, player: Player): Dialog | unknown[]
    chooseControl?(event: GameEvent, player: Player): string[]
    filter?(button: Button, player: Player): unknown
    select?: Select
    check?(button: any, buttons?: any): number
    backup(links: any[], player: Player): Skill
    prompt?(links: any[], player: Player): string
  }
  interface SkillIntro {
    content?: any
    name?: string | ((storage: any, player: Player) => string)
    markcount?: string | ((storage: any, player: Player) => unknown)
    mark?(dialog: Dialog, storage: any, player: Player): any
    nocount?: boolean
    onunmark?: string | boolean | ((storage: any, player: Player) => void)
    fixed?: boolean
    [key: string]: any
  }
  /** What guides the computer: tags that skills and valuations ask for, and numbers. */
  interface SkillAi extends ItemAi {
    effect?: SkillEffect | { target?: SkillEffect; player?: SkillEffect }
    threaten?:
      | number
      | ((player: Player, target: Player) => number | void)
      | { target?: number | ((player: Player, target: Player) => number | void) }
    skillTagFilter?(player: Player, tag: string, arg: any): unknown
    expose?: number
    combo?: string
    [tag: string]: any
  }
  type SkillEffect = (card: any, player: Player, target: Player, current: number) => unknown

  /** How many: a number, [fewest, most], or a function that gives either. -1 stands for all. */
  type Select = number | [number, number] | ((...about: any[]) => number | [number, number])
  /** When a temporary skill ends: at a trigger name, at one of several, or by a test. */
  type Expiry = string | string[] | Partial<Record<Role, string | string[]>> | ((event: GameEvent, player: Player, name: string) => unknown)
}
export {}
