import { expect, test } from 'vitest'
import '../../../page.ts'
import { findButton, findEntry, openMenu, press, findRow } from './open.ts'

const formatPileRow = ([suit, number, card]: PileRow): string => `${get.translation(card)} ${get.translation(suit)}${number}`
const listPileNames = (): string[] => Object.keys(lib.config.customcardpile)

test('an edited draw pile can be saved and deleted', async () => {
  lib.mode.identity ??= { name: '身份' }
  const { config } = lib
  const [first] = lib.cardPile.standard
  openMenu('卡牌', '标准')
  press(findRow('编辑牌堆'))
  press(findRow(formatPileRow(first)))
  press(findButton('确定'))
  expect([config.customcardpile['当前牌堆'], get.config('cardpilename')]).toEqual([
    [{ standard: [0] }, { standard: [['heart', 1, lib.cardPack[config.cards.find((pack) => lib.cardPack[pack]?.length)!][0]]] }],
    '当前牌堆',
  ])

  press(findEntry('牌堆'))
  press(findButton('确定'))
  await expect.poll(() => [listPileNames(), get.config('cardpilename')]).toEqual([['自定义牌堆'], '自定义牌堆'])

  press(findEntry('标准'))
  press(findRow(formatPileRow(first)))
  press(findEntry('牌堆'))
  press(findButton('确定'))
  await expect.poll(listPileNames).toEqual(['自定义牌堆', '自定义牌堆(1)'])

  const remove = findRow('自定义牌堆(1)')!.lastElementChild
  press(remove)
  press(remove)
  await expect.poll(() => [listPileNames(), get.config('cardpilename')]).toEqual([['自定义牌堆'], undefined])
})
