import { beforeEach, expect, test, vi } from 'vitest'
import '../../../page.ts'
import { addBuilderButton } from '../../../../src/mode/stone/builder.ts'
import { listPlayableDecks } from '../../../../src/mode/stone/decks.ts'
import { BUILDER_SECTIONS } from '../../../../src/mode/stone/sections.ts'

const findAll = (selector: string): HTMLElement[] => [...ui.deckBuilder!.querySelectorAll<HTMLElement>(selector)]
const press = (selector: string): void => findAll(selector)[0].click()
const MAIN_BUTTON = '.deckpanel > .menubutton'

const openBuilder = (decks: object): void => {
  game.save('deckList', decks)
  addBuilderButton(BUILDER_SECTIONS)
}

const renameDeck = (name: string): string => {
  const field = findAll('input')[0] as HTMLInputElement
  field.value = name
  field.dispatchEvent(new Event('blur'))
  return field.value
}

beforeEach(() => game.initStone())

test('a full deck has thirty cards, with at most two copies of each', () => {
  openBuilder({ 未命名1: { career: 'rogue', deck: [] } })
  press(MAIN_BUTTON)
  press('.careers .deckitem')
  for (const button of findAll('.buttons:not(.foreign) .button')) for (let i = 0; i < 3; i++) button.click()
  expect(findAll('.deckbar .count')[0].textContent).toBe('30/30')
  expect(findAll('.deckcards .card').map((card) => (card as unknown as Card).node.info.textContent)).toContain('2/3')
  press(MAIN_BUTTON)
  const [[name, { deck }], ...others] = listPlayableDecks()
  expect([name, others, new Set(deck).size, deck.every((id) => lib.card[id].career === 'mage')]).toEqual(['未命名2', [], 15, true])
})

test('the player is asked before an unsaved deck is lost', async () => {
  let getWarning!: () => unknown
  game.warnBeforeLeaving = (check) => void (getWarning = check)
  openBuilder({ 甲: { career: 'mage', deck: [] } })
  press('.decks .deckitem')
  expect(getWarning()).toBe(false)
  press('.buttons:not(.foreign) .button')
  expect(getWarning()).toBe('编辑中的卡组还没有保存，是否放弃？')
  // The storage is full.
  vi.spyOn(game, 'changeSaved').mockResolvedValueOnce(false)
  press(MAIN_BUTTON)
  await expect.poll(getWarning).toBe('编辑中的卡组还没有保存，是否放弃？')
  press(MAIN_BUTTON)
  await expect.poll(getWarning).toBe(false)
})

test('deck names are shown as plain text, and duplicate and reserved names are rejected', async () => {
  openBuilder({ '<img src=x>': { career: 'mage', deck: ['gone'] }, taken: { career: 'mage', deck: [] }, broken: null })
  expect([findAll('.decks img').length, findAll('.decks .label').map((node) => node.textContent)]).toEqual([0, ['<img src=x>', 'taken']])
  press('.decks .deckitem')
  expect(['mine', 'taken', 'random', 'random:mage'].map(renameDeck)).toEqual(['mine', 'mine', 'mine', 'mine'])
  press(MAIN_BUTTON)
  expect(Object.keys(lib.storage.deckList)).toEqual(['taken', 'broken', 'mine'])
  await expect.poll(() => findAll('.decks .label').map((node) => node.textContent)).toEqual(['mine', 'taken'])
  press('.decks .deckitem')
  for (let i = 0; i < 2; i++) press('.deckbar .menubutton')
  expect(Object.keys(lib.storage.deckList)).toEqual(['taken', 'broken'])
})

test('decks that another tab has saved are not overwritten by decks of the same name', async () => {
  const createDeck = (...cards: string[]): object => ({ career: 'mage', deck: cards })
  const saveInOtherTab = (decks: object): void =>
    localStorage.setItem(lib.configprefix + lib.config.mode, JSON.stringify({ deckList: decks }))
  openBuilder({ 甲: createDeck() })
  press('.decks .deckitem')
  saveInOtherTab({ 甲: createDeck('a'), 未命名1: createDeck('b') })
  press(MAIN_BUTTON)
  await expect.poll(() => Object.keys(lib.storage.deckList)).toEqual(['甲', '未命名1', '甲(1)'])
  saveInOtherTab({ ...lib.storage.deckList, 未命名2: createDeck('c') })
  press(MAIN_BUTTON)
  press('.careers .deckitem')
  press(MAIN_BUTTON)
  await expect.poll(() => Object.keys(lib.storage.deckList)).toEqual(['甲', '未命名1', '甲(1)', '未命名2', '未命名2(1)'])
  expect(findAll('.decks .label').map((node) => node.textContent)).toEqual(['甲(1)', '未命名2(1)'])
})
