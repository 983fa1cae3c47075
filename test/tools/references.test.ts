import { expect, test } from 'vitest'
import { findDangling } from '../../tools/lint/references.mjs'

const otherPack = {
  text: 'event.trigger(num ? "damage" : "damageZero"); game.createEvent("duel"); lib.skill.late = {}; seat.storage.told = 1',
  bodies: ['draw'],
  messages: ['chat'],
  record: { card: { sha: {} }, translate: { sha: '杀' }, extras: { skill: { lent: { subSkill: { part: {} } } } } },
}

test('the check for dangling references reports names that are used but not defined', () => {
  const record = {
    character: { hero: ['male', 'wei', 4, ['own', 'noHeld']] },
    card: { bow: { skills: ['late', 'noWorn'] } },
    list: [['club', 1, 'noRow']],
    translate: { own: '技', own_info: '你可以将【杀】当火【杀】或【无名】使用，然后获得【技】。' },
    skill: {
      own: { group: ['lent_part', 'noGroup'], inherit: 'noParent', viewAs: { name: 'noCard' } },
      other: { viewAs: 'sha', subSkill: { ear: { trigger: { player: ['damageZero', 'drawEnd', 'duelAfter', 'shaBegin', 'drwEnd'] } } } },
    },
  }
  const text =
    'seat.addTempSkill("noGiven", { player: "never" }); seat.addSkill("own" + 2); seat.addAdditionalSkill("source", ["lent"]); seat.storage.told + seat.storage.own > seat.storage.tolled; game.send("chat"); game.send("server", "key"); game.broadcast("chta")'
  const names = findDangling([otherPack, { record, text, bodies: [] }]).map(({ name }: { name: string }) => name)
  expect(names.sort()).toEqual([
    'chta',
    'drwEnd',
    'hero',
    'never',
    'noCard',
    'noGiven',
    'noGroup',
    'noHeld',
    'noParent',
    'noRow',
    'noWorn',
    'tolled',
    '无名',
  ])
})

test('the check for dangling references reports a default pack that uses a skill of an optional pack', () => {
  const createPack = (id: string, unlisted: boolean) => ({
    id,
    unlisted,
    text: '',
    bodies: [],
    record: { skill: { [id]: { inherit: 'spare' } } },
  })
  const spare = { unlisted: true, text: '', bodies: [], record: { skill: { spare: {} } } }
  const found = findDangling([spare, createPack('listed', false), createPack('unlisted', true)])
  expect(found.map(({ source }: { source: { id: string } }) => source.id)).toEqual(['listed'])
})
