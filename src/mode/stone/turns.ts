/** The turn order: a leader, then its minions by slot, then the other side. */

declare global {
  interface Game {
    stoneLoop(first: Player): void
  }
}

const giveTurn = (seat: Player): void => {
  for (const run of lib.onphase) run()
  seat.phase()
}

/** Runs the turns. If a leader dies in its turn, its minions still act, and then the other side. */
export const loopTurns = (first: Player, beforeLeader?: () => void): void => {
  game.createEvent('phaseLoop').setContent([
    ({ event, player }) => {
      beforeLeader?.()
      event.num = 0
      giveTurn(player)
    },
    ({ event, player, num }) => {
      const slots = player.actcharacterlist!
      if (num >= slots.length) return
      if (slots[num]) giveTurn(slots[num])
      event.num++
      event.redo()
    },
    ({ event, player }) => {
      event.player = player.getEnemy()
      event.goto(0)
    },
  ]).player = first
}

export default {
  game: { stoneLoop: (first: Player): void => loopTurns(first, () => (_status.roundStart = game.me)) },
} satisfies Partial<ModeModule>
