import { expect, test, vi } from 'vitest'
import { listLabels, press as pressControl, runUntilAsked, sit } from '../../../page.ts'
import { openMenu, press, findRow } from '../../app/menu/open.ts'

test('turning off "自由选将" replaces the list of all characters with the offered characters', () => {
  sit(['caocao'], ['liubei'])
  for (const seat of game.players) seat.uninit()
  runUntilAsked(() => game.chooseCharacter!())
  const offer = _status.event.dialog
  pressControl('自由选将')
  expect(_status.event.dialog).not.toBe(offer)

  openMenu('开始')
  press(findRow('自由选将'))
  expect([_status.event.dialog === offer, listLabels()]).toEqual([true, ['更换']])
  press(findRow('自由选择身份和座位'))
  expect(offer.querySelector('.add-setting')).toBeNull()
})

test('changing `auto_identity` to a past round reveals the roles at once', () => {
  const show = vi.spyOn(game as Required<Game>, 'showIdentity')
  const { identity } = lib.config.mode_config
  const changeOption = (rounds: string): void => {
    identity.auto_identity = rounds
    ;(lib.mode.identity.config!.auto_identity as OptionRecord).onsave!.call(null as never, rounds)
  }
  sit(['caocao'], ['liubei'], ['sunquan'])
  game.phaseNumber = 4
  changeOption('two')
  _status.connectMode = true
  changeOption('one')
  _status.connectMode = false
  expect(show).not.toHaveBeenCalled()
  changeOption('one')
  changeOption('always')
  expect(show).toHaveBeenCalledOnce()
  identity.auto_identity = 'off'
})

test('the player is offered characters even if the only enabled ones cannot be offered', () => {
  sit(['caocao'], ['liubei'])
  for (const seat of game.players) seat.uninit()
  lib.character = { caocao: lib.character.caocao }
  lib.config.forbidai = ['caocao']
  runUntilAsked(() => game.chooseCharacter!())
  expect(_status.event.dialog.buttons.length).toBeGreaterThan(2)
})
