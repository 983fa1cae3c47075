/** Starts the game after the waiting room: creates the table and assigns random seats. */
import { define } from '../base/define.ts'
import { readNickname } from '../base/protocol.ts'

declare global {
  interface Game {
    /** Supplied by modes that are played online: lets everybody choose characters. */
    chooseCharacterOL?(): void
  }
}

/** Creates the table on a guest's page, with the guest's own seat at the bottom. */
const createTable = (list: [playerid: string, nickname?: string][], settings: Lib['configOL'], hidden: boolean, inpile: string[]): void => {
  Object.assign(lib, { configOL: settings, inpile })
  _status.mode = settings[settings.mode + '_mode']
  ui.arena.classList.toggle('playerhidden', hidden)
  ui.create.players(list.length)
  ui.create.me()
  const ownIndex = list.findIndex(([id]) => id === game.onlineID)
  game.players.forEach((seat, i) => {
    const [playerid, nickname] = list[(ownIndex + i) % list.length]
    lib.playerOL![playerid] = Object.assign(seat, { playerid, nickname }).setNickname()
  })
  game.finishCards()
}

const seatingFunctions = {
  /** Assigns the seats and starts the choice of characters. With "hidden", the seats are invisible during this choice. */
  randomMapOL(type?: 'hidden'): void {
    const { configOL, config } = lib
    const guests = lib.host!.clients.filter(({ admitted }) => admitted)
    _status.mode = configOL[configOL.mode + '_mode']
    ui.arena.classList.toggle('playerhidden', type === 'hidden')
    game.prepareArena(Number(configOL.number))
    // A dedicated host has no seat at the table.
    if (window.isTavrikServer) game.me = ui.create.player()
    else game.me.nickname = readNickname(config.connect_nickname)
    const freeSeats = game.players.filter((seat) => seat !== game.me)
    for (const ws of guests) {
      if (freeSeats.length) Object.assign(freeSeats.randomRemove(), { ws, playerid: ws.id, nickname: ws.nickname })
      else ws.send('denied', 'number').close()
    }
    for (const seat of game.players) lib.playerOL![(seat.playerid ??= get.id())] = seat.setNickname()
    const playerEntries = game.players.map(({ playerid, nickname }): [string, string?] => [playerid, nickname])
    game.broadcast(createTable, playerEntries, configOL, type === 'hidden', lib.inpile)
    // Disconnect pages that are still loading, because they have missed the start. They reconnect to their seats.
    for (const guest of guests) if (!guest.inited) guest.close()
    game.chooseCharacterOL!()
  },
}
define(game, seatingFunctions)

declare global {
  interface Game extends Of<typeof seatingFunctions> {}
}
