/** Three against three and four against four have fixed piles, whatever packs are enabled. */
import extra from '../../card/extra/pile.ts'
import standard from '../../card/standard/pile.ts'

const cardsFour = [...standard.list, ...extra.list]

const EXCLUDED_FROM_THREE = ['spade 1 shandian', 'heart 12 shandian', 'diamond 12 wuxie', 'club 2 tengjia']
const cardsThree = cardsFour
  .filter((row) => !EXCLUDED_FROM_THREE.includes(row.slice(0, 3).join(' ')))
  .map((row): PileRow => (row[2] === 'hanbing' ? ['spade', 1, 'hanbing'] : row))

const fixPile = (rows: PileRow[]): void => {
  lib.card.list = rows.slice()
  game.fixedPile = true
}

export { cardsFour, cardsThree, fixPile }
export default { cardsFour, cardsThree } satisfies Partial<ModeModule>
