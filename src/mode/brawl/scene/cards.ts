/** The cards of a scene: in the pile, in the discard pile and with the seats. */
import { NATURES } from '../../../game/engine/cards/natures.ts'
import { randomRow } from '../rows.ts'

/** Skips unknown cards, and random ones if the pool is empty. */
const rowsOf = (entries: CardEntry[], pool: string[]): PileRow[] =>
  entries.flatMap(([card, suit, number]): PileRow[] => {
    const row = randomRow(card === 'random' ? pool.randomGet() : card)
    if (suit !== 'random') row[0] = suit
    if (number !== 'random') row[1] = Number(number)
    const nature = get.own(NATURES, card)
    if (nature) return [[row[0], row[1], 'sha', nature]]
    return get.own(lib.card, row[2]) ? [row] : []
  })

/** The cards stay in the game, like those of the pile. */
export const makeCards = (entries: CardEntry[], pool = lib.inpile): Card[] =>
  rowsOf(entries, pool).map((row) => ui.create.card(ui.special).init(row))

export const layPile = (scene: Scene, rows: PileRow[]): PileRow[] => {
  const banned: string[] = [...lib.config.bannedcards, ...(game.bannedcards ?? [])]
  const pool = [...new Set(rows.map(([, , name]) => name))].filter((name) => lib.card[name] && !banned.includes(name))
  ui.discardPile.append(...makeCards(scene.discardPile, pool))
  return [...rowsOf(scene.cardPileTop, pool), ...(scene.replacepile ? [] : rows.randomSort()), ...rowsOf(scene.cardPileBottom, pool)]
}
