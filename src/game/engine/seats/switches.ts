/** Skills that a seat has but cannot use: disabled by another skill, used up, or in conflict with another skill. */
import { define } from '../../base/define.ts'
import { toArray } from './hooks.ts'

/** Returns the pairs of skills that are in conflict: the built-in pairs that are not switched off, and those that the player has added. */
const listConflicts = (): string[][] => {
  const { forbid, customforbid, forbidlist } = lib.config
  return forbid.filter((skills) => !forbidlist.includes(skills.join('+'))).concat(customforbid)
}

const playerMethods = {
  /**
   * Disables skills until `enableSkill()` is called with the same key. A skill that was disabled with several keys must be enabled with each.
   */
  disableSkill(this: Player, key: string, skills: string | string[]): Player {
    for (const skill of toArray(skills)) {
      const { ondisable, onremove, group } = lib.skill[skill] ?? {}
      const worked = !this.disabledSkills[skill]
      // Add the key before `onremove` runs, because `removeSkill()` deletes arrays without keys.
      ;(this.disabledSkills[skill] ??= []).add(key)
      if (worked && ondisable && typeof onremove === 'function') (onremove as (player: Player) => void)(this)
      this.disableSkill(key, toArray(group))
    }
    return this
  },
  /** Ends what `disableSkill()` did with this key. Skills that were also disabled with another key stay disabled. */
  enableSkill(this: Player, key: string): Player {
    for (const skill in this.disabledSkills) {
      this.disabledSkills[skill].remove(key)
      if (!this.disabledSkills[skill].length) delete this.disabledSkills[skill]
    }
    return this
  },
  /** Marks an awakening or limited skill as used, so that this seat cannot use it again, even if it loses and regains the skill. */
  awakenSkill(this: Player, skill: string, nounmark?: boolean): Player {
    if (!nounmark) this.unmarkSkill(skill)
    this.disableSkill(skill + '_awake', skill)
    this.awakenedSkills.add(skill)
    if (this.storage[skill] === false) this.storage[skill] = true
    return this
  },
  restoreSkill(this: Player, skill: string, nomark?: boolean): Player {
    if (this.storage[skill] === true) this.storage[skill] = false
    this.awakenedSkills.remove(skill)
    this.enableSkill(skill + '_awake')
    if (!nomark) this.markSkill(skill)
    return this
  },
  /**
   * Finds conflicts between the skills of this seat. With `skill`, which is about to be removed, only ends the conflicts with this skill.
   */
  checkConflict(this: Player, skill?: string): void {
    if (!skill) {
      this.forbiddenSkills = {}
      const owned = this.getSkills()
      for (const [first, second] of listConflicts()) {
        if (!owned.includes(first) || !(second ? owned.includes(second) : this.name2)) continue
        const clashes = (this.forbiddenSkills[first] ??= [])
        if (second) clashes.add(second)
      }
    } else if (this.forbiddenSkills[skill]) delete this.forbiddenSkills[skill]
    else
      for (const id in this.forbiddenSkills) {
        const clashes = this.forbiddenSkills[id]
        if (clashes.remove(skill) && !clashes.length) delete this.forbiddenSkills[id]
      }
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
