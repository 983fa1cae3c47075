/** Deals damage. Armour absorbs it first. A seat whose hit points fall to 0 is dying. */
import { queueEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { raiseBorderByDamage } from './border.ts'
import { playParticles, playSound } from './sounds.ts'
import { addToCount } from './tally.ts'

/** The source or the card of an effect. "nosource" and "nocard" mean that there is none. */
export type EffectCause = Player | CardLike | Card[] | 'nosource' | 'nocard'

/** If the caller names no source or card, uses the player and the card of the running event. */
export const setDefaultCause = (event: GameEvent, args: unknown[]): void => {
  const { player, card, cards } = _status.event
  if (!args.includes('nosource')) event.source ??= player
  if (!args.includes('nocard')) {
    event.card ??= card
    event.cards ??= cards
  }
  event.num ??= 1
}

const DAMAGE_ARGUMENTS: ArgumentReaders<GameEvent> = {
  cards: 'cards',
  card: 'card',
  number: 'num',
  seat: 'source',
  virtual: 'card',
  nature: 'nature',
  text: (word) => (word === 'notrigger' ? { notrigger: true } : undefined),
}

const playerMethods = {
  /**
   * Deals damage to this seat, 1 by default. The source and the card default to the player and the card of the running event; pass
   * "nosource" or "nocard" for none. With "notrigger", no skill reacts.
   */
  damage(this: Player, ...args: AnyOrder<number | Nature | EffectCause | 'notrigger'>): GameEvent {
    const event = readArguments(queueEvent(this, 'damage'), args, DAMAGE_ARGUMENTS)
    setDefaultCause(event, args)
    if (event.notrigger || event.nature === 'poison') event._triggered = undefined
    return event
  },
}

const countAbsorbedDamage = (player: Player, num: number): number =>
  player.hujia && num && !player.hasSkillTag('nohujia') ? Math.min(num, player.hujia) : 0

const logDamage = ({ player, source, num, nature }: GameEvent): void => {
  const sourceText = source ? `来自<span class="bluetext">${source === player ? '自己' : get.translation(source)}</span>的` : ''
  const kind = nature ? get.translation(nature) + '属性' : ''
  game.log(player, `受到了${sourceText}${get.cnNumber(num)}点${kind}伤害`)
}

const showDamage = ({ player, source, num, nature }: GameEvent): void => {
  player.$damage(source)
  if (nature === 'fire' || nature === 'thunder') playParticles(player, nature)
  player.$damagepop(-num, nature)
}

const steps: Record<string, Steps> = {
  damage: [
    ({ event, player }) => {
      event.num = Math.max(0, event.num)
      const absorbed = countAbsorbedDamage(player, event.num)
      if (!absorbed) return
      event.num -= absorbed
      event.hujia = absorbed
      game.log(player, `的护甲抵挡了${get.cnNumber(absorbed)}点伤害`)
      player.changeHujia(-absorbed, 'damage')
    },
    ({ event, player, source, num }) => {
      playSound('effect', num > 1 ? 'damage2' : 'damage')
      logDamage(event)
      addToCount(player.getStat(), 'damaged', num)
      if (source) addToCount(source.getStat(), 'damage', num)
      player.changeHp(-num, false)
      if (event.animate !== false) showDamage(event)
      if (event.notrigger) return
      event.trigger(num ? 'damage' : 'damageZero')
      // Damage of 0 does not trigger `damageEnd` and `damageAfter`.
      if (!num) event._triggered = undefined
    },
    ({ event, player, source }) => {
      if (player.hp <= 0 && player.isAlive()) {
        game.delayx()
        player.dying(event)
      }
      if (source) raiseBorderByDamage(source)
    },
  ],
}

const eventMethods = {
  /** Returns whether the damaged seat is still in the game with the same character. */
  victimRemains(this: GameEvent): boolean {
    return this.player.isIn() && !this._notrigger.includes(this.player)
  },
}
define(lib.element.event, eventMethods)
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent extends Of<typeof eventMethods> {
    nature?: Nature
    /** True if no skill reacts to the damage. */
    notrigger?: boolean
    /** The damage that armour absorbed. */
    hujia?: number
  }
}
