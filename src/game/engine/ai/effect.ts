/** How good it is that somebody uses something on somebody: each side's part, times what the viewer thinks of that side. */
import { define } from '../../base/define.ts'
import { cachePerSkills } from './cache.ts'

/** One side of a use: what it gets, what is added to that at the end, and whether it gets nothing at all. */
interface Share {
  part: number
  added: number
  zero: boolean
}
type Judge = (card: any, player: Player, target: Player, part: number) => unknown

/** A skill's answer: a factor, [factor, addend], the same for both sides, or which sides get nothing. */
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

/** What the skills of a seat have to say: about its own uses, about uses on it, and how they threaten. Most say nothing. */
const wordsOf = cachePerSkills((skills) => {
  const words = { using: [] as { player: Judge }[], aimedAt: [] as { target: Judge }[], threats: [] as unknown[] }
  for (const skill of skills) {
    const { effect, threaten } = lib.skill[skill]?.ai ?? {}
    if (typeof effect === 'function') words.aimedAt.push({ target: effect })
    else {
      if (effect?.player) words.using.push(effect as { player: Judge })
      if (effect?.target) words.aimedAt.push(effect as { target: Judge })
    }
    const threat = typeof threaten === 'object' ? (threaten as any)?.target : threaten
    if (threat !== undefined && threat !== null) words.threats.push(threat)
  }
  return words
})

const threatOf = (threaten: any, player: Player, target: Player): unknown =>
  typeof threaten === 'function' ? threaten(player, target) : threaten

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

/** A skill's word comes before the card's. */
const resultOf = (item: any, skill?: string): ItemResult => {
  const result = get.info(item)?.ai?.result
  const own: ItemResult = (typeof result === 'function' ? result(item) : result) ?? {}
  return skill ? { ...own, ...lib.skill[skill]?.ai?.result } : own
}

const queries = {
  /** What using a card or skill does to its user and its target. The caller may change the answer. */
  result(item: any, skill?: string): ItemResult {
    return { ...resultOf(item, skill) }
  },
  /** For `viewer`, of `player` using `card` on `target`; without a card, what is being chosen now. */
  effect(target: Player | undefined, card?: any, user?: Player, viewer?: Player): number {
    const player = user ?? _status.event.player
    const [item, skill] = typeof card === 'string' || card?.name ? [card] : chosen()
    const result = resultOf(item, skill)
    const own: Share = { part: partOf(result.player, player, target, item), added: 0, zero: false }
    const other: Share = { part: partOf(result.target, player, target, item), added: 0, zero: false }
    for (const word of wordsOf(player).using) apply(word.player(item, player, target!, own.part), own, other, own, other)
    let threat = 1
    if (target) {
      const { aimedAt, threats } = wordsOf(target)
      for (const word of aimedAt) apply(word.target(item, player, target, other.part), other, own, own, other)
      for (const threaten of threats) threat *= (threatOf(threaten, player, target) as number | null | undefined) ?? 1
    }
    own.part += own.added
    other.part += other.added
    // Modes guess attitudes from much that happened: each is asked for only when it counts.
    let value = own.zero || !own.part ? 0 : own.part * get.attitude(viewer ?? player, player)
    if (target && !other.zero && other.part) {
      const tie = get.attitude(player, target)
      const scale = (tie < 0 ? threat : Math.sqrt(threat)) * frailty(target, item)
      value += other.part * scale * (viewer && viewer !== player ? get.attitude(viewer, target) : tie)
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
  /** Whether a card would heal somebody who is better off wounded: a helper who is well leaves it at that, unless they are dying. */
  healsInVain(card: any, player: Player, target: Player): boolean {
    return !!get.tag(card, 'recover') && target.hp > 0 && player.hp >= player.maxHp - 1
  },
  /** How bad it is that a blow at many may take somebody's last hit points: the lord's decide the game, a friend's are a life. */
  deathToll(player: Player, target: Player, damage = 1): number {
    if (target.hp > damage) return 0
    if (get.mode() === 'identity' && target.isZhu) return -100
    return get.attitude(player, target) > 0 ? -20 : 0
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

declare global {
  interface Get extends Of<typeof queries> {}
}
