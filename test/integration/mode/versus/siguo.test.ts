import { expect, test, vi } from 'vitest'
import { play } from '../../../page.ts'
import { countHands, kill, startBattle, startBattleWithoutTurns, watchResult } from './table.ts'

vi.hoisted(() => (window.setup = { options: { versus_mode: 'siguo' } }))

/** Starts a battle with these treasures. Returns the local player, the teammate, and then the enemies by kingdom. */
const startWithTreasures = (...treasures: number[]): Player[] => {
  const { me } = (startBattleWithoutTurns('siguo'), game)
  const seats = [me, ...me.getFriends(), ...me.getEnemies().sort((a, b) => a.side.localeCompare(b.side))]
  seats.forEach((seat, i) => (seat.storage.longchuanzhibao = treasures[i] ?? 0))
  return seats
}
const listTreasures = (seats: Player[]): number[] => seats.map(({ storage }) => storage.longchuanzhibao)

test('a kingdom with four treasures wins at the start of the next round', () => {
  const [me, mate, foe] = startWithTreasures(1, 0, 3, 1)
  const end = watchResult()
  play(() => foe.damage(me))
  kill(foe, me)
  expect([listTreasures([me, foe]), countHands(me, mate), mate.classList.contains('current_action'), end.won]).toEqual([
    [4, 0],
    [7, 7],
    true,
    undefined,
  ])
  play(() => _status.event.trigger('roundStart'))
  expect(end.won).toBe(true)
})

test.each<[killer: string, after: number[]]>([
  ['a teammate', [0, 0, 5]],
  ['unknown', [0, 1, 4]],
  ['also dead', [0, 1, 4]],
])("a dead seat's treasures go to the seat with the most treasures if the killer is %s", (killer, after) => {
  const [me, mate, rich, , other] = startWithTreasures(1, 1, 3)
  if (killer === 'also dead') kill(other)
  kill(me, killer === 'a teammate' ? mate : killer === 'unknown' ? undefined : other)
  expect(listTreasures([me, mate, rich])).toEqual(after)
})

test('the AI turns against the kingdom that is about to win', () => {
  const [me, mate, foe, , other] = startWithTreasures(4, 0, 1)
  expect([mate, other].map((seat) => get.rawAttitude!(foe, seat))).toEqual([-20, 0])
  expect([mate, foe].map((seat) => get.rawAttitude!(me, seat))).toEqual([6, 0])
})

test('if the teammate is dead, 雄黄酒 strengthens the next card of any kind', () => {
  const [me, mate, foe] = startWithTreasures()
  kill(mate)
  play(() => game.players.forEach((seat) => seat.lose(seat.getCards('h'))))
  play(() => {
    me.useCard({ name: 'xionghuangjiu' }, me)
    for (const name of ['nanman', 'sha']) me.useCard({ name }, foe)
  })
  expect(foe.hp).toBe(1)
})

test('"可选武将不足" appears if all characters of a kingdom are banned', () => {
  lib.config.banned = Object.keys(lib.character).filter((id) => lib.character[id][1] === 'wu')
  startBattle('siguo')
  expect(ui.dialog!.textContent).toContain('可选武将不足')
})

test("兴棹 skips the teammate's judge phase if the team has three treasures", () => {
  const [me, mate] = startWithTreasures(2, 1)
  me.addSkill('xingzhao')
  play(() => mate.addJudge('lebu', mate.getCards('h')[0]))
  play(() => mate.phaseJudge())
  expect(mate.countCards('j')).toBe(1)
})
