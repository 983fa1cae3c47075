export { names, use, wear } from '../deck/table.ts'

/** Puts these cards into a hand; `sit` deals black ones only. */
export const deal = (seat: Player, ...rows: PileRow[]): void => {
  for (const row of rows) ui.create.card(seat.node.handcards1).init(row)
}

/** Lets a triggered skill of a seat do what it does. */
export const fire = (skill: string, player: Player, trigger?: object): void => {
  const event = game.createEvent(skill).setContent(lib.skill[skill].content!)
  Object.assign(event, { player, _trigger: trigger })
}

/** Plays with the older versions of these skills. */
export const playOlder = (...skills: string[]): void => {
  lib.config.vintageSkills = skills
}
