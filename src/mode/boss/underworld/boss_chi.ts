export const boss_chi: Character = {
  entry: ['male', 'shen', 5, ['boss_guimei', 'boss_didong', 'boss_shanbeng', 'boss_bianshen2'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_guimei: { mod: { targetEnabled: (card) => (get.type(card) === 'delay' ? false : undefined) } },
    boss_didong: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat.isEnemyOf(player)),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (target.isTurnedOver()) return attitude > 0 ? attitude + 5 : -1
              return (player.isTurnedOver() ? 5 : 0) - attitude
            },
          }),
        ({ target }) => target.turnOver(),
      ],
      ai: { threaten: 1.7 },
    },
    boss_shanbeng: {
      global: 'boss_shanbeng2',
      trigger: { player: 'dieBegin' },
      forced: true,
      logv: false,
      content: [
        ({ event, player }) => {
          const targets = game.filterPlayer((seat) => seat !== player && seat.countCards('e') > 0)
          player.line(targets, 'green')
          game.logv(player, 'boss_shanbeng', targets, event, true)
          game.delay()
        },
      ],
    },
    boss_shanbeng2: {
      trigger: { global: 'dieAfter' },
      silent: true,
      filter: ({ player: dead }, player) => dead.hasSkill('boss_shanbeng') && player.countCards('e') > 0,
      content: [({ player }) => player.discard(player.getCards('e', (card) => lib.filter.cardDiscardable(card, player)))],
    },
  },
  texts: {
    boss_chi: '魑',
    boss_guimei: '鬼魅',
    boss_guimei_info: '锁定技，你不能成为延时锦囊牌的目标。',
    boss_didong: '地动',
    boss_didong_info: '结束阶段，你可以令一名敌方角色翻面。',
    boss_shanbeng: '山崩',
    boss_shanbeng_info: '锁定技，你死亡时，所有其他角色弃置其装备区里的所有牌。',
  },
}
