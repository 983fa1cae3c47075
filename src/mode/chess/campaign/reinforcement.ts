/** In the arena, a unit can call another character of its team into the battle. */

declare global {
  interface Status {
    /** The reinforcements in this battle. */
    arenaAdd?: string[]
  }
}

const arenaAdd: Skill = {
  enable: 'phaseUse',
  usable: 1,
  direct: true,
  delay: false,
  $waiting: () => game.data.arena!.arenachoice.filter((id) => lib.character[id] && !game.data.arena!.dead.includes(id)),
  filter: (_event, player) => !!_status.enterArena && player.side === game.me.side && lib.skill.arenaAdd.$waiting().length > 0,
  content: [
    ({ player }) => player.chooseButton(['选择一个出场武将', [lib.skill.arenaAdd.$waiting(), 'character']]).set('ai', () => 0),
    ({ player, result }) => {
      if (!result.bool) return player.refundSkill('arenaAdd')
      const [id] = result.links
      game.changeCampaign(({ arena }) => arena?.dead.add(id))
      ;(_status.arenaAdd ??= []).push(id)
      game.addChessPlayer(id)
      game.delay()
    },
  ],
}

export default {
  skill: { arenaAdd },
  translate: {
    arenaAdd: '援军',
    arenaAdd_info: '出牌阶段限一次，你可以令一名未出场的己方角色加入战场。战斗结束后，该角色无论是否存活，都不能在本次竞技场中再次出场。',
  },
} satisfies Partial<ModeModule>
