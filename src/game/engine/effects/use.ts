/** Using a card: from the moment a seat commits to it until the card has left the table. */
import { begin, readArguments, type Readers } from '../../base/arguments.ts'
import { logSkillOf } from '../choices/ask.ts'
import { makeBackup } from '../choices/backup.ts'
import { withChoiceCache } from '../ai/cache.ts'
import { define } from '../../base/define.ts'
import { zoneIn } from '../seats/zones.ts'
import { announceUse, logUse } from './announce.ts'
import { awaitLanding, cardsOnTable } from './flight.ts'
import { tally } from './tally.ts'
import { beginAside, tallySkill, noteTargets, orderTargets, showTarget } from './targets.ts'

/** The targets of a `singleCard` card beyond the first go with it: a `jiedao` names who must attack, and whom. */
const setApartAdded = (event: GameEvent): void => {
  event._targets = event.targets.slice()
  event.target = event.targets[0]
  event.addedTargets = event.targets.splice(1)
  event.addedTarget = event.addedTargets[0]
}

const ARGUMENTS: Readers<GameEvent> = {
  cards: 'cards',
  seats: 'targets',
  seat: (target) => ({ targets: [target] }),
  card: 'card',
  virtual: 'card',
  text: (text) => (text === 'noai' ? { noai: true } : { skill: text }),
  flag: 'addCount',
}

const uses = {
  /** Uses a card. Without one the first of the cards is it; a virtual card is made of the cards. */
  useCard(this: Player, ...args: AnyOrder<CardLike | Card[] | Player | Player[] | boolean | Word<'noai'>>): GameEvent {
    const event = readArguments(begin(this, 'useCard'), args, ARGUMENTS)
    event.num = 0
    event.targets ??= []
    event.card ??= event.cards?.[0]
    event.cards ??= get.itemtype(event.card) === 'card' ? [event.card as Card] : []
    // Skills that hear of a use read its card.
    if (!event.card) return event.quiet()
    const card = (event.card = get.autoViewAs(event.card, false))
    const { changeTarget, singleCard, postAi } = lib.card[card.name]
    changeTarget?.(this, event.targets)
    if (singleCard) setApartAdded(event)
    if (get.itemtype(card) !== 'card' && event.cards.length) (card as VirtualCard).cards = event.cards.slice()
    noteTargets(this, event.targets)
    if (this.logAi && !event.noai) {
      if (postAi?.(event.targets)) event.postAi = true
      else withChoiceCache(() => this.logAi!(event.targets, card))
    }
    event.stocktargets = event.targets.slice()
    return event
  },
  /** Carries out what a use choice answered: the use of a card, or of a skill that makes none. */
  useResult(this: Player, result: Result, event: GameEvent = _status.event): GameEvent {
    // An online guest says which buttons it chose; what they make of the skill is decided here.
    if (result._sendskill) makeBackup(...result._sendskill, this)
    event.onresult?.(result)
    const { skill } = result
    if (skill) {
      const { onuse, direct } = lib.skill[skill]
      onuse?.(result, this)
      if (direct) _status.noclearcountdown = true
    }
    // The skill may have put other cards in.
    const { card, cards, targets } = result
    logSkillOf(event, this)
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

/** The user gives the cards up. They count as its own until the use has ended. */
const spendCards = (player: Player, cards: Card[]): void => {
  player.lose(cards)
  for (const card of cards) if (!zoneIn(player, card)) card.discard()
  player.using = cards
}

/** Ends what lasts as long as the use, also when its user dies meanwhile. `player` gave the cards up: a skill may have made another seat the user. */
const endUse = ({ id, turnedUp = [] }: GameEvent, player: Player): void => {
  player.using = undefined
  for (const card of turnedUp) if (!card.parentNode) card.discard()
  game.broadcastAll((id) => {
    const refusal = ui.tempnowuxie
    if (!refusal || refusal._origin !== id) return
    refusal.close()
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
      tally(player.getStat('card'), card.name)
      if (skill) tallySkill(player, skill)
    },
    ({ event, card, targets }) => {
      const { contentBefore, reverseOrder } = lib.card[card.name]
      const asksDirection = reverseOrder && get.is.versus() && targets.length > 1
      beginAside(event, card.name + 'ContentBefore', contentBefore ?? (asksDirection ? 'reverseOrder' : undefined), 'precard')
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
      showTarget(event, multitarget)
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
    ({ event, card }) => beginAside(event, card.name + 'ContentAfter', lib.card[card.name].contentAfter, 'postcard'),
    ({ event, player, card, targets, result }) => {
      if (event.postAi) player.logAi!(targets, card)
      event.result = result
      event._oncancel!()
      if (event.delayx !== false && cardsOnTable()) game.delayx()
    },
  ],
}
define(lib.element.player, uses)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof uses> {}
  interface CardKind {
    /** No pause before any target; false below: none before the later ones. */
    nodelay?: boolean
    targetDelay?: boolean
  }
  interface GameEvent {
    /** Seats that a skill takes out of this use. */
    excluded?: Player[]
    cancelled?: boolean
    /** False: the use does not count towards the limits of this turn. */
    addCount?: boolean
    /** The use tells the computer seats nothing, or tells them when it has ended. */
    noai?: boolean
    postAi?: boolean
    /** The targets as chosen, whatever happens to them later. */
    stocktargets?: Player[]
    _targets?: Player[]
    addedTargets?: Player[]
    addedTarget?: Player
    /** The targets keep their order. */
    fixedSeat?: boolean
    /** Cards from the pile that lie open during the use: those that nobody took are discarded at its end. */
    turnedUp?: Card[]
    /** What `contentBefore` leaves for the targets' events. */
    preResult?: any
    /** What a use or a response answers: a seat, and the card that it used. */
    respondTo?: [Player, CardLike]
    oncard?: (card: CardLike, player: Player) => void
    onresult?: (result: Result) => void
    /** Shown: false leaves out the lines, the thrown cards and the first pause. */
    animate?: any
    audio?: boolean
    delayx?: boolean
    targetDelay?: boolean
  }
}
