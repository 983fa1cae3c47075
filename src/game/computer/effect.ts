/** How good it is that somebody uses something on somebody: each side's part, times what the viewer thinks of that side. */
import { define } from '../define.ts'
import { rememberSkills } from './memory.ts'

/** One use being valued: the user's and the target's part, what is added to each at the end, and the threat. */
interface Use {
  card: any
  player: Player
  target: Player | undefined
  parts: Record<Side, number>
  added: Record<Side, number>
  zero: Record<Side, boolean>
  threat: number
}
type Side = 'player' | 'target'

const OTHER: Record<Side, Side> = { player: 'target', target: 'player' }

/** A skill's answer: a factor, [factor, addend], the same for both sides, or which sides get nothing. */
const apply = (use: Use, side: Side, answer: unknown): void => {
  const { parts, added, zero } = use
  if (typeof answer === 'number') parts[side] *= answer
  else if (Array.isArray(answer) && (answer.length === 2 || answer.length === 4)) {
    const other = OTHER[side]
    parts[side] *= answer[0]
    added[side] += answer[1]
    if (answer.length === 2) return
    parts[other] *= answer[2]
    added[other] += answer[3]
  } else if (typeof answer === 'string') {
    if (answer === 'zeroplayer' || answer === 'zeroplayertarget') zero.player = true
    if (answer === 'zerotarget' || answer === 'zeroplayertarget') zero.target = true
  }
}

/** The skills that have a word in uses: they change them, or threaten. */
const speakersOf = rememberSkills((skills) =>
  skills.filter((skill) => {
    const info = lib.skill[skill]?.ai
    return info?.effect || info?.threaten !== undefined
  }),
)

const askUser = (use: Use): void => {
  const { card, player, target, parts } = use
  for (const skill of speakersOf(player)) {
    const { effect } = lib.skill[skill].ai!
    if (typeof effect === 'object' && effect.player) apply(use, 'player', effect.player(card, player, target!, parts.player))
  }
}

const threatOf = (threaten: any, player: Player, target: Player): unknown =>
  typeof threaten === 'function' ? threaten(player, target) : threaten

const askTarget = (use: Use): void => {
  const { card, player, parts } = use
  const target = use.target!
  for (const skill of speakersOf(target)) {
    const { effect, threaten } = lib.skill[skill].ai!
    const react = typeof effect === 'function' ? effect : effect?.target
    if (react) apply(use, 'target', react(card, player, target, parts.target))
    if (threaten === undefined) continue
    const threat = threatOf(typeof threaten === 'object' ? threaten?.target : threaten, player, target)
    if (threat !== undefined && threat !== null) use.threat *= threat as number
  }
}

const BY_HAND = [1.1, 1.05, 1.02, 1, 0.9]

/** The weaker a target, the more counts what happens to it. */
const frailty = (target: Player, card: any): number => {
  const { hp } = target
  const hand = target.countCards('h')
  let factor = hp <= 1 ? 2 : hp === 2 ? 1.1 : 1
  factor *= BY_HAND[Math.min(hand, 4)]
  if (!hand && (get.tag(card, 'respondSha') || get.tag(card, 'respondShan'))) factor *= 1.4
  if (hp > 3) factor *= hp === 4 ? 0.9 : hp === 5 ? 0.8 : 0.6
  return factor
}

/** The item of the running choice, and the skill that makes it. */
const chosen = (): [item: any, skill?: string] => {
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

const PSEUDO: Record<string, string> = { fire: 'firedamage', thunder: 'thunderdamage' }

const queries = {
  /** What using a card or skill does to its user and its target, a skill's word before the card's. */
  result(item: any, skill?: string): ItemResult {
    const result = get.info(item)?.ai?.result
    const own: ItemResult = (typeof result === 'function' ? result(item) : result) ?? {}
    return skill ? { ...own, ...lib.skill[skill]?.ai?.result } : own
  },
  /** For `viewer`, of `player` using `card` on `target`; without a card, what is being chosen now. */
  effect(target: Player | undefined, card?: any, user?: Player, viewer?: Player): number {
    const player = user ?? _status.event.player
    const [item, skill] = typeof card === 'string' || card?.name ? [card] : chosen()
    const result = get.result(item, skill)
    const use: Use = {
      card: item,
      player,
      target,
      parts: { player: partOf(result.player, player, target, item), target: partOf(result.target, player, target, item) },
      added: { player: 0, target: 0 },
      zero: { player: false, target: false },
      threat: 1,
    }
    const { parts, added, zero } = use
    askUser(use)
    if (target) askTarget(use)
    parts.player += added.player
    parts.target += added.target
    // Modes guess attitudes from much that happened: each is asked for only when it counts.
    let value = zero.player || !parts.player ? 0 : parts.player * get.attitude(viewer ?? player, player)
    if (target && !zero.target && parts.target) {
      const tie = get.attitude(player, target)
      const scale = (tie < 0 ? use.threat : Math.sqrt(use.threat)) * frailty(target, item)
      value += parts.target * scale * (viewer && viewer !== player ? get.attitude(viewer, target) : tie)
    }
    return value
  },
  damageEffect(target: Player, player?: Player, viewer?: Player, nature?: string): number {
    const effect = get.effect(target, { name: PSEUDO[nature!] ?? 'damage' }, player ?? target, viewer ?? target)
    return effect > 0 && target.hujia > 0 ? 0 : effect
  },
  recoverEffect(target: Player, player?: Player, viewer?: Player): number {
    return target.hp === target.maxHp ? 0 : get.effect(target, { name: 'recover' }, player ?? target, viewer ?? target)
  },
  /** How dangerous a seat is. With false for the user, only what needs none counts; `hp` also weighs its weakness. */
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

type Queries = typeof queries
declare global {
  interface Get extends Queries {}
}
