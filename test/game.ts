/** One whole game between computer seats: tests play some, and `npm run games` as many as you like. */
import { opening, run } from './open.ts'
import { clearTable } from './table.ts'

const MOST_TURNS = 1000
const TURNS_BETWEEN_COUNTS = 8

const countCards = (): void => {
  const seats = [...game.players, ...game.dead]
  const zones = seats.flatMap(({ node }) => [node.handcards1, node.handcards2, node.equips, node.judges])
  const cards = [ui.cardPile, ui.discardPile, ui.special, ...zones].reduce((sum, zone) => sum + zone.childElementCount, 0)
  if (cards !== lib.card.list.length) throw new Error(`${cards} of ${lib.card.list.length} cards are left`)
}

/** Every living seat has hit points left, and each card lies somewhere: they are many, and counted now and then. */
const watch = (): void => {
  if (game.phaseNumber % TURNS_BETWEEN_COUNTS === 0) countCards()
  for (const { name, hp, maxHp } of game.players)
    if (!(hp > 0 && hp <= maxHp)) throw new Error(`${name} lives with ${hp} of ${maxHp} hit points`)
  if (game.phaseNumber > MOST_TURNS) throw new Error(`No end after ${MOST_TURNS} turns`)
}

/** Throws what goes wrong. */
export const playGame = (): void => {
  if (!lib.onphase.includes(watch)) lib.onphase.push(watch)
  clearTable()
  game.createEvent('game', false).setContent(opening)
  game.loop()
  run()
  if (!_status.over) throw new Error(`"${_status.event.name}" ended the game without a result`)
}
