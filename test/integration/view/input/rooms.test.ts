import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../../page.ts'

const sent = vi.fn()
beforeEach(() => {
  vi.spyOn(game, 'send').mockImplementation(sent)
  vi.spyOn(game, 'showAlert').mockImplementation(() => {})
})
afterEach(() => {
  sent.mockClear()
  for (const seat of ui.window.querySelectorAll('.connect')) seat.remove()
  ui.connectStartBar?.remove()
  ui.connectStartButton?.remove()
})

const press = (seat: Player): void => {
  _status.clicked = false
  ui.click.target.call(seat)
}

test.each([
  ['opens a closed seat', { mode: 'identity', number: 2 }, 5, 3],
  ['closes an open seat', { mode: 'identity', number: 5 }, 3, 4],
  ['does not close the last two seats', { mode: 'identity', number: 2 }, 1, 2],
  ['does not close a seat of a team battle', { mode: 'versus', number: 8 }, 3, 8],
  ['does not close a seat if the lord is hidden', { mode: 'identity', identity_mode: 'zhong', number: 8 }, 3, 8],
])('in the waiting room, a press %s', (_what, room, position, number) => {
  lib.configOL = { ...room }
  game.online = game.onlinezhu = true
  ui.create.connectPlayers('')
  press(game.connectPlayers![position])
  expect(lib.configOL.number).toBe(number)
  expect(game.connectPlayers!.filter(({ classList }) => !classList.contains('unselectable2')).length).toBe(number)
  expect(sent).toHaveBeenCalledTimes(number === room.number ? 0 : 1)
})

test('the next game has as many seats as the host has opened', () => {
  lib.configOL = { mode: 'identity', number: 5 }
  _status.waitingForPlayer = true
  ui.create.connectPlayers('')
  press(game.connectPlayers![3])
  expect(lib.config.mode_config.identity.connect_player_number).toBe('4')
})

test.each([
  ['房间已满', { roomfull: true, roomgaming: true }],
  ['房间暂时不可旁观', { roomgaming: true, config: { observe: true } }],
  ['房间不允许旁观', { roomgaming: true, config: {} }],
  ['加入失败：你的游戏版本过低', { version: 99 }],
  ['加入失败：房主的游戏版本过低', { version: 1 }],
])('a press on a room that cannot be entered shows "%s"', (reason, tile) => {
  game.online = true
  press(Object.assign(ui.create.player(), { className: 'player connect', roomindex: 4, version: lib.versionOL }, tile) as Player)
  expect(game.showAlert).toHaveBeenCalledWith(reason)
  expect(sent).not.toHaveBeenCalled()
})

test('pressing a room twice enters it once', () => {
  game.online = true
  const tile = Object.assign(ui.create.player(), { className: 'player connect', roomindex: 4, version: lib.versionOL })
  press(tile)
  press(tile)
  expect(sent.mock.calls).toEqual([['server', 'enter', 4, lib.config.connect_nickname, lib.config.connect_avatar]])
  delete _status.enteringroom
})
