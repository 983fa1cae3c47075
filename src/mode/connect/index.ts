/** Starts online play: shows the entry screen, or reconnects to the last address. */
import { connect, showForm } from './form.ts'

/** Retries without a limit, because a seat may be kept until the game ends. The player can leave through the form. */
const reconnect = (address: string, delay: number): void => {
  const retryConnection = (): void => {
    if (!window.isTavrikServer) showForm()
    reconnect(address, 1000)
  }
  connect(address, delay, retryConnection, game.onlineID ? '连接中断，正在返回房间...' : undefined)
}

const startOnlinePlay = (): void => {
  game.restoreReconnectInfo()
  const [address, onlineID, roomId] = lib.config.reconnect_info ?? []
  // A dedicated host that was created in a lobby connects to that lobby.
  if (window.isTavrikServer) reconnect((window.isTavrikServer === 'hall' && address) || window.isTavrikServerIp || 'localhost', 0)
  else if (address) {
    Object.assign(game, { onlineID, roomId, roomIdServer: typeof roomId === 'number' })
    reconnect(address, 500)
    _status.createNodeTimeout = setTimeout(showForm, 2000)
  } else showForm()
}

/** Called if `functions.js` did not load. If the server has the file, reloads the page, because other scripts may be missing too. */
const reloadOrStart = async (): Promise<void> => {
  ui.create.connecting()
  if (await game.waitForFile(lib.assetURL + 'game/functions.js')) return game.reload()
  ui.create.connecting(true)
  startOnlinePlay()
}

export default {
  start: [
    () => {
      ui.create.menu(true)
      _status.connectDenied = showForm
      setTimeout(lib.init.onfree, 1000)
      game.pause()
      // `functions.js` lists the functions that a host may run on a guest's page.
      lib.init.js(lib.assetURL + 'game', 'functions', startOnlinePlay, reloadOrStart)
    },
  ],
} satisfies Partial<ModeModule>
