/** Uses that nobody aims: a card on targets by chance, and a use once more. */
import { define } from '../../base/define.ts'

const uses = {
  /** Uses a card of nothing on seats by chance, and tells whether it could. It shows nothing of the seat's role. */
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
define(lib.element.player, uses)

const methods = {
  /** Of a finished use: a basic card or plain trick that could be used on the same seats again, range and limits aside. */
  isRepeatable(this: GameEvent): boolean {
    const { player, card, targets, addedTargets = [] } = this
    const { type, complexTarget } = lib.card[card.name]
    if (!targets.length || complexTarget || (type !== 'basic' && type !== 'trick')) return false
    return (
      targets.every((target) => target.isIn() && player.canUse(card, target, false)) &&
      // No skill protects a seat that goes with the target.
      addedTargets.every((seat) => seat.isIn() && lib.filter.targetEnabled3(card, player, seat))
    )
  },
}
define(lib.element.event, methods)

declare global {
  interface Player extends Of<typeof uses> {}
  interface GameEvent extends Of<typeof methods> {}
}
