/** Loses cards. Only the functions in this file take cards from a seat's hand, equipment and judgement zone. */
import { queueEvent, dropEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { findZone } from '../seats/zones.ts'

const LOSE_ARGUMENTS: ArgumentReaders<GameEvent> = { seat: 'source', cards: 'cards', card: (card) => ({ cards: [card] }), zone: 'position' }

const playerMethods = {
  /** Takes cards from this seat and moves them to the discard pile, or to a given zone. Ignores cards that this seat does not hold. */
  lose(this: Player, ...args: AnyOrder<CardLike | Card[] | Player | HTMLDivElement>): GameEvent {
    const event = readArguments(queueEvent(this, 'lose'), args, LOSE_ARGUMENTS)
    event.cards = (event.cards ?? []).filter((card) => findZone(this, card))
    if (!event.cards.length) return dropEvent(event)
    event.position ??= ui.discardPile
    return event
  },
}

/** Removes a card from its seat. The card arrives in `position` half a second later. */
const startMovingCard = (card: Card, position?: HTMLDivElement): void => {
  if (shouldAnimate()) card._transform = card.style.transform += ' scale(0.2)'
  card.classList.remove('glow')
  card.recheck()
  const destroyed = card._destroy ?? lib.card[card.name].destroy
  if (destroyed) card.destroyed = destroyed
  if (destroyed || !position) {
    card.delete()
    return
  }
  if (position === ui.discardPile) _status.discarded?.add(card)
  else _status.discarded?.remove(card)
  card.goto(position)
}

/** Returns the size of the draw pile for online guests. Offline, nobody needs the size, so this returns 0. */
export const countPileForGuests = (): number => (_status.connectMode ? ui.cardPile.childElementCount : 0)

const showLostCards = (player: Player, cards: Card[]): void => {
  if (player === game.me) ui.updatehl()
  ui.updatej(player)
  game.broadcast(
    (player: Player, cards: Card[], left: number) => {
      for (const card of cards) {
        card.classList.remove('glow')
        card.delete()
      }
      if (player === game.me) ui.updatehl()
      ui.updatej(player)
      ui.updatePile(left)
    },
    player,
    cards,
    countPileForGuests(),
  )
}

/** Returns an array of contents. A card that was forged from several cards has one content for each of them. */
const flattenContent = (content: Content | Content[]): Content[] => {
  const hasSeveralContents = Array.isArray(content) && content.some((part) => Array.isArray(part) || part.prototype)
  return hasSeveralContents ? (content as Content[]).flatMap(flattenContent) : [content as Content]
}

/** Queues the content of `onEquip` or `onLose`. */
export const queueCardContent = (
  name: string,
  player: Player,
  card: Card,
  content: Content | Content[],
  fields?: Partial<GameEvent>,
): void => {
  for (const body of flattenContent(content))
    Object.assign(game.createEvent(name + card.name).setContent(body), { player, card, ...fields })
}

const steps: Record<string, Steps> = {
  lose: [
    ({ event, player, cards }) => {
      event.stockcards = cards.slice()
      for (const card of cards) card.original = findZone(player, card)
      event.cards = cards.filter((card) => card.original)
      for (const card of event.cards) startMovingCard(card, event.position)
      showLostCards(player, event.cards)
      const lost: Record<string, PileRow[]> = { h: [], e: [], j: [] }
      for (const card of event.cards) lost[card.original!].push(get.cardInfo(card))
      game.addVideo('lose', player, Object.values(lost))
      player.update()
      game.addVideo('loseAfter', player)
      event.num = 0
    },
    ({ event, player, cards }) => {
      for (; event.num < cards.length; event.num++) {
        const card = cards[event.num]
        if (card.original !== 'e') continue
        event.loseEquip = true
        player.removeEquipTrigger(card)
        const { onLose, filterLose } = lib.card[card.name]
        // Equipment that a resting character keeps is not lost.
        if (onLose && event.type !== 'rest' && (!filterLose || filterLose(card, player))) return
      }
      // The remaining equipment can grant the same skills as the lost equipment.
      if (event.loseEquip) player.addEquipTrigger()
      event.finish()
    },
    ({ event, player, cards, num }) => {
      const card = cards[num]
      const { onLose, loseDelay } = lib.card[card.name]
      if (loseDelay !== false) {
        player.popup(card.name)
        game.delayx()
      }
      queueCardContent('lose_', player, card, onLose!)
      event.num++
      event.goto(1)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface CardFields {
    /** The id of a skill. Once a seat has lost this card, only seats with the skill can gain the card. */
    _destroy?: string
  }
  interface GameEvent {
    /** All cards that the seat was going to lose, including those that it no longer held. */
    stockcards?: Card[]
    loseEquip?: boolean
  }
  interface Status {
    /** Online guests: the size of the host's draw pile. */
    cardPileNum?: number
  }
}
