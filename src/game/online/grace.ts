/** The grace period after a disconnect: the game is paused until the guests have reconnected, or until the timeout. */

declare global {
  interface Status {
    /** The room is kept for guests who may reconnect. */
    protectingroom?: boolean
  }
}

const missing = new Set<Player>()
let timer: ReturnType<typeof setTimeout> | undefined

export const endGracePeriod = (): void => {
  if (!timer) return
  clearTimeout(timer)
  timer = undefined
  missing.clear()
  Object.assign(_status, { protectingroom: false, paused2: false })
  ui.create.connecting(true)
  game.loop()
}

/** Starts a grace period. It ends early when all of these seats have reconnected, or without `seats`, when any guest has. */
export const startGracePeriod = (timeoutMs: number, onTimeout: () => void, seats: (Player | undefined)[] = []): void => {
  if (timer) return
  for (const seat of seats) if (seat) missing.add(seat)
  Object.assign(_status, { protectingroom: true, paused2: !!lib.host && !_status.waitingForPlayer })
  timer = setTimeout(() => {
    endGracePeriod()
    onTimeout()
  }, timeoutMs)
}

export const markReconnected = (seat?: Player): void => {
  if (seat) missing.delete(seat)
  if (!missing.size) endGracePeriod()
}
