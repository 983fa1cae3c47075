import { beforeEach, expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'
import { recordTriggers } from './record.ts'

let seats: Player[]
beforeEach(() => {
  seats = sit(['guanyu', 'sha'], ['guanyu', 'sha', 'shan'], ['guanyu'], ['guanyu'])
})

test('link(true) and turnOver(true) do nothing if the seat is already chained or turned over', () => {
  const [seat] = seats
  const changeStates = (): void => {
    seat.turnOver(false)
    seat.turnOver(true)
    seat.link(true)
  }
  expect(recordTriggers(changeStates)).toBe('turnOver() link()')
  expect([seat.isTurnedOver(), seat.isLinked()]).toEqual([true, true])
  expect([seat.turnOver(true), seat.link(true)]).toEqual([undefined, undefined])
  expect(recordTriggers(() => seat.link())).toBe('link()')
  expect(seat.isLinked()).toBe(false)
})

test('a seat that left the game for two reasons returns only after both have ended', () => {
  const [, seat] = seats
  const states: boolean[] = []
  for (const act of [
    () => seat.out(2),
    () => seat.out('probe'),
    () => seat.in(1),
    () => seat.in(),
    () => seat.in('probe'),
    () => seat.out(),
    () => seat.in(true),
  ]) {
    act()
    states.push(seat.isOut())
  }
  expect(states).toEqual([true, true, true, true, false, true, false])
})

test('a seat leaves the ring of living seats when it dies, and returns when it is revived', () => {
  const [before, victim, after] = seats
  // Nobody gets a reward for killing a renegade.
  victim.identity = 'nei'
  _status.roundStart = victim
  victim.addTempSkill('qianxing')
  victim.markSkill('qianxing')

  expect(recordTriggers(() => victim.die({ source: before }))).toBe('die()')
  expect([before.next, after.previous, _status.roundStart, game.dead, game.players.length]).toEqual([after, before, after, [victim], 3])
  expect([
    victim.countCards(),
    ui.discardPile.childElementCount,
    victim.hasSkill('qianxing'),
    victim.marks,
    before.getStat('kill'),
  ]).toEqual([0, 2, false, {}, 1])

  for (const hp of [9, 1]) victim.revive(hp)
  expect([before.next, after.previous, game.dead, game.players]).toEqual([victim, victim, [], [before, after, seats[3], victim]])
  expect([victim.hp, victim.isAlive()]).toEqual([4, true])
})

test('a card rescues a dying seat', () => {
  const [, victim] = seats
  victim.getCards()[0].init(['heart', 5, 'tao'])
  expect(recordTriggers(() => victim.loseHp(4))).toBe('loseHp(changeHp dying(dying useCard(lose() useCard tao(recover(changeHp)))))')
  expect([victim.hp, _status.dying]).toEqual([1, []])
})

test('addExpose never raises `ai.shown` above 0.95', () => {
  const [seat] = seats
  seat.identityShown = false
  const shown = [0.7, 0.99, 1].map((known) => {
    seat.ai.shown = known
    return seat.addExpose(0.5).ai.shown
  })
  expect(shown).toEqual([0.95, 0.95, 1])
})

test('calling `skip("draw")` twice skips only one draw', () => {
  const [seat] = seats
  stack(['heart', 5, 'tao'], ['heart', 5, 'tao'])
  seat.skip('draw')
  seat.skip('draw')
  play(() => {
    seat.draw()
    seat.draw()
  })
  expect(seat.countCards()).toBe(2)
})

/** All random effects of `getBuff` and `getDebuff`. `kind` is the number of the effect. */
const randomEffects: [method: 'getBuff' | 'getDebuff', effect: string, kind: number, triggers: string][] = [
  ['getBuff', 'draw a card', 1, 'draw(gain())'],
  ['getBuff', 'restore a hit point', 2, 'recover(changeHp)'],
  ['getBuff', 'add armour', 3, 'changeHujia()'],
  ['getBuff', 'give 潜行', 4, ''],
  ['getBuff', 'discard a delayed trick', 5, 'discard(lose() discard)'],
  ['getBuff', 'turn the seat face up', 6, 'turnOver()'],
  ['getDebuff', 'discard a card', 1, 'discard(lose() discard)'],
  ['getDebuff', 'take a hit point', 2, 'loseHp(changeHp)'],
  ['getDebuff', 'deal damage', 3, 'damage(changeHp damage)'],
  ['getDebuff', 'chain the seat', 4, 'link()'],
  ['getDebuff', 'give 封印', 5, ''],
  ['getDebuff', 'add a delayed trick', 6, 'addJudge()'],
]
test.each(randomEffects)('%s can %s', (method, _effect, kind, triggers) => {
  const [seat] = seats
  lib.card.probe_delay = { type: 'delay', effect: [] }
  lib.inpile = ['probe_delay']
  stack(['heart', 5, 'tao'])
  seat.hp = 3
  seat.classList.add('turnedover')
  if (method === 'getBuff') seat.node.judges.append(ui.create.card().init(['spade', 1, 'probe_delay']))
  const others = [1, 2, 3, 4, 5, 6].filter((other) => other !== kind)
  expect(recordTriggers(() => seat[method](false, ...others))).toBe(triggers)
  expect([seat.hasSkill('qianxing'), seat.hasSkill('fengyin')]).toEqual([
    method === 'getBuff' && kind === 4,
    kind === 5 && method === 'getDebuff',
  ])
})

test('getDebuff does not take the last hit point if another effect is possible', () => {
  const [seat] = seats
  lib.card.probe_delay = { type: 'delay', effect: [] }
  lib.inpile = ['probe_delay']
  seat.hp = 1
  expect(recordTriggers(() => seat.getDebuff(1, 4, 5))).toBe('addJudge()')
})
