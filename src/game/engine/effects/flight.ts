/** Copies of cards that fly across the table while the cards themselves change zones. */
declare global {
  interface GameEvent {
    /** The thrown copy that this event may wait for. It is forgotten when it has landed. */
    waitingForTransition?: Card
  }
}

/** Remembers the flight of a card's thrown copy, so that `awaitLanding` can wait for it. */
export const watchFlight = (event: GameEvent, card?: Card): void => {
  const copy = card?.clone
  if (!lib.config.sync_speed || !copy?.isConnected) return
  event.waitingForTransition = copy
  copy.listenTransition(() => {
    event.waitingForTransition = undefined
    if (_status.waitingForTransition === copy) game.resume()
  })
}

/** Pauses until the watched copy has landed, or for a moment when none is flying. */
export const awaitLanding = (event: GameEvent): void => {
  if (!event.waitingForTransition) return game.delayx()
  game.pause()
  _status.waitingForTransition = event.waitingForTransition
}

/** Nothing waits for cards that nobody sees. */
export const cardsOnTable = (): boolean =>
  !document.hidden && [...ui.arena.children, ...(ui.chess?.children ?? [])].some(({ classList }) => classList.contains('thrown'))

/** The copy of a card that lies on the table flies to the seat that gets the card, in a replay also what nobody saw fly. */
export const flyToSeat = (player: Player, card: Card): void => {
  if (document.hidden || card.clone?.isConnected) game.addVideo('gain2', player, get.cardsInfo([card]))
  game.broadcastAll(
    (player: Player, card: Card) => {
      if (card.clone?.isConnected) card.clone.moveDelete(player)
    },
    player,
    card,
  )
}
