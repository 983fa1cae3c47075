/** Starts games of this mode and runs them until every seat has a role and a character. */
import { opening } from '../../../harness.ts'
import { sit } from '../../../page.ts'
import { clearTable } from '../../../table.ts'

const { identity: defaults } = lib.config.mode_config

/** Starts a game with these options. With `auto`, the AI also chooses for the local player. */
export const startGame = (options: Record<string, unknown> = {}, auto = true): Player[] => {
  clearTable()
  _status.auto = auto
  Object.assign(lib.config, { new_tutorial: true, version: lib.version })
  lib.config.mode_config.identity = { ...defaults, ...options }
  game.createEvent('game', false).setContent(opening)
  game.loop()
  return game.players.slice()
}

export const describeRoles = (seats: Player[]): string =>
  seats
    .map((seat) => seat.identity)
    .sort()
    .join(' ')

/** Seats players with these roles, the local player first. Only the lord's role is revealed. */
export const seatRoles = (...roles: string[]): Player[] => {
  const seats = sit(...roles.map((): [string] => ['guanyu']))
  seats.forEach((seat, i) => {
    const [identity, isZhu] = [roles[i], roles[i] === 'zhu']
    Object.assign(seat, { identity, isZhu, identityShown: isZhu })
    seat.ai.shown = isZhu ? 1 : 0
  })
  game.zhu = seats[roles.indexOf('zhu')]
  game.zhong = seats[roles.indexOf('mingzhong')]
  return seats
}
