/** Yes-or-no questions about the state of a seat, by itself and beside the others. */
import { define } from '../define.ts'

/** Whether no other seat at the table does better; with `equal`, none does as well either. */
const tops = (seat: Player, value: (seat: Player) => number, equal: unknown): boolean => {
  const own = value(seat)
  return !game.hasPlayer((other) => other !== seat && (equal ? value(other) >= own : value(other) > own))
}
const health = (seat: Player): number => seat.hp
const cards = (zones: string) => (seat: Player): number => seat.countCards(zones)
const least = (value: (seat: Player) => number) => (seat: Player): number => -value(seat)

/** Roles are guessed in the role mode and in kingdom war only. */
const guessesRoles = (): boolean => ['identity', 'guozhan'].includes(get.mode())

const predicates = {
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
    return tops(this, health, equal)
  },
  isMinHp(this: Player, equal?: unknown): boolean {
    return tops(this, least(health), equal)
  },
  isMaxCard(this: Player, equal?: unknown): boolean {
    return tops(this, cards('he'), equal)
  },
  isMinCard(this: Player, equal?: unknown): boolean {
    return tops(this, least(cards('he')), equal)
  },
  isMaxHandcard(this: Player, equal?: unknown): boolean {
    return tops(this, cards('h'), equal)
  },
  isMinHandcard(this: Player, equal?: unknown): boolean {
    return tops(this, least(cards('h')), equal)
  },
  isMaxEquip(this: Player, equal?: unknown): boolean {
    return tops(this, cards('e'), equal)
  },
  isMinEquip(this: Player, equal?: unknown): boolean {
    return tops(this, least(cards('e')), equal)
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
  /** A small seat. Asked about distances, there are none outside the stone duels. */
  isMin(this: Player, distance?: unknown): boolean {
    if (distance && get.mode() !== 'stone') return false
    return !!this.forcemin || (this.classList.contains('minskin') && !game.chess)
  },
  isIn(this: Player): boolean {
    return !this.isDead() && !this.isOut() && !this.removed
  },
  /** On a host: a guest plays this seat, and is there. */
  isOnline(this: Player): boolean {
    return !!(lib.node && this.ws && !this.ws.closed && this.ws.inited && !this.isAuto)
  },
  isOnline2(this: Player): boolean {
    return !!(lib.node && this.ws && !this.ws.closed)
  },
  isOffline(this: Player): boolean {
    return !!(lib.node && this.ws?.closed)
  },
  /** The computer knows nothing of this seat's role. */
  isUnknown(this: Player, player?: Player): boolean {
    return guessesRoles() && this.ai.shown === 0 && this !== player
  },
  hasUnknown(this: Player, num?: number): boolean {
    return guessesRoles() && game.players.filter((seat) => seat !== this && seat.ai.shown === 0).length >= Math.max(1, num || 0)
  },
  hasFriend(this: Player): boolean {
    return game.hasPlayer((seat) => seat !== this && get.attitude(seat, this) > 0)
  },
}
define(lib.element.player, predicates)

type Predicates = typeof predicates
declare global {
  interface Player extends Predicates {}
}
