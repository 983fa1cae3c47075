/** The kingdom rules that cards depend on, without the hidden characters of the mode. */
import { afterAll, beforeAll } from 'vitest'
import { sit } from '../../../page.ts'

const living = (kingdom: string): number => get.population(kingdom)
const shown = (seat: Player): boolean => lib.group.includes(seat.identity)

const largest = (): string[] => {
  const seals = game.players.filter((seat) => shown(seat) && seat.hasSkill('yuxi_skill')).map((seat) => seat.identity)
  const most = Math.max(...lib.group.map(living))
  return seals.length ? seals : lib.group.filter((kingdom) => most > 1 && living(kingdom) === most)
}

const formation = (seat: Player): Player[] => {
  const run = [seat]
  for (const side of ['next', 'previous'] as const)
    for (let other = seat[side]; other.identity === seat.identity && !run.includes(other); other = other[side]) run.push(other)
  return run
}

const rules: Partial<Player> & ThisType<Player> = {
  isMajor() {
    return largest().includes(this.identity)
  },
  isNotMajor() {
    return largest().length > 0 && !this.isMajor!()
  },
  isMinor() {
    const least = Math.min(...lib.group.map(living).filter(Boolean))
    return this.isNotMajor!() && living(this.identity) === least
  },
  inline(...seats) {
    const run = shown(this) ? formation(this) : []
    return run.length > 1 && seats.every((seat) => run.includes(seat))
  },
  sieged(by) {
    const { next, previous } = this
    const caught = next !== previous && shown(next) && next.identity === previous.identity && next.identity !== this.identity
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

/** Creates one seat per kingdom, with hidden characters for "unknown". Seats of the same kingdom are friends. */
export const sitKingdoms = (...kingdoms: string[]): Player[] => {
  const seats = sit(...kingdoms.map((): [string] => ['guanyu']))
  seats.forEach((seat, i) => {
    seat.identity = kingdoms[i]
    seat.name1 = seat.name
    if (kingdoms[i] === 'unknown') seat.classList.add('unseen', 'unseen2')
  })
  return seats
}

/** Applies these rules to all tests of a file. */
export const playKingdoms = (): void => {
  const { player } = lib.element
  const { rawAttitude } = get
  const { mode } = lib.config
  const own = Object.fromEntries(Object.keys(rules).map((member) => [member, player[member as keyof Player]]))
  beforeAll(() => {
    Object.assign(player, rules)
    get.rawAttitude = (from, to) => (from === to || from.identity === to.identity ? 5 : -5)
    lib.config.mode = 'guozhan'
  })
  afterAll(() => {
    Object.assign(player, own)
    get.rawAttitude = rawAttitude
    lib.config.mode = mode
  })
}
