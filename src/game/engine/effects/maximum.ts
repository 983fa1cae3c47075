/** Changes the maximum hit points of a seat. If the maximum is the average of two characters, each change counts half. */
import { queueEvent, readArguments } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'

const readMaximumChange = (event: GameEvent, args: unknown[]): GameEvent => {
  readArguments(event, args, { number: (num) => ({ num }), flag: (forced) => ({ forced }) })
  event.num ??= 1
  return event
}

const playerMethods = {
  /** Lowers the maximum hit points (default: by 1). With `true`, the change always counts in full. */
  loseMaxHp(this: Player, ...args: AnyOrder<number | boolean>): GameEvent {
    return readMaximumChange(queueEvent(this, 'loseMaxHp'), args)
  },
  gainMaxHp(this: Player, ...args: AnyOrder<number | boolean>): GameEvent {
    return readMaximumChange(queueEvent(this, 'gainMaxHp'), args)
  },
  /** Offers this seat a card to make up for half a hit point that is rounded off. */
  doubleDraw(this: Player): GameEvent {
    return queueEvent(this, 'doubleDraw')
  },
}

const changeMaximum = (event: GameEvent, change: number): void => {
  const { player } = event
  // `singleHp` is true if the seat has half a point more than `maxHp`, and undefined if the seat never has half points.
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
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent {
    /** The maximum was a whole number, and now has an extra half point. */
    changed?: boolean
  }
}
