/** The kingdoms mostly fight the strongest one. All of them fight a kingdom that is about to win. */
import { listLiving } from '../sides.ts'
import { countTreasures, KINGDOMS } from './treasures.ts'

declare global {
  interface Status {
    /** The attitudes used in this game, see `ATTITUDE_BY_RANKS`. Chosen randomly when the game begins. */
    siguoai?: number[]
  }
}

const BALANCED = [-7.5, -2, 0, -4.5, -6, -7.5]
const CALM = [-6, -3, 0, -3, -3, -6]
const TEMPERS = [BALANCED, BALANCED, [-6, -6, -1, -4.5, -6, -7.5], CALM, CALM, [-6, -6, -6, -6, -6, -6]]

/** Indices into `siguoai`, by the strength of both kingdoms: a row for the rank of the own kingdom, a column for the other's rank. */
const ATTITUDE_BY_RANKS = [
  [NaN, 3, 4, 5],
  [0, NaN, 1, 2],
  [0, 1, NaN, 2],
  [1, 2, 2, NaN],
]

/** How much treasures add to the strength of a kingdom, and to the dislike of others, by the number of treasures. */
const STRENGTH = [0, 0, 1, 10]
const DISLIKE = [0, 0, 0.5, 3]

export const chooseAttitudes = (): void => {
  _status.siguoai = TEMPERS.randomGet()
}

const strengthOf = (kingdom: string): number => {
  const seats = listLiving(kingdom)
  const sum = seats.reduce((sum, seat) => sum + get.condition(seat) * get.threaten(seat, false), 0)
  return sum / (seats.length === 1 ? 1.5 : 1) + STRENGTH[get.treasures(kingdom)]
}

const rankKingdoms = (): string[] => {
  const strength = Object.fromEntries(KINGDOMS.map((kingdom) => [kingdom, strengthOf(kingdom)]))
  return KINGDOMS.toSorted((a, b) => strength[b] - strength[a])
}

export const getKingdomAttitude = (from: Player, to: Player): number => {
  const winning = get.winningKingdom()
  if (winning) return to.side === winning ? -20 : 0
  const ranks: string[] = (ai.choiceCache().kingdoms ??= rankKingdoms())
  const value = (_status.siguoai ?? BALANCED)[ATTITUDE_BY_RANKS[ranks.indexOf(from.side)][ranks.indexOf(to.side)]]
  return (value - DISLIKE[get.treasures(to.side)]) * (countTreasures(to) ? 1.2 : 1)
}
