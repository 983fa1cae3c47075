/** A small copy of the kingdom war rules, for cards that need them. The mode itself is not loaded. */
import { afterAll, beforeAll } from 'vitest'
import { sit } from '../../../page.ts'

const countLiving = (kingdom: string): number => get.population(kingdom)
const isRevealed = (seat: Player): boolean => lib.group.includes(seat.identity)

const findMajorKingdoms = (): string[] => {
  const kingdomsWithSeal = game.players.filter((seat) => isRevealed(seat) && seat.hasSkill('yuxi_skill')).map((seat) => seat.identity)
  const largestSize = Math.max(...lib.group.map(countLiving))
  return kingdomsWithSeal.length ? kingdomsWithSeal : lib.group.filter((kingdom) => largestSize > 1 && countLiving(kingdom) === largestSize)
}

const findFormation = (seat: Player): Player[] => {
  const formation = [seat]
  for (const side of ['next', 'previous'] as const)
    for (let other = seat[side]; other.identity === seat.identity && !formation.includes(other); other = other[side]) formation.push(other)
  return formation
}

const rules: Partial<Player> & ThisType<Player> = {
  isMajor() {
    return findMajorKingdoms().includes(this.identity)
  },
  isNotMajor() {
    return findMajorKingdoms().length > 0 && !this.isMajor!()
  },
  isMinor() {
    const smallestSize = Math.min(...lib.group.map(countLiving).filter(Boolean))
    return this.isNotMajor!() && countLiving(this.identity) === smallestSize
  },
  inline(...seats) {
    const formation = isRevealed(this) ? findFormation(this) : []
    return formation.length > 1 && seats.every((seat) => formation.includes(seat))
  },
  sieged(by) {
    const { next, previous } = this
    const caught = next !== previous && isRevealed(next) && next.identity === previous.identity && next.identity !== this.identity
    return caught && (!by || by === next || by === previous)
  },
  siege(seat) {
    return seat ? seat.sieged!(this) : [this.next, this.previous].some((other) => other.sieged!(this))
  },
  showCharacter(place) {
    this.classList.remove(place ? 'unseen2' : 'unseen')
  },
  removeCharacter() {},
  dieAfter() {},
}

/** Creates a seat for each of these kingdoms. The characters of "unknown" seats are hidden. */
export const sitKingdoms = (...kingdoms: string[]): Player[] => {
  const seats = sit(...kingdoms.map((): [string] => ['guanyu']))
  seats.forEach((seat, i) => {
    seat.identity = kingdoms[i]
    seat.name1 = seat.name
    if (kingdoms[i] === 'unknown') seat.classList.add('unseen', 'unseen2')
  })
  return seats
}

/** Replaces the rules of the role game with these kingdom rules during all tests of a file. */
export const useKingdomRules = (): void => {
  const { player } = lib.element
  const { rawAttitude } = get
  const { mode } = lib.config
  const originalRules = Object.fromEntries(Object.keys(rules).map((member) => [member, player[member as keyof Player]]))
  beforeAll(() => {
    Object.assign(player, rules)
    get.rawAttitude = (from, to) => (from === to || from.identity === to.identity ? 5 : -5)
    lib.config.mode = 'guozhan'
  })
  afterAll(() => {
    Object.assign(player, originalRules)
    get.rawAttitude = rawAttitude
    lib.config.mode = mode
  })
}
