/** Skills that a seat has but cannot use: disabled by another skill, used up, or in conflict with another skill. */
import { define } from '../../base/define.ts'
import { toArray } from './hooks.ts'

/** Returns the pairs of conflicting skills: the enabled built-in pairs, and the player's own pairs. */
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
      const wasEnabled = !this.disabledSkills[skill]
      // Add the key first: `onremove` may call `removeSkill()`, which deletes empty arrays.
      ;(this.disabledSkills[skill] ??= []).add(key)
      if (wasEnabled && ondisable && typeof onremove === 'function') (onremove as (player: Player) => void)(this)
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
  /** Marks an awakening or limited skill as used. Losing and regaining the skill does not reset this. */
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
  /** Updates the conflicts between this seat's skills. With `skill`, only removes the conflicts of this skill. */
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
