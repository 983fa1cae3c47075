/** Cards that change hands between several seats. */
import { queueEvent } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'

const playerMethods = {
  /** Takes one card of each target: from the hand, or from the zones in `position`. */
  gainMultiple(this: Player, targets: Player[], position = 'h'): GameEvent {
    return Object.assign(queueEvent(this, 'gainMultiple', false), { targets, position })
  },
  swapHandcards(this: Player, target: Player): GameEvent {
    return Object.assign(queueEvent(this, 'swapHandcards', false), { target })
  },
}

/** Makes a seat lose cards that another seat then gains. */
const handOver = (seat: Player, cards: Card | Card[]): void => {
  seat.lose(cards, ui.special).type = 'gain'
}

/** Pauses, unless the players have already watched cards move. */
const pauseIfNeeded = ({ event }: Step): void => {
  if (!event.delayed) game.delay()
}

const steps: Record<string, Steps> = {
  gainMultiple: [
    ({ event }) => Object.assign(event, { num: 0, cards: [], cardlist: [], delayed: false }),
    ({ event, player, targets, num }) =>
      player.gainPlayerCard(targets[num], event.position, true).set('boolline', false).set('chooseonly', true),
    ({ event, targets, num, result }) => {
      const card = result.bool ? result.cards[0] : null
      event.cardlist![num] = card!
      if (card) {
        event.cards.push(card)
        handOver(targets[num], card)
      }
      event.num++
      if (event.num < targets.length) event.goto(1)
      else event.num = 0
    },
    ({ event, player, targets, cards, num }) => {
      const card = event.cardlist![num]
      const target = targets[num]
      if (card && cards.includes(card)) {
        const gain = player.gain(card, target)
        // To save time, pause only for cards of human players, and for the first card that the local player gains.
        if (target === game.me || target.isOnline() || (player === game.me && !event.delayed)) event.delayed = true
        else gain.delay = false
      }
      event.num++
      if (event.num < targets.length) event.redo()
    },
    pauseIfNeeded,
  ],
  swapHandcards: [
    ({ event, player, target }) => {
      event.cards1 = player.getCards('h')
      event.cards2 = target.getCards('h')
      player.$giveAuto(event.cards1, target)
      target.$giveAuto(event.cards2, player)
    },
    ({ event, player }) => {
      handOver(player, event.cards1!)
      event.delayed = player === game.me
    },
    ({ event, target }) => {
      handOver(target, event.cards2!)
      event.delayed ||= target === game.me
    },
    pauseIfNeeded,
    ({ event, player, target }) => {
      player.gain(event.cards2, target)
      target.gain(event.cards1, player)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent {
    cards1?: Card[]
    cards2?: Card[]
    /** The game has already paused for moving cards, so it does not pause at the end. */
    delayed?: boolean
  }
}
