/** The fields of a seat: a div whose prototype is the method table of players. */
declare global {
  /** Members of a div that seats and cards replace with their own. */
  type Replaced = 'remove' | 'title' | 'prefix'
  interface Player extends Omit<HTMLDivElement, Replaced>, Seat {}

  interface Seat {
    /** Run-time id, part of the key of every hook. Set before the character, or its skills stay deaf. */
    playerid: string
    /** The rings: of the living, and of all seats. */
    next: Player
    previous: Player
    nextSeat: Player
    previousSeat: Player

    /** Character ids: shown, main and second. */
    name: string
    name1?: string
    name2?: string
    sex: string
    group: string
    hp: number
    maxHp: number
    /** Armour: damage takes it before hit points. */
    hujia: number
    singleHp?: boolean

    /** The role that the mode gave; `identityShown` when it is public. */
    identity: string
    identityShown?: boolean
    side?: any
    isZhu?: boolean

    nickname?: string
    ws?: any
    isAuto?: boolean
    /** It was offered to give up. */
    mayGiveUp?: boolean

    skills: string[]
    hiddenSkills: string[]
    awakenedSkills: string[]
    /** Skills that another skill grants; they leave with it. */
    additionalSkills: Record<string, string | string[]>
    tempSkills: Record<string, Expiry>
    disabledSkills: Record<string, string[]>
    forbiddenSkills: Record<string, string[]>
    initedSkills: string[]
    _hookTrigger?: string[]
    /** The roles and names that skills of its own have heard by. */
    _heard?: Set<string>
    _inits?: ((player: Player) => void)[]

    /** Per-skill state, under the skill's id or the id with a suffix. */
    storage: Record<string, any>
    marks: Record<string, Mark>
    /** Events of this seat that are skipped once. */
    skipList: string[]
    /** One record a turn; the last one is the current turn's. */
    stat: Statistics[]
    /** What the computer knows of this seat. */
    ai: SeatAi

    popups: any[]
    damagepopups: any[]
    judging: Card[]
    queueCount: number
    queueTimeout?: ReturnType<typeof setTimeout>
    outCount: number
    outSkills?: string[]
    /** Taken off the table. */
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
    /** How far the role shows: 0 not at all, 1 fully. */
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
    markidentifer?: string
    suit?: string
    number?: number
    _name?: string
    [key: string]: any
  }

  interface Game {
    /** The living seats in seat order, and the dead ones. */
    players: Player[]
    dead: Player[]
    /** The seat of the person at this page. In some modes it changes. */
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
    /** The seat whose turn runs. */
    currentPhase?: Player
    /** Seats that are dying now. */
    dying: Player[]
    /** Hosted play: the computer plays the local seat. */
    auto: boolean
    clicked: boolean
    dragged?: boolean
  }
}
export {}
