import { expect, test } from 'vitest'
import { fillPile, run, sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

const SHA = ['基本', '', 'sha']

test.each([
  ['zhangrang', 'taoluan_backup', SHA, false],
  ['zhongyao', 'huomo_use_backup', SHA, true],
  ['xunyou', 'qice_backup', ['锦囊', '', 'juedou'], true],
  ['guohuanghou', 'jiaozhao2', undefined, true],
])('the host accepts a card that a guest has chosen with the skill of "%s"', (id, skill, row, pays) => {
  const [host, guest] = sit(['xuzhu'], [id, 'guohe'])
  const [card] = guest.getCards('h')
  fillPile(2)
  Object.assign(guest.storage, { jiaozhao: card, jiaozhao_card: { name: 'sha' } })
  _status.connectMode = true
  lib.configOL = { mode: 'identity', choose_timeout: '30' }
  Object.assign(lib, { host: { clients: [], torespond: {}, torespondtimeout: {} } })
  guest.ws = { inited: true, send: () => {} }
  let choice: GameEvent
  startEvent(() => void (choice = guest.chooseToUse().set('type', 'phase')))
  guest.unwait({ bool: true, skill, cards: pays ? [card] : [], targets: [host], _sendskill: row && [skill, [row]] })
  // Disconnect the guest, so that the AI answers later questions.
  guest.ws.closed = true
  run()
  expect([choice!.result?.skill, host.maxHp - host.hp]).toEqual([skill, 1])
})
