import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

test.each([
  ['has no effect if the judgement card is a heart', 'heart', ['sha', 'sha'], [3, 2], 2],
  ['makes the attacker discard two cards', 'spade', ['sha', 'sha'], [3, 2], 0],
  ['damages an attacker who has only one card', 'club', ['sha'], [3, 1], 1],
])('刚烈 %s', (_name, judged, hand, hp, left) => {
  const [xiahou, cao] = sit(['xiahoudun'], ['caocao', ...hand])
  cao.hp = 2
  stack([judged, 5, 'tao'])

  play(() => xiahou.damage(cao))

  expect([xiahou.hp, cao.hp]).toEqual(hp)
  expect(cao.countCards('h')).toBe(left)
})
