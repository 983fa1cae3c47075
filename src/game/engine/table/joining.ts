/** Adds, removes, restores and replaces seats during a game. */
import { define } from '../../base/define.ts'
import { removeAllStashes } from '../seats/stash.ts'

const listAllSeats = (): Player[] => [...game.players, ...game.dead]

const isValidPosition = (position: unknown): boolean => typeof position === 'number' && position >= 0 && position <= listAllSeats().length

/** Gives the seat this position, or a random one, and moves the other seats to make room. */
const insertAtPosition = (seat: Player, position: number): void => {
  const seats = listAllSeats()
  if (!isValidPosition(position)) position = Math.ceil(Math.random() * seats.length)
  ui.arena.setNumber(seats.length + 1)
  for (const other of seats)
    if (Number(other.dataset.position) >= position) other.dataset.position = String(Number(other.dataset.position) + 1)
  seat.dataset.position = String(position)
}

/** Creates a seat. Sets the id before the character, because otherwise the skills never trigger. */
const createSeat = (character?: string, character2?: string, animation = 'start'): Player => {
  const seat = ui.create.player(ui.arena).animate(animation) as Player
  seat.getId()
  if (character) seat.init(character, character2)
  return seat
}

/** Discards the cards of a seat that leaves the table, including those stored beside it. */
const discardAllCards = (seat: Player): void => {
  seat.removeEquipTrigger()
  for (const card of seat.getCards('hej')) ui.discardPile.appendChild(card.fix())
  removeAllStashes(seat)
}

const gameMethods = {
  /** Adds a seat at this position, or at a random one. */
  addPlayer(position?: number, character?: string, character2?: string): Player {
    const seat = createSeat(character, character2)
    insertAtPosition(seat, position!)
    game.players.push(seat)
    game.arrangePlayers()
    return seat
  },
  /** Adds a seat without moving the others. Default: the position after the last seat. */
  addFellow(position?: number, character?: string, animation?: string): Player {
    game.addVideo('addFellow', null, [position, character, animation])
    const seat = createSeat(undefined, undefined, animation)
    seat.dataset.position = String(position || listAllSeats().length)
    if (character) seat.init(character)
    game.players.push(seat)
    game.arrangePlayers()
    return seat
  },
  /** Puts a removed seat back where it was. */
  restorePlayer(seat: Player): Player | void {
    if (listAllSeats().includes(seat)) return
    insertAtPosition(seat, Number(seat.dataset.position))
    game.players.push(seat)
    delete seat.removed
    seat.style.cssText = ''
    seat.animate('start')
    // `fix()` stops the fade-out if it is still running.
    ui.arena.appendChild(seat.fix())
    if (seat === game.me) for (const node of [ui.me, ui.auto, ui.wuxie]) node.show()
    game.arrangePlayers()
    return seat
  },
  /** Removes a seat from the table. Default: the first dead seat or, if there is none, the seat after the local player. */
  removePlayer(seat?: Player): Player {
    const { players, dead, me } = game
    seat ??= dead[0] ?? me.next
    if (_status.roundStart === seat) _status.roundStart = seat.next ?? seat.getNext() ?? players[0]
    discardAllCards(seat)
    // The seat fades out in place while the others close the gap.
    const { offsetTop, offsetLeft } = seat
    seat.style.top = offsetTop + 'px'
    seat.style.left = offsetLeft + 'px'
    for (const other of listAllSeats())
      if (Number(other.dataset.position) > Number(seat.dataset.position))
        other.dataset.position = String(Number(other.dataset.position) - 1)
    if (seat.isAlive()) {
      seat.previous.next = seat.next
      seat.next.previous = seat.previous
    }
    seat.previousSeat.nextSeat = seat.nextSeat
    seat.nextSeat.previousSeat = seat.previousSeat
    seat.delete()
    players.remove(seat)
    dead.remove(seat)
    ui.arena.setNumber(listAllSeats().length)
    seat.removed = true
    if (seat === me) for (const node of [ui.me, ui.auto, ui.wuxie]) node.hide()
    setTimeout(() => {
      seat.style.cssText = ''
    }, 500)
    return seat
  },
  /** Replaces a seat with a new one that has these characters. */
  replacePlayer(old: Player, character?: string, character2?: string): Player {
    const { players, dead } = game
    discardAllCards(old)
    old.removed = true
    players.remove(old)
    dead.remove(old)
    old.delete()
    const seat = createSeat(character, character2)
    seat.dataset.position = old.dataset.position
    players.push(seat)

    seat.nextSeat = old.nextSeat === old ? seat : old.nextSeat
    seat.previousSeat = old.previousSeat === old ? seat : old.previousSeat
    seat.nextSeat.previousSeat = seat
    seat.previousSeat.nextSeat = seat
    for (const [along, back, by] of [
      ['next', 'previous', 'nextSeat'],
      ['previous', 'next', 'previousSeat'],
    ] as const) {
      let neighbour = seat[by]
      while (neighbour.isDead()) neighbour = neighbour[by]
      seat[along] = neighbour
      neighbour[back] = seat
    }
    if (_status.roundStart === old) _status.roundStart = seat
    return seat
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
