/** Bringing a dead seat back to life. */
import { define } from '../../base/define.ts'

/** The nearest living seat in a direction of the whole ring. */
const neighbour = (seat: Player, direction: 'previousSeat' | 'nextSeat'): Player => {
  let next = seat[direction]
  while (next.isDead()) next = next[direction]
  return next
}

const CONTROLS = ['revive', 'exit', 'swap', 'restart', 'continue_game'] as const

const effects = {
  /** Brings a dead seat back at once, with some hit points; `log` false keeps quiet about it. It may arrive twice at a guest's page. */
  revive(this: Player, hp?: number, log?: boolean): void {
    if (this.isAlive()) return
    if (log !== false) game.log(this, '复活')
    this.maxHp = Math.max(1, this.maxHp)
    this.hp = hp || 1
    game.addVideo('revive', this)
    this.classList.remove('dead')
    this.removeAttribute('style')
    for (const part of ['avatar', 'avatar2']) this.node[part].style.transform = ''
    for (const part of ['hp', 'equips', 'count']) this.node[part].show()
    this.update()
    this.previous = neighbour(this, 'previousSeat')
    this.previous.next = this
    this.next = neighbour(this, 'nextSeat')
    this.next.previous = this
    game.players.push(this)
    game.dead.remove(this)
    game.afterRevive?.(this)
    if (this === game.me) {
      ui.auto.show()
      ui.wuxie.show()
      for (const control of CONTROLS) {
        ui[control]?.close()
        delete ui[control]
      }
    }
    game.broadcast((player: Player, hp: number) => player.revive(hp, false), this, this.hp)
  },
}

const clicks = {
  /** The control "复活" of a dead person. */
  dierevive(): void {
    const { me } = game
    if (me.isDead()) {
      me.revive(Math.max(1, me.maxHp))
      me.draw(2)
    } else {
      ui.revive?.close()
      delete ui.revive
    }
  },
}
define(lib.element.player, effects)
define(ui.click, clicks)

declare global {
  interface Player extends Of<typeof effects> {}
  interface Click extends Of<typeof clicks> {}
  interface Game {
    /** Supplied by modes whose dead have left their place. */
    afterRevive?(seat: Player): void
  }
  interface Ui {
    /** A dead person's control that hands them another seat. */
    swap?: Control
  }
}
