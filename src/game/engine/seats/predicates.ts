/** Yes-or-no questions about a seat, alone or compared with the others. */
import { define } from '../../base/define.ts'

type SeatMeasure = (seat: Player) => number

/** Returns whether no other seat has a higher value or, with `equal`, an equal value. */
const hasMost = (seat: Player, measure: SeatMeasure, equal: unknown): boolean => {
  const own = measure(seat)
  return !game.hasPlayer((other) => other !== seat && (equal ? measure(other) >= own : measure(other) > own))
}
const hasLeast = (seat: Player, measure: SeatMeasure, equal: unknown): boolean => hasMost(seat, (other) => -measure(other), equal)
const countHp = (seat: Player): number => seat.hp
const countHandAndEquipment = (seat: Player): number => seat.countCards('he')
const countHandCards = (seat: Player): number => seat.countCards('h')
const countEquipment = (seat: Player): number => seat.countCards('e')

const hasHiddenRoles = (): boolean => ['identity', 'guozhan'].includes(get.mode())

const playerMethods = {
  isAlive(this: Player): boolean {
    return !this.classList.contains('dead')
  },
  isDead(this: Player): boolean {
    return this.classList.contains('dead')
  },
  isDying(this: Player): boolean {
    return _status.dying.includes(this) && this.hp <= 0 && this.isAlive()
  },
  isDamaged(this: Player): boolean {
    return this.hp < this.maxHp
  },
  isHealthy(this: Player): boolean {
    return this.hp === this.maxHp
  },
  isMaxHp(this: Player, equal?: unknown): boolean {
    return hasMost(this, countHp, equal)
  },
  isMinHp(this: Player, equal?: unknown): boolean {
    return hasLeast(this, countHp, equal)
  },
  isMaxCard(this: Player, equal?: unknown): boolean {
    return hasMost(this, countHandAndEquipment, equal)
  },
  isMinCard(this: Player, equal?: unknown): boolean {
    return hasLeast(this, countHandAndEquipment, equal)
  },
  isMaxHandcard(this: Player, equal?: unknown): boolean {
    return hasMost(this, countHandCards, equal)
  },
  isMinHandcard(this: Player, equal?: unknown): boolean {
    return hasLeast(this, countHandCards, equal)
  },
  isMaxEquip(this: Player, equal?: unknown): boolean {
    return hasMost(this, countEquipment, equal)
  },
  isMinEquip(this: Player, equal?: unknown): boolean {
    return hasLeast(this, countEquipment, equal)
  },
  isLinked(this: Player): boolean {
    return this.classList.contains(get.is.linked2(this) ? 'linked2' : 'linked')
  },
  isTurnedOver(this: Player): boolean {
    return this.classList.contains('turnedover')
  },
  isOut(this: Player): boolean {
    return this.classList.contains('out')
  },
  /** Returns whether this is a small seat, such as a minion. */
  isMin(this: Player, distance?: unknown): boolean {
    // Small seats count for distances, except in the stone duel.
    if (distance && get.mode() !== 'stone') return false
    return !!this.forcemin || (this.classList.contains('minskin') && !game.chess)
  },
  isIn(this: Player): boolean {
    return !this.isDead() && !this.isOut() && !this.removed
  },
  /** On a host: returns whether a connected guest plays this seat. */
  isOnline(this: Player): boolean {
    return !!(this.ws && !this.ws.closed && this.ws.inited && !this.isAuto)
  },
  isOnline2(this: Player): boolean {
    return !!(this.ws && !this.ws.closed)
  },
  isOffline(this: Player): boolean {
    return !!this.ws?.closed
  },
  /** Returns whether the AI knows nothing about this seat's role. */
  isUnknown(this: Player, player?: Player): boolean {
    return hasHiddenRoles() && this.ai.shown === 0 && this !== player
  },
  hasUnknown(this: Player, num?: number): boolean {
    return hasHiddenRoles() && game.players.filter((seat) => seat !== this && seat.ai.shown === 0).length >= Math.max(1, num || 0)
  },
  hasFriend(this: Player): boolean {
    return game.hasPlayer((seat) => seat !== this && get.attitude(seat, this) > 0)
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
