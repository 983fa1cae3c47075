/** A game whose guests were all cut off stands until they are back, but not for ever. */

declare global {
  interface Status {
    /** Guests are expected back: the room is kept for them. */
    protectingroom?: boolean
  }
}

const missing = new Set<Player>()
let end: ReturnType<typeof setTimeout> | undefined

export const endGracePeriod = (): void => {
  if (!end) return
  clearTimeout(end)
  end = undefined
  missing.clear()
  Object.assign(_status, { protectingroom: false, paused2: false })
  ui.create.connecting(true)
  game.loop()
}

/** For so many milliseconds, and for these seats. Where nobody is named, whoever comes first ends it. */
export const startGracePeriod = (patience: number, inVain: () => void, seats: (Player | undefined)[] = []): void => {
  if (end) return
  for (const seat of seats) if (seat) missing.add(seat)
  Object.assign(_status, { protectingroom: true, paused2: !!lib.host && !_status.waitingForPlayer })
  end = setTimeout(() => {
    endGracePeriod()
    inVain()
  }, patience)
}

/** This one is here again. */
export const markReconnected = (seat?: Player): void => {
  if (seat) missing.delete(seat)
  if (!missing.size) endGracePeriod()
}
