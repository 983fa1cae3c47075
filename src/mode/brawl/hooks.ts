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

/** The recording begins after `gameStart`: what has happened by then is told to the replay afterwards. */
export const onceRecording = (tell: () => void): void => void game.createEvent('recordSeats', false).setContent([tell])

export const recordSeats = (): void =>
  onceRecording(() => {
    for (const seat of game.players) {
      game.addVideo('directgain', seat, get.cardsInfo(seat.getCards('h')))
      game.addVideo('directequip', seat, get.cardsInfo(seat.getCards('e')))
      for (const card of seat.getCards('j')) game.addVideo('addJudge', seat, [get.cardInfo(card)])
      game.addVideo('link', seat, seat.isLinked())
      game.addVideo('turnOver', seat, seat.isTurnedOver())
      seat.update()
    }
  })
