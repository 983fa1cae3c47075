/** Puts the seats of a scene at the table, with their characters and cards. */
import { createSceneCards } from './cards.ts'
import { listSeatCharacters } from './record.ts'

declare global {
  interface Seat {
    brawlinfo?: SeatEntry
  }
}

/** Returns copies of the entries in seat order, starting with the local player. Assigns missing positions. */
const assignPositions = (players: SeatEntry[]): SeatEntry[] => {
  const taken = players.map(({ position }) => position)
  const placeCount = Math.max(players.length, ...taken)
  const free = Array.from({ length: placeCount }, (_, i) => i + 1).filter((place) => !taken.includes(place))
  const entries = players.map((entry) => ({ ...entry, position: entry.position || free.randomRemove() }))
  const playable = entries.filter(({ playercontrol }) => playercontrol)
  const localEntry = (playable.length ? playable : entries).randomGet()
  const countPlacesFromLocalEntry = ({ position }: SeatEntry): number => (position - localEntry.position + placeCount) % placeCount
  return entries.sort((a, b) => countPlacesFromLocalEntry(a) - countPlacesFromLocalEntry(b))
}

/** Shows the characters that the scene defines. Leaves space for a character that is chosen later. */
const showCharacters = (seat: Player, [main, second]: string[]): void => {
  const { node } = seat
  if (main !== 'random' && second !== 'random') return void seat.init(main, second)
  const fixed = main === 'random' ? second : main
  if (!fixed || fixed === 'random') return
  seat.init(fixed, fixed, false)
  for (const part of fixed === main ? [node.avatar2, node.name2] : [node.avatar, node.name]) part.hide()
}

const setUpSeat = (seat: Player, entry: SeatEntry): void => {
  seat.brawlinfo = entry
  seat.identity = entry.identity
  seat.setIdentity()
  seat.node.marks.hide()
  showCharacters(seat, listSeatCharacters(entry))
  if (entry.linked) seat.addLink()
  seat.classList.toggle('turnedover', !!entry.turnedover)
  seat.directgain(createSceneCards(entry.handcards))
  seat.directequip(createSceneCards(entry.equips))
  seat.node.judges.append(...createSceneCards(entry.judges))
  ui.updatej(seat)
}

export const setUpSeats = ({ players }: Scene): void => {
  const entries = assignPositions(players)
  const firstPosition = Math.min(...entries.map(({ position }) => position))
  let seat = game.me
  for (const entry of entries) {
    setUpSeat(seat, entry)
    if (entry.position === firstPosition) _status.firstAct = seat
    seat = seat.next
  }
}
