/** The standing of a seat at the table: turned over, chained, out of the game, confused, exposed, skipping what comes. */
import { begin } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { playSound } from './sounds.ts'

const effects = {
  /** Turns the seat over, or back. With a flag, nothing when it lies that way already. */
  turnOver(this: Player, over?: boolean): GameEvent | undefined {
    return over === this.isTurnedOver() ? undefined : begin(this, 'turnOver')
  },
  /** Chains the seat, or frees it. With a flag, nothing when it is so already. */
  link(this: Player, linked?: boolean): GameEvent | undefined {
    return linked === this.isLinked() ? undefined : begin(this, 'link')
  },
  /** Leaves the game for some rounds, or until `in` with the same skill. */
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
  /** Takes back a reason for being out: a skill, a number of rounds, `true` for all, nothing for the rounds. */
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
  /** Confused: the computer plays the seat, and friends are enemies. */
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
  /** The computer seats learn more about a hidden role, but never all. */
  addExpose(this: Player, num: number): Player {
    const { shown } = this.ai
    if (typeof shown === 'number' && shown < 1 && !this.identityShown) this.ai.shown = Math.min(0.95, shown + num)
    return this
  },
  /** The seat's next event of that name does not take place. */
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
define(lib.element.player, effects)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof effects> {}
}
