import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

let definedSkills = 0

/** Defines a skill with a new id, and returns the id. */
const defineSkill = (info: Skill = {}): string => {
  const id = `probe${++definedSkills}`
  lib.skill[id] = info
  return id
}
const findListeners = (seat: Player, name: string): string[] | undefined => lib.hook[`${seat.playerid}_player_${name}`]

test('a skill is gained and lost together with the skills in its `group`', () => {
  const [seat] = sit(['caocao'])
  const inits: string[] = []
  const init = (_seat: Player, id: string): void => {
    inits.push(id)
  }
  const companion = defineSkill({ init, trigger: { player: 'phaseBegin' } })
  const main = defineSkill({ init, group: companion, trigger: { global: ['damageEnd', 'loseEnd'] } })
  seat.addSkill(main)
  seat.addSkill(main)

  expect(inits).toEqual([companion, main])
  expect([seat.skills.includes(companion), seat.hasSkill(companion)]).toEqual([false, true])
  expect([findListeners(seat, 'phaseBegin'), lib.hook.globaltrigger.loseEnd[seat.playerid]]).toEqual([[companion], [main]])

  seat.removeSkill(main)
  expect([findListeners(seat, 'phaseBegin'), lib.hook.globaltrigger.loseEnd, seat.hasSkill(companion)]).toEqual([
    undefined,
    undefined,
    false,
  ])
})

test('replays do not call the `init` and `onremove` functions of skills', () => {
  const [seat] = sit(['caocao'])
  const ran: string[] = []
  const recordCall = (_seat: Player, id: string): void => void ran.push(id)
  const id = defineSkill({ init: recordCall, onremove: recordCall })
  _status.video = true
  seat.addSkill(id)
  seat.removeSkill(id)
  expect([ran, seat.hasSkill(id)]).toEqual([[], false])
})

test.each<[string, Expiry | undefined, string[]]>([
  ['the end of the turn', undefined, ['drawBegin', 'phaseAfter']],
  ['one of two triggers occurs', ['probeOne', 'probeTwo'], ['drawBegin', 'probeTwo']],
  ['its owner draws cards', { player: 'drawBegin' }, ['phaseAfter', 'drawBegin']],
])('a temporary skill lasts until %s', (_, expire, [before, end]) => {
  const [first, second] = sit(['caocao'], ['caocao'])
  const id = defineSkill({ trigger: { player: before } })
  second.addTempSkill(id, expire)
  const seen: boolean[] = []

  play(() => {
    const event = game.createEvent('probe', false)
    event.player = first
    event.setContent([
      () => event.trigger(before),
      () => {
        seen.push(second.hasSkill(id))
        event.player = second
        event.trigger(end)
      },
      () => {
        seen.push(second.hasSkill(id))
      },
    ])
  })

  expect([seen, second.initedSkills.includes(id)]).toEqual([[true, false], false])
})

test('addTempSkill ignores a skill that the seat already owns, even if the skill is disabled', () => {
  const [seat] = sit(['caocao'])
  const own = defineSkill()
  seat.addSkill(own)
  seat.disableSkill('seal', own)
  seat.addTempSkill(own)
  seat.enableSkill('seal')
  expect([seat.skills.includes(own), own in seat.tempSkills]).toEqual([true, false])
})

test('unknown skills are never gained', () => {
  const [seat] = sit(['caocao'])
  const before = seat.getSkills()
  seat.addSkill('nothing')
  seat.addTempSkill('nothing')
  seat.addAdditionalSkill('jianxiong', ['nothing'])
  expect(seat.getSkills()).toEqual(before)
})

test('granted skills are removed with the skill that granted them', () => {
  const [seat] = sit(['caocao'])
  const [source, first, second, third] = [defineSkill(), defineSkill(), defineSkill(), defineSkill()]
  seat.addSkill(source)
  seat.addAdditionalSkill(source, first)
  seat.addAdditionalSkill(source, [second, third])
  expect([first, second, third].map((id) => seat.hasSkill(id))).toEqual([false, true, true])
  seat.removeAdditionalSkill(source, second)
  expect([second, third].map((id) => seat.hasSkill(id))).toEqual([false, true])
  seat.removeSkill(source)
  expect([seat.hasSkill(third), seat.additionalSkills]).toEqual([false, {}])
})

