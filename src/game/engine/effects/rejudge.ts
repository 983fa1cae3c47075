/** Changing a judgement while its card lies open: another card takes that one's place. */
import { begin } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { throwHighlighted } from './respond.ts'

const verbs = {
  /** The seat may play a card of some zones in place of the judged one, as a skill lets it; with `gain` it takes that one into its hand. */
  rejudge(this: Player, skill: string, position = 'h', filter?: CardFilter, gain?: boolean): GameEvent {
    const event = begin(this, 'rejudge', false)
    return Object.assign(event, { skill, position, wanted: filter, takes: gain, _trigger: _status.event._trigger })
  },
}

const methods = {
  /** Of a judgement: this card is the judged one now. What becomes of the old one is the caller's business. */
  changeJudged(this: GameEvent, card: Card): void {
    const { player, node, position } = this
    if (node) game.broadcastAll((copy: Card) => copy.classList.remove('thrownhighlight'), node)
    game.addVideo('deletenode', player, get.cardsInfo([player.judging[0]]))
    player.judging[0] = card
    if (!get.owner(card, 'judge')) position.append(card.fix())
    game.log(player, '的判定牌改为', card)
    game.delay(2)
  },
  /** The same for a card that lay beside a seat: it is thrown from there, and the old one is discarded. */
  replaceJudged(this: GameEvent, card: Card, seat: Player): void {
    throwHighlighted(seat, card)
    this.player.judging[0].discard()
    this.changeJudged(card)
  },
}

const queries = {
  /** What this card instead of the judged one is worth to the seat that chooses, who likes or dislikes the judged seat. */
  rejudgeValue(card: Card): number {
    // How a card is judged is known only where the judgement runs.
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
      // Whoever gets a card for it need not spare its own.
      if (event.takes) choice.set('ai', (card: Card) => get.rejudgeValue(card))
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
      if (event.takes) player.gain(judged, 'gain2')
      else judged.discard()
      trigger.changeJudged(event.result!.cards[0])
    },
  ],
}
define(lib.element.player, verbs)
define(lib.element.event, methods)
define(lib.element.content, steps)
define(get, queries)

declare global {
  interface Player extends Of<typeof verbs> {}
  interface GameEvent extends Of<typeof methods> {
    takes?: boolean
  }
  interface Get extends Of<typeof queries> {}
}
