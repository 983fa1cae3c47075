/** Comparisons: two seats show a hand card each, and the higher number wins. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'
import { askAllSeats, collectAnswers } from './parallel.ts'

declare global {
  interface GameEvent {
    /** The card of the seat that has started the comparison. */
    card1?: Card
    /** The card that the target shows in a comparison. */
    card2?: Card
    /** The cards that several targets show in a comparison. */
    cardlist?: Card[]
    /** The index of the target that is compared now. */
    iwhile?: number
    /** AI: if the two seats are friends, the seat that has started the comparison tries to lose. */
    small?: boolean
    /** `false`: the compared cards stay on the table. */
    clear?: boolean
    /**
     * Prevents other skills from taking the compared cards. `'win'`: only if the player has won. `'lose'`: only if not. A function decides
     * by the result.
     */
    preserve?: any
    /** AI: the target's card is so high or low that it reveals something about the target's role. */
    addToAI?: boolean
  }
}

const COMPARISON_PROMPT = '请选择拼点牌'

/** Returns the question of a comparison, such as 关羽对孙权发起拼点，点数大的赢. */
const describeComparison = ({ player, target, targets }: GameEvent): string =>
  `${get.translation(player)}对${get.translation(targets ?? target)}发起拼点，点数大的赢`

/** AI: returns how good a card is for a comparison. Low numbers are better for a seat that wants its friend to win. */
const getComparisonValue = (card: Card): number => {
  const { event } = _status
  const { player, source } = event
  const comparison = event.getParent()
  const began = player === comparison.player
  const wantsToLose =
    comparison.name === 'chooseToCompare'
      ? get.attitude(player, began ? comparison.target : comparison.player) > 0 && began === !!comparison.small
      : source && source !== player && get.attitude(player, source) > 1
  const value = get.value(card)
  const extra = (value >= 8 && get.type(card) !== 'equip' ? -10 : 0) + (card.name === 'du' ? 5 : 0)
  return (wantsToLose ? -1 : 1) * get.number(card) - value / 2 + extra
}

const cancelComparison = (event: GameEvent): void => {
  event.result = { cancelled: true, bool: false }
  event.finish()
}

const canCompare = (seats: Player[]): boolean => seats.every((seat) => seat.countCards('h'))

const announceResult = (player: Player, target: Player, num1: number, num2: number): void => {
  const [own, other] = num1 > num2 ? ['胜', '负'] : num1 < num2 ? ['负', '胜'] : ['平', '平']
  player.popup(own)
  target.popup(other)
  game.broadcastAll(
    (text: string) => {
      const dialog = ui.create.dialog(text)
      dialog.classList.add('center')
      setTimeout(() => dialog.close(), 1000)
    },
    get.translation(player.name) + (num1 > num2 ? '拼点成功' : '拼点失败'),
  )
  game.delay(2)
}

const clearComparedCards = (): void => game.broadcastAll(() => ui.clear())

const playerMethods = {
  /** Compares cards with one seat, or with several in turn. The AI plays the card with the highest `valueOf()`. */
  chooseToCompare(this: Player, target: Player | Player[], valueOf?: (card: Card) => number): GameEvent {
    const next = queueEvent(this, 'chooseToCompare')
    next.ai = valueOf ?? getComparisonValue
    if (!Array.isArray(target)) return Object.assign(next, { target })
    next.targets = target
    return next.setContent('chooseToCompareMultiple')
  },
}