test('a used limited skill stays used when a seat gains it again', () => {
  const [seat] = sit(['caocao'])
  const id = defineSkill({
    limited: true,
    mark: true,
    intro: { content: 'limited' },
    init: (player, skill) => {
      player.storage[skill] = false
    },
  })
  seat.addSkill(id)
  expect([seat.hasSkill(id), id in seat.marks]).toEqual([true, true])
  seat.awakenSkill(id)
  expect([seat.hasSkill(id), id in seat.marks, seat.storage[id]]).toEqual([false, false, true])
  seat.removeSkill(id)
  expect(seat.addSkill(id)).toBe(undefined)
  expect([seat.hasSkill(id), id in seat.marks]).toEqual([false, false])
  seat.restoreSkill(id)
  expect([seat.hasSkill(id), id in seat.marks]).toEqual([true, true])
})

test('if two skills conflict, the first is disabled', () => {
  const [seat] = sit(['caocao'])
  const [first, second, alone] = [defineSkill(), defineSkill(), defineSkill()]
  lib.config.customforbid = [[first, second], [alone]]
  seat.addSkill([first, second, alone], true)
  expect(seat.getSkills().slice(-2)).toEqual([second, alone])
  seat.removeSkill(second)
  expect(seat.forbiddenSkills).toEqual({})
  seat.name2 = 'guanyu'
  seat.checkConflict()
  expect(seat.forbiddenSkills).toEqual({ [alone]: [] })
  lib.config.customforbid = []
})

test('cards that a skill has stored go to the discard pile when the skill is removed', () => {
  const [seat] = sit(['caocao'])
  const ids = [defineSkill({ onremove: 'lose' }), defineSkill({ mark: true, intro: { onunmark: 'throw' } })]
  for (const id of ids) {
    const cards = ['sha', 'tao'].map((name) => ui.create.card(ui.special).init(['heart', 3, name]))
    seat.addSkill(id)
    seat.storage[id] = cards.slice()
    seat.removeSkill(id)
    expect(cards.map((card) => get.position(card))).toEqual(['d', 'd'])
  }
})

test('getSkills includes temporary skills, but getOriginalSkills does not', () => {
  const [seat] = sit(['xiahoudun'])
  const [granted, temporary, concealed, worn] = [defineSkill(), defineSkill(), defineSkill(), defineSkill()]
  lib.card.probe_bow = { type: 'equip', subtype: 'equip1', skills: [worn] }
  ui.create.card(seat.node.equips).init(['club', 1, 'probe_bow'])
  seat.addAdditionalSkill('hidden:probe', [granted])
  seat.addTempSkill(temporary)
  seat.hiddenSkills.push(concealed)
  seat.disableSkill('seal', 'ganglie')
  expect(seat.getSkills()).toEqual([temporary, worn])
  expect(seat.getSkills(true, false, false)).toEqual(['ganglie', granted, temporary, concealed])
  expect(seat.getSkills('e')).toEqual([worn])
  expect(seat.get('s')).toEqual([granted, temporary, worn])
  expect([seat.getStockSkills(), seat.getStockSkills(true), seat.getOriginalSkills()]).toEqual([[], ['ganglie'], ['ganglie']])
})

test('a skill with `hookTrigger` can observe and block the other skills of its owner', () => {
  const [seat, other] = sit(['caocao'], ['caocao'])
  const logged: unknown[] = []
  const ran: string[] = []
  const quiet = defineSkill({
    trigger: { player: 'probeQuiet' },
    forced: true,
    content: [
      () => {
        ran.push('quiet')
      },
    ],
  })
  const loud = defineSkill({
    trigger: { player: 'probeLoud' },
    forced: true,
    logTarget: () => other,
    content: [
      () => {
        ran.push('loud')
      },
    ],
  })
  const watcher = defineSkill({
    hookTrigger: { block: (_event, _player, _name, id) => id === quiet, log: (_player, id, targets) => logged.push(id, targets) },
  })
  Object.assign(lib.translate, { [quiet]: '静', [loud]: '响' })
  seat.addSkill([watcher, quiet, loud])

  play(() => {
    const event = game.createEvent('probe', false)
    event.player = seat
    event.setContent([() => event.trigger('probeQuiet'), () => event.trigger('probeLoud')])
  })

  expect([ran, logged]).toEqual([['loud'], [loud, [other]]])
  expect(ui.sidebar.firstChild!.textContent).toBe('曹操对曹操发动了【响】')
  seat.removeSkill(watcher)
  expect(seat._hookTrigger).toBe(undefined)
})
