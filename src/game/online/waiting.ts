/** The waiting room of an online game: eight seats, of which some are closed, and the button that starts or leaves. */
import { define } from '../base/define.ts'

const start = (): void => {
  if (!game.online) game.resume()
  else if (game.onlinezhu) game.send('startGame')
  else {
    for (const key of ['tmp_owner_roomId', 'tmp_user_roomId', 'reconnect_info']) game.saveConfig(key)
    game.reload()
  }
}

const create = {
  /** `ip` tells where the room is found. */
  connectPlayers(ip: string): void {
    game.connectPlayers = Array.from({ length: 8 }, (_, position) => {
      const seat = ui.create.player(ui.window)
      seat.dataset.position = String(position)
      seat.classList.add('connect')
      if (position >= lib.configOL.number) seat.classList.add('unselectable2')
      return seat
    })
    const style = { position: 'absolute', width: '80%', height: '20px', left: '10%', top: 'calc(200% / 7 - 115px)', textAlign: 'center' }
    const bar = (ui.connectStartBar = ui.create.div(ui.window, style))
    ui.create.div('.shadowed', bar).textContent = ip
    const button = (ui.connectStartButton = ui.create.div('.menubutton.large.highlight.connectbutton.pointerdiv', ui.window))
    button.textContent = game.online ? '退出联机' : '开始游戏'
    button.listen(() => {
      // It fades out for a while, and may be pressed again.
      if (!ui.connectStartButton) return
      delete ui.connectStartButton
      delete ui.connectStartBar
      button.delete()
      bar.delete()
      start()
    })
  },
}
define(ui.create, create)

type Creators = typeof create
declare global {
  interface Create extends Creators {}
  interface Game {
    connectPlayers?: Player[]
    /** On a guest: it owns the room. On a host: the `playerid` of the seat that does. */
    onlinezhu?: any
  }
  interface Ui {
    connectStartButton?: HTMLDivElement
    connectStartBar?: HTMLDivElement
  }
}
