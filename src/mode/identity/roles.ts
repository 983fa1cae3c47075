/** Who plays which role: the line-up of a table, the deal, and the badges. */
import { dealSpecialRoles } from './special.ts'

declare global {
  interface Game {
    /** With a revealed loyalist: that seat, while it lives. */
    zhong?: Player
    /** The hidden lord, until the first turn. */
    zhu2?: Player
  }
  interface Status {
    /** The role game: "normal", or "zhong" with a revealed loyalist. */
    mode?: string
  }
}

/** What the person asks for: a role, and how many seats on the lord shall sit. */
export interface Wish {
  role: string
  lordAt?: number
}

/** With a revealed loyalist, always for eight. */
const REVEALED = ['zhu', 'zhong', 'mingzhong', 'nei', 'fan', 'fan', 'fan', 'fan']

/** Whose place a second renegade takes, by the number of seats. */
const REPLACED: Record<number, string> = { 3: 'fan', 4: 'zhong', 5: 'fan', 6: 'fan', 7: 'zhong', 8: 'fan' }

/** An option of this game. Online the room has its own. */
export const option = (name: ModeOption): any => (_status.connectMode ? lib.configOL[name] : get.config(name))

export const lineUp = (count: number): string[] => {
  if (_status.mode === 'zhong') return REVEALED.slice()
  const roles: string[] = get.config('identity')[count - 2].slice()
  const replaced = roles.indexOf(REPLACED[count])
  if (option('double_nei') && replaced >= 0) roles[replaced] = 'nei'
  return roles
}

/** The role that everybody sees from the start. */
export const openRole = (): string => (_status.mode === 'zhong' ? 'mingzhong' : 'zhu')

/** The roles that the person does not want. Bans that leave none are lifted, the last one first. */
const bannedRoles = (roles: string[]): string[] => {
  const bans = (['ban_identity', 'ban_identity2', 'ban_identity3'] as const).map((name) => get.config(name) ?? 'off')
  const banned = bans.slice(0, [...bans, 'off'].indexOf('off'))
  while (roles.every((role) => banned.includes(role))) banned.pop()
  return banned
}

const putFirst = (roles: string[], role: string): void => {
  if (roles.remove(role)) roles.unshift(role)
}

/** The roles in the order of the seats, the person's first. */
const arrange = (wish?: Wish): string[] => {
  const roles = lineUp(game.players.length).randomSort()
  if (wish) {
    putFirst(roles, wish.role)
    if (wish.lordAt && roles[0] !== openRole()) {
      roles.remove(openRole())
      roles.splice(wish.lordAt, 0, openRole())
    }
  } else if (!_status.connectMode && _status.mode !== 'zhong') {
    const banned = bannedRoles(roles)
    putFirst(roles, roles.filter((role) => !banned.includes(role)).randomGet())
  }
  return roles
}

/** The seats in their order of play, from the person's on. */
const seatsFromMe = (): Player[] => {
  const { players, me } = game
  const first = players.indexOf(me)
  return [...players.slice(first), ...players.slice(0, first)]
}

/** Gives every seat its role and answers the special ones among them. A variant may have given the roles before. */
export const dealRoles = (wish?: Wish): string[] => {
  const { players, me } = game
  const given = !!_status.brawl?.identityShown
  const roles = given ? [] : arrange(wish)
  seatsFromMe().forEach((seat, i) => {
    if (!given) seat.identity = roles[i]
    seat.identityShown = given
    seat.isZhu = false
    seat.setIdentity(given ? seat.identity : 'cai')
    seat.node.identity.classList.toggle('guessing', !given)
  })
  const special = dealSpecialRoles(option('special_identity'))
  const open = players.find((seat) => seat.identity === openRole())
  game.zhu = open ?? me
  game.zhu2 = _status.mode === 'zhong' ? players.find((seat) => seat.identity === 'zhu') : undefined
  if (open) {
    Object.assign(open, { identityShown: true, isZhu: open.identity === 'zhu' })
    for (const seat of [open, me]) {
      seat.markRole()
      seat.node.identity.classList.remove('guessing')
    }
  }
  return special
}

/** A seat that joins while characters are chosen has the role that the larger table has more. */
export const dealRoleTo = (seat: Player): void => {
  const count = game.players.length
  const roles = lineUp(count)
  roles.remove(lineUp(count - 1))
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
