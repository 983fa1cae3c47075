/** Helpers for brawls that change the identity mode. */

declare global {
  interface Game {
    /** The revealed loyalist, in the sub-mode that has one. */
    zhong?: Player
  }
  interface Status {
    /** The seat that begins if there is no lord. */
    firstAct?: Player
  }
}

/** Returns the seat whose role is public. */
export const getPublicSeat = (): Player => (_status.mode === 'zhong' ? game.zhong : game.zhu)!

/** Changes options for this page only. The stored options of the player stay as they are. */
export const overrideOptions = (options: Record<string, unknown>): void => void Object.assign(lib.config.mode_config.identity, options)

/** Runs a function when the recording of the replay has begun. During `gameStart`, it has not begun yet. */
export const runAfterRecordingStarts = (run: () => void): void => void game.createEvent('recordSeats', false).setContent([run])

export const recordSeats = (): void =>
  runAfterRecordingStarts(() => {
    for (const seat of game.players) {
      game.addVideo('directgain', seat, get.cardsInfo(seat.getCards('h')))
      game.addVideo('directequip', seat, get.cardsInfo(seat.getCards('e')))
      for (const card of seat.getCards('j')) game.addVideo('addJudge', seat, [get.cardInfo(card)])
      game.addVideo('link', seat, seat.isLinked())
      game.addVideo('turnOver', seat, seat.isTurnedOver())
      seat.update()
    }
  })
