import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

const aiChoiceCases: [string, { select: Select; forced?: boolean; values: number[]; chosen: number[] | undefined }][] = [
  ['selects the best cards first', { select: [2, 2], values: [3, 5, 1], chosen: [5, 3] }],
  ['skips cards with a negative value', { select: [1, 3], values: [-1, 5, 3], chosen: [5, 3] }],
  ['declines if no card has a value above 0', { select: [1, 1], values: [0, -1], chosen: undefined }],
  ['selects the least bad card if the choice is forced', { select: [1, 1], forced: true, values: [-2, -1], chosen: [-1] }],
  ['selects no card if all values are negative', { select: [0, 2], values: [-1, -2], chosen: [] }],
  ['takes all cards even if one of them is slightly bad', { select: -1, values: [-4, 1, 1, 1], chosen: [-4, 1, 1, 1] }],
  ['does not take all cards if one of them is very bad', { select: -1, values: [-16, 1, 1, 1], chosen: undefined }],
]
test.each(aiChoiceCases)('when the AI chooses cards, it %s', (_name, { select, forced, values, chosen }) => {
  const [, seat] = sit(['caocao'], ['guanyu', ...values.map(() => 'sha')])
  const worth = new Map(seat.getCards().map((card, i) => [card, values[i]]))
  let result: Result | undefined
  play(() => {
    const choice = seat.chooseCard(select, forced)
    choice.ai = (card: Card) => worth.get(card)
    choice.after.push(
      game.createEvent('look', false).setContent([
        () => {
          result = choice.result
        },
      ]),
    )
  })
  expect(result!.cards?.map((card) => worth.get(card))).toEqual(chosen)
})
