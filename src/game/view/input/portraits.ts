/** A double press on a portrait opens the card of its character. */
import { define } from '../../base/define.ts'

const DOUBLE_PRESS_MS = 500

/** Portraits that were just pressed, and the choice that each press answered. */
const recentPresses = new Map<HTMLElement, GameEvent | undefined>()

const openCharacterCard = (portrait: HTMLElement, id: string | undefined): void => {
  const seat = portrait.parentNode as Player
  if (!lib.config.doubleclick_intro || !ui.menuContainer || !lib.character[id!]) return
  if (!game.players.includes(seat) && !game.dead.includes(seat)) return
  // Two presses that answer two different choices do not count as a double press.
  const question = seat.classList.contains('selectable') ? _status.event : undefined
  if (recentPresses.has(portrait) && recentPresses.get(portrait) === question) {
    game.pause2()
    ui.click.charactercard(id!, undefined, undefined, true, portrait)
  } else {
    recentPresses.set(portrait, question)
    setTimeout(() => recentPresses.delete(portrait), DOUBLE_PRESS_MS)
  }
}

const clickHandlers = {
  avatar(this: HTMLElement): void {
    const seat = this.parentNode as Player
    if (!seat.isUnseen(0)) openCharacterCard(this, seat.name)
  },
  avatar2(this: HTMLElement): void {
    const seat = this.parentNode as Player
    if (!seat.classList.contains('unseen2')) openCharacterCard(this, seat.name2)
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
