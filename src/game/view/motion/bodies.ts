/** Animations of a seat: damage, death and the judgement phase. */
import { define } from '../../base/define.ts'
import { drawInNextFrame } from '../../base/redraw.ts'
import { randomInt, randomFraction } from '../../base/random.ts'
import { getSeatMiddle } from './places.ts'
import { shouldAnimate, prefersReducedMotion } from '../../base/visibility.ts'
import { getCurrentLayout } from '../../engine/queries/layouts.ts'

declare global {
  interface Player {
    /** Supplied by modes, for example to show the role of a dead seat. */
    $dieAfter?(): void
    /** The seat's player died while the page was hidden, so the death animation is pending. */
    _diedUnseen?: boolean
  }
}

/** Returns the nodes to animate for a seat. For the seat at the bottom of the table, these are only its portraits. */
const getAnimatedNodes = (seat: Player): Div[] => (get.is.mobileMe(seat) ? [seat.node.avatar, seat.node.avatar2] : [seat])

/** Returns an offset of `length` pixels in the direction from one point to another. */
const offsetTowards = ([x1, y1]: string[], [x2, y2]: string[], length: number): string[] => {
  const angle = `atan2(${y2} - ${y1}, ${x2} - ${x1})`
  return [`calc(${length}px * cos(${angle}))`, `calc(${length}px * sin(${angle}))`]
}

const TABLE_CENTRE = ['50cqw', '50cqh']
/** The distance between a tilted seat and the edge of the table. */
const TILTED_SEAT_MARGIN = 'var(--tilt-space, 14px)'

/** Returns an offset away from the middle of the table, but not beyond its edges. */
const offsetOutwards = (seat: Player): string[] => {
  const place = getSeatMiddle(seat)
  const tableSize = ['100cqw', '100cqh']
  const [x, y] = offsetTowards(TABLE_CENTRE, place, 50)
  // On upright phones, seats have no room to move vertically.
  return [x, `calc(${y} * var(--vertical-fall, 1))`].map(
    (offset, i) =>
      `clamp(50% + ${TILTED_SEAT_MARGIN} - ${place[i]}, ${offset}, ${tableSize[i]} - 50% - ${TILTED_SEAT_MARGIN} - ${place[i]})`,
  )
}

/** Returns the axis around which a dead seat is flipped. */
const chooseAxis = (): string => (getCurrentLayout().tall || randomFraction() < 0.5 ? 'Y' : 'X')

const animateDeath = (seat: Player): void => {
  seat._diedUnseen = false
  if (lib.config.die_move !== 'off') seat.$dieflip(lib.config.die_move)
  seat.$dieAfter?.()
}

const animateUnseenDeaths = (): void => {
  for (const seat of game.dead) if (seat._diedUnseen) animateDeath(seat)
}

const seatAnimations = {
  /** Animates a seat that takes damage. */
  $damage(this: Player, source?: Player, kind?: 'phase'): void {
    game.addVideo('damage', this, source?.dataset.position)
    game.broadcast((player: Player, source: any) => player.$damage(source), this, source)
    if (!shouldAnimate() || prefersReducedMotion()) return
    const isThrown = source && source !== this && lib.config.damage_shake
    const pose = isThrown
      ? { translate: offsetTowards(getSeatMiddle(source), getSeatMiddle(this), 20).join(' ') }
      : { scale: kind === 'phase' ? 1.05 : get.is.mobileMe(this) ? 0.9 : 0.95 }
    for (const node of getAnimatedNodes(this)) node.animate([{}, { ...pose, offset: 0.3 }, {}], 500)
  },
  /** Pushes a dead seat away from the table's middle. The type "flip" also turns the seat over. */
  $dieflip(this: Player, type?: string): void {
    const flip = type === 'flip' ? chooseAxis() : ''
    const turn = flip && ` rotate${flip}(180deg)`
    // The local player's portrait has no room to move, so it only turns.
    const pose = get.is.mobileMe(this) ? turn : `translate(${offsetOutwards(this).join(', ')}) rotate(${randomInt(-10, 10)}deg)${turn}`
    this.queue(false)
    for (const node of [this, this.node.avatar, this.node.avatar2]) node.style.transform = ''
    for (const { style, dataset } of getAnimatedNodes(this)) {
      style.transform = pose
      // Style sheets use this attribute to keep the text of a flipped seat readable.
      dataset.flip = flip
    }
  },
  $die(this: Player): void {
    game.addVideo('die', this)
    game.broadcast((player: Player) => player.$die(), this)
    if (!document.hidden) return animateDeath(this)
    this._diedUnseen = true
    drawInNextFrame(animateUnseenDeaths)
  },
  /** Shows a card of the judgement zone before it takes effect. */
  $phaseJudge(this: Player, card: Card): void {
    game.addVideo('phaseJudge', this, get.cardInfo(card))
    this.$throw(card)
    if (!lib.config.low_performance || !card.clone) return game.delay()
    const flight = (_status.waitingForTransition = get.time())
    game.pause()
    card.clone.listenTransition(() => {
      if (_status.waitingForTransition === flight && _status.paused) game.resume()
    })
  },
}
define(lib.element.player, seatAnimations)

declare global {
  interface Player extends Of<typeof seatAnimations> {}
}
