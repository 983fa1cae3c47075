/** Cards that become other cards where they lie. No skill hears of it. */
import { define } from '../../base/define.ts'
import { runBodies } from './lose.ts'

/** Runs on every page. With only a name, suit and number stay, and a nature where the new kind can have one. */
export const reface = (card: Card, face: string | PileRow): void => {
  card.standFor()
  card.init(typeof face === 'string' ? [card.suit, card.number, face, lib.card[face]?.nature && card.nature] : face)
}

const effects = {
  /** Gives a card of this seat another name or a whole other face, and a worn one the skills of that name. It keeps its storage. */
  transformCard(this: Player, card: Card, face: string | PileRow): void {
    const worn = get.position(card) === 'e'
    if (worn) this.removeEquipTrigger(card)
    game.addVideo('transform', this, [get.cardInfo(card), face])
    game.broadcastAll(reface, card, face)
    if (!worn) return
    this.addEquipTrigger()
    // What was cleared away with the old skills, such as a mark, is set up again.
    const { clearLose, onEquip } = lib.card[card.name]
    if (clearLose && onEquip) runBodies('equip_', this, card, onEquip)
  },
  /** The same, but the old card goes on as a copy in the discard pile, and the new one leaves the game at a reshuffle. */
  supplantCard(this: Player, card: Card, name: string): void {
    const old = game.createCard(card)
    ;[old.storage, card.storage] = [card.storage, old.storage]
    old.discard()
    this.transformCard(card, name)
  },
}
define(lib.element.player, effects)

declare global {
  interface Player extends Of<typeof effects> {}
}
