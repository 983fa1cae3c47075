/** Functions for the targets of both cards and skills. */
import { addToCount } from './tally.ts'

/** Remembers the targets that the user slightly dislikes. In some modes, this changes the user's attitude for the rest of the turn. */
export const rememberDislikedTargets = (player: Player, targets: Player[]): void => {
  for (const target of targets) {
    const attitude = get.attitude(player, target)
    if (attitude >= -1 && attitude < 0) (player.ai.tempIgnore ??= []).add(target)
  }
}

/** Draws a line to each target, or one line through all targets if they are hit together. */
export const drawLines = (player: Player, targets: Player[], info: CardKind | Skill, colour?: any): void => {
  if (info.multitarget && !info.multiline && targets.length > 1) player.line2(targets, colour)
  else player.line(targets, colour)
}

/** Returns "对" and the names of the targets, for the log. */
export const describeTargets = (player: Player, targets: Player[]): string => {
  const names = targets.map((target) => (target === player ? '自己' : get.translation(target)))
  return names.length ? `对<span class="bluetext">${names.join('、')}</span>` : ''
}

/** Sorts the targets in seat order, but only before the first hit. Later, a new order could hit a target twice. */
export const orderTargets = ({ num, player, targets }: GameEvent): void => {
  // If the first target has left the game, the others stay in the order in which they were chosen.
  if (num === 0 && targets.length > 1 && targets[0].isIn()) targets.sortBySeat(player)
}

/** Highlights all targets before the first one is hit. Later, highlights each target when it is hit. */
export const highlightTargets = ({ num, targets }: GameEvent, multitarget?: boolean): void => {
  if (num === 0 && targets.length > 1) for (const target of targets) target.animate('target')
  else if (!multitarget) targets[num]?.animate('target')
}

/** Counts a use of a skill. If the skill was created by `chooseButton`, also counts a use of the original skill. */
export const tallySkill = (player: Player, skill: string): void => {
  const { skill: uses } = player.getStat()
  const { sourceSkill } = lib.skill[skill]
  addToCount(uses, skill)
  if (sourceSkill) addToCount(uses, sourceSkill)
}

/** Queues content that runs once for all targets of a use, such as `contentBefore` and `contentAfter`. */
export const queueSharedContent = (
  { player, card, cards, targets, preResult }: GameEvent,
  name: string,
  content?: string | Content,
  type?: string,
): void => {
  if (content) Object.assign(game.createEvent(name).setContent(content), { type, player, card, cards, targets, preResult })
}
