/** Adds and removes skills: the seat's own skills, skills that another skill grants, and temporary skills. */
import { define } from '../../base/define.ts'
import { toArray } from './hooks.ts'
import { removeStash } from './stash.ts'

/** Returns the text of a character mark. Replaces `#` with the stored value, `&` with its Chinese numeral, and `$` with its translation. */
const describeCharacterMark = (content: unknown, value: any, player: Player): any => {
  if (typeof content === 'function') return content(value, player)
  const replacements: Record<string, () => unknown> = { '#': () => value, '&': () => get.cnNumber(value), $: () => get.translation(value) }
  return typeof content === 'string' ? content.replace(/[#&$]/g, (sign) => String(replacements[sign]())) : content
}

/** Shows the mark of a skill that a seat has gained. */
const showMarkOfGainedSkill = (player: Player, skill: string, { mark, intro }: Skill): void => {
  const stored = player.storage[skill]
  const kind = get.itemtype(stored)
  if (mark === 'card' && kind === 'card') player.markSkill(skill, undefined, stored)
  else if (mark === 'card' && kind === 'cards') player.markSkill(skill, undefined, stored[0])
  else if (mark === 'image') player.markSkill(skill, undefined, ui.create.card(null, 'noclick').init([null, null, skill]))
  else if (mark === 'character' && stored) {
    const name = typeof intro?.name === 'function' ? intro.name(stored, player) : (intro?.name ?? get.translation(skill))
    player.markSkillCharacter(skill, stored, name, describeCharacterMark(intro?.content, stored, player))
  } else player.markSkill(skill)
}

/** Clears what a skill has stored. Stored cards go to the discard pile. */
const clearSkillStorage = (player: Player, skill: string, onremove: Skill['onremove']): void => {
  const { storage } = player
  // Replays show the recorded effects of `onremove`, so they must not run it again.
  if (typeof onremove === 'function') return void (_status.video || onremove(player, skill))
  if (onremove === true || onremove === 'storage') delete storage[skill]
  else if (Array.isArray(onremove)) for (const key of onremove) delete storage[key]
  else if (onremove === 'discard' || onremove === 'lose') {
    const kind = get.itemtype(storage[skill])
    if (kind !== 'card' && kind !== 'cards') return
    const cards: Card[] = toArray(storage[skill])
    if (onremove === 'discard') player.$throw(cards)
    for (const card of cards) card.discard()
    delete storage[skill]
  }
}

/** Returns whether a seat has a skill only temporarily, or from another skill. */
export const isBorrowed = ({ tempSkills, additionalSkills }: Player, skill: string): boolean =>
  skill in tempSkills || Object.values(additionalSkills).flat().includes(skill)

/** Removes a borrowed skill, unless the seat still has it in another way. */
export const removeBorrowedSkill = (player: Player, skill: string): void => {
  const held = [...player.skills, ...player.getSkills(true, true, false)]
  if (!isBorrowed(player, skill) && !game.expandSkills(held).includes(skill)) player.removeSkill(skill)
}

const playerMethods = {
  /** Gives this seat a skill, or several. */
  addSkill(this: Player, skill: string | string[], checkConflict?: boolean, nobroadcast?: boolean): string | string[] | void {
    if (Array.isArray(skill)) {
      for (const id of skill) this.addSkill(id)
      if (checkConflict) this.checkConflict()
      return skill
    }
    const info = lib.skill[skill]
    if (!info || this.skills.includes(skill)) return
    if (!nobroadcast) game.broadcast((player: Player, skill: string) => player.skills.add(skill), this, skill)
    this.skills.push(skill)
    this.addSkillTrigger(skill)
    if (this.awakenedSkills.includes(skill)) {
      this.awakenSkill(skill)
      return
    }
    if (!_status.video) info.init2?.(this, skill)
    if (info.mark) showMarkOfGainedSkill(this, skill, info)
    if (checkConflict) this.checkConflict()
    return skill
  },
  addSkillLog(this: Player, skill: string): void {
    this.addSkill(skill)
    this.announceSkill(skill)
  },
  /** Announces that this seat has a new skill. */
  announceSkill(this: Player, skill: string): void {
    this.popup(skill)
    game.log(this, '获得了技能', `【${get.translation(skill)}】`)
  },
  /**
   * Removes a skill, no matter how this seat got it. Also removes the skills that this skill has granted. Removes a `fixed` skill only if
   * `force` is true.
   */
  removeSkill(this: Player, skill: string | string[], force?: boolean): string | string[] | void {
    if (!skill) return
    if (Array.isArray(skill)) {
      for (const id of skill.slice()) this.removeSkill(id)
      return skill
    }
    const info = lib.skill[skill]
    if (info?.fixed && force !== true) return skill
    this.unmarkSkill(skill)
    game.broadcastAll(
      (player: Player, skill: string) => {
        player.skills.remove(skill)
        player.hiddenSkills.remove(skill)
      },
      this,
      skill,
    )
    for (const [source, granted] of Object.entries(this.additionalSkills))
      if (toArray(granted).includes(skill)) this.additionalSkills[source] = toArray(granted).filter((id) => id !== skill)
    this.checkConflict(skill)
    delete this.tempSkills[skill]
    if (info) {
      // Discard the stored cards first, unless an `onremove` function may still need them.
      if (typeof info.onremove !== 'function') removeStash(this, skill)
      clearSkillStorage(this, skill, info.onremove)
      removeStash(this, skill)
      this.removeSkillTrigger(skill)
      if (!info.keepSkill) this.removeAdditionalSkill(skill)
    }
    this.enableSkill(skill + '_awake')
    return skill
  },
  /** Gives this seat a skill until a trigger fires, by default "phaseAfter". Does nothing if this seat already has the skill. */
  addTempSkill(this: Player, skill: string, expire?: Expiry, checkConflict?: boolean): string | void {
    if (!lib.skill[skill]) return
    // `hasSkill()` does not find disabled skills, but `skills` contains them.
    if (this.skills.includes(skill) || (!this.tempSkills[skill] && this.hasSkill(skill))) return
    this.addSkill(skill, checkConflict, true)
    this.skills.remove(skill)
    expire ||= 'phaseAfter'
    this.tempSkills[skill] = expire
    if (typeof expire === 'function') return skill
    const names = typeof expire === 'string' || Array.isArray(expire) ? expire : [expire.player, expire.source, expire.target].flat()
    for (const name of toArray(names)) if (name) lib.hookmap[name] = true
    return skill
  },
  /** Grants skills to this seat for as long as it has `skill`. Replaces earlier grants of `skill`, unless `keep` is true. */
  addAdditionalSkill(this: Player, skill: string, skills: string | string[], keep?: boolean): Player {
    if (!keep) this.removeAdditionalSkill(skill)
    this.additionalSkills[skill] ??= []
    for (const id of toArray(skills)) {
      if (!lib.skill[id]) continue
      if (!this.skills.includes(id)) {
        this.addSkill(id, false, true)
        this.skills.remove(id)
      }
      this.additionalSkills[skill] = [...new Set([...toArray(this.additionalSkills[skill]), id])]
    }
    this.checkConflict()
    return this
  },
  /** Removes the skills that `skill` has granted. With `target`, removes only this skill. */
  removeAdditionalSkill(this: Player, skill: string, target?: string): Player {
    const granted = this.additionalSkills[skill]
    if (!granted) return this
    if (target && Array.isArray(granted)) {
      if (granted.remove(target)) removeBorrowedSkill(this, target)
    } else {
      delete this.additionalSkills[skill]
      for (const id of toArray(granted)) removeBorrowedSkill(this, id)
    }
    return this
  },
  /** Removes this seat's own skills, except the given ones. With `true` first, also removes granted skills and skills marked `temp`. */
  clearSkills(this: Player, ...kept: (boolean | string | undefined)[]): string[] {
    const all = kept[0]
    const removedSkills = this.skills.filter((skill) => !kept.includes(skill) && (all || !lib.skill[skill]?.temp))
    if (all) for (const source in this.additionalSkills) this.removeAdditionalSkill(source)
    this.removeSkill(removedSkills)
    this.checkConflict()
    this.checkMarks()
    return removedSkills
  },
}

const gameMethods = {
  /** Ends temporary skills, and brings all seats back into the game. */
  resetSkills(): void {
    for (const player of game.players) {
      for (const skill of Object.keys(player.tempSkills)) {
        delete player.tempSkills[skill]
        removeBorrowedSkill(player, skill)
      }
      for (const skill of player.getSkills()) if (lib.skill[skill].vanish) player.removeSkill(skill)
      player.in(true)
    }
    ui.clear()
  },
}
define(lib.element.player, playerMethods)
define(game, gameMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface Game extends Of<typeof gameMethods> {}
}
