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

const dialogs = {
  /**
   * Shows cards to the whole table, and answers the dialog's number. It closes by itself when somebody dies who is choosing.
   * With `viewers` the others see only the backs.
   */
  openCardDialog(caption: string, cards: Card[], viewers?: Player[]): number {
    const id = lib.status.videoId++
    game.broadcastAll(
      (caption: string, cards: Card[], id: number, viewers?: Player[]) => {
        const hidden = viewers && !viewers.some((seat) => seat.isUnderControl(true))
        const dialog = ui.create.dialog(caption, hidden ? [cards, 'blank'] : cards, true)
        dialog.videoId = id
        _status.dieClose.push(dialog)
      },
      caption,
      cards,
      id,
      viewers,
    )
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

type Dialogs = typeof dialogs
declare global {
  interface Game extends Dialogs {}
}
