/** The sides of seats, and which kingdoms are major powers. Each seat belongs to a kingdom or is a careerist, who fights alone. */

declare global {
  interface Player {
    /** Whether the seat would join its kingdom if it revealed itself now. Otherwise, it would become a careerist. */
    wontYe(): boolean
    /** Whether the two seats are of one kingdom. One of them may still be hidden. */
    isKinOf(seat: Player): boolean
    /** Whether the seat has revealed a kingdom: it is neither hidden nor a careerist. */
    hasKingdom(): boolean
  }
}

export const KINGDOMS = ['wei', 'shu', 'wu', 'qun']
export const isKingdom = (group: string): boolean => KINGDOMS.includes(group)
export const getKingdom = (character: string): string => lib.character[character][1]

/** Returns the value of an option. Online games use the room's options. */
export const getOption = (name: ModeOption): any => (_status.connectMode ? lib.configOL[name] : get.config(name))

/** Makes the side of a seat public. */
export const revealSide = (seat: Player, identity: string): void => {
  game.broadcastAll((seat: Player, identity: string) => seat.declareFor(identity), seat, identity)
  game.addVideo('setIdentity', seat, identity)
}

/** Publicly changes the side of all matching seats. */
export const changeSides = (belongs: (seat: Player) => boolean, identity: string): void => {
  for (const seat of game.players.filter(belongs)) revealSide(seat, identity)
}

const listKingdomSizes = (): number[] => lib.group.map((group) => get.population(group))
export const getLargestKingdomSize = (): number => Math.max(...listKingdomSizes())

/** Returns the side of a seat. For a hidden seat, this is the side that it would join now. */
export const getOwnSide = (seat: Player): string => {
  if (seat.identity !== 'unknown') return seat.identity
  return seat.wontYe() ? getKingdom(seat.name1!) : 'ye'
}

const hasMajorKingdom = (): boolean => game.players.some((seat) => seat.isMajor!())

export default {
  element: {
    player: {
      hasKingdom() {
        return this.identity !== 'unknown' && this.identity !== 'ye'
      },
      wontYe() {
        const kingdom = getKingdom(this.name1!)
        if (_status.yeidentity?.includes(kingdom)) return false
        return !!get.zhu(this, undefined, true) || get.totalPopulation(kingdom) + 1 <= get.population() / 2
      },
      sameIdentityAs(target, shown) {
        if (shown) return this.hasKingdom() && this.identity === target.identity
        return this === target || (target.hasKingdom() && getOwnSide(this) === target.identity)
      },
      isKinOf(seat) {
        return this.sameIdentityAs!(seat) || seat.sameIdentityAs!(this)
      },
      differentIdentityFrom(target, self) {
        if (this === target || target.identity === 'unknown') return false
        const side = self ? getOwnSide(this) : this.identity
        return side !== 'unknown' && (side === 'ye' || side !== target.identity)
      },
      isMajor() {
        if (!lib.group.includes(this.identity)) return false
        const sealHolders = game.players.filter((seat) => seat.hasKingdom() && seat.getEquip('yuxi'))
        if (sealHolders.length) return sealHolders.some(({ identity }) => identity === this.identity)
        const largest = getLargestKingdomSize()
        return largest > 1 && get.population(this.identity) === largest
      },
      isMinor() {
        if (this.identity === 'unknown' || !this.isNotMajor!()) return false
        if (!lib.group.includes(this.identity)) return true
        const smallest = get.population('ye') ? 1 : Math.min(...listKingdomSizes().filter(Boolean))
        return get.population(this.identity) === smallest
      },
      isNotMajor() {
        return hasMajorKingdom() && !this.isMajor!()
      },
    },
  },
} satisfies Partial<ModeModule>
