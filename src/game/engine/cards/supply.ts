/** Methods that create cards, remove them from the game, let several seats draw at once, and find cards by kind. */
import { define } from '../../base/define.ts'
import { findErrorLocation } from '../../base/functions.ts'
import { findExtension } from '../content/guard.ts'
import { NATURES } from './natures.ts'

const SUITS_BY_COLOUR: Record<string, string[]> = {
  any: ['heart', 'diamond', 'club', 'spade'],
  black: ['club', 'spade'],
  red: ['diamond', 'heart'],
}

type DrawCount = number | number[] | ((player: Player) => number)

const getDrawCount = (num: DrawCount | undefined, player: Player, i: number): number | undefined => {
  if (typeof num === 'function') return num(player)
  return Array.isArray(num) ? num[i] : (num ?? 1)
}

/** Reports an unknown card id to the author of an extension. Suggests the correct id if possible. */
const reportUnknownCard = (name: string): void => {
  const id = Object.keys(lib.card).find((id) => lib.translate[id] === name)
  const error = Object.assign(new Error(`卡牌“${name}”不存在${id ? `，应写它的id：${id}` : ''}`), { name: '' })
  const { name: user } = _status.event
  if (findErrorLocation(error)) game.reportError(error, { id: findExtension(user) && user })
}

const gameMethods = {
  /** Creates a card that will not be shuffled into the draw pile. Suit and number are random by default. `suit` can be "red" or "black". */
  createCard(name?: any, suit?: string, number?: number | string, nature?: string): Card {
    if (typeof name === 'object' && name) ({ name, suit, number, nature } = name as VirtualCard)
    if (typeof name !== 'string') name = 'sha'
    if (!lib.card[name] && !(name in NATURES)) reportUnknownCard(name)
    const mute = suit === 'noclick'
    const { cardcolor, cardnature } = lib.card[name] ?? {}
    const wanted = (mute ? undefined : suit) || cardcolor || 'any'
    if (typeof number !== 'number' && typeof number !== 'string') number = get.rand(1, 13)
    const card = mute ? ui.create.card(ui.special, 'noclick', true) : ui.create.card(ui.special)
    card.storage.vanish = true
    return card.init([SUITS_BY_COLOUR[wanted]?.randomGet() ?? wanted, number as number, name, nature || cardnature])
  },
  /** Removes all cards with this name from the draw pile, but not from other zones. */
  removeCard(name: string): void {
    lib.card.list = lib.card.list.filter((row) => row[2] !== name)
    for (const card of [...ui.cardPile.childNodes] as unknown as Card[]) if (card.name === name) ui.cardPile.removeChild(card)
  },
  /** Lets several seats draw at the same time. `num` can be an array with a number for each seat, or a function. */
  asyncDraw(players: Player[], num?: DrawCount, drawDeck?: { drawDeck?: any }): void {
    for (const [i, player] of players.entries()) {
      const amount = getDrawCount(num, player, i)
      if (drawDeck?.drawDeck) player.draw(amount, false, drawDeck)
      else player.draw(amount, false)
      player.$draw(amount)
    }
  },
  /** Like `asyncDraw()`, but a single seat draws in the usual way. */
  asyncDrawAuto(players: Player[], num?: DrawCount, drawDeck?: { drawDeck?: any }): void {
    if (players.length !== 1) return game.asyncDraw(players, num, drawDeck)
    const [player] = players
    const amount = getDrawCount(num, player, 0)
    if (drawDeck?.drawDeck) player.draw(amount, drawDeck)
    else player.draw(amount)
  },
  /** Returns the ids of the cards that fit the mode, have a rules text, and pass `test`. `all` includes cards that are not in play. */
  findCards(test: (name: string, kind: CardKind) => unknown, all?: boolean): string[] {
    const { mode } = lib.config
    return Object.keys(lib.card).filter((name) => {
      const kind = lib.card[name]
      if (!lib.translate[name + '_info'] || (kind.mode && !kind.mode.includes(mode))) return false
      return (all || lib.inpile.includes(name)) && test(name, kind)
    })
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
