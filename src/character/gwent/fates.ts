/** Gives each seat of `event.$seats` a random effect. `event.$good` selects the good effects. */
export const applyRandomEffects: Steps = [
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
