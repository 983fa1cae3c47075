/** Online play begins here: at the entry screen, or on the way back to where the page was before. */
import { connect, showForm } from './form.ts'

/** Without end, for a seat may be kept for as long as the game goes on. The form is the way out. */
const reconnect = (address: string, delay: number): void => {
  const tryAgain = (): void => {
    if (!window.isTavrikServer) showForm()
    reconnect(address, 1000)
  }
  connect(address, delay, tryAgain, game.onlineID ? '连接中断，正在返回房间...' : undefined)
}

const begin = (): void => {
  game.restoreReconnectInfo()
  const [address, onlineID, roomId] = lib.config.reconnect_info ?? []
  // A server that was made in a lobby stays in that lobby.
  if (window.isTavrikServer) reconnect((window.isTavrikServer === 'hall' && address) || window.isTavrikServerIp || 'localhost', 0)
  else if (address) {
    Object.assign(game, { onlineID, roomId, roomIdServer: typeof roomId === 'number' })
    reconnect(address, 500)
    _status.createNodeTimeout = setTimeout(showForm, 2000)
  } else showForm()
}

export default {
  start: [
    () => {
      ui.create.menu(true)
      _status.connectDenied = showForm
      setTimeout(lib.init.onfree, 1000)
      game.pause()
      // Without the list of its own functions a guest could run nothing that its host sends.
      lib.init.js(lib.assetURL + 'game', 'functions', begin, begin)
    },
  ],
} satisfies Partial<ModeModule>
