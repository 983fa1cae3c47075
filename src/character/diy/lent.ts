/** Skills that characters of other packs hold, or a strengthened lord. */
export default {
  skill: {
    batu: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      filter: (_event, player) => player.countCards('h') < game.countGroup(),
      content: [({ player }) => player.draw(game.countGroup() - player.countCards('h'))],
      ai: { threaten: 1.3 },
    },
    tiangong: {
      group: 'tiangong2',
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature === 'thunder',
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        threaten: 0.5,
        effect: { target: (card) => (card.name === 'tiesuo' || get.tag(card, 'thunderDamage') ? 0 : undefined) },
      },
    },
    tiangong2: {
      trigger: { source: 'damageAfter' },
      forced: true,
      popup: false,
      priority: 1,
      filter: ({ nature }) => nature === 'thunder',
      content: [({ player }) => player.draw()],
    },
    ciqiu: {
      unique: true,
      group: 'ciqiu2',
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.card?.name === 'sha' && event.player.isHealthy() && event.notLink(),
      content: [
        ({ trigger }) => {
          trigger.num++
          trigger.$assassination = true
        },
      ],
    },
    ciqiu2: {
      trigger: { global: 'dying' },
      forced: true,
      priority: 9,
      logTarget: 'player',
      filter: ({ player: victim, reason, source }, player) =>
        victim !== player && source === player && reason.$assassination && !player.storage.ciqiu2,
      content: [
        ({ player, trigger }) => {
          player.storage.ciqiu2 = true
          trigger.player.die()
        },
        ({ trigger }) => {
          if (trigger.player.isAlive()) return
          trigger.dropReactions()
          trigger.cancel()
        },
      ],
    },
    siji: {
      trigger: { player: 'phaseDiscardEnd' },
      frequent: true,
      filter: ({ cards }) => cards?.some(({ name }) => name === 'sha'),
      content: [({ player, trigger }) => player.draw(2 * trigger.cards.filter(({ name }) => name === 'sha').length)],
    },
  },
  translate: {
    batu: '霸图',
    batu_info: '结束阶段，你可以将手牌补至X张（X为现存的势力数）。',
    ciqiu: '刺酋',
    ciqiu2: '刺酋',
    ciqiu_info: '锁定技，你使用【杀】对未受伤的角色造成的伤害+1；首次有其他角色因此伤害进入濒死状态时，其立即死亡。',
    siji: '伺机',
    siji_info: '弃牌阶段结束时，你于此阶段每弃置过一张【杀】，便可以摸两张牌。',
  },
} satisfies Partial<CharacterPack>
