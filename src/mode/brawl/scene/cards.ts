/** Creates the cards of a scene: those in the pile, in the discard pile and on the seats. */
import { NATURES } from '../../../game/engine/cards/natures.ts'
import { createRandomRow } from '../rows.ts'

/** Converts cards of a scene to the format of the pile. Replaces "random" with random values, and skips unknown cards. */
const createRows = (entries: CardEntry[], pool: string[]): PileRow[] =>
  entries.flatMap(([card, suit, number]): PileRow[] => {
    const row = createRandomRow(card === 'random' ? pool.randomGet() : card)
    if (suit !== 'random') row[0] = suit
    if (number !== 'random') row[1] = Number(number)
    const nature = get.own(NATURES, card)
    if (nature) return [[row[0], row[1], 'sha', nature]]
    return get.own(lib.card, row[2]) ? [row] : []
  })

/** Creates cards that stay in the game after use, like cards from the pile. */
export const createSceneCards = (entries: CardEntry[], pool = lib.inpile): Card[] =>
  createRows(entries, pool).map((row) => ui.create.card(ui.special).init(row))

export const buildScenePile = (scene: Scene, rows: PileRow[]): PileRow[] => {
  const banned: string[] = [...lib.config.bannedcards, ...(game.bannedcards ?? [])]
  const pool = [...new Set(rows.map(([, , name]) => name))].filter((name) => lib.card[name] && !banned.includes(name))
  ui.discardPile.append(...createSceneCards(scene.discardPile, pool))
  return [
    ...createRows(scene.cardPileTop, pool),
    ...(scene.replacepile ? [] : rows.randomSort()),
    ...createRows(scene.cardPileBottom, pool),
  ]
}
