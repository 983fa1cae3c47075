import { expect, test } from 'vitest'
import { strengthenLord } from '../../../../src/mode/identity/lord.ts'
import { sit } from '../../../page.ts'

test.each(['liubei', 'dongzhuo', 'sunquan', 'sp_zhangjiao', 'liushan', 'sunce', 'yuanshao', 're_caocao', 'caopi', 'liuxie', 'caocao'])(
  'the skill that strengthens %s exists and has its rules',
  (name) => {
    const [lord] = sit([name], ['xuzhu'], ['xuzhu'], ['xuzhu'])
    strengthenLord(true)
    const skill = lord.storage.enhance_zhu
    expect([lord.hasSkill(skill), typeof lib.translate[skill + '_info']]).toEqual([true, 'string'])
  },
)
