/** Discarding: the cards are thrown onto the table and go to the discard pile. */
import { queueEvent, dropEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { awaitLanding, watchFlight } from './flight.ts'

const DISCARD_ARGUMENTS: ArgumentReaders<GameEvent> = {
  seat: 'source',
  cards: 'cards',
  card: (card) => ({ cards: [card] }),
  flag: 'animate',
  zone: 'position',
}

const playerMethods = {
  /** Discards cards of this seat. If a zone is among the arguments, the cards go there instead of to the discard pile. */
  discard(this: Player, ...args: AnyOrder<CardLike | Card[] | Player | boolean | HTMLDivElement>): GameEvent {
    const event = readArguments(queueEvent(this, 'discard'), args, DISCARD_ARGUMENTS)
    event.num = 0
    return event.cards ? event : dropEvent(event)
  },
  /** Discards random cards and returns them. Default: one card from the hand or equipment. Skips cards that must not be discarded. */
  randomDiscard(this: Player, ...args: AnyOrder<number | Zones | boolean>): Card[] {
    const { num, position, delay } = readArguments({ num: 1, position: 'he', delay: undefined as boolean | undefined }, args, {
      number: (num) => ({ num }),
      position: (position) => ({ position }),
      flag: (delay) => ({ delay }),
    })
    const cards = this.getCards(position, (card) => lib.filter.cardDiscardable(card, this)).randomGets(num)
    if (cards.length) this.discard(cards).delay = delay
    return cards
  },
}

/** Throws copies of the cards onto the table, and lists the copies in `ui.todiscard` to remove them later. */
const throwCards = (event: GameEvent): void => {
  const { player, cards, delay } = event
  event.discardid = lib.status.videoId++
  game.broadcastAll(
    (player: Player, cards: Card[], id: number) => {
      player.$throw(cards, undefined, 'nobroadcast')
      const copies = cards.flatMap((card) => card.clone ?? [])
      if (copies.length) ui.todiscard[id] = Object.assign(copies, { _discardtime: get.time() })
    },
    player,
    cards,
    event.discardid,
  )
  const parent = event.getParent()
  if (delay !== false) watchFlight(event, cards[0])
  else if (parent.discardTransition) {
    parent.discardTransition = undefined
    watchFlight(parent, cards[0])
  }
}

const steps: Record<string, Steps> = {
  discard: [
    ({ event, player, cards }) => {
      game.log(player, '弃置了', cards)
      player.lose(cards, event.position)
      if (event.animate !== false) throwCards(event)
      event.trigger('discard')
    },
    ({ event }) => {
      if (event.delay !== false) awaitLanding(event)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent {
    /** False: the game does not pause after this event. */
    delay?: any
    /** The key of the thrown copies in `ui.todiscard`. */
    discardid?: number
    /** For `useSkill`: the content of the skill runs after the discarded cards have landed on the table. */
    discardTransition?: boolean
  }
}
