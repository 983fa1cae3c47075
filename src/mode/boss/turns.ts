/** The turn order. Dead challengers keep their place in it: instead of acting, they recover until they return. */

declare global {
  interface Game {
    bossPhaseLoop(): void
    /** Lets the seats act in seat order, instead of the boss after every challenger. Each round begins with `first`. */
    endAlternation?(first: Player): void
  }
  interface Seat {
    /** Whether the boss skips its next turn, because the challenger before it is dead. */
    chongzheng?: boolean
  }
  interface Status {
    /** With alternating turns, the seat that acted before the boss. */
    last?: Player
  }
}

const REVIVAL_HAND_SIZE = 4
/** A value for `roundStart` that equals no seat, so that no turn begins a new round. */
const NOBODY = true as unknown as Player

const recoverDeadChallenger = (seat: Player): void => {
  const { chongzheng } = game.bossinfo
  const visits = ++seat.storage.boss_chongzheng
  seat.hp = Math.max(0, seat.hp)
  if (seat.maxHp <= 0 || !chongzheng) return void seat.update()
  if (seat.hp < seat.maxHp) seat.hp++
  else if (seat.countCards('h') < REVIVAL_HAND_SIZE) seat.directgain(get.topCards(1))
  seat.update()
  if (visits >= chongzheng) seat.revive(seat.hp)
}

const getNextInAlternation = (seat: Player): Player => {
  const { boss } = game
  _status.roundStart = NOBODY
  if (seat === boss) {
    const next = _status.last?.nextSeat
    return next && next !== boss ? next : boss.nextSeat
  }
  _status.last = seat
  if (seat.nextSeat === boss) delete _status.roundStart
  return boss
}

const loopTurns: Steps = [
  ({ player }) => {
    if (player.chongzheng) player.chongzheng = false
    else if (player.isDead()) {
      recoverDeadChallenger(player)
      if (game.bossinfo.loopType === 2) game.boss.chongzheng = true
    } else {
      for (const run of lib.onphase) run()
      ;(player.identity === 'zhu' ? game.boss : player).phase()
    }
  },
  ({ event, player }) => {
    event.player = game.bossinfo.loopType === 2 ? getNextInAlternation(player) : player.nextSeat
    event.goto(0)
  },
]

export default {
  game: {
    bossPhaseLoop() {
      game.createEvent('phaseLoop').setContent(loopTurns).player = game.bossinfo.loopFirst?.() ?? game.boss
    },
    endAlternation(first) {
      game.bossinfo.loopType = 1
      _status.roundStart = first
      // If the alternation ends while a dead challenger recovers, the boss must not skip the next turn.
      first.chongzheng = false
    },
  },
} satisfies Partial<ModeModule>
