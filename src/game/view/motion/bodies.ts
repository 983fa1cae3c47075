/** What happens to the portrait of a seat: a hit, a death, the use of a great skill. */
import { define } from '../../base/define.ts'
import { inNextFrame } from '../../base/redraw.ts'
import { randomInt, chance } from '../../base/random.ts'
import { middleOf } from './places.ts'
import { shouldAnimate, prefersReducedMotion } from '../../base/visibility.ts'
import { layout } from '../../engine/queries/layouts.ts'

declare global {
  interface Player {
    /** Supplied by modes: shows the role of a dead seat, for example. */
    $dieAfter?(): void
    /** Died while nobody looked: the seat still has to fall. */
    _diedUnseen?: boolean
  }
}

/** What moves when a seat moves: at the bottom of the table, only its portraits. */
const bodyOf = (seat: Player): Div[] => (get.is.mobileMe(seat) ? [seat.node.avatar, seat.node.avatar2] : [seat])

/** So many pixels along the way from one place on the table to another. */
const along = ([x1, y1]: string[], [x2, y2]: string[], length: number): string[] => {
  const angle = `atan2(${y2} - ${y1}, ${x2} - ${x1})`
  return [`calc(${length}px * cos(${angle}))`, `calc(${length}px * sin(${angle}))`]
}

const CENTRE = ['50cqw', '50cqh']

/** Away from the middle of the table, but not beyond its edges. */
const outwards = (seat: Player): string[] => {
  const place = middleOf(seat)
  const room = ['100cqw', '100cqh']
  // Whoever lies tilted needs more of it.
  return along(CENTRE, place, 50).map((way, i) => `clamp(50% + 14px - ${place[i]}, ${way}, ${room[i]} - 50% - 14px - ${place[i]})`)
}

/** The axis around which a dead seat is turned over. */
const axis = (): string => (layout().tall || chance() < 0.5 ? 'Y' : 'X')

const fall = (seat: Player): void => {
  seat._diedUnseen = false
  if (lib.config.die_move !== 'off') seat.$dieflip(lib.config.die_move)
  seat.$dieAfter?.()
}

const layDead = (): void => {
  for (const seat of game.dead) if (seat._diedUnseen) fall(seat)
}

const bodies = {
  /** A hit throws the seat back from where it came; without a source, or at the seat's own hand, it winces. */
  $damage(this: Player, source?: Player, kind?: 'phase'): void {
    game.addVideo('damage', this, source?.dataset.position)
    game.broadcast((player: Player, source: any) => player.$damage(source), this, source)
    if (!shouldAnimate() || prefersReducedMotion()) return
    const isThrown = source && source !== this && lib.config.damage_shake
    const pose = isThrown
      ? { translate: along(middleOf(source), middleOf(this), 20).join(' ') }
      : { scale: kind === 'phase' ? 1.05 : get.is.mobileMe(this) ? 0.9 : 0.95 }
    for (const node of bodyOf(this)) node.animate([{}, { ...pose, offset: 0.3 }, {}], 500)
  },
  /** The pose of the dead: pushed out of the table, and turned over with "flip". */
  $dieflip(this: Player, type?: string): void {
    const flip = type === 'flip' ? axis() : ''
    const turn = flip && ` rotate${flip}(180deg)`
    // The portrait in the strip has no room to fall.
    const pose = get.is.mobileMe(this) ? turn : `translate(${outwards(this).join(', ')}) rotate(${randomInt(-10, 10)}deg)${turn}`
    this.queue(false)
    for (const node of [this, this.node.avatar, this.node.avatar2]) node.style.transform = ''
    for (const { style, dataset } of bodyOf(this)) {
      style.transform = pose
      // What is written there stays legible.
      dataset.flip = flip
    }
  },
  $die(this: Player): void {
    game.addVideo('die', this)
    game.broadcast((player: Player) => player.$die(), this)
    if (!document.hidden) return fall(this)
    this._diedUnseen = true
    inNextFrame(layDead)
  },
  /** A card of the judgement zone is dealt with. */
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
define(lib.element.player, bodies)

declare global {
  interface Player extends Of<typeof bodies> {}
}
