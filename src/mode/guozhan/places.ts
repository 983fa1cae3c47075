/** The two characters of a seat: replacing them, and skills that work for only one of them. */
import { getKingdom } from './kingdoms.ts'

declare global {
  interface Skill {
    /** Whether the skill works only if the main character has it. Its `init` must call `bindSkill`. */
    mainSkill?: boolean
    /** Whether the skill works only if the second character has it. Its `init` must call `bindSkill`. */
    viceSkill?: boolean
  }
  interface Seat {
    /** Whether the second character was changed. Revealing it then brings no rewards. */
    viceChanged?: boolean
  }
  interface Player {
    /** The main (0) or second (1) character. */
    characterAt(place: number): string
    /** Replaces the second character with another one of the same kingdom. */
    changeVice(): Player
    mayChangeVice(): GameEvent | void
    /** Returns whether the main character has the skill. If not, disables the skill, unless `disable` is false. */
    checkMainSkill(skill: string, disable?: boolean): boolean
    /** Like `checkMainSkill`, for the second character. */
    checkViceSkill(skill: string, disable?: boolean): boolean
    /** Disables a `mainSkill` or `viceSkill` on the wrong character. If the skill works, `cost` reduces the maximum hit points. */
    bindSkill(skill: string, cost?: 'half'): void
    /** Reduces the maximum hit points by half a point, or by one if half points are not counted. */
    removeMaxHp(): void
  }
}

export const isSoldier = (id: string): boolean => id.startsWith('gz_shibing')

const checkCharacter = (seat: Player, place: number, skill: string, disable = true): boolean => {
  const hasSkill = game.expandSkills(seat.skillsAt(place)).includes(skill)
  if (!hasSkill && disable) seat.awakenSkill(skill)
  return hasSkill
}

export default {
  element: {
    player: {
      characterAt(place) {
        return place ? this.name2! : (this.name1 ?? this.name)
      },
      hasMainCharacter() {
        return !isSoldier(this.name1!)
      },
      hasViceCharacter() {
        return !isSoldier(this.name2!)
      },
      removeCharacter(place) {
        const removed = this.characterAt(place)
        if (!lib.character[removed]) return
        const [sex, kingdom] = lib.character[removed]
        game.log(this, place ? '移除了副将' : '移除了主将', '#b' + removed)
        if (isSoldier(removed)) return
        const soldier = `gz_shibing${sex === 'male' ? 1 : 2}`
        // Kingdoms of other packs may have no soldiers. Use the soldiers of `qun` instead.
        this.reinit(removed, soldier + (lib.character[soldier + kingdom] ? kingdom : 'qun'), false)
        this.showCharacter!(place, false)
        _status.characterlist!.add(removed)
      },
      changeVice() {
        if (!this.hasViceCharacter!()) return this
        const pool = _status.characterlist!
        const next = pool.randomSort().find((id) => getKingdom(id) === getKingdom(this.name1!))
        if (!next) return this
        pool.remove(next)
        pool.add(this.name2!)
        game.log(this, '将副将变更为', '#g' + get.translation(next))
        this.viceChanged = true
        this.showCharacter!(1, false)
        this.reinit(this.name2!, next, false)
        return this
      },
      mayChangeVice() {
        if (this.hasViceCharacter!()) return Object.assign(game.createEvent('mayChangeVice').setContent('mayChangeVice'), { player: this })
      },
      checkMainSkill(skill, disable) {
        return checkCharacter(this, 0, skill, disable)
      },
      checkViceSkill(skill, disable) {
        return checkCharacter(this, 1, skill, disable)
      },
      bindSkill(skill, cost) {
        const { mainSkill } = lib.skill[skill]
        const works = mainSkill ? this.checkMainSkill(skill) : this.checkViceSkill(skill)
        if (works && cost && (mainSkill || !this.viceChanged)) this.removeMaxHp()
      },
      removeMaxHp() {
        if (game.online) return
        if (!this.singleHp) this.maxHp--
        if (this.singleHp !== undefined) this.singleHp = !this.singleHp
      },
    },
    content: {
      mayChangeVice: [
        ({ player }) =>
          player
            .chooseBool('是否变更副将？')
            .set('ai', () => get.rank(_status.event.player.name2, true) <= 5)
            .orEnd(),
        ({ player }) => player.changeVice(),
      ],
    },
  },
} satisfies Partial<ModeModule>
