/** Ways out of a game: giving up, leaving an online room, coming back to one, and playing on in another seat. */
import { define } from '../../base/define.ts'
import { closeView } from '../input/select.ts'

declare global {
  interface Ui {
    /** The button that gives up. */
    giveup?: HTMLDivElement
    /** Lies over the table while the connection is made anew; its text tells of a success only when it has been seen. */
    connecting?: HTMLDivElement & { splashtimeout?: ReturnType<typeof setTimeout> }
  }
  interface Control {
    /** The room goes on: its guests come back. */
    stay?: boolean
  }
  interface Game {
    /** A server page keeps the room. */
    servermode?: boolean
  }
  interface Status {
    /** The room's next game has begun without this guest. */
    roomtimeout?: boolean
  }
}

const GLIMPSE = 300

/** The view in which a dead person looks for another seat. */
let swapView: Dialog | undefined

const operations = {
  /** This seat gives up, before anything else that is to come. */
  giveUp(seat: Player): void {
    _status.event.next.length = 0
    game.createEvent('giveup', false).setContent('giveup').player = seat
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

const create = {
  giveup(): void {
    if (ui.giveup || lib.config.show_giveup === false) return
    const press = (): void => {
      ui.giveup!.remove()
      delete ui.giveup
      if (game.online) game.send('giveup', game.me)
      else game.giveUp(game.me)
      // The computer answers what the person is being asked.
      if (_status.paused && _status.imchoosing && !_status.auto) ui.click.auto()
    }
    ui.giveup = ui.create.system('投降', press, true)
  },
  connecting(done?: boolean): void {
    ui.window.classList.toggle('connecting', !done)
    ui.connecting?.remove()
    delete ui.connecting
    if (done) return
    const layer: NonNullable<Ui['connecting']> = ui.create.div('.fullsize.connectlayer', ui.window)
    ui.create.div(layer).textContent = '正在重连...'
    layer.splashtimeout = setTimeout(() => delete layer.splashtimeout, GLIMPSE)
    ui.connecting = layer
  },
}

const click = {
  /** Leaves the online room; after a game on a server the next page goes back there for a while. */
  exit(): void {
    const { reconnect_info } = lib.config
    if (game.servermode && _status.over) {
      if (!_status.roomtimeout && reconnect_info) game.saveConfig('reconnect_info', [...reconnect_info.slice(0, 2), game.roomId])
      return game.reload()
    }
    if (ui.exit?.stay) return game.reload()
    if (typeof game.roomId !== 'number') game.saveConfig('reconnect_info')
    if (lib.config.reconnect_info) game.saveConfig('reconnect_info', reconnect_info.slice(0, 1))
    game.saveConfig('tmp_user_roomId', undefined, undefined, game.reload)
  },
  /** Shows the dead person the living seats: they may go on in one of them. */
  dieswap(): void {
    if (game.me.isAlive()) {
      ui.swap?.close()
      delete ui.swap
      return
    }
    _status.clicked = true
    const isOpen = !!swapView && ui.intro === swapView
    closeView()
    if (isOpen) return
    game.pause2()
    ui.control.hide()
    ui.intro = swapView = ui.create.dialog('选择一名角色，代其继续游戏')
    swapView.add(game.players, true)
    for (const button of swapView.buttons) button.listen(ui.click.dieswap2)
  },
  dieswap2(this: Button): void {
    if (!_status.dragged) game.swapPlayer(this.link)
  },
}
define(game, operations)
define(lib.element.content, steps)
define(ui.create, create)
define(ui.click, click)

declare global {
  interface Game extends Of<typeof operations> {}
  interface Create extends Of<typeof create> {}
  interface Click extends Of<typeof click> {}
}
