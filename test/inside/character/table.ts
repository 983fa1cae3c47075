/** What the tests of characters share: hands and piles, turns, and a person who is asked. */
import { play, sit, stack } from '../../page.ts'
import { ask, press } from '../engine/choices/person.ts'
import { names, use, wear } from '../card/standard/table.ts'

export { names, play, press, sit, stack, use, wear }

/** Puts these cards into a hand; `sit` deals black ones only. */
export const deal = (seat: Player, ...rows: PileRow[]): void => {
  for (const row of rows) ui.create.card(seat.node.handcards1).init(row)
}

/** Lays cards of no importance on the pile. */
export const fill = (count: number): void => stack(...Array.from({ length: count }, (): PileRow => ['club', 2, 'shan']))

/** Lays out the whole pile. */
export const lay = (...cards: string[]): void => {
  ui.cardPile.replaceChildren()
  stack(...cards.map((name): PileRow => ['club', 5, name]))
}

export const pile = (): string[] => (Array.from(ui.cardPile.children) as unknown as Card[]).map((card) => card.name)

export const befriend = (...seats: Player[]): void => {
  for (const seat of seats) seat.identity = 'zhong'
}

/** Plays with the older versions of these skills. */
export const playOlder = (...skills: string[]): void => {
  lib.config.vintageSkills = skills
}

/** Lets a triggered skill of a seat do what it does. */
export const fire = (skill: string, player: Player, trigger?: object): void => {
  const event = game.createEvent(skill).setContent(lib.skill[skill].content!)
  Object.assign(event, { player, _trigger: trigger })
}

/** Uses an active skill of a seat. */
export const act = (skill: string, player: Player, cards: Card[], ...targets: Player[]): void =>
  play(() => player.useSkill(skill, cards, targets))

/** A turn in which nothing happens but this, and what skills do at its beginning and end. */
export const takeTurn = (player: Player, ...steps: (() => unknown)[]): void =>
  play(() => void Object.assign(game.createEvent('phase'), { player }).setContent(steps.map((step) => () => void step())))

type Item = Parameters<typeof press>[0]

/** The person at this page is asked, and presses these one after the other. What is not there yet is looked up when its turn comes. */
export const choose = (begin: () => void, ...items: (Item | (() => Item))[]): void => {
  ask(begin)
  for (const item of items) press(typeof item === 'function' ? item() : item)
}

/** The button of the open dialog that stands for a card or a character. */
export const button = (link: Card | string) => (): Button => ui.dialog!.buttons.find((each) => each.link === link)!
