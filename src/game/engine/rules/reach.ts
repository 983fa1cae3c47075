/** How far a seat reaches, and how far away it is for others. */
import { define } from '../../base/define.ts'
import { worn } from '../queries/distance.ts'

const reach = {
  getAttackRange(this: Player): number {
    const skills = game.checkMod(this, this, game.checkMod(this, this, 0, 'globalFrom', this), 'attackFrom', this)
    return 1 - skills - worn(this, 'globalFrom') - worn(this, 'attackFrom')
  },
  /** By how much others come nearer. */
  getGlobalFrom(this: Player): number {
    return -game.checkMod(this, this, 0, 'globalFrom', this) - worn(this, 'globalFrom')
  },
  /** By how much the seat is farther away for others. */
  getGlobalTo(this: Player): number {
    return game.checkMod(this, this, 0, 'globalTo', this) + worn(this, 'globalTo')
  },
  distanceTo(this: Player, other: Player, method?: string): number {
    return get.distance(this, other, method)
  },
  distanceFrom(this: Player, other: Player, method?: string): number {
    return get.distance(other, this, method)
  },
}
define(lib.element.player, reach)

declare global {
  interface Player extends Of<typeof reach> {}
}
