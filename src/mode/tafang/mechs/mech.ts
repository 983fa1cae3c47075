/** Shared by all mechs. Their hit points are the number of rounds until they disappear. */

declare global {
  interface Player extends Of<typeof reach> {}
}

export const entryOf = (id: string, cost: number): CharacterEntry => ['', '', 3, [id + '_skill'], ['boss'], cost]

/**
 * Mech skills have no trigger: each round calls `filter` with the mech, and runs the content. `$targets` returns the units in range.
 * With `$one`, a random one of them is used.
 */
export const acting: Skill = {
  filter: (mech: unknown) => lib.skill[(mech as Player).name + '_skill'].$targets(mech).length > 0,
}

/** The following steps find the units in `targets`, and the first of them in `target`. */
export const aim: Steps = [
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

const reach = {
  within(this: Player, cells: number, units: Player[]): Player[] {
    return units.filter((unit) => unit.isIn() && get.chessDistance(this, unit) <= cells)
  },
}

export default { element: { player: reach } } satisfies Partial<ModeModule>
