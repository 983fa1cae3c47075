/** Swaps the positions of seats, and gives the local player another seat. */
import { define } from '../../base/define.ts'

const listAllSeats = (): Player[] => [...game.players, ...game.dead]

/** Rotates the table so that the seat at this position comes to the bottom. */
const rotateTable = (bottom: number): void => {
  const seats = listAllSeats()
  for (const seat of seats) seat.sitAt((Number(seat.dataset.position) - bottom + seats.length) % seats.length)
}

/** Turns off the transitions of seats. Returns a function that turns them on again. */
const disableTransitions = (seats: Player[]): (() => void) => {
  for (const seat of seats) {
    seat.style.transition = 'none'
    ui.refresh(seat)
  }
  return () => {
    for (const seat of seats) seat.style.transition = ''
  }
}

const swapPositions = (player1: Player, player2: Player): void => {
  const places = [player1.dataset.position, player2.dataset.position]
  game.addVideo('swapSeat', null, places)
  ;[player2.dataset.position, player1.dataset.position] = places
  game.arrangePlayers()
  if (game.chess || !places.includes('0')) return
  // Keep the same seat at the bottom of the table.
  rotateTable(Number(places[0] === '0' ? player1.dataset.position : player2.dataset.position))
}

/** Gives the local player control of a seat, and shows its hand. */
const takeControl = (seat: Player, inFront: boolean): void => {
  for (const row of [game.me.node.handcards1, game.me.node.handcards2]) row.remove()
  const last = game.me
  game.me = seat
  if (!inFront && last.isDead()) last.$die()
  const { handcards1, handcards2 } = seat.node
  for (const [row, container] of [
    [handcards1, ui.handcards1Container!],
    [handcards2, ui.handcards2Container!],
  ]) {
    row.animate('start')
    row.fix()
    if (inFront) container.prepend(row)
    else container.append(row)
  }
  ui.handcards1 = handcards1
  ui.handcards2 = handcards2
  ui.updatehl()
}

/** If the local player is alive, shows the usual controls instead of those for dead players. */
const showControls = (): void => {
  if (!game.me.isAlive()) return
  ui.auto.show()
  ui.wuxie.show()
  for (const name of ['revive', 'swap', 'restart', 'continue_game'] as const) {
    ui[name]?.close()
    delete ui[name]
  }
}

const gameMethods = {
  /** Swaps two seats. With `before`, moves `player1` directly before `player2` instead. */
  swapSeat(player1: Player, player2: Player, prompt?: boolean, before?: boolean, noanimate?: boolean): void {
    const enableTransitions = noanimate ? disableTransitions([player1, player2]) : undefined
    if (before) {
      for (let left = listAllSeats().length + 1; left && player1.next !== player2; left--) swapPositions(player1, player1.next)
      if (prompt !== false) game.log(player1, '将座位移至', player2, '前')
    } else {
      swapPositions(player1, player2)
      if (prompt !== false) game.log(player1, '和', player2, '交换了座位')
    }
    if (enableTransitions) setTimeout(enableTransitions, 200)
  },
  /** Gives the local player this seat, and moves it to the bottom of the table. With two arguments, toggles between the two seats. */
  swapPlayer(player: Player, player2?: Player): void {
    if (player2) {
      if (player === game.me) game.swapPlayer(player2)
      else if (player2 === game.me) game.swapPlayer(player)
    } else {
      if (player === game.me) return
      setTimeout(disableTransitions(listAllSeats()), 100)
      game.addVideo('swapPlayer', player, get.cardsInfo(player.getCards('h')))
      if (!game.chess) rotateTable(Number(player.dataset.position))
      takeControl(player, false)
    }
    showControls()
    if (lib.config.mode === 'identity') game.me.setIdentity(game.me.identity)
  },
  /** Gives the local player this seat without moving any seats. */
  swapControl(player: Player): void {
    if (player === game.me) return
    takeControl(player, true)
    game.addVideo('swapControl', player, get.cardsInfo(player.getCards('h')))
    showControls()
  },
  swapPlayerAuto(player: Player): void {
    if (game.modeSwapPlayer) game.modeSwapPlayer(player)
    else game.swapPlayer(player)
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
