import { beforeEach, expect, test } from 'vitest'
import { ask, labels, play, press, sit } from '../../../page.ts'

let first: Player
let second: Player
let order: string[]
beforeEach(() => {
  ;[first, second] = sit(['caocao'], ['guanyu'])
  order = []
})

/** Files a skill that notes its name and its owner's place. */
const hear = (id: string, skill: Skill = {}): string => {
  lib.skill[id] = { trigger: { global: 'loseHpEnd' }, ...skill, content: [({ player }) => void order.push(id + player.dataset.position)] }
  lib.translate[id] = id
  return id
}

test.each([false, true])(
  'skills react by priority, then forced ones, then by seat from the one it happens to (compatible: %s)',
  (compatible) => {
    const ids = [hear('late', { priority: -1 }), hear('plain'), hear('forced', { forced: true }), hear('early', { priority: 1 })]
    for (const seat of [first, second]) seat.addSkill(ids)
    lib.config.compatiblemode = compatible
    play(() => second.loseHp())
    lib.config.compatiblemode = false
    expect(order).toEqual(['early1', 'early0', 'forced1', 'forced0', 'plain1', 'plain0', 'late1', 'late0'])
  },
)

test('within a seat: role by role, its own skills before those of everybody, and what hears any seat last', () => {
  const roles = ['global', 'target', 'source', 'player'] as const
  // Gained in the opposite order.
  for (const role of roles) {
    const skill: Skill = { trigger: { [role]: 'probeEnd' }, forced: true }
    game.addGlobalSkill(hear('everybody:' + role, skill))
    first.addSkill(hear('own:' + role, skill))
  }
  first.addSkill([
    hear('twice', { trigger: { target: 'probeEnd', player: 'probeEnd' }, forced: true }),
    hear('aimed', { trigger: { player: 'useCardToEnd' }, priority: -1 }),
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
  for (const role of roles) game.removeGlobalSkill('everybody:' + role)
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

test('whose optional skills are next chooses among them, and may decline each', () => {
  first.addSkill([
    hear('some', { frequent: true }),
    hear('more'),
    hear('never', { filter: () => false }),
    hear('on nobody', { among: () => [] }),
    hear('last', { priority: -1, frequent: true }),
  ])
  ask(() => second.loseHp())
  expect([ui.dialog!.textContent, labels()]).toEqual(['选择下一个触发的技能', ['some', 'more', 'last']])
  press('last')
  press('more')
  press('取消')
  expect(order).toEqual(['last0', 'some0'])
})

test('a skill whose filter breaks does not react, and the others do', () => {
  const told: unknown[] = []
  game.reportError = (_error, culprit) => void told.push(culprit!.id)
  const broken = (): never => {
    throw new Error('broken filter')
  }
  first.addSkill([hear('broken', { filter: broken }), hear('more', { frequent: true })])
  play(() => second.loseHp())
  expect([order, new Set(told)]).toEqual([['more0'], new Set(['broken'])])
})

test('a skill that is gained, lost, blocked or silenced meanwhile', () => {
  const gained = hear('gained')
  const lost = hear('lost', { forced: true })
  const blocked = hear('blocked', { forced: true })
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
  second.addSkill(hear('silenced'))
  play(() => second.loseHp())
  expect(order).toEqual([])
  play(() => second.loseHp())
  expect(order).toEqual(['gained0'])
})

test.each<[Expiry, number]>([
  ['loseHpEnd', 1],
  [{ player: 'loseHpEnd' }, 3],
  [['phaseAfter', 'loseHpAfter'], 1],
  [(event) => event.player.hp < 3, 2],
])('a skill until %j reacts to the losses of others %i times', (expiry, times) => {
  first.addTempSkill(hear('temp', { forced: true, trigger: { global: 'loseHpBegin' } }), expiry)
  for (let i = 0; i < 3; i++) play(() => second.loseHp())
  expect(order.length).toBe(times)
})

test.each<[answer: unknown, fires: number]>([
  [true, 1],
  [1, 1],
  [0, 0],
  [undefined, 0],
])('the computer uses a skill whose check answers %j: %i times', (answer, fires) => {
  first.addSkill(hear('checked', { check: () => answer }))
  play(() => second.loseHp())
  expect(order.length).toBe(fires)
})

test('a skill fires by itself until the person wants to be asked', () => {
  first.addSkill(hear('often', { frequent: true }))
  ask(() => second.loseHp())
  expect(order).toEqual(['often0'])
  lib.config.autoskilllist = ['often']
  ask(() => second.loseHp())
  expect(labels()).toEqual(['确定', '取消'])
  press('取消')
  lib.config.autoskilllist = []
  expect(order).toEqual(['often0'])
})

test.each<[what: string, skill: Skill, answer: Partial<GameEvent>, heard: string]>([
  ['reacts when it was shown', {}, { revealed: true }, 'asked hidden0'],
  ['rests when its owner did not show it', {}, { cancelled: true }, 'asked'],
  ['asks for itself unseen', { direct: true }, {}, 'hidden0'],
])('a skill of a concealed character %s', (_, skill, answer, heard) => {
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
  first.hiddenSkills = [hear('hidden', skill)]
  first.addSkillTrigger('hidden', true)
  play(() => second.loseHp())
  expect(order.join(' ')).toBe(heard)
})

test('who watches the skills of a seat hears when one has fired', () => {
  const watched: unknown[] = []
  lib.skill.watcher = { hookTrigger: { after: (_event, player, name) => void watched.push(player, name) } }
  const forced = hear('forced', { forced: true, trigger: { player: 'loseHpEnd' } })
  first.addSkill(forced)
  second.addSkill([forced, 'watcher'])
  play(() => {
    first.loseHp()
    second.loseHp()
  })
  expect(watched).toEqual([second, 'loseHpEnd'])
})
