/** Choices of a card to play as a response. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { createCardReaders, startChoice, chooseCardsForAi, createChoice, completeChoice, switchToAskedSeat } from './ask.ts'
import { closeDialog, openPrompt } from './prompt.ts'

declare global {
  interface GameEvent {
    /** `true`: a skill has already answered this choice. In the event of a dodged 杀: the response of the target. */
    responded?: boolean | Result
    nosource?: boolean
  }
}

/** Returns the question for a response, such as 请打出一张闪响应杀. */
const describeQuestion = ({ selectCard, filterCard }: GameEvent): string => {
  const { event } = _status
  const name = filterCard._filter_args?.[0].name
  const answered = event.getParent?.().name === 'useCard' && lib.card[event.name] && lib.translate[event.name]
  return `请打出${get.cnNumber(get.select(selectCard)[0])}张${name ? get.translation(name) : '牌'}${answered ? '响应' + answered : ''}`
}

const playerMethods = {
  /** Arguments: how many cards, whether the choice is forced, the zones, a filter, the value of a card for the AI, and the question. */
  chooseToRespond(this: Player, ...args: AnyOrder<CardChoiceArgument | Word<'nosource'>>): Choice<Worth<Card>> {
    const next = createChoice(this, 'chooseToRespond', args)
    readArguments(next, args, {
      ...createCardReaders(next),
      text: (prompt) => (prompt === 'nosource' ? { nosource: true } : { prompt }),
    })
    next.filterCard ??= lib.filter.all
    next.selectCard ??= [1, 1]
    if (!next.nosource) next.set('source', next.source ?? _status.event.player)
    next.ai ??= get.unuseful2
    // Set the question here, because a guest's page does not know what the response is for.
    return next.set('dialog', next.prompt ?? describeQuestion(next))
  },
}

const steps: Record<string, Steps> = {
  chooseToRespond: [
    ({ event, player }) => {
      if (event.responded) event.dialog = undefined
      else if (!_status.connectMode && event.autochoose?.()) event.result = { bool: false }
      else {
        switchToAskedSeat(event)
        if (!startChoice(event) || typeof event.dialog !== 'string') return
        const { prompt, source } = event
        if (!prompt && source && source !== player) event.prompt2 ??= `来自${get.translation(source)}`
        openPrompt(event, event.dialog, true)
      }
    },
    ({ event }) => completeChoice(event, chooseCardsForAi),
    ({ event, player }) => {
      const { result } = event
      if (result?.bool && !game.online) {
        const { skill, card, cards } = result
        if (skill) lib.skill[skill].onrespond?.(result, player)
        const next = player.respond(cards, card, event.animate, skill, event.source)
        const { type, player: user, card: answered } = event.getParent()
        if (type === 'card' && answered) next.respondTo = [user, answered]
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
