import { expect, test } from 'vitest'
import { opening } from '../../../harness.ts'
import '../../../page.ts'
import { clearTable } from '../../../table.ts'

const roster = Object.keys(lib.characterPack.mode_guozhan)
const prefixIds = (names: string): string[] => names.split(' ').map((name) => 'gz_' + name)

const dealGame = (status: Partial<Status>): void => {
  clearTable()
  Object.assign(_status, status)
  game.phaseLoop = () => void game.pause() as never
  game.createEvent('game', false).setContent(opening)
  game.loop()
}

test('every skill of the kingdom war characters exists and has a name and description', () => {
  const skills = roster.flatMap((id) => lib.character[id][3])
  expect(skills.filter((skill) => !lib.skill[skill] || !lib.translate[skill + '_info'])).toEqual([])
  expect(roster.filter((id) => !lib.translate[id])).toEqual([])
})

test.each([
  [
    'two unpaired characters with a pair',
    'caocao xuzhu guanyu ganning lvmeng lvbu guojia',
    'caopi machao huatuo zhaoyun',
    'machao zhaoyun',
  ],
  [
    'an unpaired character with one that has a partner',
    'caocao xuzhu guanyu ganning lvmeng daqiao guojia',
    'machao caopi zhouyu',
    'guojia caopi',
  ],
])('getCharacterChoice replaces %s', (_name, cut, rest, end) => {
  const offer = game.getCharacterChoice(prefixIds(`${cut} ${rest}`), 7)
  expect([offer.length, ...offer.slice(-2)]).toEqual([7, ...prefixIds(end)])
})

test('every seat gets its own hidden pair even if most characters are banned', () => {
  lib.config.banned = roster.slice(11)
  dealGame({ cheat_seat: 2 })
  const dealt = game.players.flatMap(({ name1, name2 }) => [name1!, name2!])
  expect(new Set(dealt).size).toBe(16)
  expect(game.players.every((seat) => seat.isUnseen() && !seat.skills.length && lib.character[seat.name2!][1] === seat._group)).toBe(true)
  expect(get.translation(game.me)).toBe('三号位')
})

test('a brawl can set the sub-mode and the offered characters', () => {
  const brawl: BrawlHooks = {
    submode: 'mingjiang',
    playerNumber: 3,
    chooseCharacterFilter: (all) => all.filter((id) => lib.character[id][1] === 'wu'),
    chooseCharacter: () => prefixIds('caocao guanyu xuzhu'),
    chooseCharacterAi: (seat) => seat === game.players[1] && !!seat.init('gz_lvbu', 'gz_diaochan', false),
  }
  dealGame({ brawl })
  expect(game.players.map(({ identity }) => identity)).toEqual(['wei', 'qun', 'wu'])
})
