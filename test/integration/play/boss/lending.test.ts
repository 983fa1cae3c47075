import { expect, test } from 'vitest'
import boss from '../../../../src/play/boss/index.ts'
import '../../../page.ts'

test('the AI does not choose a lent boss for which AI可选 is switched off', () => {
  Object.assign(lib.config, { boss_enableai_playpackconfig: true, forbidai: [], forbidai_user: ['boss_zhuque'] })
  boss.init()
  expect(lib.config.forbidai).toEqual(['boss_zhuque'])
})
