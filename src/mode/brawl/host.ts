/** What brawls do to the role game that hosts them. */
declare global {
  interface Game {
    /** The revealed loyalist, in that sub-mode. */
    zhong?: Player
  }
  interface Status {
    /** Begins, where there is no lord. */
    firstAct?: Player
  }
}

/** The seat whose role everybody knows. */
export const openSeat = (): Player => (_status.mode === 'zhong' ? game.zhong : game.zhu)!

/** For this page only: the player's own options stay as they are stored. */
export const overrideOptions = (options: Record<string, unknown>): void => void Object.assign(lib.config.mode_config.identity, options)

/** The recording begins after `gameStart`: what the seats have by then is told to the replay afterwards. */
export const recordSeats = (): void => {
  const tell = (): void => {
    for (const seat of game.players) {
      game.addVideo('directgain', seat, get.cardsInfo(seat.getCards('h')))
      game.addVideo('directequip', seat, get.cardsInfo(seat.getCards('e')))
      for (const card of seat.getCards('j')) game.addVideo('addJudge', seat, [get.cardInfo(card)])
      game.addVideo('link', seat, seat.isLinked())
      game.addVideo('turnOver', seat, seat.isTurnedOver())
      seat.update()
    }
  }
  game.createEvent('recordSeats', false).setContent([tell])
}
