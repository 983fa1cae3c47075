/** Something by chance befalls each seat of `event.$seats` in turn: something good when `event.$good` is set. */
export const fates: Steps = [
  ({ event, player }) => {
    const seat: Player | undefined = event.$seats.shift()
    if (!seat) return game.delay()
    event.redo()
    if (!seat.isIn()) return
    if (event.$good) seat.getBuff(false)
    else seat.getDebuff(false)
    seat.addExpose(0.1)
    player.line(seat, 'green')
  },
]
