/** Shows cards to all players, or to one of them. */
import { define } from '../../base/define.ts'
import { queueEvent, dropEvent } from '../../base/arguments.ts'
import { startChoice, createChoice } from './ask.ts'
import { closeDialog } from './prompt.ts'

declare global {
  interface GameEvent {
    /** The title of the shown cards. */
    str?: string
    /** Cards that are shown face down. */
    hiddencards?: Card[]
    /** The id of the dialog, which is the same on every page. */
    dialogid?: number
  }
}

/** Shows the cards on every page. The cards in `hidden` are face down. */
const showToAll = (event: GameEvent, title: string, cards: Card[], hidden: Card[] = []): void => {
  const { player } = event
  event.dialogid = lib.status.videoId++
  game.broadcastAll(
    (title: string, cards: Card[], hidden: Card[], id: number) => {
      if (document.hidden) return
      const dialog = ui.create.dialog(title, cards)
      dialog.videoId = id
      for (const button of dialog.buttons) {
        if (!hidden.includes(button.link)) continue
        button.replaceChildren()
        button.className = 'button card'
        button.removeAttribute('style')
      }
    },
    title,
    cards,
    hidden,
    event.dialogid,
  )
  const visibleCards = cards.filter((card) => !hidden.includes(card))
  if (visibleCards.length) game.log(player, '展示了', visibleCards)
  game.addVideo('showCards', player, [title, get.cardsInfo(cards)])
  game.delayx(2)
}

const closeDialogForAll = ({ event }: Step): void => game.broadcastAll((id: number) => get.idDialog(id)?.close(), event.dialogid!)

const getPlayerName = (player: Player): string => get.translation(player.name)

const playerMethods = {
  showHandcards(this: Player, title?: string): GameEvent {
    const next = queueEvent(this, 'showHandcards')
    if (typeof title === 'string') next.prompt = title
    return next
  },
  /** Shows cards to all players. Takes the cards and a title, in any order. */
  showCards(this: Player, cards: Card | Card[] | string, title?: any): GameEvent {
    if (typeof cards === 'string') return this.showCards(title, cards)
    const next = queueEvent(this, 'showCards')
    next.str = title
    next.cards = get.itemtype(cards) === 'card' ? [cards as Card] : (cards as Card[])
    return get.itemtype(next.cards) === 'cards' ? next : dropEvent(next)
  },
  /** Shows cards to this seat only, until it confirms. */
  viewCards(this: Player, title: string, cards: Card[]): GameEvent {
    return Object.assign(createChoice(this, 'viewCards', [title, cards]), { str: title, cards })
  },
  viewHandcards(this: Player, target: Player): GameEvent | false {
    const cards = target.getCards('h')
    return cards.length > 0 && this.viewCards(get.translation(target) + '的手牌', cards)
  },
}

const steps: Record<string, Steps> = {
  showHandcards: [
    ({ event, player }) => {
      const cards = player.getCards('h')
      if (cards.length) showToAll(event, event.prompt ?? getPlayerName(player) + '的手牌', cards)
      else event.finish()
    },
    closeDialogForAll,
  ],
  showCards: [
    ({ event, player, cards }) => showToAll(event, event.str ?? getPlayerName(player) + '展示的牌', cards, event.hiddencards),
    closeDialogForAll,
  ],
  viewCards: [
    ({ event, player }) => {
      const isMe = player === game.me
      if (!isMe && !event.isOnline()) return event.finish()
      // This step runs again if the local player starts auto-play.
      if (isMe) event.dialog ??= ui.create.dialog(event.str, event.cards)
      if (startChoice(event)) ui.create.confirm('o')
      else if (isMe) game.delayx(2)
    },
    ({ event }) => {
      event.result = 'viewed'
      event.choosing = _status.imchoosing = false
      closeDialog(event)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
