/** Handlers that replay each type of record. To add a type, add a handler with its name in this folder. */
import { define } from '../../base/define.ts'

declare global {
  interface Game {
    /** Handlers by type of record. For records about a seat, the seat is the first argument. */
    videoContent: Record<string, (...record: any[]) => void>
  }
}
game.videoContent = {}

type ReplayHandler = (...record: any[]) => void

const addHandlers = (handlers: Record<string, ReplayHandler>, wrap: (handler: ReplayHandler) => ReplayHandler): void =>
  define(game.videoContent, Object.fromEntries(Object.entries(handlers).map(([type, handler]) => [type, wrap(handler)])))

/** Adds handlers for records about the whole table. The handlers receive only the content. */
export const addTableHandlers = (handlers: Record<string, (content: any) => void>): void =>
  addHandlers(
    handlers,
    (handler) =>
      (...record) =>
        handler(record.at(-1)),
  )

/** Adds handlers for records about a seat. Incomplete records are skipped. */
export const addSeatHandlers = (handlers: Record<string, (seat: Player, content: any) => void>): void =>
  addHandlers(handlers, (handler) => (seat, content) => {
    if (get.itemtype(seat) === 'player' && (content !== undefined || handler.length < 2)) handler(seat, content)
  })

/** Returns the seat at a recorded position. On a board, records may refer to a dead unit by its last cell. */
export const findSeatAt = (position: unknown): Player | undefined => {
  if (Object.hasOwn(game.playerMap, String(position))) return game.playerMap[String(position)]
  return game.chess ? game.dead.findLast(({ dataset }) => dataset.position === String(position)) : undefined
}

/** Updates the map from positions to seats. On a board, the mode does that. */
export const updateSeatMap = (): void => {
  if (!game.chess) game.playerMap = Object.fromEntries([...game.players, ...game.dead].map((seat) => [seat.dataset.position, seat]))
}
