/** The fields of a seat: a div whose prototype is `lib.element.player`. */

declare global {
  /** The `HTMLDivElement` members that seats and cards override. */
  type Replaced = 'remove' | 'title' | 'prefix'
  interface Player extends Omit<HTMLDivElement, Replaced>, Seat {}

  interface Seat {
    /** The id of this seat. Must be set before the seat gets a character, because otherwise the character's skills never trigger. */
    playerid: string
    /** The next living seat. `nextSeat` and `previousSeat` include dead seats. */
    next: Player
    previous: Player
    nextSeat: Player
    previousSeat: Player

    /** The id of the character that all players see. */
    name: string
    /** The id of the main character, even if it is concealed. */
    name1?: string
    /** The id of the second character, even if it is concealed. */
    name2?: string
    sex: string
    group: string
    hp: number
    maxHp: number
    /** Armour, which absorbs damage. */
    hujia: number
    singleHp?: boolean

    /** The role of this seat in the mode. */
    identity: string
    /** All players know the role of this seat. */
    identityShown?: boolean
    side?: any
    isZhu?: boolean

    nickname?: string
    ws?: any
    isAuto?: boolean
    /** The player of this seat is allowed to give up. */
    mayGiveUp?: boolean

    skills: string[]
    hiddenSkills: string[]
    awakenedSkills: string[]
    /** Granted skills, by the id of the skill that has granted them. They are lost together with that skill. */
    additionalSkills: Record<string, string | string[]>
    tempSkills: Record<string, Expiry>
    disabledSkills: Record<string, string[]>
    forbiddenSkills: Record<string, string[]>
    initedSkills: string[]
    _hookTrigger?: string[]
    /** All triggers that skills of this seat have ever had, such as `player_phaseBegin`. */
    _heard?: Set<string>
    _inits?: ((player: Player) => void)[]

    /** Values that skills store, under the skill's id or the id with a suffix. */
    storage: Record<string, any>
    marks: Record<string, Mark>
    /** The events that this seat will skip once, such as `phaseDraw`. */
    skipList: string[]
    /** The statistics of each turn of this seat. The last entry is for the current turn. */
    stat: Statistics[]
    /** What the AI knows about this seat. */
    ai: SeatAi

    popups: any[]
    damagepopups: any[]
    judging: Card[]
    queueCount: number
    queueTimeout?: ReturnType<typeof setTimeout>
    outCount: number
    outSkills?: string[]
    /** The seat was removed from the table. */
    removed?: boolean
    phaseSkipped?: boolean
    using?: Card[]
    equiping?: boolean
    forcemin?: boolean
    noPhaseDelay?: boolean
    nodying?: boolean
    _noSkill?: boolean

    node: Record<SeatPart, HTMLDivElement>
  }
  type SeatPart =
    | 'avatar'
    | 'avatar2'
    | 'action'
    | 'turnedover'
    | 'framebg'
    | 'intro'
    | 'identity'
    | 'hp'
    | 'name'
    | 'name2'
    | 'nameol'
    | 'count'
    | 'equips'
    | 'judges'
    | 'marks'
    | 'chain'
    | 'handcards1'
    | 'handcards2'
    | 'link'
    | (string & {})

  interface Statistics {
    card: Record<string, number>
    skill: Record<string, number>
    allSkills?: number
    damage?: number
    damaged?: number
    kill?: number
    gain?: number
    [key: string]: any
  }
  interface SeatAi {
    friend: Player[]
    enemy: Player[]
    neutral: Player[]
    tempIgnore?: Player[]
    /** How much the AI knows about the role: from 0 (nothing) to 1 (everything). */
    shown?: number
    modAttitudeFrom?(from: Player, to: Player, attitude: number): number
    modAttitudeTo?(from: Player, to: Player, attitude: number): number
    [key: string]: any
  }
  interface Mark extends HTMLDivElement {
    name: any
    skill?: string
    info: any
    markcount?: HTMLDivElement
    /** The number on the mark, or 0 if it shows none. */
    shownCount?: unknown
    markidentifer?: string
    suit?: string
    number?: number
    _name?: string
    [key: string]: any
  }

  interface Game {
    /** The living seats in seat order. */
    players: Player[]
    /** The dead seats. */
    dead: Player[]
    /** The seat of the local player. In some modes it changes. */
    me: Player
    /** Offline: the seats by `playerid`. */
    playerMap: Record<string, Player>
    /** This page is a guest in an online game. */
    online?: boolean
    phaseNumber: number
    roundNumber: number
    shuffleNumber: number
  }
  interface Status {
    /** The seat whose turn it is. */
    currentPhase?: Player
    /** Seats that are dying now. */
    dying: Player[]
    /** Auto-play: the AI plays for the local player. */
    auto: boolean
    clicked: boolean
    dragged?: boolean
  }
}
export {}
