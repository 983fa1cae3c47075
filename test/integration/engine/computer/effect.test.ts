import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

/** Returns the user, target and viewer for `get.effect`. The target is an enemy of the user and a friend of the viewer. */
const sitThreeSeats = (...skills: Skill[]): Player[] => {
  const seats = sit(['caocao'], ['guanyu', 'shan', 'shan', 'shan'], ['caocao'])
  const [user, target, viewer] = seats
  target.hp = 2
  for (const [i, skill] of skills.entries()) {
    lib.skill['probe' + i] = skill
    target.addSkill('probe' + i)
  }
  get.rawAttitude = (from, to) => (from === to ? 6 : to !== target ? 0 : from === viewer ? 4 : -6)
  lib.card.probe = { ai: { result: { target: -1.5 } } }
  return [user, target, viewer]
}

const effectCases: [string, unknown, number][] = [
  ['can leave the effect of a card unchanged', undefined, 9.9],
  ['can multiply the effect of a card', 2, 19.8],
  ['can multiply the effect of a card and then increase it', [0.5, 1], -1.65],
  ['can also change the effect on the user', [1, 0, 0, -1], 3.9],
  ['can return "zerotarget" to remove the effect of a card', 'zerotarget', 0],
  ['is ignored if it returns an invalid array', [1, 2, 3], 9.9],
]
test.each(effectCases)('the `ai.effect.target` of a skill %s', (_name, answer, value) => {
  const [user, target] = sitThreeSeats({ ai: { effect: { target: () => answer } } })
  expect(get.effect(target, { name: 'probe' }, user)).toBeCloseTo(value)
})

test("get.effect considers the viewer's attitude and the target's `ai.threaten`", () => {
  const [user, target, viewer] = sitThreeSeats({ ai: { threaten: 4 } })
  expect(get.effect(target, { name: 'probe' }, user, viewer)).toBeCloseTo(-6.6 * 4)
  get.rawAttitude = () => 1
  expect(get.effect(target, { name: 'probe' }, user)).toBeCloseTo(-1.65 * 2)
})

test('modAttitudeTo can call get.attitude without endless recursion', () => {
  const [user, target] = sitThreeSeats()
  target.ai.modAttitudeTo = (from, to, attitude) => attitude + get.attitude(from, to)
  expect(get.attitude(user, target)).toBe(-12)
})

test('a confused seat treats friends as enemies, and enemies as friends', () => {
  const [user, target] = sitThreeSeats()
  user.goMad()
  expect([get.attitude(user, target), get.attitude(target, user), get.attitude(user, user)]).toEqual([6, 0, -6])
})
