/** How the AI rates the use of a card or skill: by the effect on the user and on the target, each multiplied by the attitude towards that seat. */
import { define } from '../../base/define.ts'
import { cachePerSkills } from './cache.ts'

/** How good or bad the use of a card or skill is for one seat. */
interface SeatEffect {
  amount: number
  /** A number that is added to `amount` after all factors. */
  added: number
  /** The card or skill has no effect on this seat. */
  zero: boolean
}
/** A function in `ai.effect` of a skill. `amount` is the effect so far. */
type ChangeEffect = (card: any, player: Player, target: Player, amount: number) => unknown

/** Applies the result of an `ai.effect` function: a factor, an array of factors and addends, or a word such as "zerotarget". */
const applyEffect = (answer: unknown, own: SeatEffect, other: SeatEffect, user: SeatEffect, target: SeatEffect): void => {
  if (typeof answer === 'number') own.amount *= answer
  else if (Array.isArray(answer) && (answer.length === 2 || answer.length === 4)) {
    own.amount *= answer[0]
    own.added += answer[1]
    if (answer.length === 2) return
    other.amount *= answer[2]
    other.added += answer[3]
  } else if (typeof answer === 'string') {
    if (answer === 'zeroplayer' || answer === 'zeroplayertarget') user.zero = true
    if (answer === 'zerotarget' || answer === 'zeroplayertarget') target.zero = true
  }
}

/** Collects `ai.effect` and `ai.threaten` of a seat's skills. `using` applies if the seat is the user, `aimedAt` if it is the target. */
const collectAiValues = cachePerSkills((skills) => {
  const values = { using: [] as { player: ChangeEffect }[], aimedAt: [] as { target: ChangeEffect }[], threats: [] as unknown[] }
  for (const skill of skills) {
    const { effect, threaten } = lib.skill[skill]?.ai ?? {}
    if (typeof effect === 'function') values.aimedAt.push({ target: effect })
    else {
      if (effect?.player) values.using.push(effect as { player: ChangeEffect })
      if (effect?.target) values.aimedAt.push(effect as { target: ChangeEffect })
    }
    const threat = typeof threaten === 'object' ? (threaten as any)?.target : threaten
    if (threat !== undefined && threat !== null) values.threats.push(threat)
  }
  return values
})

const getThreat = (threaten: any, player: Player, target: Player): unknown =>
  typeof threaten === 'function' ? threaten(player, target) : threaten

/** Factors for the effect on a seat with 0, 1, 2, 3, or more hand cards. */
const HAND_SIZE_FACTORS = [1.1, 1.05, 1.02, 1, 0.9]

/** Returns how much an effect on the target counts: more if the target is weak. */
const getWeaknessFactor = (target: Player, card: any): number => {
  const { hp } = target
  const hand = target.countCards('h')
  let factor = hp <= 1 ? 2 : hp === 2 ? 1.1 : 1
  factor *= HAND_SIZE_FACTORS[Math.min(hand, 4)]
  if (!hand && (get.tag(card, 'respondSha') || get.tag(card, 'respondShan'))) factor *= 1.4
  if (hp > 3) factor *= hp === 4 ? 0.9 : hp === 5 ? 0.8 : 0.6
  return factor
}

/** Returns the chosen card or skill. If a skill makes the card, also returns the skill. */
const getChosenItem = (): [item: any, skill?: string] => {
  const { skill } = _status.event
  const viewAs = skill && lib.skill[skill]?.viewAs
  if (skill && !viewAs) return [skill]
  const card = get.card()
  return card === viewAs ? [card, skill] : [card]
}

const evaluateAmount = (amount: unknown, player: Player, target: Player | undefined, card: any): number => {
  const value = typeof amount === 'function' ? amount(player, target, card) : amount
  return typeof value === 'number' && !Number.isNaN(value) ? value : 0
}

/** The names of internal cards whose AI values say how bad fire or thunder damage is. */
const DAMAGE_CARDS: Record<string, string> = { fire: 'firedamage', thunder: 'thunderdamage' }

