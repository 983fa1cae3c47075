/** What the use of a card and the use of a skill have in common. */
import { tally } from './tally.ts'

/** Slight enemies that a seat has aimed at stay its targets for this turn. */
export const noteTargets = (player: Player, targets: Player[]): void => {
  for (const target of targets) {
    const attitude = get.attitude(player, target)
    if (attitude >= -1 && attitude < 0) (player.ai.tempIgnore ??= []).add(target)
  }
}

/** A line to each target, or one line through all of them when they are hit together. */
export const drawLines = (player: Player, targets: Player[], info: CardKind | Skill, colour?: any): void => {
  if (info.multitarget && !info.multiline && targets.length > 1) player.line2(targets, colour)
  else player.line(targets, colour)
}

/** "对" and the targets' names, for a line of the log. */
export const aimedAt = (player: Player, targets: Player[]): string => {
  const names = targets.map((target) => (target === player ? '自己' : get.translation(target)))
  return names.length ? `对<span class="bluetext">${names.join('、')}</span>` : ''
}

/** Puts the targets into seat order from the user. This comes before the first of them is hit, so that none is hit twice or passed over. */
export const orderTargets = ({ num, player, targets }: GameEvent): void => {
  // When the first one has fallen meanwhile, the others keep the order in which they were chosen.
  if (num === 0 && targets.length > 1 && targets[0].isIn()) targets.sortBySeat(player)
}

/** The table sees who is meant: all targets at the first one, later each in its turn. */
export const showTarget = ({ num, targets }: GameEvent, multitarget?: boolean): void => {
  if (num === 0 && targets.length > 1) for (const target of targets) target.animate('target')
  else if (!multitarget) targets[num]?.animate('target')
}

/** A skill that another one made counts as that one too. */
export const tallySkill = (player: Player, skill: string): void => {
  const { skill: uses } = player.getStat()
  const { sourceSkill } = lib.skill[skill]
  tally(uses, skill)
  if (sourceSkill) tally(uses, sourceSkill)
}

/** An event of a use that is about all targets at once: before the first of them, or after the last. */
export const beginAside = (
  { player, card, cards, targets, preResult }: GameEvent,
  name: string,
  content?: string | Content,
  type?: string,
): void => {
  if (content) Object.assign(game.createEvent(name).setContent(content), { type, player, card, cards, targets, preResult })
}
