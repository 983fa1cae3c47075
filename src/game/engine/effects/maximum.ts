/** The maximum of a seat's hit points, in games of two characters counted in half points. */
import { begin, readArguments } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'

const readChange = (event: GameEvent, args: unknown[]): GameEvent => {
  readArguments(event, args, { number: (num) => ({ num }), flag: (forced) => ({ forced }) })
  event.num ??= 1
  return event
}

const effects = {
  /** Lowers the maximum; `true` takes whole points also from a seat that counts halves. */
  loseMaxHp(this: Player, ...args: AnyOrder<number | boolean>): GameEvent {
    return readChange(begin(this, 'loseMaxHp'), args)
  },
  gainMaxHp(this: Player, ...args: AnyOrder<number | boolean>): GameEvent {
    return readChange(begin(this, 'gainMaxHp'), args)
  },
  /** A half point is worth a card. */
  doubleDraw(this: Player): GameEvent {
    return begin(this, 'doubleDraw')
  },
}

/** `singleHp` is the half point that a seat has beside its maximum; seats without one do not count halves. */
const changeMaximum = (event: GameEvent, change: number): void => {
  const { player } = event
  if (event.forced || typeof player.singleHp !== 'boolean') player.maxHp += change
  else {
    const halves = player.maxHp * 2 + Number(player.singleHp) + change
    const odd = Math.abs(halves % 2) === 1
    event.changed = odd && !player.singleHp
    player.maxHp = Math.floor(halves / 2)
    player.singleHp = odd
  }
  player.update()
}

const offerDraw = ({ event, player }: Step): void => {
  if (event.changed && !player.isUnseen(2)) player.doubleDraw()
}

const steps: Record<string, Steps> = {
  loseMaxHp: [
    ({ event, player, num }) => {
      game.log(player, `减少了${get.cnNumber(num)}点体力上限`)
      changeMaximum(event, -num)
    },
    ({ player }) => {
      if (player.maxHp <= 0) player.die()
    },
    offerDraw,
  ],
  gainMaxHp: [
    ({ event, player, num }) => {
      game.log(player, `增加了${get.cnNumber(num)}点体力上限`)
      changeMaximum(event, num)
    },
    offerDraw,
  ],
  doubleDraw: [
    ({ player }) => player.chooseBool('你的主副将体力上限之和是奇数，是否摸一张牌？'),
    ({ player, result }) => {
      if (result.bool) player.draw()
    },
  ],
}
define(lib.element.player, effects)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof effects> {}
  interface GameEvent {
    /** The seat has a half point that it had not before. */
    changed?: boolean
  }
}
