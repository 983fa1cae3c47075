import { expect, test } from 'vitest'
import { strengthenLord } from '../../../../src/mode/identity/lord.ts'
import { sit } from '../../../page.ts'

test.each(['liubei', 'dongzhuo', 'sunquan', 'sp_zhangjiao', 'liushan', 'sunce', 'yuanshao', 're_caocao', 'caopi', 'liuxie', 'caocao'])(
  'the extra skill of the lord "%s" exists and has a rules text',
  (name) => {
    const [lord] = sit([name], ['xuzhu'], ['xuzhu'], ['xuzhu'])
    strengthenLord(true)
    const skill = lord.storage.enhance_zhu
    expect([lord.hasSkill(skill), typeof lib.translate[skill + '_info']]).toEqual([true, 'string'])
  },
)
