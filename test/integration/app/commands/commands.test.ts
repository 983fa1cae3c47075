import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

const { cheat } = lib
const listFaces = (cards: Iterable<Card>): string[] =>
  Array.from(cards, ({ suit, name, nature }) => [suit, name, nature].filter(Boolean).join(' '))

test.each([
  ['suit', 'heartsha', /^heart sha$/],
  ['colour', 'redshan', /^(heart|diamond) shan$/],
  ['nature', 'huosha', /^\w+ sha fire$/],
  ['colour and nature', 'blackleisha', /^(spade|club) sha thunder$/],
])('a developer command creates a card with the given %s', (_property, name, face) => {
  expect(listFaces([cheat.gn(name)!])[0]).toMatch(face)
})

test('developer commands give cards, equip them and put them on the draw pile', () => {
  const [me, other] = sit(['caocao'], ['liubei'])
  startEvent(() => game.pause())
  cheat.g('heartsha', 2, 'nothing', 'spadeshan')
  expect(listFaces(me.getCards('h'))).toEqual(['heart sha', 'heart sha', 'spade shan'])

  cheat.pt('clubtao', 'nothing', 'heartjiu')
  expect(listFaces(get.cards(2))).toEqual(['club tao', 'heart jiu'])

  cheat.e('zhuge', other)
  cheat.e('qinglong', 'bagua', other)
  expect(other.getCards('e').map(({ name }) => name)).toEqual(['qinglong', 'bagua'])
  expect(listFaces(ui.discardPile.children as never)).toEqual([expect.stringContaining('zhuge')])

  cheat.k()
  expect([other.hp, other.countCards('he'), me.countCards('h', 'juedou')]).toEqual([1, 0, 1])
})

test('developer commands change the characters of seats', () => {
  const [me, other] = sit(['caocao'], ['liubei'])
  cheat.z('sq')
  expect([me.name, me.maxHp]).toEqual(['sunquan', 5])
  cheat.p('guanyu')
  expect(other.name).toBe('guanyu')
})

test('developer commands count characters and cards', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {})
  cheat.c()
  cheat.r()
  const [characters, cards, tiers] = log.mock.calls.map(([text]) => text as string)
  log.mockRestore()
  expect(characters.split('\n')).toHaveLength(5)
  expect(cards).toMatch(/^基本牌\d+； 锦囊牌\d+； 装备牌\d+； 其它牌\d+\n红桃牌/)
  expect(tiers).toMatch(/^s-\d+ 、 ap-\d+/)
})
