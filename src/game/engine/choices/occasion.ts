/** Cards that are not used in the play phase but at an occasion, at which a global skill offers them. */
import { define } from '../../base/define.ts'

const fits = (card: CardLike, player: Player, choice?: GameEvent): boolean =>
  get.autoViewAs(card).name === (choice ?? _status.event).$offered && lib.filter.cardEnabled(card, player, 'forceEnable')

const builders = {
  /** Asks this seat whether it uses this very card of its hand now. */
  offerUse(this: Player, card: Card): GameEvent {
    return this.chooseToUse(`是否使用${get.translation(card)}？`)
      .set('$card', card)
      .set('filterCard', (held, player) => held === _status.event.$card && lib.filter.filterCard(held, player))
  },
  /** Asks this seat to use a card of that name on that seat. The card's content finds the occasion with `event.getOccasion()`. */
  offerCard(this: Player, name: string, target: Player, question = get.prompt(name, target, this).replace('发动', '使用')): GameEvent {
    return this.chooseToUse(question, target, -1).set('filterCard', fits).set('$offered', name)
  },
}
define(lib.element.player, builders)

const methods = {
  /** Whether this is a use choice that may end with a card of that name, which leaves the hand one card smaller. */
  mayUse(this: GameEvent, name: string): boolean {
    if (this.name !== 'chooseToUse') return false
    const viewAs = this.skill && lib.skill[this.skill].viewAs
    return (viewAs as ViewAs)?.name === name || !!this.filterCard?.({ name }, this.player, this)
  },
  /** In the choice of an offered card, or below it: the event at which it was offered. */
  getOccasion(this: GameEvent): GameEvent | undefined {
    const choice = this.name === 'chooseToUse' ? this : this.getParent('chooseToUse')
    return choice.$offered ? choice.getTrigger() : undefined
  },
}
define(lib.element.event, methods)

declare global {
  interface Player extends Of<typeof builders> {}
  interface GameEvent extends Of<typeof methods> {}
}
