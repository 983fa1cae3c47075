/** Choices of a seat's own cards, with or without targets. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { createCardReaders, startChoice, chooseCardsForAi, createChoice, logSkillOfChoice, excludeAndRetry, completeChoice } from './ask.ts'
import { addCounter, describeCards, closeDialog, openPlainPrompt } from './prompt.ts'

declare global {
  interface GameEvent {
    /** The chosen cards, or the id of the chosen follower, if the caller has already decided. The player is not asked. */
    directresult?: any
    /** Highlights the chosen cards. */
    glow_result?: boolean
    /** Additional contents of the dialog in which cards are chosen. */
    promptx?: any[]
  }
}

/** Lets the AI select a card, and then its targets. If the card has no valid targets, the AI tries another card. */
const chooseCardAndTargetForAi = (event: GameEvent): void => {
  game.check()
  if (!ai.basic.chooseCard(event.ai1)) return ui.click.cancel()
  if (!ai.basic.chooseTarget(event.ai2)) return excludeAndRetry(event)
  ui.click.ok()
  event._aiexclude.length = 0
}

/** Returns a virtual card that is made of `cards`. If `cards` has only one card, copies its suit and number. */
export const createVirtualCard = (card: VirtualCard, cards: Card[]): VirtualCard =>
  cards.length === 1 ? { ...card, suit: cards[0].suit, number: cards[0].number } : { ...card }

const playerMethods = {
  /** Arguments: how many cards, whether the choice is forced, the zones, a filter, the value of a card for the AI, and the question. */
  chooseCard(this: Player, ...args: AnyOrder<CardChoiceArgument | Word<'glow_result'>>): Choice<Worth<Card>> {
    const next = createChoice(this, 'chooseCard', args)
    readArguments(next, args, {
      ...createCardReaders(next),
      text: (text) => (text === 'glow_result' ? { glow_result: true } : get.evtprompt(next, text)),
    })
    next.filterCard ??= lib.filter.all
    next.selectCard ??= [1, 1]
    next.ai ??= get.unuseful3
    return next
  },
  /** Lets this seat choose cards and targets. A filter that is missing or `true` accepts everything. */
  chooseCardTarget(this: Player, settings: ChoiceSettings): GameEvent {
    const next = createChoice(this, 'chooseCardTarget', [settings])
    Object.assign(next, settings)
    const { filterCard = true, filterTarget = true } = next
    next.filterCard = filterCard === true ? lib.filter.all : get.filter(filterCard)
    next.filterTarget = filterTarget === true ? lib.filter.all : get.filter(filterTarget, 2)
    next.selectCard ??= 1
    next.selectTarget ??= 1
    next.ai1 ??= get.unuseful2
    next.ai2 ??= get.attitude2
    return next
  },
  /** Lets the seat use one of its cards as `card`. `settings` can contain a filter for the cards. */
  chooseUseAs(this: Player, card: VirtualCard, settings: ChoiceSettings): GameEvent {
    const next = this.chooseCardTarget({
      _get_card: card,
      filterTarget: lib.filter.filterTarget,
      selectTarget: lib.filter.selectTarget as Select,
      complexTarget: true,
      ai2: (target) => get.effect(target, get.card()),
      ...settings,
    })
    next.onresult = ({ bool, cards, targets }) => {
      if (!bool) return
      logSkillOfChoice(next, this)
      this.useCard(createVirtualCard(card, cards), cards, targets)
    }
    return next
  },
}

const steps: Record<string, Steps> = {
  chooseCard: [
    ({ event }) => {
      if (event.directresult) {
        event.result = {
          buttons: [],
          cards: event.directresult.slice(),
          targets: [],
          confirm: 'ok',
          bool: true,
          links: [],
        }
        return
      }
      if (!startChoice(event) || event.prompt === false) return
      openPlainPrompt(event, '请选择' + describeCards(event.selectCard, event.position))
      for (const item of event.promptx ?? []) event.dialog.add(item)
      addCounter(event, 'card')
    },
    ({ event }) => completeChoice(event, chooseCardsForAi),
    ({ event }) => {
      if (event.glow_result && !event.directresult) for (const card of event.result?.cards ?? []) card.classList.add('glow')
      closeDialog(event)
    },
  ],
  chooseCardTarget: [
    ({ event }) => {
      if (!startChoice(event) || event.prompt === false) return
      openPlainPrompt(event, '请选择卡牌和目标')
      if (get.select(event.selectCard)[1] > 1) addCounter(event, 'card')
    },
    ({ event }) => completeChoice(event, chooseCardAndTargetForAi),
    ({ event }) => {
      if (event.result?.bool) for (const seat of event.result.targets) seat.animate('target')
      closeDialog(event)
      if (event.result) event.onresult?.(event.result)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
