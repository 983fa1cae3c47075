/** Updates the numbers on marks. A mark can appear or disappear when its stored value changes. */
import { define } from '../../base/define.ts'
import { isHosting } from '../../base/hosting.ts'

/** Returns whether a skill has a value to show. An empty array or object counts as a value. */
const hasStoredValue = (id: string, player: Player): boolean => {
  const intro = lib.skill[id]?.intro
  return !!intro && !!(player.storage[id] || intro.markcount)
}

/** Returns the number to show on a mark. 0 is not shown, and undefined means that the mark has no counter. */
const getMarkCount = (id: string, player: Player): unknown => {
  if (id === 'ghujia') return player.hujia
  const value = player.storage[id]
  const own = player.storage[id + '_markcount']
  // Replays show the recorded number. They cannot compute most numbers, because they do not run the skills.
  if (_status.video && own !== undefined) return own
  if (!hasStoredValue(id, player) || (player.marks[id].node?.image && !own)) return undefined
  const { markcount, nocount } = lib.skill[id].intro!
  if (nocount) return undefined
  if (typeof markcount === 'function') return markcount(value, player) || 0
  if (typeof own === 'number') return own
  return typeof value === 'number' ? value : Array.isArray(value) ? value.length : 0
}

const playerMethods = {
  /** Lowers a skill's number in `storage` and returns it. At 0, this seat loses the skill. */
  countDown(this: Player, skill: string, key = skill): number {
    const left = --this.storage[key]
    if (left > 0) {
      this.syncStorage(key)
      this.updateMarks(key)
    } else this.removeSkill(skill)
    return left > 0 ? left : 0
  },
  /** Adds `by` to the number of a skill's marks, and returns the new number. */
  changeMarks(this: Player, skill: string, by = 1): number {
    const { storage } = this
    storage[skill] = (storage[skill] ?? 0) + by
    if (storage[skill]) this.markSkill(skill, true)
    else {
      this.syncStorage(skill)
      if (!lib.skill[skill]?.mark) this.unmarkSkill(skill)
      // Sends the new value to the guests.
      this.updateMarks(skill)
    }
    return storage[skill]
  },
  /** Removes all marks of a skill. */
  clearMarks(this: Player, skill: string): void {
    const count: number = this.storage[skill] ?? 0
    if (count || this.marks[skill]) this.changeMarks(skill, -count)
  },
  /** Updates one mark. With `storage`, also records its stored value for the replay. */
  updateMark(this: Player, skill: string, storage?: boolean): Player {
    if (!this.marks[skill] && hasStoredValue(skill, this)) this.markSkill(skill)
    const mark = this.marks[skill]
    if (!mark) return this
    if (storage && this.storage[skill]) this.syncStorage(skill)
    const count = getMarkCount(skill, this)
    if (count) {
      mark.markcount ??= ui.create.div('.markcount.menubutton', mark)
      const text = String(count)
      if (mark.markcount.textContent !== text) mark.markcount.textContent = text
    } else if (mark.markcount) {
      mark.markcount.remove()
      delete mark.markcount
    }
    if (mark.shownCount !== (count || 0)) {
      mark.shownCount = count || 0
      game.addVideo('storage', this, [skill + '_markcount', mark.shownCount])
    }
    if (count !== undefined) {
      if (!mark.classList.contains('overflowmark')) mark.classList.add('overflowmark')
    } else if (lib.skill[skill]?.mark === 'auto') this.unmarkSkill(skill)
    return this
  },
  /** Updates all marks. With `skill`, an online host first sends the skill's stored value to the guests. */
  updateMarks(this: Player, skill?: string): void {
    if (typeof skill === 'string' && isHosting())
      game.broadcast(
        (player: Player, value: any, skill: string) => {
          player.storage[skill] = value
          player.updateMarks()
        },
        this,
        this.storage[skill],
        skill,
      )
    for (const id in this.marks) this.updateMark(id)
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
