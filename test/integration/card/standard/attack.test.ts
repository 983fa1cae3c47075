import { expect, test } from 'vitest'
import { equip, listCards, sit, stack, useCard } from '../../../page.ts'

interface AttackCase {
  attacker?: string[]
  weapon?: string[]
  defender?: string[]
  armour?: string[]
  sha?: PileRow
  judged?: PileRow
  /** Fields that are added to the attack event. */
  fields?: Partial<GameEvent>
  /** The number of hit points that the defender loses. */
  lost: number
  /** The attacker's hand, and the defender's hand and equipment, after the attack. */
  left?: [attacker: string, defender: string]
}

/** A skill that adds the fields of the test case to the attacks of its owner. */
lib.skill.fields = {
  trigger: { player: 'shaBegin' },
  silent: true,
  content: [({ trigger }) => void Object.assign(trigger, lib.skill.fields.$fields)],
}
game.finishSkill('fields')

const BLACK: PileRow = ['club', 9, 'sha']
const RED: PileRow = ['heart', 10, 'sha']

test.each<[string, AttackCase]>([
  ['a dodge prevents the damage of an attack', { defender: ['shan'], lost: 0, left: ['', ''] }],
  ['an attack without a dodge deals damage', { defender: ['sha'], lost: 1, left: ['', 'sha'] }],
  ['one dodge is not enough if two are required', { defender: ['shan'], fields: { shanRequired: 2 }, lost: 1, left: ['', 'shan'] }],
  [
    'two dodges prevent the damage if two are required',
    { defender: ['shan', 'shan', 'shan'], fields: { shanRequired: 2 }, lost: 0, left: ['', 'shan'] },
  ],
  ['a direct hit cannot be dodged', { defender: ['shan'], fields: { directHit: true }, lost: 1, left: ['', 'shan'] }],
  ['an attack counts as dodged if a skill sets `skipShan`', { fields: { skipShan: true, shanRequired: 3 }, lost: 0 }],

  ['仁王盾 stops a black attack', { armour: ['renwang'], sha: BLACK, lost: 0 }],
  ['仁王盾 does not stop a red attack', { armour: ['renwang'], sha: RED, lost: 1 }],
  ['青釭剑 ignores 仁王盾', { weapon: ['qinggang'], armour: ['renwang'], sha: BLACK, lost: 1 }],
  ['八卦阵 dodges after a red judgement', { armour: ['bagua'], judged: ['heart', 2, 'tao'], lost: 0 }],
  ['八卦阵 does not dodge after a black judgement', { armour: ['bagua'], judged: ['spade', 2, 'tao'], lost: 1 }],
  [
    'a seat can play a dodge after a black judgement of 八卦阵',
    { armour: ['bagua'], defender: ['shan'], judged: ['spade', 2, 'tao'], lost: 0 },
  ],
  ['青釭剑 ignores 八卦阵', { weapon: ['qinggang'], armour: ['bagua'], judged: ['heart', 2, 'tao'], lost: 1 }],

  [
    '贯石斧 hits despite a dodge if the attacker discards two cards',
    { weapon: ['guanshi'], attacker: ['sha', 'sha', 'sha'], defender: ['shan'], lost: 1, left: ['sha', ''] },
  ],
  [
    '贯石斧 cannot be discarded for its own effect',
    { weapon: ['guanshi'], attacker: ['sha'], defender: ['shan'], lost: 0, left: ['sha', ''] },
  ],
  [
    '青龙偃月刀 attacks again after every dodge',
    { weapon: ['qinglong'], attacker: ['sha', 'sha', 'sha'], defender: ['shan', 'shan'], lost: 1, left: ['sha', ''] },
  ],
  ['寒冰剑 discards cards instead of dealing damage', { weapon: ['hanbing'], defender: ['sha', 'sha'], lost: 0, left: ['', ''] }],
  ['麒麟弓 discards a horse', { weapon: ['qilin'], armour: ['chitu', 'renwang'], sha: RED, lost: 1, left: ['', 'renwang'] }],
])('%s', (_name, { attacker = [], weapon = [], defender = [], armour = [], sha = RED, judged, fields, lost, left }) => {
  const [user, target] = sit(['guanyu', ...attacker], ['guanyu', ...defender])
  equip(user, ...weapon)
  equip(target, ...armour)
  if (judged) stack(judged)
  lib.skill.fields.$fields = fields
  user.addSkill('fields')

  useCard(user, sha, target)

  expect(target.maxHp - target.hp).toBe(lost)
  if (left) expect([listCards(user), listCards(target, 'he')]).toEqual(left)
})
