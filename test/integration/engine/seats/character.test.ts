import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

/** Defines a character with these hit points. */
const defineCharacter = (id: string, hp: number, skills: string[] = []): string => {
  lib.character[id] = ['female', 'shu', hp, skills]
  for (const skill of skills) lib.skill[skill] ??= {}
  return id
}

test.each([
  ['pingjun', 3, true],
  ['zuidazhi', 4, undefined],
  ['zuixiaozhi', 3, undefined],
  ['zonghe', 7, undefined],
  ['hejiansan', 4, undefined],
])('the rule "%s" gives a seat %i hit points if its two characters have 4 and 3', (rule, maxHp, singleHp) => {
  const [seat] = sit(['caocao'])
  lib.config.mode_config.identity.double_hp = rule
  seat.init(defineCharacter('four', 4), defineCharacter('three', 3, ['probe_second']))
  lib.config.mode_config.identity.double_hp = 'pingjun'
  expect([seat.maxHp, seat.hp, seat.singleHp, seat.name2, seat.skills]).toEqual([maxHp, maxHp, singleHp, 'three', ['probe_second']])
})

test('init ignores unknown characters', () => {
  const [seat] = sit(['caocao'])
  expect([seat.init('nobody'), seat.name, 'nobody' in lib.character]).toEqual([undefined, 'caocao', false])
  seat.init('guanyu', 'nobody')
  expect([seat.name, seat.name2]).toEqual(['guanyu', undefined])
  seat.init('caocao', false)
  expect([seat.name, seat.skills]).toEqual(['caocao', []])
})

test('init registers the seat and the triggers of its skills', () => {
  sit(['xiahoudun'])
  const seat = ui.create.player(ui.arena)
  seat.init('xiahoudun')
  expect(lib.hook[`${seat.playerid}_player_damageEnd`]).toContain('ganglie')
  expect(game.playerMap[seat.playerid]).toBe(seat)
})

test('reinit replaces the skills, and averages the hit points of both characters again', () => {
  const [seat] = sit(['caocao'])
  seat.init(defineCharacter('four', 4, ['probe_old']), defineCharacter('other', 4))
  expect([seat.maxHp, seat.singleHp]).toEqual([4, false])
  stack(['heart', 1, 'tao'])
  play(() => seat.reinit('four', defineCharacter('three', 3, ['probe_new'])))
  expect([seat.name, seat.maxHp, seat.hp, seat.singleHp, seat.skills, seat.countCards()]).toEqual(['three', 3, 3, true, ['probe_new'], 1])
  play(() => seat.reinit('other', defineCharacter('six', 6), 5))
  expect([seat.name2, seat.maxHp, seat.hp, seat.singleHp]).toEqual(['six', 4, 3, false])
  play(() => seat.reinit('three', 'four', [1, 2]))
  expect([seat.name, seat.hp, seat.maxHp]).toEqual(['four', 1, 2])
  seat.init(defineCharacter('endless', Infinity))
  play(() => seat.reinit('endless', 'three'))
  expect([seat.hp, seat.maxHp]).toEqual([3, 3])
})

test('reinit changes the name of a seat only if the new character is visible', () => {
  const [seat] = sit(['caocao'])
  seat.init(defineCharacter('main', 4), defineCharacter('vice', 4))
  seat.classList.add('unseen2')
  play(() => seat.reinit('main', defineCharacter('next', 4), false))
  expect([seat.name, seat.sex]).toEqual(['next', 'female'])
  seat.classList.replace('unseen2', 'unseen')
  Object.assign(seat, { name: 'vice', name1: 'next' })
  play(() => seat.reinit('next', 'main', false))
  expect([seat.name, seat.name1]).toEqual(['vice', 'main'])
})

test('uninit keeps only the cards and the id of a seat', () => {
  const [seat] = sit(['caocao', 'sha'])
  const { playerid } = seat
  lib.skill.probe_lent = { trigger: { player: 'phaseEnd' }, mark: true, intro: { content: 'info' } }
  seat.addTempSkill('probe_lent')
  seat.uninit()
  expect([seat.name, seat.hp, seat.skills, seat.getSkills(true), seat.marks, seat.node.marks.childElementCount]).toEqual([
    undefined,
    undefined,
    [],
    [],
    {},
    1,
  ])
  expect(Object.keys(lib.hook).filter((key) => key.startsWith(playerid))).toEqual([])
  expect([seat.playerid, seat.countCards()]).toEqual([playerid, 1])
})

test('nicknames are shown as text, not as HTML', () => {
  const [seat] = sit(['caocao'])
  seat.initOL('<b>x', 'guanyu')
  seat.setNickname('<i>y</i>')
  expect([seat.node.name.textContent, seat.node.name.getElementsByTagName('b').length, seat.node.nameol.textContent]).toEqual([
    '<b>x',
    0,
    '<i>y</i>',
  ])
})
