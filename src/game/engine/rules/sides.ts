/** Finds friends and enemies by the rules of the mode, and the seats that the local player controls. */
import { define } from '../../base/define.ts'

const LORD_SIDE_ROLES = ['zhu', 'zhong', 'mingzhong']

/** Returns the group of a seat's main character, even if that is concealed. */
const getMainGroup = (seat: Player): string | undefined => lib.character[seat.name1!]?.[1]

const isRoleOpponent = (seat: Player, other: Player): boolean => {
  const { identity } = other
  if (seat.identity === 'fan') return identity !== 'fan'
  if (get.population('fan') >= 3) return identity === 'fan'
  if (seat.identity !== 'nei') return identity === 'nei' || identity === 'fan'
  return game.players.length === 2 || identity === 'fan' || identity === 'zhong' || identity === 'mingzhong'
}

const isOpponent = (seat: Player, other: Player): boolean => {
  const mode = get.mode()
  if (mode === 'identity') return isRoleOpponent(seat, other)
  if (mode !== 'guozhan') return seat.side !== other.side
  return seat.identity === 'ye' || other.identity === 'ye' || getMainGroup(seat) !== getMainGroup(other)
}

const isAlly = (seat: Player, other: Player): boolean => {
  const mode = get.mode()
  if (mode === 'guozhan') return !isOpponent(seat, other)
  if (mode !== 'identity') return seat.side === other.side
  return LORD_SIDE_ROLES.includes(seat.identity)
    ? LORD_SIDE_ROLES.includes(other.identity)
    : seat.identity === 'fan' && other.identity === 'fan'
}

/** Returns whether the local player controls both seats. Some modes allow this, depending on their settings. */
const controlsBoth = (me: Player, seat: Player): boolean => {
  if (_status.connectMode || seat.side !== me.side) return false
  const { mode } = lib.config
  if (mode === 'versus') {
    if (_status.mode === 'three') return true
    if (_status.mode === 'standard') return !!lib.storage.single_control
    if (_status.mode === 'four') return !!get.config('four_phaseswap')
    return _status.mode === 'two' && !!get.config('two_phaseswap')
  }
  if (mode === 'boss') return !me.side && !!get.config('single_control')
  if (!game.chess) return false
  return mode !== 'chess' || _status.mode !== 'combat' || !!get.config('single_control')
}

interface PickEnemiesOptions {
  filter?(seat: Player): unknown
  line?: string | false
  /** How much the AI learns about the roles of the picked enemies. */
  expose?: number
}

const playerMethods = {
  attitudeTo(this: Player, other: Player): number {
    return get.attitude(this, other)
  },
  getEnemies(this: Player, func?: (seat: Player) => unknown): Player[] {
    return game.filterPlayer((other) => other !== this && isOpponent(this, other) && (!func || func(other)))
  },
  /** Returns random enemies, and draws a line to each unless `line` is false. */
  pickEnemies(this: Player, count = 1, { filter, line = 'green', expose }: PickEnemiesOptions = {}): Player[] {
    const enemies = this.getEnemies(filter).randomGets(count).sortBySeat(this)
    if (line && enemies.length) this.line(enemies, line)
    if (expose) for (const enemy of enemies) enemy.addExpose(expose)
    return enemies
  },
  /** Returns the allies of this seat that pass the test. With `true` instead of a test, includes this seat. */
  getFriends(this: Player, func?: true | ((seat: Player) => unknown)): Player[] {
    return game.filterPlayer((other) => {
      if (other === this) return func === true
      return isAlly(this, other) && (typeof func !== 'function' || func(other))
    })
  },
  /** Returns whether all players can see that the two seats are friends. */
  isFriendOf(this: Player, other: Player): boolean {
    if (get.mode() === 'guozhan') {
      if (this === other) return true
      const hidden = ['unknown', 'ye']
      return !hidden.includes(this.identity) && !hidden.includes(other.identity) && this.identity === other.identity
    }
    return this.side !== undefined && typeof other.side === 'boolean' ? this.side === other.side : this === other
  },
  isEnemyOf(this: Player, other: Player): boolean {
    return !this.isFriendOf(other)
  },
  isFriendsOf(this: Player, other: Player): boolean {
    return other.getFriends(true).includes(this)
  },
  isEnemiesOf(this: Player, other: Player): boolean {
    return other.getEnemies().includes(this)
  },
  /** Returns whether the local player controls this seat in addition to their own. With `self`, also returns true for their own seat. */
  isUnderControl(this: Player, self?: boolean, me?: Player): boolean {
    me ??= game.me
    return (this === me ? !!self : !!me && controlsBoth(me, this)) && !this.isMad()
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
