import { beforeEach, expect, test } from 'vitest'
import { listLabels, play, press, runUntilAsked, sit } from '../../../page.ts'

let first: Player
let second: Player
let order: string[]
beforeEach(() => {
  ;[first, second] = sit(['caocao'], ['guanyu'])
  order = []
})

/** Defines a skill that records its id and the position of its owner. */
const defineSkill = (id: string, skill: Skill = {}): string => {
  lib.skill[id] = { trigger: { global: 'loseHpEnd' }, ...skill, content: [({ player }) => void order.push(id + player.dataset.position)] }
  lib.translate[id] = id
  return id
}

test.each([
  ['off', false],
  ['on', true],
])('skills react in the order of their priority (compatibility mode %s)', (_name, compatible) => {
  const ids = [
    defineSkill('late', { priority: -1 }),
    defineSkill('plain'),
    defineSkill('forced', { forced: true }),
    defineSkill('early', { priority: 1 }),
  ]
  for (const seat of [first, second]) seat.addSkill(ids)
  lib.config.compatiblemode = compatible
  play(() => second.loseHp())
  lib.config.compatiblemode = false
  expect(order).toEqual(['early1', 'early0', 'forced1', 'forced0', 'plain1', 'plain0', 'late1', 'late0'])
})

test('skills with a `player` trigger react first, then `source`, `target` and `global`', () => {
  const keys = ['global', 'target', 'source', 'player'] as const
  // Add the skills in the reverse of the expected order.
  for (const key of keys) {
    const skill: Skill = { trigger: { [key]: 'probeEnd' }, forced: true }
    game.addGlobalSkill(defineSkill('everybody:' + key, skill))
    first.addSkill(defineSkill('own:' + key, skill))
  }
  first.addSkill([
    defineSkill('twice', { trigger: { target: 'probeEnd', player: 'probeEnd' }, forced: true }),
    defineSkill('aimed', { trigger: { player: 'useCardToEnd' }, priority: -1 }),
  ])
  play(
    () =>
      void Object.assign(game.createEvent('probe').setContent([]), {
        type: 'card',
        card: { name: 'sha' },
        player: first,
        source: first,
        target: first,
      }),
  )
  for (const key of keys) game.removeGlobalSkill('everybody:' + key)
  expect(order).toEqual([
    'aimed0',
    'own:player0',
    'twice0',
    'everybody:player0',
    'own:source0',
    'everybody:source0',
    'own:target0',
    'everybody:target0',
    'everybody:global0',
    'own:global0',
    'everybody:global1',
  ])
})

test('the owner of several optional skills chooses their order, and can decline each', () => {
  first.addSkill([
    defineSkill('some', { frequent: true }),
    defineSkill('more'),
    defineSkill('never', { filter: () => false }),
    defineSkill('on nobody', { among: () => [] }),
    defineSkill('last', { priority: -1, frequent: true }),
  ])
  runUntilAsked(() => second.loseHp())
  expect([ui.dialog!.textContent, listLabels()]).toEqual(['选择下一个触发的技能', ['some', 'more', 'last']])
  press('last')
  press('more')
  press('取消')
  expect(order).toEqual(['last0', 'some0'])
})

test('if the filter of one skill throws an error, the other skills still react', () => {
  const reported: unknown[] = []
  game.reportError = (_error, culprit) => void reported.push(culprit!.id)
  const throwError = (): never => {
    throw new Error('broken filter')
  }
  first.addSkill([defineSkill('broken', { filter: throwError }), defineSkill('more', { frequent: true })])
  play(() => second.loseHp())
  expect([order, new Set(reported)]).toEqual([['more0'], new Set(['broken'])])
})

test('skills gained, lost or disabled during an event do not react to it', () => {
  const gained = defineSkill('gained')
  // The filter of a lost skill must not run, because the skill may have deleted its data.
  const lost = defineSkill('lost', { forced: true, filter: () => order.push('filter') > 0 })
  const blocked = defineSkill('blocked', { forced: true })
  lib.skill.change = {
    trigger: { global: 'loseHpEnd' },
    priority: 1,
    forced: true,
    popup: false,
    content: [
      ({ player, trigger }) => {
        player.removeSkill(lost)
        player.addSkill(gained)
        player.disableSkill('change', blocked)
        trigger.untrigger(false, second)
      },
    ],
  }
  first.addSkill([lost, blocked, 'change'])
  second.addSkill(defineSkill('silenced'))
  play(() => second.loseHp())
  expect(order).toEqual([])
  play(() => second.loseHp())
  expect(order).toEqual(['gained0'])
})

test.each<[string, Expiry, number]>([
  ['can expire at a trigger of any seat', 'loseHpEnd', 1],
  ['that expires at a trigger of its owner ignores triggers of other seats', { player: 'loseHpEnd' }, 3],
  ['can expire at one of several triggers', ['phaseAfter', 'loseHpAfter'], 1],
  ['can expire when a function returns true', (event) => event.player.hp < 3, 2],
])('a temporary skill %s', (_name, expiry, times) => {
  first.addTempSkill(defineSkill('temp', { forced: true, trigger: { global: 'loseHpBegin' } }), expiry)
  for (let i = 0; i < 3; i++) play(() => second.loseHp())
  expect(order.length).toBe(times)
})

test.each<[string, answer: unknown, fires: number]>([
  ['uses', true, 1],
  ['uses', 1, 1],
  ['does not use', 0, 0],
  ['does not use', undefined, 0],
])('the AI %s a skill whose check returns %s', (_name, answer, fires) => {
  first.addSkill(defineSkill('checked', { check: () => answer }))
  play(() => second.loseHp())
  expect(order.length).toBe(fires)
})

test('a frequent skill runs without a question, unless the player wants to be asked', () => {
  first.addSkill(defineSkill('often', { frequent: true }))
  runUntilAsked(() => second.loseHp())
  expect(order).toEqual(['often0'])
  lib.config.autoskilllist = ['often']
  runUntilAsked(() => second.loseHp())
  expect(listLabels()).toEqual(['确定', '取消'])
  press('取消')
  lib.config.autoskilllist = []
  expect(order).toEqual(['often0'])
})

test.each<[what: string, skill: Skill, answer: Partial<GameEvent>, expected: string]>([
  ['reacts after its owner has revealed the character', {}, { revealed: true }, 'asked hidden0'],
  ['does not react if its owner refuses to reveal the character', {}, { cancelled: true }, 'asked'],
  ['with `direct` runs without first asking whether to reveal the character', { direct: true }, {}, 'hidden0'],
])('a skill of a concealed character %s', (_, skill, answer, expected) => {
  lib.skill.reveal = {
    trigger: { player: 'triggerHidden' },
    forced: true,
    popup: false,
    content: [
      ({ trigger }) => {
        order.push('asked')
        Object.assign(trigger, answer)
      },
    ],
  }
  first.addSkill('reveal')
  first.hiddenSkills = [defineSkill('hidden', skill)]
  first.addSkillTrigger('hidden', true)
  play(() => second.loseHp())
  expect(order.join(' ')).toBe(expected)
})

test('`hookTrigger.after` ignores the skills of other seats', () => {
  const watched: unknown[] = []
  lib.skill.watcher = { hookTrigger: { after: (_event, player, name) => void watched.push(player, name) } }
  const forced = defineSkill('forced', { forced: true, trigger: { player: 'loseHpEnd' } })
  first.addSkill(forced)
  second.addSkill([forced, 'watcher'])
  play(() => {
    first.loseHp()
    second.loseHp()
  })
  expect(watched).toEqual([second, 'loseHpEnd'])
})
