/** Delayed tricks: cards that lie in a judgement zone until a judgement decides about them. A skill can use any card as a delayed trick. */
import { queueEvent } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { flyToSeat } from './flight.ts'
import { restoreDestroyed, discardStrayCards } from './gain.ts'

const getTrickName = (card: CardLike | string): string => (typeof card === 'string' ? card : card.viewAs || card.name)

/** How many seats `addJudgeNext()` tries. */
const MAX_SEATS_TO_TRY = 20

const playerMethods = {
  /**
   * Puts a delayed trick into the judgement zone of this seat. If another card is used as the trick, `card` is the name of the trick and
   * `cards` the real card.
   */
  addJudge(this: Player, card: CardLike | string, cards: Card | Card[] = card as Card): GameEvent {
    const event = Object.assign(queueEvent(this, 'addJudge'), { card, cards: [cards].flat() })
    event._oncancel = () => discardStrayCards(event.cards)
    return event
  },
  /** Returns whether this seat can get a delayed trick. A seat cannot have two tricks with the same name. */
  canAddJudge(this: Player, card: CardLike | string): boolean {
    const name = getTrickName(card)
    if (!name || this.hasJudge(name)) return false
    const answer = game.checkMod<any>(card, this, this, 'unchanged', 'targetEnabled', this)
    return answer === 'unchanged' ? true : answer
  },
  /** Passes a delayed trick on to the next seat that can get it, or discards the trick. */
  addJudgeNext(this: Player, card: Card): void {
    if (card.expired) {
      card.expired = false
      return
    }
    const canTake = (seat: Player): boolean => seat.isIn() && seat.canAddJudge(card)
    let seat = this.isIn() ? this.next : game.findNext(this)
    for (let left = MAX_SEATS_TO_TRY; left > 0 && seat !== this && !canTake(seat); left--) seat = seat.next
    const name = getTrickName(card)
    if (seat === this || !canTake(seat)) card.discard()
    else if (card.name === name) seat.addJudge(card)
    else seat.addJudge(name, card)
  },
}

/** Shows a card in the judgement zone, with the name of the trick that it is used as. Runs on every page. */
export const showDelayedTrick = (player: Player, card: Card, viewAs?: string): void => {
  card.fix()
  card.lieFlat()
  card.classList.add('drawinghidden')
  card.standFor(viewAs)
  player.node.judges.prepend(card)
  ui.updatej(player)
}

const steps: Record<string, Steps> = {
  /** The default content of delayed tricks. */
  addJudgeCard: [({ target, card, cards }) => target.addJudge(card, cards)],
  addJudge: [
    ({ cards }) => get.owner(cards[0])?.lose(cards),
    ({ event, player, cards }) => {
      const [card] = cards
      const acting: CardLike | string = event.card
      restoreDestroyed(card, player)
      if (card.destroyed) return event.finish()
      const name = typeof acting === 'string' ? acting : acting.name
      if (!lib.card[name]?.effect) return card.discard()
      _status.discarded?.remove(card)
      card.viewAs = undefined
      if (name === card.name) game.log(player, '被贴上了', card)
      else game.log(player, `被贴上了<span class="yellowtext">${get.translation(name)}</span>（`, card, '）')
      const viewAs = get.itemtype(acting) === 'card' ? undefined : name
      game.broadcastAll(showDelayedTrick, player, card, viewAs)
      flyToSeat(player, card)
      game.addVideo('addJudge', player, [get.cardInfo(card), viewAs])
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
