/** Counts the cards and skills that a seat has used in this turn. Sends the seat's state to replays and guests. */
import { define } from '../../base/define.ts'
import { isHosting } from '../../base/hosting.ts'

const playerMethods = {
  /** Returns how many cards this seat has used in this turn. With `card`, counts only cards with this name. */
  countUsed(this: Player, card?: string | CardLike): number {
    const used: Record<string, number> = this.getStat('card')
    if (card) return used[typeof card === 'string' ? card : card.name] ?? 0
    return Object.values(used).reduce((sum, count) => sum + count, 0)
  },
  countSkill(this: Player, skill: string): number {
    return this.getStat('skill')[skill] ?? 0
  },
  /** Records a skill's stored value for the replay. */
  syncStorage(this: Player, skill: string): void {
    const value = this.storage[skill]
    const kind = get.itemtype(value)
    if (kind === 'cards') game.addVideo('storage', this, [skill, get.cardsInfo(value), 'cards'])
    else if (kind === 'card') game.addVideo('storage', this, [skill, get.cardInfo(value), 'card'])
    else {
      let copy: unknown
      try {
        copy = JSON.parse(JSON.stringify(value))
      } catch {
        console.log(value)
        return
      }
      game.addVideo('storage', this, [skill, copy])
    }
  },
  /** Sends the skills of all seats to the online guests. */
  syncSkills(this: Player): void {
    if (isHosting()) game.broadcast((player: Player, skills: SkillState) => player.applySkills(skills), this, get.skillState(this))
  },
}

define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
