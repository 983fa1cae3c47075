/** States of a seat, such as turned over, chained, out of the game, or confused. */
import { queueEvent } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { playSound } from './sounds.ts'

const playerMethods = {
  /** Sets whether this seat is turned over. Without `over`, turns the seat to its other side. */
  turnOver(this: Player, over?: boolean): GameEvent | undefined {
    return over === this.isTurnedOver() ? undefined : queueEvent(this, 'turnOver')
  },
  /** Sets whether this seat is chained. Without `linked`, chains or unchains the seat. */
  link(this: Player, linked?: boolean): GameEvent | undefined {
    return linked === this.isLinked() ? undefined : queueEvent(this, 'link')
  },
  /** Takes this seat out of the game for a number of rounds (default: 1). With a skill id, until `in()` is called with the same id. */
  out(this: Player, reason?: number | string): void {
    if (typeof reason === 'string') (this.outSkills ??= []).add(reason)
    else this.outCount += reason ?? 1
    if (!this.isOut()) {
      this.classList.add('out')
      game.addVideo('out', this, true)
      game.log(this, '离开游戏')
    }
    if (!game.countPlayer()) game.over()
  },
  /** Undoes `out()` for one skill, for a number of rounds, or for all rounds (default). With `true`, undoes everything. */
  in(this: Player, reason?: number | string | true): void {
    if (!this.isOut()) return
    if (typeof reason === 'string') this.outSkills?.remove(reason)
    else if (typeof reason === 'number') this.outCount -= reason
    else this.outCount = 0
    if (reason === true || !this.outSkills?.length) this.outSkills = undefined
    if (this.outCount > 0 || this.outSkills) return
    this.outCount = 0
    this.classList.remove('out')
    game.addVideo('out', this, false)
    game.log(this, '进入游戏')
  },
  /** Returns whether this seat is confused. The AI plays a confused seat, and treats its friends as enemies. */
  isMad(this: Player): boolean {
    return this.hasSkill('mad')
  },
  goMad(this: Player, end?: Expiry): void {
    if (end) this.addTempSkill('mad', end)
    else this.addSkill('mad')
    game.log(this, '进入混乱状态')
  },
  unMad(this: Player): void {
    this.removeSkill('mad')
  },
  /** Raises `ai.shown`: how much the AI knows about the hidden role of this seat. */
  addExpose(this: Player, num: number): Player {
    const { shown } = this.ai
    if (typeof shown === 'number' && shown < 1 && !this.identityShown) this.ai.shown = Math.min(0.95, shown + num)
    return this
  },
  /** Skips this seat's next event of that name. */
  skip(this: Player, name: string): void {
    this.skipList.add(name)
  },
}

const steps: Record<string, Steps> = {
  turnOver: [
    ({ player }) => {
      const over = !player.isTurnedOver()
      game.log(player, '翻面')
      game.broadcastAll((player: Player, over: boolean) => player.classList.toggle('turnedover', over), player, over)
      game.addVideo('turnOver', player, over)
    },
  ],
  link: [
    ({ player }) => {
      const linked = !player.isLinked()
      game.log(player, linked ? '被连环' : '解除连环')
      playSound('effect', 'link')
      game.broadcastAll(
        (player: Player, linked: boolean) => {
          player.classList.remove('target')
          if (linked) player.addLink()
          else player.removeLink()
          ui.updatej(player)
          ui.updatem(player)
        },
        player,
        linked,
      )
      game.addVideo('link', player, linked)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
