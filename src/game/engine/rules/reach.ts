/** The attack range of a seat, and its distances to others. */
import { define } from '../../base/define.ts'
import { getEquipmentDistance } from '../queries/distance.ts'

const playerMethods = {
  getAttackRange(this: Player): number {
    const skills = game.checkMod(this, this, game.checkMod(this, this, 0, 'globalFrom', this), 'attackFrom', this)
    return 1 - skills - getEquipmentDistance(this, 'globalFrom') - getEquipmentDistance(this, 'attackFrom')
  },
  /** Returns by how much skills and equipment shorten the distances from this seat. */
  getGlobalFrom(this: Player): number {
    return -game.checkMod(this, this, 0, 'globalFrom', this) - getEquipmentDistance(this, 'globalFrom')
  },
  /** Returns by how much skills and equipment lengthen the distances to this seat. */
  getGlobalTo(this: Player): number {
    return game.checkMod(this, this, 0, 'globalTo', this) + getEquipmentDistance(this, 'globalTo')
  },
  distanceTo(this: Player, other: Player, method?: string): number {
    return get.distance(this, other, method)
  },
  distanceFrom(this: Player, other: Player, method?: string): number {
    return get.distance(other, this, method)
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
