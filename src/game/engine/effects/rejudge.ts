/** Replacing the judged card before the judgement ends. */
import { queueEvent } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { throwHighlighted } from './respond.ts'

const playerMethods = {
  /**
   * Lets this seat replace the judged card with a card from the given zones. With `gain`, the seat gets the old judged card;
   * otherwise it is discarded. Can only be called by a skill that reacts to the judgement, with the id of that skill.
   */
  rejudge(this: Player, skill: string, position = 'h', filter?: CardFilter, gain?: boolean): GameEvent {
    const event = queueEvent(this, 'rejudge', false)
    return Object.assign(event, { skill, position, wanted: filter, gainsOldCard: gain, _trigger: _status.event._trigger })
  },
}

const eventMethods = {
  /** Makes this card the judged card. The caller must move the old judged card. */
  changeJudged(this: GameEvent, card: Card): void {
    const { player, node, position } = this
    if (node) game.broadcastAll((copy: Card) => copy.classList.remove('thrownhighlight'), node)
    game.addVideo('deletenode', player, get.cardsInfo([player.judging[0]]))
    player.judging[0] = card
    if (!get.owner(card, 'judge')) position.append(card.fix())
    game.log(player, '的判定牌改为', card)
    game.delay(2)
  },
  /** Replaces the judged card with a card that was stored beside a seat, and discards the old judged card. */
  replaceJudged(this: GameEvent, card: Card, seat: Player): void {
    throwHighlighted(seat, card)
    this.player.judging[0].discard()
    this.changeJudged(card)
  },
}

const queries = {
  /** Returns how much better this card is than the judged card, for the seat that chooses. */
  rejudgeValue(card: Card): number {
    // Guests do not have the function that rates the card.
    if (game.online) return 0
    const { player: judged, judge } = _status.event.getTrigger()
    return get.sgnAttitude(_status.event.player, judged) * (judge(card) - judge(judged.judging[0]))
  },
}

const steps: Record<string, Steps> = {
  rejudge: [
    ({ event, player, trigger, skill }) => {
      const { player: judged, judgestr } = trigger
      const shown = `${get.translation(judged)}的${judgestr ?? ''}判定为${get.translation(judged.judging[0])}`
      const choice = player.chooseCard(event.prompt ?? `${shown}，${get.prompt(skill, undefined, player)}`, event.position, event.wanted)
      choice.set('$keepsCards', false)
      // If the seat gains the old card, the value of the played card does not matter, unless it would cost the last hit point.
      if (event.gainsOldCard) choice.set('ai', (card: Card) => (get.value(card) > 10 ? 0 : get.rejudgeValue(card)))
      else choice.set('ai', (card: Card) => get.rejudgeValue(card) && get.rejudgeValue(card) - get.value(card) / 2)
    },
    ({ event, player, result }) => {
      event.result = { bool: !!result.bool, cards: result.cards }
      if (result.bool) player.respond(result.cards, 'highlight')
      else event.finish()
    },
    ({ event, player, trigger, skill }) => {
      player.logSkill(skill)
      const [judged] = trigger.player.judging
      if (event.gainsOldCard) player.gain(judged, 'gain2')
      else judged.discard()
      trigger.changeJudged(event.result!.cards[0])
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.event, eventMethods)
define(lib.element.content, steps)
define(get, queries)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent extends Of<typeof eventMethods> {
    gainsOldCard?: boolean
  }
  interface Get extends Of<typeof queries> {}
}
