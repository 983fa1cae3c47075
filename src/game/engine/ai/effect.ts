/** The value of a use for the AI: the effect on the user and on the target, each multiplied by the attitude towards that seat. */
import { define } from '../../base/define.ts'
import { cachePerSkills } from './cache.ts'

/** The effect of a use on one seat. */
interface Share {
  part: number
  /** Added to `part` at the end. */
  added: number
  /** The use has no effect on this seat. */
  zero: boolean
}
type Judge = (card: any, player: Player, target: Player, part: number) => unknown

/** Applies the result of `ai.effect`: a factor, `[factor, addend]`, both for each side, or the name of the side without an effect. */
const apply = (answer: unknown, own: Share, other: Share, user: Share, target: Share): void => {
  if (typeof answer === 'number') own.part *= answer
  else if (Array.isArray(answer) && (answer.length === 2 || answer.length === 4)) {
    own.part *= answer[0]
    own.added += answer[1]
    if (answer.length === 2) return
    other.part *= answer[2]
    other.added += answer[3]
  } else if (typeof answer === 'string') {
    if (answer === 'zeroplayer' || answer === 'zeroplayertarget') user.zero = true
    if (answer === 'zerotarget' || answer === 'zeroplayertarget') target.zero = true
  }
}

/** Collects `ai.effect` (for uses by the seat, and uses on it) and `ai.threaten` of a seat's skills. */
const valuesOf = cachePerSkills((skills) => {
  const values = { using: [] as { player: Judge }[], aimedAt: [] as { target: Judge }[], threats: [] as unknown[] }
  for (const skill of skills) {
    const { effect, threaten } = lib.skill[skill]?.ai ?? {}
    if (typeof effect === 'function') values.aimedAt.push({ target: effect })
    else {
      if (effect?.player) values.using.push(effect as { player: Judge })
      if (effect?.target) values.aimedAt.push(effect as { target: Judge })
    }
    const threat = typeof threaten === 'object' ? (threaten as any)?.target : threaten
    if (threat !== undefined && threat !== null) values.threats.push(threat)
  }
  return values
})

const threatOf = (threaten: any, player: Player, target: Player): unknown =>
  typeof threaten === 'function' ? threaten(player, target) : threaten

const BY_HAND = [1.1, 1.05, 1.02, 1, 0.9]

/** Effects on weak targets count more. */
const getWeaknessFactor = (target: Player, card: any): number => {
  const { hp } = target
  const hand = target.countCards('h')
  let factor = hp <= 1 ? 2 : hp === 2 ? 1.1 : 1
  factor *= BY_HAND[Math.min(hand, 4)]
  if (!hand && (get.tag(card, 'respondSha') || get.tag(card, 'respondShan'))) factor *= 1.4
  if (hp > 3) factor *= hp === 4 ? 0.9 : hp === 5 ? 0.8 : 0.6
  return factor
}

/** Returns the card or skill of the running choice, and the skill that makes the card. */
const getChosenItem = (): [item: any, skill?: string] => {
  const { skill } = _status.event
  const viewAs = skill && lib.skill[skill]?.viewAs
  if (skill && !viewAs) return [skill]
  const card = get.card()
  return card === viewAs ? [card, skill] : [card]
}

const partOf = (part: unknown, player: Player, target: Player | undefined, card: any): number => {
  const value = typeof part === 'function' ? part(player, target, card) : part
  return typeof value === 'number' && !Number.isNaN(value) ? value : 0
}

/** Not real cards: the AI uses them to evaluate damage. */
const DAMAGE_CARDS: Record<string, string> = { fire: 'firedamage', thunder: 'thunderdamage' }

/** Returns `ai.result` of a card or skill. The values of a skill that makes the card come first. */
const resultOf = (item: any, skill?: string): ItemResult => {
  const result = get.info(item)?.ai?.result
  const own: ItemResult = (typeof result === 'function' ? result(item) : result) ?? {}
  return skill ? { ...own, ...lib.skill[skill]?.ai?.result } : own
}

const queries = {
  /** Returns a copy of `ai.result`, which the caller can change. */
  result(item: any, skill?: string): ItemResult {
    return { ...resultOf(item, skill) }
  },
  /** Returns how good it is for `viewer` if `user` uses `card` on `target`. Default: the card or skill of the running choice. */
  effect(target: Player | undefined, card?: any, user?: Player, viewer?: Player): number {
    const player = user ?? _status.event.player
    const [item, skill] = typeof card === 'string' || card?.name ? [card] : getChosenItem()
    const result = resultOf(item, skill)
    const own: Share = { part: partOf(result.player, player, target, item), added: 0, zero: false }
    const other: Share = { part: partOf(result.target, player, target, item), added: 0, zero: false }
    for (const effect of valuesOf(player).using) apply(effect.player(item, player, target!, own.part), own, other, own, other)
    let threat = 1
    if (target) {
      const { aimedAt, threats } = valuesOf(target)
      for (const effect of aimedAt) apply(effect.target(item, player, target, other.part), other, own, own, other)
      for (const threaten of threats) threat *= (threatOf(threaten, player, target) as number | null | undefined) ?? 1
    }
    own.part += own.added
    other.part += other.added
    // Attitudes are slow to compute in some modes, so this only happens if they are needed.
    let value = own.zero || !own.part ? 0 : own.part * get.attitude(viewer ?? player, player)
    if (target && !other.zero && other.part) {
      const tie = get.attitude(player, target)
      const scale = (tie < 0 ? threat : Math.sqrt(threat)) * getWeaknessFactor(target, item)
      value += other.part * scale * (viewer && viewer !== player ? get.attitude(viewer, target) : tie)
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
  /** For targets that benefit from their wounds: whether `player` should not heal them, because it is healthy itself and they are not dying. */
  healsInVain(card: any, player: Player, target: Player): boolean {
    return !!get.tag(card, 'recover') && target.hp > 0 && player.hp >= player.maxHp - 1
  },
  /** For attacks on all seats: how bad it is if the target dies. The lord's death ends the game. */
  deathToll(player: Player, target: Player, damage = 1): number {
    if (target.hp > damage) return 0
    if (get.mode() === 'identity' && target.isZhu) return -100
    return get.attitude(player, target) > 0 ? -20 : 0
  },
  /** Returns how dangerous a seat is for `player`. `false` ignores skills that depend on the player. With `hp`, weak seats count more. */
  threaten(target: Player, player?: Player | false, hp?: boolean): number {
    const user = player ?? _status.event.player
    let threat = 1
    for (const skill of target.getSkills()) {
      const threaten = lib.skill[skill]?.ai?.threaten
      const factor = typeof threaten === 'function' && !user ? undefined : threatOf(threaten, user as Player, target)
      if (typeof factor === 'number') threat *= factor
    }
    if (!hp) return threat
    const weight = (count: number): number => (count === 0 ? 1.5 : count === 1 ? 1.2 : 1)
    return threat * weight(target.hp) * weight(target.countCards('h'))
  },
  skillthreaten(skill: string, player: Player = _status.event.player, target: Player = player): number {
    const factor = threatOf(lib.skill[skill]?.ai?.threaten, player, target)
    return typeof factor === 'number' ? factor : 1
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
