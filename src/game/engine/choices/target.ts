/** Choices of seats, for example as the targets of a card. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { startChoice, createChoice, getExactRange, completeChoice, pauseAfterAi } from './ask.ts'
import { addCounter, closeDialog, describeCount, openPlainPrompt } from './prompt.ts'

const answerForAi = (event: GameEvent): void => {
  game.check()
  if (ai.basic.chooseTarget(event.ai) || event.forced) ui.click.ok()
  else ui.click.cancel()
}

const playerMethods = {
  /** Arguments: how many seats, a dialog or the question, whether the choice is forced, a filter, and the value of a seat for the AI. */
  chooseTarget(this: Player, ...args: unknown[]): GameEvent {
    const next = createChoice(this, 'chooseTarget', args)
    readArguments(next, args, {
      number: (count) => ({ selectTarget: getExactRange(count) }),
      range: (selectTarget) => ({ selectTarget }),
      dialog: (dialog) => ({ dialog, prompt: false }),
      flag: (forced) => ({ forced }),
      callback: (test) => (next.filterTarget ? { ai: test } : { filterTarget: test }),
      text: (text) => get.evtprompt(next, text),
    })
    next.filterTarget ??= lib.filter.all
    next.selectTarget ??= [1, 1]
    next.ai ??= get.attitude2
    return next
  },
  /** Uses a card immediately. Asks for its targets if there is a choice. A real card without valid targets is discarded. */
  chooseUseTarget(this: Player, card: CardLike | string, prompt?: string, counted?: boolean): GameEvent | false {
    const used: CardLike = typeof card === 'string' ? { name: card } : card
    const { enable, selectTarget, notarget, multitarget } = get.info(used)
    const useCardOn = (targets: Player[]): GameEvent => {
      const next = this.useCard(used, targets)
      if (counted === false) next.addCount = false
      return next
    }
    const discardCard = (): void => {
      if (get.itemtype(used) === 'card') (used as Card).discard()
    }
    const takesAll = enable && get.select(selectTarget)[1] === -1
    const targets = takesAll ? game.players.filter((seat) => lib.filter.filterTarget(used, this, seat)).sortBySeat(this) : []
    if (targets.length || (enable && !takesAll && notarget)) return useCardOn(targets)
    if (!enable || takesAll || !game.players.some((seat) => this.canUse(used, seat))) {
      discardCard()
      return false
    }
    const next = this.chooseTarget(prompt ?? `选择${get.translation(used)}的目标`, true)
    next.set('_get_card', used).set('filterTarget', lib.filter.filterTarget)
    next.set('ai', (target: Player) => get.effect(target, get.card()))
    next.set('selectTarget', typeof selectTarget === 'function' ? selectTarget : get.select(selectTarget))
    next.onresult = ({ bool, targets }) => {
      if (!bool) return
      if (multitarget && targets.length < get.select(selectTarget)[0]) discardCard()
      else useCardOn(targets)
    }
    return next
  },
}

const steps: Record<string, Steps> = {
  chooseTarget: [
    ({ event }) => {
      if (!startChoice(event)) return
      if (event.prompt !== false) {
        openPlainPrompt(event, `请选择${describeCount(event.selectTarget)}个目标`)
        addCounter(event, 'target')
      } else event.dialog?.open()
    },
    ({ event }) => {
      completeChoice(event, answerForAi)
      if (event.result?.bool) for (const seat of event.result.targets) seat.animate('target')
      closeDialog(event)
    },
    ({ event }) => {
      event.onresult?.(event.result!)
      pauseAfterAi(event)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {
    /**
     * The first function filters the seats, the second one returns their value for the AI. If both are given, they must be the last
     * arguments.
     */
    chooseTarget(...args: [...AnyOrder<HowMany | Dialog | string>, TargetTest, Worth<Player>]): Choice<Worth<Player>>
    chooseTarget(...args: AnyOrder<HowMany | Dialog | string | TargetTest>): Choice<Worth<Player>>
  }
}
