/** Checks a game before every turn: no card has disappeared, and all living seats have hit points. Stops endless games. */
import type { CheckExemptions } from './plan.ts'

const MAX_TURNS = 1000

const listCards = (zone: Element): Card[] => [...zone.children] as unknown as Card[]

/** Returns whether the rules of a card can remove it from the game. */
const canVanish = (card: Card): boolean => !!(card.storage.vanish || card.destroyed || lib.card[card.name]?.vanish)

const listZones = (): Set<unknown> => {
  const zonesOfSeats = [...game.players, ...game.dead].flatMap(({ node }) => [node.handcards1, node.handcards2, node.equips, node.judges])
  return new Set([ui.cardPile, ui.discardPile, ui.special, ...zonesOfSeats])
}

/** Changes a method so that each call also calls `callback`, with the result and the arguments of the method. */
export const callAfter = (object: any, method: string, callback: (this: any, result: any, ...args: any[]) => void): void => {
  const original = object[method]
  object[method] = function (this: unknown, ...args: unknown[]): unknown {
    const result = original.apply(this, args)
    callback.call(this, result, ...args)
    return result
  }
}

/** Counts turns and events of a simulated game. `givenUp` means that the game was stopped because it may be endless. */
export interface GameStats {
  turns: number
  events: number
  givenUp?: boolean
}

/** Adds checks to the next game, which throw at the first error. To remove them, call the function that `takePageSnapshot` returned. */
export const checkInvariants = (exemptions: CheckExemptions[]): GameStats => {
  const stats: GameStats = { turns: 0, events: 0 }
  let pile = new Set<Card>()
  let happened = new Set<string>()
  /** Cards that were in no zone at the last check, with a description. A card that is missing at two checks in a row is an error. */
  let missing = new Map<Card, string>()

  const checkCards = (): void => {
    const zones = listZones()
    const before = missing
    missing = new Map()
    for (const card of pile) {
      if (zones.has(card.parentNode)) continue
      if (canVanish(card) || exemptions.some(({ lost }) => lost?.(card, happened))) pile.delete(card)
      else if (before.has(card)) throw new Error(`A card lies in no zone\n${before.get(card)}`)
      else {
        const suspects = [...happened].filter((name) => lib.skill[name] || lib.card[name])
        missing.set(card, `${card.name} (${card.suit} ${card.number}) left in turn ${stats.turns}, which had: ${suspects.join(' ')}`)
      }
    }
    happened = new Set()
  }

  const checkSeats = (): void => {
    for (const seat of game.players) {
      const { name, hp, maxHp } = seat
      if ((hp > 0 && hp <= maxHp) || _status.dying.includes(seat) || exemptions.some((allows) => allows.hp?.(seat))) continue
      throw new Error(`${name} lives with ${hp} of ${maxHp} hit points`)
    }
  }

  const checkTable = (): void => {
    checkCards()
    checkSeats()
    if (exemptions.some(({ endless }) => endless?.(stats.turns))) stats.givenUp = _status.over = true
    else if (++stats.turns > MAX_TURNS)
      throw new Error(`No end after ${MAX_TURNS} turns\nAlive: ${game.players.map(({ name }) => name).join(' ')}`)
  }

  callAfter(ui.create, 'cards', () => (pile = new Set(listCards(ui.cardPile))))
  callAfter(game, 'removeCard', (_, name) => {
    for (const card of pile) if (card.name === name && !card.parentNode) pile.delete(card)
  })
  callAfter(game, 'createEvent', (_, name) => {
    stats.events++
    happened.add(name)
    if (name === 'phasing') checkTable()
  })
  return stats
}
