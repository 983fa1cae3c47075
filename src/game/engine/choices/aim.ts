/**
 * Asks the owner of a skill for seats or cards, as the first step of most `direct` skills. If the owner declines, the skill ends. Otherwise
 * the skill is announced.
 */
import { define } from '../../base/define.ts'

declare global {
  /** Settings of `askTarget()`. The functions also run on the pages of guests, so they cannot use variables of the skill. */
  interface AskTargetSettings {
    /** The seats to choose from. Default: the result of the skill's own `among()`. */
    among?: Player[]
    filter?(card: CardLike, player: Player, target: Player): unknown
    /** How many seats to select. Default: 1. */
    count?: number | [number, number]
    /** AI: returns the value of selecting a seat. Default: the attitude towards the seat. */
    ai?(target: Player, player: Player): number
    /** The question. Default: whether to use the skill. */
    prompt?: string
    /** The text below the question. Default: the rules of the skill. */
    prompt2?: string
    /** The player cannot decline. */
    forced?: boolean
    /** The skill to announce. Default: the running skill. `false`: none. */
    skill?: string | false
    /** The colour of the line to the seats; `false` for no line. */
    line?: string | false
  }
  interface AskCardTargetSettings extends AskTargetSettings {
    /** The cards that can be selected. */
    filterCard?: CardFilter | ((card: Card, player: Player) => unknown)
    /** The zones to select cards from. Default: `h`. */
    position?: string
    /** How many cards to select. Default: 1. */
    selectCard?: number | [number, number]
    /** AI: returns the value of selecting a card. */
    check?(card: Card): number
    /**
     * `false`: the selected cards stay where they are. `'later'`: they stay until the next step discards them. Default: discards them
     * immediately.
     */
    discard?: boolean | 'later'
  }
  interface AskDiscardSettings extends Pick<
    AskCardTargetSettings,
    'filterCard' | 'position' | 'selectCard' | 'check' | 'prompt' | 'prompt2' | 'skill' | 'line'
  > {
    /** The seats named in the question and in the log. */
    target?: Player | Player[]
    /** AI: discards only cards whose value is lower than this. Default: 7. `false`: never discards. */
    worth?: number | false
  }
  interface AskUseSettings extends AskTargetSettings {
    /** Whether the range of the card applies. Default: false. */
    inRange?: boolean
    /** Whether the use counts towards the limit of the turn. Default: false. */
    counted?: boolean
  }
}

/** Calls `then` after the choice. If the player declines, ends the event that asked. */
const runAfterChoice = (choice: GameEvent, then: (result: Result, asking: GameEvent) => void): GameEvent => {
  const asking = _status.event
  game.createEvent('answered', false).setContent([
    ({ event }) => {
      // The events that `then` creates must belong to the event that asked.
      _status.event = asking
      const { result, forced } = choice
      // A forced choice without valid options has an empty selection.
      const isEmpty = forced && [result?.targets, result?.cards, result?.links].every((items) => !items?.length) && !result?.control
      if (!result || result.bool === false || result.control === 'cancel2' || isEmpty) asking.finish()
      else then(result, asking)
      _status.event = event
    },
  ])
  return choice
}

const canSelectTarget = (card: CardLike, player: Player, target: Player): unknown => {
  const { $among, $filter } = _status.event
  return (!$among || $among.includes(target)) && (!$filter || $filter(card, player, target))
}

const getTargetValue = (target: Player): number => {
  const { $worth, player } = _status.event
  return $worth ? $worth(target, player) : get.attitude(player, target)
}

const canSelectCard = (card: Card, player: Player): unknown => {
  const { $cardFilter, $keepsCards } = _status.event
  return ($keepsCards || lib.filter.cardDiscardable(card, player)) && (!$cardFilter || get.filter($cardFilter)(card, player))
}

const getDiscardValue = (card: Card): number => {
  const { $worth } = _status.event
  return $worth ? $worth - get.value(card) : 0
}

