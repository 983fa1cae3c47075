/** How a seat stands: chained, and back at rest after it was shaken. */
import { define } from '../../base/define.ts'

const posture = {
  addLink(this: Player): void {
    this.classList.add(get.is.linked2(this) ? 'linked2' : 'linked')
  },
  removeLink(this: Player): void {
    this.classList.remove(get.is.linked2(this) ? 'linked2' : 'linked')
  },
  /** Puts the seat's look back after a while, unless it is moved again before. `false` lets it stay as it is. */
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
define(lib.element.player, posture)

declare global {
  interface Player extends Of<typeof posture> {}
}
