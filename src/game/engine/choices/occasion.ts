/** Offers cards that can only be used when a certain event happens, not in the play phase. */
import { define } from '../../base/define.ts'

const isOfferedByChoice = (card: CardLike, player: Player, choice?: GameEvent): boolean =>
  get.autoViewAs(card).name === (choice ?? _status.event).$offered && lib.filter.cardEnabled(card, player, 'forceEnable')

const playerMethods = {
  /** Asks this seat whether to use `card` now. */
  offerUse(this: Player, card: Card): GameEvent {
    return this.chooseToUse(`是否使用${get.translation(card)}？`)
      .set('$card', card)
      .set('filterCard', (held, player) => held === _status.event.$card && lib.filter.filterCard(held, player))
  },
  /**
   * Asks this seat whether to use a card with this name on `target`. The content of the card can call `event.getOccasion()` to get the
   * event that caused the offer.
   */
  offerCard(this: Player, name: string, target: Player, question = get.prompt(name, target, this).replace('发动', '使用')): GameEvent {
    return this.chooseToUse(question, target, -1).set('filterCard', isOfferedByChoice).set('$offered', name)
  },
}
define(lib.element.player, playerMethods)

const eventMethods = {
  /** Whether a card with this name can be used in this choice. */
  mayUse(this: GameEvent, name: string): boolean {
    if (this.name !== 'chooseToUse') return false
    const viewAs = this.skill && lib.skill[this.skill].viewAs
    return (viewAs as ViewAs)?.name === name || !!this.filterCard?.({ name }, this.player, this)
  },
  /** Returns the event because of which `offerCard()` has offered a card. Returns undefined if the card was used without `offerCard()`. */
  getOccasion(this: GameEvent): GameEvent | undefined {
    const choice = this.name === 'chooseToUse' ? this : this.getParent('chooseToUse')
    return choice.$offered ? choice.getTrigger() : undefined
  },
}
define(lib.element.event, eventMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent extends Of<typeof eventMethods> {}
}
