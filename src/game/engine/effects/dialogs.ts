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
