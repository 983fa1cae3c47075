import { expect, test } from 'vitest'
import { deal, equip, listCards, play, sit, stack, useCard, useSkill } from '../../../page.ts'

test.each(['sunjian', 'xiahouba', 'wangyi'])('the AI rescues its friend %s, who is stronger with few hit points', (character) => {
  const [lord, dying, friend] = sit(['guanyu'], [character], ['guanyu', 'tao'])
  play(() => dying.damage(dying.hp, lord))
  expect([dying.hp, listCards(friend)]).toEqual([1, ''])
})

test('at its last hit point, the AI does not discard 毒, but uses it in a comparison', () => {
  const seats = sit(['guanyu', 'du', 'shan', 'tao'], ['guanyu', 'du', 'shan'])
  for (const seat of seats) seat.hp = 1
  play(() => seats[0].phaseDiscard())
  expect(listCards(seats[0])).toBe('du')
  play(() => seats[1].chooseToCompare(seats[0]))
  expect(seats.map((seat) => [listCards(seat), seat.hp])).toEqual([
    ['', 1],
    ['shan', 1],
  ])
})

test('the AI discards only one of two 毒 if the second would kill it', () => {
  const [seat] = sit(['guanyu', 'du', 'du', 'shan', 'tao'], ['guanyu'])
  seat.hp = 2
  play(() => seat.phaseDiscard())
  expect([listCards(seat), seat.hp]).toEqual(['du tao', 1])
})

test.each([
  ['zhong', 4, 1, 'sha'],
  ['zhong', 4, 2, ''],
  ['zhu', 4, 1, 'sha'],
  ['zhu', 1, 1, ''],
])('thunder on a chained %s with %i hit points: with %i hit points, the AI keeps "%s"', (identity, theirs, own, left) => {
  const [foe, user] = sit(['guanyu'], ['guanyu'])
  foe.identity = identity
  foe.hp = theirs
  user.hp = own
  for (const seat of [foe, user]) seat.addLink()
  deal(user, ['spade', 4, 'sha', 'thunder'])
  play(() => user.phaseUse())
  expect(listCards(user)).toBe(left)
})

test('the AI does not spread thunder to more friends than enemies', () => {
  const [foe, user, friend] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  foe.identity = 'zhong'
  for (const seat of [foe, user, friend]) seat.addLink()
  deal(user, ['spade', 4, 'sha', 'thunder'])
  play(() => user.phaseUse())
  expect(listCards(user)).toBe('sha')
})

test('the AI does not turn an attack into fire with 朱雀羽扇 if the chain would kill the AI', () => {
  const [foe, user] = sit(['guanyu'], ['guanyu', 'sha'])
  foe.identity = 'zhong'
  user.hp = 1
  equip(user, 'zhuque')
  for (const seat of [foe, user]) seat.addLink()
  play(() => user.phaseUse())
  expect([foe.hp, user.hp]).toEqual([3, 1])
})

test.each<[string, attack: (attacker: Player, target: Player) => void]>([
  ['dodges thunder', (attacker, target) => useCard(attacker, { name: 'sha', nature: 'thunder' }, target)],
  ['discards a card for 焚城', (attacker, target) => useSkill('xinfencheng', attacker, [], target)],
])('a chained seat %s, even if the chain would kill the attacker', (_name, attack) => {
  const [target, attacker] = sit(['guanyu', 'shan'], ['guanyu'])
  target.identity = 'zhong'
  attacker.hp = 1
  for (const seat of [target, attacker]) seat.addLink()
  attack(attacker, target)
  expect([listCards(target), target.hp]).toEqual(['', 4])
})

test('the AI does not play 毒 as a dodge, which costs the same hit point', () => {
  const [user, target] = sit(['guanyu'], ['guanyu', 'du', 'shandian'])
  equip(target, 'lanyinjia')
  useCard(user, 'sha', target)
  expect([listCards(target), target.hp]).toEqual(['du', 4])
})

test.each([
  ['does not use 南蛮入侵 if it would kill a friend', 1, 'nanman'],
  ['uses 南蛮入侵 if its friend survives', 2, ''],
])('the AI %s', (_name, hp, left) => {
  const [, user, friend, ...foes] = sit(['guanyu'], ['guanyu', 'nanman'], ['guanyu'], ['guanyu'], ['guanyu'])
  friend.hp = hp
  for (const foe of foes) foe.identity = 'zhong'
  play(() => user.phaseUse())
  expect(listCards(user)).toBe(left)
})

test.each(['simayi', 'sp_zhangjiao'])('at the last hit point, the AI does not let %s replace a judged card with 毒', (character) => {
  const [seat] = sit([character], ['guanyu'])
  seat.hp = 1
  deal(seat, ['spade', 3, 'du'])
  stack(['heart', 2, 'shan'])
  play(() => seat.judge((card) => (get.color(card) === 'black' ? 2 : -2)))
  expect([listCards(seat), seat.hp]).toEqual(['du', 1])
})
