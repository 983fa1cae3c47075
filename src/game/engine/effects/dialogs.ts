/** Dialogs that show cards to all players. Replays show them, too. */
import { define } from '../../base/define.ts'

/** Closes all card dialogs. Called when an event is dropped, for example because its player died. */
export const closeAbandonedDialogs = (): void => {
  if (!_status.dieClose.length) return
  for (const { videoId } of _status.dieClose) if (videoId !== undefined) game.addVideo('cardDialog', null, videoId)
  game.broadcastAll(() => {
    for (const dialog of _status.dieClose.splice(0)) dialog.close()
  })
}

const showCards = (caption: string, cards: Card[], id: number, viewers?: Player[]): void => {
  const areCardsHidden = viewers && !viewers.some((seat) => seat.isUnderControl(true))
  const dialog = ui.create.dialog(caption, areCardsHidden ? [cards, 'blank'] : cards, true)
  dialog.videoId = id
  dialog.opening = [caption, cards.slice(), id, viewers]
  _status.dieClose.push(dialog)
}

/** Shows the open card dialogs to a guest who has just connected. */
export const sendCardDialogs = (guest: Connection): void => {
  for (const { opening, videoId, buttons } of _status.dieClose) {
    guest.send(showCards, ...opening!)
    const takenButtons = buttons.filter(({ classList }) => classList.contains('unselectable'))
    guest.send(
      (id: number, takers: [Card, string?][]) => {
        for (const [card, taker = ''] of takers) {
          const button = get.idDialog(id)!.buttons.find(({ link }) => link === card)!
          button.classList.add('unselectable')
          // A card shown face down has no label.
          if (button.node?.info) button.node.info.textContent = taker
        }
      },
      videoId,
      takenButtons.map(({ link, node }) => [link, node?.info?.textContent]),
    )
  }
}

const gameMethods = {
  /** Shows cards to all players and returns the id of the dialog. If `viewers` are given, all other players see only card backs. */
  openCardDialog(caption: string, cards: Card[], viewers?: Player[]): number {
    const id = lib.status.videoId++
    game.broadcastAll(showCards, caption, cards, id, viewers)
    game.addVideo('cardDialog', null, [caption, get.cardsInfo(cards), id])
    return id
  },
  /** Makes a seat gain a card of the dialog. The card stays in the dialog, marked with the seat's name. */
  pickFromDialog(id: number, card: Card, seat: Player): void {
    const caption = `${get.translation(seat)}选择了${get.translation(card)}`
    game.broadcastAll(
      (id: number, card: Card, seat: Player, caption: string) => {
        const dialog = get.idDialog(id)
        const button = dialog?.buttons.find(({ link }) => link === card)
        if (!button) return
        dialog!.setCaption(caption)
        button.classList.add('unselectable')
        button.node.info.textContent = get.translation(seat)
      },
      id,
      card,
      seat,
      caption,
    )
    game.addVideo('dialogCapt', null, [id, caption])
    game.log(seat, '选择了', card)
    seat.$gain([card], false)
    seat.gain(card)
    game.delay()
  },
  /** Dims everything except the cards in the middle of the table, or ends this effect. */
  highlightTable(on: boolean): void {
    game.broadcastAll((on: boolean) => ui.arena.classList.toggle('thrownhighlight', on), on)
    game.addVideo(on ? 'thrownhighlight1' : 'thrownhighlight2')
  },
  closeCardDialog(id: number): void {
    game.broadcastAll((id: number) => {
      const dialog = get.idDialog(id)
      if (dialog) _status.dieClose.remove(dialog.close())
    }, id)
    game.addVideo('cardDialog', null, id)
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
  interface Dialog {
    /** The arguments of `showCards()`, for guests who connect while the dialog is open. */
    opening?: Parameters<typeof showCards>
  }
}
