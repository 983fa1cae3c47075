/** Chains a seat, changes its position, and resets its transforms after an animation. */
import { define } from '../../base/define.ts'

const playerMethods = {
  addLink(this: Player): void {
    this.classList.add(get.is.linked2(this) ? 'linked2' : 'linked')
  },
  removeLink(this: Player): void {
    this.classList.remove(get.is.linked2(this) ? 'linked2' : 'linked')
  },
  /** Changes the position at the table. A chained seat stays chained, but can look different there. */
  sitAt(this: Player, position: number): void {
    const chained = this.isLinked()
    if (chained) this.removeLink()
    this.dataset.position = String(position)
    if (chained) this.addLink()
  },
  /** Resets the transforms of this seat after `time` milliseconds. Each new call restarts the wait, and `false` cancels the reset. */
  queue(this: Player, time: number | false = 500): void {
    if (time === false) {
      clearTimeout(this.queueTimeout)
      this.queueCount = 0
      return
    }
    this.queueCount++
    this.queueTimeout = setTimeout(() => {
      if (!this.queueCount || --this.queueCount) return
      for (const node of [this, this.node.avatar, this.node.avatar2]) node.style.transform = ''
      if (this === game.me) ui.me.style.cssText = ''
    }, time)
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
