/** Which skills, tags and cards a seat has, or can make. */
import { cachePerSkills, cachePerSkillsAndName } from '../ai/cache.ts'
import { define } from '../../base/define.ts'

declare global {
  interface Skill {
    /** Whether the seat can make a card of that name, for those who only wonder. */
    hiddenCard?(player: Player, name: string): unknown
  }
  interface CardKind {
    /** Other names that a forged piece of equipment answers to. */
    source?: string[]
  }
  interface CardFields {
    /** What lies in the wooden ox. */
    cards?: Card[]
  }
}

/** The skills that may make a card that nullifies. */
const nullifying = cachePerSkills((skills) =>
  skills.filter((skill) => {
    const { viewAs, hiddenCard } = lib.skill[skill] ?? {}
    return !!hiddenCard || (typeof viewAs === 'object' && viewAs.name === 'wuxie')
  }),
)

const skillsOf = cachePerSkills((skills) => skills)

/** The skills that bear a tag. */
const bearersOf = cachePerSkillsAndName((skills, tag) => skills.filter((skill) => lib.skill[skill]?.ai?.[tag]))

/** Whether one of the skills bears a tag. A tag with a text counts for that argument only. */
const tagged = (player: Player, skills: string[], tag: string, arg: unknown): boolean =>
  skills.some((skill) => {
    const info = lib.skill[skill]?.ai
    const value = info?.[tag]
    if (!value || info.skillTagFilter?.(player, tag, arg) === false) return false
    return typeof value !== 'string' || value === arg
  })

/** The slot that something names: its number, or the text of a slot that no card has. */
const slotOf = (name: any): unknown => {
  if (typeof name === 'string') return /^equip.$/.test(name) ? Number(name[5]) : name
  return typeof name === 'object' && name ? get.equiptype(name) : name
}

const abilities = {
  hasSkill(this: Player, skill: string, hidden?: unknown, equips?: unknown, filter?: unknown): boolean {
    const plain = hidden !== 'e' && equips === undefined && filter === undefined
    return (plain ? skillsOf(this, hidden, false) : game.expandSkills(this.getSkills(hidden, equips, filter))).includes(skill)
  },
  hasStockSkill(this: Player, skill: string, unowned?: unknown, unique?: unknown, hidden?: unknown): boolean {
    return game.expandSkills(this.getStockSkills(unowned, unique, hidden)).includes(skill)
  },
  /** Whether a lord's skill works: for the lord, and for a seat that was granted it. */
  hasZhuSkill(this: Player, skill: string, player?: Player): boolean {
    if (!this.hasSkill(skill)) return false
    const mode = get.mode()
    const four = mode === 'versus' && _status.mode === 'four'
    if (mode !== 'identity' && !four) return false
    if (four && player && player.side !== this.side) return false
    if (this.isZhu) return true
    return Object.entries(this.storage).some(([key, value]) => key.startsWith('zhuSkill_') && Array.isArray(value) && value.includes(skill))
  },
  hasSkillTag(this: Player, tag: string, hidden?: unknown, arg?: unknown, globalskill?: unknown): boolean {
    // "e" asks for its equipment alone.
    const skills =
      hidden === 'e'
        ? game.expandSkills(this.getSkills('e').concat(globalskill ? lib.skill.global : []))
        : bearersOf(this, tag, hidden, !!globalskill)
    return tagged(this, skills, tag, arg)
  },
  hasGlobalTag(this: Player, tag: string, arg?: unknown): boolean {
    return tagged(this, game.expandSkills(lib.skill.global.slice()), tag, arg)
  },
  /** Whether a card of this seat goes through another one's armour. */
  ignoresArmour(this: Player, target: Player, card?: CardLike): boolean {
    return this.hasSkillTag('unequip', false, { name: card?.name, target, card })
  },
  /** The delayed trick of that name before this seat. */
  getJudge(this: Player, name: string): Card | undefined {
    return this.getCards('j').find((card) => (card.viewAs || card.name) === name)
  },
  hasJudge(this: Player, name: string | CardLike): boolean {
    return !!this.getJudge(typeof name === 'string' ? name : name.viewAs || name.name)
  },
  /** Whether it can nullify: with a card, or with a skill that makes one. */
  hasWuxie(this: Player): boolean {
    if (this.countCards('h', 'wuxie')) return true
    return nullifying(this, true).some((skill) => {
      const { viewAs, viewAsFilter, hiddenCard } = lib.skill[skill]
      if (typeof viewAs === 'object' && viewAs.name === 'wuxie') return !viewAsFilter || !!viewAsFilter(this)
      return !!hiddenCard?.(this, 'wuxie')
    })
  },
  hasSha(this: Player, respond?: unknown): boolean {
    if (this.countCards('h', (card) => ['sha', 'hufu', 'yuchanqian'].includes(card.name))) return true
    return this.hasSkillTag('respondSha', true, respond ? 'respond' : 'use', true)
  },
  hasShan(this: Player): boolean {
    if (this.countCards('h', (card) => ['shan', 'hufu'].includes(card.name))) return true
    return this.hasSkillTag('respondShan', true, undefined, true)
  },
  mayHaveShan(this: Player): boolean {
    return this.hasShan()
  },
  /** Cards that lie in the wooden ox count for the seat that drives it. */
  hasCard(this: Player, name: string | CardFilter | ((card: Card) => unknown), position?: string): boolean {
    if (this.countCards(position, name)) return true
    return typeof name === 'string' && !!this.getEquip('muniu')?.cards?.some((card) => card.name === name)
  },
  /** The card in a slot, given by its number, its name or a card that fits it; or the worn card of a name. */
  getEquip(this: Player, name: number | string | CardLike | null | undefined): Card | undefined {
    const slot = slotOf(name)
    if (!slot) return undefined
    return this.getCards('e').find((card) =>
      typeof slot === 'number'
        ? get.subtype(card) === 'equip' + slot
        : card.name === slot || lib.card[card.name].source?.includes(slot as string),
    )
  },
  canEquip(this: Player, name: number | string | CardLike, replace?: unknown): boolean {
    return !!replace || !this.getEquip(name)
  },
}
define(lib.element.player, abilities)

declare global {
  interface Player extends Of<typeof abilities> {}
}
