import { play } from '../../../page.ts'

type Wanted = string | PileRow

const make = (wanted: Wanted): Card => ui.create.card().init(typeof wanted === 'string' ? ['club', 7, wanted] : wanted)

/** Puts equipment on a seat, and delayed tricks before it. */
export const wear = (seat: Player, ...names: string[]): void => {
  for (const card of names.map(make)) {
    if (get.type(card) === 'delay') seat.node.judges.prepend(card)
    else seat.directequip([card])
  }
}

/** Uses a card that comes out of nowhere. */
export const use = (user: Player, card: Wanted, ...targets: Player[]): void => {
  play(() => {
    user.useCard(make(card), targets)
  })
}

/** The zones of a seat in words: what it holds, wears and has before it. */
export const names = (seat: Player, zones = 'h'): string =>
  seat
    .getCards(zones)
    .map(({ name }) => name)
    .sort()
    .join(' ')
