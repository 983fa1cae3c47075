/** Maintains the hook tables, which contain the active skills for each trigger. */
import { define } from '../../base/define.ts'
import { queueCardContent } from '../effects/lose.ts'

export const toArray = <T>(value: T | T[] | null | undefined): T[] => (value == null ? [] : Array.isArray(value) ? value : [value])

const addToHookTable = (table: Record<string, string[]>, key: string, skill: string, name: string): void => {
  ;(table[key] ??= []).add(skill)
  lib.hookmap[name] = true
}

const removeFromHookTable = (table: Record<string, string[]>, key: string, skill: string): void => {
  const list = table[key]
  if (list?.remove(skill) && !list.length) delete table[key]
}

/** Calls `visit` for every trigger of a skill. `key` is `player`, `source`, `target` or `global`. */
const visitTriggers = ({ trigger }: Skill, visit: (key: string, name: string) => void): void => {
  for (const [key, names] of Object.entries(trigger ?? {})) for (const name of toArray(names)) visit(key, name)
}

const playerMethods = {
  /** Activates a skill and the skills in its `group`. */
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
      visitTriggers(info, (key, name) => {
        if (key === 'global') addToHookTable((lib.hook.globaltrigger[name] ??= {}), playerid, skill, name)
        else {
          ;(this._heard ??= new Set()).add(`${key}_${name}`)
          addToHookTable(lib.hook, `${playerid}_${key}_${name}`, skill, name)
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
    visitTriggers(info, (key, name) => {
      if (key !== 'global') return removeFromHookTable(lib.hook, `${playerid}_${key}_${name}`, skill)
      const seats = lib.hook.globaltrigger[name]
      if (!seats) return
      removeFromHookTable(seats, playerid, skill)
      if (!Object.keys(seats).length) delete lib.hook.globaltrigger[name]
    })
    if (this._hookTrigger?.remove(skill) && !this._hookTrigger.length) delete this._hookTrigger
    return this
  },
  /** Activates the skills of one equipped card, or of all equipped cards. */
  addEquipTrigger(this: Player, card?: Card): Player {
    for (const worn of card ? [card] : this.getCards('e')) for (const skill of toArray(get.info(worn).skills)) this.addSkillTrigger(skill)
    return this
  },
  removeEquipTrigger(this: Player, card?: Card): Player {
    for (const worn of card ? [card] : this.getCards('e')) {
      const { skills, clearLose, onLose } = get.info(worn)
      for (const skill of toArray(skills)) this.removeSkillTrigger(skill)
      // `onLose` must run even if the seat has died.
      if (clearLose && onLose) queueCardContent('lose_', this, worn, onLose, { forceDie: true })
    }
    return this
  },
}

const gameMethods = {
  /** Gives a skill to all seats for the rest of the game. */
  addGlobalSkill(skill: string, player?: Player): boolean {
    const info = lib.skill[skill]
    if (!info) return false
    const { global, globalmap } = lib.skill
    global.add(skill)
    if (player) (globalmap[skill] ??= []).add(player)
    visitTriggers(info, (key, name) => addToHookTable(lib.hook.globalskill, `${key}_${name}`, skill, name))
    return true
  },
  removeGlobalSkill(skill: string): void {
    lib.skill.global.remove(skill)
    delete lib.skill.globalmap[skill]
    for (const key in lib.hook.globalskill) lib.hook.globalskill[key].remove(skill)
  },
}
define(lib.element.player, playerMethods)
define(game, gameMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface Game extends Of<typeof gameMethods> {}
}
