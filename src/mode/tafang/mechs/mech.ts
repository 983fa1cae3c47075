/** Shared by all mechs. The hit points of a mech are the number of rounds until it disappears. */

declare global {
  interface Player extends Of<typeof playerMethods> {}
}

export const createMechEntry = (id: string, cost: number): CharacterEntry => ['', '', 3, [id + '_skill'], ['boss'], cost]

/** The common part of mech skills. A mech uses its skill once every round, if `$targets` returns any targets. */
export const mechSkill: Skill = {
  filter: (mech: unknown) => lib.skill[(mech as Player).name + '_skill'].$targets(mech).length > 0,
}

/** Finds the targets of a mech skill, and stores them on the event for the next steps. */
export const findTargets: Steps = [
  ({ event, player: mech }) => {
    const skill = mech.name + '_skill'
    const { $targets, $one, line = 'green' } = lib.skill[skill]
    const targets: Player[] = $one ? $targets(mech).randomGets(1) : $targets(mech)
    if (!targets.length) return event.finish()
    Object.assign(event, { targets, target: targets[0] })
    game.log(get.translation(mech) + '发动')
    mech.line(targets, line)
    game.logv(mech, skill, targets)
  },
]

const playerMethods = {
  within(this: Player, cells: number, units: Player[]): Player[] {
    return units.filter((unit) => unit.isIn() && get.chessDistance(this, unit) <= cells)
  },
}

export default { element: { player: playerMethods } } satisfies Partial<ModeModule>
