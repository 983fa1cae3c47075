/** Choices of a seat's own cards to discard. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import {
  createCardReaders,
  startChoice,
  chooseCardsForAi,
  createChoice,
  logSkillOfChoice,
  completeChoice,
  pauseAfterAi,
  switchToAskedSeat,
} from './ask.ts'
import { addCounter, describeCards, closeDialog, openPlainPrompt } from './prompt.ts'

declare global {
  interface GameEvent {
    /** Cards that cannot be selected because they cannot be discarded. */
    rangecards?: Card[]
  }
}

const canDiscardCard = (event: GameEvent, card: Card): boolean => lib.filter.cardDiscardable(card, event.player, event)

const addHintControl = (event: GameEvent): void => {
  if (typeof event.selectCard === 'function' || get.select(event.selectCard)[1] <= 1) return
  event.promptdiscard = ui.create.control('提示', () => {
    if (!ai.basic.chooseCard(event.ai) && !event.forced) {
      // Deselect all cards, because a question can only be cancelled while nothing is selected.
      game.uncheck('card')
      game.check()
    }
    event.custom.add.card?.()
    for (const card of ui.selected.cards) card.updateTransform(true)
  })
}

const showQuestion = (event: GameEvent): void => {
  const { dialog, prompt, selectCard, position } = event
  if (Array.isArray(dialog)) event.dialog = ui.create.dialog(...dialog)
  else if (prompt !== false) {
    openPlainPrompt(event, '请弃置' + describeCards(selectCard, position))
    if (Array.isArray(selectCard)) addCounter(event, 'card')
  } else if (dialog) {
    dialog.style.display = ''
    dialog.open()
  }
}

const playerMethods = {
  /**
   * Arguments: how many cards, a dialog or the question, whether the choice is forced, the zones, a filter, and the value of a card for the
   * AI.
   */
  chooseToDiscard(this: Player, ...args: AnyOrder<CardChoiceArgument | Dialog>): Choice<Worth<Card>> {
    const next = createChoice(this, 'chooseToDiscard', args)
    if (args.includes(null)) console.log('chooseToDiscard', args)
    readArguments(next, args, {
      dialog: (dialog) => ({ dialog, prompt: false }),
      ...createCardReaders(next),
      text: (text) => get.evtprompt(next, text),
    })
    if (next.dialog && !next.isMine()) next.dialog.style.display = 'none'
    next.filterCard ??= lib.filter.all
    next.selectCard ??= [1, 1]
    next.ai ??= get.unuseful
    next.autochoose = () => {
      const { forced, selectCard, position } = next
      if (!forced || typeof selectCard === 'function') return false
      return get.select(selectCard)[0] >= next.player.getCards(position).filter((card) => canDiscardCard(next, card)).length
    }
    return next
  },
}

const steps: Record<string, Steps> = {
  chooseToDiscard: [
    ({ event, player }) => {
      const cards = player.getCards(event.position)
      if (event.autochoose!()) {
        event.result = { bool: true, cards: cards.filter((card) => canDiscardCard(event, card)) }
        return
      }
      switchToAskedSeat(event)
      event.rangecards = cards.filter((card) => !canDiscardCard(event, card))
      for (const card of event.rangecards) card.uncheck('chooseToDiscard')
      if (!startChoice(event)) return
      addHintControl(event)
      showQuestion(event)
    },
    ({ event }) => {
      completeChoice(event, chooseCardsForAi)
      for (const card of event.rangecards ?? []) card.recheck('chooseToDiscard')
    },
    ({ event }) => {
      if (event.result?.cards?.length && !game.online) pauseAfterAi(event)
    },
    ({ event, player }) => {
      const { result, delay } = event
      if (result?.bool && !game.online) {
        logSkillOfChoice(event, player)
        const next = player.discard(result.cards)
        if (typeof delay === 'boolean') next.delay = delay
      }
      closeDialog(event)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
