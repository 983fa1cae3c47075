import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

const readShownChanges = (): (string | undefined)[] => [
  ui.dialog?.querySelector('.caption')?.textContent ?? undefined,
  ...[...(ui.dialog?.querySelectorAll('li') ?? [])].map((item) => item.innerHTML),
]

test('the change log of a new version is shown only once', () => {
  sit(['caocao'], ['guanyu'])
  lib.version = '9.9'
  lib.changeLog = ['<b>一</b>', 'players://["caocao","nobody"]', 'cards://not a list', 'cards://["nothing"]']
  startEvent(game.showChangeLog)

  expect(readShownChanges()).toEqual(['9.9更新内容', '<b>一</b>'])
  expect(ui.dialog!.querySelectorAll('.button').length).toBe(1)
  expect(_status.paused).toBe(true)
  ;(ui.controls[0].firstChild as HTMLElement).click()
  expect([_status.paused, ui.dialog]).toEqual([false, undefined])

  startEvent(game.showChangeLog)
  expect(ui.dialog).toBe(undefined)
})

test('extensions show their change log once for each version', () => {
  sit(['caocao'], ['guanyu'])
  lib.config.version = lib.version
  for (const name of ['甲', '乙']) lib.extensionPack[name] = { version: '2' }
  for (const name of ['甲', '乙', '没有']) game.showExtensionChangeLog(name + '变了', name)
  startEvent(game.showChangeLog)
  expect(readShownChanges()).toEqual(['扩展更新', '甲：甲变了', '乙：乙变了'])

  delete _status.extensionChangeLog
  game.showExtensionChangeLog('甲变了', '甲')
  expect(_status.extensionChangeLog).toBe(undefined)
})
