import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

test('get.players returns the seats in seat order, without those that are out of the game', () => {
  const [a, b, c, d] = sit(['caocao'], ['guanyu'], ['caocao'], ['guanyu'])
  _status.event.player = c
  expect([get.players(), get.players(b), get.players(false)]).toEqual([
    [c, d, a, b],
    [b, c, d, a],
    [a, b, c, d],
  ])
  d.classList.add('out')
  expect([get.players(false), get.players(false, false, true)]).toEqual([
    [a, b, c],
    [a, b, c, d],
  ])
})

test('get.zhu returns the lord only if the lord has the given skill', () => {
  const [lord, other] = sit(['caocao'], ['guanyu'])
  lord.isZhu = false
  expect(get.zhu(other)).toBe(null)
  lord.isZhu = true
  expect([get.zhu(other), get.zhu('nothing'), get.population('fan'), get.population()]).toEqual([lord, null, 1, 2])
})

test('get.cardCount counts the uses of a card in this turn', () => {
  const [seat] = sit(['caocao'], ['guanyu'])
  Object.assign(seat.getStat().card, { sha: 2, tao: 1 })
  expect([get.cardCount('sha', seat), get.cardCount({ name: 'tao' }, seat), get.cardCount(true, seat), get.skillCount('x', seat)]).toEqual([
    2, 1, 3, 0,
  ])
})

test('get.card returns the card that a viewAs skill makes from the selected cards', () => {
  const [seat] = sit(['caocao', 'tao', 'tao'], ['guanyu'])
  const cards = seat.getCards()
  lib.skill.probe = { viewAs: { name: 'sha', nature: 'fire' } }
  Object.assign(_status.event, { player: seat, skill: 'probe' })
  ui.selected.cards = cards
  expect(get.card()).toEqual({ name: 'sha', nature: 'fire', cards })
  _status.event.skill = undefined
  expect([get.card(), get.card(true)]).toEqual([cards[0], cards[0]])
  lib.card.tao.autoViewAs = 'sha'
  expect(get.card()).toEqual({ name: 'sha', cards })
  delete lib.card.tao.autoViewAs
  ui.selected.cards = []
})

test('get.typeCard and get.inpile find cards by type, and equipment by slot', () => {
  Object.assign(lib.card, {
    probe_bow: { type: 'equip', subtype: 'equip1' },
    probe_wait: { type: 'delay' },
    probe_gone: { type: 'delay', destroy: true },
  })
  const { inpile } = lib
  const names = ['probe_bow', 'probe_wait', 'probe_gone']
  for (const name of names) lib.translate[name + '_info'] = '规则'
  lib.inpile = names
  const findNamesByType = (type: string): string[] => get.typeCard(type, (name) => names.includes(name))
  expect(['equip1', 'delay', 'trick'].map(findNamesByType)).toEqual([['probe_bow'], ['probe_wait'], []])
  expect([get.inpile('equip1'), get.inpile('trick'), get.inpile2('trick')]).toEqual([['probe_bow'], [], ['probe_wait', 'probe_gone']])
  lib.inpile = inpile
})

test('get.gainableSkills excludes skills of bosses, and skills that depend on a missing skill', () => {
  const [seat] = sit(['caocao'], ['guanyu'])
  const defineSkill = (id: string, info: Skill): string => {
    lib.skill[id] = info
    return (lib.translate[id] = lib.translate[id + '_info'] = id)
  }
  const own = [defineSkill('probe_a', {}), defineSkill('probe_b', { ai: { combo: 'probe_a' } }), defineSkill('probe_c', { unique: true })]
  lib.character.probe1 = ['male', 'wei', 4, own, []]
  lib.character.probe2 = ['male', 'wei', 4, ['probe_a'], []]
  lib.character.probe3 = ['male', 'wei', 4, [defineSkill('probe_d', {})], ['boss']]
  expect(get.gainableSkills((_info, id) => id.startsWith('probe'))).toEqual(['probe_a', 'probe_b'])
  expect(get.gainableSkills((_info, id) => id.startsWith('probe'), seat)).toEqual(['probe_a'])
  for (const id of ['probe1', 'probe2', 'probe3']) delete lib.character[id]
})

test.each([
  ['a role game with five players', '五人身份', { mode: 'identity', number: '5' }],
  ['a role game with the variant `zhong`', '忠胆英杰', { mode: 'identity', identity_mode: 'zhong' }],
  ['a team battle of two against two', '欢乐成双', { mode: 'versus', versus_mode: '2v2' }],
])('the title of %s is "%s"', (_room, title, config) => {
  lib.translate.identity = '身份'
  expect(get.modetrans(config)).toBe(title)
})
