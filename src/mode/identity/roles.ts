/** The roles for each number of seats, and how they are dealt. */
import { dealSpecialRoles } from './special.ts'

declare global {
  interface Game {
    /** The revealed loyalist, while alive. */
    zhong?: Player
    /** The hidden lord, until `hideLord()` stores them in `zhu`. */
    zhu2?: Player
  }
  interface Status {
    /** The variant of the identity mode: "normal", or "zhong" with a revealed loyalist. */
    mode?: string
  }
}

/** A role that the local player asks for, and the distance to the lord in seats. */
export interface Wish {
  role: string
  lordAt?: number
}

/** The roles in the variant with a revealed loyalist. It always has eight seats. */
const REVEALED_LOYALIST_ROLES = ['zhu', 'zhong', 'mingzhong', 'nei', 'fan', 'fan', 'fan', 'fan']

/** The role that a second renegade replaces, by the number of seats. */
const REPLACED_BY_RENEGADE: Record<number, string> = { 3: 'fan', 4: 'zhong', 5: 'fan', 6: 'fan', 7: 'zhong', 8: 'fan' }

/** Returns the value of an option. Online games use the room's options. */
export const getOption = (name: ModeOption): any => (_status.connectMode ? lib.configOL[name] : get.config(name))

export const listRoles = (count: number): string[] => {
  if (_status.mode === 'zhong') return REVEALED_LOYALIST_ROLES.slice()
  const roles: string[] = get.config('identity')[count - 2].slice()
  const replaced = roles.indexOf(REPLACED_BY_RENEGADE[count])
  if (getOption('double_nei') && replaced >= 0) roles[replaced] = 'nei'
  return roles
}

/** The role that is public from the start. */
export const getPublicRole = (): string => (_status.mode === 'zhong' ? 'mingzhong' : 'zhu')

/** Returns the roles that the local player has banned. If no role would be left, the last bans are ignored. */
const findBannedRoles = (roles: string[]): string[] => {
  const bans = (['ban_identity', 'ban_identity2', 'ban_identity3'] as const).map((name) => get.config(name) ?? 'off')
  const banned = bans.slice(0, [...bans, 'off'].indexOf('off'))
  while (roles.every((role) => banned.includes(role))) banned.pop()
  return banned
}

const moveRoleToFront = (roles: string[], role: string): void => {
  if (roles.remove(role)) roles.unshift(role)
}

/** Returns the roles in seat order, starting with the local player. */
const arrangeRoles = (wish?: Wish): string[] => {
  const roles = listRoles(game.players.length).randomSort()
  if (wish) {
    moveRoleToFront(roles, wish.role)
    if (wish.lordAt && roles[0] !== getPublicRole()) {
      roles.remove(getPublicRole())
      roles.splice(wish.lordAt, 0, getPublicRole())
    }
  } else if (!_status.connectMode && _status.mode !== 'zhong') {
    const banned = findBannedRoles(roles)
    moveRoleToFront(roles, roles.filter((role) => !banned.includes(role)).randomGet())
  }
  return roles
}

const listSeats = (): Player[] => {
  const { players, me } = game
  const first = players.indexOf(me)
  return [...players.slice(first), ...players.slice(0, first)]
}

/** Gives each seat a role, unless a variant has already done so. Returns the special roles. */
export const dealRoles = (wish?: Wish): string[] => {
  const { players, me } = game
  const given = !!_status.brawl?.identityShown
  const roles = given ? [] : arrangeRoles(wish)
  listSeats().forEach((seat, i) => {
    if (!given) seat.identity = roles[i]
    seat.identityShown = given
    seat.isZhu = false
    seat.setIdentity(given ? seat.identity : 'cai')
    seat.node.identity.classList.toggle('guessing', !given)
  })
  const special = dealSpecialRoles(getOption('special_identity'))
  const publicSeat = players.find((seat) => seat.identity === getPublicRole())
  game.zhu = publicSeat ?? me
  game.zhu2 = _status.mode === 'zhong' ? players.find((seat) => seat.identity === 'zhu') : undefined
  if (publicSeat) {
    Object.assign(publicSeat, { identityShown: true, isZhu: publicSeat.identity === 'zhu' })
    for (const seat of [publicSeat, me]) {
      seat.markRole()
      seat.node.identity.classList.remove('guessing')
    }
  }
  return special
}

/** Gives a role to a seat that joins while characters are chosen. */
export const dealRoleTo = (seat: Player): void => {
  const count = game.players.length
  const roles = listRoles(count)
  roles.remove(listRoles(count - 1))
  ;[seat.identity] = roles
  seat.setIdentity('cai')
}

export default {
  translate: {
    zhu: '主',
    zhu2: '主公',
    zhong: '忠',
    zhong2: '忠臣',
    mingzhong: '忠',
    mingzhong2: '明忠',
    nei: '内',
    nei2: '内奸',
    fan: '反',
    fan2: '反贼',
    cai: '猜',
    random2: '随机',
  },
} satisfies Partial<ModeModule>
