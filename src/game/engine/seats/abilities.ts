/** Returns which skills, tags and cards a seat has. */
import { cachePerSkills, cachePerSkillsAndName } from '../ai/cache.ts'
import { define } from '../../base/define.ts'

declare global {
  interface Skill {
    /** Returns whether this skill lets the player use a card with this name. */
    hiddenCard?(player: Player, name: string): unknown
    /** Updates the list of cards under 木牛流马 on all pages, and returns the list. */
    sync?(muniu: Card): Card[]
  }
  interface CardKind {
    /** The ids of the cards from which this equipment was forged. It counts as each of these cards. */
    source?: string[]
  }
  interface CardFields {
    /** The cards that are stored in the equipment 木牛流马. */
    cards?: Card[]
  }
}

/** Finds the skills with which a seat can nullify a trick. */
const findNullifyingSkills = cachePerSkills((skills) =>
  skills.filter((skill) => {
    const { viewAs, hiddenCard } = lib.skill[skill] ?? {}
    return !!hiddenCard || (typeof viewAs === 'object' && viewAs.name === 'wuxie')
  }),
)

const listSkills = cachePerSkills((skills) => skills)

const findSkillsWithTag = cachePerSkillsAndName((skills, tag) => skills.filter((skill) => lib.skill[skill]?.ai?.[tag]))

/** Returns whether one of the skills has this tag. If the value of the tag is a text, it must equal `arg`. */
const hasTag = (player: Player, skills: string[], tag: string, arg: unknown): boolean =>
  skills.some((skill) => {
    const info = lib.skill[skill]?.ai
    const value = info?.[tag]
    if (!value || info.skillTagFilter?.(player, tag, arg) === false) return false
    return typeof value !== 'string' || value === arg
  })

/** Returns the number of a slot, such as 1 for "equip1" or for a weapon card. Returns other values unchanged. */
const toSlotNumber = (name: any): unknown => {
  if (typeof name === 'string') return /^equip.$/.test(name) ? Number(name[5]) : name
  return typeof name === 'object' && name ? get.equiptype(name) : name
}

const playerMethods = {
  /** Returns whether this seat has a skill. For the other arguments, see `getSkills()`. */
  hasSkill(this: Player, skill: string, hidden?: unknown, equips?: unknown, filter?: unknown): boolean {
    const hasNoFilter = hidden !== 'e' && equips === undefined && filter === undefined
    return (hasNoFilter ? listSkills(this, hidden, false) : game.expandSkills(this.getSkills(hidden, equips, filter))).includes(skill)
  },
  /** Returns whether a character of this seat has a skill. For the other arguments, see `getStockSkills()`. */
  hasStockSkill(this: Player, skill: string, unowned?: unknown, unique?: unknown, hidden?: unknown): boolean {
    return game.expandSkills(this.getStockSkills(unowned, unique, hidden)).includes(skill)
  },
  /** Returns whether this seat can use a lord skill. Usually, only the lord can. */
  hasZhuSkill(this: Player, skill: string, player?: Player): boolean {
    if (!this.hasSkill(skill)) return false
    const mode = get.mode()
    const four = mode === 'versus' && _status.mode === 'four'
    if (mode !== 'identity' && !four) return false
    if (four && player && player.side !== this.side) return false
    if (this.isZhu) return true
    return Object.entries(this.storage).some(([key, value]) => key.startsWith('zhuSkill_') && Array.isArray(value) && value.includes(skill))
  },
  /** Returns whether a skill of this seat has a tag. With "e" as `hidden`, only its equipment counts. */
  hasSkillTag(this: Player, tag: string, hidden?: unknown, arg?: unknown, globalskill?: unknown): boolean {
    const skills =
      hidden === 'e'
        ? game.expandSkills(this.getSkills('e').concat(globalskill ? lib.skill.global : []))
        : findSkillsWithTag(this, tag, hidden, !!globalskill)
    return hasTag(this, skills, tag, arg)
  },
  hasGlobalTag(this: Player, tag: string, arg?: unknown): boolean {
    return hasTag(this, game.expandSkills(lib.skill.global.slice()), tag, arg)
  },
  /** Returns whether a card of this seat ignores the target's armour. */
  ignoresArmour(this: Player, target: Player, card?: CardLike): boolean {
    return this.hasSkillTag('unequip', false, { name: card?.name, target, card })
  },
  /** Returns the delayed trick of that name in this seat's judgement zone. */
  getJudge(this: Player, name: string): Card | undefined {
    return this.getCards('j').find((card) => (card.viewAs || card.name) === name)
  },
  hasJudge(this: Player, name: string | CardLike): boolean {
    return !!this.getJudge(typeof name === 'string' ? name : name.viewAs || name.name)
  },
  /** Returns whether this seat can nullify a trick, with a card or a skill. */
  hasWuxie(this: Player): boolean {
    if (this.countCards('h', 'wuxie')) return true
    return findNullifyingSkills(this, true).some((skill) => {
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
  /** Returns whether this seat has a matching card. Also searches the cards that are stored in the equipment 木牛流马. */
  hasCard(this: Player, name: string | CardFilter | ((card: Card) => unknown), position?: string): boolean {
    if (this.countCards(position, name)) return true
    return typeof name === 'string' && !!this.getEquip('muniu')?.cards?.some((card) => card.name === name)
  },
  /** Returns the equipped card with this name or in this slot. If `name` is a card, searches the slot of that card. */
  getEquip(this: Player, name: number | string | CardLike | null | undefined): Card | undefined {
    const slot = toSlotNumber(name)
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
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
