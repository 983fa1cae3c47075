/** Queries about the seats at the table: owners of cards, order of play, lords, numbers of players, and uses in this turn. */
import { define } from '../../base/define.ts'
import { isInZone } from '../seats/zones.ts'

const isZoneOfSeat = ({ node }: Player, zone: unknown): boolean =>
  zone === node.handcards1 || zone === node.handcards2 || zone === node.equips || zone === node.judges

const findLord = (seat: Player | undefined, lords: Player[], isOnSameSide: (lord: Player) => boolean): Player | null =>
  (seat ? lords.find(isOnSameSide) : lords[0]) ?? null

/** Returns how often a seat has used each card or skill in this turn. */
const getUses = (kind: 'card' | 'skill', seat: Player = _status.event.player): Record<string, number> => seat.getStat(kind)

const queries = {
  /** Returns the seat that holds or uses a card. Unless `method` is `'judge'`, also finds the seat that judges with the card. */
  owner(card: any, method?: string): Player | undefined {
    const zone = isInZone(card) ? card.parentNode : undefined
    return (
      game.players.find((seat) => (zone && isZoneOfSeat(seat, zone)) || (method !== 'judge' && seat.judging[0] === card)) ??
      game.players.find((seat) => seat.using?.includes(card))
    )
  },
  player(): Player {
    return _status.event.player
  },
  /** Returns the living seats in the order of play, starting with the acting seat. `sort` can be another first seat or a comparison function. */
  players(sort?: Player | ((a: Player, b: Player) => number) | false, dead?: boolean, out?: boolean): Player[] {
    const seats = game.players.slice()
    if (typeof sort === 'function') seats.sort(sort)
    else if (sort !== false) seats.sortBySeat(get.itemtype(sort) === 'player' ? sort : undefined)
    if (dead) seats.push(...game.dead)
    return out ? seats : seats.filter((seat) => !seat.isOut())
  },
  /** Returns the lord of a seat, or null. With `skill`, the lord must have this skill. With `unseen`, uses the seat's hidden kingdom. */
  zhu(seat?: Player | string, skill?: string, unseen?: boolean): Player | null {
    if (typeof seat === 'string') return get.zhu(undefined, seat)
    const hasRequiredSkill = (lord: Player): boolean => !skill || lord.hasSkill(skill)
    const mode = get.mode()
    if (mode === 'identity') return game.zhu?.isZhu && hasRequiredSkill(game.zhu) ? game.zhu : null
    if (mode === 'versus' && _status.mode === 'four')
      return findLord(
        seat,
        game.players.filter((lord) => lord.isZhu && hasRequiredSkill(lord)),
        (lord) => lord.side === seat!.side,
      )
    if (mode === 'guozhan')
      return findLord(
        seat,
        game.players.filter((lord) => get.is.jun(lord) && lord.identity !== 'ye' && hasRequiredSkill(lord)),
        (lord) => lord.identity === (unseen ? seat!._group : seat!.identity),
      )
    return null
  },
  /** Returns the number of living seats with a role. Without a role, returns the number of all seats, living or dead. */
  population(role?: string): number {
    return role === undefined ? game.players.length + game.dead.length : game.players.filter((seat) => seat.identity === role).length
  },
  totalPopulation(role?: string): number {
    return get.population(role) + (role === undefined ? 0 : game.dead.filter((seat) => seat.identity === role).length)
  },
  /** Returns how often a seat has used a card in this turn. If `card` is `true`, counts all cards. */
  cardCount(card: any, seat?: Player): number {
    const used = getUses('card', seat)
    if (card === true) return Object.values(used).reduce((sum, count) => sum + (typeof count === 'number' ? count : 0), 0)
    return used[typeof card === 'object' ? card.name : card] ?? 0
  },
  skillCount(skill: string, seat?: Player): number {
    return getUses('skill', seat)[skill] ?? 0
  },
  /** Returns the entry of a character or one of its fields. Also finds characters of disabled packs. */
  character(id: string, index?: number): any {
    const entry = lib.character[id] ?? Object.values(lib.characterPack).find((pack) => pack[id])?.[id]
    if (!entry) return null
    return typeof index === 'number' ? entry[index] : entry
  },
  groups(): string[] {
    return ['wei', 'shu', 'wu', 'qun']
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
  interface Game {
    zhu?: Player
  }
  interface Seat {
    /** In kingdom war: the kingdom to which a concealed seat belongs. */
    _group?: string
  }
}
