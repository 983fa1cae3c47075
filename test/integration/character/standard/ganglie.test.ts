import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

test.each([
  { judged: 'heart', hand: ['sha', 'sha'], hp: [3, 2], left: 2 },
  { judged: 'spade', hand: ['sha', 'sha'], hp: [3, 2], left: 0 },
  { judged: 'club', hand: ['sha'], hp: [3, 1], left: 1 },
])('刚烈 judges a $judged, and the source with the cards $hand keeps $left', ({ judged, hand, hp, left }) => {
  const [xiahou, cao] = sit(['xiahoudun'], ['caocao', ...hand])
  cao.hp = 2
  stack([judged, 5, 'tao'])

  play(() => xiahou.damage(cao))

  expect([xiahou.hp, cao.hp]).toEqual(hp)
  expect(cao.countCards('h')).toBe(left)
})
