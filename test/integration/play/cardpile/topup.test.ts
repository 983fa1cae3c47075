import { expect, test } from 'vitest'
import { addCommonCards } from '../../../../src/play/cardpile/topup.ts'
import '../../../page.ts'

const listAddedCards = (size: number): PileRow[] => {
  lib.card.list = Array.from({ length: size }, () => ['heart', 1, 'wuzhong'])
  addCommonCards()
  return lib.card.list.slice(size)
}

test('large draw piles get additional common cards', () => {
  expect([160, 200, 240].map((size) => listAddedCards(size).length)).toEqual([0, 30, 66])
  expect(listAddedCards(240).filter(([suit, , , nature]) => suit === 'spade' && nature === 'thunder')).toHaveLength(5)
  expect(listAddedCards(9000).length).toBeLessThan(1010)
  lib.config.cardpile_tao_playpackconfig = undefined as never
  expect(listAddedCards(240)).toEqual([])
})
