/** The distance between seats, which depends on skills and equipment. */
import { cachePerSeat } from '../ai/cache.ts'
import { define } from '../../base/define.ts'

/** Whether a seat counts when the distance between two other seats is measured. */
const countsForDistance = cachePerSeat((seat) => !seat.isOut() && !seat.isMin(true) && !seat.hasSkill('undist'))

const isSeatAtTable = (seat: Player): boolean => game.players.includes(seat) || game.dead.includes(seat)

const countGridSteps = (from: Player, to: Player): number => {
  const [x1, y1] = from.getXY()
  const [x2, y2] = to.getXY()
  return Math.abs(x1 - x2) + Math.abs(y1 - y2)
}

/** Counts the steps forward from one seat to the other, and the total steps around the table. */
const countSteps = (from: Player, to: Player): [forward: number, total: number] => {
  let between = 0
  let beyond = countsForDistance(from) && from.isAlive() ? 1 : 0
  let passed = false
  for (let seat = from.nextSeat, left = game.players.length + game.dead.length; seat !== from && left > 0; seat = seat.nextSeat, left--) {
    if (seat === to) passed = true
    if (!seat.isAlive() || !countsForDistance(seat)) continue
    if (passed) beyond++
    else between++
  }
  return [between + 1, between + beyond + Number(from.isDead()) + Number(to.isDead())]
}

type DistanceKind = 'globalFrom' | 'globalTo' | 'attackFrom' | 'attackTo'

const sumEquipmentDistances = cachePerSeat((seat) => {
  const sums: Record<DistanceKind, number> = { globalFrom: 0, globalTo: 0, attackFrom: 0, attackTo: 0 }
  for (const card of seat.getCards('e')) {
    const { distance } = lib.card[card.name]
    if (distance) for (const kind in distance) sums[kind as DistanceKind] += distance[kind as DistanceKind]!
  }
  return sums
})

/** Returns what a seat's equipment adds to a distance. */
export const getEquipmentDistance = (seat: Player, kind: DistanceKind): number => sumEquipmentDistances(seat)[kind]

const queries = {
  /**
   * Returns the distance between two seats. `method`:
   * - `'attack'`: returns 1 or less if `to` is in the attack range
   * - `'pure'` or `'raw'`: ignores skills and equipment
   * - `'absolute'`: like `'pure'`, but only counts in the direction of play
   */
  distance(from: Player, to: Player, method?: string): number {
    if (from === to) return 0
    if (!isSeatAtTable(from) || !isSeatAtTable(to)) return Infinity
    let steps = 1
    if (game.chess) steps = countGridSteps(from, to)
    else if (!from.isMin(true) && !to.isMin(true)) {
      const [forward, total] = countSteps(from, to)
      if (method === 'absolute') return forward
      steps = Math.min(forward, total - forward)
    }
    if (method === 'raw' || method === 'pure' || method === 'absolute') return steps
    steps = game.checkMod(from, to, steps, 'globalFrom', from)
    steps = game.checkMod(from, to, steps, 'globalTo', to)
    const equipment = getEquipmentDistance(from, 'globalFrom') + getEquipmentDistance(to, 'globalTo')
    if (method !== 'attack') return steps + equipment
    steps = game.checkMod(from, to, steps, 'attackFrom', from)
    steps = game.checkMod(from, to, steps, 'attackTo', to)
    return steps + equipment + getEquipmentDistance(from, 'attackFrom') + getEquipmentDistance(to, 'attackTo')
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
  interface Seat {
    /** Returns the column and row of this seat on a grid board. */
    getXY(): [x: number, y: number]
  }
}
