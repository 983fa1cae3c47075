/** Shows a room of the lobby as a seat, with its mode, its owner and the number of players. */
import { define } from '../../base/define.ts'
import { type RoomEntry, type Settings, getOwn, readNickname } from '../../base/protocol.ts'
import { getValidAvatar } from '../waiting.ts'

/** Returns the title of a room in the lobby. The settings come from another player and may be invalid. */
const formatRoomTitle = ({ mode, number, identity_mode, versus_mode }: Settings): string =>
  (getOwn(lib.mode, mode) && get.modetrans({ mode, number: Number(number) || 0, identity_mode, versus_mode: String(versus_mode) })) || ''

const roomTileMethods = {
  initRoom(this: Player, entry: RoomEntry, picture?: string): void {
    const tile = this as RoomTile
    const [nickname, avatar, config, people] = Array.isArray(entry) ? entry : []
    const { gameStarted, observe, observeReady, version, number } = config ?? {}
    Object.assign(tile, {
      config,
      version,
      serving: entry === 'server',
      roomempty: !config,
      roomfull: !!config && !gameStarted && people! >= Number(number),
      roomgaming: !!gameStarted && !(observe && observeReady),
    })
    const { node, classList } = tile
    tile.initOL(config ? formatRoomTitle(config) : '空房间', getValidAvatar(config ? avatar : picture))
    node.nameol.textContent = config ? readNickname(nickname) : ''
    node.hp.classList.add('text')
    node.hp.textContent = config ? `${Number(people)}/${Number(number)}` : ''
    node.state.textContent = config ? (gameStarted ? '游戏中' : '等待中') : tile.serving ? '服务器' : ''
    classList.toggle('vacant', !config)
    classList.toggle('playing', !!gameStarted)
    classList.toggle('forbidden', !!config && (tile.roomgaming || version !== lib.versionOL))
  },
}
define(lib.element.player, roomTileMethods)

declare global {
  interface Player extends Of<typeof roomTileMethods> {}
}
