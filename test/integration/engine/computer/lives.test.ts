import { expect, test } from 'vitest'
import { names, play, sit } from '../../../page.ts'

test.each(['sunjian', 'xiahouba', 'wangyi'])('%s, who would rather stay wounded, is saved by a friend who is well', (character) => {
  const [lord, dying, friend] = sit(['guanyu'], [character], ['guanyu', 'tao'])
  play(() => dying.damage(dying.hp, lord))
  expect([dying.hp, names(friend)]).toEqual([1, ''])
})

test('at the last hit point 毒 is not spent, but compared all the same', () => {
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

test('the last hit point is not spent on a second 毒', () => {
  const [seat] = sit(['guanyu', 'du', 'du', 'shan', 'tao'], ['guanyu'])
  seat.hp = 2
  play(() => seat.phaseDiscard())
  expect([names(seat), seat.hp]).toEqual(['du tao', 1])
})

test.each([
  ['spares the last hit point of a friend', 1, 'nanman'],
  ['costs a friend one of several', 2, ''],
])('南蛮入侵 %s', (_name, hp, left) => {
  const [, user, friend, ...foes] = sit(['guanyu'], ['guanyu', 'nanman'], ['guanyu'], ['guanyu'], ['guanyu'])
  friend.hp = hp
  for (const foe of foes) foe.identity = 'zhong'
  play(() => user.phaseUse())
  expect(names(user)).toBe(left)
})
