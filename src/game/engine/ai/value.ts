/** The value of cards for the AI, and the strength of seats. */
import { define } from '../../base/define.ts'

/** Returns a field of `ai` or, if it is missing there, of `ai.basic`. */
const readAiField = (item: any, key: 'order' | 'useful' | 'value'): any => {
  const info: ItemAi | undefined = get.info(item)?.ai
  return info && (info[key] || info.basic?.[key])
}

const readEquipValue = (card: any): ItemAi['equipValue'] => {
  const info: ItemAi | undefined = get.info(card)?.ai
  return info?.equipValue ?? info?.basic?.equipValue
}

/** `values` has the value of the first copy of a card, of the second copy, and so on. */
const getCopyValue = (values: number[], index: number): number => values[Math.min(index, values.length - 1)]

/** The values of virtual basic cards, by name and nature. */
const BASIC_CARD_VALUES: Record<string, number> = { tao: 5, jiu: 3.01, sha: 2.9, shathunder: 2.92, shafire: 2.95 }

/** How bad it is to lose one hand card, by the number of hand cards. */
const LOSS_BY_HAND_SIZE = [0.4, 2, 1.6, 1, 0.8, 0.6]

const queries = {
  order(item: any): number {
    const order = readAiField(item, 'order')
    return typeof order === 'function' ? order(item, _status.event.player) : (order ?? -1)
  },
  useful(card: any): number {
    const zone = get.position(card)
    if (zone === 'j') return -1
    if (zone === 'e') return get.equipValue(card)
    const useful = readAiField(card, 'useful')
    if (typeof useful !== 'function' && !Array.isArray(useful)) return useful ?? -1
    const { player } = _status.event
    const index = player ? Math.max(0, player.getCards('h', card.name).indexOf(card)) : 0
    return Array.isArray(useful) ? getCopyValue(useful, index) : useful(card, index)
  },
  unuseful(card: any): number {
    return -get.useful(card)
  },
  unuseful2(card: any): number {
    return 10 - get.useful(card)
  },
  unuseful3(card: any): number {
    return card.name === 'du' ? 20 : 10 - get.useful(card)
  },
  /** Returns the value of a card, or of an array of cards. If `method` is `'raw'`, copies of the card do not lower its value. */
  value(card: any, player?: any, method?: string): number {
    if (Array.isArray(card)) return card.reduce((sum, each) => sum + get.value(each, player, method), 0) / Math.sqrt(card.length || 1)
    const value = readAiField(card, 'value')
    if (value === undefined) return 0
    if (typeof value === 'number') return value
    const seat: Player = get.itemtype(player) === 'player' ? player : _status.event.player
    const copies = seat.getCards('h', card.name)
    const place = copies.indexOf(card)
    const index = place < 0 ? copies.length : place
    if (typeof value === 'function') return value(card, seat, index)
    return Array.isArray(value) ? getCopyValue(value, method === 'raw' ? 0 : index) : 0
  },
  disvalue(card: any, player?: any): number {
    return -get.value(card, player)
  },
  disvalue2(card: any, player?: any): number {
    return -get.value(card, player, 'raw')
  },
  equipValue(card: any, player?: any): number {
    const value = readEquipValue(card)
    if (typeof value !== 'function') return typeof value === 'number' ? value : 0
    const seat = get.itemtype(player) === 'player' ? player : (get.owner(card) ?? _status.event.player)
    return value(card, seat)
  },
  /** Returns the value of equipment, regardless of who wears it. */
  equipValueNumber(card: any): number {
    const info: ItemAi | undefined = get.info(card)?.ai
    return [info?.equipValue, info?.basic?.equipValue].find((value) => typeof value === 'number') ?? 0
  },
  /** Returns how much a seat gains if it replaces its equipment with a card of this name. */
  equipResult(_player: Player, target: Player, name: string): number {
    const chosen = get.card()
    const card = chosen?.name === name ? chosen : { name }
    const worn = target.getEquip(card)
    const gain = get.equipValue(card, target)
    if (!worn || worn === card) return Math.max(0, gain) / 5
    const loss = get.equipValue(worn, target)
    if (loss > 0 && !target.needsToDiscard() && !get.tag(card, 'valueswap')) return 0
    return Math.max(0, gain - loss) / 5
  },
  /** Returns how strong a seat is, from its hit points, hand cards and equipment. */
  condition(player: Player): number {
    const { hp } = player
    let strength = hp > 4 ? 4 + Math.sqrt(hp - 4) : hp
    if (player.isHealthy() && hp <= 3) strength += hp === 3 ? 0.5 : 1
    strength += player.countCards('h') / 2
    for (const card of player.getCards('e')) {
      const value = get.equipValueNumber(card)
      if (value >= 7) strength += 0.8
      if (value >= 5) strength += 0.5
      if (value >= 3) strength += 0.2
    }
    return strength
  },
  /** Returns the value of using a virtual basic card, or 0 if there is no good target. */
  faceValue(card: VirtualCard): number {
    const { player } = _status.event
    const hasGoodTarget = game.hasPlayer((target) => player.canUse(card, target) && get.effect(target, card, player, player) > 0)
    return hasGoodTarget ? BASIC_CARD_VALUES[card.name + (card.nature ?? '')] : 0
  },
  /** Returns how bad it is for the owner to lose the card of this button. */
  buttonValue({ link: card }: Button): number {
    const owner = get.owner(card) ?? _status.event.player
    const zone = get.position(card)
    if (zone === 'j') {
      const effect = get.effect(owner, card, owner, owner)
      return effect > 0 ? 0.5 : effect === 0 ? 0 : -1.5
    }
    if (zone === 'e') {
      const value = get.equipValue(card)
      if (!owner.hasSkillTag('noe')) return value / 3
      return value >= 7 ? value / 6 : value / 10
    }
    return owner.hasSkillTag('noh') ? 0.1 : (LOSS_BY_HAND_SIZE[owner.countCards('h')] ?? 0.4)
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
