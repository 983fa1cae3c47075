/** A choice between drawing cards and recovering hit points. */
import { define } from '../../base/define.ts'
import { queueEvent, readArguments } from '../../base/arguments.ts'
import { logSkillOfChoice } from './ask.ts'

/** AI: whether recovering is better than drawing. */
const wantsRecovery = (player: Player, cards: number, points: number): boolean => {
  if (!player.isDamaged() || get.recoverEffect(player) <= 0) return false
  return (
    player.hp === 1 ||
    player.needsToDiscard() > 0 ||
    player.hasSkillTag('maixie_hp') ||
    points > cards ||
    (points === cards && player.needsToDiscard(1) > 0)
  )
}

const playerMethods = {
  /** Lets this seat draw cards or recover. Arguments: how many cards, how many hit points, and a function that answers for the AI. */
  chooseDrawRecover(this: Player, ...args: AnyOrder<number | boolean | string | Decide<ControlAnswer>>): Choice<Decide<ControlAnswer>> {
    const next = queueEvent(this, 'chooseDrawRecover', false)
    readArguments(next, args, {
      number: (count) => (next.num1 === undefined ? { num1: count } : { num2: count }),
      flag: (forced) => ({ forced }),
      text: (prompt) => ({ prompt }),
      callback: (choose) => ({ ai: choose }),
    })
    next.num1 ??= 1
    next.num2 ??= 1
    return next
  },
}

const steps: Record<string, Steps> = {
  chooseDrawRecover: [
    ({ event, player, forced }) => {
      const damaged = player.isDamaged()
      if (!damaged && forced) {
        player.draw(event.num1)
        return event.finish()
      }
      if (damaged) event.num2 = Math.min(event.num2, player.maxHp - player.hp)
      const { num1, num2 } = event
      const toNumeral = (count: number): string => get.cnNumber(count)
      const question = damaged ? `摸${toNumeral(num1)}张牌或回复${toNumeral(num2)}点体力` : `是否摸${toNumeral(num1)}张牌？`
      const next = player.chooseControl(damaged ? ['draw_card', 'recover_hp'] : ['draw_card'], forced ? [] : ['cancel2'])
      next.set('prompt', event.prompt ?? question)
      next.ai = event.ai ?? (() => (wantsRecovery(player, num1, num2) ? 'recover_hp' : 'draw_card'))
    },
    ({ event, player, result }) => {
      event.result = result
      if (result.control === 'cancel2') return
      logSkillOfChoice(event, player)
      if (result.control === 'draw_card') player.draw(event.num1)
      else player.recover(event.num2)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
