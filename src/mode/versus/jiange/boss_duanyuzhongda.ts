export const boss_duanyuzhongda: Character = {
  entry: ['male', 'wei', 5, ['boss_fanshi', 'boss_xuanlei', 'boss_skonghun'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_fanshi: { audio: true, trigger: { player: 'phaseEnd' }, forced: true, content: [({ player }) => player.loseHp()] },
    boss_xuanlei: {
      audio: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat.isEnemyOf(player) && seat.countCards('j') > 0),
      content: [
        ({ player }) => {
          const targets = game.filterPlayer((seat) => seat.isEnemyOf(player) && seat.countCards('j') > 0).sortBySeat(player)
          player.line(targets, 'thunder')
          for (const target of targets) target.damage('thunder')
        },
      ],
    },
    boss_skonghun: {
      audio: true,
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      filter: (_event, player) =>
        player.maxHp - player.hp >=
        Math.max(
          1,
          game.countPlayer((seat) => seat.side !== player.side),
        ),
      content: [
        ({ player }) => {
          const targets = game.filterPlayer((seat) => seat.isEnemyOf(player)).sortBySeat(player)
          player.line(targets, 'thunder')
          for (const target of targets) target.damage('thunder')
          player.recover(targets.length)
        },
      ],
      ai: { threaten: (_player, { hp }) => (hp === 1 ? 2 : hp === 2 && game.players.length < 8 ? 1.5 : 0.5) },
    },
  },
  texts: {
    boss_duanyuzhongda: '断狱仲达',
    boss_fanshi: '反噬',
    boss_fanshi_info: '锁定技，结束阶段，你失去1点体力',
    boss_xuanlei: '玄雷',
    boss_xuanlei_info: '锁定技，准备阶段，令所有判定区内有牌的敌方角色受到1点雷电伤害',
    boss_skonghun: '控魂',
    boss_skonghun_info:
      '出牌阶段开始时，若你已损失体力值不小于敌方角色数，你可以对所有敌方角色各造成1点雷电伤害，然后你恢复X点体力（X为受到伤害的角色数）',
  },
}
