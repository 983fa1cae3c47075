/** Uses a card: takes it from the seat, announces it, and runs its content for each target. */
import { queueEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { logSkillOfChoice } from '../choices/ask.ts'
import { defineBackupSkill } from '../choices/backup.ts'
import { withChoiceCache } from '../ai/cache.ts'
import { define } from '../../base/define.ts'
import { findZone } from '../seats/zones.ts'
import { announceUse, logUse } from './announce.ts'
import { awaitLanding, areThrownCardsVisible } from './flight.ts'
import { addToCount } from './tally.ts'
import { queueSharedContent, tallySkill, rememberDislikedTargets, orderTargets, highlightTargets } from './targets.ts'

/**
 * For cards with `singleCard`: keeps only the first selected seat as the target. The others become `addedTargets`. With `jiedao`, for
 * example, the first seat must attack the second.
 */
const separateAddedTargets = (event: GameEvent): void => {
  event._targets = event.targets.slice()
  event.target = event.targets[0]
  event.addedTargets = event.targets.splice(1)
  event.addedTarget = event.addedTargets[0]
}

const USE_ARGUMENTS: ArgumentReaders<GameEvent> = {
  cards: 'cards',
  seats: 'targets',
  seat: (target) => ({ targets: [target] }),
  card: 'card',
  virtual: 'card',
  text: (text) => (text === 'noai' ? { noai: true } : { skill: text }),
  flag: 'addCount',
}

const playerMethods = {
  /**
   * Uses a card on targets. The other arguments are optional:
   *
   * - an array of cards: the real cards that a virtual card is made of
   * - a text: the id of the skill that made the card
   * - "noai": the AI does not learn about the user's role
   * - `false`: the use does not count towards limits
   */
  useCard(this: Player, ...args: AnyOrder<CardLike | Card[] | Player | Player[] | boolean | Word<'noai'>>): GameEvent {
    const event = readArguments(queueEvent(this, 'useCard'), args, USE_ARGUMENTS)
    event.num = 0
    event.targets ??= []
    event.card ??= event.cards?.[0]
    event.cards ??= get.itemtype(event.card) === 'card' ? [event.card as Card] : []
    // Without a card, fire no stages: skills that react to a use expect a card.
    if (!event.card) return event.quiet()
    const card = (event.card = get.autoViewAs(event.card, false))
    const { changeTarget, singleCard, postAi } = lib.card[card.name]
    changeTarget?.(this, event.targets)
    if (singleCard) separateAddedTargets(event)
    if (get.itemtype(card) !== 'card' && event.cards.length) (card as VirtualCard).cards = event.cards.slice()
    rememberDislikedTargets(this, event.targets)
    if (this.logAi && !event.noai) {
      if (postAi?.(event.targets)) event.postAi = true
      else withChoiceCache(() => this.logAi!(event.targets, card))
    }
    event.stocktargets = event.targets.slice()
    return event
  },
  /** Carries out the result of a choice such as `chooseToUse`: uses the chosen card or skill. */
  useResult(this: Player, result: Result, event: GameEvent = _status.event): GameEvent {
    // A guest sends only the selected buttons. The host creates the skill from them.
    if (result._sendskill) defineBackupSkill(...result._sendskill, this)
    event.onresult?.(result)
    const { skill } = result
    if (skill) {
      const { onuse, direct } = lib.skill[skill]
      onuse?.(result, this)
      if (direct) _status.noclearcountdown = true
    }
    // `onuse` may have changed the cards.
    const { card, cards, targets } = result
    logSkillOfChoice(event, this)
    if (skill && !card) {
      result.used = skill
      return this.useSkill(skill, cards, targets)
    }
    result.used = card ?? cards[0]
    const next = this.useCard(card, cards, targets, skill)
    next.oncard = event.oncard
    next.respondTo = event.respondTo
    if (event.addCount === false) next.addCount = false
    return next
  },
}

/** Takes the cards from the user. Until the use has ended, `get.owner()` still returns the user for these cards. */
const spendCards = (player: Player, cards: Card[]): void => {
  player.lose(cards)
  for (const card of cards) if (!findZone(player, card)) card.discard()
  player.using = cards
}

/** Cleans up after a use. `player` is the original user, because a skill may have changed `event.player`. */
const endUse = ({ id, turnedUp = [] }: GameEvent, player: Player): void => {
  player.using = undefined
  for (const card of turnedUp) if (!card.parentNode) card.discard()
  game.broadcastAll((id) => {
    const control = ui.tempnowuxie
    if (!control || control._origin !== id) return
    control.close()
    delete ui.tempnowuxie
  }, id)
}

const steps: Record<string, Steps> = {
  useCard: [
    ({ event, player, card, cards, skill }) => {
      if (!card) {
        console.log('err: no card', get.translation(player))
        return event.finish()
      }
      spendCards(player, cards)
      announceUse(event)
      event.id = get.id()
      event._oncancel = () => endUse(event, player)
      event.excluded = []
      event.oncard?.(card, player)
      event.trigger('useCard')
      logUse(event)
      if (event.addCount === false) return
      addToCount(player.getStat('card'), card.name)
      if (skill) tallySkill(player, skill)
    },
    ({ event, card, targets }) => {
      const { contentBefore, reverseOrder } = lib.card[card.name]
      const asksDirection = reverseOrder && get.is.versus() && targets.length > 1
      queueSharedContent(event, card.name + 'ContentBefore', contentBefore ?? (asksDirection ? 'reverseOrder' : undefined), 'precard')
    },
    ({ event, player, card, cards, targets, num, skill }) => {
      const { content = [], notarget, multitarget, nodelay, targetDelay } = lib.card[card.name]
      if (!multitarget && !event.fixedSeat) orderTargets(event)
      const target = targets[num]
      if (target ? !target.isIn() || event.excluded!.includes(target) : !notarget) return
      const next = game.createEvent(card.name).setContent(content)
      Object.assign(next, { type: 'card', player, card, cards, targets, target, num, skill, multitarget, preResult: event.preResult })
      if (event.addedTargets)
        Object.assign(next, { addedTargets: event.addedTargets, addedTarget: event.addedTarget, _targets: event._targets })
      if (targetDelay === false) event.targetDelay = false
      highlightTargets(event, multitarget)
      if (nodelay) return
      if (num > 0) {
        if (event.targetDelay !== false) game.delayx(0.5)
      } else if (event.animate !== false && event.delayx !== false) awaitLanding(event)
    },
    ({ event, card, targets, num }) => {
      if (lib.card[card.name].multitarget || num >= targets.length - 1 || event.cancelled) return
      event.num++
      event.goto(2)
    },
    ({ event, card }) => queueSharedContent(event, card.name + 'ContentAfter', lib.card[card.name].contentAfter, 'postcard'),
    ({ event, player, card, targets, result }) => {
      if (event.postAi) player.logAi!(targets, card)
      event.result = result
      event._oncancel!()
      if (event.delayx !== false && areThrownCardsVisible()) game.delayx()
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface CardKind {
    /** The game does not pause before the card hits its first target. */
    nodelay?: boolean
    /** False: no pause before the second and later targets. */
    targetDelay?: boolean
  }
  interface GameEvent {
    /** The targets that the card skips because of a skill. */
    excluded?: Player[]
    cancelled?: boolean
    /** False: the use does not count towards the limits of this turn. */
    addCount?: boolean
    /** The AI does not learn about the user's role from this card. */
    noai?: boolean
    /** The AI learns about the user's role only after the card has taken effect. */
    postAi?: boolean
    /** The targets that the user has chosen, without later changes by skills. */
    stocktargets?: Player[]
    _targets?: Player[]
    addedTargets?: Player[]
    addedTarget?: Player
    /** Keeps the targets in their order, instead of sorting them by seat. */
    fixedSeat?: boolean
    /** Cards from the pile that are shown during the use. At its end, the cards that nobody has taken are discarded. */
    turnedUp?: Card[]
    /** A value that `contentBefore` passes on to the events of the targets. */
    preResult?: any
    /** The seat and the card to which this use responds. */
    respondTo?: [Player, CardLike]
    oncard?: (card: CardLike, player: Player) => void
    onresult?: (result: Result) => void
    /** False: the use of a card is not animated. */
    animate?: any
    audio?: boolean
    delayx?: boolean
    targetDelay?: boolean
  }
}
