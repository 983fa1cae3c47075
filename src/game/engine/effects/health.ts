/** Recovers and loses hit points. Damage also changes hit points and armour with the functions in this file. */
import { queueEvent, dropEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { setDefaultCause, type EffectCause } from './damage.ts'
import { playParticles, playSound } from './sounds.ts'

const RECOVER_ARGUMENTS: ArgumentReaders<GameEvent> = { cards: 'cards', card: 'card', seat: 'source', virtual: 'card', number: 'num' }

const playerMethods = {
  recover(this: Player, ...args: AnyOrder<number | EffectCause>): GameEvent {
    const event = readArguments(queueEvent(this, 'recover'), args, RECOVER_ARGUMENTS)
    setDefaultCause(event, args)
    return event.num > 0 ? event : dropEvent(event)
  },
  /** Makes this seat lose hit points. This is not damage, so armour does not absorb it. */
  loseHp(this: Player, num = 1): GameEvent {
    return Object.assign(queueEvent(this, 'loseHp'), { num })
  },
  /** Changes the number of hit points, without any consequences. Skills should call `damage()`, `loseHp()` or `recover()` instead. */
  changeHp(this: Player, num: number, popup?: boolean): GameEvent {
    return Object.assign(queueEvent(this, 'changeHp', false), { num, popup })
  },
  changeHujia(this: Player, num?: number, type?: string): GameEvent {
    return Object.assign(queueEvent(this, 'changeHujia'), { num: typeof num === 'number' ? num : 1, type })
  },
}

const steps: Record<string, Steps> = {
  recover: [
    ({ event, player }) => {
      playSound('effect', 'recover')
      // Skills that react to the recovery read how many hit points the seat has gained.
      const gained = (event.num = Math.max(0, Math.min(event.num, player.maxHp - player.hp)))
      if (!gained) return
      player.changeHp(gained, false)
      playParticles(player, 'recover')
      player.$damagepop(gained, 'wood')
      game.log(player, `回复了${get.cnNumber(gained)}点体力`)
    },
  ],
  loseHp: [
    ({ player, num }) => {
      playSound('effect', 'loseHp')
      game.log(player, `失去了${get.cnNumber(num)}点体力`)
      player.changeHp(-num)
    },
    ({ event, player }) => {
      if (player.hp > 0) return
      game.delayx()
      player.dying(event)
    },
  ],
  changeHp: [
    ({ event, player, num }) => {
      player.hp = Math.min(player.hp + num, player.maxHp)
      player.update()
      if (event.popup !== false) player.$damagepop(num, 'water')
      event.trigger('changeHp')
    },
  ],
  changeHujia: [
    ({ player, num }) => {
      if (num > 0) game.log(player, `获得了${get.cnNumber(num)}点护甲`)
      player.hujia = Math.max(0, player.hujia + num)
      player.update()
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent {
    /** False: the changed hit points are not shown over the seat. */
    popup?: boolean
  }
}
