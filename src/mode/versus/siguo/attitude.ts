/** The kingdoms mostly fight the strongest one. All of them fight a kingdom that is about to win. */
import { livingOf } from '../sides.ts'
import { heldBy, KINGDOMS } from './treasures.ts'

declare global {
  interface Status {
    /** The attitudes in this game: three for a kingdom that is not the strongest, and three for the strongest one. */
    siguoai?: number[]
  }
}

const BALANCED = [-7.5, -2, 0, -4.5, -6, -7.5]
const CALM = [-6, -3, 0, -3, -3, -6]
const TEMPERS = [BALANCED, BALANCED, [-6, -6, -1, -4.5, -6, -7.5], CALM, CALM, [-6, -6, -6, -6, -6, -6]]

/** Indices into `siguoai`: a row for the rank of the seat's own kingdom, a column for the rank of the other kingdom. */
const BY_RANKS = [
  [NaN, 3, 4, 5],
  [0, NaN, 1, 2],
  [0, 1, NaN, 2],
  [1, 2, 2, NaN],
]

/** By the number of a kingdom's treasures. */
const STRENGTH = [0, 0, 1, 10]
const DISLIKE = [0, 0, 0.5, 3]

export const drawTemper = (): void => {
  _status.siguoai = TEMPERS.randomGet()
}

const strengthOf = (kingdom: string): number => {
  const seats = livingOf(kingdom)
  const sum = seats.reduce((sum, seat) => sum + get.condition(seat) * get.threaten(seat, false), 0)
  return sum / (seats.length === 1 ? 1.5 : 1) + STRENGTH[get.treasures(kingdom)]
}

const rank = (): string[] => {
  const strength = Object.fromEntries(KINGDOMS.map((kingdom) => [kingdom, strengthOf(kingdom)]))
  return KINGDOMS.toSorted((a, b) => strength[b] - strength[a])
}

export const attitudeOfKingdoms = (from: Player, to: Player): number => {
  const winning = get.winningKingdom()
  if (winning) return to.side === winning ? -20 : 0
  const ranks: string[] = (ai.choiceCache().kingdoms ??= rank())
  const value = (_status.siguoai ?? BALANCED)[BY_RANKS[ranks.indexOf(from.side)][ranks.indexOf(to.side)]]
  return (value - DISLIKE[get.treasures(to.side)]) * (heldBy(to) ? 1.2 : 1)
}
