/** The two sides. Each has a leader and four slots for minions. */

const MINION_SLOTS = 4

declare global {
  interface Game {
    /** The opponent's leader. The local player's leader is `game.me`. */
    enemy: Player
  }
  interface Player extends Omit<typeof methods, 'getEnemy'> {
    /** A leader's minions by slot, with null for a free slot. */
    actcharacterlist?: (Player | null)[]
  }
}

/** Returns the first free slot of a leader, and its position at the table. */
export const findFreeSlot = (leader: Player): [slot: number, position: number] => {
  const slots = leader.actcharacterlist!
  const slot = slots.includes(null) ? slots.indexOf(null) : slots.length
  return [slot, slot + (leader === game.me ? MINION_SLOTS : 2 * MINION_SLOTS)]
}

const methods = {
  getLeader(this: Player): Player {
    return this.side === game.me.side ? game.me : game.enemy
  },
  getEnemy(this: Player): Player {
    return this.side === game.me.side ? game.enemy : game.me
  },
  /** Returns the living seats of this side, or of the other side if `enemy` is true. */
  getSide(this: Player, enemy = false): Player[] {
    return game.players.filter((seat) => (seat.side !== this.side) === enemy)
  },
  /** Returns the minions of this side, or of the other side if `enemy` is true. */
  getFellow(this: Player, enemy = false): Player[] {
    return this.getSide(enemy).filter((seat) => seat.isMin())
  },
  /** Returns the other minions of this side. */
  getMates(this: Player): Player[] {
    return this.getFellow().filter((seat) => seat !== this)
  },
  /** Returns the other minions of both sides. */
  otherMinions(this: Player): Player[] {
    return game.players.filter((seat) => seat.isMin() && seat !== this)
  },
  /** Returns the damaged seats of this side. */
  getWounded(this: Player): Player[] {
    return this.getSide().filter((seat) => seat.isDamaged())
  },
  countFellowSkill(this: Player, skill: string, exclude?: boolean): number {
    return this.getSide().filter((seat) => !(exclude && seat === this) && seat.hasSkill(skill)).length
  },
  hasFellowSkill(this: Player, skill: string, exclude?: boolean): boolean {
    return this.countFellowSkill(skill, exclude) > 0
  },
  countFellow(this: Player): number {
    return this.actcharacterlist?.filter(Boolean).length ?? 0
  },
  hasFellow(this: Player): boolean {
    return this.countFellow() > 0
  },
  canAddFellow(this: Player): boolean {
    return !!this.actcharacterlist && this.countFellow() < MINION_SLOTS
  },
  /** Moves an existing seat into the first free slot of this leader. */
  addFellow(this: Player, fellow: Player): Player {
    if (!this.actcharacterlist) return this
    const [slot, position] = findFreeSlot(this)
    this.actcharacterlist[slot] = fellow
    game.addVideo('stonePosition', null, [fellow.dataset.position, position])
    fellow.dataset.position = String(position)
    game.arrangePlayers()
    return this
  },
  removeFellow(this: Player, fellow: Player): Player {
    const slots = this.actcharacterlist
    if (slots?.includes(fellow)) slots[slots.indexOf(fellow)] = null
    return this
  },
}

export default {
  element: { player: methods },
  get: {
    rawAttitude: (from: Player, to: Player): number => (to.isMin() && !to.hasSkill('chaofeng') ? 5 : 6) * (from.side === to.side ? 1 : -1),
  },
} satisfies Partial<ModeModule>
