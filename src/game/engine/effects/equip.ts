/** Equips a card, and discards the card that was in the same slot. */
import { queueEvent } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { flyToSeat } from './flight.ts'
import { restoreDestroyed, discardStrayCards } from './gain.ts'
import { queueCardContent } from './lose.ts'
import { playSound } from './sounds.ts'

const playerMethods = {
  /** Equips a card. With `draw`, the animation shows the card coming from the draw pile. */
  equip(this: Player, card: Card, draw?: boolean): GameEvent {
    const event = queueEvent(this, 'equip')
    event.card = card
    if (draw) event.draw = true
    event._oncancel = () => {
      discardStrayCards([card])
      this.equiping = undefined
    }
    return event
  },
  /** Searches the draw pile, then the discard pile, for an equipment card. Equips and returns the first one. */
  equipFromPiles(this: Player): Card | undefined {
    const card = this.isIn() ? get.cardPile((each) => get.type(each) === 'equip') : null
    if (!card) return undefined
    // Remove the card from the pile now. Otherwise a skill that reacts to the loss of the old equipment could draw the card.
    ui.special.append(card.fix())
    this.equip(card, true).delay = true
    return card
  },
  /** Equips cards immediately, without an event. Does not replace equipment, and no skill reacts. */
  directequip(this: Player, cards: Card[]): void {
    for (const card of cards) this.$equip(card)
    if (!_status.video) game.addVideo('directequip', this, get.cardsInfo(cards))
  },
}

const getCardsInSameSlot = (player: Player, card: Card): Card[] =>
  player.getCards('e', (worn: Card) => get.subtype(worn) === get.subtype(card))

/** The argument of the steps of `equip`. The card is always a real card. */
type EquipStep = Step & { card: Card }

const equipSteps = [
  ({ card }: EquipStep) => {
    const owner = get.owner(card)
    if (owner) owner.lose(card, ui.special).type = 'equip'
  },
  ({ event, player, card }: EquipStep) => {
    if (event.cancelled) return event.finish()
    restoreDestroyed(card, player)
    if (card.destroyed) return event.finish()
    if (!event.draw) return
    game.delay(0, 300)
    player.$draw(card)
  },
  ({ event, player, card }: EquipStep) => {
    flyToSeat(player, card)
    player.equiping = true
    const worn = getCardsInSameSlot(player, card)
    if (!worn.length) return
    player.lose(worn)
    event.swapped = true
  },
  ({ event, player, card }: EquipStep) => {
    if (player.isMin() || getCardsInSameSlot(player, card).length) {
      card.discard()
      player.equiping = undefined
      return event.finish()
    }
    playSound('effect', get.subtype(card)!)
    player.$equip(card)
    game.addVideo('equip', player, get.cardInfo(card))
    game.log(player, '装备了', card)
  },
  ({ event, player, card }: EquipStep) => {
    const { onEquip, filterEquip, equipDelay } = lib.card[card.name]
    if (onEquip && (!filterEquip || filterEquip(card, player))) {
      queueCardContent('equip_', player, card, onEquip)
      if (equipDelay !== false) game.delayx()
    }
    player.equiping = undefined
    if (event.delay) game.delayx()
  },
]

const steps: Record<string, Steps> = {
  /** The default content of equipment cards. */
  equipCard: [({ target, card }) => target.equip(card as Card)],
  equip: equipSteps as Steps,
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface CardKind {
    /** Returns whether the card's `onEquip` runs when a seat equips it. */
    filterEquip?(card: CardLike, player: Player): unknown
  }
  interface GameEvent {
    draw?: boolean
    /** The equipped card has replaced another one in the same slot. */
    swapped?: boolean
  }
}
