/** Lets a seat look at the top cards of the pile, change their order, and move some of them to the bottom. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'
import { popupOrder } from './order.ts'

declare global {
  interface GameEvent {
    /** How many cards can still be moved. */
    moves?: number
    /** The seat can move only some of the shown cards. */
    limited?: boolean
    moved?: Card[]
    /** The number of cards that were moved to the bottom of the pile. */
    sunk?: number
    /** Whether the AI also moves cards to the bottom of the pile. */
    sinks?: boolean
    /** AI: the index of the first card that is not worth keeping. The AI moves this card and all after it to the bottom. */
    sinkFrom?: number
  }
}

/** AI: the card to move, and its new index among the others. */
type PlannedMove = [card?: Card, place?: number]

/** AI: returns a function that rates cards for a position in the pile. The top cards decide judgements, the next ones are drawn. */
const getValueFunction = (event: GameEvent, place: number): ((card: Card) => number) => {
  const { player, sinks } = event
  const trick = player.getCards('j', get.judge)[place]
  if (trick) return get.judge(trick)
  const next = player.getNext()
  const isDrawnByEnemy = sinks && event.getParent().triggername === 'phaseEnd' && get.attitude(player, next) <= 0
  return (card) => (isDrawnByEnemy ? 11.5 - get.value(card, player) : get.value(card, player))
}

const planMove = (event: GameEvent): PlannedMove => {
  const { player, cards, sinks } = event
  const judged = player.countCards('j', get.judge)
  const places = sinks ? cards.length : Math.min(cards.length, judged + 2)
  for (let place = 0; place < places; place++) {
    const worth = getValueFunction(event, place)
    let best = cards[place]
    for (const card of cards.slice(place + 1)) if (worth(card) > worth(best)) best = card
    if (sinks && worth(best) < (place < judged ? 0 : 6)) event.sinkFrom ??= place
    if (event.sinkFrom !== undefined && event.sinkFrom <= place) return [cards[place], cards.length]
    if (best !== cards[place]) return [best, place]
  }
  return []
}

const playerMethods = {
  /**
   * Lets this seat sort the top `num` cards of the pile, and move at most `moves` of them. `result.top` is the number of cards left on top,
   * `result.bottom` the number moved to the bottom.
   */
  stargaze(this: Player, num: number, moves?: number): GameEvent {
    return Object.assign(queueEvent(this, 'stargaze', false), { num, moves })
  },
}

const steps: Record<string, Steps> = {
  stargaze: [
    ({ event, num }) => {
      event.takeTop(num)
      event.limited = event.moves !== undefined
      event.moves ??= event.cards.length
      event.moved = []
      event.sunk = 0
    },
    ({ event, player, cards }) => {
      if (!event.moves || !cards.length) return event.goto(4)
      const [wanted, place] = planMove(event)
      event.choice = place
      const left = event.limited ? `（还能移动${get.cnNumber(event.moves)}张）` : ''
      const order = '<div class="text center">最左边的牌在牌堆顶；取消则保留现在的顺序</div>'
      player
        .chooseButton([`观星：选择要移动的牌${left}`, cards, order])
        .set('filterButton', (button: Button) => !_status.event.moved!.includes(button.link))
        .set('ai', (button: Button) => (button.link === _status.event.$wanted ? 1 : 0))
        .set('moved', event.moved)
        .set('$wanted', wanted)
    },
    ({ event, player, cards, result }) => {
      if (!result.bool) return event.goto(4)
      const [card] = result.links as Card[]
      event.card = card
      event.moved!.push(card)
      cards.remove(card)
      player.chooseControl(event.choice).set('sortcard', cards).set('tosort', card)
    },
    ({ event, card, cards, result }) => {
      if (result.index <= cards.length) cards.splice(result.index, 0, card as Card)
      else {
        game.putOnPile(card as Card, 'bottom')
        event.sunk!++
      }
      event.moves!--
      event.goto(1)
    },
    ({ event, player, cards }) => {
      const { sunk } = event
      game.putOnPile(cards)
      const [trick, second] = player.getCards('j', get.judge)
      const [top] = ui.cardPile.children as unknown as Card[]
      if (trick && !second && top && get.judge(trick)(top) < 0) player.addTempSkill('guanxing_fail')
      popupOrder(player, cards.length, sunk!)
      const [above, below] = [cards.length, sunk!].map((count) => `#y${get.cnNumber(count)}张牌`)
      game.log(player, '将', above, '置于牌堆顶，', below, '置于牌堆底')
      event.result = { top: cards.length, bottom: sunk }
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
