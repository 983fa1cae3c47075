import { beforeEach, expect, test } from 'vitest'
import '../../../page.ts'

beforeEach(() => {
  _status.extension = '新包'
})

test.each([
  ['in a folder', false, 'ext:新包/x_who.jpg', 'ext:新包/x_card.png'],
  ['in the browser', true, 'db:extension-新包:x_who.jpg', 'db:extension-新包:x_card.png'],
])('an extension that is stored %s gets the right URLs for its pictures', (_place, stored, character, card) => {
  _status.evaluatingExtension = stored
  game.addCharacter('x_who', { sex: 'male', group: 'wei', hp: 3, skills: ['ganglie'], tags: ['zhu'], translate: '某人' })
  game.addCard('x_card', { fullskin: true }, { translate: '某牌', description: '无' })

  expect(lib.character.x_who).toEqual(['male', 'wei', 3, ['ganglie'], [character, 'zhu']])
  expect(lib.card.x_card.image).toBe(card)
  expect([lib.characterPack.mode_extension_新包.x_who, lib.cardPack.mode_extension_新包]).toEqual([
    lib.character.x_who,
    expect.arrayContaining(['x_card']),
  ])
})

test('addCharacter can replace an existing character, but addCharacterPack cannot', () => {
  const { caocao } = lib.character
  game.addCharacterPack({
    character: { caocao: ['male', 'wei', 9, []], x_boss: ['male', 'qun', 8, ['x_skill'], ['boss']] },
    skill: { x_skill: { audio: 2 } },
  })
  expect([lib.character.caocao, lib.character.x_boss[2], lib.skill.x_skill.audio]).toEqual([caocao, 8, 'ext:新包:2'])
  expect([lib.config.forbidai.includes('x_boss'), lib.skilllist.includes('x_skill')]).toEqual([true, true])
  expect([game.addSkill('x_skill', {}, '', ''), game.addSkill('x_other', { audio: true }, '其它', ''), lib.skill.x_other.audio]).toEqual([
    false,
    true,
    'ext:新包:true',
  ])

  game.addCharacter('caocao', { sex: 'male', group: 'wei', hp: 9, translate: '曹操' })
  expect(lib.character.caocao[2]).toBe(9)
  lib.character.caocao = caocao
})

test('addCard adds the specified number of red cards to the draw pile', () => {
  const before = lib.card.list.length
  game.addCard('x_red', {}, { translate: '红', number: 20, color: 'red' })
  const rows = lib.card.list.splice(before)
  expect(rows.length).toBe(20)
  expect(rows.every(([suit, number, name]) => ['heart', 'diamond'].includes(suit) && number >= 1 && number <= 13 && name === 'x_red')).toBe(
    true,
  )
})

test('recent characters are listed newest first, without duplicates, up to a limit', () => {
  lib.config.recent_character_number = '2'
  game.addRecentCharacter('caocao', 'guanyu', 'nobody')
  game.addRecentCharacter('xiahoudun', 'caocao')
  expect(get.config('recentCharacter')).toEqual(['caocao', 'xiahoudun'])
})
