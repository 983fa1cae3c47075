/** Choosing seats, and using a card on seats that are chosen for it. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { ask, createChoice, exactly, settle, showPace } from './ask.ts'
import { addCounter, closeDialog, countWords, openPlainPrompt } from './prompt.ts'

const compute = (event: GameEvent): void => {
  game.check()
  if (ai.basic.chooseTarget(event.ai) || event.forced) ui.click.ok()
  else ui.click.cancel()
}

const builders = {
  /** How many, a dialog or a question, whether it must be, a test for the seats and how the computer values them. */
  chooseTarget(this: Player, ...args: unknown[]): GameEvent {
    const next = createChoice(this, 'chooseTarget', args)
    readArguments(next, args, {
      number: (count) => ({ selectTarget: exactly(count) }),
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
  /** Uses a card at once, asking for targets where there is a choice. A real card that finds none is discarded. */
  chooseUseTarget(this: Player, card: CardLike | string, prompt?: string, counted?: boolean): GameEvent | false {
    const used: CardLike = typeof card === 'string' ? { name: card } : card
    const { enable, selectTarget, notarget, multitarget } = get.info(used)
    const use = (targets: Player[]): GameEvent => {
      const next = this.useCard(used, targets)
      if (counted === false) next.addCount = false
      return next
    }
    const discard = (): void => {
      if (get.itemtype(used) === 'card') (used as Card).discard()
    }
    const takesAll = enable && get.select(selectTarget)[1] === -1
    const targets = takesAll ? game.players.filter((seat) => lib.filter.filterTarget(used, this, seat)).sortBySeat(this) : []
    if (targets.length || (enable && !takesAll && notarget)) return use(targets)
    if (!enable || takesAll || !game.players.some((seat) => this.canUse(used, seat))) {
      discard()
      return false
    }
    const next = this.chooseTarget(prompt ?? `选择${get.translation(used)}的目标`, true)
    next.set('_get_card', used).set('filterTarget', lib.filter.filterTarget)
    next.set('ai', (target: Player) => get.effect(target, get.card()))
    next.set('selectTarget', typeof selectTarget === 'function' ? selectTarget : get.select(selectTarget))
    next.onresult = ({ bool, targets }) => {
      if (!bool) return
      if (multitarget && targets.length < get.select(selectTarget)[0]) discard()
      else use(targets)
    }
    return next
  },
}

const steps: Record<string, Steps> = {
  chooseTarget: [
    ({ event }) => {
      if (!ask(event)) return
      if (event.prompt !== false) {
        openPlainPrompt(event, `请选择${countWords(event.selectTarget)}个目标`)
        addCounter(event, 'target')
      } else event.dialog?.open()
    },
    ({ event }) => {
      settle(event, compute)
      if (event.result?.bool) for (const seat of event.result.targets) seat.animate('target')
      closeDialog(event)
    },
    ({ event }) => {
      event.onresult?.(event.result!)
      showPace(event)
    },
  ],
}
define(lib.element.player, builders)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof builders> {
    /** Of two functions the first tests the seats and the second values them; both stand last. */
    chooseTarget(...args: [...AnyOrder<HowMany | Dialog | string>, TargetTest, Worth<Player>]): Choice<Worth<Player>>
    chooseTarget(...args: AnyOrder<HowMany | Dialog | string | TargetTest>): Choice<Worth<Player>>
  }
}
