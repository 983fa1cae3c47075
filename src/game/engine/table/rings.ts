/** Links each seat to its neighbours, and finds and counts seats. */
import { define } from '../../base/define.ts'

const getPosition = (seat: Player): number => Number(seat.dataset.position)

/** Sorts the seats on a grid board: first the leaders, and then the sides alternately. The first side is random. */
const alternateSides = (me: Player): void => {
  const { players, friendZhu, enemyZhu } = game
  const first = Math.random() < 0.5
  const counts = { own: 0, other: 0 }
  const keys = new Map<Player, number>()
  for (const seat of players) {
    const own = seat.side === me.side
    const turn = 2 * counts[own ? 'own' : 'other']++ + (own === first ? 0 : 1)
    const leads = seat === friendZhu || seat === enemyZhu
    keys.set(seat, leads ? (own === first ? -2 : -1) : turn)
  }
  players.sort((a, b) => keys.get(a)! - keys.get(b)!)
}

const linkSeats = (seats: Player[], next: 'next' | 'nextSeat', previous: 'previous' | 'previousSeat'): void => {
  seats.forEach((seat, i) => {
    seat[next] = seats[(i + 1) % seats.length]
    seat[next][previous] = seat
  })
}

const gameMethods = {
  /** Sorts the living seats by their order of play, and links each seat to its neighbours. */
  arrangePlayers(): void {
    const { players, dead, me } = game
    if (game.chess && me) alternateSides(me)
    else players.sort(lib.sort.position)
    linkSeats([...players, ...dead].sort(lib.sort.position), 'nextSeat', 'previousSeat')
    linkSeats(players, 'next', 'previous')
  },
  /** Returns this seat if it is still in the game, and otherwise the next living seat. If no seat is left, also returns this seat. */
  findNext(seat: Player): Player {
    const seats = game.filterPlayer().sort(lib.sort.position)
    return seats.find((other) => getPosition(other) >= getPosition(seat)) ?? seats[0] ?? seat
  },

  // The following methods skip seats that are temporarily out of the game.

  /** Counts the seats that pass a test. If the test returns numbers, returns their sum. */
  countPlayer(func?: (seat: Player) => unknown): number {
    let count = 0
    for (const seat of game.players) {
      if (seat.isOut()) continue
      const answer = func ? func(seat) : true
      if (typeof answer === 'number') count += answer
      else if (answer) count++
    }
    return count
  },
  hasPlayer(func: (seat: Player) => unknown): boolean {
    return game.players.some((seat) => !seat.isOut() && func(seat))
  },
  filterPlayer(func?: (seat: Player) => unknown, list: Player[] = []): Player[] {
    for (const seat of game.players) if (!seat.isOut() && (!func || func(seat))) list.add(seat)
    return list
  },
  findPlayer(func: (seat: Player) => unknown): Player | undefined {
    return game.players.find((seat) => !seat.isOut() && func(seat))
  },
  countGroup(): number {
    // Several extensions may have added the same kingdom.
    return [...new Set(lib.group)].filter((group) => game.hasPlayer((seat) => seat.group === group)).length
  },
}
define(game, gameMethods)
Object.assign(game, { players: [], dead: [], playerMap: {}, phaseNumber: 0, roundNumber: 0, shuffleNumber: 0 })

declare global {
  interface Game extends Of<typeof gameMethods> {
    /** On a grid board: the leaders of the local player's side and of the other side. */
    friendZhu?: Player
    enemyZhu?: Player
  }
}
