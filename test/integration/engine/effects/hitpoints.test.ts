import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'
import { recordTriggers } from './record.ts'

interface HitPointCase {
  /** The victim's hit points, maximum hit points and armour before `act`. The default is 4, 4 and 0. */
  before?: [hp: number, maxHp?: number, hujia?: number]
  /** Whether the victim has half a hit point more than `maxHp`. Undefined in games without half points. */
  half?: boolean
  act: (victim: Player, source: Player) => void
  triggers: string
  after: [hp: number, maxHp: number, hujia: number]
}

const hitPointCases: Record<string, HitPointCase> = {
  'damage costs hit points': {
    act: (victim, source) => victim.damage(source, 2, 'fire'),
    triggers: 'damage(changeHp damage)',
    after: [2, 4, 0],
  },
  'damage beyond the armour costs hit points': {
    before: [4, 4, 2],
    act: (victim) => victim.damage(3),
    triggers: 'damage(changeHujia() changeHp damage)',
    after: [3, 4, 0],
  },
  'armour absorbs damage': {
    before: [4, 4, 2],
    act: (victim) => victim.damage(),
    triggers: 'damage(changeHujia() changeHp damageZero',
    after: [4, 4, 1],
  },
  'poison damage skips `damageBefore` and `damageAfter`': {
    act: (victim) => victim.damage('poison'),
    triggers: 'changeHp damage',
    after: [3, 4, 0],
  },
  'damage with `notrigger` skips all damage triggers': {
    act: (victim) => victim.damage('notrigger'),
    triggers: 'changeHp',
    after: [3, 4, 0],
  },
  'a seat dies if damage takes its last hit point': {
    before: [1],
    act: (victim) => victim.damage(2),
    triggers: 'damage(changeHp damage dying(dying die()))',
    after: [-1, 4, 0],
  },
  'a dead seat takes no damage': {
    before: [1],
    act: (victim) => {
      for (const num of [2, 1]) victim.damage(num)
    },
    triggers: 'damage(changeHp damage dying(dying die()))',
    after: [-1, 4, 0],
  },
  'recovery restores hit points': { before: [1], act: (victim) => victim.recover(2), triggers: 'recover(changeHp)', after: [3, 4, 0] },
  'recovery stops at the maximum': { before: [2], act: (victim) => victim.recover(3), triggers: 'recover(changeHp)', after: [4, 4, 0] },
  'recovery of 0 hit points fires no triggers': { before: [2], act: (victim) => victim.recover(0), triggers: '', after: [2, 4, 0] },
  'loseHp ignores armour': { before: [4, 4, 1], act: (victim) => victim.loseHp(), triggers: 'loseHp(changeHp)', after: [3, 4, 1] },
  'a seat dies if loseHp takes its last hit point': {
    before: [1],
    act: (victim) => victim.loseHp(),
    triggers: 'loseHp(changeHp dying(dying die()))',
    after: [0, 4, 0],
  },
  'changeHujia adds armour': { act: (victim) => victim.changeHujia(), triggers: 'changeHujia()', after: [4, 4, 1] },
  'a lower maximum removes the hit points above it': { act: (victim) => victim.loseMaxHp(), triggers: 'loseMaxHp()', after: [3, 3, 0] },
  'a seat dies if its maximum hit points fall to 0': {
    before: [1, 1],
    act: (victim) => victim.loseMaxHp(),
    triggers: 'loseMaxHp(die())',
    after: [0, 0, 0],
  },
  'a higher maximum does not restore hit points': { act: (victim) => victim.gainMaxHp(2), triggers: 'gainMaxHp()', after: [4, 6, 0] },
  'a seat draws a card if its maximum hit points are rounded down from 3.5 to 3': {
    half: false,
    act: (victim) => victim.loseMaxHp(),
    triggers: 'loseMaxHp(doubleDraw(draw(gain())))',
    after: [3, 3, 0],
  },
  'a seat draws no card if its maximum hit points fall from 4.5 to 4': {
    half: true,
    act: (victim) => victim.loseMaxHp(),
    triggers: 'loseMaxHp()',
    after: [4, 4, 0],
  },
  'loseMaxHp(true) lowers the maximum from 4.5 to 3.5': {
    half: true,
    act: (victim) => victim.loseMaxHp(true),
    triggers: 'loseMaxHp()',
    after: [3, 3, 0],
  },
}
test.each(Object.entries(hitPointCases))('%s', (_name, { before: [hp, maxHp = 4, hujia = 0] = [4], half, act, triggers, after }) => {
  const [source, victim] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  stack(['heart', 5, 'tao'])
  Object.assign(victim, { hp, maxHp, hujia, singleHp: half })

  expect(recordTriggers(() => act(victim, source))).toBe(triggers)

  expect([victim.hp, victim.maxHp, victim.hujia]).toEqual(after)
})

test('skills that react to a recovery only count the missing hit points', () => {
  const [seat] = sit(['guanyu'], ['guanyu'])
  seat.hp = seat.maxHp - 1
  const counted: number[] = []
  lib.skill.probe = { trigger: { player: 'recoverAfter' }, forced: true, content: [({ trigger }) => void counted.push(trigger.num)] }
  seat.addSkill('probe')
  play(() => void seat.recover(3))
  expect(counted).toEqual([1])
})
