/** Copies of cards that fly across the table while the cards themselves change zones. */

declare global {
  interface GameEvent {
    /** The thrown copy that `awaitLanding()` waits for. Undefined after the copy has landed. */
    waitingForTransition?: Card
  }
}

/** Makes `awaitLanding()` wait until the thrown copy of this card has landed. */
export const watchFlight = (event: GameEvent, card?: Card): void => {
  const copy = card?.clone
  if (!lib.config.sync_speed || !copy?.isConnected) return
  event.waitingForTransition = copy
  copy.listenTransition(() => {
    event.waitingForTransition = undefined
    if (_status.waitingForTransition === copy) game.resume()
  })
}

/** Pauses until the copy from `watchFlight()` has landed. Without a copy, pauses briefly. */
export const awaitLanding = (event: GameEvent): void => {
  if (!event.waitingForTransition) return game.delayx()
  game.pause()
  _status.waitingForTransition = event.waitingForTransition
}

/** Returns whether thrown cards are visible. If not, there is no need to wait for them. */
export const areThrownCardsVisible = (): boolean =>
  !document.hidden && [...ui.arena.children, ...(ui.chess?.children ?? [])].some(({ classList }) => classList.contains('thrown'))

/** Moves the thrown copy of a card to the seat that gets the card. */
export const flyToSeat = (player: Player, card: Card): void => {
  // A hidden tab shows no copies, but replays need the animation.
  if (document.hidden || card.clone?.isConnected) game.addVideo('gain2', player, get.cardsInfo([card]))
  game.broadcastAll(
    (player: Player, card: Card) => {
      if (card.clone?.isConnected) card.clone.moveDelete(player)
    },
    player,
    card,
  )
}
