import { define } from '../../base/define.ts'

const findLivingNeighbour = (seat: Player, direction: 'previousSeat' | 'nextSeat'): Player => {
  let next = seat[direction]
  while (next.isDead()) next = next[direction]
  return next
}

const DEATH_CONTROLS = ['revive', 'exit', 'swap', 'restart', 'continue_game'] as const

const playerMethods = {
  /** Revives a dead seat, with 1 hit point by default. Does nothing if the seat is alive, because guests may receive this call twice. */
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
    this.previous = findLivingNeighbour(this, 'previousSeat')
    this.previous.next = this
    this.next = findLivingNeighbour(this, 'nextSeat')
    this.next.previous = this
    game.players.push(this)
    game.dead.remove(this)
    game.afterRevive?.(this)
    if (this === game.me) {
      ui.auto.show()
      ui.wuxie.show()
      for (const control of DEATH_CONTROLS) {
        ui[control]?.close()
        delete ui[control]
      }
    }
    game.broadcast((player: Player, hp: number) => player.revive(hp, false), this, this.hp)
  },
}

const clicks = {
  /** Runs when a dead local player presses "复活" (revive). */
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
define(lib.element.player, playerMethods)
define(ui.click, clicks)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface Click extends Of<typeof clicks> {}
  interface Game {
    /** Defined by modes with a board: puts a revived seat back on it. */
    afterRevive?(seat: Player): void
  }
  interface Ui {
    /** Lets a dead local player take over another seat. */
    swap?: Control
  }
}
