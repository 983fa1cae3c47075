import { expect, test } from 'vitest'
import { listLabels } from '../../../page.ts'
import { startBattle, waitForPicks } from './table.ts'

const findAll = (selector: string): Button[] => [...document.querySelectorAll(selector)] as unknown as Button[]
const clickNode = (node: Pick<HTMLElement, 'click'>): void => {
  node.click()
  waitForPicks()
}
const press = (item: Pick<HTMLElement, 'click'> | string): void =>
  clickNode(typeof item === 'string' ? findAll('.control:not(.removing) > div').find(({ textContent }) => textContent === item)! : item)
const listButtonsInRow = (row: number): Button[] => findAll(`.draft > .button[style*="--row: ${row}"]`)
const listNames = (seats: Player[]): string[] => seats.map(({ name }) => name)

test('sub-mode "three": each side drafts eight characters that are not banned', () => {
  lib.config.banned = lib.choiceThree.slice(0, 20)
  startBattle('three')
  expect(findAll('.draft > .button').filter(({ link }) => lib.config.banned.includes(link))).toEqual([])
  const leads: number[] = []
  while (!document.querySelector('.deciding') && leads.length < 9) {
    leads.push(listButtonsInRow(3).length - listButtonsInRow(0).length)
    clickNode([...listButtonsInRow(1), ...listButtonsInRow(2)][0])
  }
  expect([leads, listButtonsInRow(0).length, listButtonsInRow(3).length]).toEqual([
    _status.color ? [0, -1, 0, -1, 0, -1, 0] : [-1, 0, -1, 0, -1, 0, -1, 0],
    8,
    8,
  ])
  const [a, b, c, d] = listButtonsInRow(3)
  for (const portrait of [listButtonsInRow(0)[0], a, b, a, c, d]) clickNode(portrait)
  expect([listNames(game.friend!), game.friendZhu!.maxHp]).toEqual([[b.link, c.link, d.link], lib.character[c.link][2] + 1])
})

test('sub-mode "three": pressing 自由选将 again closes the list of all characters', () => {
  startBattle('three')
  const button = [...ui.system.querySelectorAll('div')].find(({ textContent }) => textContent === '自由选将')!
  const openedLayers = [1, 2, 3].map(() => {
    clickNode(button)
    return findAll('.draftcover').length
  })
  expect(openedLayers).toEqual([1, 0, 1])
})

test.each([
  ['three', 'choiceThree', '.draft > .button', 16],
  ['four', 'choiceFour', '.dialog .button.character', 8],
] as const)('sub-mode "%s": banned characters are replaced by random ones', (subMode, list, portraits, count) => {
  lib.config.banned = lib[list].slice(1)
  startBattle(subMode)
  expect(findAll(portraits)).toHaveLength(count)
})

test.each(['three', 'two', 'four', 'jiange'])('the sub-mode "%s" shows "可选武将不足" if too many characters are banned', (subMode) => {
  lib.config.banned = Object.keys(lib.character).slice(1)
  startBattle(subMode)
  expect(ui.dialog!.textContent).toContain('可选武将不足')
})

test('sub-mode "standard": "补全" completes both teams, even if too few characters are offered', () => {
  startBattle('standard', {}, { choice: 12, replace_number: 5, zhu: false })
  for (let picks = 6; picks; picks--) press(findAll('.teams .button:not([data-side])')[0])
  expect(listLabels()).toEqual(['更换', '补全'])
  press('补全')
  expect(new Set([...listNames(game.players), ..._status.friend!, ..._status.enemy!]).size).toBe(16)
})

test('再战 reuses all characters of the last battle', () => {
  const [friend, enemy] = [
    ['guanyu', 'zhaoyun', 'machao'],
    ['xuzhu', 'ganning', 'lvbu'],
  ]
  game.saveConfig('continue_name_versus_three', { friend, enemy, color: false })
  startBattle('three')
  expect([listNames(game.players), game.me.side, lib.config.continue_name_versus_three]).toEqual([[...friend, ...enemy], false, undefined])
})

test('sub-mode "two": the player picks characters and reserves for the whole team', () => {
  startBattle('two', { two_assign: true, replace_character_two: true })
  clickNode(findAll('.add-setting .tdnode')[2])
  const first = _status.firstAct!
  expect([first.next.next === game.me, first.side === first.previous.side, first.side === game.me.side]).toEqual([true, true, false])
  const picks = ui.dialog!.buttons.slice(0, 4).reverse()
  for (const button of [...picks, '确定']) press(button)
  expect([game.me, ...game.me.getFriends()].flatMap(({ name, replacetwo }) => [name, replacetwo])).toEqual(picks.map(({ link }) => link))
})

test('sub-mode "four": changing the side or the formation restarts the choice of characters', () => {
  startBattle('four', { fouralign: true })
  const { side } = game.me
  press('换边')
  expect(game.me.side).toBe(!side)
  press('变阵')
  expect([game.me.name, game.countPlayer((seat) => !!seat.isZhu), listLabels().length]).toEqual([undefined, 2, 5])
})

test('a brawl can set the sub-mode and the offered characters', () => {
  const offered = ['guanyu', 'zhaoyun']
  const brawl = { submode: 'two', chooseCharacterFixed: true, noAddSetting: true, chooseCharacter: () => offered }
  startBattle('three', {}, {}, false, brawl)
  expect([listLabels(), findAll('.add-setting')]).toEqual([[], []])
  press(ui.dialog!.buttons[0])
  expect(listNames(game.players).filter((name) => offered.includes(name))).toHaveLength(4)
})
