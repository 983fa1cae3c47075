/** The seats and leaders of two sides of four, and the order in which they pick characters. */
import { getSideColour, listSeatsFrom, showBadge } from '../sides.ts'

declare global {
  interface Game {
    trueZhu?: Player
    falseZhu?: Player
  }
}

/** Each formation lists the sides of the seats, starting with the seat that acts first. */
export const FORMATIONS = ['ABBAABBA', 'ABABBABA', 'ABBABAAB', 'ABABABAB', 'ABBABABA']

export const getLeader = (side: boolean): Player => game[`${side}Zhu`]!

export const showRoles = (): void => {
  for (const seat of [...game.players, ...game.dead]) {
    seat.isZhu = seat.identity === 'zhu'
    if (seat.isZhu) game[seat.side ? 'trueZhu' : 'falseZhu'] = seat
    showBadge(seat, lib.translate[seat.identity], getSideColour(seat.side))
  }
}

/** Assigns the seats to the two sides, and makes a random seat of each side its leader. */
export const dealFormation = (formation: string): void => {
  const seats = listSeatsFrom(_status.firstAct!)
  seats.forEach((seat, place) => Object.assign(seat, { side: formation[place] === 'B', identity: 'zhong' }))
  for (const side of [true, false]) seats.filter((seat) => seat.side === side).randomGet().identity = 'zhu'
  showRoles()
}

/** Returns the order of picks. The seat that acts second picks first. Then the sides take turns, with two picks each. */
export const getPickOrder = (): Player[] => {
  const [first, second, ...others] = listSeatsFrom(_status.firstAct!)
  const [forwards, backwards] = [
    [...others, first],
    [first, ...others.toReversed()],
  ]
  const order = [second]
  while (order.length < game.players.length) {
    const changes = order.length % 2 === 1
    const side = order.at(-1)!.side !== changes
    order.push((changes ? forwards : backwards).find((seat) => seat.side === side && !order.includes(seat))!)
  }
  return order
}
