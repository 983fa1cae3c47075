/** Saves the cards of all seats and restores them later. No skill reacts. */
import { define } from '../../base/define.ts'
import { showDelayedTrick } from '../effects/delayed.ts'

declare global {
  /** The cards of a seat. If a card is used as a delayed trick, `viewAs` is the id of that trick. */
  interface Holdings {
    player: Player
    h: Card[]
    e: Card[]
    j: [card: Card, viewAs?: string][]
  }
}

const discardAllCards = (player: Player): void => {
  const cardsByZone = ['h', 'e', 'j'].map((zone) => player.getCards(zone))
  player.removeEquipTrigger()
  game.addVideo(
    'lose',
    player,
    cardsByZone.map((cards) => get.cardsInfo(cards)),
  )
  game.broadcastAll((cards: Card[]) => cards.forEach((card) => card.discard()), cardsByZone.flat())
}

/** Returns the card itself if it is in a pile, and otherwise a copy. */
const findOrCopy = (card: Card): Card => {
  _status.discarded?.remove(card)
  return card.isInPile() ? card : game.createCard(card)
}

const returnCards = ({ player, h, e, j }: Holdings): void => {
  player.directgain(h.map(findOrCopy).reverse())
  player.directequip(e.map(findOrCopy))
  for (const [card, viewAs] of j.filter(([card]) => card.isInPile()).reverse()) {
    game.broadcastAll(showDelayedTrick, player, findOrCopy(card), viewAs)
    game.addVideo('addJudge', player, [get.cardInfo(card), viewAs])
  }
  player.update()
}

const gameMethods = {
  /** Returns the cards of all living seats. */
  snapshotCards(): Holdings[] {
    return game.players.map((player) => ({
      player,
      h: player.getCards('h'),
      e: player.getCards('e'),
      j: player.getCards('j').map((card) => [card, card.viewAs]),
    }))
  },
  /** Gives the living seats the cards that they had when the snapshot was taken. Delayed tricks only return if they are in a pile. */
  restoreCards(snapshot: Holdings[]): void {
    const holdingsOfLivingSeats = snapshot.filter(({ player }) => player.isAlive())
    for (const { player } of holdingsOfLivingSeats) discardAllCards(player)
    for (const holdings of holdingsOfLivingSeats) returnCards(holdings)
    ui.updatePile()
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
