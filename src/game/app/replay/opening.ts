/** Replays the first record: seats all players, and sets up the table of the recorded mode. */
import { updateSeatMap, addSeatHandlers, addTableHandlers } from './handlers.ts'

declare global {
  interface Game {
    /** Builds the board from the first record of a replay. Defined by the grid modes. */
    replayOpening?(content: any): void
  }
}

type SeatSetup = (seat: Player, record: any) => void

const setTurnLabel = ({ node }: Player): void => {
  node.action.innerHTML = '行动'
}

const showRole = ({ node: { identity } }: Player, text: string, colour: string): void => {
  identity.firstElementChild!.innerHTML = text
  identity.dataset.color = colour
}

export const showActionPoints = (seat: Player, used: number | null, count: number, current: number): void =>
  (seat as Player & { updateActCount(...counts: (number | null)[]): void }).updateActCount(used, count, current)

/** Functions that set up a seat, by mode. */
const seatSetups: Record<string, SeatSetup> = {
  identity: (seat, { name, name2, identity }) => {
    seat.init(name, name2)
    seat.identity = identity
    seat.setIdentity()
  },
  stone: (seat, { name, name2, count }) => {
    seat.init(name, name2)
    seat.classList.add('noidentity')
    showActionPoints(seat, null, count, 0)
  },
  boss: (seat, { name, identity, position }) => {
    seat.init(name)
    seat.setIdentity(identity)
    seat.dataset.position = String(position)
    setTurnLabel(seat)
  },
  versus: (seat, { name, name2, identity, color }) => {
    seat.init(name, name2)
    showRole(seat, identity, color)
    setTurnLabel(seat)
  },
  /** Both characters are hidden at first. Only the kingdom of the local player is shown. */
  guozhan: (seat, { name, translate, name1, name2 }) => {
    lib.translate[name] = translate
    seat.identity = 'unknown'
    seat.init(name1, name2)
    seat.name1 = name1
    seat.classList.add('unseen_v', 'unseen2_v')
    // Marks appear when their character is revealed.
    for (const id in seat.marks) seat.dropMark(id)
    if (seat === game.me) seat.setIdentity(seat.group)
    else showRole(seat, '猜', 'unknown')
  },
}

/** Adds characters whose extension was removed. Otherwise, their seats would not show any cards. */
const addMissingCharacters = (seats: { name?: string; name1?: string; name2?: string }[]): void => {
  for (const { name, name1 = name, name2 } of seats) for (const id of [name1, name2]) if (id) lib.character[id] ??= ['male', 'qun', 4, []]
}

const createSeats = (count: number): void => {
  ui.create.players(count)
  const [me] = game.players
  game.me = me
  ui.handcards1 = ui.handcards1Container.appendChild(me.node.handcards1)
  ui.handcards2 = ui.handcards2Container.appendChild(me.node.handcards2)
}

addTableHandlers({
  init: (records: any[] & { boss?: boolean }) => {
    ui.arena.show()
    addMissingCharacters(records)
    if (game.chess) return game.replayOpening!(records)
    const mode = get.mode()
    // Exported replays lack the `boss` flag. In them, the first seat has position 0 if the local player was the boss.
    const asBoss = records.boss || records[0]?.position === '0'
    const singleHand = mode === 'versus' ? records.at(-1) === true : mode === 'boss' && !asBoss
    const seats = mode === 'versus' ? records.slice(0, -1) : records
    ui.arena.classList.add('video')
    createSeats(seats.length)
    if (singleHand) game.showSingleHand()
    if (mode === 'versus' && singleHand) game.moveSeatsUp()
    if (mode === 'boss') ui.arena.setNumber(8)
    ui.updatehl()
    game.players.forEach((seat, i) => seatSetups[mode]?.(seat, seats[i]))
    updateSeatMap()
    if (singleHand) game.onSwapControl()
    ui.updatehl()
  },
})

addSeatHandlers({
  reinit: (seat, [character, colour]: [string, string]) => {
    seat.uninit().init(character)
    seat.node.identity.dataset.color = colour
  },
  reinit2: (seat, character: string) => void seat.init(character),
})
