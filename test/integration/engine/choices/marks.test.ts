import { beforeEach, expect, test } from 'vitest'
import { play, runUntilAsked, findSelectable, sit } from '../../../page.ts'

beforeEach(() => {
  lib.config.auto_confirm = false
})

const selectionCases: [string, { select: Select; forced?: boolean; complexSelect?: boolean; fits?: string }, [number, number, boolean]][] =
  [
    ['any card is selectable if a choice requires one card', { select: [1, 1] }, [3, 0, false]],
    ['no card is selectable if a choice requires 0 cards', { select: [0, 0] }, [0, 0, true]],
    ['if a choice requires all matching cards, they are selected automatically', { select: -1, fits: 'sha' }, [2, 2, true]],
    ['a forced choice can be confirmed without cards if none matches', { select: [1, 1], forced: true, fits: 'tao' }, [0, 0, true]],
    [
      'a forced choice with `complexSelect` cannot be confirmed without cards',
      { select: [1, 1], forced: true, complexSelect: true, fits: 'tao' },
      [0, 0, false],
    ],
  ]
test.each(selectionCases)('%s', (_name, { select, forced, complexSelect, fits }, expected) => {
  const [me] = sit(['caocao', 'sha', 'sha', 'shan'])
  runUntilAsked(() => {
    const choice = me.chooseCard(!!forced)
    Object.assign(choice, { selectCard: select, complexSelect })
    if (fits) choice.filterCard = get.filter({ name: fits })
  })
  expect([findSelectable(me.getCards()).length, ui.selected.cards.length, game.check()]).toEqual(expected)
})

test('selectable cards are not highlighted while the AI chooses', () => {
  const [, other] = sit(['caocao'], ['caocao', 'sha', 'shan'])
  const [sha] = other.getCards()
  const seen: unknown[] = []
  play(() =>
    other.chooseCard(true, { name: 'sha' }).set('ai', () => {
      seen.push(get.selectableCards(), findSelectable(other.getCards()))
      return 1
    }),
  )
  expect(seen.slice(0, 2)).toEqual([[sha], []])
})

test('the `ai` function of a choice can read the `classList` of each button', () => {
  const [me] = sit(['caocao', 'sha', 'shan'])
  const seen: unknown[] = []
  play(() => me.chooseCardButton(me.getCards(), true).set('ai', ({ classList }: Button) => seen.push(classList.contains('selected'))))
  expect(seen).toContain(false)
})

test('starting auto-play removes the highlight of selectable cards', () => {
  const [me] = sit(['caocao', 'sha', 'sha'])
  runUntilAsked(() => me.chooseCard(true))
  ui.click.auto('forced')
  expect([findSelectable(me.getCards()), ui.selected.cards]).toEqual([[], []])
})

test('finding the selectable cards and seats takes less than 4 ms', () => {
  const [me] = sit(['guanyu', ...Array.from({ length: 20 }, () => 'sha')], ...Array.from({ length: 7 }, () => ['caocao'] as [string]))
  runUntilAsked(() => me.chooseToUse())
  const [card] = me.getCards()
  card.classList.add('selected')
  ui.selected.cards.push(card)
  const begin = performance.now()
  for (let i = 0; i < 50; i++) game.check()
  expect((performance.now() - begin) / 50).toBeLessThan(4)
})
