/** All seats choose at the same time, each from its own offer. The first pick plays, and the others are reserves. */
import { setReserves } from '../reserves.ts'
import { isOnOurSide } from '../sides.ts'

/** Asks all seats at the same time. Players see their own character as soon as they have chosen it. */
export const askAllSeats = (caption: string, offers: Map<Player, string[]>, count: number): void => {
  game.broadcastAll(() => ui.arena.classList.add('choose-character'))
  const questions = [...offers].map(([seat, offer]): [Player, ...ButtonChoiceArgument[]] => [
    seat,
    [caption, [offer, 'character']],
    count,
    true,
  ])
  game.players[0].chooseButtonOL(questions, (player, { links }) => {
    if (game.online || player === game.me) player.init(links[0])
  })
}

/** Gives each seat its first pick, and returns all picks. For seats that did not answer in time, the picks are random. */
export const seatFirstPicks = (answers: Result, offers: Map<Player, string[]>, count: number): Map<Player, string[]> => {
  const listPicks = (seat: Player): string[] =>
    (answers as Record<string, Result>)[seat.playerid]?.links ?? offers.get(seat)!.randomGets(count)
  const picks = new Map(game.players.map((seat) => [seat, listPicks(seat)]))
  game.broadcastAll(
    (seated: [Player, string[]][]) => {
      for (const [seat, [character]] of seated) if (!seat.name) seat.init(character)
      setTimeout(() => ui.arena.classList.remove('choose-character'), 500)
    },
    [...picks],
  )
  return picks
}

export const chooseTogether = (caption: string, maxOffer: number, count: number): Steps => [
  ({ event }) => {
    const pool: string[] = event.list.randomSort()
    const size = Math.min(maxOffer, Math.floor(pool.length / game.players.length))
    event.$offers = new Map(game.players.map((seat) => [seat, pool.splice(0, size)]))
    askAllSeats(caption, event.$offers, count)
  },
  ({ event, result }) => {
    const picks = [...seatFirstPicks(result, event.$offers, count)]
    const listReserves = (ours: boolean): string[] => picks.flatMap(([seat, [, ...others]]) => (isOnOurSide(seat) === ours ? others : []))
    if (count > 1) setReserves(listReserves(true), listReserves(false))
  },
]
