import { play, stack } from '../../page.ts'
import { ask, press } from '../choices/person.ts'
export { deal, names, use, wear } from '../heroes/table.ts'
export { play, press, stack }
export { sit } from '../../page.ts'

/** Lays cards of no importance on the pile. */
export const fill = (count: number): void => stack(...Array.from({ length: count }, (): PileRow => ['club', 2, 'shan']))

export const befriend = (...seats: Player[]): void => {
  for (const seat of seats) seat.identity = 'zhong'
}

/** Uses an active skill of a seat. */
export const act = (skill: string, player: Player, cards: Card[], ...targets: Player[]): void =>
  play(() => player.useSkill(skill, cards, targets))

/** A turn in which nothing happens but what skills do at its beginning and end. */
export const takeTurn = (player: Player): void => play(() => void Object.assign(game.createEvent('phase'), { player }).setContent([]))

/** The person at this page is asked, and presses these one after the other. */
export const choose = (begin: () => void, ...items: Parameters<typeof press>[0][]): void => {
  ask(begin)
  for (const item of items) press(item)
}
