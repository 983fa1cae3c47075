/** The grace period after a disconnect: the game is paused until the guests have reconnected, or until the timeout. */

declare global {
  interface Status {
    /** The room is kept for guests who may reconnect. */
    protectingroom?: boolean
  }
}

const missingSeats = new Set<Player>()
let graceTimer: ReturnType<typeof setTimeout> | undefined

export const endGracePeriod = (): void => {
  if (!graceTimer) return
  clearTimeout(graceTimer)
  graceTimer = undefined
  missingSeats.clear()
  Object.assign(_status, { protectingroom: false, paused2: false })
  ui.create.connecting(true)
  game.loop()
}

/** Starts a grace period. It ends early when all `seats` have reconnected. Without `seats`, the first reconnect ends it. */
export const startGracePeriod = (timeoutMs: number, onTimeout: () => void, seats: (Player | undefined)[] = []): void => {
  if (graceTimer) return
  for (const seat of seats) if (seat) missingSeats.add(seat)
  Object.assign(_status, { protectingroom: true, paused2: !!lib.host && !_status.waitingForPlayer })
  graceTimer = setTimeout(() => {
    endGracePeriod()
    onTimeout()
  }, timeoutMs)
}

export const markReconnected = (seat?: Player): void => {
  if (seat) missingSeats.delete(seat)
  if (!missingSeats.size) endGracePeriod()
}
