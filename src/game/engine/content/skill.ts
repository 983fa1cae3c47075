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
    /** Higher ones fire first. */
    priority?: number
    /** False: it fires without an announcement. A text pops up in place of its name. */
    popup?: boolean | string
    /** The question to its owner, and the text below; without them its name and its rules. For a skill that is used: what to choose. */
    prompt?: string | ((event: any, player: Player) => string)
    prompt2?: string | false | ((event: any, player: Player) => string)
    /** The seats that the question and the log name: a field of the event, or a function. */
    logTarget?: string | ((event: GameEvent, player: Player) => any)
    /** False: only the question names them. */
    logLine?: boolean
    /** A pause before it happens, in units when it is a number; none when a person has just agreed to it. */
    autodelay?: boolean | number
    /** Its owner has said no. */
    oncancel?(event: GameEvent, player: Player): void

    // Active use, and cards played as others.
    /** In which choices it is offered: "phaseUse" is the play phase, "chooseToUse" also a rescue or a reaction, "chooseToRespond" an answer. */
    enable?: string | string[] | ((event: GameEvent) => unknown)
    /** Uses in a turn. */
    usable?: number
    /** Rounds until it may be used again. */
    round?: number
    filterCard?: boolean | CardFilter | ((card: CardLike, player: Player) => unknown)
    selectCard?: Select
    /** The zones of `filterCard`: "h" (the default), "e", "j", or several. */
    position?: string
    filterTarget?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    selectTarget?: Select
    filterButton?(button: Button, player: Player): unknown
    selectButton?: Select
    viewAs?: string | ViewAs
    /** Strictly false: it is not offered. Asked before any card is chosen. */
    viewAsFilter?(player: Player): unknown
    /** First a button, then the skill that `backup` makes of it. */
    chooseButton?: ChooseButton
    /** How the computer values the cards, or the targets, in place of what the choice itself says. */
    ai1?(item: any): number
    ai2?(target: Player): number
    /** How many, which cards or which targets fit depends on what is selected so far. */
    complexSelect?: boolean
    complexCard?: boolean
    complexTarget?: boolean
    /** `content` runs once for all targets, not for each. `multiline`: each has a line of its own. */
    multitarget?: boolean
    multiline?: boolean
    /** What stands on the chosen seats, by their order. */
    targetprompt?: string | string[]
    /** Chosen, and not paid for yet: it may change the answer. */
    onuse?(result: Result, player: Player): void
    /** Called with the answer, and again with the response event that it becomes. */
    onrespond?(answer: any, player: Player): void
    /** The name of the card that it makes pops up too. */
    popname?: boolean
    onChooseToUse?(event: GameEvent): void
    /** Changes the list of targets when the use begins. */
    changeTarget?(player: Player, targets: Player[]): void
    /** False: the chosen cards are set aside for `content` to give or to place, not discarded. */
    discard?: boolean
    /** False: they stay where they are. */
    lose?: boolean
    /** False: no skill hears that they were set aside. */
    losetrigger?: boolean
    /** How they are shown: "give" to the first target, or "throw"; "give2" and "throw2" face down. */
    prepare?: string | ((cards: Card[], player: Player, targets: Player[]) => void)
    /** The colour of the line to the targets; false draws none. */
    line?: boolean | string
    /** False or 0: no pause before `content`, and with 0 none after it. Another number is a pause of so many units. */
    delay?: boolean | number
    /** False: where it makes a card, the skill itself is not announced. "notarget": the log names no targets. */
    log?: boolean | string
    /** False: no entry in the history bar. */
    logv?: boolean
    /** Set by the engine on what `chooseButton` makes: the skill that it came from. */
    sourceSkill?: string
    /** While it is taken up, cancelling stays possible although it confirms itself. */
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
    /** Once, when a seat gets it, also face down. `init2`: when it becomes one of its open skills. */
    init?(player: Player, skill: string): void
    init2?(player: Player, skill: string): void
    /** What it leaves behind: true drops its stored value, a list those of other keys, "lose" and "discard" put stored cards into the discard pile. */
    onremove?: boolean | string | string[] | ((player: Player, skill: string) => void)
    /** `onremove` also runs when it is only switched off. */
    ondisable?: boolean | { onremove?(player: Player, skill: string): void }
    /** Companions that the seat has with it. */
    group?: string | string[]
    /** What everybody has because of it. `globalSilent`: also while it is face down. */
    global?: string | string[]
    globalSilent?: boolean
    /** Skills by the second part of their ids, `<id>_<key>`. They must be named in `group` to come along. */
    subSkill?: Record<string, Skill & { name?: string; description?: string }>
    /** The skill from which it has what it does not say itself. */
    inherit?: string
    /** Skills and cards that it may bring: shown with its rules. */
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
    /** Works only for a lord: its own functions ask `player.hasZhuSkill(id)`. */
    zhuSkill?: boolean
    /** Once a game. */
    limited?: boolean
    /** Stays when skills are taken away, unless that is forced. */
    fixed?: boolean
    /** What it has granted by `addAdditionalSkill` stays when it goes. */
    keepSkill?: boolean
    /** Belongs to what another skill has begun: it ends with its seat's death, and no skill hands it out. */
    temp?: boolean
    /** Set by the engine on what stands in `subSkill`. */
    sub?: boolean
    /** Goes when `game.resetSkills()` takes back what skills have left for a while. */
    vanish?: boolean
    /** Has an older and a revised version. */
    alter?: boolean
    /** The only modes in which it works; `forbid` lists those in which it does not. */
    mode?: string[]
    forbid?: string[]
    available?(mode: string): boolean | void

    // What is seen and heard.
    /** How many lines it has, or the skill whose lines it speaks; false: none. */
    audio?: number | boolean | string | [string, number]
    /** Characters with lines of their own for it. */
    audioname?: string[]
    /** Is heard although everybody has it. */
    forceaudio?: boolean
    /** Shows a mark at the seat that has it, with the glyph `marktext` and the text of `intro`. */
    mark?: boolean | string
    marktext?: string
    intro?: SkillIntro
    /** What comes after so many rounds, in the text of its mark. */
    roundtext?: string
    addintro?(storage: any, player: Player): string
    /** Its rules text for a seat with which the skill has changed during the game; otherwise nothing. */
    changedInfo?(player: Player): string | undefined
    /** Is not listed among the skills of a seat or a character. */
    nopop?: boolean
    /** Is announced over the whole table, in `animationColor`. `textAnimation`: without the portrait; `animationStr` in place of its name. */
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
