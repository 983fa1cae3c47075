import { expect, test } from 'vitest'
import { names, play, sit } from '../../../page.ts'

test.each(['sunjian', 'xiahouba', 'wangyi'])('a friend at full health rescues %s, who prefers to stay damaged', (character) => {
  const [lord, dying, friend] = sit(['guanyu'], [character], ['guanyu', 'tao'])
  play(() => dying.damage(dying.hp, lord))
  expect([dying.hp, names(friend)]).toEqual([1, ''])
})

test('the AI does not discard 毒 at its last hit point, but uses it to compare', () => {
  const seats = sit(['guanyu', 'du', 'shan', 'tao'], ['guanyu', 'du', 'shan'])
  for (const seat of seats) seat.hp = 1
  play(() => seats[0].phaseDiscard())
  expect(names(seats[0])).toBe('du')
  play(() => seats[1].chooseToCompare(seats[0]))
  expect(seats.map((seat) => [names(seat), seat.hp])).toEqual([
    ['', 1],
    ['shan', 1],
  ])
})

test('the AI does not discard a second 毒 at its last hit point', () => {
  const [seat] = sit(['guanyu', 'du', 'du', 'shan', 'tao'], ['guanyu'])
  seat.hp = 2
  play(() => seat.phaseDiscard())
  expect([names(seat), seat.hp]).toEqual(['du tao', 1])
})

test.each([
  ['is not used if it would kill a friend', 1, 'nanman'],
  ['is used if a friend survives it', 2, ''],
])('南蛮入侵 %s', (_name, hp, left) => {
  const [, user, friend, ...foes] = sit(['guanyu'], ['guanyu', 'nanman'], ['guanyu'], ['guanyu'], ['guanyu'])
  friend.hp = hp
  for (const foe of foes) foe.identity = 'zhong'
  play(() => user.phaseUse())
  expect(names(user)).toBe(left)
})
