/** Concealed characters, and which of a seat's two characters prints a skill. */
import { define } from '../../base/define.ts'

const hidden = {
  /** 0 main character, 1 second, 2 either of them; else both. */
  isUnseen(this: Player, num?: number): boolean {
    const [main, second] = ['unseen', 'unseen2'].map((mark) => this.classList.contains(mark))
    if (num === 0) return main
    if (num === 1) return second
    return num === 2 ? main || second : main && second
  },
  /** Names the character that prints the skill. In kingdom war a skill that is not in sight reveals its character. */
  checkShow(this: Player, skill: string, showonly?: boolean): 'main' | 'vice' | false {
    skill = lib.skill[skill]?.sourceSkill ?? skill
    if (lib.skill.global.includes(skill)) return false
    const reveals = get.mode() === 'guozhan' && !game.expandSkills(this.getSkills()).includes(skill)
    if (!reveals && showonly) return false
    const prints = (id: string | undefined, place: 0 | 1): boolean => {
      const entry = lib.character[id!]
      if (!entry || (showonly && !this.isUnseen(place)) || !game.expandSkills(entry[3].slice()).includes(skill)) return false
      if (reveals && this.isUnseen(place)) this.showCharacter!(place)
      return true
    }
    if (prints(this.name1 ?? this.name, 0)) return 'main'
    return prints(this.name2, 1) && 'vice'
  },
}
define(lib.element.player, hidden)

declare global {
  interface Player extends Of<typeof hidden> {
    /** Supplied by kingdom war: reveals the main (0) or second (1) character, or both (2). */
    showCharacter?(place: number, log?: boolean): void
  }
}
