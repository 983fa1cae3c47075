/** Turning the table back: what every seat held at some moment, and that again. No skill hears of it. */
import { define } from '../../base/define.ts'
import { layDown } from '../effects/delayed.ts'

declare global {
  /** The cards of a seat, and what those in its judgement zone stood for. */
  interface Holdings {
    player: Player
    h: Card[]
    e: Card[]
    j: [card: Card, viewAs?: string][]
  }
}

const clear = (player: Player): void => {
  const zones = ['h', 'e', 'j'].map((zone) => player.getCards(zone))
  player.removeEquipTrigger()
  game.addVideo(
    'lose',
    player,
    zones.map((cards) => get.cardsInfo(cards)),
  )
  game.broadcastAll((cards: Card[]) => cards.forEach((card) => card.discard()), zones.flat())
}

/** The card itself when it lies in a pile, else a copy. */
const recall = (card: Card): Card => {
  _status.discarded?.remove(card)
  return card.isInPile() ? card : game.createCard(card)
}

const refill = ({ player, h, e, j }: Holdings): void => {
  player.directgain(h.map(recall).reverse())
  player.directequip(e.map(recall))
  for (const [card, viewAs] of j.filter(([card]) => card.isInPile()).reverse()) {
    game.broadcastAll(layDown, player, recall(card), viewAs)
    game.addVideo('addJudge', player, [get.cardInfo(card), viewAs])
  }
  player.update()
}

const snapshots = {
  /** What the living seats hold now. */
  snapshotCards(): Holdings[] {
    return game.players.map((player) => ({
      player,
      h: player.getCards('h'),
      e: player.getCards('e'),
      j: player.getCards('j').map((card) => [card, card.viewAs]),
    }))
  },
  /** Those that still live hold that again, on every page and in the replay. A delayed trick that lies in no pile stays away. */
  restoreCards(snapshot: Holdings[]): void {
    const living = snapshot.filter(({ player }) => player.isAlive())
    for (const { player } of living) clear(player)
    for (const holdings of living) refill(holdings)
    ui.updatePile()
  },
}
define(game, snapshots)

declare global {
  interface Game extends Of<typeof snapshots> {}
}
