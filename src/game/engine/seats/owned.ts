/** The skills that a seat has now, and those of its characters. */
import { define } from '../../base/define.ts'
import { toArray } from './hooks.ts'
import { isInZone } from './zones.ts'

const addEquipmentSkills = (skills: string[], player: Player): string[] => {
  for (let card = player.node.equips.firstChild as Card | null; card; card = card.nextSibling as Card | null) {
    const worn = isInZone(card) && lib.card[card.name]?.skills
    if (worn) skills.addArray(worn)
  }
  return skills
}

const isEmptyObject = (record: object): boolean => {
  for (const _ in record) return false
  return true
}

/** Returns the skills of the given characters, without duplicates. */
const listCharacterSkills = (...characters: (string | false | undefined)[]): string[] => {
  const skills: string[] = []
  for (const id of characters) if (id && lib.character[id]) skills.addArray(lib.character[id][3])
  return skills
}

/** Returns the skills that a seat can use now. For the arguments, see `getSkills()`. */
export const listSkills = (player: Player, hidden: unknown, equips: unknown, filter: unknown, hiddenGrants = hidden): string[] => {
  if (hidden === 'e' && equips !== false) return addEquipmentSkills([], player)
  const skills = player.skills.slice()
  for (const source in player.additionalSkills) {
    const granted = player.additionalSkills[source]
    if (typeof granted === 'string') skills.add(granted)
    else if (hiddenGrants || !source.startsWith('hidden:')) for (const skill of granted) if (skill) skills.add(skill)
  }
  for (const skill in player.tempSkills) skills.add(skill)
  if (hidden) skills.addArray(player.hiddenSkills)
  if (equips !== false) addEquipmentSkills(skills, player)
  for (const skill in player.forbiddenSkills) skills.remove(skill)
  return filter === false || isEmptyObject(player.disabledSkills) ? skills : game.filterSkills(skills, player)
}

const playerMethods = {
  /**
   * Returns the skills that this seat can use now.
   * - `hidden`: true includes the skills of concealed characters, and "e" returns only the skills of equipment.
   * - `equips`: false excludes the skills of equipment.
   * - `filter`: false includes disabled skills.
   */
  getSkills(this: Player, hidden?: unknown, equips?: unknown, filter?: unknown): string[] {
    return listSkills(this, hidden, equips, filter)
  },
  /**
   * Returns the skills of this seat's characters.
   * - `unowned`: true includes skills that the seat has lost.
   * - `unique`: true includes skills that cannot be granted to others.
   * - `hidden`: true includes the skills of concealed characters.
   */
  getStockSkills(this: Player, unowned?: unknown, unique?: unknown, hidden?: unknown): string[] {
    const main = hidden || !this.isUnseen(0)
    const skills = listCharacterSkills(
      main ? this.name : false,
      main ? this.name1 : false,
      hidden || !this.isUnseen(1) ? this.name2 : false,
    )
    return skills.filter((skill) => {
      if (!unowned && !this.hasSkill(skill)) return false
      const info = lib.skill[skill]
      return !!unique || !!(info && !info.unique && !info.temp && !info.sub)
    })
  },
  getOriginalSkills(this: Player): string[] {
    return listCharacterSkills(!this.isUnseen(0) && this.name, !this.isUnseen(1) && this.name2)
  },
}

const gameMethods = {
  /** Adds the skills in each skill's `group` to the array. Not recursive. */
  expandSkills(skills: string[]): string[] {
    for (let i = 0, count = skills.length; i < count; i++) {
      const info = lib.skill[skills[i]]
      if (!info) console.log('undefined skill: ' + skills[i])
      else if (info.group) skills.addArray(toArray(info.group))
    }
    return skills
  },
  /** Returns the skills that are not disabled on this seat. */
  filterSkills(skills: string[], player: Player): string[] {
    return skills.filter((skill) => !player.disabledSkills[skill])
  },
}
define(lib.element.player, playerMethods)
define(game, gameMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface Game extends Of<typeof gameMethods> {}
}
