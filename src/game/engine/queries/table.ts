/** Who sits at the table: owners, orders, lords, head counts, and uses of this turn. */
import { define } from '../../base/define.ts'
import { stays } from '../seats/zones.ts'

const holds = ({ node }: Player, zone: unknown): boolean =>
  zone === node.handcards1 || zone === node.handcards2 || zone === node.equips || zone === node.judges

const lordOf = (seat: Player | undefined, lords: Player[], sameSide: (lord: Player) => boolean): Player | null =>
  (seat ? lords.find(sameSide) : lords[0]) ?? null

/** What a seat has used in this turn, by id. */
const uses = (kind: 'card' | 'skill', seat: Player = _status.event.player): Record<string, number> => seat.getStat(kind)

const queries = {
  /** The seat that holds a card, judges with it (not with the method "judge") or is using it. */
  owner(card: any, method?: string): Player | undefined {
    const zone = stays(card) ? card.parentNode : undefined
    return (
      game.players.find((seat) => (zone && holds(seat, zone)) || (method !== 'judge' && seat.judging[0] === card)) ??
      game.players.find((seat) => seat.using?.includes(card))
    )
  },
  player(): Player {
    return _status.event.player
  },
  /** The living seats in the order of a comparison, of seats from one of them (by default the one that acts), or as they are for false. */
  players(sort?: Player | ((a: Player, b: Player) => number) | false, dead?: boolean, out?: boolean): Player[] {
    const seats = game.players.slice()
    if (typeof sort === 'function') seats.sort(sort)
    else if (sort !== false) seats.sortBySeat(get.itemtype(sort) === 'player' ? sort : undefined)
    if (dead) seats.push(...game.dead)
    return out ? seats : seats.filter((seat) => !seat.isOut())
  },
  /** The lord that counts for a seat, when it has the skill. `unseen` goes by the seat's hidden group. */
  zhu(seat?: Player | string, skill?: string, unseen?: boolean): Player | null {
    if (typeof seat === 'string') return get.zhu(undefined, seat)
    const able = (lord: Player): boolean => !skill || lord.hasSkill(skill)
    const mode = get.mode()
    if (mode === 'identity') return game.zhu?.isZhu && able(game.zhu) ? game.zhu : null
    if (mode === 'versus' && _status.mode === 'four')
      return lordOf(
        seat,
        game.players.filter((lord) => lord.isZhu && able(lord)),
        (lord) => lord.side === seat!.side,
      )
    if (mode === 'guozhan')
      return lordOf(
        seat,
        game.players.filter((lord) => get.is.jun(lord) && lord.identity !== 'ye' && able(lord)),
        (lord) => lord.identity === (unseen ? seat!._group : seat!.identity),
      )
    return null
  },
  /** The living seats of a role; without one, all seats. */
  population(role?: string): number {
    return role === undefined ? game.players.length + game.dead.length : game.players.filter((seat) => seat.identity === role).length
  },
  totalPopulation(role?: string): number {
    return get.population(role) + (role === undefined ? 0 : game.dead.filter((seat) => seat.identity === role).length)
  },
  /** Uses in this turn of a card by its name, or of all cards for true. */
  cardCount(card: any, seat?: Player): number {
    const used = uses('card', seat)
    if (card === true) return Object.values(used).reduce((sum, count) => sum + (typeof count === 'number' ? count : 0), 0)
    return used[typeof card === 'object' ? card.name : card] ?? 0
  },
  skillCount(skill: string, seat?: Player): number {
    return uses('skill', seat)[skill] ?? 0
  },
  /** A character's entry, or one member of it, also from packs that are switched off. */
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
  /** In kingdom war: the group that a hidden seat belongs to. */
  interface Seat {
    _group?: string
  }
}
