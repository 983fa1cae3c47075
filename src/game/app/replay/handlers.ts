/** How a replay shows each type of record again. A new type is one entry in a table of this folder, under the name that `addVideo` is given. */
import { define } from '../../base/define.ts'

declare global {
  interface Game {
    /** By the type of the record. A record about a seat hands over the seat, too. */
    videoContent: Record<string, (...record: any[]) => void>
  }
}
game.videoContent = {}

type Show = (...record: any[]) => void

const declare = (handlers: Record<string, Show>, wrap: (show: Show) => Show): void =>
  define(game.videoContent, Object.fromEntries(Object.entries(handlers).map(([type, show]) => [type, wrap(show)])))

/** Records about the whole table; some writers name a seat all the same. */
export const showTable = (handlers: Record<string, (content: any) => void>): void =>
  declare(
    handlers,
    (show) =>
      (...record) =>
        show(record.at(-1)),
  )

/** Records about a seat: nothing happens when it, or what the record should hold, is not there. */
export const showSeat = (handlers: Record<string, (seat: Player, content: any) => void>): void =>
  declare(handlers, (show) => (seat, content) => {
    if (get.itemtype(seat) === 'player' && (content !== undefined || show.length < 2)) show(seat, content)
  })

/** A seat by its position, as records name it. The dead of a board have left their cell, and may still be named by it. */
export const seatAt = (position: unknown): Player | undefined => {
  if (Object.hasOwn(game.playerMap, String(position))) return game.playerMap[String(position)]
  return game.chess ? game.dead.findLast(({ dataset }) => dataset.position === String(position)) : undefined
}

/** Notes where everybody sits. On a board the mode keeps the map. */
export const mapSeats = (): void => {
  if (!game.chess) game.playerMap = Object.fromEntries([...game.players, ...game.dead].map((seat) => [seat.dataset.position, seat]))
}
