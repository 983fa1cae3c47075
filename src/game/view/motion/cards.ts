/** How cards move on the screen: lifted when they are chosen, copied, and flown to seats. */
import { define } from '../../base/define.ts'
import { overSeat, sendTo } from './places.ts'
import { copyFace, picture } from '../../engine/cards/face.ts'
import { layout } from '../../engine/queries/layouts.ts'

/** So much higher lies a selected card. */
export const LIFT = ' translateY(-20px)'
/** States of the original that a copy does not take over. */
const STATES = ['hidden', 'start', 'thrown', 'selectable', 'selected', 'removing', 'drawinghidden']

/** Whether the local hand may move a card up or down now. */
const mayLift = (card: Card): boolean => {
  if (_status.event.player !== game.me || !card._transform) return false
  const row = card.parentNode as HTMLElement | null
  if (!row?.parentNode || row.parentNode.parentNode !== ui.me) return false
  if (_status.mousedown && !_status.mouseleft) return false
  return !row.parentElement!.classList.contains('scrollh') || !!layout().open
}

const methods = {
  /** Lifts or lowers a card of the local hand; after a delay, by whether it is selected then. */
  updateTransform(this: Card, lifted?: boolean, delay?: number): void {
    if (delay) setTimeout(() => this.updateTransform(this.classList.contains('selected')), delay)
    else if (mayLift(this)) this.style.transform = this._transform + (lifted ? LIFT : '')
  },
  /** Gives up its place in a row. */
  lieFlat(this: Card): void {
    if (this._transform) this._transform = this.style.transform = ''
  },
  /** Flies a card on the table to a seat. */
  moveTo(this: Card, player: Player): Card {
    this.fixed = true
    sendTo(this, overSeat(player))
    return this
  },
  /** Flies this card to a seat and takes it off the page, once it has come in. */
  moveDelete(this: Card, player: Player): void {
    this.fixed = true
    if (this._listeningEnd && !this._transitionEnded) this._onEndMoveDelete = player
    else {
      this.moveTo(player)
      setTimeout(() => this.delete(), 200)
    }
  },
  /** An image of this card: texts are its classes, a node is where it goes, and with false this card does not remember it. */
  copy(this: Card, ...args: (string | Node | boolean | undefined)[]): Card {
    const copy: Card = Object.setPrototypeOf(this.cloneNode(true), picture)
    if (copy.hasAttribute('style')) copy.style.transform = ''
    const classes = this.classList.value.split(' ').filter((name) => !STATES.includes(name))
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
    /** The seat that this card flies to when its entry has ended. */
    _onEndMoveDelete?: Player
  }
}
