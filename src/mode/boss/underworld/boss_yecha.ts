export const boss_yecha: Character = {
  entry: ['male', 'shen', 11, ['boss_modao', 'boss_mojian', 'bazhen', 'boss_danshu'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_mojian: { inherit: 'boss_yushou', $card: 'wanjian', ai: { threaten: 1.8 } },
    boss_danshu: {
      trigger: { player: 'loseEnd' },
      frequent: true,
      filter: (_event, player) => _status.currentPhase !== player && player.isDamaged(),
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ player, result }) => {
          if (result.color === 'red') player.recover()
        },
      ],
      ai: {
        effect: {
          target: (card, _player, target) => (get.tag(card, 'loseCard') && _status.currentPhase !== target ? [0.5, 1] : undefined),
        },
      },
    },
  },
  texts: {
    boss_yecha: '夜叉',
    boss_mojian: '魔箭',
    boss_mojian_info: '出牌阶段开始时，你可以视为对所有敌方角色使用一张【万箭齐发】。',
    boss_danshu: '丹术',
    boss_danshu_info: '你于回合外失去牌后，若你已受伤，可以进行判定，若结果为红色，你回复1点体力。',
  },
}
