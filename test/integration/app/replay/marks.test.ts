import { expect, test } from 'vitest'
import '../../../page.ts'
import { playRecords } from './records.ts'

test('the mark of 化身 has an info panel in a replay', () => {
  playRecords([
    {
      type: 'init',
      content: [
        { name: 'zuoci', identity: 'zhu' },
        { name: 'caocao', identity: 'fan' },
      ],
    },
    { type: 'markSkill', player: '0', content: ['huashen'] },
  ])
  expect(get.nodeintro(game.players[0].marks.huashen)!.content.textContent).toContain('化身')
})
