export const boss_mamian: Character = {
  entry: ['male', 'shen', 6, ['boss_guiji', 'fankui', 'boss_lianyu', 'juece', 'boss_bianshen3'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_guiji: {
      trigger: { player: 'phaseJudgeBegin' },
      forced: true,
      filter: (_event, player) => player.countCards('j') > 0,
      content: [({ player }) => player.discard(player.getCards('j').randomGet())],
      ai: { effect: { target: (card, _player, target) => (get.type(card) === 'delay' && !target.countCards('j') ? 0.1 : undefined) } },
    },
    boss_lianyu: {
      trigger: { player: 'phaseEnd' },
      line: 'fire',
      logTarget: (_event, player) => game.filterPlayer((seat) => seat.isEnemyOf(player)),
      content: [
        ({ player }) => {
          for (const seat of get.players(player)) if (seat.isEnemyOf(player)) seat.damage('fire')
        },
      ],
      ai: { threaten: 2 },
    },
  },
  texts: {
    boss_mamian: '马面',
    boss_guiji: '诡计',
    boss_guiji_info: '锁定技，判定阶段开始时，你随机弃置判定区里的一张牌。',
    boss_lianyu: '炼狱',
    boss_lianyu_info: '结束阶段，你可以对所有敌方角色各造成1点火焰伤害。',
  },
}