/** Returns `ai.result` of a card or skill. If `skill` makes the card, the values of `skill` take precedence. */
const readAiResult = (item: any, skill?: string): ItemResult => {
  const result = get.info(item)?.ai?.result
  const own: ItemResult = (typeof result === 'function' ? result(item) : result) ?? {}
  return skill ? { ...own, ...lib.skill[skill]?.ai?.result } : own
}

const queries = {
  /** Returns a copy of `ai.result`, which the caller can change. */
  result(item: any, skill?: string): ItemResult {
    return { ...readAiResult(item, skill) }
  },
  /** Returns how good it is for `viewer` if `user` uses `card` on `target`. Default for `card`: the card or skill of the running choice. */
  effect(target: Player | undefined, card?: any, user?: Player, viewer?: Player): number {
    const player = user ?? _status.event.player
    const [item, skill] = typeof card === 'string' || card?.name ? [card] : getChosenItem()
    const result = readAiResult(item, skill)
    const own: SeatEffect = { amount: evaluateAmount(result.player, player, target, item), added: 0, zero: false }
    const other: SeatEffect = { amount: evaluateAmount(result.target, player, target, item), added: 0, zero: false }
    for (const effect of collectAiValues(player).using)
      applyEffect(effect.player(item, player, target!, own.amount), own, other, own, other)
    let threat = 1
    if (target) {
      const { aimedAt, threats } = collectAiValues(target)
      for (const effect of aimedAt) applyEffect(effect.target(item, player, target, other.amount), other, own, own, other)
      for (const threaten of threats) threat *= (getThreat(threaten, player, target) as number | null | undefined) ?? 1
    }
    own.amount += own.added
    other.amount += other.added
    // Attitudes are slow to compute in some modes, so they are only computed if needed.
    let value = own.zero || !own.amount ? 0 : own.amount * get.attitude(viewer ?? player, player)
    if (target && !other.zero && other.amount) {
      const attitude = get.attitude(player, target)
      const scale = (attitude < 0 ? threat : Math.sqrt(threat)) * getWeaknessFactor(target, item)
      value += other.amount * scale * (viewer && viewer !== player ? get.attitude(viewer, target) : attitude)
    }
    return value
  },
  damageEffect(target: Player, player?: Player, viewer?: Player, nature?: string): number {
    const effect = get.effect(target, { name: DAMAGE_CARDS[nature!] ?? 'damage' }, player ?? target, viewer ?? target)
    return effect > 0 && target.hujia > 0 ? 0 : effect
  },
  recoverEffect(target: Player, player?: Player, viewer?: Player): number {
    return target.hp === target.maxHp ? 0 : get.effect(target, { name: 'recover' }, player ?? target, viewer ?? target)
  },
  /** Returns whether the AI should not heal `target`, whose skill is stronger at low hit points. */
  healsInVain(card: any, player: Player, target: Player): boolean {
    return !!get.tag(card, 'recover') && target.hp > 0 && player.hp >= player.maxHp - 1
  },
  /** For attacks on all seats: returns a negative effect if the damage would kill the lord or a friend, otherwise 0. */
  deathToll(player: Player, target: Player, damage = 1): number {
    if (target.hp > damage) return 0
    if (get.mode() === 'identity' && target.isZhu) return -100
    return get.attitude(player, target) > 0 ? -20 : 0
  },
  /**
   * Returns how dangerous `target` is for `player`. If `player` is false, ignores skills whose danger depends on the player. If `hp` is
   * true, the value is higher for weak targets.
   */
  threaten(target: Player, player?: Player | false, hp?: boolean): number {
    const user = player ?? _status.event.player
    let threat = 1
    for (const skill of target.getSkills()) {
      const threaten = lib.skill[skill]?.ai?.threaten
      const factor = typeof threaten === 'function' && !user ? undefined : getThreat(threaten, user as Player, target)
      if (typeof factor === 'number') threat *= factor
    }
    if (!hp) return threat
    const getWeaknessWeight = (count: number): number => (count === 0 ? 1.5 : count === 1 ? 1.2 : 1)
    return threat * getWeaknessWeight(target.hp) * getWeaknessWeight(target.countCards('h'))
  },
  skillthreaten(skill: string, player: Player = _status.event.player, target: Player = player): number {
    const factor = getThreat(lib.skill[skill]?.ai?.threaten, player, target)
    return typeof factor === 'number' ? factor : 1
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
