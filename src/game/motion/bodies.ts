/** What happens to the portrait of a seat: a hit, a death, the use of a great skill. */
import { define } from '../define.ts'
import { seen } from './seen.ts'

declare global {
  interface Player {
    /** Supplied by modes: shows the role of a dead seat, for example. */
    $dieAfter?(): void
  }
}

/** What moves when a seat moves: at the bottom of the table, only its portraits. */
const bodyOf = (seat: Player): Div[] => (get.is.mobileMe(seat) ? [seat.node.avatar, seat.node.avatar2] : [seat])

const x = (seat: Player): string => `var(--x${seat.dataset.position})`
const y = (seat: Player): string => `var(--y${seat.dataset.position})`

/** A length along the line from one place to another, never more than `most` pixels. */
const towards = (from: string, to: string, most: number): string => `clamp(-${most}px, (${to} - ${from}) / 8, ${most}px)`

let tilts = 0
/** Between -10 and 10 degrees. The game's random numbers are not spent on this. */
const tilt = (): number => ((++tilts * 7) % 21) - 10

const bodies = {
  /** A hit throws the seat back from where it came; without a source, or at the seat's own hand, it winces. */
  $damage(this: Player, source?: Player | 'phase'): void {
    const from = source && source !== 'phase' ? source : undefined
    game.addVideo('damage', this, from?.dataset.position)
    game.broadcast((player: Player, source: any) => player.$damage(source), this, source)
    if (!seen()) return
    const thrown = from && from !== this && lib.config.damage_shake && !game.chess
    const pose = thrown
      ? { translate: `${towards(x(from), x(this), 20)} ${towards(y(from), y(this), 20)}` }
      : { scale: source === 'phase' ? 1.05 : 0.95 }
    for (const node of bodyOf(this)) node.animate([{}, { ...pose, offset: 0.3 }, {}], 500)
  },
  /** The pose of the dead: pushed out of the table, and turned over with "flip". */
  $dieflip(this: Player, type?: string): void {
    const out = game.chess ? '' : `translate(${towards('50cqw', x(this), 50)}, ${towards('50cqh', y(this), 50)}) `
    const turn = type === 'flip' ? ' rotateY(180deg)' : ''
    this.queue(false)
    this.style.transform = ''
    for (const node of bodyOf(this)) node.style.transform = `${out}rotate(${tilt()}deg)${turn}`
  },
  $die(this: Player): void {
    game.addVideo('die', this)
    game.broadcast((player: Player) => player.$die(), this)
    if (lib.config.die_move !== 'off') this.$dieflip(lib.config.die_move)
    this.$dieAfter?.()
  },
  /** A card of the judgement zone is dealt with. */
  $phaseJudge(this: Player, card: Card): void {
    game.addVideo('phaseJudge', this, get.cardInfo(card))
    this.$throw(card)
    game.delay()
  },
}
define(lib.element.player, bodies)

type Bodies = typeof bodies
declare global {
  interface Player extends Bodies {}
}
