/** How most `direct` skills begin: the owner is asked for a seat, a no ends the skill, and a yes is announced. */
import { define } from '../../base/define.ts'

declare global {
  /** Every function here travels, but `among` is worked out before the question and may come from anything. */
  interface Aim {
    /** The seats to choose from; else those that the skill names by its own `among`. Nobody is asked when there is none. */
    among?: Player[]
    filter?(card: CardLike, player: Player, target: Player): unknown
    /** One seat, unless this says otherwise. */
    count?: number | [number, number]
    /** How gladly the computer takes a seat: only above 0. Its attitude, unless this says otherwise. */
    ai?(target: Player, player: Player): number
    /** In place of the skill's standard question, and of its rules below that. */
    prompt?: string
    prompt2?: string
    forced?: boolean
    /** The skill to name and announce, when it is not the running event; false announces none. */
    skill?: string | false
    /** The colour of the line to the seats; false draws none. */
    line?: string | false
  }
  interface PaidAim extends Aim {
    /** Which cards pay for it, from which zones ("h"), and how many (one). */
    filterCard?: CardFilter | ((card: Card, player: Player) => unknown)
    position?: string
    selectCard?: number | [number, number]
    /** How gladly the computer pays with a card: only above 0. */
    check?(card: Card): number
    /** False: the cards stay where they are, for the next step to give or to place. */
    discard?: boolean
  }
  interface Payment extends Pick<PaidAim, 'filterCard' | 'position' | 'selectCard' | 'check' | 'prompt' | 'prompt2' | 'skill' | 'line'> {
    /** Whom it is about: the question and the log name them. */
    target?: Player | Player[]
    /** In place of `check`: the computer pays with what it values below this (7). 0 or false: with nothing. */
    worth?: number | false
  }
  interface UseAim extends Aim {
    /** The card's range holds; the use counts towards the limit of the turn. Neither, unless they are set. */
    inRange?: boolean
    counted?: boolean
  }
}

/** When a choice has been made: ends the event that asked on a no, and goes on in that event on a yes. */
const follow = (choice: GameEvent, then: (result: Result, asking: GameEvent) => void): GameEvent => {
  const asking = _status.event
  game.createEvent('answered', false).setContent([
    ({ event }) => {
      // What follows belongs to the event that asked, in the history too.
      _status.event = asking
      const { result, forced } = choice
      // A forced choice with nothing to pick says yes to nothing.
      const isEmpty = forced && [result?.targets, result?.cards, result?.links].every((items) => !items?.length) && !result?.control
      if (!result || result.bool === false || result.control === 'cancel2' || isEmpty) asking.finish()
      else then(result, asking)
      _status.event = event
    },
  ])
  return choice
}

const mayAim = (card: CardLike, player: Player, target: Player): unknown => {
  const { $among, $filter } = _status.event
  return (!$among || $among.includes(target)) && (!$filter || $filter(card, player, target))
}

const worth = (target: Player): number => {
  const { $worth, player } = _status.event
  return $worth ? $worth(target, player) : get.attitude(player, target)
}

const mayPay = (card: Card, player: Player): unknown => {
  const { $payment, $stays } = _status.event
  return ($stays || lib.filter.cardDiscardable(card, player)) && (!$payment || get.filter($payment)(card, player))
}

const fee = (card: Card): number => {
  const { $worth } = _status.event
  return $worth ? $worth - get.value(card) : 0
}

/** Makes a choice of seats the question of the running skill. */
const aimWith = (choice: GameEvent, aim: Aim, then?: (result: Result) => void): GameEvent => {
  const { name, player, _trigger: trigger, forceDie } = _status.event
  const { filter, count = 1, forced, skill = name, line, prompt2 } = aim
  const among = aim.among ?? lib.skill[name]?.among?.(trigger, player)
  const prompt = aim.prompt ?? (forced ? undefined : get.prompt(skill || name))
  const fields = { $among: among, $filter: filter, $worth: aim.ai, selectTarget: get.select(count), forced, forceDie, prompt, prompt2 }
  choice.set(Object.entries(fields).filter(([, value]) => value !== undefined))
  if (among && !among.length) _status.event.next.remove(choice)
  return follow(choice, (result, asking) => {
    const { targets } = result
    if (!targets.length) return asking.finish()
    asking.targets = targets
    asking.target = targets[0]
    if (skill) choice.player.logSkill(skill, targets, line)
    then?.(result)
  })
}

const builders = {
  /** Asks for seats. A no ends the running skill; on a yes it is announced, and its next steps have `target` and `targets`. */
  askTarget(this: Player, aim: Aim = {}): GameEvent {
    return aimWith(this.chooseTarget(mayAim, worth), aim)
  },
  /** The same with cards in one choice, which are discarded: the next steps have `cards` too. */
  askCardTarget(this: Player, aim: PaidAim = {}): GameEvent {
    const { filterCard, position = 'h', selectCard = 1, check = (card: Card) => 7 - get.value(card), discard = true } = aim
    const choice = this.chooseCardTarget({ position, selectCard, filterCard: mayPay, filterTarget: mayAim, ai1: check, ai2: worth })
    return aimWith(choice.set('$payment', filterCard).set('$stays', !discard), aim, ({ cards }) => {
      _status.event.cards = cards
      if (discard) this.discard(cards)
    })
  },
  /** Asks for cards to discard, and for no seat: the next steps have `cards`. */
  askDiscard(this: Player, payment: Payment = {}): GameEvent {
    const { name } = _status.event
    const {
      skill = name,
      target,
      line,
      position = 'h',
      selectCard = 1,
      filterCard = lib.filter.all,
      worth = 7,
      check = fee,
      prompt2,
    } = payment
    const { prompt = get.prompt(skill || name, target) } = payment
    const choice = this.chooseToDiscard(position, get.select(selectCard), prompt, filterCard as CardFilter)
      .set('ai', check)
      .set('$worth', worth)
    if (prompt2) choice.set('prompt2', prompt2)
    if (skill) choice.set('logSkill', [skill, target, line])
    return follow(choice, ({ cards }, asking) => void (asking.cards = cards))
  },
  /** The same for a card made of nothing, such as `{ name: 'sha' }`, which is then used on the seats. The computer goes by its effect. */
  askUse(this: Player, card: VirtualCard, aim: UseAim = {}): GameEvent {
    const { among = game.filterPlayer(), inRange = false, counted = false } = aim
    const choice = this.chooseTarget(mayAim, worth)
      .set('$used', card)
      .set('$worth', (target: Player, player: Player): number => get.effect(target, _status.event.$used, player, player))
    const legal = among.filter((seat) => this.canUse(card, seat, inRange))
    return aimWith(choice, { ...aim, among: legal }, ({ targets }) => this.useCard({ ...card }, targets.slice(), counted))
  },
}

const methods = {
  /** Of any choice, in the step that makes it: a no ends the running event, so its next step need not look at `result.bool`. */
  orEnd(this: GameEvent): GameEvent {
    return follow(this, () => {})
  },
}
define(lib.element.player, builders)
define(lib.element.event, methods)

declare global {
  interface Player extends Of<typeof builders> {}
  interface GameEvent extends Of<typeof methods> {}
}
