import { expect, test, vi } from 'vitest'
import { play } from '../../../page.ts'
import { hands, kill, open, table, watchEnd } from './table.ts'

vi.hoisted(() => (window.setup = { options: { versus_mode: 'siguo' } }))

/** The person, their teammate, and the pairs of the other kingdoms, with these treasures. */
const kingdoms = (...treasures: number[]): Player[] => {
  const { me } = (table('siguo'), game)
  const seats = [me, ...me.getFriends(), ...me.getEnemies().sort((a, b) => a.side.localeCompare(b.side))]
  seats.forEach((seat, i) => (seat.storage.longchuanzhibao = treasures[i] ?? 0))
  return seats
}
const held = (seats: Player[]): number[] => seats.map(({ storage }) => storage.longchuanzhibao)

test('damage takes one treasure and a kill all, both teammates draw, and four win only when a round begins', () => {
  const [me, mate, foe] = kingdoms(1, 0, 3, 1)
  const end = watchEnd()
  play(() => foe.damage(me))
  kill(foe, me)
  expect([held([me, foe]), hands(me, mate), mate.classList.contains('current_action'), end.won]).toEqual([[4, 0], [7, 7], true, undefined])
  play(() => _status.event.trigger('roundStart'))
  expect(end.won).toBe(true)
})

test.each<[killer: string, after: number[]]>([
  ['teammate', [0, 0, 5]],
  ['nobody', [0, 1, 4]],
  ['a dead enemy', [0, 1, 4]],
])('killed by %s, a seat leaves its treasures to the richest', (killer, after) => {
  const [me, mate, rich, , other] = kingdoms(1, 1, 3)
  if (killer === 'a dead enemy') kill(other)
  kill(me, killer === 'teammate' ? mate : killer === 'nobody' ? undefined : other)
  expect(held([me, mate, rich])).toEqual(after)
})

test('all turn against the kingdom that is about to win', () => {
  const [me, mate, foe, , other] = kingdoms(4, 0, 1)
  expect([mate, other].map((seat) => get.rawAttitude!(foe, seat))).toEqual([-20, 0])
  expect([mate, foe].map((seat) => get.rawAttitude!(me, seat))).toEqual([6, 0])
})

test('realgar wine of a lone seat strengthens only the next card, whichever it is', () => {
  const [me, mate, foe] = kingdoms()
  kill(mate)
  play(() => game.players.forEach((seat) => seat.lose(seat.getCards('h'))))
  play(() => {
    me.useCard({ name: 'xionghuangjiu' }, me)
    for (const name of ['nanman', 'sha']) me.useCard({ name }, foe)
  })
  expect(foe.hp).toBe(1)
})

test('a kingdom without characters is told before anybody chooses', () => {
  lib.config.banned = Object.keys(lib.character).filter((id) => lib.character[id][1] === 'wu')
  open('siguo')
  expect(ui.dialog!.textContent).toContain('可选武将不足')
})

test('兴棹 with three treasures spares the teammate its judgement', () => {
  const [me, mate] = kingdoms(2, 1)
  me.addSkill('xingzhao')
  play(() => mate.addJudge('lebu', mate.getCards('h')[0]))
  play(() => mate.phaseJudge())
  expect(mate.countCards('j')).toBe(1)
})
