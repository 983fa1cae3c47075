import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { press } from './open.ts'

const getRoomMenu = (): HTMLElement => ui.connectMenuContainer!
const findRoomRow = (label: string): Element =>
  [...getRoomMenu().querySelectorAll('.config > .label')].find(({ textContent }) => textContent === label)!.parentElement!
const getStartButton = (): Element => getRoomMenu().querySelector('.page > .round')!

const sentMessages: unknown[][] = []
beforeEach(() => {
  sit(['caocao'])
  sentMessages.length = 0
  vi.spyOn(game, 'send').mockImplementation((...message) => void sentMessages.push(message))
  _status.connectMode = true
  lib.configOL = { mode: 'identity', number: 5 }
  ui.create.menu(true)
})
afterEach(() => getRoomMenu().remove())

test('the host can change the settings of an open room, except the number of players and the packs', () => {
  const [, characters] = getRoomMenu().querySelectorAll('.tabs > div')
  press(characters)
  _status.waitingForPlayer = true
  ui.create.connectPlayers('')
  ui.click.connectMenu!()
  expect([getStartButton().textContent, findRoomRow('游戏人数').matches('.hidden')]).toEqual(['设', true])
  press(characters)
  expect(getRoomMenu().querySelector('.tabs > .active')!.textContent).toBe('模式')

  press(findRoomRow('双将模式'))
  press(getStartButton())
  expect(lib.configOL).toMatchObject({ number: 5, double_character: true, observe: true, choose_timeout: '30' })

  // The sub-mode "zhong" needs all eight seats.
  game.saveConfig('connect_identity_mode', 'zhong', 'identity')
  ui.click.connectMenu!()
  press(getStartButton())
  expect([lib.configOL.number, game.connectPlayers!.some((seat) => seat.matches('.unselectable2'))]).toEqual([8, false])
  game.saveConfig('connect_identity_mode', 'normal', 'identity')
})

test('a player enters an empty room only after choosing a mode', () => {
  const { connect_nickname, connect_avatar } = lib.config
  const openEmptyRoom = (): void => {
    Object.assign(_status, { enteringroom: true, roomindex: 3 })
    ui.click.connectMenu!()
  }
  openEmptyRoom()
  press(getRoomMenu())
  expect([_status.enteringroom, sentMessages]).toEqual([undefined, []])

  openEmptyRoom()
  press(getStartButton())
  expect([sentMessages, lib.configOL.mode, getRoomMenu().matches('.hidden')]).toEqual([
    [['server', 'enter', 3, connect_nickname, connect_avatar]],
    'identity',
    true,
  ])
})
