/** Losing cards. All cards leave a seat's hand, equipment and judgement zone through this file. */
import { begin, dropEvent, readArguments, type Readers } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { zoneIn } from '../seats/zones.ts'

const ARGUMENTS: Readers<GameEvent> = { seat: 'source', cards: 'cards', card: (card) => ({ cards: [card] }), zone: 'position' }

const losses = {
  /** Takes cards from this seat: to the discard pile, unless a zone is given. Cards that the seat does not hold are ignored. */
  lose(this: Player, ...args: AnyOrder<CardLike | Card[] | Player | HTMLDivElement>): GameEvent {
    const event = readArguments(begin(this, 'lose'), args, ARGUMENTS)
    event.cards = (event.cards ?? []).filter((card) => zoneIn(this, card))
    if (!event.cards.length) return dropEvent(event)
    event.position ??= ui.discardPile
    return event
  },
}

/** Starts to move a card. It counts as lost at once, but arrives half a second later. */
const startMoving = (card: Card, position?: HTMLDivElement): void => {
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

/** Returns the size of the draw pile for the guests. Offline nobody needs it, and counting takes time. */
export const countPileForGuests = (): number => (_status.connectMode ? ui.cardPile.childElementCount : 0)

const showLoss = (player: Player, cards: Card[]): void => {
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

/** Content is a function, or an array of steps. A forged card has an array with the contents of all its parts. */
const flattenContent = (content: Content | Content[]): Content[] => {
  const several = Array.isArray(content) && content.some((part) => Array.isArray(part) || part.prototype)
  return several ? (content as Content[]).flatMap(flattenContent) : [content as Content]
}

/** Runs the bodies of `onEquip` or `onLose`. */
export const queueBodies = (name: string, player: Player, card: Card, content: Content | Content[], fields?: Partial<GameEvent>): void => {
  for (const body of flattenContent(content))
    Object.assign(game.createEvent(name + card.name).setContent(body), { player, card, ...fields })
}

const steps: Record<string, Steps> = {
  lose: [
    ({ event, player, cards }) => {
      event.stockcards = cards.slice()
      for (const card of cards) card.original = zoneIn(player, card)
      event.cards = cards.filter((card) => card.original)
      for (const card of event.cards) startMoving(card, event.position)
      showLoss(player, event.cards)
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
        if (onLose && (!filterLose || filterLose(card, player))) return
      }
      // Another card may grant the same skill.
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
      queueBodies('lose_', player, card, onLose!)
      event.num++
      event.goto(1)
    },
  ],
}
define(lib.element.player, losses)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof losses> {}
  interface CardFields {
    /** Makes this card leave the game when it is lost. The value is a skill whose owner can still get the card. */
    _destroy?: string
  }
  interface GameEvent {
    /** All the cards to lose, even if the seat no longer held some of them. */
    stockcards?: Card[]
    loseEquip?: boolean
  }
  interface Status {
    /** Online guests: the size of the host's draw pile. */
    cardPileNum?: number
  }
}
