/** Gains cards. Only the functions in this file put cards into a hand. */
import { queueEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { findZone } from '../seats/zones.ts'
import { countPileForGuests } from './lose.ts'
import { addToCount } from './tally.ts'

/** The animation of gained cards. */
type ArrivalAnimation = 'draw' | 'draw2' | 'gain' | 'gain2' | 'give' | 'giveAuto'

const GAIN_ARGUMENTS: ArgumentReaders<GameEvent> = {
  seat: 'source',
  cards: 'cards',
  card: (card) => ({ cards: [card] }),
  text: (text) => (text === 'log' ? { log: true } : { animate: text }),
  flag: 'delay',
}

const playerMethods = {
  /** Puts cards into the hand. A text among the arguments is the name of an animation, or "log" to write the gain into the log. */
  gain(this: Player, ...args: AnyOrder<CardLike | Card[] | Player | boolean | ArrivalAnimation | 'log'>): GameEvent {
    const event = readArguments(queueEvent(this, 'gain'), args, GAIN_ARGUMENTS)
    if (event.animate === 'gain2' || event.animate === 'draw2') event.log = true
    event.cards ??= []
    event._oncancel = () => discardStrayCards(event.cards)
    return event
  },
  /** Gains random cards of another seat (default: one from the hand or equipment). With `true`, also shows a line to that seat. */
  randomGain(this: Player, ...args: AnyOrder<Player | number | Zones | boolean>): Card[] {
    const { num, position, source, line } = readArguments(
      { num: 1, position: 'he', source: undefined as Player | undefined, line: false },
      args,
      {
        number: (num) => ({ num }),
        position: (position) => ({ position }),
        seat: (source) => ({ source }),
        flag: (line) => ({ line }),
      },
    )
    const cards = source ? source.getCards(position).randomGets(num) : []
    if (!source || !cards.length) return cards
    if (line) this.line(source, 'green')
    source.give(cards, this)
    return cards
  },
  /** Gives cards to another seat. Hand cards are given face down, unless `visible`. */
  give(this: Player, cards: Card | Card[], target: Player, visible?: boolean): void {
    const given = [cards].flat()
    const hand = visible ? [] : this.getCards('h')
    const visibleCards = given.filter((card) => !hand.includes(card))
    const hiddenCards = given.filter((card) => hand.includes(card))
    if (visibleCards.length) this.$give(visibleCards, target)
    if (hiddenCards.length) this.$giveAuto(hiddenCards, target)
    target.gain(given, this)
  },
  /** Puts cards into the hand immediately, without an event. Cards that are already in the hand are removed from `cards`. */
  directgain(this: Player, cards: Card[]): Player {
    cards.removeArray(this.getCards('h'))
    for (const card of cards) {
      card.fix()
      card.beItself()
      if (this === game.me) card.classList.add('drawinghidden')
      const first = get.is.singleHandcard() || lib.config.sort_card(card) > 0
      this.node[first ? 'handcards1' : 'handcards2'].prepend(card)
    }
    if (this === game.me || _status.video) ui.updatehl()
    if (!_status.video) {
      game.addVideo('directgain', this, get.cardsInfo(cards))
      this.update()
    }
    game.broadcast((player: Player, cards: Card[]) => player.directgain(cards), this, cards)
    return this
  },
}

/** Discards those cards that are in no zone. Called when a seat dies before it gets the cards. */
export const discardStrayCards = (cards: Card[]): void => {
  for (const card of cards) if (!card.hasPosition() && !card.isInPile()) card.discard()
}

/** Brings back a card that has left the game, if `player` has the skill that is named in `destroyed`. */
export const restoreDestroyed = (card: Card, player: Player): void => {
  if (card.destroyed && player.hasSkill(card.destroyed)) card.destroyed = undefined
}

interface GainAnimation {
  /** How long the game waits for the cards, in milliseconds. */
  time: number
  /** Starts the animation. Returns true if it takes longer than usual. */
  fly(player: Player, cards: Card[], giver: Player): true | void
  needsGiver?: boolean
}

const gainAnimations: Record<string, GainAnimation> = {
  draw: { time: 500, fly: (player, cards) => player.$draw(cards.length) },
  gain: { time: 700, fly: (player, cards) => player.$gain(cards) },
  gain2: { time: 300, fly: (player, cards) => player.$gain2(cards) },
  draw2: { time: 300, fly: (player, cards) => player.$gain2(cards) },
  give: { time: 500, fly: (player, cards, giver) => giver.$give(cards, player), needsGiver: true },
  giveAuto: { time: 500, fly: (player, cards, giver) => giver.$giveAuto(cards, player), needsGiver: true },
}

/** Prepares a card for a hand. Returns whether the card belongs in the first row. */
const prepareForHand = (card: Card, player: Player): boolean => {
  card.fix()
  card.beItself()
  card.lieFlat()
  _status.discarded?.remove(card)
  card.vanishtag = card.vanishtag.filter((tag) => tag.startsWith('_'))
  if (player === game.me) card.classList.add('drawinghidden')
  const order: number = lib.config.sort_card(card)
  return get.is.singleHandcard() || (lib.config.reverse_sort ? -order : order) > 1
}

/** The cards for the first and the second row of a hand. */
type HandRows = [Card[], Card[]]

const putIntoHand = (player: Player, rows: HandRows): void => {
  if (player === game.me) game.addVideo('gain12', player, [get.cardsInfo(rows[0]), get.cardsInfo(rows[1])])
  if (rows[0].length) player.node.handcards1.prepend(...rows[0])
  if (rows[1].length) player.node.handcards2.prepend(...rows[1])
  player.update()
  if (player === game.me) ui.updatehl()
  game.broadcast(
    (player: Player, cards: Card[], left: number) => {
      player.directgain(cards)
      ui.updatePile(left)
    },
    player,
    rows.flat(),
    countPileForGuests(),
  )
}

/** Animates the cards into the hand. A timer ends the animation, because transitions do not end in a hidden tab. */
const animateGain = (event: GameEvent, rows: HandRows, { time, fly }: GainAnimation): void => {
  const { player, cards, source } = event
  ui.special.append(...cards)
  const slower = fly(player, cards, source) && player === game.me
  const wait = slower ? 500 : time
  game.pause()
  _status.waitingForTransition = event
  const endAnimation = (): void => {
    putIntoHand(player, rows)
    if (_status.waitingForTransition === event) game.resume()
  }
  setTimeout(endAnimation, get.delayx(wait, wait))
}

const steps: Record<string, Steps> = {
  gain: [
    ({ event, player, cards, source }) => {
      if (!cards.length) return event.finish()
      event.cards = [...new Set(cards)]
      const holders = cards.filter((card) => findZone(player, card) !== 'h').map((card) => get.owner(card))
      for (const giver of new Set([source ?? get.owner(cards[0]), ...holders])) if (giver) giver.lose(event.cards, ui.special).type = 'gain'
    },
    ({ event, player, cards, source }) => {
      for (const card of cards) restoreDestroyed(card, player)
      event.cards = cards.filter((card) => !card.destroyed)
      if (!event.cards.length) event.finish()
      else if (source && event.delay !== false) game.delayx()
    },
    ({ event, player, cards, source }) => {
      addToCount(player.getStat(), 'gain', cards.length)
      event.cards = cards.filter((card) => findZone(player, card) !== 'h')
      if (!event.cards.length) return event.finish()
      const rows: HandRows = [[], []]
      for (const card of event.cards) rows[prepareForHand(card, player) ? 0 : 1].push(card)
      const flight = gainAnimations[event.animate]
      if (flight && (source || !flight.needsGiver)) animateGain(event, rows, flight)
      else {
        putIntoHand(player, rows)
        event.finish()
      }
      if (event.log) game.log(player, '获得了', event.cards)
    },
    () => game.delayx(),
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
