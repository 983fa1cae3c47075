/** A page that only hosts: it waits in a free room until a guest sets that up, and takes the same room back after each game. */
import { define } from '../../base/define.ts'
import type { Settings } from '../../base/protocol.ts'
import { message } from '../messages.ts'
import { checkedRoom } from '../settings.ts'
import { startGracePeriod } from '../grace.ts'

/** Milliseconds for which an empty room is kept: its guests may come back from the last game, or may have been cut off. */
const PROTECTION = { after: 15_000, during: 60_000 }

const beginAnew = (): void => {
  if (!lib.host?.clients.length) game.reload()
}

export const offerRoom = (): void => {
  const key = `pagecfg${window.isTavrikServer}` as const
  if (!lib.config[key]) return game.send('server', 'server')
  const [settings, ...room] = lib.config[key]
  game.saveConfig(key)
  lib.configOL = settings
  game.send('server', 'server', room)
  startGracePeriod(PROTECTION.after, beginAnew)
}

/** With "auto" it is the room as it was. */
export const serve = (mode: unknown, sent: Settings): void => {
  if (mode === 'auto' && lib.configOL.mode) return game.switchMode(lib.configOL.mode, {})
  const settings = checkedRoom(mode, sent)
  if (settings) game.switchMode(mode as string, settings)
  else game.reload()
}

define(message.relay, {
  /** Nobody is in the room, or it is not this page's to have. */
  reloadroom(forced?: boolean) {
    if (!window.isTavrikServer) return
    if (forced) game.reload()
    else startGracePeriod(PROTECTION.during, beginAnew)
  },
})
