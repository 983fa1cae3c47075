/** Turns cards into other cards, without moving them. No skill reacts. */
import { define } from '../../base/define.ts'
import { queueCardContent } from './lose.ts'

/** Turns a card into another card. If `face` is only a name, the suit and the number stay the same. Runs on every page. */
export const changeFace = (card: Card, face: string | PileRow): void => {
  card.standFor()
  card.init(typeof face === 'string' ? [card.suit, card.number, face, lib.card[face]?.nature && card.nature] : face)
}

const playerMethods = {
  /** Turns a card of this seat into another card. The card keeps its `storage`. */
  transformCard(this: Player, card: Card, face: string | PileRow): void {
    const worn = get.position(card) === 'e'
    if (worn) this.removeEquipTrigger(card)
    game.addVideo('transform', this, [get.cardInfo(card), face])
    game.broadcastAll(changeFace, card, face)
    if (!worn) return
    this.addEquipTrigger()
    // `removeEquipTrigger()` runs `onLose` for cards with `clearLose`, so their `onEquip` must run here.
    const { clearLose, onEquip } = lib.card[card.name]
    if (clearLose && onEquip) queueCardContent('equip_', this, card, onEquip)
  },
  /** Like `transformCard()`, but puts a copy of the old card into the discard pile. The new card leaves the game at the next reshuffle. */
  supplantCard(this: Player, card: Card, name: string): void {
    const old = game.createCard(card)
    ;[old.storage, card.storage] = [card.storage, old.storage]
    old.discard()
    this.transformCard(card, name)
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
