/** Reference of skill definitions. The owner of a skill is the seat that has it. Every seat has the skills whose ids begin with `_`. */

declare global {
  interface Skill {
    // Fields of triggered skills.
    /**
     * Trigger names, such as `{ player: 'phaseBegin' }`. The key is the event field that must contain the owner: `player`,
     * `source` or `target`. With `global`, the skill reacts to the events of all seats.
     */
    trigger?: Partial<Record<TriggerKey, string | string[]>>
    /** Whether the skill can fire or, for an active skill, be used. `name` is the trigger name. */
    filter?(event: GameEvent, player: Player, name: string): unknown
    /** Returns the seats that `player.askTarget()` offers. The skill does not fire if there are none. */
    among?(event: any, player: Player): Player[]
    /** AI. Triggered skills: whether to use the skill. Active skills: `check(card)` is above 0 if the card is worth spending. */
    check?(event: any, player: Player): unknown
    /** Fires without asking the owner, before optional skills of the same priority. */
    forced?: boolean
    /**
     * The game neither asks the owner nor announces the skill. `content` of a triggered skill must do both. An active skill is confirmed as
     * soon as the selection is complete.
     */
    direct?: boolean
    /**
     * Fires without asking the owner, unless the player has turned this off. `'check'`: only if `check()` returns true. A function: only if
     * it returns true.
     */
    frequent?: boolean | 'check' | ((event: GameEvent, player: Player) => unknown)
    /** Internal bookkeeping: fires without a question, popup or log line. */
    silent?: boolean
    /** The highest priority fires first. Default: 0. */
    priority?: number
    /** The text that announces the skill beside its owner. Default: the skill's name. `false`: the skill is not announced or logged. */
    popup?: boolean | string
    /** The question to the owner. Active skills: what to select. */
    prompt?: string | ((event: any, player: Player) => string)
    /** The text below the question. Default: the rules of the skill; `false` for none. */
    prompt2?: string | false | ((event: any, player: Player) => string)
    /** The seats named in the question and the log: a field of the event, or a function that returns them. */
    logTarget?: string | ((event: GameEvent, player: Player) => any)
    /** `false`: the seats of `logTarget` are named in the question, but not in the log. */
    logLine?: boolean
    /** The length of the pause before `content`, in half seconds. `true` means 1. No pause if the local player has confirmed the skill. */
    autodelay?: boolean | number
    /** Called when the owner declines. */
    oncancel?(event: GameEvent, player: Player): void
    /** Whether this is a locked skill (锁定技). Default: true for forced skills and skills with `mod`. */
    locked?: boolean

    // Fields of active skills, and of skills that use cards as other cards.
    /** Where the skill is offered: `'phaseUse'` (play phase), `'chooseToUse'` (every use of a card) or `'chooseToRespond'` (responses). */
    enable?: string | string[] | ((event: GameEvent) => unknown)
    /** Maximum uses per turn. */
    usable?: number
    /** Cooldown: the number of rounds until the skill can be used again. */
    round?: number
    /** The cards that can be selected. `true`: any card. */
    filterCard?: boolean | CardFilter | ((card: CardLike, player: Player) => unknown)
    /** How many cards to select. Default: 1. */
    selectCard?: Select
    /** The zones to select cards from: `h` hand (default), `e` equipment, `j` judgement zone, or several, such as `'he'`. */
    position?: string
    /** The seats that can be selected. `true`: any seat. */
    filterTarget?: boolean | ((card: CardLike, player: Player, target: Player) => unknown)
    /** How many seats to select. Default: 1. */
    selectTarget?: Select
    /** The buttons that can be selected in the dialog of the choice. */
    filterButton?(button: Button, player: Player): unknown
    /** How many buttons to select. Default: 1. */
    selectButton?: Select
    /** The selected cards are used as this card. */
    viewAs?: string | ViewAs
    /** Returns `false` if the owner cannot use a `viewAs` skill now. Called before any card is selected. */
    viewAsFilter?(player: Player): unknown
    /** Opens a dialog first. The selected buttons decide which skill is used. */
    chooseButton?: ChooseButton
    /** AI: how much a card is worth selecting. Only for skills that `chooseButton` creates; all others use `check`. */
    ai1?(item: any): number
    /** AI: how much a target is worth selecting. Default: the effect of the skill on the target. */
    ai2?(target: Player): number
    /** The number of items to select depends on the current selection. */
    complexSelect?: boolean
    /** `filterCard` depends on the current selection. */
    complexCard?: boolean
    /** `filterTarget` depends on the current selection. */
    complexTarget?: boolean
    /** `content` runs once for all targets instead of once per target. */
    multitarget?: boolean
    /** With `multitarget`: draws a line to each target instead of one line through all of them. */
    multiline?: boolean
    /** The labels on the selected seats, in the order of selection. */
    targetprompt?: string | string[]
    /** Called when the use is confirmed, before cards are spent. Can change `result`. */
    onuse?(result: Result, player: Player): void
    /** Called twice for each response with this skill: first with the result of the choice, then with the `respond` event. */
    onrespond?(answer: any, player: Player): void
    /** `viewAs` skills: a use shows the names of both the skill and the card. */
    popname?: boolean
    /** Called before the owner is asked to use a card or skill. */
    onChooseToUse?(event: GameEvent): void
    /** Changes `targets` in place when the skill is used. */
    changeTarget?(player: Player, targets: Player[]): void
    /** `false`: the selected cards are set aside for `content` instead of being discarded. */
    discard?: boolean
    /** `false`: the selected cards stay where they are. */
    lose?: boolean
    /** `false`: no skill reacts when the selected cards are set aside. */
    losetrigger?: boolean
    /** Where the selected cards move: `'give'` to the first target, `'throw'` onto the table. `'give2'` and `'throw2'`: face down. */
    prepare?: string | ((cards: Card[], player: Player, targets: Player[]) => void)
    /** The colour of the line to the targets; `false` for no line. */
    line?: boolean | string
    /** The pause before `content`, in half seconds. `false`: no pause. `0`: no pause after `content` either. */
    delay?: boolean | number
    /** `false`: a `viewAs` skill is not announced. `'notarget'`: the log does not name the targets. */
    log?: boolean | string
    /** `false`: the history bar does not show the skill. */
    logv?: boolean
    /** Set by the engine: the skill whose `chooseButton` created this skill. */
    sourceSkill?: string
    /** The cancel button stays visible while the skill runs. */
    preservecancel?: boolean

    // Fields for what the skill does.
    /** Active skills: runs when the use is confirmed, before cards are spent. The choice is in `event.result`. */
    precontent?: Content
    /** Runs once, before `content`. */
    contentBefore?: Content
    /** What the skill does. Active skills: runs once per target, see `multitarget`. */
    content?: Content
    /** Runs once, after `content`. */
    contentAfter?: Content
    /** A helper function for other skills and cards that work with this skill. */
    process?(subject: any, ...more: any[]): any
    /** Functions that change the results of rule checks, by name: see `Mods`. */
    mod?: Partial<Mods>
    /** Reacts to the owner's other skills. */
    hookTrigger?: {
      /** Returns `true` to prevent a triggered skill. */
      block?(event: GameEvent, player: Player, name: string, skill: string): unknown
      /** Called when a skill is announced. */
      log?(player: Player, skill: string, targets: any): unknown
      /** Called after a triggered skill. Returns `true` to fire `triggerAfter`. */
      after?(event: GameEvent, player: Player, name: string): unknown
    }

    // Fields for gaining and losing the skill.
    /** Called once when a seat gains the skill, even if its character is hidden. */
    init?(player: Player, skill: string): void
    /** Like `init`, but waits until the owner's character is revealed. */
    init2?(player: Player, skill: string): void
    /**
     * Cleans up `player.storage` when the skill is lost. `true`: deletes the value under the skill's id. An array: deletes these keys.
     * `'lose'` and `'discard'`: move the stored cards to the discard pile.
     */
    onremove?: boolean | string | string[] | ((player: Player, skill: string) => void)
    /** Also calls `onremove` when the skill is disabled. */
    ondisable?: boolean | { onremove?(player: Player, skill: string): void }
    /** Skills that the owner has as long as it has this skill. */
    group?: string | string[]
    /** Skills that every seat has as soon as one seat gains this skill. */
    global?: string | string[]
    /** The skills in `global` also work while the owner's character is hidden. */
    globalSilent?: boolean
    /** More skills, with the ids `<id>_<key>`. Add these ids to `group` to give them to the owner. */
    subSkill?: Record<string, Skill & { name?: string; description?: string }>
    /** The id of a skill that provides all fields missing here. */
    inherit?: string
    /** Skills and cards that the skill can create. Their rules are shown below its own. */
    derivation?: string | string[]
    /** Cannot be granted by other skills. */
    unique?: boolean
    /** Cannot be granted by any skill, not even by those that ignore `unique`. */
    forceunique?: boolean
    /** Cannot be granted temporarily. */
    notemp?: boolean
    /** Can be granted by some skills although it is `unique`. */
    gainable?: boolean
    /** Cannot be given to followers. */
    nosub?: boolean
    /** Moves seats. Removed in modes with fixed seats. */
    changeSeat?: boolean
    /** A lord's skill. Its functions must check `player.hasZhuSkill(id)`. */
    zhuSkill?: boolean
    /** Can be used once per game. Adds a mark and a full-screen announcement. `content` must call `player.awakenSkill(id)`. */
    limited?: boolean
    /** `player.removeSkill()` removes the skill only if `force` is true. */
    fixed?: boolean
    /** The skills granted with `player.addAdditionalSkill()` stay when this skill is lost. */
    keepSkill?: boolean
    /** A temporary effect of another skill. Removed when the owner dies. */
    temp?: boolean
    /** Set by the engine on the entries of `subSkill`. */
    sub?: boolean
    /** Removed by `game.resetSkills()`. */
    vanish?: boolean
    /** Has an original and a revised version: see `get.is.altered(id)`. */
    alter?: boolean
    /** The only modes in which the skill works. */
    mode?: string[]
    /** The modes in which the skill does not work. */
    forbid?: string[]
    /** Returns `false` for modes in which the skill does not work. */
    available?(mode: string): boolean | void

    // Fields for display and sound.
    /** The number of voice recordings, the id of a skill whose recordings are used, or both. `false`: no voice. */
    audio?: number | boolean | string | [string, number]
    /** Characters that have their own recordings for this skill. */
    audioname?: string[]
    /** Plays the recordings even if all seats have the skill. Such skills are silent by default. */
    forceaudio?: boolean
    /**
     * Shows a mark on the owner. `'card'`: with the stored card. `'character'`: with the stored character. `'image'`: with a picture named
     * after the skill.
     */
    mark?: boolean | string
    /** The Chinese character on the mark. Default: the first character of the skill's name. */
    marktext?: string
    /** The panel of the mark. */
    intro?: SkillIntro
    /** Skills with `round`: the text after the number of remaining rounds. Default: 技能重置. */
    roundtext?: string
    /** Skills with `round`: returns text to show above the cooldown. */
    addintro?(storage: any, player: Player): string
    /** Returns the current rules if the skill has changed during the game, or `undefined`. */
    changedInfo?(player: Player): string | undefined
    /** Hidden in lists of skills. */
    nopop?: boolean
    /** Announces the skill on the full screen. `'epic'` and `'legend'` choose the effect. */
    skillAnimation?: boolean | string
    /** The full-screen announcement shows no portrait. */
    textAnimation?: boolean
    /** The text of the full-screen announcement. Default: the skill's name. */
    animationStr?: string
    /** The text colour of the full-screen announcement. */
    animationColor?: string

    /** How the AI values the skill and its owner. */
    ai?: SkillAi
    /** Fields that only the skill itself uses. */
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
    /** Returns a dialog or its contents. */
    dialog?(event: GameEvent, player: Player): Dialog | unknown[]
    /** The buttons that can be selected. */
    filter?(button: Button, player: Player): unknown
    /** How many buttons to select. Default: 1. */
    select?: Select
    /** AI: how much a button is worth selecting. */
    check?(button: any, buttons?: any): number
    /** Returns the skill to use. `links` are the items of the selected buttons. */
    backup(links: any[], player: Player): Skill
    /** Returns the question for the skill that `backup` has created. */
    prompt?(links: any[], player: Player): string
  }
  interface SkillIntro {
    /** A text, a function that returns it, or a kind of value such as `'cards'`: see `get.storageintro()`. */
    content?: any
    /** The title. Default: the skill's name. */
    name?: string | ((storage: any, player: Player) => string)
    /** Returns the number on the mark. Default: the stored number, or the length of the stored array. */
    markcount?: string | ((storage: any, player: Player) => unknown)
    /** Used instead of `content`: fills the panel, or returns its text. */
    mark?(dialog: Dialog, storage: any, player: Player): any
    /** Shows no number on the mark. */
    nocount?: boolean
    /** Called when the mark is removed. `'throw'` discards the stored cards. */
    onunmark?: string | boolean | ((storage: any, player: Player) => void)
    /** Seats without the skill can also have the mark. */
    fixed?: boolean
    [key: string]: any
  }
  interface SkillAi extends ItemAi {
    /** Changes how the AI rates cards and skills: `player` if the owner uses them, `target` if they are used on the owner. */
    effect?: SkillEffect | { target?: SkillEffect; player?: SkillEffect }
    /** How dangerous the skill makes its owner: 1 is average. */
    threaten?:
      | number
      | ((player: Player, target: Player) => number | void)
      | { target?: number | ((player: Player, target: Player) => number | void) }
    /** Returns `false` if a tag does not apply now. */
    skillTagFilter?(player: Player, tag: string, arg: any): unknown
    /** How much a use reveals about the owner's role, from 0 to 1. */
    expose?: number
    /** The id of a skill without which this skill is useless. */
    combo?: string
    /** Tags that `player.hasSkillTag()` finds. */
    [tag: string]: any
  }
  /** Returns a factor for the AI's rating, `[factor, addend]`, or a word such as `'zerotarget'`: no effect on the target. */
  type SkillEffect = (card: any, player: Player, target: Player, current: number) => unknown

  /** A number, `[min, max]`, or a function that returns either. -1 selects all valid items. */
  type Select = number | [number, number] | ((...args: any[]) => number | [number, number])
  /** When a temporary skill ends: at one of these triggers, or when the function returns `true`. */
  type Expiry =
    | string
    | string[]
    | Partial<Record<TriggerKey, string | string[]>>
    | ((event: GameEvent, player: Player, name: string) => unknown)
}
export {}
