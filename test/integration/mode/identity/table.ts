/** Games of this mode up to the first pause: everybody has a role and a character. */
import { opening } from '../../../harness.ts'
import { sit } from '../../../page.ts'
import { clearTable } from '../../../table.ts'

const { identity: defaults } = lib.config.mode_config

/** Begins a game with these options, for the person or for the computer alone. */
export const begin = (options: Record<string, unknown> = {}, auto = true): Player[] => {
  clearTable()
  _status.auto = auto
  Object.assign(lib.config, { new_tutorial: true, version: lib.version })
  lib.config.mode_config.identity = { ...defaults, ...options }
  game.createEvent('game', false).setContent(opening)
  game.loop()
  return game.players.slice()
}

export const rolesOf = (seats: Player[]): string =>
  seats
    .map((seat) => seat.identity)
    .sort()
    .join(' ')

/** A table with these roles, the first one the person's. The lord is public, the others are hidden. */
export const seat = (...roles: string[]): Player[] => {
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
