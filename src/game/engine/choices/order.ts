/** Sorts the top cards of the pile in one dialog: some stay on top, the others go to the bottom. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'
import { startChoice, createChoice, completeChoice, switchToAskedSeat } from './ask.ts'
import { closeDialog } from './prompt.ts'

type PileEnd = 'top' | 'bottom'
/** The cards for the top and the bottom, in the order of selection. */
type CardOrder = Record<PileEnd, Card[]>

declare global {
  interface Result extends Partial<CardOrder> {}
}

const CAPTIONS = { top: '按顺序选择置于牌堆顶的牌', bottom: '按顺序选择置于牌堆底的牌' }
const MARK_CLASSES = { top: 'target', bottom: 'glow' }
/** AI: puts cards with this value or less at the bottom. */
const MAX_BOTTOM_VALUE = 5

/** Shows over a seat how many cards it has put on top of the pile, and how many at the bottom. */
export const popupOrder = (player: Player, top: number, bottom: number): void =>
  player.popup(`${get.cnNumber(top)}上${get.cnNumber(bottom)}下`)

/** Opens a dialog in which the player sorts cards. A press on a card puts it on the top or bottom of the pile, or takes it back. */
const showOrderDialog = (event: GameEvent): void => {
  const order: CardOrder = { top: [], bottom: [] }
  let side: PileEnd = 'top'
  const dialog = (event.dialog = ui.create.dialog(`${CAPTIONS.top}（先选择的在上）`, event.cards))
  for (const button of dialog.buttons) button.classList.add('pointerdiv', 'selectable')
  const removeMark = (button: Button): void => button.classList.remove(...Object.values(MARK_CLASSES))
  const { replace } = event.custom
  replace.button = (button: Button) => {
    const taken = order.top.remove(button.link) || order.bottom.remove(button.link)
    if (taken) return removeMark(button)
    order[side].push(button.link)
    button.classList.add(MARK_CLASSES[side])
  }
  replace.window = () => {
    order.top.length = order.bottom.length = 0
    dialog.buttons.forEach(removeMark)
  }
  const pressControl = (link: string): void => {
    if (link === 'ok') {
      event.result = { bool: true, ...order }
      game.resume()
    } else {
      side = link === 'pileTop' ? 'top' : 'bottom'
      dialog.setCaption(CAPTIONS[side])
    }
  }
  event.controlbars = [ui.create.control('ok', 'pileTop', 'pileBottom', pressControl)]
}

/** AI: puts a good card for each judgement on top, then good cards to draw. All others go to the bottom. */
const answerForAi = (event: GameEvent): void => {
  const { player } = event
  const bottom = event.cards.slice()
  const top: Card[] = []
  /** Moves the best card to the top if `suffices` accepts its value. Returns whether the card was moved. */
  const keepBest = (worth: (card: Card) => number, suffices: (value: number) => boolean): boolean => {
    const values = new Map(bottom.map((card) => [card, worth(card)]))
    bottom.sort((a, b) => values.get(b)! - values.get(a)!)
    const keeps = bottom.length > 0 && suffices(values.get(bottom[0])!)
    if (keeps) top.push(bottom.shift()!)
    return keeps
  }
  const judged = player.hasWuxie() ? [] : player.getCards('j', get.judge)
  const passesAllJudgements = judged.every((trick) => keepBest(get.judge(trick), (value) => value >= 0))
  while (
    passesAllJudgements &&
    keepBest(
      (card) => get.value(card, player),
      (value) => value > MAX_BOTTOM_VALUE,
    )
  );
  event.result = { bool: true, top, bottom }
}

/** Removes duplicates from a guest's answer, and everything that is not one of the shown cards. */
const validateOrder = (event: GameEvent): boolean => {
  const remainingCards = event.cards.slice()
  const keepShownCards = (cards: unknown): Card[] => (Array.isArray(cards) ? cards.filter((card) => remainingCards.remove(card)) : [])
  event.result = { bool: true, top: keepShownCards(event.result!.top), bottom: keepShownCards(event.result!.bottom) }
  return true
}

const eventMethods = {
  /** Takes cards from the top of the pile into `event.cards`. If the event is cancelled, unused cards go back on top. */
  takeTop(this: GameEvent, num: number): void {
    const cards = get.topCards(num)
    this.cards = cards.slice()
    this._oncancel = () => game.putOnPile(cards.filter((card) => !card.parentNode))
  },
}

const playerMethods = {
  /** Lets the seat sort the top `num` cards of the pile. */
  orderPile(this: Player, num: number): GameEvent {
    return Object.assign(queueEvent(this, 'orderPile', false), { num })
  },
  chooseOrder(this: Player, cards: Card[]): GameEvent {
    return Object.assign(createChoice(this, 'chooseOrder', [cards]), { cards })
  },
}

const steps: Record<string, Steps> = {
  orderPile: [
    ({ event, player, num }) => {
      event.takeTop(num)
      player.chooseOrder(event.cards)
    },
    ({ event, player, cards, result }) => {
      const { top = [], bottom = [] } = result
      game.putOnPile(top)
      game.putOnPile([...bottom, ...cards.filter((card) => !top.includes(card) && !bottom.includes(card))], 'bottom')
      popupOrder(player, top.length, cards.length - top.length)
      game.log(player, `将${get.cnNumber(top.length)}张牌置于牌堆顶`)
      if (!event.isMine()) game.delay(2)
    },
  ],
  chooseOrder: [
    ({ event }) => {
      switchToAskedSeat(event)
      if (startChoice(event)) showOrderDialog(event)
    },
    ({ event }) => {
      completeChoice(event, answerForAi, validateOrder)
      closeDialog(event)
    },
  ],
}
define(lib.element.event, eventMethods)
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface GameEvent extends Of<typeof eventMethods> {}
  interface Player extends Of<typeof playerMethods> {}
}
