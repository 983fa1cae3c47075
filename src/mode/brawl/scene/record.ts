/** A scene is a role game whose table somebody has laid. This is how it is stored, and travels in extensions. */
declare global {
  /** Each of the three may be "random". */
  type CardEntry = [card: string, suit: string, number: string | number]

  interface SeatEntry {
    /** "random" is chosen when the game begins; a second one may be "none". */
    name: string
    name2: string
    identity: string
    /** From 1 on; 0 takes a free place. */
    position: number
    /** Unless they are whole numbers above 0, the character's own. */
    hp?: number | null
    maxHp?: number | null
    linked?: boolean
    turnedover?: boolean
    /** The person may be given this seat. */
    playercontrol?: boolean
    handcards: CardEntry[]
    equips: CardEntry[]
    judges: CardEntry[]
  }

  /** After so many, the game ends so. */
  type SceneLimit = [count: number, result: 'win' | 'lose' | 'tie']

  interface Scene {
    name: string
    intro: string
    players: SeatEntry[]
    cardPileTop: CardEntry[]
    cardPileBottom: CardEntry[]
    discardPile: CardEntry[]
    /** The pile holds nothing but its top and bottom. */
    replacepile?: true
    /** Seats draw their opening hands. */
    gameDraw?: true
    turns?: SceneLimit
    washes?: SceneLimit
  }
  interface BrawlHooks {
    scene?: Scene
  }
}

const isSet = (points: unknown): points is number => Number.isInteger(points) && (points as number) > 0

/** The maximum comes first; hit points above it raise it. */
export const setHitPoints = (seat: Player, { hp, maxHp }: SeatEntry): void => {
  if (isSet(maxHp)) Object.assign(seat, { maxHp, hp: Math.min(seat.hp, maxHp) })
  if (isSet(hp)) Object.assign(seat, { hp, maxHp: Math.max(seat.maxHp, hp) })
}

/** A character that this game does not have is left to choice, too. */
export const charactersOf = ({ name, name2 }: SeatEntry): string[] =>
  (name2 === 'none' ? [name] : [name, name2]).map((id) => (get.character(id) ? id : 'random'))
