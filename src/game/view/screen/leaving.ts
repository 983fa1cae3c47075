/** Leaving a game: giving up, leaving an online room or returning to it, and playing on in another seat. */
import { define } from '../../base/define.ts'

declare global {
  interface Ui {
    /** The button with which the local player gives up. */
    giveup?: HTMLDivElement
    /** Covers the table during a reconnect. */
    connecting?: HTMLDivElement & { splashtimeout?: ReturnType<typeof setTimeout> }
  }
  interface Control {
    /** The exit control returns to the online room, instead of leaving it. */
    stay?: boolean
  }
  interface Game {
    /** The room is on a dedicated host. */
    servermode?: boolean
  }
  interface Status {
    /** The timeout for returning to the room has passed. */
    roomtimeout?: boolean
  }
}

/** A reconnect that is faster than this shows no success message. */
const FAST_RECONNECT_MS = 300

const leavingFunctions = {
  /** Makes a seat give up. Queued events continue afterwards. */
  giveUp(seat: Player): void {
    const { next } = _status.event
    game.createEvent('giveup', false).setContent('giveup').player = seat
    next.unshift(next.pop()!)
  },
}

const steps: Record<string, Steps> = {
  giveup: [
    ({ player }) => {
      game.log(player, '投降')
      player.popup('投降')
      player.die()
    },
  ],
}

const createMethods = {
  giveup(): void {
    if (ui.giveup || lib.config.show_giveup === false) return
    const giveUp = (): void => {
      ui.giveup!.remove()
      delete ui.giveup
      if (game.online) game.send('giveup', game.me)
      else game.giveUp(game.me)
      // Let auto-play answer the current choice, so that the game can continue.
      if (_status.paused && _status.imchoosing && !_status.auto) ui.click.auto()
    }
    ui.giveup = ui.create.system('投降', giveUp, true)
  },
  connecting(done?: boolean): void {
    ui.window.classList.toggle('connecting', !done)
    ui.connecting?.remove()
    delete ui.connecting
    if (done) return
    const layer: NonNullable<Ui['connecting']> = ui.create.div('.fullsize.connectlayer', ui.window)
    ui.create.div(layer).textContent = '正在重连...'
    layer.splashtimeout = setTimeout(() => delete layer.splashtimeout, FAST_RECONNECT_MS)
    ui.connecting = layer
  },
}

const clickHandlers = {
  /** Reloads the page to leave an online game. */
  exit(): void {
    const { reconnect_info } = lib.config
    if (game.servermode && _status.over) {
      // Store the room, so that the reloaded page returns to it.
      if (!_status.roomtimeout && reconnect_info) game.saveConfig('reconnect_info', [...reconnect_info.slice(0, 2), game.roomId])
      return game.reload()
    }
    if (ui.exit?.stay) return game.reload()
    if (typeof game.roomId !== 'number') game.saveConfig('reconnect_info')
    if (lib.config.reconnect_info) game.saveConfig('reconnect_info', reconnect_info.slice(0, 1))
    game.saveConfig('tmp_user_roomId', undefined, undefined, game.reload)
  },
  /** After the local player's death, lets them choose a living seat to continue in. */
  dieswap(): void {
    if (game.me.isAlive()) {
      ui.swap?.close()
      delete ui.swap
      return
    }
    game.toggleView('dieswap', () => {
      const dialog = ui.create.dialog('选择一名角色，代其继续游戏', 'hidden')
      dialog.add(game.players, true)
      for (const button of dialog.buttons) button.listen(ui.click.dieswap2)
      return dialog
    })
  },
  dieswap2(this: Button): void {
    if (!_status.dragged) game.swapPlayer(this.link)
  },
}
define(game, leavingFunctions)
define(lib.element.content, steps)
define(ui.create, createMethods)
define(ui.click, clickHandlers)

declare global {
  interface Game extends Of<typeof leavingFunctions> {}
  interface Create extends Of<typeof createMethods> {}
  interface Click extends Of<typeof clickHandlers> {}
}
