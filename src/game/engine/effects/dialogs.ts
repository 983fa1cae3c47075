/** Dialogs of cards that every page and every replay shows while something resolves. */
import { define } from '../../base/define.ts'

/** Somebody has died who was choosing. */
export const closeAbandonedDialogs = (): void => {
  if (!_status.dieClose.length) return
  for (const { videoId } of _status.dieClose) if (videoId !== undefined) game.addVideo('cardDialog', null, videoId)
  game.broadcastAll(() => {
    for (const dialog of _status.dieClose.splice(0)) dialog.close()
  })
}

const showCards = (caption: string, cards: Card[], id: number, viewers?: Player[]): void => {
  const hidden = viewers && !viewers.some((seat) => seat.isUnderControl(true))
  const dialog = ui.create.dialog(caption, hidden ? [cards, 'blank'] : cards, true)
  dialog.videoId = id
  dialog.opening = [caption, cards.slice(), id, viewers]
  _status.dieClose.push(dialog)
}

/** For a guest who has missed their opening: the dialogs that are open now, and who has taken which card. */
export const sendCardDialogs = (guest: Connection): void => {
  for (const { opening, videoId, buttons } of _status.dieClose) {
    guest.send(showCards, ...opening!)
    const taken = buttons.filter(({ classList }) => classList.contains('unselectable'))
    guest.send(
      (id: number, takers: [Card, string?][]) => {
        for (const [card, taker = ''] of takers) {
          const button = get.idDialog(id)!.buttons.find(({ link }) => link === card)!
          button.classList.add('unselectable')
          // Face down it has no label.
          if (button.node?.info) button.node.info.textContent = taker
        }
      },
      videoId,
      taken.map(({ link, node }) => [link, node?.info?.textContent]),
    )
  }
}

const dialogs = {
  /**
   * Shows cards to the whole table, and answers the dialog's number. It closes by itself when somebody dies who is choosing.
   * With `viewers` the others see only the backs.
   */
  openCardDialog(caption: string, cards: Card[], viewers?: Player[]): number {
    const id = lib.status.videoId++
    game.broadcastAll(showCards, caption, cards, id, viewers)
    game.addVideo('cardDialog', null, [caption, get.cardsInfo(cards), id])
    return id
  },
  /** A seat gains a card of the dialog, where it stays to be seen under the seat's name and cannot be chosen again. */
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
  /** Dims the table around the cards that are shown in its middle, or ends that. */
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
define(game, dialogs)

declare global {
  interface Game extends Of<typeof dialogs> {}
  interface Dialog {
    /** How a dialog of cards for the whole table was made. */
    opening?: Parameters<typeof showCards>
  }
}
