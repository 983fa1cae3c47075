/** When the skills of minions act, to spread into their definitions. */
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

/** The dead hear nothing: what is to follow a death is left to a companion skill of the living, which acts once. */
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

/** A turn that is missed has no end. */
export const diesAfterTurn: Skill = { trigger: { player: 'phaseAfter' }, forced: true, content: [({ player }) => player.die()] }

/** Of a member of a group, `<id>2`: takes `<id>` away when a turn of the holder's leader begins. */
export const endsWithLeaderTurn: Skill = {
  trigger: { global: 'phaseBegin' },
  silent: true,
  filter: (event, player) => event.player === player.getLeader(),
  content: [({ event, player }) => player.removeSkill(event.name.slice(0, -1))],
}
