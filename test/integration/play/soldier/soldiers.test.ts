import { expect, test } from 'vitest'
import { choose, findSelectable, play, press, runUntilAsked, sit } from '../../../page.ts'

const sitTable = (count: number, ...hand: string[]): Player[] =>
  sit(['sunquan', ...hand], ...Array.from({ length: count - 1 }, (): [string] => ['zhangfei']))

test('every seat gets different soldiers, and each soldier prevents damage once', () => {
  const [me, foe] = sitTable(8)
  play(() => _status.event.trigger('gameStart'))
  expect(new Set(game.players.flatMap((seat) => seat.storage.soldier)).size).toBe(24)
  foe.storage.soldier = ['qingqibing', 'junyi']
  foe.addSkill('qingqibing')
  play(() => [1, 2, 3].forEach(() => foe.damage(me)))
  expect([foe.hp, foe.hasSkill('qingqibing')]).toEqual([3, false])
})

test('a player can keep a soldier and take the damage', () => {
  const [me, foe] = sitTable(2)
  me.addSkill('soldier')
  me.storage.soldier = ['junyi']
  choose(() => me.damage(foe), '取消')
  expect([me.hp, me.storage.soldier]).toEqual([3, ['junyi']])
})

test('an attack of the spearman can have only one distant target', () => {
  const seats = sitTable(8, 'sha')
  const [me] = seats
  me.addSkill('changqiangbing')
  me.$equip(game.createCard('qilin'))
  runUntilAsked(() => me.phaseUse())
  press(me.getCards('h')[0])
  press(seats[4])
  press(seats[1])
  expect(findSelectable(seats).filter((seat) => !ui.selected.targets.includes(seat))).toEqual([seats[2], seats[6], seats[7]])
})

test.each([
  ['takes no damage from a normal attack', undefined, 4],
  ['takes more damage from fire', 'fire', 2],
] as const)('the sailor %s', (_name, nature, hp) => {
  const [me, foe] = sitTable(2)
  foe.addSkill('shuijun')
  play(() => foe.damage(me, nature))
  expect(foe.hp).toBe(hp)
})

test('the axeman discards armour and deals more damage', () => {
  const [me, foe] = sitTable(2, 'zhuge')
  me.addSkill(['fubing', 'qixiebing'])
  me.$equip(game.createCard('qinggang'))
  foe.directequip([game.createCard('renwang'), game.createCard('qilin')])
  play(() => me.useCard({ name: 'sha' }, foe))
  play(() => me.equip(me.getCards('h')[0]))
  expect([foe.hp, me.getCards('e').map(({ name }) => name)]).toEqual([2, ['zhuge']])
})
