import { expect, test } from 'vitest'
import { sit, stack } from '../../../page.ts'
import { hear } from './listen.ts'

interface Case {
  /** Hit points, maximum and armour of the second of two seats, before and after. */
  before?: [hp: number, maxHp?: number, hujia?: number]
  /** Half points count, and one of them is there. */
  half?: boolean
  happens: (victim: Player, source: Player) => void
  heard: string
  after: [hp: number, maxHp: number, hujia: number]
}

const cases: Record<string, Case> = {
  damage: { happens: (victim, source) => victim.damage(source, 2, 'fire'), heard: 'damage(changeHp damage)', after: [2, 4, 0] },
  'armour takes a part': {
    before: [4, 4, 2],
    happens: (victim) => victim.damage(3),
    heard: 'damage(changeHujia() changeHp damage)',
    after: [3, 4, 0],
  },
  'armour takes all': {
    before: [4, 4, 2],
    happens: (victim) => victim.damage(),
    heard: 'damage(changeHujia() changeHp damageZero',
    after: [4, 4, 1],
  },
  poison: { happens: (victim) => victim.damage('poison'), heard: 'changeHp damage', after: [3, 4, 0] },
  'unheard damage': { happens: (victim) => victim.damage('notrigger'), heard: 'changeHp', after: [3, 4, 0] },
  'deadly damage': {
    before: [1],
    happens: (victim) => victim.damage(2),
    heard: 'damage(changeHp damage dying(dying die()))',
    after: [-1, 4, 0],
  },
  recovery: { before: [1], happens: (victim) => victim.recover(2), heard: 'recover(changeHp)', after: [3, 4, 0] },
  'recovery up to the maximum': { before: [2], happens: (victim) => victim.recover(3), heard: 'recover(changeHp)', after: [4, 4, 0] },
  'recovery of nothing': { before: [2], happens: (victim) => victim.recover(0), heard: '', after: [2, 4, 0] },
  loss: { before: [4, 4, 1], happens: (victim) => victim.loseHp(), heard: 'loseHp(changeHp)', after: [3, 4, 1] },
  'loss of the last point': {
    before: [1],
    happens: (victim) => victim.loseHp(),
    heard: 'loseHp(changeHp dying(dying die()))',
    after: [0, 4, 0],
  },
  armour: { happens: (victim) => victim.changeHujia(), heard: 'changeHujia()', after: [4, 4, 1] },
  'a lower maximum': { happens: (victim) => victim.loseMaxHp(), heard: 'loseMaxHp()', after: [3, 3, 0] },
  'a maximum of nothing': { before: [1, 1], happens: (victim) => victim.loseMaxHp(), heard: 'loseMaxHp(die())', after: [0, 0, 0] },
  'a higher maximum': { happens: (victim) => victim.gainMaxHp(2), heard: 'gainMaxHp()', after: [4, 6, 0] },
  'half a point less, and a card for it': {
    half: false,
    happens: (victim) => victim.loseMaxHp(),
    heard: 'loseMaxHp(doubleDraw(draw(gain())))',
    after: [3, 3, 0],
  },
  'another half point less': { half: true, happens: (victim) => victim.loseMaxHp(), heard: 'loseMaxHp()', after: [4, 4, 0] },
  'whole points by force': { half: true, happens: (victim) => victim.loseMaxHp(true), heard: 'loseMaxHp()', after: [3, 3, 0] },
}
test.each(Object.entries(cases))('%s', (_name, { before: [hp, maxHp = 4, hujia = 0] = [4], half, happens, heard, after }) => {
  const [source, victim] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  stack(['heart', 5, 'tao'])
  Object.assign(victim, { hp, maxHp, hujia, singleHp: half })

  expect(hear(() => happens(victim, source))).toBe(heard)

  expect([victim.hp, victim.maxHp, victim.hujia]).toEqual(after)
})