/** Configures a choice of seats for the running skill: the seats to choose from, the question, and what happens after the choice. */
const configureChoice = (choice: GameEvent, settings: AskTargetSettings, then?: (result: Result) => void): GameEvent => {
  const { name, player, _trigger: trigger, forceDie } = _status.event
  const { filter, count = 1, forced, skill = name, line, prompt2 } = settings
  const among = settings.among ?? lib.skill[name]?.among?.(trigger, player)
  const prompt = settings.prompt ?? (forced ? undefined : get.prompt(skill || name))
  const fields = { $among: among, $filter: filter, $worth: settings.ai, selectTarget: get.select(count), forced, forceDie, prompt, prompt2 }
  choice.set(Object.entries(fields).filter(([, value]) => value !== undefined))
  if (among && !among.length) _status.event.next.remove(choice)
  return runAfterChoice(choice, (result, asking) => {
    const { targets } = result
    if (!targets.length) return asking.finish()
    asking.targets = targets
    asking.target = targets[0]
    if (skill) choice.player.logSkill(skill, targets, line)
    then?.(result)
  })
}

const playerMethods = {
  /** Asks for seats. Declining ends the running skill. Otherwise the skill is announced, and its next steps get `target` and `targets`. */
  askTarget(this: Player, settings: AskTargetSettings = {}): GameEvent {
    return configureChoice(this.chooseTarget(canSelectTarget, getTargetValue), settings)
  },
  /** Like `askTarget()`, but the player also selects cards to discard. The next steps get them as `cards`. */
  askCardTarget(this: Player, settings: AskCardTargetSettings = {}): GameEvent {
    const { filterCard, position = 'h', selectCard = 1, check = (card: Card) => 7 - get.value(card), discard = true } = settings
    const choice = this.chooseCardTarget({
      position,
      selectCard,
      filterCard: canSelectCard,
      filterTarget: canSelectTarget,
      ai1: check,
      ai2: getTargetValue,
    })
    return configureChoice(choice.set('$cardFilter', filterCard).set('$keepsCards', discard === false), settings, ({ cards }) => {
      _status.event.cards = cards
      if (discard === true) this.discard(cards)
    })
  },
  /** Asks for cards to discard. Declining ends the running skill. The next steps get `cards`. */
  askDiscard(this: Player, settings: AskDiscardSettings = {}): GameEvent {
    const { name } = _status.event
    const {
      skill = name,
      target,
      line,
      position = 'h',
      selectCard = 1,
      filterCard = lib.filter.all,
      worth = 7,
      check = getDiscardValue,
      prompt2,
    } = settings
    const { prompt = get.prompt(skill || name, target) } = settings
    const choice = this.chooseToDiscard(position, get.select(selectCard), prompt, filterCard as CardFilter)
      .set('ai', check)
      .set('$worth', worth)
    if (prompt2) choice.set('prompt2', prompt2)
    if (skill) choice.set('logSkill', [skill, target, line])
    return runAfterChoice(choice, ({ cards }, asking) => void (asking.cards = cards))
  },
  /** Like `askTarget()`, but then uses a virtual card such as `{ name: 'sha' }` on the seats. */
  askUse(this: Player, card: VirtualCard, settings: AskUseSettings = {}): GameEvent {
    const { among = game.filterPlayer(), inRange = false, counted = false } = settings
    const choice = this.chooseTarget(canSelectTarget, getTargetValue)
      .set('$used', card)
      .set('$worth', (target: Player, player: Player): number => get.effect(target, _status.event.$used, player, player))
    const legalTargets = among.filter((seat) => this.canUse(card, seat, inRange))
    return configureChoice(choice, { ...settings, among: legalTargets }, ({ targets }) =>
      this.useCard({ ...card }, targets.slice(), counted),
    )
  },
}

const eventMethods = {
  /** Ends the running event if the player declines this choice. The next step then need not check `result.bool`. */
  orEnd(this: GameEvent): GameEvent {
    return runAfterChoice(this, () => {})
  },
}
define(lib.element.player, playerMethods)
define(lib.element.event, eventMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent extends Of<typeof eventMethods> {}
}
