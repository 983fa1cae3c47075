/** Developer commands that create cards. */
import { define } from '../../base/define.ts'
import { NATURES } from '../../engine/cards/natures.ts'

/** A card, such as "heartsha" or "redshan". A number after a card is how many copies to give. */
type CardOrder = string | number

const EQUIPMENT_CARDS = ['zhuge', 'qinglong', 'bagua', 'dilu', 'chitu', 'muniu']
const DELAYED_TRICKS = ['shandian', 'huoshan', 'hongshui', 'lebu', 'bingliang', 'guiyoujie']

/** Updates the current choice of the local player after their cards have changed. */
export const updateChoice = (): void => {
  _status.event.resume()
  game.check()
}

const giveCard = (seat: Player, card: Card): void => {
  seat.node.handcards1.append(card)
  updateChoice()
  seat.update()
  ui.updatehl()
}

const giveMatchingCards = (test: (kind: CardKind) => boolean): void =>
  lib.cheat.g(...Object.keys(lib.card).filter((id) => test(lib.card[id])))

/** Gives the local player a card of the stone duel mode, and action points unless `act` is set. */
const giveDuelCard = (id: string, act: unknown): void => {
  const { me } = game
  me.node.handcards1.append(game.createCard(id))
  if (!act) me.actused = -99
  ui.updatehl()
  setTimeout(updateChoice, 300)
}

const cardCommands = {
  /** Puts cards on top of the draw pile, in this order. */
  pt(...names: string[]): void {
    const cards = names.map((name) => lib.cheat.gn(name)).filter((card) => card !== null)
    ui.cardPile.prepend(...cards)
  },
  /** Replaces the values (`link`) of the first buttons in the open dialog. */
  b(...items: unknown[]): void {
    const buttons: Button[] = ui.dialog?.buttons ?? []
    for (const [i, button] of buttons.slice(0, items.length).entries()) button.link = items[i]
  },
  gs(name = 'yexinglanghun', act?: unknown): void {
    giveDuelCard(`spell_${name}`, act)
  },
  gc(name = 'falifulong', act?: unknown): void {
    giveDuelCard(`stone_${name}_stonecharacter`, act)
  },
  /** Gives cards to the local player. */
  g(...orders: CardOrder[]): void {
    for (const [i, order] of orders.entries()) {
      if (typeof order === 'string') lib.cheat.gx(order)
      else for (let more = order; more > 1; more--) lib.cheat.gx(orders[i - 1] as string)
    }
  },
  /** Gives the local player one card of each kind with this type or subtype. */
  ga(type: string): void {
    giveMatchingCards((kind) => kind.type === type || kind.subtype === type)
  },
  /** Gives each player cards with these names. */
  gg(...names: string[]): void {
    for (const seat of game.players) for (const name of names) lib.cheat.gx(name, seat)
  },
  gx(name: string, seat: Player = game.me): void {
    const card = lib.cheat.gn(name)
    if (card) giveCard(seat, card)
  },
  /** Creates a card. Returns null if the name is unknown. */
  gn(name: string): Card | null {
    const [, suit, colour, id] = name.match(/^(club|spade|diamond|heart)?(red|black)?(.*)$/)!
    const kind = id in NATURES ? 'sha' : id
    return lib.card[kind] ? game.createCard(kind, suit ?? colour, undefined, NATURES[id]) : null
  },
  ge(seat?: Player): void {
    for (const name of EQUIPMENT_CARDS) lib.cheat.gx(name, seat)
  },
  gj(): void {
    lib.cheat.g(...DELAYED_TRICKS)
  },
  gf(): void {
    giveMatchingCards((kind) => kind.type === 'food')
  },
  /** Gives a seat cards from the top of the draw pile. */
  d(count = 1, seat: Player = game.me): void {
    for (const card of get.cards(count) as Card[]) giveCard(seat, card)
  },
}
define(lib.cheat, cardCommands)

declare global {
  interface Cheat extends Of<typeof cardCommands> {}
  interface Player {
    /** The action points that the seat has spent in the stone duel mode. */
    actused?: number
  }
}
