/** Plays a card as a response. This does not count as using the card. */
import { queueEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { getCardVoice, hasVoice, playSound } from './sounds.ts'

const RESPOND_ARGUMENTS: ArgumentReaders<GameEvent> = {
  cards: 'cards',
  card: 'card',
  seat: 'source',
  virtual: 'card',
  flag: 'animate',
  text: (text) => (text === 'highlight' ? { highlight: true } : { skill: text }),
}

const playerMethods = {
  /** Plays a card as a response. A text among the arguments is the id of the skill that made the card, or "highlight". */
  respond(this: Player, ...args: AnyOrder<CardLike | Card[] | Player | boolean | Word<'highlight'>>): GameEvent {
    const event = readArguments(queueEvent(this, 'respond'), args, RESPOND_ARGUMENTS)
    if (event.cards && !event.card) event.card = event.skill ? event.cards[0] : get.autoViewAs(event.cards[0])
    event.cards ??= get.itemtype(event.card) === 'card' ? [event.card as Card] : []
    return event
  },
}

const announceResponse = (event: GameEvent): void => {
  const { player, card, skill } = event
  if (skill) {
    player.logSkill(skill)
    player.checkShow(skill, true)
    if (!game.online) lib.skill[skill].onrespond?.(event, player)
  } else if (lib.config.show_card_prompt && !lib.config.hide_card_prompt_basic) player.popup(card.name, 'wood')
  const answersCard = event.getParent(3).name === 'useCard'
  if (answersCard && !(skill && hasVoice(skill))) playSound(...getCardVoice(player, card))
}

export const throwHighlighted = (player: Player, card: Card): void => {
  player.$throw(card)
  game.addVideo('highlightnode', player, get.cardInfo(card))
  game.broadcastAll((card: Card) => card.clone?.classList.add('thrownhighlight'), card)
}

const steps: Record<string, Steps> = {
  respond: [
    ({ event, player, card, cards }) => {
      announceResponse(event)
      const isItself = cards.length === 1 && cards[0].name === card.name
      game.log(player, '打出了', card, ...(cards.length && !isItself ? ['（', cards, '）'] : []))
      for (const spent of cards) {
        // Cards from the pile, and cards stored beside a seat, cannot be lost, because no seat holds them.
        if (spent.hasPosition()) player.lose(spent)
        else spent.discard()
        if (event.animate === false) continue
        if (event.highlight) throwHighlighted(player, spent)
        else player.$throw(spent)
      }
      event.trigger('respond')
      game.delayx(0.5)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent {
    /** The played cards are highlighted on the table. */
    highlight?: boolean
  }
}
