/** Skills that a seat has but cannot use: disabled by another skill, used up, or in conflict with another skill. */
import { define } from '../../base/define.ts'
import { toArray } from './hooks.ts'

/** The conflicts between skills: the player's own, and the built-in ones that are not switched off. */
const listCombinations = (): string[][] => {
  const { forbid, customforbid, forbidlist } = lib.config
  return forbid.filter((skills) => !forbidlist.includes(skills.join('+'))).concat(customforbid)
}

const switches = {
  /** Disables skills until all their keys are removed with `enableSkill`. */
  disableSkill(this: Player, key: string, skills: string | string[]): Player {
    for (const skill of toArray(skills)) {
      const { ondisable, onremove, group } = lib.skill[skill] ?? {}
      const worked = !this.disabledSkills[skill]
      // Before `onremove`, which may remove a skill, and that deletes empty arrays.
      ;(this.disabledSkills[skill] ??= []).add(key)
      if (worked && ondisable && typeof onremove === 'function') (onremove as (player: Player) => void)(this)
      this.disableSkill(key, toArray(group))
    }
    return this
  },
  /** Removes a key. Skills without any key left are enabled again. */
  enableSkill(this: Player, key: string): Player {
    for (const skill in this.disabledSkills) {
      this.disabledSkills[skill].remove(key)
      if (!this.disabledSkills[skill].length) delete this.disabledSkills[skill]
    }
    return this
  },
  /** Uses up an awakening or limited skill. It stays used up, even if this seat gains it again. */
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
  /** Finds the skills that are in conflict. With a skill, only ends the conflicts with it, because it is being removed. */
  checkConflict(this: Player, skill?: string): void {
    if (!skill) {
      this.forbiddenSkills = {}
      const owned = this.getSkills()
      for (const [first, second] of listCombinations()) {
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
define(lib.element.player, switches)

declare global {
  interface Player extends Of<typeof switches> {}
}
