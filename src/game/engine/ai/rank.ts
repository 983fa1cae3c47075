/** The strength of characters and skills, from a table of tiers and from their definitions. */
import { define } from '../../base/define.ts'

const TIER_WEIGHTS: Record<string, number> = { s: 8, ap: 7, a: 6, am: 5, bp: 4, b: 3, bm: 2, c: 1, d: 0 }
/** Characters that have no tier are ranked above all others. */
const WEIGHT_WITHOUT_TIER = 9
const BOSS_TAGS: CharacterTag[] = ['boss', 'bossallowed', 'hiddenboss']

const findTier = (id: string): string => {
  if (_status.lord === id) return 'ap'
  // Kingdom war characters have the same tier as their normal versions.
  if (id.startsWith('gz_')) return findTier(id.slice('gz_'.length))
  // The tiers in `lib.rank` rate revised skills. A character that has an original skill instead is always in tier "a".
  const skills: string[] = get.character(id, 3) ?? []
  if (skills.some((skill) => lib.skill[skill]?.alter && lib.config.vintageSkills.includes(skill))) return 'a'
  const listedTier = Object.keys(TIER_WEIGHTS).find((tier) => lib.rank[tier]?.includes(id))
  return listedTier ?? (lib.character[id]?.[4]?.some((tag) => BOSS_TAGS.includes(tag)) ? 'sp' : 'x')
}

const OWN_TURN_TRIGGERS = ['phaseBegin', 'phaseDrawBegin', 'phaseUseBegin', 'phaseEnd']

const rankInOwnTurn = ({ enable, trigger = {} }: Skill, threat: number): number => {
  const { player } = trigger
  let rank = 1
  if (enable === 'phaseUse') rank += 0.5
  if (typeof player === 'string' && OWN_TURN_TRIGGERS.includes(player)) rank += 0.5
  if ((typeof player === 'string' && player.startsWith('use')) || trigger.source) rank += 0.3
  return rank > 1 && threat > 1 ? rank + Math.sqrt(threat) - 1 : rank
}

const rankInOtherTurns = ({ trigger = {}, ai: info = {} }: Skill, threat: number): number => {
  const { player } = trigger
  let rank = threat < 1 ? 1 / Math.sqrt(threat) : 1
  if (trigger.global || trigger.target || (typeof player === 'string' && /^(damage|lose)/.test(player))) rank += 0.1
  if (info.maixie || info.maixie_hp || info.maixie_defend) rank += 0.5
  if (info.nolose || info.noh || info.noe || info.nodiscard) rank += 0.3
  return rank
}

/** Returns how much the parts of a skill add to its rank. The best part counts most, and each harmful part lowers the rank. */
const rankGroup = (skill: string, type?: string): number => {
  const ranks = game
    .expandSkills([skill])
    .filter((member) => member !== skill)
    .map((member) => get.skillRank(member, type, true))
  const goodRanks = ranks.filter((rank) => rank > 1)
  return (goodRanks.length ? Math.max(...goodRanks) - 1 + goodRanks.length / 20 : 0) - ranks.filter((rank) => rank < 0).length / 2
}

const queries = {
  /**
   * Returns the tier of a character. If `scale` is set, returns a number from 1 to `scale` instead (`true`: 9). Characters without a tier
   * can get `scale + 1`.
   */
  rank(who: any, scale?: number | boolean): any {
    const tier = findTier(typeof who === 'string' ? who : who.name)
    if (scale === true) scale = 9
    return typeof scale === 'number' ? Math.round(((TIER_WEIGHTS[tier] ?? WEIGHT_WITHOUT_TIER) * (scale - 1)) / 8 + 1) : tier
  },
  /** Returns how good a skill is; 1 is average. `type`: `'in'` for its owner's turn, `'out'` for the turns of others. */
  skillRank(skill: string, type?: string, grouped?: boolean): number {
    const info = lib.skill[skill]
    if (!info) return 0
    const { ai: values = {} } = info
    const player: Player | undefined = _status.event.skillRankPlayer ?? _status.event.player
    if (values.halfneg || (values.combo && player && !player.hasSkill(values.combo))) return 0
    if (values.neg) return -1
    const { threaten } = values
    const answer = typeof threaten === 'function' ? player && threaten(player, player) : threaten
    const threat = typeof answer === 'number' ? answer : 1
    const rank = type === 'in' ? rankInOwnTurn(info, threat) : type === 'out' ? rankInOtherTurns(info, threat) : 1
    return grouped ? rank : rank + rankGroup(skill, type)
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
  interface GameEvent {
    skillRankPlayer?: Player
  }
  interface Status {
    /** In a campaign: the id of the player's leader. */
    lord?: string
  }
}
