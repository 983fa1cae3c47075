import { beforeEach, expect, test } from 'vitest'
import { play, sit, stack, takeTurn } from '../../../page.ts'

let seat: Player
let other: Player
beforeEach(() => {
  ;[seat, other] = sit(['xiahoudun'], ['guanyu'])
})

test('a sealed seat has only its locked skills until the seal ends', () => {
  Object.assign(lib.skill, { probe_locked: { mod: {} }, probe_rests: {} })
  seat.addSkill(['probe_locked', 'probe_rests'])
  seat.addSkill('fengyin')
  expect(['ganglie', 'probe_rests', 'probe_locked'].filter((skill) => seat.hasSkill(skill))).toEqual(['probe_locked'])
  expect((lib.skill.fengyin.intro!.content as Function)(undefined, seat, 'fengyin')).toBe('失效技能：刚烈')
  seat.removeSkill('fengyin')
  expect([seat.hasSkill('ganglie'), seat.hasSkill('probe_rests'), seat.disabledSkills]).toEqual([true, true, {}])
})

test.each<[string, state: string, aimed: [other: boolean, self: boolean], hp: number]>([
  ['潜行 protects a seat from the cards of others, but not from damage', 'qianxing', [false, true], 3],
  ['免疫 protects a seat from damage, but not from cards', 'mianyi', [true, true], 4],
])('%s', (_name, state, aimed, hp) => {
  lib.card.probe_any = { filterTarget: true }
  seat.addSkill(state)
  stack(['heart', 1, 'shan'])
  play(() => seat.damage(other, 'fire'))
  expect([[other, seat].map((player) => lib.filter.targetEnabled({ name: 'probe_any' }, player, seat)), seat.hp]).toEqual([aimed, hp])
})

test('the limit of a triggered skill is reset after each turn', () => {
  let times = 0
  lib.skill.probe_once = { trigger: { player: 'loseHpEnd' }, usable: 1, forced: true, content: [() => void times++] }
  seat.addSkill('probe_once')
  const loseHpTwice = (): void => {
    for (let i = 0; i < 2; i++) seat.loseHp()
  }
  play(loseHpTwice)
  expect([times, seat.storage.counttrigger]).toEqual([1, { probe_once: 1 }])
  stack(['heart', 1, 'shan'], ['heart', 2, 'shan'])
  play(() => other.phase())
  expect(seat.hasSkill('counttrigger')).toBe(false)
  seat.hp = 4
  play(loseHpTwice)
  expect(times).toBe(2)
  takeTurn(other, () => game.endTurn())
  play(() => seat.loseHp())
  expect(times).toBe(3)
})

test('a character with two forms changes form when its seat turns over, and at its first death', () => {
  Object.assign(lib.character, {
    probe_back: ['female', 'wu', 3, ['dualside']],
    probe_front: ['male', 'wu', 4, ['dualside'], ['dualside:probe_back']],
  })
  Object.assign(lib.translate, { probe_front: '阳', probe_back: '阴' })
  const [dual] = sit(['probe_front'], ['guanyu'])
  const getDualState = (): unknown[] => [dual.name, dual.hp, dual.maxHp, dual.isAlive()]
  play(() => _status.event.trigger('gameStart'))
  dual.hp = 2
  play(() => dual.turnOver())
  expect(getDualState()).toEqual(['probe_back', 3, 3, true])
  play(() => dual.turnOver())
  expect(getDualState()).toEqual(['probe_front', 2, 4, true])
  play(() => dual.die())
  expect([getDualState(), dual.storage.dualside, 'dualside' in dual.marks]).toEqual([['probe_back', 3, 3, true], undefined, false])
  play(() => dual.die())
  expect(dual.isDead()).toBe(true)
})
