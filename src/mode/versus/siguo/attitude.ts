/** The kingdoms mostly fight the strongest one. All of them fight a kingdom that is about to win. */
import { listLiving } from '../sides.ts'
import { countTreasures, KINGDOMS } from './treasures.ts'

declare global {
  interface Status {
    /** The AI's possible attitudes towards other kingdoms. `ATTITUDE_BY_RANKS` selects one for each pair of kingdoms. */
    siguoai?: number[]
  }
}

const BALANCED_ATTITUDES = [-7.5, -2, 0, -4.5, -6, -7.5]
const CALM_ATTITUDES = [-6, -3, 0, -3, -3, -6]
const ATTITUDE_SETS = [
  BALANCED_ATTITUDES,
  BALANCED_ATTITUDES,
  [-6, -6, -1, -4.5, -6, -7.5],
  CALM_ATTITUDES,
  CALM_ATTITUDES,
  [-6, -6, -6, -6, -6, -6],
]

/** Indices into `siguoai`. The row is the rank of the AI's kingdom by strength, and the column is the rank of the other kingdom. */
const ATTITUDE_BY_RANKS = [
  [NaN, 3, 4, 5],
  [0, NaN, 1, 2],
  [0, 1, NaN, 2],
  [1, 2, 2, NaN],
]

/** Added to the strength of a kingdom that has 0, 1, 2 or 3 treasures. */
const STRENGTH_BY_TREASURES = [0, 0, 1, 10]
/** Subtracted from the attitude towards a kingdom that has 0, 1, 2 or 3 treasures. */
const DISLIKE_BY_TREASURES = [0, 0, 0.5, 3]

export const chooseAttitudes = (): void => {
  _status.siguoai = ATTITUDE_SETS.randomGet()
}

const getKingdomStrength = (kingdom: string): number => {
  const seats = listLiving(kingdom)
  const sum = seats.reduce((sum, seat) => sum + get.condition(seat) * get.threaten(seat, false), 0)
  return sum / (seats.length === 1 ? 1.5 : 1) + STRENGTH_BY_TREASURES[get.treasures(kingdom)]
}

const rankKingdoms = (): string[] => {
  const strength = Object.fromEntries(KINGDOMS.map((kingdom) => [kingdom, getKingdomStrength(kingdom)]))
  return KINGDOMS.toSorted((a, b) => strength[b] - strength[a])
}

export const getKingdomAttitude = (from: Player, to: Player): number => {
  const winning = get.winningKingdom()
  if (winning) return to.side === winning ? -20 : 0
  const ranks: string[] = (ai.choiceCache().kingdoms ??= rankKingdoms())
  const value = (_status.siguoai ?? BALANCED_ATTITUDES)[ATTITUDE_BY_RANKS[ranks.indexOf(from.side)][ranks.indexOf(to.side)]]
  return (value - DISLIKE_BY_TREASURES[get.treasures(to.side)]) * (countTreasures(to) ? 1.2 : 1)
}
