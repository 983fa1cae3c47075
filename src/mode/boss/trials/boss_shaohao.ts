export const boss_shaohao: Character = {
  entry: ['male', 'shen', 6, ['boss_shenyi', 'boss_shenen', 'boss_baiyi'], ['qun', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_baiyi: {
      locked: true,
      group: ['boss_baiyi_draw', 'boss_baiyi_discard', 'boss_baiyi_thunder'],
      subSkill: {
        draw: {
          trigger: { global: 'phaseDrawBegin' },
          forced: true,
          logTarget: 'player',
          filter: (event, player) => game.roundNumber < 3 && event.player.isEnemyOf(player),
          content: [({ trigger }) => void trigger.num--],
        },
        discard: {
          trigger: { global: 'roundStart' },
          forced: true,
          logTarget: (_event, player) => player.getEnemies(),
          filter: () => game.roundNumber === 5,
          content: [
            ({ player }) => {
              for (const seat of get.players(player)) if (seat.isEnemyOf(player)) seat.chooseToDiscard('he', 2, true)
            },
          ],
        },
        thunder: {
          trigger: { player: 'damageBefore' },
          forced: true,
          filter: ({ nature }) => nature === 'thunder' && game.roundNumber < 7,
          content: [({ trigger }) => trigger.cancel()],
          ai: {
            nothunder: true,
            skillTagFilter: () => game.roundNumber < 7,
            effect: { target: (card) => (game.roundNumber < 7 && get.tag(card, 'thunderDamage') ? 0 : undefined) },
          },
        },
      },
    },
  },
  texts: {
    boss_shaohao: '少昊',
    boss_baiyi: '白仪',
    boss_baiyi_info: '锁定技，前两轮，敌方角色摸牌阶段少摸一张牌；第五轮开始时，敌方角色各弃置两张牌；第七轮之前，防止你受到的雷电伤害。',
  },
}
