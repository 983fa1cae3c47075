/** Tells whether characters are concealed, and which of a seat's two characters has a skill. */
import { define } from '../../base/define.ts'

const playerMethods = {
  /**
   * Returns whether characters of this seat are concealed. `num`:
   * - 0: the main character
   * - 1: the second character
   * - 2: at least one of them
   * - default: both
   */
  isUnseen(this: Player, num?: number): boolean {
    const [main, second] = ['unseen', 'unseen2'].map((mark) => this.classList.contains(mark))
    if (num === 0) return main
    if (num === 1) return second
    return num === 2 ? main || second : main && second
  },
  /**
   * Returns which character of this seat has the skill. In kingdom war, also reveals the character if it is concealed. With `showonly`,
   * only returns a character that this call has revealed.
   */
  checkShow(this: Player, skill: string, showonly?: boolean): 'main' | 'vice' | false {
    skill = lib.skill[skill]?.sourceSkill ?? skill
    if (lib.skill.global.includes(skill)) return false
    const reveals = get.mode() === 'guozhan' && !game.expandSkills(this.getSkills()).includes(skill)
    if (!reveals && showonly) return false
    const revealIfOwner = (id: string | undefined, place: 0 | 1): boolean => {
      const entry = lib.character[id!]
      if (!entry || (showonly && !this.isUnseen(place)) || !game.expandSkills(entry[3].slice()).includes(skill)) return false
      if (reveals && this.isUnseen(place)) this.showCharacter!(place)
      return true
    }
    if (revealIfOwner(this.name1 ?? this.name, 0)) return 'main'
    return revealIfOwner(this.name2, 1) && 'vice'
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {
    /** Defined by kingdom war. Reveals the main (0) or the second (1) character, or both (2). */
    showCharacter?(place: number, log?: boolean): void
  }
}
