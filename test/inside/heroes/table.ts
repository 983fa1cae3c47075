export { names, use, wear } from '../deck/table.ts'

/** Puts these cards into a hand; `sit` deals black ones only. */
export const deal = (seat: Player, ...rows: PileRow[]): void => {
  for (const row of rows) ui.create.card(seat.node.handcards1).init(row)
}

/** Plays with the older versions of these skills. */
export const playOlder = (...skills: string[]): void => {
  lib.config.vintageSkills = skills
}
