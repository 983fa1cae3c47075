import { ask } from '../choices/person.ts'
import { play, press } from '../shenhua/table.ts'
export { act, befriend, deal, fill, names, play, press, sit, stack, takeTurn, use, wear } from '../shenhua/table.ts'

type Item = Parameters<typeof press>[0]

/** The person at this page is asked, and presses these one after the other. What is not there yet is looked up when its turn comes. */
export const choose = (begin: () => void, ...items: (Item | (() => Item))[]): void => {
  ask(begin)
  for (const item of items) press(typeof item === 'function' ? item() : item)
}

/** The button of the open dialog that stands for a card or a character. */
export const button = (link: Card | string) => (): Button => ui.dialog!.buttons.find((each) => each.link === link)!

/** A turn in which this happens. */
export const inTurn = (player: Player, ...steps: (() => unknown)[]): void =>
  play(() => void Object.assign(game.createEvent('phase'), { player }).setContent(steps.map((step) => () => void step())))
