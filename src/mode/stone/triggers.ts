/** Common triggers of minion skills. */

export const onEntry: Skill = { trigger: { source: 'fellow' }, forced: true }
export const onDeath: Skill = { trigger: { player: 'dieBegin' }, forced: true }

export const onMateEntry: Skill = {
  trigger: { global: 'fellow' },
  forced: true,
  filter: ({ source }, player) => source !== player && source.side === player.side,
}
export const onLeaderSpell: Skill = {
  trigger: { global: 'useCard' },
  forced: true,
  filter: (event, player) => event.player === player.getLeader() && get.type(event.card) === 'stonecard',
}
export const atLeaderTurnEnd: Skill = {
  trigger: { global: 'phaseEnd' },
  forced: true,
  filter: (event, player) => event.player === player.getLeader(),
}
export const afterPower: Skill = {
  trigger: { global: 'useSkillAfter' },
  forced: true,
  filter: (event, player) => !!event.career && event.player.side === player.side,
}

/** Runs steps once after a death. Add this skill to a living seat, because skills of dead seats do not trigger. */
export const afterDeath = (...steps: Steps): Skill => ({
  trigger: { global: 'dieAfter' },
  silent: true,
  content: [({ event, player }) => player.removeSkill(event.name), ...steps],
})

export const neverDraws: Skill = {
  trigger: { player: 'phaseDrawBefore' },
  silent: true,
  content: [({ trigger }) => trigger.cancel()],
  ai: { noPhaseDelay: 1, effect: { target: (card) => (card.name === 'bingliang' ? 0 : undefined) } },
}

/** Makes a minion die after its turn. It survives a skipped turn, which does not trigger `phaseAfter`. */
export const diesAfterTurn: Skill = { trigger: { player: 'phaseAfter' }, forced: true, content: [({ player }) => player.die()] }

/** Removes another skill when the leader's next turn begins. The ids must match: `example2` removes `example`. */
export const endsAtLeaderTurn: Skill = {
  trigger: { global: 'phaseBegin' },
  silent: true,
  filter: (event, player) => event.player === player.getLeader(),
  content: [({ event, player }) => player.removeSkill(event.name.slice(0, -1))],
}