const steps: Record<string, Steps> = {
  chooseToCompare: [
    ({ event, player, target }) => {
      if (!canCompare([player, target])) return cancelComparison(event)
      game.log(player, '对', target, '发起拼点')
      const askForCard = (question: string, description: string, valueOf: Worth<Card>): void => {
        game.me.chooseCard(question, description, true, 'glow_result').set('type', 'compare').set('ai', valueOf)
        game.resume()
      }
      askAllSeats(event, [player, target], (guest) => guest.send(askForCard, COMPARISON_PROMPT, describeComparison(event), event.ai))
    },
    ...collectAnswers(1, (event, seat) =>
      seat.chooseCard(COMPARISON_PROMPT, describeComparison(event), true, 'glow_result').set('type', 'compare').set('ai', event.ai),
    ),
    ({ event, player, target }) => {
      const [card1, card2] = [player, target].map((seat) => event.answers!.get(seat)?.cards?.[0])
      // A seat may have lost its last card in the meantime.
      if (!card1 || !card2) return cancelComparison(event)
      event.card1 = card1
      event.card2 = card2
      const number = get.number(card2)
      event.addToAI = (number >= 10 || number <= 4) && target.countCards('h') > 2
      player.lose(card1)
      target.lose(card2)
    },
    ({ event, player, target }) => {
      const { card1, card2 } = event
      game.highlightTable(true)
      player.$compare(card1!, target, card2!)
      game.log(player, '的拼点牌为', card1)
      game.log(target, '的拼点牌为', card2)
      event.num1 = get.number(card1!)
      event.num2 = get.number(card2!)
      event.trigger('compare')
      game.delay(0, 1500)
    },
    ({ event, player, target }) => {
      const { card1, card2, num1, num2 } = event
      const winner = num1 > num2 ? player : num1 < num2 ? target : undefined
      event.result = { player: card1, target: card2, num1, num2, bool: num1 > num2, tie: num1 === num2, winner }
      announceResult(player, target, num1, num2)
    },
    ({ event, target }) => {
      const { addToAI, preserve, clear, result } = event
      const { shown } = target.ai
      if (addToAI && typeof shown === 'number' && shown <= 0.85) target.ai.shown = shown + 0.1
      game.highlightTable(false)
      if (clear !== false) clearComparedCards()
      if (typeof preserve === 'function') event.preserve = preserve(result)
      else if (preserve === 'win') event.preserve = result!.bool
      else if (preserve === 'lose') event.preserve = !result!.bool
    },
  ],
  chooseToCompareMultiple: [
    ({ event, player, targets }) => {
      if (!canCompare([player, ...targets])) return cancelComparison(event)
      if (!event.multitarget) targets.sortBySeat(player)
      game.log(player, '对', targets, '发起拼点')
    },
    ({ event, player, targets }) => {
      const next = player.chooseCardOL([player, ...targets], COMPARISON_PROMPT, describeComparison(event), true)
      next.set('type', 'compare').set('ai', event.ai).set('source', player)
    },
    ({ event, player, targets, result }) => {
      const [own, ...cards] = (result as unknown as Result[]).map((answer) => answer.cards?.[0])
      if (!own || cards.includes(undefined!)) return cancelComparison(event)
      player.lose(own)
      targets.forEach((seat, i) => seat.lose(cards[i]))
      event.card1 = own
      event.cardlist = cards
      event.num1 = get.number(own)
      event.iwhile = 0
      event.result = { player: own, targets: cards, num1: [] as number[], num2: [] as number[] }
      game.log(player, '的拼点牌为', own)
    },
    ({ event, player, targets }) => {
      const { iwhile, card1, cardlist } = event
      const target = targets[iwhile!]
      if (!target) return event.finish()
      const card2 = cardlist![iwhile!]
      event.target = target
      event.card2 = card2
      event.num2 = get.number(card2)
      target.animate('target')
      player.animate('target')
      game.log(target, '的拼点牌为', card2)
      player.line(target)
      player.$compare(card1!, target, card2)
      event.trigger('compare')
      game.delay(0, 1500)
    },
    ({ event, player, target }) => {
      const { num1, num2, iwhile, result } = event
      result!.num1[iwhile!] = num1
      result!.num2[iwhile!] = num2
      announceResult(player, target, num1, num2)
    },
    ({ event, player, target }) => {
      if (!event.callback) return
      const { card1, card2, num1, num2 } = event
      game.broadcastAll(
        (cards: Card[]) => {
          for (const { clone } of cards) if (clone) clone.style.opacity = '0.5'
        },
        [card1!, card2!],
      )
      const next = game.createEvent('compareMultiple').setContent(event.callback)
      Object.assign(next, { player, target, card1, card2, num1, num2 })
    },
    ({ event }) => {
      clearComparedCards()
      event.iwhile!++
      event.goto(3)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
