/** The sides take turns: a leader, then its minions slot by slot. */
declare global {
  interface Game {
    stoneLoop(first: Player): void
  }
}

const giveTurn = (seat: Player): void => {
  for (const run of lib.onphase) run()
  seat.phase()
}

/** The loop's player may have died in its turn: its side and its slots still hold. */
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
