/** Uses cards on random targets, and checks whether a use can be repeated. */
import { define } from '../../base/define.ts'

const playerMethods = {
  /** Uses a virtual card on random targets. Returns false if there are none. The AI learns nothing about roles from this use. */
  useAtRandom(this: Player, name: string): boolean {
    const { multitarget, notarget, selectTarget } = lib.card[name]
    if (multitarget || notarget || !selectTarget || typeof selectTarget === 'function') return false
    const seats = game.filterPlayer((seat) => this.canUse(name, seat)).sortBySeat(this)
    const [fewest, most] = get.select(selectTarget)
    if (!seats.length || !fewest || seats.length < fewest) return false
    this.useCard({ name }, fewest === -1 ? seats : seats.randomGets(get.rand(fewest, most)), 'noai')
    return true
  },
}
define(lib.element.player, playerMethods)

const eventMethods = {
  /** Returns whether a basic card or plain trick could be used on the same targets again, regardless of range and limits. */
  isRepeatable(this: GameEvent): boolean {
    const { player, card, targets, addedTargets = [] } = this
    const { type, complexTarget } = lib.card[card.name]
    if (!targets.length || complexTarget || (type !== 'basic' && type !== 'trick')) return false
    return (
      targets.every((target) => target.isIn() && player.canUse(card, target, false)) &&
      // Skills cannot protect added targets, so only the card's own rules are checked.
      addedTargets.every((seat) => seat.isIn() && lib.filter.targetEnabled3(card, player, seat))
    )
  },
}
define(lib.element.event, eventMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent extends Of<typeof eventMethods> {}
}
