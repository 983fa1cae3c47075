/** A dedicated host: waits in a free room until a player chooses the settings, and returns to the same room after each game. */
import { define } from '../../base/define.ts'
import type { Settings } from '../../base/protocol.ts'
import { message } from '../messages.ts'
import { validateRoomSettings } from '../settings.ts'
import { startGracePeriod } from '../grace.ts'

/** How long a dedicated host waits in an empty room for its guests to return. */
const GRACE_PERIOD_MS = { afterGame: 15_000, afterDisconnect: 60_000 }

const reloadIfEmpty = (): void => {
  if (!lib.host?.clients.length) game.reload()
}

export const registerDedicatedHost = (): void => {
  const key = `pagecfg${window.isTavrikServer}` as const
  if (!lib.config[key]) return game.send('server', 'server')
  const [settings, ...room] = lib.config[key]
  game.saveConfig(key)
  lib.configOL = settings
  game.send('server', 'server', room)
  startGracePeriod(GRACE_PERIOD_MS.afterGame, reloadIfEmpty)
}

/** Opens the room of a dedicated host. The mode "auto" keeps the settings of the last game. */
export const openDedicatedRoom = (mode: unknown, sent: Settings): void => {
  if (mode === 'auto' && lib.configOL.mode) return game.switchMode(lib.configOL.mode, {})
  const settings = validateRoomSettings(mode, sent)
  if (settings) game.switchMode(mode as string, settings)
  else game.reload()
}

define(message.relay, {
  /** Makes a dedicated host reload because its room is empty or, if `forced` is true, because another host has the room. */
  reloadroom(forced?: boolean) {
    if (!window.isTavrikServer) return
    if (forced) game.reload()
    else startGracePeriod(GRACE_PERIOD_MS.afterDisconnect, reloadIfEmpty)
  },
})
