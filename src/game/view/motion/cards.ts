/** How cards move on the screen: lifted when they are selected, copied, and moved to seats. */
import { define } from '../../base/define.ts'
import { transformFromSeat, moveCardTo } from './places.ts'
import { copyFace, cardCopyPrototype } from '../../engine/cards/face.ts'
import { getCurrentLayout } from '../../engine/queries/layouts.ts'

export const SELECTED_OFFSET = ' translateY(-20px)'
/** CSS classes that a copy of a card does not get. */
const STATE_CLASSES = ['hidden', 'start', 'thrown', 'selectable', 'selected', 'removing', 'drawinghidden']

/** Returns whether a card in the local player's hand can be lifted or lowered now. */
const canLift = (card: Card): boolean => {
  if (_status.event.player !== game.me || !card._transform) return false
  const row = card.parentNode as HTMLElement | null
  if (!row?.parentNode || row.parentNode.parentNode !== ui.me) return false
  if (_status.mousedown && !_status.mouseleft) return false
  return !row.parentElement!.classList.contains('scrollh') || !!getCurrentLayout().open
}

const methods = {
  /** Lifts or lowers a card in the local player's hand. With `delay`, waits first, and then lifts the card only if it is selected. */
  updateTransform(this: Card, lifted?: boolean, delay?: number): void {
    if (delay) setTimeout(() => this.updateTransform(this.classList.contains('selected')), delay)
    else if (canLift(this)) this.style.transform = this._transform + (lifted ? SELECTED_OFFSET : '')
  },
  /** Resets the card's transform, which contains its offset in a row. */
  lieFlat(this: Card): void {
    if (this._transform) this._transform = this.style.transform = ''
  },
  /** Moves a card from the table to a seat. */
  moveTo(this: Card, player: Player): Card {
    this.fixed = true
    moveCardTo(this, transformFromSeat(player))
    return this
  },
  /** Waits until the card has stopped moving, then moves it to a seat and removes it. */
  moveDelete(this: Card, player: Player): void {
    this.fixed = true
    if (this._listeningEnd && !this._transitionEnded) this._onEndMoveDelete = player
    else {
      this.moveTo(player)
      setTimeout(() => this.delete(), 200)
    }
  },
  /**
   * Creates a copy that looks like this card, and stores it in `clone`. `args` can contain CSS classes and a parent node for the copy.
   * With `false`, `clone` does not change.
   */
  copy(this: Card, ...args: (string | Node | boolean | undefined)[]): Card {
    const copy: Card = Object.setPrototypeOf(this.cloneNode(true), cardCopyPrototype)
    if (copy.hasAttribute('style')) copy.style.transform = ''
    const classes = this.classList.value.split(' ').filter((name) => !STATE_CLASSES.includes(name))
    copy.className = [...classes, ...args.filter((arg) => typeof arg === 'string')].join(' ')
    const { name, suit, number, nature } = this
    const { moveTo, moveDelete } = lib.element.card
    Object.assign(copy, { name, suit, number, nature, moveTo, moveDelete })
    copyFace(this, copy)
    for (const arg of args) if (arg instanceof Node) arg.appendChild(copy)
    if (!args.includes(false)) this.clone = copy
    return copy
  },
}
define(lib.element.card, methods)

declare global {
  interface Card extends Of<typeof methods> {
    /** The seat to which this card moves after its current transition. */
    _onEndMoveDelete?: Player
  }
}
