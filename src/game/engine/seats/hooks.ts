/** The hook tables: the active skills for each trigger. */
import { define } from '../../base/define.ts'
import { queueCardContent } from '../effects/lose.ts'

export const toArray = <T>(value: T | T[] | null | undefined): T[] => (value == null ? [] : Array.isArray(value) ? value : [value])

const hook = (table: Record<string, string[]>, key: string, skill: string, name: string): void => {
  ;(table[key] ??= []).add(skill)
  lib.hookmap[name] = true
}

const unhook = (table: Record<string, string[]>, key: string, skill: string): void => {
  const list = table[key]
  if (list?.remove(skill) && !list.length) delete table[key]
}

/** Calls `visit` for every role and event name that triggers a skill. */
const eachTrigger = ({ trigger }: Skill, visit: (role: string, name: string) => void): void => {
  for (const [role, names] of Object.entries(trigger ?? {})) for (const name of toArray(names)) visit(role, name)
}

const hooks = {
  /** Activates a skill and its group. `init` runs only once while the skill is active. A hidden skill does not add its global skills. */
  addSkillTrigger(this: Player, skill: string, hidden?: boolean, triggeronly?: boolean): Player | void {
    const info = lib.skill[skill]
    if (!info) return
    for (const member of toArray(info.group)) this.addSkillTrigger(member, hidden)
    if (!triggeronly) {
      if (!hidden || info.globalSilent) for (const global of toArray(info.global)) game.addGlobalSkill(global, this)
      if (!this.initedSkills.add(skill)) return this
      if (!_status.video) info.init?.(this, skill)
    }
    const { playerid } = this
    if (playerid)
      eachTrigger(info, (role, name) => {
        if (role === 'global') hook((lib.hook.globaltrigger[name] ??= {}), playerid, skill, name)
        else {
          ;(this._heard ??= new Set()).add(`${role}_${name}`)
          hook(lib.hook, `${playerid}_${role}_${name}`, skill, name)
        }
      })
    if (info.hookTrigger) (this._hookTrigger ??= []).add(skill)
    return this
  },
  removeSkillTrigger(this: Player, skill: string, triggeronly?: boolean): Player | void {
    const info = lib.skill[skill]
    if (!info) return
    for (const member of toArray(info.group)) this.removeSkillTrigger(member)
    if (!triggeronly) this.initedSkills.remove(skill)
    const { playerid } = this
    eachTrigger(info, (role, name) => {
      if (role !== 'global') return unhook(lib.hook, `${playerid}_${role}_${name}`, skill)
      const seats = lib.hook.globaltrigger[name]
      if (!seats) return
      unhook(seats, playerid, skill)
      if (!Object.keys(seats).length) delete lib.hook.globaltrigger[name]
    })
    if (this._hookTrigger?.remove(skill) && !this._hookTrigger.length) delete this._hookTrigger
    return this
  },
  /** Activates the skills of an equipped card, or of all. */
  addEquipTrigger(this: Player, card?: Card): Player {
    for (const worn of card ? [card] : this.getCards('e')) for (const skill of toArray(get.info(worn).skills)) this.addSkillTrigger(skill)
    return this
  },
  removeEquipTrigger(this: Player, card?: Card): Player {
    for (const worn of card ? [card] : this.getCards('e')) {
      const { skills, clearLose, onLose } = get.info(worn)
      for (const skill of toArray(skills)) this.removeSkillTrigger(skill)
      // The seat may be dead by then.
      if (clearLose && onLose) queueCardContent('lose_', this, worn, onLose, { forceDie: true })
    }
    return this
  },
}

const globalHooks = {
  /** Gives a skill to all seats, for the rest of the game. `player` is the seat that brought it. */
  addGlobalSkill(skill: string, player?: Player): boolean {
    const info = lib.skill[skill]
    if (!info) return false
    const { global, globalmap } = lib.skill
    global.add(skill)
    if (player) (globalmap[skill] ??= []).add(player)
    eachTrigger(info, (role, name) => hook(lib.hook.globalskill, `${role}_${name}`, skill, name))
    return true
  },
  removeGlobalSkill(skill: string): void {
    lib.skill.global.remove(skill)
    delete lib.skill.globalmap[skill]
    for (const key in lib.hook.globalskill) lib.hook.globalskill[key].remove(skill)
  },
}
define(lib.element.player, hooks)
define(game, globalHooks)

declare global {
  interface Player extends Of<typeof hooks> {}
  interface Game extends Of<typeof globalHooks> {}
}
