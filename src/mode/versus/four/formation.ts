/** How two sides of four sit, who leads them, and in which order they pick. */
import { colourOf, seatsFrom, showBadge } from '../sides.ts'

declare global {
  interface Game {
    trueZhu?: Player
    falseZhu?: Player
  }
}

/** From the seat that begins, whose side is A. */
export const FORMATIONS = ['ABBAABBA', 'ABABBABA', 'ABBABAAB', 'ABABABAB', 'ABBABABA']

export const leaderOf = (side: boolean): Player => game[`${side}Zhu`]!

export const showRoles = (): void => {
  for (const seat of [...game.players, ...game.dead]) {
    seat.isZhu = seat.identity === 'zhu'
    if (seat.isZhu) game[seat.side ? 'trueZhu' : 'falseZhu'] = seat
    showBadge(seat, lib.translate[seat.identity], colourOf(seat.side))
  }
}

export const dealFormation = (formation: string): void => {
  const seats = seatsFrom(_status.firstAct!)
  seats.forEach((seat, place) => Object.assign(seat, { side: formation[place] === 'B', identity: 'zhong' }))
  for (const side of [true, false]) seats.filter((seat) => seat.side === side).randomGet().identity = 'zhu'
  showRoles()
}

/** The second seat picks first, then each side twice: once from the front of the table, once from its end. */
export const alternatingOrder = (): Player[] => {
  const [first, second, ...others] = seatsFrom(_status.firstAct!)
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
